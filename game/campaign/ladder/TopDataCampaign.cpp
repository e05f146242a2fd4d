/*
 * Shows the name and icon of the type on screen and a tab for each of its chapters. A tap on an
 * open tab goes to CampaignNewScreen, which is asked to show that chapter of the same type.
 */
#include "campaign/ladder/TopDataCampaign.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/LeftDataCampaign.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ItemChapterCampaign, Component, FIELDS(objLock) HANDLERS(OpenChapter))
COMPONENT(TopDataCampaign, Component, FIELDS(listItemChapter, imgIconType, txtNameType))

void ItemChapterCampaign::SetInforChapter(bool isActive, int chapter, bool isShown) {
    _chapter = chapter;
    objLock->SetActive(!isActive);
    const auto tab = Find<Button>();
    // The chosen look wins over the other two, so a shown chapter looks chosen even if it is
    // locked.
    tab->SetLook(isShown ? "tabChosen" : isActive ? "tab" : "tabLocked");
    tab->Label()->SetText(Texts::Format("Chapter {0}", chapter + 1));
}

void ItemChapterCampaign::OpenChapter() {
    // The lock object is the only record that the chapter is closed, so it must be set before a
    // tap counts.
    if (objLock->IsActive()) return;
    SoundMaster::SoundClick();
    CampaignNewScreen& screen = *CampaignNewScreen::Instance;
    if (_chapter != screen.left->ChapterCampaign()) screen.ShowChapter(screen.left->_TypeCampaign(), _chapter);
}

void TopDataCampaign::SetInforType(int type) {
    imgIconType->SetPicture(CampaignLogic::listSptIconType.at(type));
    txtNameType->SetKey(CampaignLogic::listNameType.at(type));
}

void TopDataCampaign::LoadDataCampaignForChapter(int chapter, int type) {
    SetInforType(type);
    const int chapterOpen = CampaignLogic::LastOpenChapter(type);
    for (int i = 0; const auto& tab : listItemChapter) {
        // With chapterOpen 2, tabs 0 to 2 are open and the later ones locked.
        tab->SetInforChapter(i <= chapterOpen, i, i == chapter);
        i++;
    }
}
