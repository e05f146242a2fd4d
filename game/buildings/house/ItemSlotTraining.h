// One place of the Training House: locked, free, or with a player and his countdown.
#pragma once
#include "buildings/house/TrainingHouseLogic.h"
#include "ui/Image.h"

class ItemSlotTraining : public Component {
public:
    enum TypeSlot { lockCard, notTrain, training };
    TypeSlot typeSlot = lockCard;
    TrainingHouseLogic::Training itemTraining{};

    void SetLock(int levelToOpen);
    void SeDataUnLock();
    void SetDataUnLockAndChoosePlayer(int id);  // picked, and not yet begun
    void SetDataTraining(const TrainingHouseLogic::Training& running);
    void SetClick(bool isSelected) { objSelected->SetActive(isSelected); }
    void ClickSLot();

private:
    void OnUpdate() override;
    void Become(TypeSlot type, int idPlayer);

    Ref<class PlayerCardSquadlistScript> cardPlayer;
    Ref<class Countdown> timeRemain;
    Ref<class LockCover> objLock;
    Ref<Image> imgTimeRemain;
    Ref<Object> objNoneTrain, objTime, objSelected;
    REFLECTED
};
