#pragma once
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

struct League;
class ScrollView;

// A league, and how many of its clubs are beaten.
class ItemLeagueCampaign : public Component {
public:
    void SetInfoLeague(const League& league);
    void SetCLick(bool isChosen);
    void CLickLeague();
    int _LeagueID() const { return _leagueId; }

private:
    Ref<Image> imgLeague, imgProgress;
    Ref<Text> txtName, txtProgress;
    Ref<Object> objLock;
    int _leagueId = 0;
    REFLECTED
};

// The leagues of one chapter. Its type and chapter are those on screen for all panels and popups.
class LeftDataCampaign : public Component {
public:
    void LoadDataCampaignForChapterAndType(int chapter, int type);
    void LoadDataCampaignForChapterAndTypeAfterMatch();
    void SetClick(int leagueId);

    int ChapterCampaign() const { return chapterCampaign; }
    int _TypeCampaign() const { return _typeCampaign; }
    int ChosenLeague() const { return chosenLeague; }

private:
    Template pbItemLeague;
    Ref<Object> container;
    Ref<ScrollView> leagueList;
    Ref<Text> txtChapter;
    std::vector<Ref<ItemLeagueCampaign>> items;
    int chapterCampaign = 0, _typeCampaign = 0, chosenLeague = 0;
    REFLECTED
};
