// Shows that the manager's level has risen, with the rewards of every level passed; they are paid out when the player closes it. Then
// come the notices of features that have opened. The hub shows it:
//
//     levelUpPopup->object().SetActive(true);
//     levelUpPopup->SetDataReward2(level);
//     levelUpPopup->PlayerAnimation();
#pragma once
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"
#include "ui/lists/ScrollView.h"

class PopupLevelUpController : public Component {
public:
    static inline Ref<PopupLevelUpController> Instance;

    // From now on the rise is owed: until the popup was closed, each start of the game offers it again.
    static void SetDue();
    void SetDataReward2(int level);  // from the home cache's CurrentLevel on
    Routine PlayerAnimation();
    void ClickToClose();
    void ResetStateAll();

    // For the animation's clips.
    void ActiveLvUp();
    void ActiveVFX();
    void LineAnim();
    void ActiveAnimaBot() { FadeRewardsIn(); }

    // Which formations a level opens, by their index.
    static std::vector<int> FormationsOf(int level);

private:
    void AddRewardsOf(int level);
    void ShowRewards();
    Routine FadeRewardsIn();
    void OpenFeatures();

    Ref<Group> imgLvUp, fxLightCc, levelUpCanvasGroup, levelHolderGroup, frameImageGroup;
    Ref<Object> fxCircle, fxLight, line1, line2, tmpTapToContinue, btnClose, holderUi;
    Ref<Text> currentLevelText, nextLevelText;
    Ref<Mask> leftRectMaskLine, rightRectMaskLine;
    Ref<class Animator> animEffect;
    Template transferUnlock, clubUnlock, squadlistUnlock, leagueUnlock, OnlineRewardUnlock, pbRewardItem;
    Ref<ScrollView> botPanel;
    Ref<Object> objContain;

    int levelPrevious = 0, levelCurrent = 0;
    int _energyReward = 0, _coinReward = 0, _gemReward = 0;
    std::vector<std::pair<std::string, int>> _rewardTactics, _rewardFormations;
    std::vector<Ref<Group>> _listBtn;
    REFLECTED
};
