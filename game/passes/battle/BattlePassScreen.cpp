/*
 * Shows the battle pass and hands claims to BattlePassLogic. BeginDay runs when the screen is
 * created and again on each new day. A claim has already been settled when it reaches Reveal,
 * which redraws from the stored state and then shows either the cards or the reason for the
 * refusal.
 */
#include "passes/battle/BattlePassScreen.h"

#include "base/Texts.h"
#include "passes/battle/BattlePassConfig.h"
#include "passes/battle/BattlePassLogic.h"
#include "passes/shown/PassLevelPanel.h"
#include "passes/shown/PlayerMonthStarPass.h"
#include "passes/shown/ResourceClaimStarPassHolder.h"
#include "players/details/PlayerInfoPopup.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/clock/ClockEvents.h"
#include "state/session/BattlePassEventManager.h"

COMPONENT(BattlePassScreen, BaseScreen,
          FIELDS(levelPanel, tracks, headline, inforPlayer, claimAllButton, objCanvas) HANDLERS(ClaimAllCollect, InforTrelmo))

static constexpr float endOfTrack = 0.9756f;

void BattlePassScreen::OnCreate() {
    if (BattlePassEventManager::Instance) BattlePassEventManager::Instance->OnChangeExp.Add(*this, [this] { SetDataBattlePass(); });
    ClockEvents::OnNewDay.Add(*this, [this] { BeginDay(); });
    tracks->onClaim.Add(*this, [this](int track, int index) {
        SoundMaster::SoundClick(UiSound::Upgrade);
        // The tracks report a cell's index from 0, while the logic wants the level from 1.
        Reveal(BattlePassLogic::Claim(track, index + 1));
    });
    tracks->onLockedPlayer.Add(*this, [this](int track, int index) { ShowPlayer(track, index + 1); });
    const auto way = tracks->FindBelow<ScrollView>();
    // The hint that the track goes on disappears once the scroll position reaches endOfTrack.
    way->onChange.Add(*this, [this, way](Vec2) { objCanvas->SetActive(way->Position() < endOfTrack); });
    BeginDay();
}

void BattlePassScreen::BeginDay() {
    // Has to come first: it may start a new season, and bonuses added before that would go to the
    // old one.
    daysLeft = BattlePassLogic::LoadDataTimerBattlePass();
    BattlePassLogic::AddMissionBonuses();
    SetDataBattlePass();
    tracks->ScrollStarPass();
}

void BattlePassScreen::SetDataBattlePass() {
    const PassStrip strip = BattlePassLogic::Strip();
    levelPanel->Show(strip, Texts::Format("{0} DAYS", daysLeft));
    tracks->Show(strip);
    headline->Show(strip, BattlePassConfig::Premium);
    claimAllButton->SetResponsive(!strip.Waiting().IsEmpty());
}

void BattlePassScreen::ClaimAllCollect() {
    SoundMaster::SoundClick();
    Reveal(BattlePassLogic::ClaimAllCollect());
}

void BattlePassScreen::Reveal(const Purchase& claim) {
    // Redraws after a refusal too, so the screen shows the state that the refusal was based on.
    SetDataBattlePass();
    if (claim)
        OpenCardBattlePassScreen::Open(claim.reward);
    else
        Overlay::Notice(claim.Notice());
}

// The last premium level holds the headline player; the same two ids also stand at premium level
// 1.
void BattlePassScreen::InforTrelmo() { ShowPlayer(BattlePassConfig::Premium, BattlePassConfig::levels); }

void BattlePassScreen::ShowPlayer(int track, int level) {
    // Expects a level that the config lists with a player, because PlayerAt gives null for the
    // others. A player who isn't featured opens nothing.
    if (BattlePassConfig::PlayerAt(track, level)->isFeatured) SetDataPopupPlayerInfo(BattlePassLogic::Strip().At(track, level - 1).amount);
}

void BattlePassScreen::SetDataPopupPlayerInfo(int id) {
    SoundMaster::SoundClick();
    inforPlayer->object().SetActive(true);
    inforPlayer->SetDataFootballer6(id);
}
