/*
 * Shows the user's last match with its score, scorers and statistics, or a notice if there is
 * none. The controller switches the page on, lets the panel fill it, and then uses the returned
 * bool both to keep the page up and to hide the notice. The panel finds the match through the last
 * complete match day and takes its figures from a separate list of statistics. A missed match
 * still counts as a result, but a note replaces its goals and figures.
 */
#include "leagues/season/screen/EndMatchUiController.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Saturate.h"
#include "base/Texts.h"
#include "leagues/fixtures/ScoreFace.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/rules/SeasonTables.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "match/rules/Timer.h"
#include "matchday/result/FadingRows.h"
#include "matchday/result/FigureRow.h"
#include "matchday/result/GoalItem.h"
#include "matchday/rules/MatchPoints.h"

COMPONENT(TopUiStatistic, Component, FIELDS(home, away, scoreText, timeText))
COMPONENT(EndMatchSeasonLeagueStatisticPanel, Component,
          FIELDS(topUiStatistic, homeGoals, awayGoals, noHomeGoals, noAwayGoals, statistics, missedNote))
COMPONENT(EndMatchUiController, Component, FIELDS(endMatchSeasonLeagueStatisticPanel, noResult, backButton, continueButton))

static void ShowGoals(FadingRows& list, const Season::HistoryInMatchDay& side) {
    list.Clear();
    for (const auto& [minutes, id] : side.ScoreInformations) {
        const auto row = GoalItem::AddTo(list, std::ssize(side.ScoreInformations));
        // Both setters take the same arguments, so a member pointer is enough to treat the user's
        // own scorers differently from those of the other clubs.
        const auto fill = side.Id == Season::userClub ? &GoalItem::SetInfo : &GoalItem::SetInfoSeasonLeagueBot;
        (*row.*fill)(Timer{static_cast<double>(minutes)}.MinuteText(true), SeasonLeagueDataManager::Instance->Scorer(id, side.Id));
    }
    list.RunAnim();
}

void TopUiStatistic::SetUi(const Season::HistoryInMatchDay& homeHistory, const Season::HistoryInMatchDay& awayHistory,
                           const std::string& time) {
    home->Show(homeHistory.Id);
    away->Show(awayHistory.Id);
    scoreText->SetText(PairText(homeHistory.Goals(), awayHistory.Goals()));
    timeText->SetText(time);
}

bool EndMatchSeasonLeagueStatisticPanel::OnOpenPanel() {
    const SeasonLeagueDataManager& season = *SeasonLeagueDataManager::Instance;
    // Leaving out an unfinished last day makes days.back() a day with the user's match in it, and
    // the size the number of that match day.
    const SeasonTables::Days days = SeasonTables::Complete(season.LIST_MATCH_LEAGUE());
    if (days.empty() || season.LIST_STATISTIC_MATCH_SEASON_LEAGUES().empty()) return false;
    const Season::MatchDaySeasonLeague& match = season.FixtureOfUser(static_cast<int>(days.size()));
    const auto *home = SeasonTables::EntryOf(days.back(), match.Home), *away = SeasonTables::EntryOf(days.back(), match.Away);
    if (!home || !away) return false;

    // Nothing but its place at the end of the list ties this record to the match found above.
    const Season::StatisticSeasonLeagueSaveLoad& figures = season.LIST_STATISTIC_MATCH_SEASON_LEAGUES().back();
    const bool isMissed = season.IsMissed(static_cast<int>(days.size()));
    topUiStatistic->SetUi(*home, *away,
                          isMissed ? Texts::Find("Missed")
                                   : Padded(SaturatedInt(figures.MinutesMatch), 2) + ":" + Padded(SaturatedInt(figures.SecondsMatch), 2));
    for (const auto& part : {statistics, homeGoals, awayGoals}) part->object().SetActive(!isMissed);
    missedNote->SetActive(isMissed);
    if (isMissed) return true;
    noHomeGoals->SetActive(home->Goals() == 0);
    noAwayGoals->SetActive(away->Goals() == 0);
    ShowGoals(*homeGoals, *home);
    ShowGoals(*awayGoals, *away);
    // The seed comes from the stored passes alone, so it is the same at each opening: 412 home and
    // 388 away passes give 412388. Widening before the multiplication keeps the product from
    // overflowing an int.
    RandomStream chance(static_cast<std::uint64_t>(figures.cntHomePasses) * 1000 + figures.cntAwayPasses);  // the match's own
    FigureRow::Fill(*statistics, MatchRecord::Of(figures.Figures(), chance));
    statistics->RunAnim();
    return true;
}

void EndMatchUiController::OnOpenMatchResultEndMatch(bool isEndMatch) {
    Object& page = endMatchSeasonLeagueStatisticPanel->object();
    backButton->SetActive(!isEndMatch);
    continueButton->SetActive(isEndMatch);
    page.SetActive(true);
    page.SetActive(endMatchSeasonLeagueStatisticPanel->OnOpenPanel());
    noResult->SetActive(!page.IsActive());
}
