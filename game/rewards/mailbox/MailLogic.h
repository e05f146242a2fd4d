// Rewards that wait in the mailbox. Mails are named by their id and read anew each time, so no old copy is ever written back.
#pragma once
#include <optional>

#include "data/missions/MissionRows.h"
#include "state/wallet/Reward.h"

namespace MailLogic {
// A mail can hold coins, gems, training experience, tickets up to gold, tactic books, bond and players. Without a date it bears the present
// one.
void Post(const std::string& title, const std::string& body, const Reward& reward, const std::string& date = {});

// Mails are stored in English. This is a title or body in the player's language, where the table has it; "{0}" stands for its number.
std::string Shown(const std::string& text);
std::string ShownDate(const std::string& date);  // a mail's, which is stored as "2024-11-29 10:00"

bool Waits(const MailBox& mail);  // to be read, or with a reward to be taken
std::vector<MailBox> List();      // those that wait first, of these the unread ones, and of each kind the newest
std::optional<MailBox> Find(int id);
Reward RewardOf(const MailBox& mail);
void MarkAsRead(int id);

// What was paid; none if the mail is gone or was claimed before.
std::optional<Reward> Claim(int id);
Reward ClaimAll();
}  // namespace MailLogic
