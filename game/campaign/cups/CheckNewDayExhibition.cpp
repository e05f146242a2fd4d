/*
 * Closes a cup period once the synchronised clock has passed its stored end. Rewards still open
 * are mailed before the new cups are drawn, because CanClaim judges the cups of the period that
 * ends.
 */
#include "campaign/cups/CheckNewDayExhibition.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "rewards/mailbox/MailLogic.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "storage/Storage.h"

using Stored = PlayerPreferConfigNew;

bool CheckNewDayExhibition::IsDue() {
    return CustomTimeManager::IsSynchronised() && CustomTimeManager::GetCurrentTime() > PlayerPreferConfigNew::GetTimeExhibition();
}

void CheckNewDayExhibition::CheckNewDay() {
    if (!IsDue()) return;
    // Mails, claim marks and the new cups belong to one transaction, committed last.
    Transaction transaction;
    // Before the first draw there are no cups to reward.
    if (ExhibitionLogic::IsDrawn()) CheckClaimReward();
    NewExhibitionRepository::SetNewExhibition();
    transaction.Commit();
}

void CheckNewDayExhibition::CheckClaimReward() {
    Ints claimed = Stored::GetIndexRewardExhibition();
    for (int mode = 0; mode < ExhibitionLogic::modes; mode++)
        if (ExhibitionLogic::CanClaim(mode)) {
            AddRewardMailBox(mode);
            claimed.at(mode) = 1;
        }
    // The marks are gathered in a copy and stored once, after every mode has been judged.
    Stored::SetIndexRewardExhibition(claimed);
}

void CheckNewDayExhibition::AddRewardMailBox(int intModeExhibition) {
    MailLogic::Post("Exhibition Reward ",
                    "Congratulations, this is the reward you get after completing Exhibition (" + GetMode(intModeExhibition) + ")",
                    ExhibitionLogic::RewardOf(intModeExhibition));
}

std::string CheckNewDayExhibition::GetMode(int mode) {
    static constexpr std::array names{"EASY MODE", "NORMAL MODE", "HARD MODE", "TOUGH MODE", "INSANE MODE"};
    // A mode outside the five gives an empty name.
    return mode >= 0 && mode < std::ssize(names) ? names[mode] : "";
}
