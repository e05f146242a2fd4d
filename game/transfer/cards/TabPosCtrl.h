// A list of players for sale under the tabs All, GK, DF, MF and FW, with one of its rows chosen.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Component.h"

class CardTransfers;

class TabPosCtrl : public Component {
public:
    std::function<void(CardTransfers&)> fill;  // what the host adds to a row: its price
    Event<> onTab;                             // another group is listed
    Event<const PlayersUse&> onTap;

    void Show(std::vector<PlayersUse> forSale);  // the tab stays
    void ShowFromTheTop(std::vector<PlayersUse> forSale);
    const std::vector<PlayersUse>& Listed() const { return listed; }
    void Choose(int id);
    int Chosen() const { return chosen; }

    void CLickTab(int k);
    void ClickCard(Ref<Object> row);

private:
    void List();

    Ref<class TabStrip> tabs;
    Ref<class LongList> listCard;
    Ref<Object> objEmpty;
    std::vector<PlayersUse> players, listed;
    int tab = 0, chosen = 0;
    REFLECTED
};
