// The cards of a bracket.
#pragma once
#include "campaign/cups/ItemMatchExhibition.h"

class ClaimBox;
class CupRewardCells;

// Two ties of a round, and the one between their winners.
class ItemMatchPair : public Component {
public:
    void SetDataItemMatchPair(const MatchExhibition& match1, const MatchExhibition& match2);
    void CLickNextRound();

private:
    std::vector<Ref<ItemMatchExhibition>> listItemTeam;
    std::vector<Ref<Image>> listImgTeamMatchResult, listImgDecordFinal;
    std::vector<Ref<Text>> listTxtTeamMatchResult;
    Ref<Object> objTeam, objNoKick, btnNextMode;
    int round = 0;
    REFLECTED
};

// The semi-finals, the final, and the champion with his reward.
class ItemMatchPairFinal : public Component {
public:
    void SetDataItemMatchPair(int cup);
    void CLickClaimReward();

private:
    void SetReward();

    std::vector<Ref<ItemMatchExhibition>> listItemTeam;
    std::vector<Ref<Image>> listImgDecordFinal;
    Ref<Image> imgTeamMatchResult, imgCup;
    Ref<Text> txtTeamMatchResult;
    Ref<CupRewardCells> rewards;
    Ref<ClaimBox> claimBox;
    int mode = 0;
    REFLECTED
};
