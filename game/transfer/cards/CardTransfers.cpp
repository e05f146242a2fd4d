/*
 * Fills a sale row in steps that build on each other: SetData2 for the player, then the mark, then
 * the price or the buy button. Mark sets the normal text colours and remembers its state, and
 * ShowPrice reads that state to choose its red.
 */
#include "transfer/cards/CardTransfers.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/competitions/TeamRepository.h"
#include "data/players/InformationRepository.h"
#include "shop/price/IButtonToFinanceImpl.h"

COMPONENT(CardTransfers, BaseCard,
          FIELDS(imgBG, imgPlate, imgAvatar, imgNational, imgClub, imgCondition, txtName, txtOvr, txtPos, txtClub, txtAge, txtPrice,
                 objPrice, btnHandle))

static constexpr Color tooDear{0xC9, 0x36, 0x28}, tooDearOnDark{0xFF, 0x9D, 0x8C};

void CardTransfers::SetData2(const PlayersUse& playersUse) {
    // Lists refill the same row often, and this spares loading the pictures again. Changed values
    // under the same ID are therefore not shown.
    if (playersUse.ID == PlayerUseData.ID) return;
    PlayerUseData = playersUse;
    const auto information = InformationRepository::GetInformationByID(playersUse.ID);
    const auto club = TeamRepository::GetTeamInDbByIndex(playersUse.TEAMID);
    txtAge->SetText(information ? Texts::Format("{0}yrs", information->AGE) : "");
    txtClub->SetText(club ? club->NAME : "");
    Fill(CardData(playersUse), {.frame = RankOf::Row, .loading = CardOptions::LaterFromEmpty});
}

void CardTransfers::ShowFrame(int rank) { imgPlate->SetLook("ratingPlate" + std::to_string(std::clamp(FrameOf(rank), 0, 6))); }

void CardTransfers::ShowPrice(int coins) {
    objPrice->SetActive(true);
    txtPrice->SetText(N0(coins));
    // Only the price that can't be paid gets a colour here. The normal one comes from Mark, which
    // must run first or an old red would stay.
    if (!Price::Coins(coins).CanBePaid()) txtPrice->SetColor(isMarked ? tooDearOnDark : tooDear);
}

IButtonToFinanceImpl& CardTransfers::ShowBuyButton() {
    btnHandle->object().SetActive(true);
    return *btnHandle;
}

void CardTransfers::Mark(bool isChosen) {
    isMarked = isChosen;
    imgBG->SetLook(isChosen ? "listRowChosen" : "listRow");
    for (const auto& label : {txtName, txtClub, txtAge, txtPrice}) label->SetColor(isChosen ? Color{255, 255, 255} : Color{18, 51, 43});
}
