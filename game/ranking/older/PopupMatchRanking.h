// The ladder's three matches of the day.
#pragma once
#include "state/session/DeckRecords.h"
#include "ui/Image.h"
#include "ui/Text.h"

class RankingMatchItem : public Component {
public:
    void SetData1(const DeckDataRanking& opponent);
    void Click();              // to the pre-match screen, unless it has been played
    static void BackToHome();  // closes the screen that lies over the ladder

private:
    int Result() const;
    int indexMatch = 0;
    DeckDataRanking _deckDataRanking;
    Ref<Text> tmpTeamName, tmpCollectiveStrength;
    Ref<Image> imgTeam;
    Ref<Object> objPlay, objWin, objLose, objDraw;
    REFLECTED
};

class PopupMatchRanking : public Component {
public:
    static int MatchesLeft();

private:
    void OnEnable() override { LoadData(); }
    void LoadData();
    std::vector<Ref<RankingMatchItem>> listRanking;
    Ref<Text> txtYourElo, txtMatchRemaining;
    Ref<Object> noOpponents;
    REFLECTED
};
