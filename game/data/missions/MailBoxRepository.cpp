/*
 * Reads, updates and deletes mails, and takes apart the comma-separated texts in which a mail
 * keeps its experience, tickets and players. Numbers does the splitting for all three.
 */
#include "data/missions/MailBoxRepository.h"

#include <charconv>

#include "data/players/PlayerRepository.h"

namespace {
// The numbers between the commas; what is no number is 0.
std::vector<int> Numbers(std::string_view text) {
    std::vector<int> numbers;
    while (!text.empty()) {
        // Without a comma, find gives npos and min turns that into the rest of the text.
        const std::size_t end = std::min(text.find(','), text.size());
        int number = 0;
        std::from_chars(text.data(), text.data() + end, number);
        numbers.push_back(number);
        // The cap keeps remove_prefix within the text after the last number. So "5,,x,7" gives 5,
        // 0, 0, 7, while "5," gives just 5.
        text.remove_prefix(std::min(end + 1, text.size()));
    }
    return numbers;
}

template <std::size_t Count>
std::array<int, Count> FirstNumbers(const std::string& text) {
    // Zeroed first, so a short text such as "3,1" becomes 3, 1, 0 for three tickets. Numbers
    // beyond Count are dropped.
    std::array<int, Count> first{};
    const std::vector<int> numbers = Numbers(text);
    std::copy_n(numbers.begin(), std::min(Count, numbers.size()), first.begin());
    return first;
}
}  // namespace

std::vector<MailBox> MailBoxRepository::GetAll() { return Database::Query<MailBox>("SELECT * FROM MailBox"); }

std::optional<MailBox> MailBoxRepository::GetMailBoxById(int id) {
    return Database::First<MailBox>("SELECT * FROM MailBox WHERE ID = ?", id);
}

void MailBoxRepository::UpdateMailBox(const std::vector<MailBox>& mails) {
    for (const MailBox& mail : mails) UpdateMailBox(mail);
}

void MailBoxRepository::DeleteMailBoxById(int id) { Database::Execute("DELETE FROM MailBox WHERE ID = ?", id); }

std::array<int, 4> MailBoxRepository::GetExp(const MailBox& mail) { return FirstNumbers<4>(mail.EXP); }
std::array<int, 3> MailBoxRepository::GetTickets(const MailBox& mail) { return FirstNumbers<3>(mail.TICKET); }

std::vector<PlayersUse> MailBoxRepository::GetPlayers(const MailBox& mail) {
    std::vector<PlayersUse> players;
    // Keeps the order of the text, and an ID listed twice gives the player twice.
    for (const int id : Numbers(mail.LISTPLAYER))
        if (auto player = PlayerRepository::GetPlayerWithID(id)) players.push_back(std::move(*player));
    return players;
}
