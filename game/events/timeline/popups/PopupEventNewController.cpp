/*
 * Turns refused actions into notices, opens the quest list and shows the currency bubble.
 * SetPositionInfo has to run before ShowInfo if the bubble is to appear elsewhere than at this
 * component, since the place is handed over in placeOfInfo.
 */
#include "events/timeline/popups/PopupEventNewController.h"

#include "base/Texts.h"
#include "events/timeline/quests/DailyEventQuestMidPanel.h"
#include "rewards/shown/PopupInfoXp.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(PopupEventNewController, Component, FIELDS(popupDailyQuest) HANDLERS(OpenCampaignQuest, SetPositionInfo, ShowInfo))

void PopupEventNewController::ShowNoticeMessage(const std::string& notice) { Overlay::Notice(Texts::Find(notice)); }

void PopupEventNewController::NoticeRefusal(const Purchase& purchase) {
    if (purchase.refusal != Purchase::Refusal::TooDear) return Overlay::Notice(purchase.Notice());
    // A price that isn't in gems is taken to be in Winter Exchange.
    purchase.price.kind == RewardKind::Gems ? NoticeNotGem() : NoticeNotWinterExchange();
}

void PopupEventNewController::OpenCampaignQuest() {
    SoundMaster::SoundClick(UiSound::Tab);
    popupDailyQuest->object().SetActive(true);
    // Loading at this point brings in the progress made since the list was last open.
    popupDailyQuest->LoadData();
}

void PopupEventNewController::SetPositionInfo(Ref<Object> obj) {
    SoundMaster::SoundClick();
    placeOfInfo = obj;
}

void PopupEventNewController::ShowInfo(int type) {
    PopupInfoXp::ShowAt(static_cast<RewardKind>(type), placeOfInfo ? *placeOfInfo : object());
}
