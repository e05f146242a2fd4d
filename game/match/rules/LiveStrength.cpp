/*
 * Works out both sides' strengths for a moment of the match. Begin must run first: it reads the
 * deck, fixes the reference pair and, outside ranking matches, the user's bonus. At then combines
 * the deck with the current conditions, and Played applies the rule for daily matches to a pair.
 * After a change of deck ReadDeck renews the deck alone.
 */
#include "match/rules/LiveStrength.h"

#include "data/competitions/TeamRepository.h"
#include "data/lineup/LineUpIds.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "matchday/MatchKind.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/Chemistry.h"
#include "strength/MatchCoefiction.h"
#include "strength/TeamStrengthLogic.h"

// A condition that nobody knows gives nothing.
int LiveStrength::GroundBonus(const Teams& club) {
    // Turns a condition's text into its code and the code into points; a text without a code
    // counts 0. The three results are simply added.
    const auto bonus = [](const auto& codes, const auto& effects, const std::string& text) {
        const int* code = codes.find(text);
        return code ? effects.at(*code) : 0;
    };
    return bonus(MatchCoefiction::DayStringToInt, MatchCoefiction::TimeAffect, club.DAY) +
           bonus(MatchCoefiction::GrassStringToInt, MatchCoefiction::GrassAffect, club.GLASS) +
           bonus(MatchCoefiction::AttendanceStringToInt, MatchCoefiction::AttendanceAffect, club.ATTENDANCE);
}

static int ChemistryOf(const DeckDataMatch& deck, float spirit) {
    // Divides the spirit's percentage back out: a sum of 150 with a spirit of 50 gives 150 / 1.5 =
    // 100. The cast drops any fraction.
    return static_cast<int>(static_cast<float>(Chemistry::GetSum(IdsOf(deck.listMain))) / (spirit / 100 + 1));
}
int LiveStrength::ChemistryBonus(float spirit) { return ChemistryOf(MatchDeck::Get(), spirit); }
int LiveStrength::ChemistryBonus(const DeckDataMatch& deck) {
    // Without a saved deck the totals of an empty one are used, whereas ReadDeck throws when there
    // is no match deck.
    return ChemistryOf(deck, static_cast<float>(TeamStrengthLogic::TotalsOf(DeckPrefers::GetDeckData().value_or(DeckData())).spirit));
}

void LiveStrength::ReadDeck() { deck = DeckPrefers::GetDeckMatch().value(); }

void LiveStrength::Begin() {
    ReadDeck();
    reference.first = TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(deck, {});
    // A ranking match gets no ground or chemistry bonus, and its opponent's reference comes from
    // the pitch calculation with empty conditions.
    if (MatchSides::IsRanking()) {
        reference.second = TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, false, {});
        return;
    }
    reference.second = TeamStrengthLogic::CalculatorCollectiveStrengthOtherDefault(deck, {});
    // Computed once and kept, so later substitutions do not alter the bonus.
    _bonusTotalPower = GroundBonus(TeamRepository::ClubOrBlank(LocalCachingMatch::otherTeamId)) + ChemistryBonus(deck);
}

LiveStrength::Pair LiveStrength::At(const MatchMoment& now) const {
    // The user's side uses the same calculation as its reference in a ranking match, now with the
    // conditions. Elsewhere the pitch calculation is used and the fixed bonus added.
    const int user = MatchSides::IsRanking()
                         ? TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(deck, now)
                         : TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, now) + _bonusTotalPower;
    return {user, TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, false, now)};
}

LiveStrength::Pair LiveStrength::Played(Pair strengths) {
    // In a daily match the opponent's own figure is discarded and derived from the user's, so it
    // rises and falls with the user's team.
    if (MatchSource::Played() == MatchKind::Daily) strengths.second = DailyMatchLogic::OpponentStrength(strengths.first);
    return strengths;
}
