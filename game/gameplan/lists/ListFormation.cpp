/*
 * Lets the user browse formations, try them and save one. OnCreate makes the items in table order,
 * so select[i] is formation i, and each opening starts from the saved formation. `formation` holds
 * the one on show: Click previews it through the host and refreshes the panel, and only
 * UpdateFormation saves it. The host remains the source of what is saved, and the marks and the
 * button's look come from comparing the two.
 */
#include "gameplan/lists/ListFormation.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/lists/PlanHost.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/HomeAsset.h"
#include "strength/TeamStyles.h"

COMPONENT(ListFormation, Component,
          FIELDS(list, container, pbItem, tabs, txtFormationl, txtValuePower, txtLvLock, listTxtBonus, Done)
              HANDLERS(Click, ClickFilter, UpdateFormation))

void ListFormation::OnCreate() {
    for (std::size_t i = 0; i < FormationConfig::names.size(); i++) {
        const int index = static_cast<int>(i);
        select.push_back(pbItem.Make<PlanItem>(container.Get()));
        select[i]->SetData(index, std::string(FormationConfig::names[i]), HomeAsset::formationImages.at(index), FormationConfig::levels[i]);
    }
}

void ListFormation::OnEnable() {
    Filter(0);
    SetFormation(PlanHost::Of(*this).GetFormation());
    // Filter sets the list's position itself, so the scroll to the shown item must come after it.
    list->ScrollTo(Shown().object());
}

void ListFormation::ClickFilter(int tab) {
    SoundMaster::SoundClick();
    Filter(tab);
}

bool ListFormation::IsInTab(int formation, int tab) {
    // The tab is the index into this text: 1 keeps the names that begin with 4, 2 those with 5 and
    // 3 those with 3. The blank only fills the place of tab 0, which lets everything through.
    constexpr std::string_view defenders = " 453";
    return tab == 0 || FormationConfig::names.at(formation)[0] == defenders.at(tab);
}

void ListFormation::Filter(int tab) {
    tabs->Select(tab);
    for (const auto& item : select) item->object().SetActive(IsInTab(item->index, tab));
    list->SetPosition(1);
}

void ListFormation::Click(Ref<PlanItem> item) {
    SoundMaster::SoundClick();
    // A second tap on the shown formation ends here, so the host isn't asked for the same preview
    // again.
    if (item->index == formation) return;
    PlanHost::Of(*this).Preview(item->index);
    SetFormation(item->index);
}

void ListFormation::SetFormation(int i) {
    const PlanHost& host = PlanHost::Of(*this);
    const int saved = host.GetFormation();
    formation = i;
    for (const auto& item : select) item->Mark(formation, saved);
    txtFormationl->SetText(std::string(FormationConfig::names.at(i)));
    txtValuePower->SetText(N0(host.GetStrength(i)));
    txtLvLock->SetText(Shown().LockText());
    SetTextBonus(i);
    // The button looks active only for a formation that is both unlocked and different from the
    // saved one.
    SetDoneLook(*Done, i != saved && !Shown().IsLocked());
}

std::string ListFormation::BonusText(float multiplier) {
    // Rounding matters: 1.05f less 1 comes to slightly under 5 percent, and cutting it off would
    // give 4. No change counts as positive and reads as plus 0.
    const long percent = std::lround((multiplier - 1) * 100);
    return (percent < 0 ? "" : "+") + Percent(percent);
}

void ListFormation::SetTextBonus(int index) {
    const std::vector<float> bonus = TeamStyles::GetBonusFormation(index);
    for (std::size_t k = 0; k < listTxtBonus.size(); k++) {
        // The checked access fails if there are more texts than bonuses, so the plain indexing in
        // the next line stays in range.
        listTxtBonus[k]->SetText(BonusText(bonus.at(k)));
        listTxtBonus[k]->SetColor(bonus[k] < 1 ? Color{255, 81, 81} : bonus[k] > 1 ? Color{142, 255, 81} : Color());
    }
}

void ListFormation::UpdateFormation() {
    SoundMaster::SoundClick();
    PlanHost& host = PlanHost::Of(*this);
    // A locked formation can be previewed but not saved: the notice names the level needed and the
    // popup stays open.
    if (Shown().IsLocked()) return host.ShowNotice(Shown().LockText());
    if (formation != host.GetFormation()) {
        host.SaveFormation(formation);
        host.ShowNotice(Texts::Find("Successful change of formations"), 0.7);
    }
    host.ClosePopup();
}
