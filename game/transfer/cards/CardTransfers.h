// A player for sale, as a row of the live list or of the scout's finds.
#pragma once
#include "players/cards/BaseCard.h"

class CardTransfers : public BaseCard {
public:
    void SetData2(const PlayersUse& playersUse);  // face, flag and crest come later
    const PlayersUse& GetData() const { return PlayerUseData; }
    // It ends in the price, red if that is more than one has, or in a button that buys him at once. The price comes after the mark.
    void ShowPrice(int coins);
    class IButtonToFinanceImpl& ShowBuyButton();
    void SetClick() { Mark(true); }
    void SetNotClick() { Mark(false); }

private:
    Parts GetParts() const override { return {imgAvatar, imgNational, imgClub, imgCondition, txtOvr, txtPos, txtName}; }
    void ShowFrame(int rank) override;
    void Mark(bool isChosen);

    Ref<Image> imgBG, imgPlate, imgAvatar, imgNational, imgClub, imgCondition;
    Ref<Text> txtName, txtOvr, txtPos, txtClub, txtAge, txtPrice;
    Ref<Object> objPrice;
    Ref<class IButtonToFinanceImpl> btnHandle;
    PlayersUse PlayerUseData;
    bool isMarked = false;
    REFLECTED
};
