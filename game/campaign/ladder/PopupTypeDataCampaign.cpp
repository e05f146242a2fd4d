/*
 * Lists the campaign types, shows the reward of the chosen one and can put a reached type on
 * screen. A tapped row reports to the popup, whose SetClaimReward redraws the rows and the reward
 * together, so they agree. The chosen type, typeClick, is not the type on screen: that changes
 * only through a row's select button.
 */
#include "campaign/ladder/PopupTypeDataCampaign.h"

#include "base/Texts.h"
#include "campaign/ClaimBox.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/ladder/LeftDataCampaign.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ItemTypeCampaign, Component,
          FIELDS(txtNameType, txtProgressType, objConditionUnLock, imgIconType, listTxtInforProgress, objInforProgress, objSelected, objDot,
                 btnSelect) HANDLERS(CLickItem, ClickSelectItem))
COMPONENT(PopupTypeDataCampaign, Component,
          FIELDS(listItemType, txtNameRank, imgIconRank, rewardCells, claimBox) HANDLERS(ClickClaimReward))

namespace {
using Logic = CampaignLogic;
constexpr Color reachedName{242, 230, 182};

// Types are reached in order from 0: a player now in type 2 has reached 0, 1 and 2.
bool IsReached(int type) { return type <= CampaignPosition::Now().Type(); }
int TypeOnScreen() { return CampaignNewScreen::Instance->left->_TypeCampaign(); }
const char* NameOf(int type) { return Logic::listNameType.at(type); }
const char* IconOf(int type) { return IsReached(type) ? Logic::listSptIconType.at(type) : "icons/lock"; }
}  // namespace

void ItemTypeCampaign::SetInforTypeCampaign(int type, bool isClicked) {
    _typeNumber = type;
    Find<Image>()->SetLook(isClicked ? "rungChosen" : "rung");
    txtNameType->SetKey(NameOf(type));
    imgIconType->SetPicture(IconOf(type));
    objInforProgress->SetActive(IsReached(type));
    objConditionUnLock->object().SetActive(!IsReached(type));
    objSelected->SetActive(type == TypeOnScreen());
    // The dot marks a reward that waits: the type is complete and not yet claimed.
    objDot->SetActive(Logic::IsTypeComplete(type) && !Logic::IsTypeClaimed(type));
    // With types 0 to 2 reached and type 2 on screen, choosing row 1 shows its button; choosing
    // row 2 or 3 shows none.
    btnSelect->SetActive(isClicked && IsReached(type) && type != TypeOnScreen());
    if (IsReached(type))
        ActiveTypeItem();
    else
        DeActiveTypeItem();
}

void ItemTypeCampaign::ActiveTypeItem() {
    const bool isCompleted = Logic::IsTypeComplete(_typeNumber);
    txtNameType->SetColor(reachedName);
    txtProgressType->SetKey(isCompleted ? "Completed" : "Inprogress");
    txtProgressType->SetColor(isCompleted ? Color{176, 255, 111} : Color{});
    const auto [leagues, matches, ranksS] = Logic::ProgressOf(_typeNumber);
    listTxtInforProgress.at(0)->SetText(Texts::Format("{0}/{1}", leagues, Logic::leaguesOfType));
    listTxtInforProgress.at(1)->SetText(Texts::Format("{0}/{1}", matches, Logic::matchesOfType));
    // Ranks S are counted against the number of matches, as the matches themselves are.
    listTxtInforProgress.at(2)->SetText(Texts::Format("{0}/{1}", ranksS, Logic::matchesOfType));
}

void ItemTypeCampaign::DeActiveTypeItem() {
    txtNameType->SetColor({171, 178, 209});
    txtProgressType->SetKey("Unlock Condition:");
    txtProgressType->SetColor({132, 141, 183});
    // Names the type before this one. Type 0 has none, but it counts as reached from the start and
    // so does not get here.
    objConditionUnLock->SetText(Texts::Format("Complete the {0} campaign", Texts::Find(NameOf(_typeNumber - 1))));
}

void ItemTypeCampaign::CLickItem() {
    SoundMaster::SoundClick();
    object().FindAbove<PopupTypeDataCampaign>()->SetClaimReward(_typeNumber);
}

void ItemTypeCampaign::ClickSelectItem() {
    SoundMaster::SoundClick();
    // Opens the type at its last open chapter, not at its first.
    CampaignNewScreen::Instance->ShowChapter(_typeNumber, Logic::LastOpenChapter(_typeNumber));
    object().FindAbove<PopupTypeDataCampaign>()->object().SetActive(false);
}

// Each time the popup is enabled it chooses the type that TypeWithReward names, and without one
// the type on screen.
void PopupTypeDataCampaign::OnEnable() { SetClaimReward(Logic::TypeWithReward().value_or(TypeOnScreen())); }

void PopupTypeDataCampaign::SetClaimReward(int type) {
    typeClick = type;
    // The row's place in the list is its type, so listItemType must be in the order of the types.
    for (int i = 0; const auto& row : listItemType) {
        row->SetInforTypeCampaign(i, i == type);
        i++;
    }
    txtNameRank->SetKey(NameOf(type));
    txtNameRank->SetColor(IsReached(type) ? reachedName : Color{});
    imgIconRank->SetPicture(IconOf(type));
    // A type that is not complete counts as unclaimed without being asked about.
    const bool isComplete = Logic::IsTypeComplete(type), isClaimed = isComplete && Logic::IsTypeClaimed(type);
    rewardCells->Show(Logic::RewardOfType(type), isClaimed);
    claimBox->Show(isComplete, isClaimed);
}

void PopupTypeDataCampaign::ClickClaimReward() {
    SoundMaster::SoundClick();
    if (const Purchase claim = Logic::ClaimType(typeClick)) claim.reward.Show();
    // Runs whether or not the claim went through, so that the dot, the cells and the claim box
    // follow what is stored now.
    SetClaimReward(typeClick);
}
