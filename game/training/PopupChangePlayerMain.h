// The whole squad, to choose whom to train next.
#pragma once
#include "players/squad/ISquadList.h"
#include "scene/Component.h"

class PopupChangePlayerMain : public Component {
public:
    void LoadFirst();           // by rating, whatever was chosen last time
    void LoadData(int filter);  // in one of the orders of SquadSort

private:
    Ref<class CardList> list;
    Ref<class DropDownMenu> orders;
    std::unique_ptr<ISquadList> squadListImpl = std::make_unique<ISquadListImpl>();
    std::vector<Footballer> listFootballer;
    REFLECTED
};
