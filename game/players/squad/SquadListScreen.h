// All players of the user, as cards or as rows, with the chosen one beside them. The popups over it and the training screen read the
// squad again through it when they have changed it.
#pragma once
#include "players/cards/CardList.h"
#include "players/squad/ISquadList.h"
#include "players/squad/PanelRightInforCardSquadlist.h"
#include "players/squad/TabPosSquadlist.h"
#include "shell/screens/BaseScreen.h"
#include "shell/topbar/HomeTopPanel.h"

class SquadListScreen : public BaseScreen {
public:
    static inline Ref<SquadListScreen> Instance;

    std::vector<Footballer> listFootballer;  // what the indexes of the cards mean
    Ref<CardList> listCardType1, listCardType2;
    Ref<PanelRightInforCardSquadlist> panelRightInforCardSquadlist;
    Ref<Object> playerInfoPopup;

    void LoadData();
    void LoadData(int index);  // in one of the orders of SquadSort
    void LoadAgain() { LoadData(order); }
    void LoadAfterBackAllScreen();  // all players as cards, from the top
    void SetAllNotCLick();
    void ShowOnly(const CardList::Filter& filter);  // the side panel follows to a player who is listed

    void ClickType();
    void Back();
    void BackToHome() { Back(); }

    // The popups' frames bring them in and out.
    void ActivePopup(Ref<Object> popup) { popup->SetActive(true); }
    void DeActivePopup(Ref<Object> popup) { popup->SetActive(false); }

    void OnCompletedTutorial();

private:
    void OnStart() override;
    void OnUncovered() override;
    void CheckOpenTutorial();
    void GetListDataFootballer(int filter);
    void ShowType(bool type);
    static int ChosenId();
    void Choose(int footballerId);  // or the first card, when he has none
    CardList& Shown() const { return _type ? *listCardType2 : *listCardType1; }

    Ref<Image> imgBtnType;
    Ref<Object> objType1, objType2, tutorial;
    Ref<HomeTopPanel> _squadListTopPanel;
    Ref<Text> tmpNumOfPlayers;
    Ref<TabPosSquadlist> tabPosSquadlistType1;

    std::unique_ptr<ISquadList> squadListImpl = std::make_unique<ISquadListImpl>();
    std::vector<int> playerID;  // of the saved line-up
    int order = 0;              // the chosen one, which the drop-down names
    bool _type = false;         // rows instead of cards
    REFLECTED
};
