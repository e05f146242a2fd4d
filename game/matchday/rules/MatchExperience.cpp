/*
 * Gives the players of a match their experience and turns gathered experience into levels.
 * UpdateLevelTeamRole first credits starters and substitutes through AddPlayerLevelUp, which also
 * notes what each bar shall show. Then it passes every squad row with experience to
 * UpdateLevelTeamRoleFootballer, which spends it level by level. In a team role row LEVEL is the
 * experience gathered; in a footballer's card it is the level itself.
 */
#include "matchday/rules/MatchExperience.h"

#include "base/Numbers.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/tables/TrainingLogic.h"
#include "match/rules/MatchDeck.h"
#include "state/session/DeckPrefers.h"
#include "state/session/DeckRatings.h"

namespace {
constexpr int LastLevel = 100, FullTime = 90;

void AddPlayerLevelUp(std::vector<PlayerLevelUpInformation>& list, int id, int minutes) {
    auto row = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(id);
    const auto card = FootballerRepository::GetFootballerInDbByID(id);
    // Without a row or a card he is left out of the list and gains nothing.
    if (!row || !card) return;
    // With 30 gathered, a gain of 9 and 35 needed, after is 39: if he may rise, the bar runs from
    // 0 to 4 and a level is marked. Otherwise it runs from 30 to 39.
    const int gain = MatchExperience::GetGain(minutes), after = row->LEVEL + gain, needed = MatchExperience::GetRequirement(card->LEVEL);
    if (card->LEVEL >= LastLevel)
        list.push_back({.Id = id});
    else if (after >= needed && MatchExperience::CheckLevelMaxUpgrade(row->TYPE, card->LEVEL))
        list.push_back({id, 0, after - needed, gain, 1});
    else
        list.push_back({id, row->LEVEL, after, gain, 0});
    // The full sum is stored, with nothing taken off for a level, because
    // UpdateLevelTeamRoleFootballer does the spending later.
    row->LEVEL = after;
    FootballerTeamRoleRepository::UpdateFootballerTeamRole(*row);
}
}  // namespace

// 90 minutes give 6 + 3 = 9, and 20 minutes give 1 + 3 = 4. Zero or negative minutes still give 3.
int MatchExperience::GetGain(int minutes) { return RoundHalfUp(std::max(minutes, 0) / 15.0) + 3; }

int MatchExperience::GetRequirement(int level) { return TrainingLogic::TrainingXpRequired[std::clamp(level, 0, LastLevel - 1)]; }

int MatchExperience::GetMaxLevelByType(int type) { return type <= TrainingLogic::topStar ? TrainingLogic::GetLevelCap(type) : 0; }

// A rank of 0 or less can't rise at all; one above topStar stops at 90, the others at the cap of
// their rank.
bool MatchExperience::CheckLevelMaxUpgrade(int numberStar, int level) {
    return numberStar > 0 && level < (numberStar > TrainingLogic::topStar ? 90 : GetMaxLevelByType(numberStar));
}

std::vector<PlayerLevelUpInformation> MatchExperience::UpdateLevelTeamRole() {
    const DeckDataMatch deck = DeckPrefers::GetDeckMatch().value_or(DeckDataMatch());
    std::vector<PlayerLevelUpInformation> list;
    // A timeOut below 1 means that he stayed on to the end, so he is counted up to minute 90.
    for (const auto& player : deck.listMain)
        AddPlayerLevelUp(list, player->id, (player->timeOut < 1 ? FullTime : player->timeOut) - player->timeIn);
    for (const auto& player : MatchDeck::Substitutes(deck)) AddPlayerLevelUp(list, player->id, player->timeOut - player->timeIn);
    // Runs after all credits, over the whole squad, so experience stored earlier is spent here
    // too.
    DeckRatings::Together([] {
        for (const FootballerTeamRole& row : FootballerTeamRoleRepository::GetListFootballerTeamRoles())
            if (row.LEVEL != 0) UpdateLevelTeamRoleFootballer(row);  // who has gathered nothing stays as he is
    });
    return list;
}

void MatchExperience::UpdateLevelTeamRoleFootballer(FootballerTeamRole row) {
    auto card = FootballerRepository::GetFootballerInDbByID(row.ID);
    if (!card) return;
    const int before = row.LEVEL;
    // The cap is tested once: who is below it may pass it by what he has gathered.
    if (!CheckLevelMaxUpgrade(row.TYPE, card->LEVEL)) row.LEVEL = 0;
    // With 50 gathered and levels that cost 20 and then 25, he rises twice and keeps 5.
    while (card->LEVEL < LastLevel && row.LEVEL >= GetRequirement(card->LEVEL)) {
        row.LEVEL -= GetRequirement(card->LEVEL);
        AbilityRepository::UpdateAbilityNew(*card, TrainingLogic::GetListTrainByPosition(card->POSITION, card->LEVEL + 1));
        // Read again, because the next turn needs the level and abilities as they are stored now.
        card = FootballerRepository::GetFootballerInDbByID(row.ID).value();
    }
    if (row.LEVEL != before) FootballerTeamRoleRepository::UpdateFootballerTeamRole(row);
}
