// The user's ranked matches against those who are in his room now.
#pragma once
#include "ranking/rules/RoomTable.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

// One match, the user's side first.
class HistoryElement : public Component {
public:
    void SetUi(const DataResultMatch& match, const DataUser& user, const DataUser& opponent);

private:
    Ref<Text> resultText, nameUserText, nameOpponentText, scoreText, eloChangeText;
    Ref<Image> backgroundImage, userClubImage, opponentClubImage;
    Ref<Object> homeObject, awayObject;
    REFLECTED
};

class HistoryRankingModePopup : public Component {
public:
    void OnOpenPopup(const RoomTable& table);

private:
    Routine DownloadHistory();
    void SetUi();

    Ref<class LongList> listHistory;
    Ref<Object> loadingObject, objectNoMatches;
    RoomTable _listDataUser;
    HistoryRankingMode _historyRankingMode;
    REFLECTED
};
