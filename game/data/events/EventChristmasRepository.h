#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The quiz: its questions, and the players and clubs that they show.
class EventChristmasRepository : public BaseRepository {
public:
    static inline Ref<EventChristmasRepository> instance;
    void init() override { instance = this; }

    std::optional<GuessNation> GetGuessNationById(int id);
    std::optional<GuessTransfer> GetGuessTransferById(int id);
    std::optional<SelectPlayer> GetSelectPlayerById(int id);
    std::optional<TicTacToe> GetTicTacToeById(int id);
    std::optional<NameClub> GetClubNameById(int id);
    std::optional<PlayerEvent> GetPlayerEventById(int id);
};
