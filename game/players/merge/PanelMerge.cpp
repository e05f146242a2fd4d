/*
 * Keeps the chosen tier and up to four chosen cards, and starts the merge. Clicks in the list
 * arrive through AddSlotMerge and RemoveSlotMerge, which update the selection, the card's mark and
 * the slots together, then let CheckConfirm set the buttons. Choosing a tier empties the selection
 * and reloads the list. A successful merge opens the popup of the new card, and closing that
 * reloads the tier.
 */
#include "players/merge/PanelMerge.h"

#include "players/cards/PlayerCardPitchHome.h"
#include "players/merge/MergeLogic.h"
#include "players/merge/PopupMergeController.h"
#include "services/Services.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(PanelMerge, Component,
          FIELDS(slotMerge, listCardRandom, btnClick, listTxt, listCardRandomPlayer, button, buttonCancel, fxMerge)
              HANDLERS(ClickTypeCombine, ClearSlot, ComfirmCombine))

void PanelMerge::ClickTypeCombine(int id) {
    SoundMaster::SoundClick(UiSound::Tab);
    ClearSlot();  // before the cards get other players
    // Tabs, texts and pictures count from 0, tiers from 1. Tier 2 selects tab 1 and has the list
    // drop cards rated below 70.
    btnClick->Select(id - 1);
    for (int i = 0; i < 3; i++) listTxt.at(i)->SetActive(i + 1 == id);
    type = id;
    for (const auto& card : listCardRandom) card->SetPicture(listCardRandomPlayer.at(static_cast<std::size_t>(id - 1)));
    MergeScreen::Instance->LoadData(id - 1);
}

bool PanelMerge::CheckFull() const { return listClickMerges.size() >= MergeLogic::cards; }

// The card goes into the first free slot, so slots and listClickMerges can differ in order: after
// choosing A, B and C, removing A and adding D, the list is B, C, D but the slots show D, B, C.
// The caller checks CheckFull beforehand.
void PanelMerge::AddSlotMerge(ClickMerge& card) {
    listClickMerges.push_back(card);
    card.SetClick(true);
    for (const auto& slot : slotMerge) {
        const auto shown = slot->Child(0);
        if (shown->IsActive()) continue;
        shown->SetActive(true);
        shown->Find<PlayerCardPitchHome>()->SetDataPlayer(card.GetFootballer());
        break;
    }
    CheckConfirm();
}

void PanelMerge::RemoveSlotMerge(ClickMerge& card) {
    std::erase(listClickMerges, Ref<ClickMerge>(card));
    card.SetClick(false);
    for (const auto& slot : slotMerge) {
        const auto shown = slot->Child(0);
        // The slot is found by the footballer's id because its position says nothing about the
        // order of choice. Hidden slots are skipped, since hiding one doesn't clear its card.
        if (shown->IsActive() && shown->Find<PlayerCardPitchHome>()->ShownId() == card.GetFootballer().ID) shown->SetActive(false);
    }
    CheckConfirm();
}

void PanelMerge::ClearSlot() {
    for (const auto& card : listClickMerges)
        if (card) card->SetClick(false);
    listClickMerges.clear();
    for (const auto& slot : slotMerge) slot->Child(0)->SetActive(false);
    CheckConfirm();
}

void PanelMerge::CheckConfirm() {
    button->SetResponsive(CheckFull());
    fxMerge->SetActive(CheckFull());
    buttonCancel->SetResponsive(!listClickMerges.empty());
}

std::vector<Footballer> PanelMerge::GetChosen() const {
    std::vector<Footballer> chosen;
    for (const auto& card : listClickMerges) chosen.push_back(card->GetFootballer());
    return chosen;
}

void PanelMerge::ComfirmCombine() {
    SoundMaster::SoundClick();
    // A successful merge empties the selection, so a second press ends here.
    if (!CheckFull()) return;
    const MergeLogic::Result result = MergeLogic::Merge(type, GetChosen());
    // A refusal leaves the selection as it was.
    if (result.refusal != MergeLogic::Refusal::None) return PopupMergeController::instance->Refuse(result.refusal);
    LocalCachingHome::CardDaily = result.playerId;
    PopupMergeController::instance->ReceiveCard(result.cardId);
    Analytics::Get().Send("Squadlist_Use_Combine");
    ClearSlot();
}
