/*
 * Lets the user pick players of the squad, shows the experience they would bring and sells them
 * after a confirmation. The picks gather in _footballerRelease, and adding, removing or cancelling
 * them ends in SetPriceRelease, which keeps the counter, the buttons and listPriceExp in step.
 * DoRelease sells the picks, closes the sale and opens the result. SetListSellPlayers has to run
 * at each opening, since it sets the limit and drops picks left from before.
 */
#include "players/sale/SellPlayerPanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "buildings/BuildingLogic.h"
#include "players/squad/PopupSquadListController.h"
#include "players/squad/SquadListScreen.h"
#include "players/squad/SquadSort.h"
#include "rewards/shown/RewardCells.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(SellPlayerPanel, Component,
          FIELDS(popupRelease, listReleaseContain, popupReleaseNoti, listSellPlayersContain, pbPlayers, tmpCurrent, tmpSelections,
                 tmpMaxSelections, listObjEXP, listObjEXPConfirm, listTxtPriceEXP, listTxtPriceEXPConfirm, soldFor, btnCancel, btnConfirm)
              HANDLERS(CancelReleaseFootballer, OpenRelease, CancelRelease, DoRelease, CLoseRelease, OpenReleaseNotification, CLoseNotifi))

void SellPlayerPanel::SetListSellPlayers() {
    _footballerRelease.clear();
    _listFb = SquadSort::Sorted(SquadListScreen::Instance->listFootballer, SquadSort::ByRating, {});
    const int count = static_cast<int>(_listFb.size());
    tmpCurrent->SetText(BuildingLogic::SquadCount(count));
    // The squad may not shrink below fewestPlayers. Were that 18 and mostAtOnce 10, then 20
    // players would allow 2 picks, 40 would allow 10, and 15 would allow 0, with which CanSelect
    // refuses at once.
    _selectionMax = std::clamp(count - SellLogic::fewestPlayers, 0, SellLogic::mostAtOnce);
    tmpMaxSelections->SetText("/" + std::to_string(_selectionMax));
    playerID = SquadSort::LineUpIds(LocalCachingHome::ListMainFootballer, LocalCachingHome::ListSubFootballer);
    SetPriceRelease();
    // The callback reads _listFb and playerID through the panel, so both are set before Show.
    listSellPlayersContain->fill = [this](PlayerCardSquadlistScript& card, int i) {
        const Footballer& player = _listFb.at(i);
        card.SetCardInfoSquadlist(player, SquadSort::IsIn(playerID, player.ID));
    };
    listSellPlayersContain->Show(count);
    listSellPlayersContain->ScrollToTop();
}

void SellPlayerPanel::PopupNotice(bool inLineUp) {
    Overlay::Notice(Texts::Find(inLineUp ? "You can't sell player in lineup" : "You can't select more footballer"));
}

// Appends without asking for the limit; CanSelect has to be asked before.
void SellPlayerPanel::AddFootballerRelease(const Footballer& fb) {
    _footballerRelease.push_back(fb);
    SetPriceRelease();
}

void SellPlayerPanel::RemoveFootballerRelease(const Footballer& fb) {
    // Matched by ID, so a player who was not picked changes nothing.
    std::erase_if(_footballerRelease, [&](const Footballer& player) { return player.ID == fb.ID; });
    SetPriceRelease();
}

void SellPlayerPanel::SetPriceRelease() {
    tmpSelections->SetText(Chosen());
    listPriceExp = SellLogic::GetExperience(_footballerRelease);
    for (const auto& button : {btnCancel, btnConfirm}) button->SetResponsive(Chosen() > 0);
    ShowExperience(listObjEXP, listTxtPriceEXP, "+", listPriceExp);
}

void SellPlayerPanel::ShowExperience(const std::vector<Ref<Object>>& rows, const std::vector<Ref<Text>>& labels, const char* sign,
                                     const SellLogic::Experience& experience) {
    // Rows and labels pair up with the groups by index and need an entry for each group, or at()
    // throws. A group with 0 hides its row; one with 250 reads "+250" in the list and "x250" in
    // the confirmation.
    for (std::size_t group = 0; group < experience.size(); group++) {
        rows.at(group)->SetActive(experience[group] > 0);
        labels.at(group)->SetText(sign + N0(experience[group]));
    }
}

void SellPlayerPanel::CancelReleaseFootballer() {
    SoundMaster::SoundClick();
    _footballerRelease.clear();
    for (const auto& card : listSellPlayersContain->Cards()) card->ResetRelease();
    SetPriceRelease();
}

void SellPlayerPanel::OpenRelease() {
    SoundMaster::SoundClick();
    popupRelease->SetActive(true);
    // Cards of an earlier confirmation go first, or they would pile up with the new ones.
    listReleaseContain->DestroyChildren();
    for (const Footballer& player : _footballerRelease)
        pbPlayers.Instantiate(listReleaseContain.Get())->FindBelow<PlayerCardSquadlistScript>()->SetCardInfo(player, false);
    ShowExperience(listObjEXPConfirm, listTxtPriceEXPConfirm, "x", listPriceExp);
}

void SellPlayerPanel::CancelRelease() {
    SoundMaster::SoundClick();
    popupRelease->SetActive(false);
}

void SellPlayerPanel::DoRelease() {
    // When the sale is refused the picks stay, and the list remains open under the notice.
    if (!SellLogic::Sell(_footballerRelease)) {  // the line-up changed meanwhile
        popupRelease->SetActive(false);
        return PopupNotice(true);
    }
    SoundMaster::SoundClick(UiSound::Reward);
    // Cleared directly and not through SetPriceRelease, which would set listPriceExp to that of an
    // empty selection before OpenReleaseNotification shows it.
    _footballerRelease.clear();
    Analytics::Get().Send("Squadlist_Use_Release");
    popupRelease->SetActive(false);
    PopupSquadListController::Instance->ClosePopup();
    SquadListScreen::Instance->LoadAfterBackAllScreen();
    OpenReleaseNotification();
}

void SellPlayerPanel::CLoseRelease() {
    SoundMaster::SoundClick();
    PopupSquadListController::Instance->ClosePopup();
}

// Leaves _footballerRelease alone; the next SetListSellPlayers empties it.
void SellPlayerPanel::DestroyAll() {
    listSellPlayersContain->Clear();
    for (const auto& button : {btnCancel, btnConfirm}) button->SetResponsive(false);
    for (const auto& row : listObjEXP) row->SetActive(false);
}

void SellPlayerPanel::OpenReleaseNotification() {
    SoundMaster::SoundClick();
    popupReleaseNoti->SetActive(true);
    // Relies on exactly four groups in this order; another count would not compile.
    const auto [gk, df, mf, fw] = listPriceExp;
    soldFor->Show({.gk = gk, .df = df, .mf = mf, .fw = fw});
}

void SellPlayerPanel::CLoseNotifi() {
    SoundMaster::SoundClick();
    popupReleaseNoti->SetActive(false);
}
