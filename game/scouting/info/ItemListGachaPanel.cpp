/*
 * Fills the page of players in two parts: a line of range and rate for each class, then the top
 * class player by player. The list comes from the day's silver pool, a banner or the general pool,
 * depending on the contract. Each row's share is asked of SilverOdds, which is built from the
 * players that can be drawn and, for Silver, the wishlist.
 */
#include "scouting/info/ItemListGachaPanel.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "scouting/data/GachaDataManager.h"
#include "scouting/draw/Wishlist.h"
#include "scouting/screen/GachaTexts.h"

COMPONENT(PlayerGachaRateInformationElement, Component, FIELDS(playerCardPitchHome, namePlayerText, ratePlayerText))
COMPONENT(ItemListGachaPanel, Component,
          FIELDS(gachaListPlayerScrollRect, nameTypePlayerText, rateTypePlayerText, detailRateStarPlayerText, detailRateProPlayerText,
                 detailRateNormalPlayerText))

static std::string DropRate(const std::string& percent) { return Texts::Find("Drop rate:") + " " + GachaTexts::White(percent); }

// For "80-82" this reads "(80-82 OVR) - Drop rate: " and then the percentage.
static std::string ClassLine(const std::string& range, double rate) {
    return GachaTexts::White(Texts::Format("({0} OVR)", range)) + " - " + DropRate(GachaTexts::Percent(rate));
}

void PlayerGachaRateInformationElement::SetUi(const PlayersUse& playersUse, double rate) {
    // These two ids are shown with a fixed 1 percent, whatever rate is passed in.
    const bool headsBanner = playersUse.ID == 8402 || playersUse.ID == 8398;  // the draw gives him the small weight
    playerCardPitchHome->SetDataPlayerOtherTeam(playersUse);
    namePlayerText->SetText(playersUse.NAME);
    // The rate is a fraction and is shown in percent with two decimals: 0.0125 becomes 1.25.
    ratePlayerText->SetText(Texts::Format("Share: {0}", GachaTexts::White(Percent(Decimal(headsBanner ? 1 : rate * 100, 2)))));
}

void ItemListGachaPanel::InitUi(ContactTypeEnum kind, const PoolPlayerSilverContact& today) {
    const GachaTexts& shown = GachaTexts::Of(kind);
    const bool isSilver = kind == ContactTypeEnum::Silver_Contact, isBanner = GachaConfig::Of(kind).IsBanner();
    nameTypePlayerText->SetKey(isBanner ? "Event Player" : "Super Star Player");
    // The note on the wishlist is added for Silver alone. Its 10 is just text here and doesn't
    // enter the odds below.
    rateTypePlayerText->SetText(ClassLine(GachaTexts::SuperStarRange(kind), shown.rates[SuperStarPlayer]) +
                                (isSilver ? " " + Texts::Format("(wishlist player rate up {0})", GachaTexts::White(Percent(10))) : ""));
    detailRateStarPlayerText->SetText(ClassLine("80-82", shown.rates[StarPlayer]));
    detailRateProPlayerText->SetText(ClassLine("76-79", shown.rates[ProPlayer]));
    detailRateNormalPlayerText->SetText(ClassLine("< 73", shown.rates[NormalPlayer]));

    // Silver is tested first, so it takes the list it was given even if its contract also counts
    // as a banner.
    const PlayerPool players = isSilver   ? today.lists[SuperStarPlayer]
                               : isBanner ? GachaDataManager::SortedBanner(kind)
                                          : GachaDataManager::Instance->SortedPool(SuperStarPlayer);
    // Of a large pool only the best are listed, but any of it may come.
    const PlayerPool& drawn = isSilver || isBanner ? players : GachaDataManager::Instance->Pool(SuperStarPlayer);
    // The odds get the whole pool, not the shown part. With 50 listed out of 200 they are still
    // worked out over 200, so the shares on the page needn't add up to the whole.
    const SilverOdds odds(drawn, isSilver ? Wishlist::Players() : PlayerPool{}, SuperStarPlayer);  // even without a wishlist
    // Players and odds are both copied into the filler, since rows can be filled after InitUi has
    // returned.
    gachaListPlayerScrollRect->Show<PlayerGachaRateInformationElement>(std::ssize(players), [players, odds](auto& row, int i) {
        const PlayersUse& player = players.at(i);
        row.SetUi(player, odds.GetRate(player.ID));
    });
    gachaListPlayerScrollRect->ScrollToTop();
}
