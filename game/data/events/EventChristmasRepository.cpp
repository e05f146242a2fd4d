/*
 * Fetches single rows of quiz data by id, each kind from a table of its own. The lookups are
 * independent and only read. An id is meaningful just within its table, so the same number can
 * stand for a question in one and a player in another.
 */
#include "data/events/EventChristmasRepository.h"

std::optional<GuessNation> EventChristmasRepository::GetGuessNationById(int id) {
    return Database::First<GuessNation>("SELECT * FROM GUESSNATION WHERE ID =?", id);
}

std::optional<GuessTransfer> EventChristmasRepository::GetGuessTransferById(int id) {
    return Database::First<GuessTransfer>("SELECT * FROM GUESSTRANSFER WHERE ID =?", id);
}

std::optional<SelectPlayer> EventChristmasRepository::GetSelectPlayerById(int id) {
    return Database::First<SelectPlayer>("SELECT * FROM SELECTPLAYER WHERE ID =?", id);
}

std::optional<TicTacToe> EventChristmasRepository::GetTicTacToeById(int id) {
    return Database::First<TicTacToe>("SELECT * FROM TICTACTOE WHERE ID =?", id);
}

// The table is named differently from its row type NameClub.
std::optional<NameClub> EventChristmasRepository::GetClubNameById(int id) {
    return Database::First<NameClub>("SELECT * FROM NAMECLUBEVENT WHERE ID =?", id);
}

std::optional<PlayerEvent> EventChristmasRepository::GetPlayerEventById(int id) {
    return Database::First<PlayerEvent>("SELECT * FROM PLAYEREVENT WHERE ID =?", id);
}
