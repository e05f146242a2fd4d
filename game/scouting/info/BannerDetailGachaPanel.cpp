/*
 * Fills a contract's three pages in one go and then shows them one at a time. Open does the
 * filling, so a tap on a tab just switches which page is active and reads no data again.
 */
#include "scouting/info/BannerDetailGachaPanel.h"

#include "scouting/info/DropRuleGachaPanel.h"
#include "scouting/info/HistoryGachaPanel.h"
#include "scouting/info/ItemListGachaPanel.h"
#include "scouting/screen/GachaTexts.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(BannerDetailGachaPanel, Component,
          FIELDS(titleText, listButtons, itemListGachaPanel, dropRuleGachaPanel, historyGachaPanel) HANDLERS(OnClickButton))

void BannerDetailGachaPanel::Open(ContactTypeEnum kind, const PoolPlayerSilverContact& today) {
    object().SetActive(true);
    // Each opening begins with the players, whichever page was left open before.
    ShowPage(0);
    titleText->SetText(GachaTexts::Title(kind, today.TypeToday));
    itemListGachaPanel->InitUi(kind, today);
    dropRuleGachaPanel->SetUi(kind);
    historyGachaPanel->InitUi(kind);
}

void BannerDetailGachaPanel::OnClickButton(int page) {
    SoundMaster::SoundClick();
    ShowPage(page);
}

// Pages are numbered 0 to 2 in the order of the tabs.
void BannerDetailGachaPanel::ShowPage(int page) {
    listButtons->Select(page);
    itemListGachaPanel->object().SetActive(page == 0);
    dropRuleGachaPanel->object().SetActive(page == 1);
    historyGachaPanel->object().SetActive(page == 2);
}
