// The first version of the hub, with its tutorial: a chain of 25 overlays, of which most open the next one when they are closed.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"

class HomeMidPanel;
class HomeTopPanel;
class MusicPlate;
class NoticeMissionPanel;
class PopupLevelUpController;
class TutorialImpl;

class HomeScreen : public BaseScreen {
public:
    static inline Ref<HomeScreen> Instance;
    void LoadData();
    void ShowAnim();
    void SetMusicPlat();
    Routine NoticeMission();
    Routine LevelUpShow(int level);

    void ActiveTut(int idx = 17);
    void CloseTut(int idx);
    Routine WaitTutorial(int idx);  // the next step, after a moment of darkness
    void TutDone();

    void SetMatchTut();
    static void SetEffectTeamRole();
    static void SetPrePare();

private:
    void OnCreate() override;
    void OnStart() override;
    Routine DelayTime();
    Routine Unlock(Ref<Object> overlay);

    Ref<HomeMidPanel> _homePanel;
    Ref<HomeTopPanel> _homeTopPanel;
    Ref<Group> topPanel, _homeMidPanel, _homeMidLeftPanel, _homeBotPanel;
    Ref<MusicPlate> MusicPlat;
    Ref<Object> Delay, bgBlack;
    Ref<TutorialImpl> _iTutorial;
    std::vector<Ref<Object>> objTut;
    Ref<NoticeMissionPanel> noticePanel;
    Ref<PopupLevelUpController> LevelUpPopup;
    REFLECTED
};
