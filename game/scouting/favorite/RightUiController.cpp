/*
 * Shows the candidates as cards and remembers which position and which card are chosen. InitUi
 * takes a new list, resets the position and has the bar rebuilt; a tap on the bar comes back
 * through onTap to OnSelectPosition, which marks the button and shows the cards afresh. Each
 * refill by ShowCards forgets the chosen card.
 */
#include "scouting/favorite/RightUiController.h"

#include "data/lineup/ERole.h"
#include "scouting/favorite/Candidates.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(TopUiPosition, Component, FIELDS(item))
COMPONENT(RightUiController, Component, FIELDS(topUiPosition, listCard, nobody) HANDLERS(SetUiOnClick))

void TopUiPosition::OnCreate() {
    // The loop index is the ERole value, so listItems can be read by position later, however the
    // buttons are moved on screen.
    for (int position = 0; position < std::ssize(RoleNames); position++) {
        const auto button = listItems.emplace_back(item.Make<Button>(&object()));
        button->object().name = "position" + std::string(RoleName(position));
        button->Label()->SetText(std::string(RoleName(position)));
        button->onClick.Add(*this, [this, position] { onTap.Raise(position); });
    }
}

void TopUiPosition::SetUi(const PlayerPool& players) {
    for (int position = 0, place = 0; const auto& button : listItems) {
        button->SetResponsive(std::ranges::count(players, RoleName(position++), &PlayersUse::POSITION) > 0);
        // place counts just the buttons with players. If positions 2 and 5 alone have some, they
        // go to places 0 and 1, and the others follow at the end.
        if (button->IsResponsive())
            button->object().SetIndex(place++);
        else
            button->object().MoveToLast();
    }
    OnSelectPosition(-1);
}

void TopUiPosition::OnSelectPosition(int position) {
    for (int each = 0; const auto& button : listItems)
        button->SetLook(each++ == position ? "wishChoiceChosen" : button->IsResponsive() ? "wishChoice" : "wishChoiceOff");
}

void RightUiController::OnCreate() {
    topUiPosition->onTap.Add(*this, [this](int position) { OnSelectPosition(position); });
}

void RightUiController::InitUi(PlayerPool list) {
    players = std::move(list);
    _currentPos = -1;
    topUiPosition->SetUi(players);
    ShowCards();
}

void RightUiController::OnSelectPosition(int position) {
    SoundMaster::SoundClick();
    _currentPos = position == _currentPos ? -1 : position;
    topUiPosition->OnSelectPosition(_currentPos);
    ShowCards();
}

void RightUiController::ShowCards() {
    const PlayerPool shown = _currentPos < 0 ? players : Candidates::At(players, _currentPos);
    // A chosen card may not be among the new ones, so the choice is cleared with every refill.
    idSelected = -1;
    nobody->SetActive(shown.empty());
    listCard->Clear();
    listCard->fill = [shown](PlayerCardSquadlistScript& card, int i) { card.SetCardInfo(shown.at(i)); };
    listCard->Show(static_cast<int>(shown.size()));
    listCard->ScrollToTop();
}

void RightUiController::SetUiOnClick(Ref<PlayerCardSquadlistScript> card) {
    SoundMaster::SoundClick();
    // The old mark goes first, so tapping the chosen card again leaves it marked.
    if (const auto before = listCard->CardOf(idSelected)) before->SetNotClick();
    idSelected = card->_Footballer().ID;
    card->SetClick();
}
