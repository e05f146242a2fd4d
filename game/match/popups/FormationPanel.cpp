/*
 * Lets the user change formation during play. One item per formation is built on creation and
 * kept; the tabs only show or hide them. A click previews a formation on the pitch and holds it in
 * _formation, and nothing reaches the match deck until UpdateFormation saves it.
 */
#include "match/popups/FormationPanel.h"

#include "data/tables/FormationConfig.h"
#include "gameplan/lists/ListFormation.h"
#include "match/live/SituationsManager.h"
#include "match/plan/PitchMatch.h"
#include "match/popups/PopupMatchController.h"
#include "match/rules/MatchDeck.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/HomeAsset.h"
#include "state/session/LocalCachingMatch.h"
#include "ui/lists/ScrollView.h"

COMPONENT(FormationPanel, Component, FIELDS(pitch, objRootFormation, pbItem, btnSave, tabs, list) HANDLERS(UpdateFormation, ClickFilter))

void FormationPanel::OnCreate() {
    // The index is the formation's number everywhere: in the names, levels and images, and in what
    // is saved. The tables must therefore keep the same order.
    for (std::size_t i = 0; i < FormationConfig::names.size(); i++) {
        const int formation = static_cast<int>(i);
        const auto item = pbItem.Make<PlanItem>(objRootFormation.Get());
        item->SetData(formation, std::string(FormationConfig::names[i]), HomeAsset::formationImages.at(formation),
                      FormationConfig::levels[i]);
        item->Find<Button>()->onClick.Add(*this, [this, formation] { Click(formation); });
        _listFormations.push_back(item);
    }
    // The tabs come when none of them would be empty; those with three at the back open last.
    tabs->SetActive(
        std::ranges::any_of(_listFormations, [](const auto& item) { return !item->IsLocked() && ListFormation::IsInTab(item->index, 3); }));
    Filter(0);
}

void FormationPanel::ClickFilter(int tab) {
    SoundMaster::SoundClick();
    Filter(tab);
}

void FormationPanel::Filter(int tab) {
    // Locked formations are hidden in every tab, though their items exist.
    for (const auto& item : _listFormations) item->object().SetActive(!item->IsLocked() && ListFormation::IsInTab(item->index, tab));
    list->SetPosition(1);
}

// Each showing starts again from the formation in play, which drops a choice that was never saved.
void FormationPanel::OnEnable() { Show(LocalCachingMatch::formationPicked); }

void FormationPanel::Click(int formation) {
    SoundMaster::SoundClick();
    Show(formation);
}

void FormationPanel::Show(int formation) {
    _formation = formation;
    pitch->FillPlayerFormation(formation);
    for (const auto& item : _listFormations) item->Mark(formation, LocalCachingMatch::formationPicked);
    // Saving is offered only when the choice differs from the formation in play.
    btnSave->SetResponsive(formation != LocalCachingMatch::formationPicked);
}

void FormationPanel::UpdateFormation() {
    // Must be read before saving, or the comparison below could no longer tell the old formation
    // from the new one.
    const int before = LocalCachingMatch::formationPicked;
    IDeckMatchSaveLoadImpl::SaveFormationDeckData(_formation);
    // Closing also ends the deck's open changes and resumes the clock, so the save has to come
    // before it.
    PopupMatchController::Instance->ClosePopup();
    if (before != _formation) SituationsManager::Instance->ActiveSwapFormation(before, _formation);
}
