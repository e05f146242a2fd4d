/*
 * Builds the fixture lists for the whole season and for the last complete match day. Both get the
 * complete days from SeasonTables, turn each fixture into a line through SeasonLooks and hand the
 * lines over to the list before scrolling it.
 */
#include "leagues/season/screen/MatchesPanelUi.h"

#include "base/Texts.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/rules/SeasonTables.h"
#include "leagues/season/screen/SeasonLooks.h"

COMPONENT(MatchesPanelUi, Component, FIELDS(matches))
COMPONENT(EndMatchResultScorePanel, Component, FIELDS(matches, matchDayText))

void MatchesPanelUi::OnOpenMatchesPanel() {
    const SeasonLeagueDataManager& season = *SeasonLeagueDataManager::Instance;
    const SeasonTables::Days days = SeasonTables::Complete(season.LIST_MATCH_LEAGUE());
    const Season::DayResults none;
    std::vector<FixtureLine> lines;
    int today = 0;
    for (const auto& [day, fixtures] : season.DICTIONARY_MATCH_DAY()) {
        const bool isPast = day <= std::ssize(days);
        // Taken before the heading is added, the size is the index that the heading will get. If
        // no day matches, the list opens at the top.
        if (day == season.CURRENT_MATCH_DAY()) today = static_cast<int>(lines.size());
        lines.push_back({.heading = Texts::Format("Matchday {0}", day)});
        for (std::size_t i = 0; i < fixtures.size(); i++) {
            // Match days count from 1, so day 5 reads days[4], and only once five days are
            // complete. Later days get the empty results.
            FixtureLine& line = lines.emplace_back(SeasonLooks::LineOf(fixtures[i], isPast ? days[day - 1] : none));
            line.isBlank = isPast;
            line.isStriped = i % 2 == 1;
        }
    }
    object().SetActive(true);
    matches->Show(std::move(lines));
    matches->ScrollTo(today);
}

void EndMatchResultScorePanel::OnOpenMatchesPanel() {
    const SeasonLeagueDataManager& season = *SeasonLeagueDataManager::Instance;
    const SeasonTables::Days days = SeasonTables::Complete(season.LIST_MATCH_LEAGUE());
    const int day = static_cast<int>(days.size());
    std::vector<FixtureLine> lines;
    // Before the first complete day there is no last element to read, so the list stays empty.
    if (day > 0)
        for (const auto& match : season.DICTIONARY_MATCH_DAY().at(day)) lines.push_back(SeasonLooks::LineOf(match, days.back()));
    object().SetActive(true);
    matchDayText->SetText(day > 0 ? Texts::Format("Matchday {0}", day) : "");
    matches->Show(std::move(lines));
    matches->ScrollToTop();
}
