// The user's club beside one of the leaderboard.
#pragma once
#include "ranking/leaderboard/LeaderBoardElementRanking.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ControlLeaderBoardElement;
class PitchHomePanel;
class PlayerCardPitchHome;

class CompareLeaderBoardElement : public Component {
public:
    void SetUi(const LeaderBoardElementRanking& club, bool isUser);

private:
    void SetInformationUi(const LeaderBoardElementRanking& club);
    void SetUiControl(bool isUser);
    void SetUiCompare(const LeaderBoardElementRanking& club);
    void SetUiStrongestPlayer(int idPlayer, int ovrPlayer, int typePlayer);

    Ref<Image> clubImage, nationImage;
    Ref<Text> nameUserText, timePlayText, rankText, csText, attackingText, defendingText, creativityText, staminaText;
    std::vector<Ref<ControlLeaderBoardElement>> listControlLeaderBoard;
    Ref<ControlLeaderBoardElement> lineAttackControlElement, nationControlElement;
    Ref<PitchHomePanel> pitchCompareLeaderBoard;
    Ref<PlayerCardPitchHome> playerCardPitchHome;
    REFLECTED
};

class CompareLeaderBoardPanel : public Component {
public:
    void SetUi(LeaderBoardElementRanking homeRanking, const LeaderBoardElementRanking& awayRanking);

private:
    Ref<CompareLeaderBoardElement> homeElement, awayElement;
    REFLECTED
};
