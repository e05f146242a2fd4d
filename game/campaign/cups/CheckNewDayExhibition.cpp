#include "campaign/cups/CheckNewDayExhibition.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "rewards/mailbox/MailLogic.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/SeasonTurn.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "storage/Storage.h"

namespace {
using Stored = PlayerPreferConfigNew;
constexpr TimeSpan period = NewExhibitionRepository::period;

struct CupPeriod {
    std::vector<NewExhibition> clubs;
    std::vector<MatchExhibition> ties;
    int mode = 0, round = 0;
    Ints claimed;
    std::int64_t end = 0;
    RECORD(CupPeriod, clubs, ties, mode, round, claimed, end)

    static CupPeriod Read() {
        CupPeriod cups{.clubs = NewExhibitionRepository::Instance->GetAllExhibition(),
                       .ties = {},
                       .mode = Stored::GetLeagueExhibition(),
                       .round = Stored::GetIndexMatchExhibition(),
                       .claimed = Stored::GetIndexRewardExhibition(),
                       .end = Stored::GetTimeExhibition().ToBinary()};
        for (int mode = 0; mode < ExhibitionLogic::modes; mode++)
            for (const MatchExhibition& tie : MatchExhibitionRepository::Instance->GetMatchByModeAndIndexFinal(mode, 0))
                cups.ties.push_back(tie);
        return cups;
    }
    void Write() const {
        NewExhibitionRepository::Instance->SetDataAfterLoadExhibition(clubs);
        for (const MatchExhibition& tie : ties) MatchExhibitionRepository::Instance->UpdateMatchExhibition(tie);
        Stored::SetLeagueExhibition(mode);
        Stored::SetIndexMatchExhibition(round);
        Stored::SetIndexRewardExhibition(claimed);
        Stored::SetTimeExhibition(DateTime::FromBinary(end));
    }
    DateTime LastDay() const { return DateTime::FromBinary(end) - period; }  // the first: the others leave no trace
    bool GoesOn(DateTime now) const { return LastDay() <= now && now <= DateTime::FromBinary(end); }
    int Points() const { return (ExhibitionLogic::final + 1) * mode + round + static_cast<int>(std::ranges::count(claimed, 1)); }
    void Settle(DateTime) {
        CheckNewDayExhibition::CheckClaimReward();
        claimed = Stored::GetIndexRewardExhibition();
    }
};
struct StoredSeason {
    PREFERENCE_KEY(Kept, KeptSeasons, "ExhibitionKeptSeason", {})
};
const Subscription followsClock = StoredMoments::OnCheck.Add([] {
    SeasonTurn<CupPeriod>(StoredSeason::Kept).FollowClock(CustomTimeManager::GetCurrentTime(), Stored::GetTimeExhibition() - period);
});
}  // namespace

bool CheckNewDayExhibition::IsDue() {
    return CustomTimeManager::IsSynchronised() && CustomTimeManager::GetCurrentTime() > PlayerPreferConfigNew::GetTimeExhibition();
}

void CheckNewDayExhibition::CheckNewDay() {
    if (!IsDue()) return;
    const auto draw = [] { NewExhibitionRepository::Instance->SetNewExhibition(); };
    if (!ExhibitionLogic::IsDrawn()) return draw();
    SeasonTurn<CupPeriod>(StoredSeason::Kept).GoOn(draw);
}

void CheckNewDayExhibition::CheckClaimReward() {
    Ints claimed = Stored::GetIndexRewardExhibition();
    for (int mode = 0; mode < ExhibitionLogic::modes; mode++)
        if (ExhibitionLogic::CanClaim(mode)) {
            AddRewardMailBox(mode);
            claimed.at(mode) = 1;
        }
    Stored::SetIndexRewardExhibition(claimed);
}

void CheckNewDayExhibition::AddRewardMailBox(int intModeExhibition) {
    MailLogic::Post("Exhibition Reward ",
                    "Congratulations, this is the reward you get after completing Exhibition (" + GetMode(intModeExhibition) + ")",
                    ExhibitionLogic::RewardOf(intModeExhibition));
}

std::string CheckNewDayExhibition::GetMode(int mode) {
    static constexpr std::array names{"EASY MODE", "NORMAL MODE", "HARD MODE", "TOUGH MODE", "INSANE MODE"};
    return mode >= 0 && mode < std::ssize(names) ? names[mode] : "";
}
