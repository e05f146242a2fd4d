#include "match/popups/ScoreBoard.h"

#include "match/live/MatchTimer.h"
#include "match/rules/MatchSides.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(ScoreBoard, Component,
          FIELDS(tmpTime, tmpScore, tmpHomeTeam, tmpAwayTeam, tmpHomeLeague, tmpAwayLeague, imgHomeTeam, imgAwayTeam))

std::string ScoreBoard::ScoreText() { return PairText(LocalCachingMatch::scoreMatch.homeScore, LocalCachingMatch::scoreMatch.awayScore); }

void ScoreBoard::OnCreate() {
    const auto show = [](const MatchSide& side, Text& name, Text& league, Image& crest) {
        name.SetText(side.name);
        league.SetText(side.league);
        crest.SetPicture(ResourceLoadUtils::LoadTeamImageByID(side.id));
    };
    show(MatchSides::User(), *tmpHomeTeam, *tmpHomeLeague, *imgHomeTeam);
    show(MatchSides::Opponent(), *tmpAwayTeam, *tmpAwayLeague, *imgAwayTeam);
}

void ScoreBoard::OnEnable() {
    tmpTime->SetText(MatchTimer::GetCurrentTime());
    tmpScore->SetText(ScoreText());
}
