/*
 * Fills the division page: the user's points and progress on the left, the season's matches in the
 * middle, and apart from these the congratulation on a promotion. Both halves draw on
 * MatchesOfUser, which rebuilds the history from the stored match days at each call and replays
 * the points from the season's start, so a row gets the division of its own moment. The manager
 * passes on whether a match has just ended, which decides if the left side shows the points it
 * brought.
 */
#include "leagues/season/screen/DivisonPanelUiManager.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "leagues/fixtures/ScoreFace.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/rules/SeasonTables.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "motion/Animator.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "ui/layout/Theme.h"
#include "ui/lists/LongList.h"

COMPONENT(DivisionLevelUpPanel, Component, FIELDS(divisionText, descriptionText, imageDivision, rankUpAnimator))
COMPONENT(ProgressDivisionLeftUi, Component,
          FIELDS(dayRemainText, divisionNameText, currentExpDivisionText, currentBonusExpDivisionText, currentTargetExpDivisionText,
                 progress, divisionIconImage))
COMPONENT(HistoryDivisionElement, Component, FIELDS(resultText, scoreText, opponent, divisionImage))
COMPONENT(DivisionMiddllePanel, Component, FIELDS(history, noticeNoHistory, winsText, drawText, lossText))
COMPONENT(DivisonPanelUiManager, Component, FIELDS(progressDivisionLeftUi, divisionMiddllePanel))

namespace {

using Match = HistoryDivisionElement::Match;

EDivision DivisionOf(int points) { return SeasonLeagueCoeffiction::GetDivisionForExperience(points); }

// Those of earlier seasons; all that he has, less this one's.
int PointsBefore(const std::vector<Season::DayResults>& season) {
    // Results are points: 3 for a win, 1 for a draw, 0 for a loss. With 40 points now and one win
    // and one draw this season, the season began at 40 - 3 - 1 = 36.
    int points = SeasonLeagueDataManager::Instance->DIVISION_PLAYER().CurrentExpDivision;
    for (const Season::DayResults& day : season)
        if (const auto* own = SeasonTables::EntryOf(day, Season::userClub)) points -= own->Resuilt;
    // The floor keeps the replay from starting below zero if the season's results add up to more
    // than the total.
    return std::max(points, 0);
}

std::vector<Match> MatchesOfUser() {
    std::vector<Match> matches;
    const auto& days = SeasonLeagueDataManager::Instance->LIST_MATCH_LEAGUE();
    int matchDay = 0, points = PointsBefore(days);
    for (const Season::DayResults& day : days) {
        // Match days count from 1 while the list starts at 0, so the number is raised before the
        // lookup: the first entry is match day 1.
        const Season::MatchDaySeasonLeague& fixture = SeasonLeagueDataManager::Instance->FixtureOfUser(++matchDay);
        const auto* own = SeasonTables::EntryOf(day, Season::userClub);
        const auto* other = SeasonTables::EntryOf(day, fixture.Home == Season::userClub ? fixture.Away : fixture.Home);
        // The points are added inside the braces, so the division is the one after this match:
        // starting from 36, a win is judged at 39 and a draw after it at 40. A day that lacks
        // either club's entry gives no row.
        if (own && other) matches.push_back({own->Resuilt, other->Id, own->Goals(), other->Goals(), DivisionOf(points += own->Resuilt)});
    }
    return matches;
}

}  // namespace

void DivisionLevelUpPanel::OnOpenPanel(EDivision division) {
    const std::string name = SeasonLooks::NameOf(division);
    // A division's number is its index in the table, so one more is the next division, and for the
    // last one that equals the size.
    const auto next = static_cast<std::size_t>(division) + 1;
    const auto& divisions = SeasonLeagueCoeffiction::ExpPerDivisionDictionary;
    object().SetActive(true);
    SoundMaster::SoundClick(UiSound::BigReward);
    divisionText->SetText(name);
    descriptionText->SetText(
        next < divisions.size()
            ? Texts::Format("You have reached the {0} division!\nThe next one waits at {1} points.", name, N0(divisions[next].lowest))
            : Texts::Format("You have reached the {0} division!\nThere is none above it.", name));
    imageDivision->SetPicture(SeasonLooks::IconOf(division));
    ProgressEffect();
}

Routine DivisionLevelUpPanel::ProgressEffect() {
    rankUpAnimator->Trigger("DefaultAnim");
    rankUpAnimator->Trigger("RankUpAnim");
    co_await Seconds{0.24};
    rankUpAnimator->Trigger("EffectAnim");
}

void ProgressDivisionLeftUi::SetUpOnOpen(bool isAfterMatch) {
    const int experience = SeasonLeagueDataManager::Instance->DIVISION_PLAYER().CurrentExpDivision;
    const EDivision division = DivisionOf(experience);
    const int top = SeasonLeagueCoeffiction::ExpPerDivisionDictionary.at(static_cast<std::size_t>(division)).highest;
    const std::vector<Match> matches = MatchesOfUser();
    // The bonus needs both a match just ended and a recorded one to read. Its text is the last
    // row's result, so a win reads +3 and a loss +0.
    currentBonusExpDivisionText->object().SetActive(isAfterMatch && !matches.empty());
    if (!matches.empty()) currentBonusExpDivisionText->SetText("+" + std::to_string(matches.back().result));
    progress->Set(experience, top);
    dayRemainText->SetText(Texts::Format("{0} days", SeasonLeagueDataManager::Instance->DaysLeft()));
    divisionNameText->SetText(SeasonLooks::NameOf(division));
    currentExpDivisionText->SetText(N0(experience));
    currentTargetExpDivisionText->SetText("/" + N0(top));
    divisionIconImage->SetPicture(SeasonLooks::IconOf(division));
}

void HistoryDivisionElement::SetUi(const Match& match) {
    resultText->SetKey(match.result == 1 ? "Draw" : match.result == 0 ? "Lose" : "Win");
    // Less one, the results 3, 1 and 0 become 2, 0 and -1, so the sign tells win, draw and loss
    // apart.
    resultText->SetColor(Theme::ReadColor(SeasonLooks::ColorOf(match.result - 1)));
    scoreText->SetText(PairText(match.goals, match.goalsAgainst));
    opponent->Show(match.opponent);
    divisionImage->SetPicture(SeasonLooks::IconOf(match.division));
}

void DivisionMiddllePanel::OnOpenPanel() {
    const std::vector<Match> matches = MatchesOfUser();
    const auto count = [&](int result) { return static_cast<int>(std::ranges::count(matches, result, &Match::result)); };
    winsText->SetText(count(3));
    drawText->SetText(count(1));
    lossText->SetText(count(0));
    noticeNoHistory->SetActive(matches.empty());
    history->Show<HistoryDivisionElement>(std::ssize(matches), [matches](HistoryDivisionElement& row, int i) { row.SetUi(matches.at(i)); });
    // The history runs from oldest to newest, so the latest match is at the end.
    history->ScrollTo(history->Count() - 1);
}

void DivisonPanelUiManager::OnOpenPanel(bool isEndMatch) {
    progressDivisionLeftUi->SetUpOnOpen(isEndMatch);
    divisionMiddllePanel->OnOpenPanel();
}
