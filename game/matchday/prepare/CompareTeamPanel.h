// Both clubs side by side, each with its line-up.
#pragma once
#include "matchday/rules/MatchPreparation.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PitchHomePanel;

class CompareSide : public Component {
public:
    struct Facts {
        int clubId;
        std::string name, formation;
        int strength, spirit, conditionPlayers;
        std::string money;
    };
    void Show(const Facts& club);  // after its pitch was loaded
    Ref<PitchHomePanel> pitch;

private:
    void OnCreate() override;

    Ref<Object> facts;
    bool factsAtRight = false;
    Ref<Image> imgTeam;
    Ref<Text> tmpTeamName, tmpFormation, tmpCs, tmpSpirit, tmpCondition, tmpMoney;
    REFLECTED
};

class CompareTeamPanel : public Component {
public:
    // What the opponent's team roles bring is drawn anew each time.
    void SetCompareTeam(const MatchPreview& preview, int conditionLevel, const std::string& money);

private:
    Ref<CompareSide> leftTeam, rightTeam;
    REFLECTED
};
