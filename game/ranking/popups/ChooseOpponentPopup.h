// The three opponents. A kick-off first fetches the line-up; until that is here and fit to play nothing is spent.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "scene/Routine.h"
#include "ui/Text.h"

class ChooseOpponentPopup : public Component {
public:
    void OnOpenPopup(std::vector<DataUser> listDataUser, int countReset);

private:
    void OnResetPopup();
    void OnClickKickOffButton(int indexButton);
    Routine DownloadDataOpponent(std::string userIdOpponent);

    std::vector<Ref<class UserDataElement>> listUserSelected;
    Ref<Object> loadingObject, hideResetButton, objectNobody;
    Ref<Text> ticketText, resetsLeftText;
    Ref<class PriceTag> costCash;
    std::vector<DataUser> listDataUsers;
    Routine download;
    REFLECTED
};
