/*
 * Answers what the cup screens ask about progress, fixtures and rewards, and pays out a won cup.
 * Progress is one stored pair, the current mode and the current round, and the other mode and
 * round questions are settled by comparing with it. Nothing is cached here: the stored values and
 * the repository are read again on each call, so an answer holds only until progress moves.
 */
#include "campaign/cups/ExhibitionLogic.h"

#include "base/Numbers.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/tables/ExhibitionConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/Dots.h"

using Stored = PlayerPreferConfigNew;

bool ExhibitionLogic::IsDrawn() { return Stored::GetTimeExhibition() != DateTime(); }
int ExhibitionLogic::CurrentMode() { return Stored::GetLeagueExhibition(); }
int ExhibitionLogic::CurrentRound() { return Stored::GetIndexMatchExhibition(); }
// Pairs compare by mode first and by round only within the same mode. With progress at {1, 2}, the
// ties of {0, 4} and {1, 2} are reached and those of {1, 3} are not.
bool ExhibitionLogic::IsReached(int mode, int round) { return std::pair{mode, round} <= std::pair{CurrentMode(), CurrentRound()}; }
bool ExhibitionLogic::IsPlayed(int mode, int round) { return std::pair{mode, round} < std::pair{CurrentMode(), CurrentRound()}; }

// The bracket puts neighbours together, rows 0 and 1, then 2 and 3, so it depends on this order.
static std::vector<MatchExhibition> InOrderOfDraw(std::vector<MatchExhibition> ties) {
    std::ranges::sort(ties, {}, &MatchExhibition::ID);
    return ties;
}

std::vector<MatchExhibition> ExhibitionLogic::FixturesOf(int mode, int round) {
    return InOrderOfDraw(MatchExhibitionRepository::GetMatchByModeAndIndex(mode, round));
}

std::vector<MatchExhibition> ExhibitionLogic::LastFixturesOf(int mode) {
    return InOrderOfDraw(MatchExhibitionRepository::GetMatchByModeAndIndexFinal(mode, semiFinal));
}

// Home id 0 marks the user's tie, so this holds for a single tie of the current round.
bool ExhibitionLogic::IsNext(const MatchExhibition& tie) {
    return tie.IDHOME == 0 && tie.MODE == CurrentMode() && tie.INDEXSCHEDULE == CurrentRound();
}

int ExhibitionLogic::StrengthOf(int clubId) {
    const Teams club = TeamRepository::ClubOrBlank(clubId);
    return ToInt32(club.COEFFICIENTCSEX * static_cast<float>(club.COLLECTIVESTRENGTH));
}

// The range check turns a mode past the end of the stored list, such as 5 when all cups are won,
// into a plain no.
bool ExhibitionLogic::IsQuickUnlocked(int mode) {
    const Ints unlocked = Stored::GetListUnlockQuickExhibition();
    return mode >= 0 && mode < std::ssize(unlocked) && unlocked[mode] != 0;
}

// The one exp number is given to each of the four positions, not divided among them.
Reward ExhibitionLogic::RewardOf(int mode) {
    const auto [standard, silver, gold, exp] = ExhibitionConfig::listRewardEndMode.at(mode);
    return {.gk = exp, .df = exp, .mf = exp, .fw = exp, .standard = standard, .silver = silver, .gold = gold};
}

bool ExhibitionLogic::IsClaimed(int mode) { return Stored::GetIndexRewardExhibition().at(mode) != 0; }

bool ExhibitionLogic::HasReward() {
    for (int mode = 0; mode < modes; mode++)
        if (CanClaim(mode)) return true;
    return false;
}

// The mark step reads the whole list, sets one entry and writes it back, so the claims of the
// other cups survive. After it CanClaim is false for this mode, which is what the stock check
// asks.
Purchase ExhibitionLogic::Claim(int mode) {
    const auto mark = [mode] {
        Ints claimed = Stored::GetIndexRewardExhibition();
        claimed.at(mode) = 1;
        Stored::SetIndexRewardExhibition(claimed);
    };
    return Buy({.reward = RewardOf(mode), .inStock = [mode] { return CanClaim(mode); }, .mark = mark});
}

// The initialiser runs for its effect, which is to register HasReward as the condition of the dot.
static const bool hasCupDot = Dots::Add("CareerScreen/ExhibitionScreen", ExhibitionLogic::HasReward);
