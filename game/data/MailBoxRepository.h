/*
 * Gives access to the table of mails through one shared Instance, which is unset until init has
 * run.
 */
#pragma once
#include "data/BaseRepository.h"
#include "data/MissionRows.h"

// The user's mails. They stay until he deletes them.
class MailBoxRepository : public TableRepository<MailBox> {
public:
    static inline Ref<MailBoxRepository> Instance;
    void init() override { Instance = this; }

    std::vector<MailBox> GetAll();
    // The mail's key decides which row is written.
    void UpdateMailBox(const MailBox& mail) { Database::Update(mail); }
    void UpdateMailBox(const std::vector<MailBox>& mails);
    void DeleteMailBoxById(int id);
    void CreateTable() { CreateAgain(); }
};
