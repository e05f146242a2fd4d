/*
 * Runs a visit to the scouting screen, from loading the day's pools to revealing the drawn
 * players. Single, tenfold and advertised scouts and the one after an exchange all go through
 * Scout, which leaves the draw to GachaPlayerLogic and acts on the Purchase it returns. That leads
 * to the ticket exchange, a notice or the reveal. CURRENT_CONTACT_CHOSEN tells which contract the
 * buttons and the top bar refer to.
 */
#include "scouting/screen/GachaPlayerScreen.h"

#include "base/Texts.h"
#include "onboarding/overlay/TutorialController.h"
#include "scouting/data/GachaDataManager.h"
#include "scouting/draw/GachaPlayerLogic.h"
#include "scouting/draw/Wishlist.h"
#include "scouting/screen/ExchangeGoldToContactPanel.h"
#include "scouting/screen/UiGachaMainPanel.h"
#include "scouting/screen/UpUiGachaPanel.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "shop/ads/AdmobAdsScript.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/EventHubs.h"
#include "state/wallet/Wallet.h"

COMPONENT(GachaPlayerScreen, BaseScreen,
          FIELDS(upUiGachaPanel, uiGachaMainPanel, exchangeGoldToContactPanel, tutorialController, adCover)
              HANDLERS(OnScoutX1, OnScoutX10, OnClickScoutAdsButton))

static bool IsTutorialDue() { return TutorialPlayerPrefef::GetTutorialData().Gacha_1 == 0; }

void GachaPlayerScreen::OnCreate() {
    // The lesson needs a ticket to spend. One is given just when none is held, so opening the
    // screen again before the draw doesn't add another.
    if (IsTutorialDue() && Wallet::Held(RewardKind::Standard) == 0) Reward{.standard = 1}.Pay();
}

void GachaPlayerScreen::LoadDay(int tab) {
    POOL_PLAYER_SILVER_CONTACT = GachaDataManager::ReInitCurrentDay();
    Wishlist::ResetListFavorite();
    uiGachaMainPanel->InitOnStart(tab);
}

void GachaPlayerScreen::OnStart() {
    // The lesson's ticket is a Standard one, wherever the player came from.
    const bool teaches = IsTutorialDue();
    // Read and reset in one step, even when the lesson ignores it, so that a requested tab counts
    // for one opening.
    const int wanted = std::exchange(currentGachaIndex, 0);
    LoadDay(teaches ? 0 : wanted);
    tutorialController->object().SetActive(teaches);
    // The event manager may not exist; the counts are then still refreshed after a scout and when
    // the screen is uncovered.
    if (FinanceEventManager::Instance) FinanceEventManager::Instance->OnChangeFinance.Add(*this, [this] { Refresh(); });
}

// Shown afresh on the same tab, without yesterday's lists. An open purchase stays if its contract finds the same players every day.
bool GachaPlayerScreen::Reload() {
    const int tab = uiGachaMainPanel->PlaceOf(CURRENT_CONTACT_CHOSEN);
    const bool isAlways =
        CURRENT_CONTACT_CHOSEN == ContactTypeEnum::Standard_Contact || CURRENT_CONTACT_CHOSEN == ContactTypeEnum::Gold_Contact;
    if (isAlways && exchangeGoldToContactPanel->IsActive()) {
        LoadDay(tab);
        return true;
    }
    // The tab is left for the next OnStart, which takes it up, unless the lesson is due and forces
    // the first one.
    currentGachaIndex = tab;
    return false;
}

void GachaPlayerScreen::ResetTopUi() { upUiGachaPanel->SetTextOnLoad(CURRENT_CONTACT_CHOSEN); }

void GachaPlayerScreen::Refresh() {
    ResetTopUi();
    uiGachaMainPanel->UpdateContactRemain();
}

void GachaPlayerScreen::ShowNotice(const std::string& notice) { Overlay::Notice(notice); }

void GachaPlayerScreen::Scout(ContactTypeEnum kind, int players) {
    if (OpenCardBattlePassScreen::Instance) return;  // two taps came in one frame
    SoundMaster::SoundClick(UiSound::Back);
    const Purchase scouted = GachaPlayerLogic(kind, POOL_PLAYER_SILVER_CONTACT).Scout(players);
    // Comes before the outcome is looked at, so the counts are right after a refusal too.
    Refresh();
    // Being short of tickets has a remedy, so it is handled before the other refusals. With a
    // price of 10 and 7 held, the panel offers 3 and remembers the number of players for the scout
    // that follows.
    if (scouted.refusal == Purchase::Refusal::TooDear)
        return exchangeGoldToContactPanel->OnOpenPanel(kind, scouted.price.amount - Wallet::Held(scouted.price.kind), players);
    if (!scouted) return ShowNotice(scouted.Notice());

    OnCompletedTutorialGacha();  // now, or leaving before the coach's last words would bring another free ticket
    // The coach goes on when the reveal is hidden, not when the draw is made, so his words don't
    // fall into the reveal.
    OpenCardBattlePassScreen::Open(scouted.reward)->onHide.Add(*this, [this](BaseScreen&) {
        if (tutorialController->IsActive()) tutorialController->Next();
    });
}

void GachaPlayerScreen::OnCompletedTutorialGacha() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // The exchange sets the flag and returns its old value, so the data is saved at the first
    // scout and not at later ones.
    if (std::exchange(steps.Gacha_1, 1) == 0) TutorialPlayerPrefef::SaveTutorialData(steps);
}

// The advertisement pays a ticket. If the screen is gone by then, the player keeps it for later.
void GachaPlayerScreen::OnClickScoutAdsButton() {
    // Kept by value because the chosen tab may be another by the time the advertisement ends; the
    // scout belongs to the contract it was started for.
    const ContactTypeEnum kind = CURRENT_CONTACT_CHOSEN;
    const ScoutContract& contract = GachaConfig::Of(kind);
    if (!contract.adQuota) throw std::out_of_range("the legends aren't scouted for advertisements");
    SoundMaster::SoundClick(UiSound::Back);
    if (!AdQuotas::Allow(contract.adQuota)) return ShowNotice(Texts::Find("There is no more Ads"));

    // Captures the quota and the ticket but not the screen, so it can still run after the screen
    // is gone. The quota is spent together with the payment, not when the advertisement is asked
    // for.
    const auto pay = [quota = contract.adQuota, ticket = contract.ticket] {
        AdQuotas::Spend(quota);
        Reward::Of(ticket, 1).Pay();
    };
    // The show step scouts one player in the ordinary way, with the ticket from pay, so Scout
    // needs no case for advertisements. It does use the screen, which is why the owner is passed
    // along.
    AdmobAdsScript::ShowAdsRewardManager(RewardAdsEnum::Gacha, {.pay = pay,
                                                                .owner = this,
                                                                .show = [this, kind] { Scout(kind, 1); },
                                                                .failed = [] { ShowNotice(Texts::Find("Ads is not ready")); }});
    if (!contract.IsBanner()) Analytics::Get().Send(std::string("Show_Admob_Gacha_") + contract.name);
    CoverWhileAdRuns();
}

// To be called after the advertisement was started: if none is running yet, the loop ends at once
// and the cover is taken off again.
Routine GachaPlayerScreen::CoverWhileAdRuns() {
    adCover->SetActive(true);
    while (AdmobAdsScript::IsRunning()) co_await NextFrame{};
    adCover->SetActive(false);
}
