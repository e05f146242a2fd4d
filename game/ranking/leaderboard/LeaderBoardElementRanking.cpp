#include "ranking/leaderboard/LeaderBoardElementRanking.h"

#include "account/leaderboard/LeaderboardRecords.h"
#include "base/Texts.h"
#include "base/time/TimeSpanText.h"
#include "data/tables/NameNational.h"
#include "ranking/rules/ForeignLineUp.h"

LeaderBoardElementRanking::LeaderBoardElementRanking(const LeaderBoardDataModel& entry, int place)
    : rank(place),
      ListIdMain(entry.ListIdMain),
      formation(ForeignLineUp::IsFormation(entry.IdFormation) ? entry.IdFormation : 0),
      idClub(entry.IdClub),
      nameClub(ForeignLineUp::Name(entry.NameClub)),
      namePlayer(ForeignLineUp::Name(entry.NameUser)),
      collectiveStrength(entry.Cs),
      idFlag(entry.IdNation >= 0 && entry.IdNation < std::ssize(NameNational::countries) ? entry.IdNation : 0),
      cost(entry.SquadValue),
      _playTime(entry.PlayTime),
      UserId(entry.UserId),
      IdHighestPlayer(entry.IdHighestPlayer),
      OvrHighestPlayer(ShownRating(entry.OvrHighestPlayer)),
      TypeHighestPlayer(ShownStars(entry.TypeHighestPlayer)),
      Atk(ShownRating(entry.Atk)),
      Def(ShownRating(entry.Def)),
      Cre(ShownRating(entry.Cre)),
      Sta(ShownRating(entry.Sta)) {}

DeckPlayers LeaderBoardElementRanking::ListMain() const {
    DeckPlayers starters(11);
    for (std::size_t i = 0; i < starters.size() && i < ListIdMain.size(); i++) starters[i] = ForeignLineUp::Player(ListIdMain[i]);
    return starters;
}

std::string LeaderBoardElementRanking::PlayTimeText() const {
    const auto played = ParseTimeSpan(_playTime);
    return played ? ToText(*played, Texts::Find("{h}h{m}m")) : Texts::Find("Loading...");
}
