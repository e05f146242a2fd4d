/*
 * Holds the rules of a rank-up: how many cards it takes, how likely it is, which cards may serve
 * and what they would take with them. Rate builds on SlotCount, and Attempt checks Rate and
 * CopiesOf against the stored data before it removes anything. Cards and star change inside one
 * transaction.
 */
#include "training/rankup/RankUpLogic.h"

#include "data/missions/DailyMissionRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/TeamRoleAdapter.h"
#include "data/tables/TrainingLogic.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "players/sale/SellLogic.h"
#include "players/squad/SquadSort.h"
#include "services/Services.h"
#include "storage/Storage.h"
#include "training/TrainedPlayer.h"

// One slot per star up to five, and none at the top star, which also makes Rate 0 there.
int RankUpLogic::SlotCount(int star) { return star >= TrainingLogic::topStar ? 0 : std::clamp(star, 0, 5); }

int RankUpLogic::Rate(int star, int cards) {
    if (cards < 1 || cards > SlotCount(star)) return 0;
    // From five stars on, each card adds to the chance: five cards give 80 at star 5 and 70 above
    // it. Below that it is all or nothing: at three stars, three cards give 100 and two give 0.
    if (star >= 5) return cards * (star == 5 ? 16 : 14);
    return cards == SlotCount(star) ? 100 : 0;
}

std::vector<Footballer> RankUpLogic::CopiesOf(const Footballer& footballer) {
    std::vector<Footballer> squad = FootballerRepository::GetListFootballer();
    // Copies share IDORIGIN; the card itself is left out by its own ID.
    std::erase_if(squad, [&](const Footballer& card) { return card.IDORIGIN != footballer.IDORIGIN || card.ID == footballer.ID; });
    return squad;
}

RankUpLogic::Gains RankUpLogic::GainsOf(const Footballer& card) {
    const FootballerTeamRole role = TrainedPlayer::Role(card.ID);
    // The untrained state comes from the original player, so a card that began with three stars
    // and now has five has gained 2.
    const int firstStar = TeamRoleAdapter::ConvertToTeamRole(PlayerRepository::GetPlayerWithID(card.IDORIGIN).value()).TYPE;
    const auto sum = [](const AbilityUse& ability) {
        const AbilityUse::Skills skills = ability.GetSkills();
        return std::accumulate(skills.begin(), skills.end(), 0);
    };
    const int firstSkills = sum(AbilityRepository::GetAbilityInFromAbility(card.IDORIGIN).value());
    return {role.TYPE - firstStar, card.LEVEL, sum(TrainedPlayer::Ability(card.ID)) - firstSkills, role.LEVEL};
}

RankUpLogic::Outcome RankUpLogic::Attempt(int footballerId, const std::vector<int>& material, int draw) {
    FootballerTeamRole role = TrainedPlayer::Role(footballerId);
    std::vector<Footballer> cards = CopiesOf(TrainedPlayer::Card(footballerId));
    std::erase_if(cards, [&](const Footballer& card) { return !SquadSort::IsIn(material, card.ID); });
    const int rate = Rate(role.TYPE, static_cast<int>(cards.size()));
    // The sizes differ if an id is repeated or isn't a copy: {7, 7} finds one card for two ids and
    // is refused.
    if (rate == 0 || cards.size() != material.size() || !SellLogic::AreFree(cards)) return Outcome::Refused;

    // With a rate of 80, a draw of 80 succeeds and 81 fails.
    const bool isRaised = draw <= rate;
    Transaction transaction;
    // The cards go whatever the draw was; only the star and the missions depend on it.
    for (const int id : material) FootballerRepository::RemoveFootballer(id);
    if (isRaised) {
        role.TYPE++;
        FootballerTeamRoleRepository::UpdateFootballerTeamRole(role);
        DailyMissionRepository::UpdateListMissionsByType(DailyMissions::RankUps, 1);
        StarPassMissionClaimLogic::UpdateRankUpPlayerMission();
    }
    transaction.Commit();
    if (!isRaised) return Outcome::Failed;
    // Sent after the commit, with the new star count.
    Analytics::Get().Send("Training_Rank_Up" + std::to_string(role.TYPE) + "_Star");
    return Outcome::Raised;
}
