#include "strength/TeamStrengthLogic.h"

#include "base/Saturate.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/TeamRoleEffect.h"
#include "gameplan/deck/DeckFigures.h"
#include "gameplan/deck/LineUpLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/MatchCoefiction.h"
#include "training/tactics/TacticTraining.h"

namespace {

std::vector<int> Ids(const DeckPlayers& starters, const DeckPlayers& substitutes) {
    std::vector<int> ids;
    for (const DeckPlayers* list : {&starters, &substitutes})
        for (const auto& player : *list) ids.push_back(player->_id);
    return ids;
}

DeckData SavedDeck() { return DeckPrefers::GetDeckData(1).value(); }

// The saved deck with the players who are laid out now. Each is rated anew for his place: what a line-up has written down may be older than
// his last level.
DeckData LaidOutDeck(std::optional<int> formation = {}) {
    DeckData deck = SavedDeck();
    deck.ListMain = LocalCachingHome::ListMainFootballer;
    deck.ListSub = LocalCachingHome::ListSubFootballer;
    deck = LineUpLogic::Trial(std::move(deck));
    LineUpLogic::Seat(deck);
    deck.formationIndex = formation.value_or(deck.formationIndex);
    return deck;
}

int BonusOfFirst(const DeckPlayers& roles) { return roles.empty() ? 0 : TeamStrengthLogic::GetCaptainBonus(roles[0]->_id); }

// Team spirit under the deck's tactic. The deck is read once for each number asked for.
float Spirit(const DeckData& deck, const StyleSums& sums) {
    const int fit = TeamStrengthLogic::GetTacticFit(deck.tacticIndex, CompetitionPreferences::GetLevelAllTactical(), sums);
    return static_cast<float>(BonusOfFirst(deck.ListRole)) + static_cast<float>(fit);
}

int HomeStrength(float teamSpirit) { return TeamStrengthLogic::GetCollectiveStrength(TeamStrengthLogic::TotalOvr16Player(), teamSpirit); }

}  // namespace

constinit const std::array<std::array<float, 6>, 28> TeamStrengthLogic::DictBonusFormation{
    {{0.8f, 0.9f, 1.1f, 1.2f, 1, 1},    {0.9f, 1, 1, 1.3f, 0.8f, 1},       {0.8f, 0.9f, 1.1f, 1.4f, 0.8f, 1},
     {0.8f, 1, 1, 1, 1.2f, 1},          {0.8f, 0.9f, 1.1f, 1.2f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},
     {0.6f, 0.9f, 1.1f, 1.4f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},    {0.6f, 0.8f, 1.2f, 1.4f, 1, 1},
     {0.6f, 0.8f, 1.2f, 1.2f, 1.2f, 1}, {1.3f, 0.9f, 1.1f, 0.7f, 1, 1},    {1.3f, 0.8f, 1.2f, 0.7f, 1, 1},
     {1.3f, 1, 1, 0.9f, 0.8f, 1},       {0.8f, 0.7f, 1.3f, 1.2f, 1, 1},    {0.8f, 0.7f, 1.3f, 1.4f, 0.8f, 1},
     {0.6f, 0.7f, 1.3f, 1.4f, 1, 1},    {1.3f, 0.7f, 1.3f, 0.9f, 0.8f, 1}, {0.6f, 0.7f, 1.3f, 1.6f, 0.8f, 1},
     {0.6f, 0.7f, 1.3f, 1.2f, 1.2f, 1}, {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.8f, 1.2f, 0.8f, 1.4f, 0.8f, 1},
     {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.8f, 1.2f, 0.8f, 1.2f, 1, 1},    {0.6f, 1.2f, 0.8f, 1.4f, 1, 1},
     {1.3f, 1.2f, 0.8f, 0.9f, 0.8f, 1}, {1.3f, 1.2f, 0.8f, 0.7f, 1, 1},    {1.3f, 1.2f, 0.8f, 0.7f, 1, 1},
     {0.6f, 1.2f, 0.8f, 1.4f, 1, 1}}};

std::vector<float> TeamStrengthLogic::GetBonusFormation(int i) {
    if (i < 0 || i >= static_cast<int>(DictBonusFormation.size())) return {};
    const auto& row = DictBonusFormation[i];
    return {row.begin(), row.end()};
}

// A rating counts as it is.
int TeamStrengthLogic::GetStrengthPlayerValue(int ovr) { return ovr; }

float TeamStrengthLogic::TotalOvr16Player(const DeckPlayers& listMain, const DeckPlayers& listSub) {
    std::int64_t starters = 0, substitutes = 0;  // a stored rating may be any number
    for (const auto& player : listMain) starters += GetStrengthPlayerValue(player->_attribute);
    for (const auto& player : listSub) substitutes += GetStrengthPlayerValue(player->_attribute);
    return static_cast<float>(starters) + static_cast<float>(substitutes) * 0.5f;
}

Tactical TeamStrengthLogic::CalculatorTactical(const AbilityUse& ability, int idFormation) {
    const auto& [attacking, technical, defending, creative, stamina, none] = DictBonusFormation.at(idFormation);
    return PlayerInfoLogic::WeighTactical(ability, {attacking, technical, defending, creative, stamina});
}

StyleSums TeamStrengthLogic::Tactical1Player(const Tactical& t) {
    const int wing = t.Wide + t.Flexible + t.WideDef;  // every style has them, down middle only two
    return {(wing + t.CounterAttack + t.LongPass + t.AllOutDefence + t.Aggressive) / 7,
            (wing + t.CounterAttack + t.LongPass + t.AllOutDefence + t.Conservative) / 7,
            (t.CounterAttack + t.PossessionGame + 2 * (wing + t.ShortPass + t.FrontLinePressure + t.Aggressive)) / 14,
            (wing + t.Aggressive + t.FrontLinePressure + t.ShortPass + t.PossessionGame) / 7,
            (wing + t.AllOutDefence + t.Conservative + t.ShortPass + t.PossessionGame) / 7,
            (wing - t.Wide + t.Aggressive + t.ShortPass + t.PossessionGame + t.FrontLinePressure + t.Center) / 7};
}

StyleSums TeamStrengthLogic::SumStyles(const std::vector<int>& playerIds, int idFormation, const StyleModifiers& modifiers) {
    constexpr std::array changed{
        &Tactical::PossessionGame, &Tactical::CounterAttack,     &Tactical::ShortPass,     &Tactical::LongPass,     &Tactical::Center,
        &Tactical::Wide,           &Tactical::FrontLinePressure, &Tactical::AllOutDefence, &Tactical::Conservative, &Tactical::Aggressive};
    StyleSums sums{};
    for (const int id : playerIds) {
        Tactical tactical = CalculatorTactical(AbilityRepository::Instance->GetAbilityInDbByIndex(id).value(), idFormation);
        for (std::size_t i = 0; i < changed.size(); i++) tactical.*changed[i] += modifiers[i];
        const StyleSums values = Tactical1Player(tactical);
        for (std::size_t i = 0; i < sums.size(); i++) sums[i] += values[i];
    }
    return sums;
}

int TeamStrengthLogic::GetTacticFit(int tactic, const std::vector<int>& levels, const StyleSums& sums) {
    for (std::size_t id = 0; id < sums.size(); id++)
        if (TacticTraining::deckIndexes[id] == tactic)
            return std::clamp(levels.at(id), 0, TacticTraining::topLevel) + TacticTraining::ValuesOf(sums)[id];
    return 0;
}

int TeamStrengthLogic::GetCollectiveStrength(float power, float teamSpirit) { return SaturatedInt(power * (teamSpirit / 100 + 1)); }

int TeamStrengthLogic::GetCaptainBonus(int cardId) {
    const int level = TeamRoleLevel(cardId, TeamRoleEffect::TeamSpirit);
    return level <= 3 ? level * 2 : 0;
}

TeamStrengthLogic::Weather TeamStrengthLogic::GetWeather(const std::optional<Teams>& club) {
    if (!club) return {};
    const int weather = MatchCoefiction::WeatherStringToInt.at(club->WEATHER);
    // By tactic, while sums have an order of their own.
    const auto& [downMiddle, longBall, possession, allOutDefence, outWide, counterAttack] = MatchCoefiction::WeatherTacticsTeam.at(weather);
    return {MatchCoefiction::WeatherTacticsPlayer.at(weather),
            {longBall, counterAttack, outWide, possession, allOutDefence, downMiddle},
            MatchCoefiction::WeatherStamina.at(weather)};
}

float TeamStrengthLogic::TotalOvr16Player() {
    const DeckData deck = LaidOutDeck();
    return TotalOvr16Player(deck.ListMain, deck.ListSub);
}

int TeamStrengthLogic::GetTeamRoleCaptain(bool otherTeam) {
    const auto deck = DeckPrefers::GetDeckData(1);
    return otherTeam || !deck ? 0 : BonusOfFirst(deck->ListRole);
}

StyleSums TeamStrengthLogic::TotalTacticalPlayers() { return TotalTacticalPlayersforFormation(SavedDeck().formationIndex); }

StyleSums TeamStrengthLogic::TotalTacticalPlayersforFormation(int idFormtion) {
    return TotalTacticalOtherTeam(idFormtion, LocalCachingHome::ListMainFootballer, LocalCachingHome::ListSubFootballer);
}

StyleSums TeamStrengthLogic::TotalTacticalPlayersforFormationChange(int idFormtion, int idOther) {
    const Weather weather = GetWeather(TeamRepository::instance->GetTeamInDbByIndex(idOther));
    StyleSums sums = SumStyles(Ids(LocalCachingHome::ListMainFootballer, LocalCachingHome::ListSubFootballer), idFormtion, weather.player);
    for (std::size_t i = 0; i < sums.size(); i++) sums[i] += weather.team[i];
    return sums;
}

int TeamStrengthLogic::TacticalPlayersforFormation(int id) { return DeckFigures::TotalsOf(LaidOutDeck(id)).tactic; }

float TeamStrengthLogic::CalculatorTeamSpirit(int id) { return Spirit(SavedDeck(), TotalTacticalPlayersforFormation(id)); }

float TeamStrengthLogic::CalculatorTeamSpiritForSave(int id) {
    const DeckData deck = SavedDeck();
    return Spirit(deck, TotalTacticalOtherTeam(id, deck.ListMain, deck.ListSub));
}

int TeamStrengthLogic::CalculatorCollectiveStrength() { return DeckFigures::TotalsOf(LaidOutDeck()).strength; }

int TeamStrengthLogic::CalculatorCollectiveStrengthForSave() {
    const DeckData deck = SavedDeck();
    const StyleSums sums = TotalTacticalOtherTeam(deck.formationIndex, deck.ListMain, deck.ListSub);
    return HomeStrength(Spirit(deck, sums)) + GetValueBuffChemistry();
}

int TeamStrengthLogic::CalculatorCollectiveStrengthChange(int idOther) {
    const DeckData deck = SavedDeck();
    return HomeStrength(Spirit(deck, TotalTacticalPlayersforFormationChange(deck.formationIndex, idOther)));
}

int TeamStrengthLogic::CalculatorCollectiveStrengthForAutoPick() {
    DeckData deck = LaidOutDeck();
    deck.ListRole = LocalCachingHome::ListRoleFootballer;
    return DeckFigures::TotalsOf(deck).strength;
}

int TeamStrengthLogic::CalculatorCollectiveStrengthIdFor(int id) { return DeckFigures::TotalsOf(LaidOutDeck(id)).strength; }

StyleSums TeamStrengthLogic::TotalTacticalOtherTeam(int idFormation, const DeckPlayers& listMain, const DeckPlayers& listSub) {
    return SumStyles(Ids(listMain, listSub), idFormation);
}

int TeamStrengthLogic::TacticalOtherTeam(int id, const DeckPlayers& listMain, const DeckPlayers& listSub) {
    return TotalTacticalOtherTeam(id, listMain, listSub)[5] / 23;
}

float TeamStrengthLogic::CalculatorTeamSpirit(int id, const DeckPlayers& listMain, const DeckPlayers& listSub, bool otherTeam) {
    return static_cast<float>(GetTeamRoleCaptain(otherTeam) + TacticalOtherTeam(id, listMain, listSub));
}

int TeamStrengthLogic::CalculatorCollectiveStrength(const DeckPlayers& listMain, const DeckPlayers& listSub) {
    return SaturatedInt(TotalOvr16Player(listMain, listSub) * 1.5f);
}

int TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(const Teams& team) {
    const DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(
        PlayerRepository::instance->GetListPlayerByTeamId(team.ID), true);
    const DeckPlayers eleven = GetMain(FormationLogic::GetFormation(FormationLogic::IndexOf(team.FORMATION)), squad);
    return CalculatorCollectiveStrength(eleven, GetSub(squad));
}

void TeamStrengthLogic::UpdateTeamSpirit(const MatchPlayers& listMain, const MatchPlayers& listSub) {
    constexpr float TsAddMain = 0.132f, TsAddSub = 0.08f, TsPlayerMax = 7.64f, outOfPosition = 5;
    std::vector<Footballer> changed;
    const auto update = [&](const MatchPlayers& players, float step) {
        for (const auto& player : players) {
            auto footballer = FootballerRepository::instance->GetFootballerInDbByID(player->id);
            if (!footballer) continue;  // one card that is gone doesn't stop the end of a match
            const bool nearHisRole = std::abs(player->role - RoleOf(footballer->POSITION)) <= 2;
            const float spirit = nearHisRole ? std::min(footballer->TEAMSPIRIT + step, TsPlayerMax) : outOfPosition;
            footballer->TEAMSPIRIT = std::nearbyint(spirit * 1000) / 1000;
            changed.push_back(std::move(*footballer));
        }
    };
    update(listMain, TsAddMain);
    update(listSub, TsAddSub);
    FootballerRepository::instance->UpdateListFootballer(changed);
}

std::vector<int> TeamStrengthLogic::Starters() { return Ids(LocalCachingHome::ListMainFootballer, {}); }
