/*
 * Shows one campaign type as a set of chapter buttons and a map of league pins. TypeCampaign
 * starts on the last open chapter, and its OpenChapterMap repaints the buttons and has
 * MapLeagueCampaign fill the pins. A chapter button climbs back to TypeCampaign to change the map,
 * while a pin opens its league through CampaignScreen.
 */
#include "campaign/older/TypeCampaign.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/older/CampaignScreen.h"
#include "data/competitions/LeagueRepository.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "ui/Button.h"

COMPONENT(LeagueItemInMap, Component, FIELDS(imgLeague, imgChapter, tmpCntChapter, tmpCount, count, tick, locked) HANDLERS(OpenCampaign))
COMPONENT(MapLeagueCampaign, Component, FIELDS(leagueCampaigns))
COMPONENT(ChapterItem, Component, FIELDS(locked) HANDLERS(GoToChapterMap))
COMPONENT(TypeCampaign, Component, FIELDS(chapterItems, chapterMap))

void LeagueItemInMap::SetInfoLeague(int index, int id) {
    leagueId = id;
    const int current = CampaignPosition::Now().league.ID;
    // League IDs have to rise in the order of play, since the state comes from comparing them:
    // with league 5 current, 4 is cleared and 6 is locked.
    const bool isCleared = id < current;
    const bool isLocked = id > current;
    tmpCntChapter->SetText(index + 1);
    tmpCntChapter->SetColor(isLocked ? Color{155, 160, 152} : Color{});
    imgChapter->SetLook(isLocked ? "mapPinLocked" : isCleared ? "mapPinCleared" : "mapPinCurrent");
    imgLeague->SetPicture(ResourceLoadUtils::LoadLeagueImageByID(id));
    imgLeague->object().SetActive(!isLocked);
    count->SetActive(!isLocked);
    locked->SetActive(isLocked);
    tick->SetActive(isCleared);
    tmpCount->SetText(Texts::Format("{0}/{1}", CampaignLogic::BeatenIn(id), CampaignLogic::OpponentsOf(id).size()));
    tmpCount->SetColor(isCleared ? Color{151, 255, 95} : Color{121, 197, 255});
    Find<Button>()->SetResponsive(!isLocked);
}

void LeagueItemInMap::OpenCampaign() {
    // A click and the automatic opening both come through here, so the building's level is checked
    // for either.
    if (!CampaignLogic::CheckUnLockBuilding(leagueId))
        return CampaignScreen::Instance->ShowNeedUpgrade(CampaignLogic::GetLevelToUpgrade(leagueId));
    SoundMaster::SoundClick();
    CampaignScreen::Instance->OpenKickOff(leagueId);
}

void MapLeagueCampaign::SetInfoMapCampaign(int type, int chapter, bool open) {
    std::vector<League> rows = LeagueRepository::GetListLeagueByType(type);
    std::erase_if(rows, [&](const League& league) { return league.CHAPTER != chapter; });
    std::ranges::stable_sort(rows, {}, &League::STT);
    // The pins are a fixed set that is used again for each chapter. Those beyond the chapter's
    // leagues are hidden, and a longer chapter shows them again.
    for (std::size_t k = 0; k < leagueCampaigns.size(); k++) {
        leagueCampaigns[k]->object().SetActive(k < rows.size());
        if (k >= rows.size()) continue;
        leagueCampaigns[k]->SetInfoLeague(static_cast<int>(k), rows[k].ID);
        if (open && rows[k].ID == CampaignPosition::Now().league.ID) leagueCampaigns[k]->OpenCampaign();
    }
}

void ChapterItem::SetInfo(bool unlock, int num, bool isChosen) {
    _chapterNumber = num;
    locked->SetActive(!unlock);
    Find<Button>()->Label()->SetText(Texts::Format("Chapter {0}", num + 1));
    CampaignScreen::PaintTab(*this, unlock, isChosen);
}

void ChapterItem::GoToChapterMap() {
    SoundMaster::SoundClick(UiSound::Tab);
    // Browsing the chapters passes false, so the current league doesn't open its popup whenever
    // its chapter is chosen.
    object().FindAbove<TypeCampaign>()->OpenChapterMap(_chapterNumber, false);
}

void TypeCampaign::SetInfoMapCampaign(int index) {
    _typeNumber = index;
    OpenChapterMap(CampaignLogic::LastOpenChapter(index), true);
}

void TypeCampaign::OpenChapterMap(int index, bool openLeague) {
    const int lastOpen = CampaignLogic::LastOpenChapter(_typeNumber);
    for (int chapter = 0; const auto& button : chapterItems) {
        button->SetInfo(chapter <= lastOpen, chapter, chapter == index);
        chapter++;
    }
    // The buttons count types and chapters from 0 but the league rows count from 1, so index 2
    // asks for CHAPTER 3.
    chapterMap->SetInfoMapCampaign(_typeNumber + 1, index + 1, openLeague);
}
