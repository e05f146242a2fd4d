// The players' side of the Training House: the slots, and beside them what the selected one trains.
#pragma once
#include "ui/Text.h"

class ItemSlotTraining;
class PlayerCardSquadlistScript;

// A player's gain, with the button that starts or cancels his training.
class CardInforTrain : public Component {
public:
    void SetTraining(int id);
    void SetCancelTraining(const ItemSlotTraining& slot);
    void DeActiveCardRight() { ShowInformation(false); }
    int id_Player = 0;

private:
    void SetCardInfor(int id, bool isRunning);
    void ShowInformation(bool isShown);

    Ref<Object> objInformation, objHint, btnTraining, btnCancelTraining;
    Ref<PlayerCardSquadlistScript> playerCrad;
    Ref<Text> tmpAbility, tmpCurrent, tmpAfter, txtLevelCurrent, txtlevelNext;
    Ref<class Countdown> txtTimeRemain;
    REFLECTED
};

class PopupBuilldingTrainingHouse : public Component {
public:
    static inline Ref<PopupBuilldingTrainingHouse> instance;

    void Select(ItemSlotTraining& slot);
    void ClickCardforTraining(int id);  // the chooser's answer
    void ClickTraining();
    void CLickCancel();
    void CancelTraining();
    void OnTimerEnd();
    void OpenPlaces();   // the house has risen
    void FollowSquad();  // a squad list above may have sold whoever is shown
    void Close();

private:
    void OnCreate() override { instance = this; }
    void OnEnable() override;
    void SetDataSlot();
    void Free(ItemSlotTraining& slot);

    std::vector<Ref<ItemSlotTraining>> listSlot;
    Ref<ItemSlotTraining> currentItemTraining;
    Ref<CardInforTrain> cardInfofRight;
    Ref<class PopupTrainingHouseCtrl> popups;
    REFLECTED
};
