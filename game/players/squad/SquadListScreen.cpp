/*
 * Shows the squad in two lists, cards and rows, of which one is visible at a time. Both draw from
 * listFootballer by index, so the vector is replaced before the lists are shown again. A refresh
 * notes the chosen ID, reads and sorts the squad, shows both lists and chooses the same player
 * again. The choice itself lives in PlayerCardSquadListPanel, and Choose is what moves it here.
 */
#include "players/squad/SquadListScreen.h"

#include "buildings/BuildingLogic.h"
#include "players/squad/PlayerCardSquadListPanel.h"
#include "players/squad/SquadSort.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/TutorialPlayerPrefef.h"

COMPONENT(SquadListScreen, BaseScreen,
          FIELDS(listCardType1, listCardType2, panelRightInforCardSquadlist, playerInfoPopup, imgBtnType, objType1, objType2, tutorial,
                 _squadListTopPanel, tmpNumOfPlayers, tabPosSquadlistType1)
              HANDLERS(LoadData, LoadAfterBackAllScreen, ClickType, Back, BackToHome, ActivePopup, DeActivePopup, OnCompletedTutorial))

void SquadListScreen::OnStart() {
    // Set before LoadData, whose Show needs the callbacks. They read the members at each call, so
    // a later refresh needs no new ones.
    for (const auto& list : {listCardType1, listCardType2})
        list->fill = [this](PlayerCardSquadlistScript& card, int i) {
            const Footballer& player = listFootballer.at(i);
            card.SetCardInfoSquadlist(player, i, SquadSort::IsIn(playerID, player.ID));
        };
    LoadData();
    CheckOpenTutorial();
}

// On the screens above it players may have come, gone or trained.
void SquadListScreen::OnUncovered() { LoadAgain(); }

void SquadListScreen::LoadData() {
    ShowType(false);
    _squadListTopPanel->LoadData();
    LoadAgain();
}

void SquadListScreen::GetListDataFootballer(int filter) {
    // Read before sorting, because LineUpFirst needs the IDs, and so does the mark on the cards.
    playerID = SquadSort::SavedLineUpIds();
    listFootballer = SquadSort::Sorted(squadListImpl->LoadMyFootballerTeam(), filter, playerID);
    tmpNumOfPlayers->SetText(BuildingLogic::SquadCount(std::ssize(listFootballer)));
}

void SquadListScreen::LoadData(int index) {
    order = index;
    const int chosen = ChosenId();
    GetListDataFootballer(index);
    const int count = static_cast<int>(listFootballer.size());
    listCardType1->Show(count, !_type);
    listCardType2->Show(count, _type);
    Choose(chosen);
}

void SquadListScreen::LoadAfterBackAllScreen() {
    // Noted before CLickTab, which itself chooses a card through ShowOnly and could replace the
    // player.
    const int chosen = ChosenId();
    tabPosSquadlistType1->CLickTab(0);
    listCardType1->ScrollToTop();
    ShowType(false);
    GetListDataFootballer(order);
    const int count = static_cast<int>(listFootballer.size());
    listCardType1->Show(count);
    listCardType2->Clear();
    listCardType2->Show(count, false);
    Choose(chosen);
}

void SquadListScreen::ShowType(bool type) {
    _type = type;
    objType1->SetActive(!type);
    objType2->SetActive(type);
    imgBtnType->SetPicture(type ? "glyph/grid" : "glyph/list");  // what a tap leads to
}

void SquadListScreen::ClickType() {
    SoundMaster::SoundClick();
    const int chosen = ChosenId();
    ShowType(!_type);
    if (_type) listCardType2->AddBatch();
    // When the other list has no card for him yet, the choice stays as it is; Choose would jump to
    // the first card.
    if (Shown().CardOf(chosen)) Choose(chosen);
    Touches::Swallow();  // a second tap would turn back
}

int SquadListScreen::ChosenId() {
    const auto& card = PlayerCardSquadListPanel::Instance->_CurrentPlayer();
    return card ? card->_Footballer().ID : 0;
}

void SquadListScreen::Choose(int footballerId) {
    const CardList& list = Shown();
    const auto isListed = [](const auto& card) { return card && card->object().IsActive(); };
    // A card hidden by the filter does not count. If a defender is chosen and the goalkeepers' tab
    // is opened, the first visible goalkeeper takes over; with no visible card the choice is
    // dropped, and the side panel keeps what it showed.
    auto card = list.CardOf(footballerId);
    if (!isListed(card)) {
        const auto cards = list.Cards();
        const auto first = std::ranges::find_if(cards, isListed);
        card = first == cards.end() ? nullptr : *first;
    }
    if (!card) return PlayerCardSquadListPanel::Instance->CloseCard();
    // Clears the marks before the new card sets its own, or two would look chosen.
    SetAllNotCLick();
    // A card with a damaged row shows less; whoever refreshes the list goes on.
    Guard("chosen card", [&] { PlayerCardSquadListPanel::Instance->SwapChoseCard(card); });
}

void SquadListScreen::ShowOnly(const CardList::Filter& filter) {
    for (const auto& list : {listCardType1, listCardType2}) list->SetFilter(filter);
    // The filter can judge only cards already made, so batches are added until one passes or all
    // are made. With 60 players in batches of 20 and the first goalkeeper in place 45, the loop
    // goes on to the third batch. An empty filter skips it.
    while (filter && Shown().Made() < Shown().Count() &&
           std::ranges::none_of(Shown().Cards(), [&](const auto& card) { return filter(*card); }))
        Shown().AddBatch();
    Choose(ChosenId());
}

void SquadListScreen::SetAllNotCLick() {
    for (const auto& card : Shown().Cards()) card->SetNotClick();
}

void SquadListScreen::Back() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideCurrent();
}

void SquadListScreen::CheckOpenTutorial() { tutorial->SetActive(TutorialPlayerPrefef::GetTutorialData().SquadlistStep_1 == 2); }

void SquadListScreen::OnCompletedTutorial() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // Step 2 is the one that shows the tutorial; at any other step nothing is saved, so a repeated
    // call does no harm.
    if (steps.SquadlistStep_1 != 2) return;
    steps.SquadlistStep_1 = 3;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    tutorial->SetActive(false);
}
