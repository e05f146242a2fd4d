// The five starter packs, a page for each. A pack is paid for, and then opened with a second tap.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Layout.h"

class PlayerCardSquadlistScript;
class IButtonToFinanceImpl;
class OfferLines;
class TabStrip;
class Text;

class StarterPackScreen : public BaseScreen {
public:
    static void Open(int idxPack);
    void ClickOpenPack(int id);  // turns to its page
    void OpenPack();
    void ShowWhyNot();
    void SetDataPopupPlayerInfo(Ref<PlayerCardSquadlistScript> card);

private:
    void OnStart() override { SetActive(); }
    void SetActive();
    void ShowPlayers(const std::vector<int>& ids);

    int page = 0;
    Ref<TabStrip> tabs;
    std::vector<Ref<Object>> waitingDots;
    std::vector<Ref<PlayerCardSquadlistScript>> players;
    Ref<Text> txtName, txtLimit, txtWhyNot;
    Ref<OfferLines> lines;
    Ref<IButtonToFinanceImpl> btnOffer;
    Ref<Object> showcase, btnOpen, btnSoldOut;
    Template inforPlayer;
    Ref<Object> details;
    REFLECTED
};
