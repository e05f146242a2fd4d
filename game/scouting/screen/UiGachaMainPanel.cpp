/*
 * Drives the body of the scouting screen from one chosen contract kind, which is kept in
 * GachaPlayerScreen and not in the panel. InitOnStart labels the tabs for the day and shows the
 * first contract; a tap on another tab goes through the same Show. Show redraws everything that
 * depends on the kind and then calls UpdateContactRemain, which can also be called alone when only
 * counters, tickets or advertisements have changed. GachaPlayerScreen::Instance must exist before
 * any of this runs.
 */
#include "scouting/screen/UiGachaMainPanel.h"

#include "base/Saturate.h"
#include "base/Texts.h"
#include "motion/Tween.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "rewards/shown/RewardIcon.h"
#include "scouting/BannerDates.h"
#include "scouting/data/GachaDataManager.h"
#include "scouting/favorite/SelectFavoritePlayerUiHome.h"
#include "scouting/info/BannerDetailGachaPanel.h"
#include "scouting/screen/GachaPlayerScreen.h"
#include "scouting/screen/GachaTexts.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Countdown.h"
#include "state/clock/CustomTimeManager.h"
#include "state/wallet/Wallet.h"

COMPONENT(ButtonSelectTypeContactElement, Component, FIELDS(icon, caption) OPTIONAL(typeContact, picture, listSilverSprite))
COMPONENT(UiGachaMainPanel, Component,
          FIELDS(listButton, listBackgroundSprites, backgroundImage, decorImage, parentDecorRect, guarantees, noGuarantees, decorCards,
                 listImageContact, nameTypeText, detail10Text, detail80_100Text, timeRemainText, remainScoutText, btnScoutOne, btnScoutTen,
                 buttonScoutByAdsObject, hideButtonAds, selectFavoritePlayerUiHome, bannerDetailGachaPanel)
              HANDLERS(OnChooseType, OnOpenBannerDeatailPanel))

using enum ContactTypeEnum;

static const PoolPlayerSilverContact& Today() { return GachaPlayerScreen::Instance->POOL_PLAYER_SILVER_CONTACT; }

void ButtonSelectTypeContactElement::SetUi(int typeToday) {
    // A day of 0 wraps round to the largest size_t, fails the bounds check and so gets the
    // ordinary picture. A tab whose sprite list is empty keeps its picture in the same way.
    const auto day = static_cast<std::size_t>(typeToday - 1);
    icon->SetPicture(day < listSilverSprite.size() ? listSilverSprite[day] : picture);
    caption->SetText(GachaTexts::Title(TYPE_CONTACT(), typeToday));
}

void ButtonSelectTypeContactElement::SetChosen(bool isChosen) { Find<Button>()->SetLook(isChosen ? "contractTabChosen" : "contractTab"); }

void UiGachaMainPanel::InitOnStart(int indexChosen) {
    for (const auto& tab : listButton) tab->SetUi(Today().TypeToday);
    // Show is called directly, not through OnChooseType, which would click and would do nothing if
    // this kind were already the current one.
    Show(listButton.at(indexChosen)->TYPE_CONTACT());
}

int UiGachaMainPanel::PlaceOf(ContactTypeEnum kind) const {
    const auto tab = std::ranges::find(listButton, kind, [](const auto& button) { return button->TYPE_CONTACT(); });
    // A kind without a tab yields listButton.size(), one past the last place, and InitOnStart's
    // at() throws on that.
    return static_cast<int>(tab - listButton.begin());
}

void UiGachaMainPanel::OnChooseType(Ref<ButtonSelectTypeContactElement> tab) {
    SoundMaster::SoundClick();
    if (tab->TYPE_CONTACT() != GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN) Show(tab->TYPE_CONTACT());
}

void UiGachaMainPanel::Show(ContactTypeEnum kind) {
    const ScoutContract& contract = GachaConfig::Of(kind);
    // Must be set before UpdateContactRemain below, which takes no argument and reads the kind
    // from here.
    GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN = kind;
    for (const auto& tab : listButton) tab->SetChosen(tab->TYPE_CONTACT() == kind);
    nameTypeText->SetText(GachaTexts::Title(kind, Today().TypeToday));
    // The pictures are indexed by the enum's value, not by the tab's place, so the two lists may
    // be ordered differently.
    backgroundImage->SetPicture(listBackgroundSprites.at(static_cast<std::size_t>(kind)));
    for (const auto& image : listImageContact) image->SetPicture(RewardIcon(contract.ticket));
    guarantees->SetActive(contract.HasGuarantees());
    noGuarantees->SetActive(!contract.HasGuarantees());
    buttonScoutByAdsObject->object().SetActive(!contract.IsBanner());
    selectFavoritePlayerUiHome->object().SetActive(kind == Silver_Contact);
    ShowPlayers(kind);
    SetTimeRemain(kind);
    UpdateContactRemain();
    GachaPlayerScreen::Instance->ResetTopUi();
}

static PlayerPool BestOfToday(DropRatePlayerEnum playerClass, std::ptrdiff_t most) {
    const PlayerPool& players = Today().lists[playerClass];
    // Clamped to the size, so a day with fewer players than asked gives a shorter pool instead of
    // reading past its end.
    return {players.begin(), players.begin() + std::min(most, std::ssize(players))};
}

// Some whom it may bring. The day's Pros and Stars are in the ordinary pools too, which are too large to be read for a picture.
static PlayerPool Showpieces(ContactTypeEnum kind) {
    // Banners are settled first, so the kind comparisons below only see the other contracts.
    if (GachaConfig::Of(kind).IsBanner()) return GachaDataManager::SortedBanner(kind);
    if (kind == Silver_Contact) return BestOfToday(SuperStarPlayer, 2);
    GachaDataManager& data = *GachaDataManager::Instance;
    if (kind == Gold_Contact) return data.SortedPool(SuperStarPlayer, 4);
    // What is left is the standard contract: up to two of the day's Pros, then at most one of its
    // Stars, then the super stars asked of the sorted pool. The order decides which card each one
    // gets.
    PlayerPool players = BestOfToday(ProPlayer, 2);
    for (const PlayerPool& more : {BestOfToday(StarPlayer, 1), data.SortedPool(SuperStarPlayer, 1)})
        std::ranges::copy(more, std::back_inserter(players));
    return players;
}

void UiGachaMainPanel::ShowPlayers(ContactTypeEnum kind) {
    const PlayerPool players = Showpieces(kind);
    for (std::size_t i = 0; i < decorCards.size(); i++) {
        // Cards beyond the pool's size are hidden, since they would still show players of the
        // contract chosen before; players beyond the number of cards are dropped.
        decorCards[i]->object().SetActive(i < players.size());
        if (i < players.size()) decorCards[i]->SetCardInfo(players[i]);
    }
    decorImage->object().SetActive(kind == Standard_Contact || kind == Gold_Contact);
    // Runs at each change of contract, so the row of cards slides up again from 350 below its
    // place.
    Tween::MoveY(parentDecorRect, 0, 0.5).From(Vec2{0, -350});
}

void UiGachaMainPanel::SetTimeRemain(ContactTypeEnum kind) {
    if (kind == Standard_Contact) {
        // The countdown shares its object with this text and has to stop first, or it could write
        // over the words.
        timeRemainText->Stop();
        return timeRemainText->Find<Text>()->SetKey("Life Time");
    }
    const bool isOfToday = kind == Silver_Contact;
    timeRemainText->SetFormat(isOfToday ? "{h}h {m}m" : "{d}d {h}h {m}m");
    // Silver ends one second before the next midnight, so at 21:29:59 there are 2h 30m left. Of
    // the other kinds, only Banner_Legend_1 takes the legend's end; the rest use the common
    // banner's.
    timeRemainText->Start(isOfToday                 ? CustomTimeManager::GetCurrentTime().Date().AddDays(1).AddSeconds(-1)
                          : kind == Banner_Legend_1 ? BannerDates::EndOfLegend()
                                                    : BannerDates::EndOfBanner());
}

static std::string Guarantee(const std::string& ratings, int certainAt, int drawsSince) {
    // A guarantee at 10 draws with 3 made since the last such player reads "7 pulls".
    const int pulls = SaturatedDifference(certainAt, drawsSince);
    return GachaTexts::White(Texts::Format("Player rated {0}", ratings)) + " " + Texts::Find("- With in") + " " +
           GachaTexts::White(Texts::Format("{0} {0?pull|pulls}", pulls));
}

void UiGachaMainPanel::UpdateContactRemain() {
    const ContactTypeEnum kind = GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN;
    const ScoutContract& contract = GachaConfig::Of(kind);
    // The contract holds a pointer to a member, which selects its own set of counters; contracts
    // that point to the same member share their progress towards a guarantee.
    const auto& counters = GachaDataManager::Instance->TOTAL_CONTACT_USED().*contract.counters;
    detail10Text->SetText(Guarantee("80-82", GachaConfig::starAt, counters.at(TotalContactUsed::SinceStar)));
    detail80_100Text->SetText(
        Guarantee(GachaTexts::SuperStarRange(kind), contract.superStarAt, counters.at(TotalContactUsed::SinceSuperStar)));

    const int held = Wallet::Held(contract.ticket);
    // The flag only changes how the price looks. With a cost of 1 and 10 tickets, holding 4 shows
    // the single scout as affordable and the ten as too dear; the buttons aren't disabled here.
    btnScoutOne->SetPrice(GachaConfig::CostOf(1), held >= GachaConfig::CostOf(1));
    btnScoutTen->SetPrice(GachaConfig::CostOf(10), held >= GachaConfig::CostOf(10));
    // The quota is a pointer to a member too, and may be null. Then the count and the cover keep
    // what an earlier contract left in them; for banners Show hides the whole button.
    if (contract.adQuota) {
        remainScoutText->SetText(std::to_string(AdQuotas::Today().*contract.adQuota) + "/1");
        hideButtonAds->SetActive(!AdQuotas::Allow(contract.adQuota));
    }
    // Only Silver shows the favorite player's box, so for other kinds it is left unfilled.
    if (kind == Silver_Contact) selectFavoritePlayerUiHome->SetUi();
}

void UiGachaMainPanel::OnOpenBannerDeatailPanel() {
    SoundMaster::SoundClick();
    bannerDetailGachaPanel->Open(GachaPlayerScreen::Instance->CURRENT_CONTACT_CHOSEN, Today());
}
