/*
 * Shows the two clubs, the score and the time. Names, leagues and crests are filled once on
 * creation, as they belong to the whole match, while score and time are read again at each showing
 * and do not move in between.
 */
#include "match/popups/ScoreBoard.h"

#include "match/live/MatchTimer.h"
#include "match/rules/MatchSides.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(ScoreBoard, Component,
          FIELDS(tmpHomeTeam, tmpAwayTeam, imgHomeTeam, imgAwayTeam) OPTIONAL(tmpTime, tmpScore, tmpHomeLeague, tmpAwayLeague))

std::string ScoreBoard::ScoreText() { return PairText(LocalCachingMatch::scoreMatch.homeScore, LocalCachingMatch::scoreMatch.awayScore); }

void ScoreBoard::OnCreate() {
    // The league is passed as a reference that may be empty, while name and crest are dereferenced
    // by the caller and must be set in every layout.
    const auto show = [](const MatchSide& side, Text& name, const Ref<Text>& league, Image& crest) {
        name.SetText(side.name);
        if (league) league->SetText(side.league);
        crest.SetPicture(ResourceLoadUtils::LoadTeamImageByID(side.id));
    };
    show(MatchSides::User(), *tmpHomeTeam, tmpHomeLeague, *imgHomeTeam);
    show(MatchSides::Opponent(), *tmpAwayTeam, tmpAwayLeague, *imgAwayTeam);
}

void ScoreBoard::OnEnable() {
    if (tmpTime) tmpTime->SetText(MatchTimer::GetCurrentTime());
    if (tmpScore) tmpScore->SetText(ScoreText());
}
