/*
 * Posts, sorts, reads and pays out mails on top of the mailbox table. A reward is flattened into
 * columns when it is posted, and RewardOf builds it again for showing and paying. Both ways of
 * claiming end in PayOut, which marks the mails and pays their sum in one transaction.
 */
#include "rewards/mailbox/MailLogic.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "base/time/DateTime.h"
#include "data/missions/MailBoxRepository.h"
#include "state/session/Dots.h"
#include "storage/Storage.h"

// Makes "5,0,12" of three numbers, zeros included so that positions hold; no numbers give an empty
// text.
static std::string Joined(const std::vector<int>& numbers) {
    std::string text;
    for (const int number : numbers) text += (text.empty() ? "" : ",") + std::to_string(number);
    return text;
}

void MailLogic::Post(const std::string& title, const std::string& body, const Reward& reward, const std::string& date) {
    MailBox mail{.CASH = reward.coins,
                 .GEM = reward.gems,
                 .TACTICBOOK = reward.tacticBooks,
                 .BOND = reward.bond,
                 .LISTPLAYER = Joined(reward.players),
                 .EXP = Joined({reward.gk, reward.df, reward.mf, reward.fw}),
                 .TICKET = Joined({reward.standard, reward.silver, reward.gold}),
                 .NAME = title,
                 .INFOR = body,
                 .DATE = !date.empty() ? date : DateTime::Now().ToText("yyyy-MM-dd HH:mm")};
    MailBoxRepository::AddDataToTable(mail);
}

// Looks up a stored text with its first number taken out: "Day 12 reward" gives the number "12"
// and the key "Day {0} reward". If that key exists, it is formatted with 12; otherwise the text is
// shown as it was stored. Later numbers stay part of the key.
std::string MailLogic::Shown(const std::string& text) {
    constexpr const char* digits = "0123456789";
    // Without a digit the search gives npos, which min turns into the text's length, since substr
    // raises an error for a start beyond the end.
    const std::size_t from = std::min(text.find_first_of(digits), text.size());
    // If the digits run to the end of the text, the length becomes huge, and substr cuts it to
    // what is left.
    const std::string number = text.substr(from, text.find_first_not_of(digits, from) - from);
    const std::string key = number.empty() ? text : std::string(text).replace(from, number.size(), "{0}");
    return Texts::Has(key) ? Texts::Format(key, number) : text;
}

std::string MailLogic::ShownDate(const std::string& date) {
    if (const auto moment = DateTime::Parse(date, "yyyy-MM-dd HH:mm")) return ShownDateAndTime(*moment);
    const auto day = DateTime::Parse(date, "yyyy-MM-dd");
    // The leading :: picks the free function for a day; the plain name would find this one. A date
    // in neither format is shown as it is.
    return day ? ::ShownDate(*day) : date;
}

// A mail waits while it is unread, and after that as long as it holds an unclaimed reward.
bool MailLogic::Waits(const MailBox& mail) { return mail.READED != 1 || (mail.CLAIM != 1 && !RewardOf(mail).IsEmpty()); }
// The constant's value isn't needed: initialising it is what registers the dot.
static const bool hasMailDot =
    Dots::Add("MailBoxScreen", [] { return std::ranges::any_of(MailBoxRepository::GetAll(), MailLogic::Waits); });

std::vector<MailBox> MailLogic::List() {
    std::vector<MailBox> mails = MailBoxRepository::GetAll();
    // False sorts before true, so waiting mails lead, then unread before read, then the highest
    // id. An unread 5, a read 4 with an unclaimed reward and a settled 3 come out as 5, 4, 3.
    std::ranges::sort(mails, {}, [](const MailBox& mail) { return std::tuple(!Waits(mail), mail.READED, -mail.ID); });
    return mails;
}

std::optional<MailBox> MailLogic::Find(int id) { return MailBoxRepository::GetMailBoxById(id); }

Reward MailLogic::RewardOf(const MailBox& mail) {
    const auto [gk, df, mf, fw] = MailBoxRepository::GetExp(mail);
    const auto [standard, silver, gold] = MailBoxRepository::GetTickets(mail);
    Reward reward{.coins = mail.CASH,
                  .gems = mail.GEM,
                  .gk = gk,
                  .df = df,
                  .mf = mf,
                  .fw = fw,
                  .standard = standard,
                  .silver = silver,
                  .gold = gold,
                  .tacticBooks = mail.TACTICBOOK,
                  .bond = mail.BOND};
    for (const PlayersUse& player : MailBoxRepository::GetPlayers(mail)) reward.players.push_back(player.ID);
    return reward;
}

void MailLogic::MarkAsRead(int id) {
    auto mail = Find(id);
    // Returning early for a mail already read saves a write each time it is shown again.
    if (!mail || mail->READED == 1) return;
    mail->READED = 1;
    MailBoxRepository::UpdateMailBox(*mail);
}

static Reward PayOut(std::vector<MailBox> mails) {
    Transaction transaction;
    Reward reward;
    for (MailBox& mail : mails) {
        // ClaimAll passes in every mail, so those claimed earlier must add nothing, or they would
        // be paid twice.
        if (mail.CLAIM != 1) reward += MailLogic::RewardOf(mail);
        mail.CLAIM = mail.READED = 1;
    }
    // The marks and the payment belong to the same transaction, so both come before the commit.
    MailBoxRepository::UpdateMailBox(mails);
    reward.Pay();
    transaction.Commit();
    return reward;
}

std::optional<Reward> MailLogic::Claim(int id) {
    const auto mail = Find(id);
    // Tells the caller that nothing was paid, where PayOut would return an empty reward.
    if (!mail || mail->CLAIM == 1) return std::nullopt;
    return PayOut({*mail});
}

Reward MailLogic::ClaimAll() { return PayOut(MailBoxRepository::GetAll()); }
