/*
 * Prepares the one card and the colours that its pack climbs through, then flips it once the pack
 * is torn. A second burst of light, after that of the tearing, waits for the card's swap.
 */
#include "shop/reveal/PackCardMgr.h"

#include "shell/sound/SoundMaster.h"
#include "shop/reveal/RevealScreen.h"

COMPONENT(PackCardMgr, PackOpening, FIELDS(listCardItem, openCard) HANDLERS(ActiveOpenCard))

void PackCardMgr::SetDataCard(const PlayersUse& player) {
    const Rarity rarity = Rarities::Alone(player.OVR);
    CardItem& first = *listCardItem.at(0);
    first.SetCardRare(player.OVR);
    first.SetData(player);
    first.onSwapped.Add(*this, [this, rarity] {
        light->Burst(rarity);
        SoundMaster::SoundClick(rarity >= Rarity::Purple ? UiSound::BigReward : UiSound::CardReveal);
    });
    // Green is missing since Alone never gives it; a rating of 85 is Purple and leaves Grey, Blue
    // and Purple.
    std::vector steps{Rarity::Grey, Rarity::Blue, Rarity::Purple, Rarity::Yellow};
    std::erase_if(steps, [rarity](Rarity step) { return step > rarity; });
    Offer(steps);
}

void PackCardMgr::ActiveOpenCard() {
    // A second tap finds the pack torn, and doesn't flip the card again.
    if (Tear()) ActiveCard();
}

Routine PackCardMgr::ActiveCard() {
    co_await Seconds{0.5};
    openCard->object().SetActive(true);
    Tween::Fade(openCard, 1, 0.1).From(0);
    for (const auto& slot : listCardItem)
        if (slot->object().IsActive()) slot->StartFlipCard();
    Find<RevealScreen>()->SetActiveBtnContinue();
}
