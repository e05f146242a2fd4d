// What the tactic page shows for an open slot: the choice of a tactic, or the one that is being trained.
#pragma once
#include "shell/frames/CountBar.h"
#include "ui/Layout.h"

class TacticalTrainingitem;

// The sheet of both: a tactic's levels and formations, and the ratings of the three lines.
class TacticSheet : public Component {
protected:
    void ShowTactic(int tactic);
    void CaculatorFWMFDF(bool byOwnRole);  // otherwise a player counts for the line that he stands in
    int idSLot = 0, idTactic = 0;

private:
    Ref<Text> txtNameTactic, txtBestFormation, txtlevelCurrent, txtlevelNext;
    std::vector<Ref<Object>> listNextLevel;  // hidden at the top
    std::vector<Ref<Text>> listTxt;          // attack, midfield, defence
    std::vector<Ref<CountBar>> listBar;
    REFLECTED
};

class PanelChooseTraining : public TacticSheet {
public:
    void Show(int slot, const std::array<int, 6>& listTactical);
    void SetDataTacticCLick(int tactic);
    void ClickTraining();
    void Training();

private:
    void OnDisable() override;

    std::vector<Ref<TacticalTrainingitem>> listItemTrainingTactics;
    Ref<Text> txtPeriodMatch;
    Ref<Object> objButtonTraining;
    REFLECTED
};

class PanelIsTraining : public TacticSheet {
public:
    void SetDataTacticIsTraining(int slot, const std::array<int, 6>& listTactical);
    void ClickUpgrade();
    void CLickStopTraining();
    void StopTraining();

private:
    void SetMatchProcess();

    Ref<TacticalTrainingitem> _tacticalTrainingitem;
    Ref<Object> objContainer, btnStopTraining;
    Template pip, pips, matchBar;
    Ref<Text> txtRemainMatch, nextLevelHint;
    Ref<class PriceTag> btnUpgrade;
    REFLECTED
};
