#pragma once
#include "data/missions/MissionRows.h"
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The user's mails. They stay until he deletes them.
class MailBoxRepository : public TableRepository<MailBox> {
public:
    static std::vector<MailBox> GetAll();
    static std::optional<MailBox> GetMailBoxById(int id);
    static void UpdateMailBox(const MailBox& mail) { Database::Update(mail); }
    static void UpdateMailBox(const std::vector<MailBox>& mails);
    static void DeleteMailBoxById(int id);
    static void CreateTable() { CreateAgain(); }

    // What a mail's texts say. Parts that are missing count as 0, and players that the catalogue doesn't know are left out.
    static std::array<int, 4> GetExp(const MailBox& mail);      // goalkeepers, defenders, midfielders, forwards
    static std::array<int, 3> GetTickets(const MailBox& mail);  // standard, silver, gold
    static std::vector<PlayersUse> GetPlayers(const MailBox& mail);
};
