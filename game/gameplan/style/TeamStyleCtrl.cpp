/*
 * Edits seven two-way instructions and the height of the defensive line on a copy, which is saved
 * on confirmation. OnEnable loads the host's style into both values and playStyle; the clicks
 * change values or the selected entry, and Show rebuilds the view from them. The selected entry is
 * also the index into values: 0 to 3 are the attack, 4 to 6 the defence, and 7 the line.
 */
#include "gameplan/style/TeamStyleCtrl.h"

#include "base/Texts.h"
#include "gameplan/lists/PlanHost.h"
#include "gameplan/lists/PlanItem.h"
#include "gameplan/style/PlayStyleConfig.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(TeamStyleCtrl, Component,
          FIELDS(title, txtFillter, txtContent, txtLine, tabs, btnConfirm, listFilter, listOption, listSelected, objOptions, objLine,
                 lineDefen, animator) HANDLERS(ClickAttackOrDefen, ClickFillter, Click, AddLine, RemoveLine, UpdateTeamStyle))

using Config = PlayStyleConfig;

void TeamStyleCtrl::OnEnable() {
    values = playStyle = PlanHost::Of(*this).GetPlayStyle();
    selectedFillter = 0;
    Show();
}

void TeamStyleCtrl::ClickAttackOrDefen(int defence) { ClickFillter(defence ? Config::firstOfDefence : 0); }

void TeamStyleCtrl::ClickFillter(int entry) {
    SoundMaster::SoundClick(UiSound::Drop);
    selectedFillter = entry;
    Show();
}

void TeamStyleCtrl::Click(int value) {
    SoundMaster::SoundClick(UiSound::Drop);
    values.at(selectedFillter) = value;
    Show();
}

void TeamStyleCtrl::MoveLine(int steps) {
    SoundMaster::SoundClick(UiSound::Select);
    // The clamp keeps the height from 0 to 10, so a further step at either end changes nothing.
    values.at(Config::line) = std::clamp(values.at(Config::line) + steps, 0, Config::highestLine);
    Show();
}

void TeamStyleCtrl::UpdateTeamStyle() {
    SoundMaster::SoundClick(UiSound::Reward);
    // Must come before Show, which compares the two lists to set the look of the confirm button.
    playStyle = values;
    PlanHost::Of(*this).SavePlayStyle(values);
    Show();
}

void TeamStyleCtrl::Show() {
    const bool isDefence = selectedFillter >= Config::firstOfDefence, isLine = selectedFillter == Config::line;
    title->SetKey(isDefence ? "Defensive Instructions" : "Attacking Instructions");
    tabs->Select(isDefence);
    for (int i = 0; const auto& tab : listFilter) {
        tab->object().SetActive((i >= Config::firstOfDefence) == isDefence);
        tab->SetLook(i++ == selectedFillter ? "planChoiceChosen" : "planChoice");
    }
    objOptions->SetActive(!isLine);
    animator->object().SetActive(!isLine);
    objLine->SetActive(isLine);
    lineDefen->SetActive(isLine);
    // The table of options ends at entry 6, so the line, entry 7, must not reach ShowOptions,
    // where at would throw.
    isLine ? ShowLine() : ShowOptions(static_cast<std::size_t>(selectedFillter));
    SetDoneLook(*btnConfirm, values != playStyle);
}

void TeamStyleCtrl::ShowOptions(std::size_t entry) {
    for (std::size_t side = 0; side < 2; side++) {
        const Config::Option& option = Config::options.at(entry)[side];
        // Tells whether a style holds the option of this side: -1 belongs to side 0, and any other
        // number, even 0, to side 1. So exactly one side matches.
        const auto isAt = [&](const std::vector<int>& style) { return (style.at(entry) == -1) == (side == 0); };
        listOption.at(side)->Label()->SetKey(option.name);
        listOption[side]->SetLook(isAt(values) ? "planChoiceChosen" : "planChoice");
        listSelected.at(side)->SetActive(isAt(playStyle));
        if (!isAt(values)) continue;
        txtFillter->SetKey(option.name);
        txtContent->SetKey(option.description);
        // Show runs after each click, so the trigger is skipped when the animator is already in
        // that state.
        if (animator->State() != option.trigger) animator->Trigger(option.trigger);
    }
}

void TeamStyleCtrl::ShowLine() {
    const int step = values.at(Config::line);
    txtLine->SetText(step);
    txtFillter->SetKey(step <= 3 ? "Deep line" : step <= 6 ? "Balanced line" : "High line");
    txtContent->SetKey("How far up the pitch the defenders stand.");
    // Height 0 lies at -240, 5 at -130 and 10 at -20.
    Tween::MoveX(lineDefen, -240 + 22 * static_cast<float>(step), 0.16).Ease(Ease::OutCubic);
}
