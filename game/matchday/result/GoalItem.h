// One goal in a list: the scorer's card, his name and the minute. Without a player only the minute shows.
#pragma once
#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"
#include "ui/Text.h"

class FadingRows;
class PlayerCardPitchHome;

class GoalItem : public Component {
public:
    // The next row of a list of so many goals. Where their cards wouldn't all be seen, each goal is a line without one.
    static Ref<GoalItem> AddTo(FadingRows& list, std::ptrdiff_t goals);

    void SetInfo(const std::string& time, const std::optional<PlayersUse>& player);  // one of the user's
    // One of the opponent's; with the card that he played with, if that is known.
    void SetInfoRightTeam(const std::string& time, const std::optional<PlayersUse>& player, const PlayerMatch* played = nullptr);
    void SetInfoSeasonLeagueBot(const std::string& time, const std::optional<PlayersUse>& player) { SetInfoRightTeam(time, player); }

private:
    void SetTexts(const std::string& time, const std::optional<PlayersUse>& player);
    Ref<PlayerCardPitchHome> card;
    Ref<Text> tmpPlayerName, tmpTime;
    REFLECTED
};
