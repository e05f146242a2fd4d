/*
 * Adds up what the passed levels have won, shows it and pays it out on closing. SetDataReward2
 * fills the two levels, the sums and the list of items; PlayerAnimation brings them in.
 * ClickToClose credits those sums and OpenFeatures compares those two levels, so SetDataReward2
 * has to come before them. The stored LevelUpOwed level joins rises that weren't closed yet and
 * lasts until ClickToClose deletes it. ResetStateAll then restores the look from which the next
 * entrance starts.
 */
#include "shell/levelup/PopupLevelUpController.h"

#include "base/Texts.h"
#include "data/club/RewardLevelPlayerRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/TacticConfig.h"
#include "motion/Animator.h"
#include "motion/Tween.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/levelup/RewardLevelUpItem.h"
#include "shell/levelup/UnlockFeatureLevelUp.h"
#include "state/common/EnumManager.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "ui/layout/LayoutGroup.h"

COMPONENT(PopupLevelUpController, Component,
          FIELDS(imgLvUp, fxCircle, fxLight, fxLightCc, botPanel, line1, line2, tmpTapToContinue, btnClose, holderUi, levelUpCanvasGroup,
                 currentLevelText, nextLevelText, leftRectMaskLine, rightRectMaskLine, levelHolderGroup, frameImageGroup, animEffect,
                 transferUnlock, clubUnlock, squadlistUnlock, leagueUnlock, OnlineRewardUnlock, pbRewardItem, objContain)
              HANDLERS(ClickToClose, ActiveLvUp, ActiveVFX, LineAnim, ActiveAnimaBot))

void PopupLevelUpController::SetDue() {
    // Only the first unpaid rise is noted, by the level before it. From 4 to 5 and then to 7
    // without closing, the note stays at 4, so the popup covers 5, 6 and 7.
    if (!ProfilePreferences::LevelUpOwedKey.Has()) ProfilePreferences::SetLevelUpOwed(LocalCachingHome::CurrentLevel);
}

// ---- What is won.

void PopupLevelUpController::SetDataReward2(int level) {
    // A rise that comes while the last one isn't paid out yet is shown together with it.
    SetDue();
    levelPrevious = ProfilePreferences::GetLevelUpOwed();
    levelCurrent = level;
    currentLevelText->SetText(Texts::Format("Lv {0}", levelPrevious));
    nextLevelText->SetText(Texts::Format("Lv {0}", level));
    // The count starts again from the owed level, so sums left from an earlier call would pay the
    // same levels twice.
    _energyReward = _coinReward = _gemReward = 0;
    _rewardTactics.clear();
    _rewardFormations.clear();
    for (int passed = levelPrevious + 1; passed <= level; passed++) AddRewardsOf(passed);
    ShowRewards();
    // Comes after SetDue, which needs the level from before the rise.
    LocalCachingHome::CurrentLevel = level;
}

std::vector<int> PopupLevelUpController::FormationsOf(int level) {
    std::vector<int> formations;
    for (int i = 1; i < std::ssize(FormationConfig::levels); i++)  // the first is open at once
        if (FormationConfig::levels[i] == level) formations.push_back(i);
    return formations;
}

void PopupLevelUpController::AddRewardsOf(int level) {
    const auto row = RewardLevelPlayerRepository::GetRewardInDbByIndex(level);
    // A level without a row gives nothing, not even the tactics and formations below.
    if (!row) return;
    _energyReward += row->ENERGY;
    _coinReward += row->COIN;
    _gemReward += row->GEM;
    for (const auto& tactic : TacticConfig::all)
        if (tactic.level == level) _rewardTactics.emplace_back(tactic.name, tactic.index);
    for (const int formation : FormationsOf(level)) _rewardFormations.emplace_back(FormationConfig::names.at(formation), formation);
}

// Energy and coins are listed even at 0, gems only above 0. The items start invisible, and
// FadeRewardsIn shows them.
void PopupLevelUpController::ShowRewards() {
    using Kind = EnumManager::ERewardPlayerLevel;
    objContain->DestroyChildren();
    _listBtn.clear();
    const auto add = [&](Kind kind, int look, int quantity, int number, const std::string& name) {
        const auto item = pbRewardItem.Make<RewardLevelUpItem>(objContain.Get());
        item->SetData(static_cast<int>(kind), look, quantity, number, name);
        _listBtn.push_back(item->Find<Group>());
        _listBtn.back()->SetOpacity(0);
    };
    add(Kind::Energy, 0, _energyReward, 0, "");
    add(Kind::Coin, 0, _coinReward, 0, "");
    if (_gemReward > 0) add(Kind::Gem, 0, _gemReward, 0, "");
    for (const auto& [name, number] : _rewardTactics) add(Kind::Tactic, 2, 1, number, name);
    for (const auto& [name, number] : _rewardFormations) add(Kind::Formation, 1, 1, number, name);

    // Few items stand in the middle, many can be scrolled.
    const float gap = objContain->Find<LayoutGroup>()->Gap().x;
    // Starts one gap below zero because n items have n - 1 gaps: three items of 100 with a gap of
    // 20 give -20 + 3 * 120 = 340. The widths are read after SetData, which widens some items.
    float width = -gap;
    for (const auto& item : _listBtn) width += item->rect().Width() + gap;
    const float room = botPanel->object().Parent()->rect.Width();
    botPanel->rect().SetWidth(std::min(width, room));
    botPanel->touch = width > room;  // else a tap on them closes the popup
    botPanel->ScrollToStart();
}

// ---- The entrance.

Routine PopupLevelUpController::PlayerAnimation() {
    holderUi->SetActive(true);
    Tween::Fade(levelHolderGroup, 1, 0.25);
    Tween::Scale(levelHolderGroup, 1, 0.25);
    co_await Seconds{0.2};
    animEffect->Trigger("ShowEffect");
    co_await Seconds{0.05};
    Tween::Fade(frameImageGroup, 1, 0.15);
    Tween::Sequence(*this).Append(Tween::Scale(frameImageGroup, {1, 1.07f}, 0.15)).Append(Tween::Scale(frameImageGroup, 1, 0.05));
    co_await Seconds{0.2};
    Tween::Fade(levelUpCanvasGroup, 1, 0.25).From(0);
    Tween::Inset(leftRectMaskLine, {}, 0.25);
    Tween::Inset(rightRectMaskLine, {}, 0.25);
    // Not awaited, so the rewards fade in while this routine goes on to its last wait.
    FadeRewardsIn();
    co_await Seconds{1};
    // Comes 0.2 + 0.05 + 0.2 + 1 = 1.45 seconds after the start; ResetStateAll leaves the button
    // off until then.
    btnClose->SetActive(true);
    tmpTapToContinue->SetActive(true);
}

// Items start 0.15 seconds apart and take 0.5 each, so several fade at the same time.
// ActiveAnimaBot can start this again; each fade then begins at 0 once more.
Routine PopupLevelUpController::FadeRewardsIn() {
    // A copy, because ShowRewards may clear and refill _listBtn during a wait, which would break a
    // loop over the member itself.
    const auto items = _listBtn;
    for (const auto& item : items) {
        if (!item || !item->object().IsActive()) continue;
        Tween::Fade(item, 1, 0.5).From(0);
        co_await Seconds{0.15};
    }
}

// The entrance's tweens for the holder, the frame and the two masks name no start value, so they
// run from what is set here. Without it, a second showing would find them at their end values and
// nothing would move.
void PopupLevelUpController::ResetStateAll() {
    levelHolderGroup->SetOpacity(0.2f);
    levelHolderGroup->rect().SetScale(0.7f);
    frameImageGroup->SetOpacity(0);
    frameImageGroup->rect().SetScale({1, 0.6f});
    levelUpCanvasGroup->SetOpacity(0);
    leftRectMaskLine->SetInsets({0, 0, 545, 0});
    rightRectMaskLine->SetInsets({545, 0, 0, 0});
    imgLvUp->SetOpacity(0);
    fxCircle->SetActive(true);
    fxLight->SetActive(false);
    fxLightCc->object().SetActive(false);
    btnClose->SetActive(false);
    tmpTapToContinue->SetActive(false);
}

// Stamps the image down from 3.5 times its size; it is fully visible after 0.1 seconds, well
// before it lands at 0.3.
void PopupLevelUpController::ActiveLvUp() {
    Tween::Fade(imgLvUp, 1, 0.1).From(0);
    Tween::Scale(imgLvUp, 1, 0.3).From(3.5f).Ease(Ease::OutQuint);
}

void PopupLevelUpController::ActiveVFX() {
    fxCircle->SetActive(false);
    fxLight->SetActive(true);
    fxLightCc->object().SetActive(true);
    Tween::Fade(fxLightCc, 1, 0.25).From(0);
}

// Both lines are put at their start first, so the clip can be played again. They mirror each
// other, sliding from 444 to 333 on either side.
void PopupLevelUpController::LineAnim() {
    line1->rect.SetLocalPosition({-444, 15});
    line2->rect.SetLocalPosition({444, 15});
    Tween::Move(line1, {-333, -20}, 1).Ease(Ease::OutCubic);
    Tween::Move(line2, {333, -20}, 1).Ease(Ease::OutCubic);
}

// ---- The end.

void PopupLevelUpController::ClickToClose() {
    object().SetActive(false);
    ProfilePreferences::AddEnergy(_energyReward, true);
    FinancePreferConfig::AddSubCoinBudget(_coinReward);
    FinancePreferConfig::AddSubGemsBudget(_gemReward);
    // Ends the debt. As long as the key exists, SetDataReward2 counts from the old level again.
    ProfilePreferences::LevelUpOwedKey.Delete();
    ResetStateAll();
    holderUi->SetActive(false);
    OpenFeatures();
}

void PopupLevelUpController::OpenFeatures() {
    // Both levels still hold the rise just paid, so a gate between them is found even when several
    // levels were passed at once.
    const auto opens = [&](HubGates::Gate gate) { return HubGates::Opens(gate, levelPrevious, levelCurrent); };
    // The first notice lies on top.
    const auto open = [&](const Template& notice) {
        const auto panel = notice.Make<UnlockFeatureLevelUp>(object().Parent());
        // Each notice goes in directly above the popup and pushes the earlier ones up: with the
        // popup at 4, the first lands at 5 and moves to 6 when the second comes.
        panel->object().SetIndex(object().Index() + 1);
        panel->ShowAnim();
    };
    // Their steps are taken here already: if the game ends before a notice is closed, the feature stays open.
    if (opens(HubGates::SquadList)) {
        UnlockFeatureLevelUp::Open(&TutorialModelData::SquadlistStep_1);
        open(squadlistUnlock);
    }
    if (opens(HubGates::Transfers)) open(transferUnlock);
    if (opens(HubGates::Club)) {
        FinancePreferConfig::AddSubGemsBudget(30);
        UnlockFeatureLevelUp::Open(&TutorialModelData::ClubStep_1);
        open(clubUnlock);
    }
    if (opens(HubGates::OnlineReward)) open(OnlineRewardUnlock);
    if (opens(HubGates::DailyLeague)) open(leagueUnlock);
    NewHomeScreen::Instance->CheckStateClocksButtons();  // the tiles show through
}
