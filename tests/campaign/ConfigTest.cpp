/*
 * Checks rules that the game's tables and the cup's shuffle have to keep, by counting distinct
 * results.
 */
#include <doctest/doctest.h>

#include "data/tables/CampaignQuestConfig.h"
#include "data/tables/ExhibitionConfig.h"
#include "data/tables/LeagueLogicConfig.h"

TEST_CASE("A cup's entrants are shuffled without equal neighbours") {
    std::set<std::vector<int>> seen;
    for (int i = 0; i < 200; i++) {
        std::vector<int> order = ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates({1, 1, 2, 3});
        CHECK(std::ranges::adjacent_find(order) == order.end());
        seen.insert(order);
    }
    // Two equal entrants among four leave 12 orders, and 6 of those have the pair side by side.
    // The other 6 must all turn up within the 200 shuffles.
    CHECK(seen.size() == 6);
    CHECK(ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates({4}) == std::vector{4});
}

TEST_CASE("Every pair of clubs meets once at each home in the daily league") {
    using Config = LeagueLogicConfig;
    for (const auto& [home, away] : {std::pair{&Config::listNumberHOMELeague12, &Config::listNumberAWAYLeague12},
                                     {&Config::listNumberHOMELeague34, &Config::listNumberAWAYLeague34},
                                     {&Config::listNumberHOMELeague5, &Config::listNumberAWAYLeague5}}) {
        std::set<std::pair<int, int>> pairs;
        for (std::size_t i = 0; i < 90; i++) {
            pairs.emplace((*home)[i], (*away)[i]);
            // Club 0 is the user's, and the product is 0 only if one side is club 0. It has to
            // open each round of five matches.
            if (i % 5 == 0) CHECK((*home)[i] * (*away)[i] == 0);  // the user's match comes first
        }
        // Ten clubs make 10 * 9 = 90 pairs of home and away, so 90 different entries leave no room
        // for a repeated match.
        CHECK(pairs.size() == 90);
    }
}

TEST_CASE("A chapter's stepped quests have 89 steps") {
    for (const auto* ladders : {&CampaignQuestConfig::CampaignQuestIncreaseChapter1, &CampaignQuestConfig::CampaignQuestIncreaseChapter2,
                                &CampaignQuestConfig::CampaignQuestIncreaseChapter3}) {
        std::size_t steps = 0;
        for (const auto& ladder : *ladders) steps += ladder.size();
        CHECK(steps == 89);
    }
}
