/*
 * Makes the squads of the season league's clubs and turns them, or the user's own line-up, into a
 * side with a strength. A squad stores only IDs and levels. To field it, each member is looked up,
 * raised to his level and made into a card; the best fit for the formation's slots starts and the
 * rest sit on the bench. The user's side skips all this and comes from the saved deck or the one
 * laid out.
 */
#include "leagues/season/rules/MacthDaySeasonLeagueLogic.h"

#include "base/Random.h"
#include "data/competitions/PlayerSeasonLeagueRepository.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/FormationLogic.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

using Logic = MacthDaySeasonLeagueLogic;

static Slots SlotsOf(int formation) { return SlotPick::InOrder(FormationLogic::GetFormation(formation)); }

// The roles are written into the players themselves, which the list only points to. The shorter of
// the two lists sets the end, so a side with too few players is no error.
static void Seat(const DeckPlayers& eleven, const Slots& slots) {
    for (std::size_t i = 0; i < std::min(eleven.size(), slots.size()); i++) eleven[i]->roleInPitch = slots[i]._role;
}

std::vector<Season::PlayerInClub> Logic::SelectFormationForClubOnStart(const std::vector<PlayerSeasonLeague>& pool) {
    // The sizes add up to fourteen. Within a group the pool's order decides who is taken, without
    // any chance.
    static const std::pair<int, std::vector<std::string>> groups[]{
        {2, {"GK"}}, {3, {"LB", "CB", "RB"}}, {5, {"LMF", "AMF", "DMF", "CMF", "RMF"}}, {4, {"LMF", "SS", "RMF", "CF"}}};
    constexpr std::size_t drawn = 9;
    RandomStream& random = Random("season squads");

    std::vector<int> ids, others;
    for (const auto& [size, roles] : groups) {
        int wanted = size;
        // The role is tested first, so only fitting rows use up the count: with two wanted, the
        // pool's first two "GK" rows are taken and a third is passed over.
        for (const PlayerSeasonLeague& row : pool)
            if (std::ranges::count(roles, row.ROLE) && wanted-- > 0) ids.push_back(row.ID);
    }
    for (const PlayerSeasonLeague& row : pool)
        if (!std::ranges::count(ids, row.ID)) others.push_back(row.ID);
    random.Shuffle(others);
    // A small pool gives fewer players. Without the minimum, resize would fill the list up with
    // IDs of 0.
    others.resize(std::min(others.size(), drawn));
    ids.insert(ids.end(), others.begin(), others.end());

    std::vector<Season::PlayerInClub> squad;
    for (const int id : ids) squad.push_back({id, random.Between(1, 19)});
    return squad;
}

FormationPickedForMatchSeasonLeague Logic::SelectPlayerSeasonLeagueForTeam(const Season::FormationClubModel& club) {
    std::vector<Footballer> cards;
    // Members who can't be looked up are left out, so the squad may be smaller than the club's
    // list.
    for (const Season::PlayerInClub& member : club.ListPlayerInClubs)
        if (const auto player = RaisedPlayer(member)) cards.push_back(FootballerAdapter::ConvertToFootballer(*player));
    const DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormationNotTeamRole(cards);

    // The slots come from the model's default formation, not from the club that is passed in.
    const Slots slots = SlotsOf(Season::FormationClubModel().Formation);
    FormationPickedForMatchSeasonLeague side;
    side.ListMain = SlotPick::HighestScores(slots, squad);
    Seat(side.ListMain, slots);
    // The bench is whoever HighestScores left unselected, so this has to follow it.
    std::ranges::remove_copy_if(squad, std::back_inserter(side.ListSub), &PlayerFormation::IsSelected);
    side.Cs = TeamStrengthLogic::CalculatorCollectiveStrength(side.ListMain, side.ListSub);
    return side;
}

std::optional<FormationPickedForMatchSeasonLeague> Logic::SideOfUser() {
    if (const auto deck = DeckPrefers::GetDeckData()) {
        // The saved players take the roles of the saved formation's slots; the line-up that is
        // laid out, further down, is used with the roles it has.
        Seat(deck->ListMain, SlotsOf(deck->formationIndex));
        return {{deck->ListMain, deck->ListSub, TeamStrengthLogic::CalculatorCollectiveStrength()}};
    }
    const DeckPlayers &starters = LocalCachingHome::ListMainFootballer, &bench = LocalCachingHome::ListSubFootballer;
    // Only the starters are required; an empty bench still makes a side.
    if (starters.empty()) return {};
    return {{starters, bench, TeamStrengthLogic::CalculatorCollectiveStrength(starters, bench)}};
}

std::optional<PlayersUse> Logic::RaisedPlayer(const Season::PlayerInClub& member) {
    auto row = PlayerSeasonLeagueRepository::GetPlayerSeasonLeagueByID(member.Id);
    if (!row) return {};
    // The member's ID finds the league's row, and that row's INDEX finds both the player and his
    // ability. If one of the three is missing, there is no player.
    auto player = PlayerRepository::GetPlayerWithID(row->INDEX);
    auto ability = AbilityRepository::GetAbilityInFromAbility(row->INDEX);
    if (!player || !ability) return {};
    // Stored levels outside the range are pulled into it, so 0 counts as 1 and 120 as 100.
    row->LEVEL = std::clamp(member.Level, 1, 100);
    // The ability must be raised first, because the rating in the next step is worked out from the
    // raised skills.
    RecalculateAbilityUse(*row, *ability);
    RecalculatePlayerUse(*row, *player, *ability);
    return player;
}

void Logic::RecalculateAbilityUse(const PlayerSeasonLeague& playerSeasonLeague, AbilityUse& abilityUse) {
    // The gains are the total for the level and are added to what is there, so call this once on a
    // fresh ability; a second call would add them again.
    abilityUse.AddToSkills(SeasonLeagueCoeffiction::CumulativeGains(playerSeasonLeague.ROLE, playerSeasonLeague.LEVEL));
}

void Logic::RecalculatePlayerUse(const PlayerSeasonLeague& playerSeasonLeague, PlayersUse& playersUse, const AbilityUse& abilityUse) {
    static constexpr std::array roleByTenLevels{0, 1, 5, 9, 13};
    // Ten levels share a role: level 25 gives (25 - 1) / 10 = 2 and so role 5. Everything from 41
    // up is capped at the last entry, 13. A level of 0 or less leaves the role as it was.
    if (playerSeasonLeague.LEVEL > 0) playersUse.TEAMROLEID = roleByTenLevels[std::min((playerSeasonLeague.LEVEL - 1) / 10, 4)];
    playersUse.OVR = TrainingLogic::GetRating(playerSeasonLeague.ROLE, abilityUse.GetSkills());
}
