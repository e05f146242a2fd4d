// The five knock-out cups of a period, played one after another. Match day books the won ties.
#pragma once
#include <array>

#include "data/competitions/CompetitionRows.h"
#include "state/wallet/Purchase.h"

struct ExhibitionLogic {
    static constexpr int modes = 5, semiFinal = 3, final = 4;  // modes and rounds count from 0
    static constexpr std::array modeNames{"Easy Mode", "Normal Mode", "Hard Mode", "Tough Mode", "Insane Mode"};
    static constexpr std::array roundNames{"Round of 32", "Round of 16", "Round Quarter-Finals", "Round Semi-Finals", "Round Final"};

    static bool IsDrawn();     // not before the clock has told the date once
    static int CurrentMode();  // 5 when all are won
    static int CurrentRound();
    static bool IsCompleted(int mode) { return mode < CurrentMode(); }
    static bool IsReached(int mode, int round);
    static bool IsPlayed(int mode, int round);

    static std::vector<MatchExhibition> FixturesOf(int mode, int round);  // the user's comes first
    static std::vector<MatchExhibition> LastFixturesOf(int mode);         // both semi-finals, then the final
    static bool IsNext(const MatchExhibition& tie);                       // the one that the user is to play
    static int WinnerOf(const MatchExhibition& tie) { return tie.SCOREAWAY < tie.SCROEHOME ? tie.IDHOME : tie.IDAWAY; }
    static int StrengthOf(int clubId);

    static bool IsQuickUnlocked(int mode);  // its final was won, in any period
    static bool OffersQuickMatch(int mode, int round) { return IsQuickUnlocked(mode) && round < semiFinal; }

    // For winning a cup: standard, silver and gold contracts, and experience for each position.
    static constexpr std::array rewardKinds{RewardKind::Standard, RewardKind::Silver, RewardKind::Gold, RewardKind::AllExp};
    static Reward RewardOf(int mode);
    static bool IsClaimed(int mode);
    static bool CanClaim(int mode) { return IsCompleted(mode) && !IsClaimed(mode); }
    static bool HasReward();  // one of the cups can be claimed
    static Purchase Claim(int mode);
};
