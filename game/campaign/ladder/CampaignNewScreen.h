// The campaign: types and chapters above, the chapter's leagues at the left, a league's matches in the middle.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class HomeTopPanel;
class LeftDataCampaign;
class MidDataCampaign;
class RewardCells;
class TopDataCampaign;

class CampaignNewScreen : public BaseScreen {
public:
    static inline Ref<CampaignNewScreen> Instance;
    Ref<LeftDataCampaign> left;
    Ref<TopDataCampaign> top;
    Ref<MidDataCampaign> mid;

    // Shows the current league if the chapter holds it, else its last one.
    void ShowChapter(int type, int chapter);
    void GoToChapter(int chapter);  // of the shown type, or of the last one in which it is open
    void LoadData();                // the top bar and the shortcuts
    void LoadDataAfterEndMatch();
    bool Reload() override;
    void OnUncovered() override;
    void CheckStatusChapterQuest();

    void CLickChapterQuest();

private:
    void OnStart() override;
    void LoadDataCampaign();
    void CelebrateCompletedType();
    void GoOn();  // to the next campaign, and to the prize for the last one

    Ref<HomeTopPanel> topPanel;
    Ref<Object> lockTransfer, lockSquadlist;
    Ref<Text> txtStatusChapterQuest;
    Ref<Image> imgBG, imgCompleted;
    Ref<Object> popupCompleted;
    Ref<Text> txtCompleted;
    Ref<RewardCells> prize;
    int completedTypes = 0;  // as last seen
    int ofChange = 0;        // the save's, when it was last uncovered
    std::vector<Picture> listSptBG;
    REFLECTED
};
