#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The quiz: its questions, and the players and clubs that they show.
class EventChristmasRepository : public BaseRepository {
public:
    static std::optional<GuessNation> GetGuessNationById(int id);
    static std::optional<GuessTransfer> GetGuessTransferById(int id);
    static std::optional<SelectPlayer> GetSelectPlayerById(int id);
    static std::optional<TicTacToe> GetTicTacToeById(int id);
    static std::optional<NameClub> GetClubNameById(int id);
    static std::optional<PlayerEvent> GetPlayerEventById(int id);
};
