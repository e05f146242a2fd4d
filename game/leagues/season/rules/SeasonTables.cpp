/*
 * Works out the league table, a club's place and the top scorers from the recorded days. Nothing
 * is kept between calls: each one counts from the entries again. Complete comes first in all of
 * them, so that a day still waiting for the user's match doesn't count.
 */
#include "leagues/season/rules/SeasonTables.h"

const Season::HistoryInMatchDay* SeasonTables::EntryOf(const Season::DayResults& day, int club) {
    const auto entry = std::ranges::find(day, club, &Season::HistoryInMatchDay::Id);
    return entry == day.end() ? nullptr : &*entry;
}

SeasonTables::Days SeasonTables::Complete(Days days) {
    // Only the last day can be short, with 18 entries instead of 20.
    return !days.empty() && std::ssize(days.back()) < Season::clubCount ? days.first(days.size() - 1) : days;
}

std::vector<ClubPointMatch> SeasonTables::Clubs(Days days) {
    std::vector<ClubPointMatch> table;
    for (int club = 1; club <= Season::clubCount; club++) {
        ClubPointMatch& row = table.emplace_back(ClubPointMatch{.Id = club});
        for (const Season::DayResults& day : Complete(days))
            if (const auto* entry = EntryOf(day, club)) {
                row.Mp++;
                (entry->Resuilt == 3 ? row.Win : entry->Resuilt == 1 ? row.Draw : row.Loss)++;
            }
        row.Points = 3 * row.Win + row.Draw;
    }
    // Equal points are decided by wins; clubs equal in both stay in the order of their numbers.
    std::ranges::stable_sort(table, std::greater(), [](const ClubPointMatch& row) { return std::pair(row.Points, row.Win); });
    return table;
}

std::optional<int> SeasonTables::PlaceOf(int club, Days days) {
    // Before the first complete day the order would be that of the club numbers, so there is no
    // place.
    if (Complete(days).empty()) return {};
    const std::vector<ClubPointMatch> table = Clubs(days);
    return static_cast<int>(std::ranges::find(table, club, &ClubPointMatch::Id) - table.begin()) + 1;
}

std::vector<ScorerInformationRanking> SeasonTables::GetListTopScorer(Days days) {
    constexpr std::size_t listed = 50;
    std::vector<ScorerInformationRanking> scorers;
    std::map<std::pair<int, int>, std::size_t> places;  // by player and club
    for (const Season::DayResults& day : Complete(days))
        for (const Season::HistoryInMatchDay& entry : day) {
            std::set<int> inThisMatch;
            for (const Season::ScoreInformation& goal : entry.ScoreInformations) {
                // The same player may score for several clubs, and each gets a row. The map holds
                // indices, which stay right while the vector grows.
                const auto [place, isNew] = places.try_emplace({goal.Id, entry.Id}, scorers.size());
                if (isNew) scorers.push_back({.Id = goal.Id, .IdClub = entry.Id});
                scorers[place->second].Goals++;
                // insert tells whether this is his first goal of the match, so two goals in it add
                // 2 to Goals but 1 to Matches.
                scorers[place->second].Matches += inThisMatch.insert(goal.Id).second;
            }
        }
    std::ranges::stable_sort(scorers, std::greater(), [](const auto& scorer) { return std::pair(scorer.Goals, scorer.PerMatch()); });
    scorers.resize(std::min(scorers.size(), listed));
    return scorers;
}
