// The strengths that work on the match deck.
#include "base/Saturate.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventNewReporitory.h"
#include "data/players/PositionAttributeRepository.h"
#include "gameplan/TeamRoleEffect.h"
#include "match/rules/Stamina.h"
#include "matchday/MatchKind.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"

namespace {

// Factors by condition grade.
constexpr std::array<float, 5> ListConditionRate{1.105f, 1.058f, 1, 0.94f, 0.88f};

DeckDataMatch MatchDeck() { return DeckPrefers::GetDeckMatch().value(); }
std::optional<Teams> Opponent() { return TeamRepository::instance->GetTeamInDbByIndex(LocalCachingMatch::otherTeamId); }

std::vector<int> Ids(const MatchPlayers& starters, const MatchPlayers& substitutes) {
    std::vector<int> ids;
    for (const MatchPlayers* list : {&starters, &substitutes})
        for (const auto& player : *list) ids.push_back(player->id);
    return ids;
}

StyleSums SumsOfMatch(int formation, const TeamStrengthLogic::StyleModifiers& modifiers = {}) {
    return TeamStrengthLogic::SumStyles(Ids(LocalCachingMatch::listMainFootballer, LocalCachingMatch::listSubFootballer), formation,
                                        modifiers);
}

// With the weather of the opponent's ground and the coach's choices.
StyleSums SumsInWeather(const DeckDataMatch& deck) {
    TeamStrengthLogic::Weather weather = TeamStrengthLogic::GetWeather(Opponent());
    // Of each pair of opposite styles the chosen one gets its own value.
    for (std::size_t pair = 0; pair < weather.player.size() / 2; pair++) {
        const std::size_t chosen = pair * 2 + (deck.ListTactical.at(pair) != 0);
        weather.player[chosen] += deck.ListValueStrategy.at(chosen);
    }
    StyleSums sums = SumsOfMatch(deck.formation, weather.player);
    for (std::size_t i = 0; i < sums.size(); i++) sums[i] += weather.team[i];
    return sums;
}

int StyleFit(const DeckDataMatch& deck, const StyleSums& sums) {
    return TeamStrengthLogic::GetTacticFit(deck.tactic, CompetitionPreferences::GetLevelAllTactical(), sums);
}

int CaptainBonus(const DeckDataMatch& deck) { return deck.listRole.empty() ? 0 : TeamStrengthLogic::GetCaptainBonus(deck.listRole[0]->id); }

float Spirit(const DeckDataMatch& deck, const StyleSums& sums) { return static_cast<float>(CaptainBonus(deck) + StyleFit(deck, sums)); }

// Starters count with their rating for the slot they stand on.
float DeckPower(const MatchPlayers& starters, const MatchPlayers& substitutes) {
    int main = 0, sub = 0;
    for (const auto& player : substitutes) sub += TeamStrengthLogic::GetStrengthPlayerValue(player->attribute);
    for (const auto& player : starters) {
        const auto ratings = PositionAttributeRepository::instance->GetPositionAttributeByID(player->id).value();
        main += TeamStrengthLogic::GetStrengthPlayerValue(ratings.GetValue(RoleName(player->role)));
    }
    return static_cast<float>(main) + static_cast<float>(sub) * 0.5f;
}

std::pair<int, int> StrengthAndSpirit(const DeckDataMatch& deck, int formation, float power) {
    const float spirit = Spirit(deck, SumsOfMatch(formation));
    return {Chemistry::GetSum(Ids(deck.listMain, {})) + TeamStrengthLogic::GetCollectiveStrength(power, spirit), SaturatedInt(spirit)};
}

struct LiveConditions {
    int weatherStamina = 0;
    float tiring = 1;
    float coefficient = 1;
};
constexpr float userTires = 0.9f;

float LivePower(const MatchPlayers& players, MatchMoment now, const LiveConditions& conditions) {
    float power = 0;
    for (const auto& player : players) {
        const float rating =
            ListConditionRate.at(player->condition) * static_cast<float>(TeamStrengthLogic::GetStrengthPlayerValue(player->attribute));
        const float stamina = player->stamina > 0 ? player->stamina : 65;
        const float lost = Stamina::_dropStamina.at(player->role) * conditions.tiring * static_cast<float>(now.minute - player->timeIn);
        const float left = stamina + static_cast<float>(conditions.weatherStamina) - lost + (now.secondHalf ? Stamina::recovery : 0.0f);
        power += conditions.coefficient * (rating * left / stamina);
    }
    return power;
}

// A database opponent never falls below this.
float AtLeast80(float power) { return power >= 0 ? power : 80; }

// How strong a club's players are in this kind of match.
float OpponentCoefficient(const std::optional<Teams>& club) {
    switch (MatchSource::Played()) {
        case MatchKind::Daily:
            return 0.75f;
        case MatchKind::Cup:
            return club ? club->COEFFICIENTTPEX : 1;
        case MatchKind::DailyLeague:
            return club ? club->COEFFICIENTTPLEA : 1;
        case MatchKind::TimelineEvent:
            return EventNewReporitory::Instance->GetEventNewByIDTaem(LocalCachingMatch::otherTeamId).value().COEFFICIENTTP;
        default:
            return club ? club->COEFFICIENTTP : 1;
    }
}

constexpr float opponentSpirit = 1.5f;  // a factor, not a percentage

}  // namespace

int TeamStrengthLogic::GetTeamRoleCaptainMatch(bool otherTeam) {
    const auto deck = DeckPrefers::GetDeckMatch();
    return otherTeam || !deck ? 0 : CaptainBonus(*deck);
}

StyleSums TeamStrengthLogic::CalculatorTacticalPlayers() { return SumsOfMatch(MatchDeck().formation); }

StyleSums TeamStrengthLogic::TotalTacticalPlayersForFormationForPrepare(int idFormation) {
    const DeckDataMatch deck = MatchDeck();
    return SumStyles(Ids(deck.listMain, deck.listSub), idFormation);
}

int TeamStrengthLogic::TacticalPlayersForFormationForPrepare(int id) {
    return StyleFit(MatchDeck(), TotalTacticalPlayersForFormationForPrepare(id));
}

std::pair<int, int> TeamStrengthLogic::CalculatorCollectiveStrengthMatch(const MatchPlayers& onPitch) {
    const DeckDataMatch deck = MatchDeck();
    return StrengthAndSpirit(deck, deck.formation, DeckPower(onPitch, deck.listSub));
}

int TeamStrengthLogic::CalculatorCollectiveStrengthWithFormationMatch(int id, const MatchPlayers& onPitch) {
    const DeckDataMatch deck = MatchDeck();
    return StrengthAndSpirit(deck, id, DeckPower(onPitch, deck.listSub)).first;
}

std::pair<int, int> TeamStrengthLogic::CalculatorCollectiveStrengthMatchAutoPick() {
    const DeckDataMatch deck = MatchDeck();
    return StrengthAndSpirit(deck, deck.formation, DeckPower(LocalCachingMatch::listMainFootballer, LocalCachingMatch::listSubFootballer));
}

float TeamStrengthLogic::CalculatorPowerPlayerPitchMatch(const DeckDataMatch& deck, MatchMoment now) {
    return LivePower(deck.listMain, now, {GetWeather(Opponent()).stamina, userTires});
}

float TeamStrengthLogic::CalculatorPowerPlayerPitchMatchDefault(const DeckDataMatch& deck, MatchMoment now) {
    return LivePower(deck.listMain, now, {0, userTires});
}

float TeamStrengthLogic::CalculatorPowerOpPlayerPitchMatch(const DeckDataMatch& deck, MatchMoment now) {
    const auto club = Opponent();
    return AtLeast80(LivePower(deck.listOpMain, now, {GetWeather(club).stamina, 1, OpponentCoefficient(club)}));
}

float TeamStrengthLogic::CalculatorPowerOpPlayerPitchMatchDefault(const DeckDataMatch& deck, MatchMoment now) {
    return AtLeast80(LivePower(deck.listOpMain, now, {0, 1, OpponentCoefficient(Opponent())}));
}

float TeamStrengthLogic::CalculatorPowerOpPlayerPitchMatchforRanking(const DeckDataMatch& deck, MatchMoment now) {
    return LivePower(deck.listOpMain, now, {0, userTires});
}

int TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(bool myTeam, MatchMoment now) {
    return CalculatorCollectiveStrengthPitchMatch(MatchDeck(), myTeam, now);
}

int TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(const DeckDataMatch& deck, bool myTeam, MatchMoment now) {
    if (myTeam) return GetCollectiveStrength(CalculatorPowerPlayerPitchMatch(deck, now), Spirit(deck, SumsInWeather(deck)));
    if (MatchSource::Played() == MatchKind::Ranking)
        return GetCollectiveStrength(CalculatorPowerOpPlayerPitchMatchforRanking(deck, now),
                                     static_cast<float>(DeckPrefers::GetDeckDataRanking(1).value().spirit));
    return SaturatedInt(CalculatorPowerOpPlayerPitchMatch(deck, now) * opponentSpirit);
}

int TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(MatchMoment now) {
    return CalculatorCollectiveStrengthPlayerDefault(MatchDeck(), now);
}

int TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(const DeckDataMatch& deck, MatchMoment now) {
    return GetCollectiveStrength(CalculatorPowerPlayerPitchMatchDefault(deck, now), Spirit(deck, SumsOfMatch(deck.formation)));
}

int TeamStrengthLogic::CalculatorCollectiveStrengthOtherDefault(MatchMoment now) {
    return SaturatedInt(CalculatorPowerOpPlayerPitchMatchDefault(MatchDeck(), now) * opponentSpirit);
}

std::vector<int> TeamStrengthLogic::StartersMatch() { return Ids(MatchDeck().listMain, {}); }
