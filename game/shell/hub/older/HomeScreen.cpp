/*
 * Runs the older hub: it slides the panels in, and leads through a tutorial of numbered overlays.
 * CloseTut opens the overlay after the one it closes, until a chain ends; WaitTutorial begins the
 * next chain. Closing the match step prepares a campaign match and leaves for the match screen.
 * Progress is kept in the preferences, and the effects for the match in LocalCachingHome.
 */
#include "shell/hub/older/HomeScreen.h"

#include "campaign/ladder/CampaignPosition.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "gameplan/TeamRoleEffect.h"
#include "matchday/rules/MatchPreparation.h"
#include "motion/Tween.h"
#include "onboarding/older/OpenCardTut.h"
#include "onboarding/older/TutorialImpl.h"
#include "rewards/missions/NoticeMissionPanel.h"
#include "shell/hub/HomeMidPanel.h"
#include "shell/hub/MusicPlate.h"
#include "shell/levelup/PopupLevelUpController.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(HomeScreen, BaseScreen,
          FIELDS(_homePanel, _homeTopPanel, topPanel, _homeMidPanel, _homeMidLeftPanel, _homeBotPanel, MusicPlat, Delay, bgBlack,
                 _iTutorial, objTut, noticePanel, LevelUpPopup) HANDLERS(ActiveTut, CloseTut, WaitTutorial, TutDone))

static constexpr int matchStep = 2;
static constexpr std::array _idxTut{2, 6, 8, 11, 14, 16, 18, 19, 20, 21, 24};  // a chain ends with these
// On these steps the overlay is moved to where the real panel stands.
static constexpr std::array onBottomPanel{6, 11};
static constexpr std::array onLeftPanel{16, 18, 19};
static constexpr std::array unlocks{7, 8, 10, 17};

static bool IsAmong(const auto& steps, int idx) { return std::ranges::count(steps, idx) > 0; }

void HomeScreen::OnCreate() {
    // Writes a first value for a new player and leaves stored progress alone.
    if (!ProfilePreferences::TutorialHomeKey.Has()) ProfilePreferences::SetTutorialHome(0);
    OpenCardTut::onContinued.Add(*this, [this](int step) { CloseTut(step); });
}

void HomeScreen::OnStart() {
    DelayTime();
    LoadData();
    SetMusicPlat();
}

Routine HomeScreen::DelayTime() {
    Delay->SetActive(true);
    // Longer than the slides of one second that LoadData starts, so the panels are in place when
    // Delay goes.
    co_await Seconds{1.2};
    Delay->SetActive(false);
}

void HomeScreen::LoadData() {
    _homePanel->LoadData();
    _homeTopPanel->LoadData();
    ShowAnim();
}

void HomeScreen::ShowAnim() {
    // The panel is switched on before its tweens start, and both give their own starting value, so
    // it doesn't matter where it stood before.
    const auto bring = [](const Ref<Group>& panel, Vec2 from, Vec2 to, double fade) {
        panel->object().SetActive(true);
        Tween::Move(panel, to, 1).From(from).Ease(Ease::OutCubic);
        Tween::Fade(panel, 1, fade).From(0);
    };
    bring(topPanel, {0, 680}, {0, -55}, 1);
    bring(_homeBotPanel, {0, -1080}, {0, 95}, 1);
    bring(_homeMidPanel, {1270, -15}, {0, -15}, 0.7);
    bring(_homeMidLeftPanel, {-1200, 121}, {137, 121}, 0.7);
}

void HomeScreen::SetMusicPlat() { MusicPlat->Show(); }

Routine HomeScreen::NoticeMission() {
    co_await Seconds{2};
    noticePanel->CheckNoticeMission();
}

Routine HomeScreen::LevelUpShow(int level) {
    co_await Seconds{1};
    LevelUpPopup->object().SetActive(true);
    LevelUpPopup->SetDataReward2(level);
    LevelUpPopup->PlayerAnimation();
}

// ---- The tutorial.

void HomeScreen::ActiveTut(int idx) {
    // Throws for a step outside the list, so a chain must end before the last overlay is passed.
    const Ref<Object> overlay = objTut.at(idx);
    _iTutorial->ActiveTutorial(overlay);
    if (IsAmong(onBottomPanel, idx)) overlay->Child(0)->rect.SetWorldPosition(_homeBotPanel->rect().WorldPosition());
    if (IsAmong(onLeftPanel, idx)) overlay->Child(0)->rect.SetWorldPosition(_homeMidLeftPanel->rect().WorldPosition());
    if (IsAmong(unlocks, idx)) Unlock(overlay);
}

// Takes its Ref by value: the routine still needs the overlay after half a second, when the
// caller's local is gone.
Routine HomeScreen::Unlock(Ref<Object> overlay) {
    co_await Seconds{0.5};
    overlay->FindBelow<UnlockFeature>()->ActiveUnlock();
}

void HomeScreen::CloseTut(int idx) {
    _iTutorial->CloseTutorial(objTut.at(idx));
    // Step 2 also ends a chain, so after the match is started the next line returns: no overlay
    // opens, and the step isn't stored.
    if (idx == matchStep) SetMatchTut();
    if (IsAmong(_idxTut, idx)) return;
    ActiveTut(idx + 1);
    // Stores the step that was closed, not the one just opened: closing 3 opens 4 and stores 3.
    ProfilePreferences::SetTutorialHome(idx);
}

Routine HomeScreen::WaitTutorial(int idx) {
    bgBlack->SetActive(true);
    co_await Seconds{0.5};
    bgBlack->SetActive(false);
    ActiveTut(idx + 1);
    // Here the step just opened is stored: 5 opens and stores 6. Step 2 is left out, so 1 opens it
    // without storing it.
    if (idx + 1 != matchStep) ProfilePreferences::SetTutorialHome(idx + 1);
}

void HomeScreen::TutDone() { ProfilePreferences::SetTutorial(1); }

// ---- Its match.

void HomeScreen::SetMatchTut() {
    constexpr int energy = 5;
    // Must come before SetPrePare, which copies the list with the fourth value in it.
    SetEffectTeamRole();
    SetPrePare();
    // Stops at 0, so a player with 3 energy can still play this match.
    ProfilePreferences::SetEnergy(std::max(ProfilePreferences::GetEnergy() - energy, 0), true);
    if (SoundMaster::Instance) {
        SoundMaster::Instance->StopMusic();
        SoundMaster::Instance->checkMatch = false;
    }
    HideScreen();
    ScreenManager::Instance->Show("MatchScreen");
}

// A role has a fourth digit, which only this screen reads.
void HomeScreen::SetEffectTeamRole() {
    MatchPreparation::Effects effects{};
    MatchPreparation::LoadTeamRoleEffects(effects);
    // The highest level among the cards counts, and 0 stands if none is higher.
    int fourth = 0;
    // The size of effects serves as the index of the digit after those it covers.
    for (const FootballerTeamRole& card : FootballerTeamRoleRepository::GetListFootballerTeamRoles())
        fourth = std::max(fourth, TeamRoleLevel(card.ID, static_cast<TeamRoleEffect>(effects.size())));
    LocalCachingHome::EffectTeamRole.push_back(fourth);
}

void HomeScreen::SetPrePare() {
    // A copy, because SetPreDataMatch changes the list itself.
    const auto effects = LocalCachingHome::EffectTeamRole;
    // The source is chosen first, so that SetPreDataMatch prepares this opponent.
    MatchSource::Choose(MatchKind::Campaign, CampaignPosition::Now().opponent.ID);
    MatchPreparation::SetPreDataMatch();  // which keeps three of them
    // Puts the longer list back: with four before and three after, the fourth would be lost to the
    // match.
    if (effects.size() > LocalCachingHome::EffectTeamRole.size()) LocalCachingHome::EffectTeamRole = effects;
    LocalCachingMatch::IsHome = false;
}
