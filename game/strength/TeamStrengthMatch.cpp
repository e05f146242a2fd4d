// The strengths that the ground of the opposing club and the time of a match change.
#include "base/Saturate.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventNewReporitory.h"
#include "data/lineup/LineUpIds.h"
#include "gameplan/TeamRoleEffect.h"
#include "gameplan/deck/LineUpLogic.h"
#include "match/rules/Stamina.h"
#include "matchday/MatchKind.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/MatchCoefiction.h"
#include "strength/TeamStrengthLogic.h"
#include "strength/TeamStyles.h"

namespace {

// Factors by condition grade.
constexpr std::array<float, 5> ListConditionRate{1.105f, 1.058f, 1, 0.94f, 0.88f};

std::optional<Teams> Opponent() { return TeamRepository::GetTeamInDbByIndex(LocalCachingMatch::otherTeamId); }

// What a club's weather adds to each player and to the sums; nothing for a club without a row, such as another user's.
struct Weather {
    // Zeros mean no effect, so a missing club needs no special case in the code that uses these.
    TeamStyles::Modifiers player{};
    StyleSums team{};
    int stamina = 0;

    explicit Weather(const std::optional<Teams>& club) {
        if (!club) return;
        const int weather = MatchCoefiction::WeatherStringToInt.at(club->WEATHER);
        // By tactic, while sums have an order of their own.
        const auto& [downMiddle, longBall, possession, allOutDefence, outWide, counterAttack] =
            MatchCoefiction::WeatherTacticsTeam.at(weather);
        player = MatchCoefiction::WeatherTacticsPlayer.at(weather);
        // Rain is {-10, 4, -10, 4, -8, -14} by tactic and becomes {4, -14, -8, -10, 4, -10} here.
        // Copying the row unchanged would credit the wrong styles.
        team = {longBall, counterAttack, outWide, possession, allOutDefence, downMiddle};
        stamina = MatchCoefiction::WeatherStamina.at(weather);
    }

    // Two separate effects: the player modifiers go into SumStyles, and the team values are added
    // once to each finished sum.
    StyleSums Sums(const std::vector<int>& playerIds, int formation) const {
        StyleSums sums = TeamStyles::SumStyles(playerIds, formation, player);
        for (std::size_t i = 0; i < sums.size(); i++) sums[i] += team[i];
        return sums;
    }
};

float Spirit(int captain, int tactic, const StyleSums& sums) {
    return static_cast<float>(GetTeamRoleCaptain(captain) +
                              TeamStyles::GetTacticFit(tactic, CompetitionPreferences::GetLevelAllTactical(), sums));
}

// With the weather of the opponent's ground and the coach's choices.
float SpiritThere(const DeckDataMatch& deck) {
    // Not const, because the coach's choices are added on top of the weather's player modifiers.
    Weather weather(Opponent());
    // Of each pair of opposite styles the chosen one gets its own value.
    for (std::size_t pair = 0; pair < weather.player.size() / 2; pair++) {
        // A pair takes two neighbouring entries: pair 2 covers 4 and 5, and a nonzero choice picks
        // 5. The same index reads the strategy value.
        const std::size_t chosen = pair * 2 + (deck.ListTactical.at(pair) != 0);
        weather.player[chosen] += deck.ListValueStrategy.at(chosen);
    }
    return Spirit(CaptainOf(deck.listRole), deck.tactic, weather.Sums(IdsOf(deck.listMain, deck.listSub), deck.formation));
}

// Callers fill this by position, so the order of the fields matters. The defaults change nothing.
struct LiveConditions {
    int weatherStamina = 0;
    float tiring = 1;
    float coefficient = 1;
};
// Slows the loss of stamina to nine tenths. A ranking opponent gets it as well, but clubs don't.
constexpr float userTires = 0.9f;

// Scales each rating by the share of stamina left. Rating 80 at condition factor 1 with stamina
// 100, a drop of 0.5 a minute, tiring 0.9 and 40 first-half minutes loses 18, keeps 82 and counts
// 65.6. Substitutes on the bench aren't part of it.
float LivePower(const MatchPlayers& players, MatchMoment now, const LiveConditions& conditions) {
    float power = 0;
    for (const auto& player : players) {
        const float rating = ListConditionRate.at(player->condition) * static_cast<float>(player->attribute);
        // The fallback also keeps the division below from meeting a zero.
        const float stamina = player->stamina > 0 ? player->stamina : 65;
        // Counted from the minute he came on, so a fresh substitute has lost little.
        const float lost = Stamina::_dropStamina.at(player->role) * conditions.tiring * static_cast<float>(now.minute - player->timeIn);
        // Not clamped: good weather can lift a fresh player above his rating, and a worn-out one
        // can go below 0 and pull the sum down.
        const float left = stamina + static_cast<float>(conditions.weatherStamina) - lost + (now.secondHalf ? Stamina::recovery : 0.0f);
        power += conditions.coefficient * (rating * left / stamina);
    }
    return power;
}

// Only a sum below 0 counts as 80.
float NotBelow0(float power) { return power >= 0 ? power : 80; }

// How strong a club's players are in this kind of match.
float Coefficient(const std::optional<Teams>& club) {
    // Without a club row the club-based kinds fall back to 1. A timeline event has no such
    // fallback: value() needs an event for this team.
    switch (MatchSource::Played()) {
        case MatchKind::Daily:
            return 0.75f;
        case MatchKind::Cup:
            return club ? club->COEFFICIENTTPEX : 1;
        case MatchKind::DailyLeague:
            return club ? club->COEFFICIENTTPLEA : 1;
        case MatchKind::TimelineEvent:
            return EventNewReporitory::GetEventNewByIDTaem(LocalCachingMatch::otherTeamId).value().COEFFICIENTTP;
        default:
            return club ? club->COEFFICIENTTP : 1;
    }
}

constexpr float opponentSpirit = 1.5f;  // a factor, not a percentage

}  // namespace

int TeamStrengthLogic::CalculatorCollectiveStrengthChange(int idOther) {
    // Needs a saved deck, as value() throws without one. Seat then changes only this local deck.
    DeckData deck = DeckPrefers::GetDeckData().value();
    LineUpLogic::Seat(deck);
    const Weather weather(TeamRepository::GetTeamInDbByIndex(idOther));
    // Weather goes into the styles only; the coach's strategy choices and the loss of stamina play
    // no part before a match.
    const StyleSums sums = weather.Sums(IdsOf(deck.ListMain, deck.ListSub), deck.formationIndex);
    return GetCollectiveStrength(TotalOvr16Player(deck.ListMain, deck.ListSub), Spirit(CaptainOf(deck.ListRole), deck.tacticIndex, sums));
}

int TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(const DeckDataMatch& deck, bool myTeam, MatchMoment now) {
    // The user's side gets the weather twice: on stamina through LivePower, and on styles through
    // SpiritThere.
    if (myTeam) return GetCollectiveStrength(LivePower(deck.listMain, now, {Weather(Opponent()).stamina, userTires}), SpiritThere(deck));
    // A ranking opponent is treated like a user: no weather, the same slower tiring, and the
    // spirit stored with his deck as a percentage.
    if (MatchSource::Played() == MatchKind::Ranking)
        return GetCollectiveStrength(LivePower(deck.listOpMain, now, {0, userTires}),
                                     static_cast<float>(DeckPrefers::GetDeckDataRanking().value().spirit));
    const auto club = Opponent();
    // A club has no spirit of its own, so a fixed factor stands in for it. The floor applies
    // before the factor: a sum of -1 becomes 80 and then 120, while 0 stays 0.
    return SaturatedInt(NotBelow0(LivePower(deck.listOpMain, now, {Weather(club).stamina, 1, Coefficient(club)})) * opponentSpirit);
}

// Leaves out the coach's strategy choices as well as the weather, since the styles are summed
// without modifiers.
int TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(const DeckDataMatch& deck, MatchMoment now) {
    const StyleSums sums = TeamStyles::SumStyles(IdsOf(deck.listMain, deck.listSub), deck.formation);
    return GetCollectiveStrength(LivePower(deck.listMain, now, {0, userTires}), Spirit(CaptainOf(deck.listRole), deck.tactic, sums));
}

int TeamStrengthLogic::CalculatorCollectiveStrengthOtherDefault(const DeckDataMatch& deck, MatchMoment now) {
    // The coefficient for the kind of match stays in; only the weather's stamina is set to 0.
    return SaturatedInt(NotBelow0(LivePower(deck.listOpMain, now, {0, 1, Coefficient(Opponent())})) * opponentSpirit);
}
