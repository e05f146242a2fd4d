// The list of players to sell, its confirmation and its result. The cards ask whether they may be chosen, and report it.
#pragma once
#include "players/cards/CardList.h"
#include "players/sale/SellLogic.h"

class RewardCells;

class SellPlayerPanel : public Component {
public:
    static inline Ref<SellPlayerPanel> Instance;

    void SetListSellPlayers();
    bool CanSelect() const { return Chosen() < _selectionMax; }
    void PopupNotice(bool inLineUp);
    void AddFootballerRelease(const Footballer& fb);
    void RemoveFootballerRelease(const Footballer& fb);
    void CancelReleaseFootballer();

    void OpenRelease();  // asks once more
    void CancelRelease();
    void DoRelease();
    void CLoseRelease();
    void DestroyAll();

    void OpenReleaseNotification();  // what the sale brought
    void CLoseNotifi();

private:
    int Chosen() const { return static_cast<int>(_footballerRelease.size()); }
    void SetPriceRelease();
    static void ShowExperience(const std::vector<Ref<Object>>& rows, const std::vector<Ref<Text>>& labels, const char* sign,
                               const SellLogic::Experience& experience);

    Ref<Object> popupRelease, listReleaseContain, popupReleaseNoti;
    Ref<CardList> listSellPlayersContain;
    Template pbPlayers;  // a card of the confirmation
    Ref<Text> tmpCurrent, tmpSelections, tmpMaxSelections;
    // What the chosen ones would bring, by position group.
    std::vector<Ref<Object>> listObjEXP, listObjEXPConfirm;
    std::vector<Ref<Text>> listTxtPriceEXP, listTxtPriceEXPConfirm;
    Ref<RewardCells> soldFor;
    Ref<Button> btnCancel, btnConfirm;

    std::vector<Footballer> _listFb, _footballerRelease;
    std::vector<int> playerID;  // the line-up
    int _selectionMax = 0;
    SellLogic::Experience listPriceExp{};
    REFLECTED
};
