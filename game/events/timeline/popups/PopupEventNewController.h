// The winter event's notices, the bubble of its currencies, and the way to its quests.
#pragma once
#include "scene/Component.h"
#include "state/wallet/Purchase.h"

class DailyEventQuestMidPanel;

// The notices are static and need no instance; the quests and the bubble work on the members of
// one.
class PopupEventNewController : public Component {
public:
    // The whole string is the key given to Texts::Find, so the space at the end of the texts below
    // belongs to the key.
    static void ShowNoticeMessage(const std::string& notice);
    static void NoticeClaimedReward() { ShowNoticeMessage("Already claimed reward! "); }
    static void NoticeLock() { ShowNoticeMessage("Please complete previous match! "); }
    static void NoticeCondition() { ShowNoticeMessage("You need to clear condition before play this match! "); }
    static void NoticeNotWinterPoint() { ShowNoticeMessage("You don't have enough Winter Points! "); }
    static void NoticeNotWinterExchange() { ShowNoticeMessage("You don't have enough Winter Exchange! "); }
    static void NoticeNotGem() { ShowNoticeMessage("You don't have enough Gold! "); }
    static void NoticeNotAds() { ShowNoticeMessage("You have used up all your ad views! "); }
    static void NoAdsEvent() { ShowNoticeMessage("Ads is not ready! "); }
    static void NoticeLockNewYear() { ShowNoticeMessage("New Year phase will open on 1/1/2025! "); }
    static void NoticeRefusal(const Purchase& purchase);

    void OpenCampaignQuest();
    void SetPositionInfo(Ref<Object> obj);
    // The number is cast to RewardKind without a range check, so the caller has to pass a valid
    // one.
    void ShowInfo(int type);  // where it was last placed

private:
    Ref<DailyEventQuestMidPanel> popupDailyQuest;
    // Empty until the first SetPositionInfo, then kept until the next one replaces it.
    Ref<Object> placeOfInfo;
    REFLECTED
};
