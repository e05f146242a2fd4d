// The training screen's popups, one at a time, and its notices.
#pragma once
#include "scene/Component.h"
#include "training/TrainingNotice.h"

class CardMaterial;
class PlayerCardSquadlistScript;
class PopupConfirmUpgrade;
class TrainingAbility;
struct Footballer;
struct PlayersUse;

class PopupTraining : public Component {
public:
    static inline Ref<PopupTraining> Instance;

    // Cards and drop-downs call these three, wherever they are listed.
    static void ClosePopup();
    static void SortPlayers(int order);
    // The card that a rank-up uses up: unmarks the others of the list and remembers this one.
    static void ClickCard(const Ref<PlayerCardSquadlistScript>& card);

    void OpenPopup(Ref<Object> popup);
    void OpenPopupChangePlayer();
    void OpenPopupXp(int kind, const Object& place);
    void ShowPopupChooseRankUp(const Ref<CardMaterial>& slot);
    void ShowPopupCardInGamePlan(const PlayersUse& row);
    void ShowPopupConfirmUpgrade();
    void ShowPopupConfirmRankUp(const std::vector<Footballer>& material);
    // With the footballer as he was before the level.
    void OpenPopupUpgradeComplete(const Footballer& footballer, const std::vector<Ref<TrainingAbility>>& rows);
    void HideCurrent();  // without a sound

    static void OpenNotEnough(TrainingNotice idx, int type = 0);

    Ref<PopupConfirmUpgrade> popupConfirmUpgrade;

private:
    void Show(Object& popup);

    Ref<class PopupChangePlayerMain> popupChangePlayer;
    Ref<class PopupChoosePlayerRankUp> popupChoosePlayerRankUp;
    Ref<class PopupConfirmRankUp> popupConfirmRankUp;
    Ref<class PopupScoutingBuyed> popupPlayerInGamePlan;
    Ref<class PopupUpgradeComplete> popupUpgradeComplete;
    Ref<Object> _currentPopup;
    REFLECTED
};
