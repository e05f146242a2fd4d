// What opens over the Training House's slots: the choice of a player, and the question before a training is given up.
#pragma once
#include "scene/Component.h"

class PlayerCardSquadlistScript;
struct Footballer;

class PopupChoosePlayer : public Component {
public:
    void LoadListPlayer();  // with nobody chosen
    void ChooseCard(const Ref<PlayerCardSquadlistScript>& card);
    void CLickSelect();

private:
    Ref<class CardList> listCard;
    Ref<class Button> btnSelect;
    Ref<PlayerCardSquadlistScript> cardChoose;
    REFLECTED
};

class PopupTrainingHouseCtrl : public Component {
public:
    static inline Ref<PopupTrainingHouseCtrl> instance;

    static void ClickCard(const Ref<PlayerCardSquadlistScript>& card);  // of the chooser; it marks itself afterwards
    void ShowChoosePlayerTraining();
    void ShowPopupCancelTraining(const Footballer& player);
    void HidePopupCancelTraining() { popupCancelTraining->SetActive(false); }
    void HideAll();

private:
    void OnCreate() override { instance = this; }
    Ref<PopupChoosePlayer> popupChoosePlayer;
    Ref<Object> popupCancelTraining;
    Ref<PlayerCardSquadlistScript> cardTransferItem;
    REFLECTED
};
