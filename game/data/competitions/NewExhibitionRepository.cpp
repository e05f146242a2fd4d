/*
 * Sets up the five cups: for each mode it lays out a bracket around the user, then has the matches
 * drawn from it and resets the stored progress. Row order matters throughout, since the match
 * drawing sorts by ID and pairs neighbours. Loading saved entrants takes the same path without
 * drawing clubs or touching the preferences.
 */
#include "data/competitions/NewExhibitionRepository.h"

#include "base/Random.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/tables/CampaignClubs.h"
#include "data/tables/ExhibitionConfig.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"

// Runs during static initialisation, so the key and its period are registered without a call from
// elsewhere.
static const bool isKnown = StoredMoments::Add(PlayerPreferConfigNew::TimeExhibitionKey, NewExhibitionRepository::period);

void NewExhibitionRepository::SetNewExhibition() {
    Transaction transaction;
    CreateAgain();
    SetExhibition();
    // Has to follow SetExhibition, because it reads the entrants from the table.
    MatchExhibitionRepository::SetNewMatchExhibition();
    PlayerPreferConfigNew::SetIndexMatchExhibition(0);
    PlayerPreferConfigNew::SetLeagueExhibition(0);
    PlayerPreferConfigNew::SetIndexRewardExhibition(Zeros(5));
    // The five days are added to the date, not to the current time of day.
    PlayerPreferConfigNew::SetTimeExhibition(CustomTimeManager::GetCurrentTime().Date() + period);
    transaction.Commit();
}

void NewExhibitionRepository::SetExhibition() {
    int mode = 0;
    // The position in the returned list becomes the mode, from 0 for the easy groups to 4 for the
    // insane ones.
    for (const std::vector<int>& opponents : TeamRepository::FindTeamInExhibition()) CreateMode(opponents, mode++);
}

// Needs five opponents in listTeamKick, as at() throws otherwise. The groups double in size, so
// each winner meets the user one round later.
void NewExhibitionRepository::CreateMode(const std::vector<int>& listTeamKick, int mode) {
    RandomStream& random = Random("exhibition");
    std::vector<int> candidates = GenerateRandomList(listTeamKick);
    const auto drawClub = [&] {
        // Erasing the drawn club keeps it from entering the same mode twice.
        const auto drawn = candidates.begin() + random.Between(1, static_cast<int>(candidates.size()) - 1);
        const int club = *drawn;
        candidates.erase(drawn);
        return club;
    };
    // In each group the user's next opponent is the one who gets furthest.
    const auto addGroup = [&](const auto& rounds, int opponent) {
        const int furthest = *std::max_element(rounds.begin(), rounds.end());
        // The highest value must occur once in a group, or the opponent would enter twice. For {1,
        // 2}, the club with 2 beats the other in round 0 and meets the user in round 1.
        for (const int round : rounds) AddDataToTable({0, mode, round == furthest ? opponent : drawClub(), round});
    };
    // With 6 the user outlasts all rounds, 0 to 4, and as the first row is the home club
    // throughout.
    AddDataToTable({0, mode, 0, 6});
    addGroup(std::array{1}, listTeamKick.at(0));
    addGroup(ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates({1, 2}), listTeamKick.at(1));
    addGroup(ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates({1, 1, 2, 3}), listTeamKick.at(2));
    addGroup(random.Pick(ExhibitionConfig::listRandom815), listTeamKick.at(3));
    addGroup(random.Pick(ExhibitionConfig::listRandom1632), listTeamKick.at(4));
}

std::vector<int> NewExhibitionRepository::GenerateRandomList(const std::vector<int>& excludedList) {
    std::vector<int> clubs;
    // Leaves out the club the user leads and the opponents, who are placed separately.
    for (int id = 1; id <= CampaignClubs::count; id++)
        if (id != ProfilePreferences::LoadTeamIDPrefers() && !std::ranges::count(excludedList, id)) clubs.push_back(id);
    if (clubs.size() < 39) return {};
    Random("exhibition").Shuffle(clubs);
    clubs.resize(30);
    return clubs;
}

std::vector<NewExhibition> NewExhibitionRepository::GetListExhibitionByMode(int mode) {
    return Database::Query<NewExhibition>("SELECT * FROM NewExhibition WHERE MODE =?", mode);
}

std::vector<NewExhibition> NewExhibitionRepository::GetAllExhibition() {
    return Database::Query<NewExhibition>("SELECT * FROM NewExhibition");
}

void NewExhibitionRepository::SetDataAfterLoadExhibition(const std::vector<NewExhibition>& listResults) {
    Transaction transaction;
    CreateAgain();
    SetTableData(listResults);
    MatchExhibitionRepository::SetNewMatchExhibition();
    transaction.Commit();
}
