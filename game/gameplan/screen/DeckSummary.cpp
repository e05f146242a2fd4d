/*
 * Shows figures that were worked out elsewhere. Totals, averages and effects each have their own
 * method, so a caller can refresh one part alone, while the club's name is set once at creation.
 * The figures themselves aren't kept here.
 */
#include "gameplan/screen/DeckSummary.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "gameplan/PitchHomePanel.h"
#include "gameplan/TacticConfig.h"
#include "state/common/HomeAsset.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(DeckSummary, Component,
          FIELDS(txtNameClub, tmpTotalPower, tmpSpiritTeam, txtTypeTactical, txtValueTactical, imgSpirit, imgTactic, listTxt, listBar,
                 listTxtTeamRole, listImgTeamRole) HANDLERS(OpenPopup))

void DeckSummary::OnCreate() { txtNameClub->SetText(ProfilePreferences::GetTeamName()); }

void DeckSummary::ShowTotals(const TeamStrengthLogic::Totals& totals, int tacticIndex) {
    tmpTotalPower->SetText(N0(totals.strength));
    tmpSpiritTeam->SetText(totals.spirit);
    imgSpirit->SetPicture(HomeAsset::spTeamSpirit.at(PitchHomePanel::SpiritPicture(static_cast<float>(totals.spirit))));
    txtValueTactical->SetText(N0(totals.tactic));
    // For an index that has no tactic the old name and picture stay, though the value above is
    // already the new one.
    if (const auto* tactic = TacticConfig::Find(tacticIndex)) {
        txtTypeTactical->SetKey(std::string(tactic->name));
        imgTactic->SetPicture(TacticConfig::PictureOf(tacticIndex));
    }
}

void DeckSummary::ShowAverages(const std::array<int, 4>& averages) {
    for (std::size_t i = 0; i < averages.size(); i++) {
        listTxt.at(i)->SetText(averages[i]);
        // An average of 73 fills 0.73 of the bar. Without the cast, integer division would give 0
        // for everything below 100.
        listBar.at(i)->SetFill(static_cast<float>(averages[i]) / 100);
    }
}

void DeckSummary::ShowEffects(const std::array<DeckFigures::Effect, 3>& effects) {
    for (std::size_t i = 0; i < effects.size(); i++) {
        // An effect at level 0 is dimmed, not hidden, and still reads "Lv 0".
        listImgTeamRole.at(i)->SetOpacity(effects[i].level > 0 ? 1 : 0.35f);
        listTxtTeamRole.at(i)->SetText(Texts::Format("Lv {0}", effects[i].level));
    }
}
