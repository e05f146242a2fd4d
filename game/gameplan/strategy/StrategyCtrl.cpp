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
    std::vector<int> strategy = PlanHost::Of(*this).GetStrategy();
    strategy.resize(StrategyConfig::axes.size());
    for (int& option : strategy) option = option != 0;
    return strategy;
}

void StrategyCtrl::CLickButtonStrategy(int axis) {
    SoundMaster::SoundClick();
    if (axis != _itemStartegy) ShowAxis(axis);
}

void StrategyCtrl::ShowAxis(int axis) {
    _itemStartegy = axis;
    _itemSelected = Saved().at(axis);
    Show();
}

void StrategyCtrl::ClickButtonSelect(int option) {
    SoundMaster::SoundClick();
    _itemSelected = option;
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
        const std::string picture = StrategyConfig::PictureOf(static_cast<int>(a), a == shown ? _itemSelected : saved[a], a != shown);
        listButtonStrategy.at(a)->SetDataButton(StrategyConfig::axes[a].name, picture, Texts::Format("Lv {0}", levels[2 * a + 1]));
        listButtonStrategy[a]->SetChosen(a == shown);
    }
    for (std::size_t o = 0; o < 2; o++) {
        const int option = static_cast<int>(o);
        listButtonSelect.at(o)->SetDataButton(StrategyConfig::axes[shown].options[o], StrategyConfig::PictureOf(_itemStartegy, option),
                                              std::to_string(values[2 * shown + o]));
        listButtonSelect[o]->SetChosen(option == _itemSelected);
        listButtonSelect[o]->ActiveSelectArrow(option == saved[shown]);
        listButtonSelect[o]->ShowFit(TeamStyles::Suits(PlanHost::Of(*this).GetTactic(), 2 * shown + o));
    }
    txtNameStrategy->SetKey(StrategyConfig::axes[shown].name);
    txtLevelCurrent->SetText(std::to_string(levels[2 * shown + 1]) + "/10");
    SetDoneLook(*btnConfirm, _itemSelected != saved[shown]);
}

void StrategyCtrl::ClickConfirm() {
    SoundMaster::SoundClick();
    PlanHost& host = PlanHost::Of(*this);
    std::vector<int> strategy = Saved();
    strategy.at(_itemStartegy) = _itemSelected;
    host.SaveStrategy(strategy);
    host.ShowNotice(Texts::Format("{0} changed", txtNameStrategy->GetText()));
    Show();
}
