// The hub: where the player stands after the start, and where every feature leads back to. It has no rules of its own.
// It loads whenever it is seen again.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

// Declarations are enough here, since the class holds these types through Ref; the .cpp includes
// the headers it works with.
class BannerPopupShowHome;
class Button;
class HomeTopPanel;
class MusicPlate;
class NoticeMissionPanel;
class PitchHomePanel;
class PlayerTransferHome;
class PopupLevelUpController;
class TutorialController;

class NewHomeScreen : public BaseScreen {
public:
    // May be empty, so test it before use, as PendingScreen does when it closes.
    static inline Ref<NewHomeScreen> Instance;

    // The full pass, with music, level-up and tutorial. Call it after something that may have
    // moved these on.
    void Load();
    void LoadData();  // the data alone
    // Runs Load and returns true.
    bool Reload() override;
    void LoadTopUi();
    void LoadPitch();
    void SetProgressTutorial();
    void CheckLevelUp();
    void CheckShowRewardMonthlyPass();
    void LoadCardTransferHome();
    // Starts a routine and returns at once; the panel is asked a second later.
    void ShowMissionNotices() { MissionNotices(); }

    void SetAdsRemainQuantityText();
    void CheckStateClocksButtons();
    void CheckLockOnlineReward();

    // Buttons.
    void OnOpenLeaderBoardScreen();
    void OnOpenGachaScreen(int index);  // on this tab

    // For developers.
    void UpLv(int n);
    void Add10000GemAndCoin();
    void AddXp();
    void LevelUpTest();
    void CheckInternetAndLoadRanking();  // a new day of the older ladder

private:
    void OnCreate() override;
    void OnStart() override;
    void SetDataCampaign();
    void CheckCompleted7DaysEvent();
    // A part is an index into the tutorial, and message picks the text within that part.
    void StartTutorial(int part, int message = 0);
    void SpawnRatingPanel();
    Routine BlockTouches();
    Routine CheckLoadCompleted();
    Routine TellLateFailure();
    Routine ShowLevelUp(int level);
    Routine MissionNotices();
    Routine ActivePopupSaved();

    Ref<HomeTopPanel> homeTopPanel;
    Ref<PitchHomePanel> pitchHomePanel;
    Ref<NoticeMissionPanel> noticePanel;
    Ref<Object> objDelay, btnRanking, cloudFailure;
    Ref<Button> btnPlay;
    Ref<Group> objSaved;
    Ref<MusicPlate> musicPlat;
    // Optional in the layout.
    Template rateUserPanel;
    Ref<PopupLevelUpController> levelUpPopup;

    Ref<TutorialController> tutorial;
    // Several objects, where the other features have one lock each.
    std::vector<Ref<Object>> lockTransfer;
    Ref<Object> lockSquadlist, lockClub, lockRanking, lockOnlineReward;
    Ref<Text> quantityAdsRemainText;

    Ref<Image> logoMyTeam, logoOpponentTeamCampaign;
    std::vector<Ref<Image>> homeStarsCampaign, awayStarsCampaign;
    Ref<Text> nameMyTeam, nameOpponentCampaign, leagueCampaign, progressCampaign;
    // Its length limits how many players for sale are shown.
    std::vector<Ref<PlayerTransferHome>> listPlayerTransfer;

    Ref<Object> reward7DaysButton, popupBannerMonthlyPass;
    Ref<BannerPopupShowHome> popupOpenGacha;
    // Belongs to this object and isn't stored, so a newly made hub starts with false and may open
    // the popup again.
    bool isOpenPopupGacha = false;
    Ref<Text> tmpLockRanking;
    REFLECTED
};
