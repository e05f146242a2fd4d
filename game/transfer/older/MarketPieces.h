// Small pieces of the market's earlier look.
#pragma once
#include "scene/Routine.h"
#include "shell/widgets/TopPanel.h"

struct PlayersUse;

class TransferTopPanel : public TopPanel {
    void OnStart() override { LoadData(); }
    REFLECTED
};

// A buy button's two faces: its price, and the one for afterwards.
class ButtonBuyTransferMgr : public Component {
public:
    void SetBtn(bool isOther);

private:
    void OnCreate() override { SetBtn(false); }
    Ref<Object> imgGem, tmpText1, tmpText2;
    REFLECTED
};

// A small card that can be lit.
class CardTransferPackItem : public Component {
public:
    void SetData(const PlayersUse& player);
    void ClickButtonOn() { Light->SetActive(true); }
    void ClickButtonOff() { Light->SetActive(false); }

private:
    Ref<Text> Attribute, Name, Role;
    Ref<class Image> ava;
    Ref<Object> Light;
    REFLECTED
};

// A player of the live list as a card that buys him at once, and stays where it is.
class LiveTransferCard : public Component {
    void OnStart() override;

    Ref<class CardTransferItem> card;
    Ref<CardTransferPackItem> smallCard;
    Ref<class IButtonToFinanceImpl> btnHandle;
    Ref<ButtonBuyTransferMgr> faces;
    int idx = 0;  // his place in the list
    REFLECTED
};

// One sheet shrinks away, then another grows.
class PopupSwap : public Component {
public:
    void DisablePopUp(Ref<Object> second);

private:
    Routine Disible(Ref<Object> first, Ref<Object> second);
    Ref<Object> current;
    REFLECTED
};
