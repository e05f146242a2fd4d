/*
 * Lets the user pick one of two options for each of five strategies and saves them together
 * through the PlanHost. OnEnable copies the saved options into chosen, the two click handlers
 * change only that copy or the strategy in view, and Show redraws the panel from both.
 * ClickConfirm alone writes to the host, so choices made under several strategies stay pending
 * until then and are dropped when OnEnable runs again.
 */
#include "gameplan/strategy/StrategyCtrl.h"

#include "base/Texts.h"
#include "coach/CoachManagerDataManager.h"
#include "gameplan/lists/PlanHost.h"
#include "gameplan/lists/PlanItem.h"
#include "gameplan/strategy/StrategyConfig.h"
#include "shell/sound/SoundMaster.h"
#include "strength/TeamStyles.h"

COMPONENT(StrategyCtrl, Component,
          FIELDS(listButtonStrategy, listButtonSelect, txtNameStrategy, txtLevelCurrent, btnConfirm)
              HANDLERS(CLickButtonStrategy, ClickButtonSelect, ClickConfirm))

std::vector<int> StrategyCtrl::Saved() const {
    // Brings the host's list to exactly five values of 0 or 1: a shorter list is filled up with 0,
    // and a number other than 0 becomes 1. Show relies on this when it compares the list with
    // chosen and uses the options as indices.
    std::vector<int> strategy = PlanHost::Of(*this).GetStrategy();
    strategy.resize(StrategyConfig::axes.size());
    for (int& option : strategy) option = option != 0;
    return strategy;
}

void StrategyCtrl::OnEnable() {
    chosen = Saved();
    _itemStartegy = 0;
    Show();
}

void StrategyCtrl::CLickButtonStrategy(int axis) {
    SoundMaster::SoundClick();
    _itemStartegy = axis;
    Show();
}

void StrategyCtrl::ClickButtonSelect(int option) {
    SoundMaster::SoundClick();
    chosen.at(_itemStartegy) = option;
    Show();
}

void StrategyCtrl::Show() {
    const auto coach = CoachManagerDataManager::Instance;
    std::vector<int> values = coach->GetListStrategy(),
                     levels = coach->GetListLevelTactic(coach->MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType);
    values.resize(10);  // a coach without a style adds nothing
    levels.resize(10);
    const std::vector<int> saved = Saved();
    const auto shown = static_cast<std::size_t>(_itemStartegy);

    for (std::size_t a = 0; a < saved.size(); a++) {
        const std::string picture = StrategyConfig::PictureOf(static_cast<int>(a), chosen.at(a), a != shown);
        // The level of a strategy is read at its second node: strategy 2 takes levels[5].
        listButtonStrategy.at(a)->SetDataButton(StrategyConfig::axes[a].name, picture, Texts::Format("Lv {0}", levels[2 * a + 1]));
        listButtonStrategy[a]->SetChosen(a == shown);
    }
    for (std::size_t o = 0; o < 2; o++) {
        const int option = static_cast<int>(o);
        listButtonSelect.at(o)->SetDataButton(StrategyConfig::axes[shown].options[o], StrategyConfig::PictureOf(_itemStartegy, option),
                                              std::to_string(values[2 * shown + o]));
        listButtonSelect[o]->SetChosen(option == chosen[shown]);
        listButtonSelect[o]->ActiveSelectArrow(option == saved[shown]);
        listButtonSelect[o]->ShowFit(TeamStyles::Suits(PlanHost::Of(*this).GetTactic(), 2 * shown + o));
    }
    txtNameStrategy->SetKey(StrategyConfig::axes[shown].name);
    txtLevelCurrent->SetText(std::to_string(levels[2 * shown + 1]) + "/10");
    SetDoneLook(*btnConfirm, chosen != saved);
}

void StrategyCtrl::ClickConfirm() {
    SoundMaster::SoundClick();
    PlanHost& host = PlanHost::Of(*this);
    const std::vector<int> saved = Saved();
    const char* changed = StrategyConfig::axes.at(_itemStartegy).name;
    // Finds the name for the notice: the one strategy that differs, or "Strategy" as soon as a
    // second does. Without a difference the name of the strategy in view remains.
    for (std::size_t a = 0, changes = 0; a < saved.size(); a++)
        if (chosen[a] != saved[a]) changed = changes++ == 0 ? StrategyConfig::axes[a].name : "Strategy";
    host.SaveStrategy(chosen);
    host.ShowNotice(Texts::Format("{0} changed", Texts::Find(changed)));
    Show();
}
