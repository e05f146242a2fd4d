/*
 * Lists the tactics of TacticConfig and shows how the current starters fit them. A tap only
 * changes the panel and `tactic`; the host gets the choice when UpdateTacticsAndFormation confirms
 * it. The ratings of the three lines depend on the starters and not on the tactic, so they are
 * worked out once at each opening.
 */
#include "gameplan/lists/ListItemTactics.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/lists/PlanHost.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ListItemTactics, Component,
          FIELDS(container, pbItem, txtTypeTactic, txtValueTactic, txtBestFormation, txtLvLock, listTxt, listBar, Done)
              HANDLERS(CLic21, UpdateTacticsAndFormation))

void ListItemTactics::OnCreate() {
    for (const auto& row : TacticConfig::all) {
        select.push_back(pbItem.Make<PlanItem>(container.Get()));
        select.back()->SetData(row.index, Texts::Find(std::string(row.name)), Picture::Load(TacticConfig::PictureOf(row.index)), row.level);
    }
}

void ListItemTactics::OnEnable() {
    const int saved = PlanHost::Of(*this).GetTactic();
    // SetTactic dereferences the row it looks up, so a saved index that the table lacks is
    // replaced by 0 here.
    SetTactic(TacticConfig::Find(saved) ? saved : 0);
    CaculatorFWMFDF();
}

void ListItemTactics::CaculatorFWMFDF() {
    const std::array<float, 3> ratings = DeckFigures::LineRatings(PlanHost::Of(*this).GetStarters());
    for (std::size_t i = 0; i < ratings.size(); i++) {
        // The text drops the fraction and the bar keeps it: 78.6 reads 78 and fills 0.786 of the
        // bar.
        listTxt.at(i)->SetText(static_cast<int>(ratings[i]));
        listBar.at(i)->SetFill(ratings[i] / 100);
    }
}

void ListItemTactics::CLic21(Ref<PlanItem> item) {
    SoundMaster::SoundClick();
    SetTactic(item->index);
}

void ListItemTactics::SetTactic(int i) {
    const PlanHost& host = PlanHost::Of(*this);
    const int saved = host.GetTactic();
    tactic = i;
    for (const auto& item : select) {
        item->Mark(i, saved);
        // Each item is marked, but the lock text and the button follow the chosen one alone.
        if (item->index != i) continue;
        txtLvLock->SetText(item->LockText());
        SetDoneLook(*Done, i != saved);
        // The lock takes effect here, through the button; UpdateTacticsAndFormation doesn't test
        // it.
        Done->SetResponsive(!item->IsLocked());
    }
    const auto& row = *TacticConfig::Find(i);
    const auto& [first, second, third] = row.bestFormations;
    txtTypeTactic->SetKey(std::string(row.name));
    txtValueTactic->SetText(N0(host.GetTacticValue(i)));
    txtBestFormation->SetText(std::string(first) + "\n" + std::string(second) + "\n" + std::string(third));
}

void ListItemTactics::UpdateTacticsAndFormation() {
    SoundMaster::SoundClick();
    PlanHost& host = PlanHost::Of(*this);
    // Confirming the saved tactic again saves nothing and shows no notice; it just closes the
    // popup.
    if (tactic != host.GetTactic()) {
        host.SaveTactic(tactic);
        host.ShowNotice(Texts::Find("Successful change of tactics"), 1);
    }
    host.ClosePopup();
}
