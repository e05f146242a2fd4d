/*
 * Shows coins, gems and energy, and in some layouts the club, reading the figures anew from the
 * stored state at each refresh. LoadData fills everything; after that the finance and team events
 * refresh single parts while the panel is enabled, and OnUpdate refreshes the energy each frame
 * once isLoaded is set. UpdateFinance ends a coin count that is still running, so CountUpCoins has
 * to come after it. The club's logo, texts and bar are optional and checked before use, while the
 * budget and energy texts are required.
 */
#include "shell/topbar/HomeTopPanel.h"

#include "base/Numbers.h"
#include "base/Saturate.h"
#include "base/Texts.h"
#include "shell/frames/CountBar.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/EventHubs.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/EnergyRecovery.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/RewardKinds.h"

COMPONENT(HomeTopPanel, Component,
          FIELDS(tmpCoinBudget, tmpGemBudget, tmpEnergy, tmpTime, objTime)
              OPTIONAL(showsClub, club, pills, imgTeamLogo, expBar, tmpTeamName, tmpLevel, tmpExp)
                  HANDLERS(GotoStoreCoin, GotoStoreGem, UpLv, Add10000GemAndCoin, AddXp))

void HomeTopPanel::OnCreate() {
    // A layout that sets showsClub must also supply club and pills, which are used below without a
    // check.
    if (!showsClub) return;
    club->SetActive(true);
    pills->rect.SetPosition(pills->rect.Position() - Vec2{104, 0});  // room for one more button at the end
}

void HomeTopPanel::OnEnable() {
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Add(*this, [this] { UpdateFinance(); });
    if (const auto& team = TeamInfoEvenManager::Instance) {
        team->OnChangeEnergy.Add(*this, [this] { UpdateEnergy(); });
        team->OnChangeExp.Add(*this, [this] { UpdateExp(); });
        team->OnChangeName.Add(*this, [this] { UpdateTeamName(); });
    }
}

void HomeTopPanel::OnDisable() {
    // Takes back what OnEnable added, so that showing the panel again doesn't leave two listeners.
    if (const auto& finance = FinanceEventManager::Instance) finance->OnChangeFinance.Remove(*this);
    if (const auto& team = TeamInfoEvenManager::Instance) {
        team->OnChangeEnergy.Remove(*this);
        team->OnChangeExp.Remove(*this);
        team->OnChangeName.Remove(*this);
    }
}

void HomeTopPanel::LoadData() {
    UpdateFinance();
    LoadTeamInfo();
}

void HomeTopPanel::UpdateFinance() {
    // A count still running would overwrite the amount set below with its own older sum.
    coinCounter.Cancel();
    tmpCoinBudget->SetText(" " + N0(FinancePreferConfig::LoadCoinBuget()));
    tmpGemBudget->SetText(" " + N0(FinancePreferConfig::LoadGemBudget()));
    LoadEnergy();
}

void HomeTopPanel::CountUpCoins(int more) {
    constexpr double untilFirstLands = 0.5;
    const int sum = FinancePreferConfig::LoadCoinBuget();
    // `missing` is the share of the new coins not yet shown: with a sum of 1500 and 200 more, 1
    // shows 1,300, 0.5 shows 1,400 and 0 shows 1,500.
    const auto show = [this, sum, more](float missing) { tmpCoinBudget->SetText(" " + N0(sum - std::lround(missing * float(more)))); };
    coinCounter.Cancel();
    // The tween waits half a second before it moves, so the amount without the new coins is put up
    // at once.
    show(1);
    coinCounter = Tween::Number(*this, 1, 0, 0.45, show).Ease(Ease::OutCubic).Delay(untilFirstLands);
}

void HomeTopPanel::LoadTeamInfo() {
    if (imgTeamLogo) imgTeamLogo->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    UpdateTeamName();
    UpdateExp();
}

void HomeTopPanel::UpdateTeamName() {
    if (tmpTeamName) tmpTeamName->SetText(ProfilePreferences::GetTeamName());
}

void HomeTopPanel::UpdateExp() {
    const int level = LocalCachingHome::PlayerLevel.at(0), exp = LocalCachingHome::PlayerLevel.at(1);
    // The experience needed depends on the level, so a change of level changes the bar's full
    // length too.
    const int needed = LocalCachingHome::Exp.at(level);
    if (tmpLevel) tmpLevel->SetText(Texts::Format("Lv {0}", level));
    if (tmpExp) tmpExp->SetText(N0(exp) + "/" + N0(needed));
    if (expBar) expBar->Set(exp, needed);
}

void HomeTopPanel::LoadEnergy() {
    // From here on OnUpdate and OnPause refresh as well. UpdateFinance and the energy event also
    // lead here, so they start this even without LoadData.
    isLoaded = true;
    // Settled before anything is read, so that the amount and the time below belong to the same
    // state.
    EnergyRecovery::Settle();
    SetEnergy();
    const double left = EnergyRecovery::TimeToFull();
    // With full energy nothing is left to wait for, and the clock is hidden.
    objTime->SetActive(left > 0);
    if (left > 0) SetTimeRecovery(SaturatedInt(left));
}

void HomeTopPanel::OnUpdate() {
    if (isLoaded) LoadEnergy();
}

void HomeTopPanel::OnPause(bool paused) {
    if (!paused && isLoaded) LoadEnergy();
}

void HomeTopPanel::SetEnergy() { tmpEnergy->SetText(N0(ProfilePreferences::GetEnergy()) + "/" + N0(EnergyRecovery::Cap())); }

// The time to the next point: a point takes exactly six minutes.
void HomeTopPanel::SetTimeRecovery(int seconds) {
    // The remainder leaves only the point under way: of 754 seconds to full energy, two whole
    // points take 720, and the clock shows 00:34.
    tmpTime->SetText(Countdown::TextOf(TimeSpan::FromSeconds(seconds % EnergyRecovery::period), "{mm}:{ss}"));
}

static void OpenStoreFor(RewardKind kind) {
    ScreenManager::Instance->Show("StoreScreen", kind);
    SoundMaster::SoundClick();
}
void HomeTopPanel::GotoStoreCoin() { OpenStoreFor(RewardKind::Coins); }
void HomeTopPanel::GotoStoreGem() { OpenStoreFor(RewardKind::Gems); }

void HomeTopPanel::UpLv(int n) {
    LocalCachingHome::Instance->UpLevel(n, false);
    UpdateExp();
}

void HomeTopPanel::Add10000GemAndCoin() {
    FinancePreferConfig::SetCoinBudget(100000, false);
    FinancePreferConfig::SetGemBudget(10000, false);
    // Raised once after both amounts are set, so that listeners read the two new values together.
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->ChangeFinance();
}

void HomeTopPanel::AddXp() {
    for (int group = 0; group < 4; group++) ProfilePreferences::AddTrainingXp(group, 100000);
}
