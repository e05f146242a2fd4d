/*
 * Runs the presentation as one timed routine and then opens the match. The user's team comes in
 * from the left and leaves there, the opponent does the same on the right. With the waits below,
 * home enters at 0.5 seconds and leaves at 4, away enters at 5 and leaves at 8.5, and the match
 * shows at 9.5.
 */
#include "match/start/StartMatchScreen.h"

#include "data/tables/FormationConfig.h"
#include "match/MatchScreen.h"
#include "match/plan/PitchMatch.h"
#include "match/rules/MatchSides.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(PitchStartMatch, Component, FIELDS(tmpTeam, tmpLeague, tmpFormation, imgTeam, pitch))
COMPONENT(StartMatchScreen, Component, FIELDS(objHome, objAway))

constexpr float offstage = 1800;

void PitchStartMatch::SetDataStartMatch(const MatchSide& side, const MatchPlayers& eleven, bool isUsers) {
    object().SetActive(true);
    tmpTeam->SetText(side.name);
    tmpLeague->SetText(side.league);
    // Throws if the formation isn't an index of the names.
    tmpFormation->SetText(std::string(FormationConfig::names.at(side.formation)));
    imgTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(side.id));
    pitch->Fill(side.formation, eleven, isUsers);
}

// Each team is filled half a second before it comes, so that its pictures are there.
Routine StartMatchScreen::Present() {
    objHome->SetDataStartMatch(MatchSides::User(), LocalCachingMatch::listMainFootballer, true);
    co_await Seconds{0.5};
    Slide(*objHome, -offstage, 0);
    co_await Seconds{3.5};
    Slide(*objHome, 0, -offstage);
    co_await Seconds{0.5};
    objAway->SetDataStartMatch(MatchSides::Opponent(), LocalCachingMatch::listOpFootballer, false);
    co_await Seconds{0.5};
    Slide(*objAway, offstage, 0);
    co_await Seconds{3.5};
    Slide(*objAway, 0, offstage);
    // As long as the default fadeTime, so the last slide can end before the match is shown.
    co_await Seconds{1};
    MatchScreen::Instance->ShowScreen();
}

void StartMatchScreen::Slide(PitchStartMatch& team, float from, float to) {
    Tween::MoveX(team, to, fadeTime).From(from).Ease(Ease::OutCubic);
    // A target of 0 is the middle of the stage, so the team fades in; any other target fades it
    // out.
    Tween::Fade(team.object(), to == 0 ? 1 : 0, fadeTime);
}
