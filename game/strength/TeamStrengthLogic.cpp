/*
 * Turns line-ups into strength figures. For the user's decks the ratings are summed to a power,
 * the spirit raises it in percent and chemistry is added last. Other clubs go through a shorter
 * path with a fixed raise. The file also moves the stored team spirit of the user's footballers
 * after a match.
 */
#include "strength/TeamStrengthLogic.h"

#include "base/Saturate.h"
#include "data/competitions/CompetitionRows.h"
#include "data/lineup/ERole.h"
#include "data/lineup/LineUpIds.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/TeamRoleEffect.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/Chemistry.h"
#include "strength/TeamStyles.h"

using Strength = TeamStrengthLogic;

// Substitutes count half.
static float Power(std::int64_t starters, std::int64_t substitutes) {
    // Starters worth 1000 and substitutes worth 400 give 1200.
    return static_cast<float>(starters) + static_cast<float>(substitutes) * 0.5f;
}

// What the players are worth for themselves, raised by what they are worth together.
template <class Players>
static Strength::Totals Raise(float power, const Players& starters, const Players& bench, int captain, int formation, int tactic) {
    // Styles count the bench too, while chemistry below counts the starters alone.
    const StyleSums sums = TeamStyles::SumStyles(IdsOf(starters, bench), formation);
    Strength::Totals totals;
    totals.tactic = TeamStyles::GetTacticFit(tactic, CompetitionPreferences::GetLevelAllTactical(), sums);
    totals.spirit = totals.tactic + GetTeamRoleCaptain(captain);
    // Chemistry is added after the raise, so the spirit doesn't multiply it: power 1200 with
    // spirit 25 gives 1500, and 40 from chemistry makes 1540.
    totals.strength = Strength::GetCollectiveStrength(power, static_cast<float>(totals.spirit)) + Chemistry::GetSum(IdsOf(starters));
    return totals;
}

Strength::Totals Strength::TotalsOf(const DeckData& deck) {
    // Seating works on a trial, so the caller's deck stays untouched. Only the ratings come from
    // the trial; ids, captain, formation and tactic are taken from the deck itself.
    DeckData seated = LineUpLogic::Trial(deck);
    LineUpLogic::Seat(seated);
    return Raise(TotalOvr16Player(seated.ListMain, seated.ListSub), deck.ListMain, deck.ListSub, CaptainOf(deck.ListRole),
                 deck.formationIndex, deck.tacticIndex);
}

Strength::Totals Strength::TotalsOf(const DeckDataMatch& deck) {
    // Starter i is rated for slot i, so listMain has to be in this same order. Substitutes have no
    // slot and count with their own attribute.
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formation));
    std::int64_t starters = 0, substitutes = 0;
    // The shorter length rules: starters beyond the formation's slots add no power, and a short
    // eleven doesn't read past its end.
    for (std::size_t i = 0; i < std::min(slots.size(), deck.listMain.size()); i++)
        starters += LineUpLogic::RatingAt(deck.listMain[i]->id, slots[i]._role);
    for (const auto& player : deck.listSub) substitutes += player->attribute;
    return Raise(Power(starters, substitutes), deck.listMain, deck.listSub, CaptainOf(deck.listRole), deck.formation, deck.tactic);
}

int Strength::CalculatorCollectiveStrength() {
    const auto deck = DeckPrefers::GetDeckData();
    return deck ? TotalsOf(*deck).strength : 0;
}

float Strength::TotalOvr16Player(const DeckPlayers& listMain, const DeckPlayers& listSub) {
    std::int64_t starters = 0, substitutes = 0;  // a stored rating may be any number
    for (const auto& player : listMain) starters += player->_attribute;
    for (const auto& player : listSub) substitutes += player->_attribute;
    return Power(starters, substitutes);
}

// The spirit is a percentage: 25 multiplies by 1.25, and 0 leaves the power as it is.
int Strength::GetCollectiveStrength(float power, float teamSpirit) { return SaturatedInt(power * (teamSpirit / 100 + 1)); }

DeckPlayers Strength::GetMain(const Slots& listFormation, const DeckPlayers& squad) {
    return SlotPick::Specialists(SlotPick::InOrder(listFormation), squad);
}

DeckPlayers Strength::GetSub(const DeckPlayers& squad) { return SlotPick::Bench(squad); }

int Strength::CalculatorCollectiveStrength(const DeckPlayers& listMain, const DeckPlayers& listSub) {
    // The fixed 1.5 equals a spirit of 50 in GetCollectiveStrength.
    return SaturatedInt(TotalOvr16Player(listMain, listSub) * 1.5f);
}

int Strength::CalculatorTeamStrengthOtherTeam(const Teams& team) {
    const DeckPlayers squad =
        PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(PlayerRepository::GetListPlayerByTeamId(team.ID), true);
    const DeckPlayers eleven = GetMain(FormationLogic::GetFormation(FormationLogic::IndexOf(team.FORMATION)), squad);
    return CalculatorCollectiveStrength(eleven, GetSub(squad));
}

// Here id is the formation. Entry 5 of the sums is down the middle, and 23 is the size of the
// squad; the division drops the remainder, so 1390 gives 60 just as 1380 does. Without a deck the
// captain adds 0.
float Strength::CalculatorTeamSpirit(int id, const DeckPlayers& listMain, const DeckPlayers& listSub) {
    const auto deck = DeckPrefers::GetDeckData();
    const int captain = deck ? GetTeamRoleCaptain(CaptainOf(deck->ListRole)) : 0;
    return static_cast<float>(captain + TeamStyles::SumStyles(IdsOf(listMain, listSub), id)[5] / 23);
}

void Strength::UpdateTeamSpirit(const MatchPlayers& listMain, const MatchPlayers& listSub) {
    // Starters gain more per match than substitutes, and TsPlayerMax caps both.
    constexpr float TsAddMain = 0.132f, TsAddSub = 0.08f, TsPlayerMax = 7.64f, outOfPosition = 5;
    std::vector<Footballer> changed;
    const auto update = [&](const MatchPlayers& players, float step) {
        for (const auto& player : players) {
            auto footballer = FootballerRepository::GetFootballerInDbByID(player->id);
            if (!footballer) continue;  // one card that is gone doesn't stop the end of a match
            // Whoever hasn't played may still have the role of a place that he was only tried in.
            const bool nearHisRole = player->timeIn == -1 || std::abs(player->role - RoleOf(footballer->POSITION)) <= 2;
            // Near his role a player gains the step up to the cap: 7.6 + 0.132 stops at 7.64. Out
            // of position he is set to 5, whatever he had. A substitute who never came on still
            // gains his step.
            const float spirit = nearHisRole ? std::min(footballer->TEAMSPIRIT + step, TsPlayerMax) : outOfPosition;
            // Kept to three decimals, so that float noise doesn't build up over many matches.
            footballer->TEAMSPIRIT = std::nearbyint(spirit * 1000) / 1000;
            changed.push_back(std::move(*footballer));
        }
    };
    update(listMain, TsAddMain);
    update(listSub, TsAddSub);
    // One write for both groups, after all changes are collected.
    FootballerRepository::UpdateListFootballer(changed);
}
