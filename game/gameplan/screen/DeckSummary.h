// The box that sums a line-up up, on the game plan and in a match. It only shows.
#pragma once
#include "gameplan/deck/DeckFigures.h"
#include "strength/TeamStrengthLogic.h"
#include "ui/Image.h"
#include "ui/Text.h"

class DeckSummary : public Component {
public:
    void ShowTotals(const TeamStrengthLogic::Totals& totals, int tacticIndex);
    void ShowAverages(const std::array<int, 4>& averages);
    void ShowEffects(const std::array<DeckFigures::Effect, 3>& effects);

    Event<int> onEffect;  // one of the three was tapped
    void OpenPopup(int idx) { onEffect.Raise(idx); }

private:
    void OnCreate() override;
    Ref<Text> txtNameClub, tmpTotalPower, tmpSpiritTeam, txtTypeTactical, txtValueTactical;
    Ref<Image> imgSpirit, imgTactic;
    std::vector<Ref<Text>> listTxt, listTxtTeamRole;
    std::vector<Ref<Image>> listBar, listImgTeamRole;
    REFLECTED
};
