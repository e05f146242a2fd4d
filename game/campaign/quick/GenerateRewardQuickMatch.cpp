/*
 * Makes the amounts for quick matches and pays a batch of them in one purchase. SaveReward calls
 * the given function once per match and adds up what it returns; GenerateReward and
 * GetNumberRewardCash return amounts of that form. GetNumberRewardCash also records a cup win, so
 * calling it has a lasting effect.
 */
#include "campaign/quick/GenerateRewardQuickMatch.h"

#include "base/Random.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/TeamRepository.h"
#include "matchday/rules/MatchResultManager.h"
#include "matchday/rules/MatchReward.h"

QuickReward GenerateRewardQuickMatch::GenerateReward(int idOp) {
    constexpr int managerExp = 10;
    const Teams club = TeamRepository::GetTeamInDbByIndex(idOp).value();
    const auto draw = MatchReward::DrawIn;
    const int gk = draw(club.RWXPGK), df = draw(club.RWXPDF), mf = draw(club.RWXPMF), fw = draw(club.RWXPFW);
    return {managerExp, draw(club.RWCOIN), fw, mf, df, gk};
}

QuickReward GenerateRewardQuickMatch::GetNumberRewardCash(const MatchExhibition& tie, int otherId) {
    const int cash = MatchReward::GetNumberRewardCashExhibition(tie.MODE, tie.INDEXSCHEDULE);
    UpdateResultMatch(otherId);
    return {0, cash};
}

void GenerateRewardQuickMatch::UpdateResultMatch(int otherId) {
    if (!MatchExhibitionRepository::GetMatchByIDHomeAndIdAway(0, otherId))
        throw std::out_of_range("no cup tie against club " + std::to_string(otherId));
    const int home = Random("quick match").Between(1, 4);
    // The other side's goals are drawn below home, so the tie can't end level or lost: with 3 for
    // home it gets at most 2.
    MatchResultManager::WinCupRound(otherId, home, Random("quick match").Below(home), true);
}

GenerateRewardQuickMatch::Settlement GenerateRewardQuickMatch::SaveReward(int totalQuick, int energyOfOne,
                                                                          const std::function<QuickReward()>& match) {
    std::vector<QuickReward> listResult;
    const auto draw = [&](Reward& reward) {
        for (int i = 0; i < totalQuick; i++) {
            const QuickReward& amounts = listResult.emplace_back(match());
            // The amounts of all matches join the one reward that is paid, while listResult keeps
            // each match apart for the caller.
            for (std::size_t slot = 0; slot < kinds.size(); slot++) reward += Reward::Of(kinds[slot], amounts[slot]);
        }
        return totalQuick > 0;
    };
    // Five matches at 6 energy each make one price of 30; with no matches the draw reports false.
    const Purchase purchase = Buy({.price = {RewardKind::Energy, totalQuick * energyOfOne}, .draw = draw});
    return {purchase, purchase ? listResult : std::vector<QuickReward>()};
}
