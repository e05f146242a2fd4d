/*
 * Lists the leagues of the shown chapter and keeps track of the chosen one. Loading a chapter
 * rebuilds the items and picks a league, while the refresh after a match only rewrites the items
 * that are there. A tap on an open league marks it here and then loads its matches in the middle
 * panel.
 */
#include "campaign/ladder/LeftDataCampaign.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/lists/ScrollView.h"

COMPONENT(ItemLeagueCampaign, Component, FIELDS(imgLeague, imgProgress, txtName, txtProgress, objLock) HANDLERS(CLickLeague))
COMPONENT(LeftDataCampaign, Component, FIELDS(pbItemLeague, container, leagueList, txtChapter))

void ItemLeagueCampaign::SetInfoLeague(const League& league) {
    _leagueId = league.ID;
    const auto now = CampaignPosition::Now();
    // Once the campaign is finished, the current league counts as behind the user too, although
    // its ID isn't lower.
    const bool isBehind = league.ID < now.league.ID || now.isFinished;
    const auto clubs = static_cast<int>(CampaignLogic::OpponentsOf(league.ID).size()), beaten = CampaignLogic::BeatenIn(league.ID);
    // The pictures repeat with every type: league 11 takes picture 11, and league 12 takes picture
    // 1 again.
    imgLeague->SetPicture(ResourceLoadUtils::LoadLeagueImageByID((league.ID - 1) % CampaignLogic::leaguesOfType + 1));
    txtName->SetKey(league.NAME);
    txtProgress->SetText(std::to_string(beaten) + "/" + std::to_string(clubs));
    txtProgress->SetColor(isBehind ? Color{161, 255, 92} : Color{255, 255, 255});
    // A league without clubs would otherwise divide by zero; it shows an empty bar.
    imgProgress->SetFill(static_cast<float>(beaten) / static_cast<float>(std::max(clubs, 1)));
    objLock->SetActive(now.league.ID < league.ID);
}

void ItemLeagueCampaign::SetCLick(bool isChosen) { Find<Image>()->SetLook(isChosen ? "rungChosen" : "rung"); }

void ItemLeagueCampaign::CLickLeague() {
    // The lock's visibility doubles as the state that SetInfoLeague left, so hiding it elsewhere
    // would also open the league to taps.
    if (objLock->IsActive()) return;
    SoundMaster::SoundClick();
    CampaignNewScreen::Instance->left->SetClick(_leagueId);
    CampaignNewScreen::Instance->mid->LoadDataCampaignForLeague(_leagueId);
}

void LeftDataCampaign::LoadDataCampaignForChapterAndType(int chapter, int type) {
    chapterCampaign = chapter;
    _typeCampaign = type;
    txtChapter->SetText(Texts::Format("Chapter {0}", chapter + 1));
    // The list of items is cleared together with the objects, or SetClick would go through items
    // of the former chapter.
    container->DestroyChildren();
    items.clear();
    for (const League& league : CampaignLogic::LeaguesOf(type, chapter))
        items.emplace_back(pbItemLeague.Make<ItemLeagueCampaign>(container.Get()))->SetInfoLeague(league);
    // Picks the current league or the chapter's last, whichever comes first. With leagues 1 to 4
    // listed, a user in league 3 gets 3 and one in league 9 gets 4. The chapter must hold at least
    // one league, as an empty list throws here.
    SetClick(std::min(CampaignPosition::Now().league.ID, items.at(items.size() - 1)->_LeagueID()));
}

void LeftDataCampaign::LoadDataCampaignForChapterAndTypeAfterMatch() {
    // Leagues come in the same order as when the items were made, so the position is enough to
    // match them. The chapter must have been loaded before.
    for (std::size_t i = 0; const League& league : CampaignLogic::LeaguesOf(_typeCampaign, chapterCampaign))
        items.at(i++)->SetInfoLeague(league);
}

void LeftDataCampaign::SetClick(int leagueId) {
    // Kept even if no item has this ID; then none is marked and the list doesn't scroll.
    chosenLeague = leagueId;
    for (const auto& item : items) {
        item->SetCLick(item->_LeagueID() == leagueId);
        if (item->_LeagueID() == leagueId) leagueList->ScrollTo(item->object());
    }
}
