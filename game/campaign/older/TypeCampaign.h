// One type of the campaign on the chapter map: its chapters' buttons, and the leagues of the chosen chapter.
#pragma once
#include "campaign/ladder/CampaignLogic.h"
#include "ui/Image.h"
#include "ui/Text.h"

class LeagueItemInMap : public Component {
public:
    void SetInfoLeague(int index, int id);
    void OpenCampaign();

private:
    Ref<Image> imgLeague, imgChapter;
    Ref<Text> tmpCntChapter, tmpCount;
    Ref<Object> count, tick, locked;
    int leagueId = 0;
    REFLECTED
};

class MapLeagueCampaign : public Component {
public:
    // Type and chapter count from 1. With `open` the current league opens by itself, if it is on this map.
    void SetInfoMapCampaign(int type, int chapter, bool open);

private:
    std::vector<Ref<LeagueItemInMap>> leagueCampaigns;
    REFLECTED
};

class ChapterItem : public Component {
public:
    void SetInfo(bool unlock, int num, bool isChosen);
    void GoToChapterMap();

private:
    Ref<Object> locked;
    int _chapterNumber = 0;
    REFLECTED
};

class TypeCampaign : public Component {
public:
    void SetInfoMapCampaign(int index);  // on its last open chapter
    void OpenChapterMap(int index, bool openLeague);

private:
    std::vector<Ref<ChapterItem>> chapterItems;
    Ref<MapLeagueCampaign> chapterMap;
    int _typeNumber = 0;
    REFLECTED
};
