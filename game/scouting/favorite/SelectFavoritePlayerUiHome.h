// The three slots of the wishlist, on the Silver contract's ticket.
#pragma once
#include "ui/Text.h"

class PlayerCardSquadlistScript;

class ButtonOpenSelectPlayerPanel : public Component {
public:
    void SetUi();
    void OnClickButton();  // opens the picker, or tells how many draws are missing

private:
    void Save(int idPlayer, const char* noticeKey);

    int Type = 0;  // its slot
    Ref<Object> notValidConditionObject, emptyObject;
    Ref<Text> ticketRemainText;
    Ref<PlayerCardSquadlistScript> cardPlayerSelect;
    REFLECTED
};

class SelectFavoritePlayerUiHome : public Component {
public:
    void SetUi();

private:
    std::vector<Ref<ButtonOpenSelectPlayerPanel>> listButtons;
    REFLECTED
};
