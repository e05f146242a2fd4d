/*
 * Works out how far the user's saved line-up leads an opponent. The constructor prepares the deck
 * once, then LeadOver puts each opponent's eleven into it and compares both sides at four moments.
 * The match cache is changed during the sum and restored afterwards.
 */
#include "campaign/kickoff/Forecast.h"

#include "data/competitions/TeamRepository.h"
#include "gameplan/deck/LineUpLogic.h"
#include "match/rules/LiveStrength.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/OpponentLineUp.h"
#include "matchday/rules/MatchPreparation.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"

namespace {
// The rules of a match ask the match cache which one it is.
struct Supposed {
    // The exchange writes the supposed value and keeps the old one for the destructor, so the
    // cache is restored on every way out of the scope.
    Supposed(MatchKind kind, int clubId)
        : kind(std::exchange(LocalCachingMatch::NewMatch, static_cast<int>(kind))),
          clubId(std::exchange(LocalCachingMatch::otherTeamId, clubId)) {}
    ~Supposed() {
        LocalCachingMatch::NewMatch = kind;
        LocalCachingMatch::otherTeamId = clubId;
    }
    int kind, clubId;
};
}  // namespace

// The deck is declared before the chemistry, which is read from it here. Without a saved deck a
// blank one is used.
Forecast::Forecast()
    : deck(MatchPreparation::InNormalForm(LineUpLogic::Trial(DeckPrefers::GetDeckData().value_or(DeckData())))),
      chemistry(LiveStrength::ChemistryBonus(deck)) {
    MatchDeck::PlaceEleven(deck);
}

Forecast::Course Forecast::CourseOf(bool isUser) const {
    const auto at = [&](int minute, bool secondHalf) {
        return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, isUser, {minute, secondHalf});
    };
    return {at(0, false), at(45, false), at(45, true), at(90, true)};
}

int Forecast::LeadOver(MatchKind kind, int clubId) {
    const Supposed match(kind, clubId);
    const Teams club = TeamRepository::ClubOrBlank(clubId);
    // The user's course is worked out once for each weather and reused for later clubs with the
    // same one.
    const auto [ours, isNew] = mine.try_emplace(club.WEATHER);
    if (isNew) ours->second = CourseOf(true);
    deck.listOpMain = OpponentInNormalForm();
    const Course theirs = CourseOf(false);
    const int bonus = LiveStrength::GroundBonus(club) + chemistry;
    int sum = 0;
    // Each moment's lead is capped both ways, so one lopsided phase can't outweigh the rest.
    // Uncapped leads of 10, 8, 6 and 3 sum to 27 and give 6.
    for (std::size_t i = 0; i < theirs.size(); i++)
        sum += std::clamp(ours->second[i] + bonus - theirs[i], -CampaignConfig::decisiveLead, CampaignConfig::decisiveLead);
    return sum / static_cast<int>(theirs.size());
}
