/*
 * Shows what one point of the seven-day event gives. InitOnClickButton picks between two halves,
 * the resources of a plain day and the conditions of the special reward, and sets the day's player
 * and the received stamp for either. The special player's card is filled separately by InitPoster,
 * since it doesn't depend on the chosen point. Clicks on either card end in the same player popup.
 */
#include "rewards/sevendays/Reward7DayInitItem.h"

#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/details/PlayerInfoPopup.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "rewards/shown/ItemRank.h"
#include "shell/sound/SoundMaster.h"
#include "ui/layout/Theme.h"

COMPONENT(Reward7DayInitItem, Component,
          FIELDS(view, cardHolder, parentResource, parentHolderExtraReward, receivedStamp, playerCard, playerCardRewardExtra,
                 playerInfoPopup, listConditionTexts, tile) HANDLERS(OnClickCard, OnClickCardPlayerExtra))

static int SpecialPlayer() { return SevenDaysLogic::Rewards().at(SevenDaysLogic::special).Id; }

// value() raises an error if the special player isn't found.
void Reward7DayInitItem::InitPoster() { playerCardRewardExtra->SetCardInfo(PlayerRepository::GetPlayerWithID(SpecialPlayer()).value()); }

void Reward7DayInitItem::InitOnClickButton(int index) {
    const Reward7DayDataElement& day = SevenDaysLogic::Rewards().at(index);
    // A day may have no player; then the holder is hidden and the card keeps its old data.
    const auto player = PlayerRepository::GetPlayerWithID(day.Id);
    cardHolder->SetActive(player.has_value());
    if (player) playerCard->SetDataPlayerEventReward(*player);
    const bool isSpecial = index == SevenDaysLogic::special;
    parentResource->SetActive(!isSpecial);
    parentHolderExtraReward->SetActive(isSpecial);
    isSpecial ? InitRewardExtra() : InitRewardElementResource(day);
    receivedStamp->SetActive(SevenDaysLogic::StateOf(index) == SevenDaysLogic::State::Received);
}

// The tickets are a surprise of the claim.
void Reward7DayInitItem::InitRewardElementResource(const Reward7DayDataElement& day) {
    using enum RewardKind;
    // The tiles of the day shown before would otherwise mix with the new ones.
    parentResource->DestroyChildren();
    // A kind the day doesn't give has amount 0 and gets no tile.
    for (const auto& [kind, amount] :
         {std::pair{GK, day.GK}, {MF, day.MF}, {DF, day.DF}, {FW, day.FW}, {Coins, day.Cash}, {ManagerExp, day.Exp}})
        if (amount != 0) tile.Make<ItemRank>(parentResource.Get())->SetReward(kind, amount, ItemRank::explainsSilently);
}

void Reward7DayInitItem::InitRewardExtra() {
    static constexpr std::array listNameCondition{"- Reach Level 15", "- Have 1 Tactics at level 5", "- Finish Spain 2nd League"};
    // The names above must stay in the order of Conditions, as both are read with the same index.
    const std::array<bool, 3> met = SevenDaysLogic::Conditions();
    for (std::size_t i = 0; i < met.size(); i++) {
        listConditionTexts.at(i)->SetText(Texts::Find(listNameCondition[i]) + (met[i] ? " (1/1)" : " (0/1)"));
        listConditionTexts[i]->SetColor(Theme::ReadColor(met[i] ? "#b0ff89" : "#c3c5ca"));
    }
}

void Reward7DayInitItem::AnimFadeInShowUp() {
    // The view slides in from x = 100 to 0 and keeps its height, while it fades in over the same
    // time.
    Tween::MoveX(view, 0, 1).From(Vec2{100, view->rect().Position().y}).Ease(Ease::OutQuint);
    Tween::Fade(view, 1, 1).From(0);
}

void Reward7DayInitItem::OnClickCard() { ShowPlayer(playerCard->IndexPlayer); }
void Reward7DayInitItem::OnClickCardPlayerExtra() { ShowPlayer(SpecialPlayer()); }

void Reward7DayInitItem::ShowPlayer(int id) {
    SoundMaster::SoundClick();
    playerInfoPopup->object().SetActive(true);
    playerInfoPopup->SetDataFootballer6(id);
}
