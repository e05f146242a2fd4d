#pragma once
#include "data/missions/MissionRows.h"
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The user's mails. They stay until he deletes them.
class MailBoxRepository : public TableRepository<MailBox> {
public:
    static inline Ref<MailBoxRepository> Instance;
    void init() override { Instance = this; }

    std::vector<MailBox> GetAll();
    std::optional<MailBox> GetMailBoxById(int id);
    void UpdateMailBox(const MailBox& mail) { Database::Update(mail); }
    void UpdateMailBox(const std::vector<MailBox>& mails);
    void DeleteMailBoxById(int id);
    void CreateTable() { CreateAgain(); }

    // What a mail's texts say. Parts that are missing count as 0, and players that the catalogue doesn't know are left out.
    static std::array<int, 4> GetExp(const MailBox& mail);      // goalkeepers, defenders, midfielders, forwards
    static std::array<int, 3> GetTickets(const MailBox& mail);  // standard, silver, gold
    static std::vector<PlayersUse> GetPlayers(const MailBox& mail);
};
