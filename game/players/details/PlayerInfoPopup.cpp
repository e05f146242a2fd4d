/*
 * Fills one popup with a player's card, biography, tactical values, position ratings, attributes
 * and team role. Two paths lead in: ShowSquadCard for a footballer of the squad, and
 * SetDataFootballer6 for a catalogue row, which is first converted to a Footballer. Both call
 * Begin before they fill the remaining panels, because it works out _playerTactical, whose
 * TacticalValue the attribute overview needs, and puts the buttons in their starting state.
 * _currentFootballer keeps the place in the squad list for browsing, and _currentFb the footballer
 * for training.
 */
#include "players/details/PlayerInfoPopup.h"

#include "base/Numbers.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(PlayerInfoPopup, Component,
          FIELDS(cardPlayerMain, playerInformationPanel, playerTacticalPanel, playerPositionAttributePanel, teamRolePanel,
                 attributeOverviewPanel, tmpBuy, btnBuy, btnCompare, onlyInSquadList) OPTIONAL(dotTraining, onBuy, onClose, onCompare)
              HANDLERS(Down, Up, Close, ClickBack, ClickBack2, ClickExit, FadeOut, BackToHome, GoToTraining, ClickBuy, OpenPopupCompare))

void PlayerInfoPopup::ShowReward(int player) {
    SoundMaster::SoundClick();
    const auto popup = Overlay::Get<PlayerInfoPopup>("players/details/PlayerInfoPopup");
    popup->object().SetActive(true);
    popup->SetDataFootballer6(player);
}

// The part both paths share. It closes a comparison left from the player before and resets what
// depends on the host, so a copy that is filled again carries nothing over.
void PlayerInfoPopup::Begin(const Footballer& footballer, const AbilityUse& skills, bool isSquadList) {
    attributeOverviewPanel->CloseCompare();
    _currentFb = footballer;
    _playerTactical = PlayerInfoLogic::CalculatorTactical(skills);
    playerInformationPanel->LoadInformation(footballer, skills.STAMINA);
    playerTacticalPanel->LoadInformation(_playerTactical);
    for (const auto& part : onlyInSquadList) part->SetActive(isSquadList);
    // Hidden for everyone; SetDataFootballer3 turns it on again afterwards.
    btnBuy->SetActive(false);
    // Without a handler for onCompare the button would do nothing, so it stays hidden.
    btnCompare->SetActive(!onCompare.IsEmpty());
}

void PlayerInfoPopup::ShowSquadCard(const Footballer& footballer, int ind, bool isSquadList) {
    Begin(footballer, AbilityRepository::GetAbilityInDbByIndex(footballer.ID).value(), isSquadList);
    cardPlayerMain->SetCardInfo(footballer, ind, false);
    playerPositionAttributePanel->LoadInformation(footballer);
    attributeOverviewPanel->LoadInformation(footballer, _playerTactical.TacticalValue);
    teamRolePanel->LoadInformation(footballer);
}

void PlayerInfoPopup::SetDataFootballer(int ind, bool activeDot) {
    ShowSquadCard(SquadListScreen::Instance->listFootballer.at(ind), ind, true);
    // Browse counts from this place, so it has to follow each change of player in the list.
    _currentFootballer = ind;
    if (dotTraining) dotTraining->SetActive(activeDot);
}

void PlayerInfoPopup::SetDataFootballer4(int ind) { ShowSquadCard(FootballerRepository::GetFootballerInDbByID(ind).value(), ind, false); }

void PlayerInfoPopup::SetDataFootballer3(int ind, const std::string& price) {
    // This has to come first, since Begin hides the buy button that is shown below.
    SetDataFootballer6(ind);
    tmpBuy->SetText(price);
    btnBuy->SetActive(true);
}

// As shipped, for a copy in the squad may be trained, and one gets another.
void PlayerInfoPopup::SetDataFootballer6(int ind) {
    const PlayersUse row = PlayerRepository::GetPlayerWithID(ind).value();
    const Footballer footballer = FootballerAdapter::ConvertToFootballer(row);
    Begin(footballer, AbilityRepository::GetAbilityInFromAbility(ind).value());
    cardPlayerMain->SetCardInfo2NotOwn(footballer, ind, row, false);
    playerPositionAttributePanel->LoadInformation2(footballer);
    attributeOverviewPanel->LoadInformation2(footballer, _playerTactical.TacticalValue);
    teamRolePanel->LoadInformation(row.TEAMROLEID, row);
}

void PlayerInfoPopup::Browse(int step) {
    SoundMaster::SoundClick(UiSound::Tab);
    const int count = static_cast<int>(SquadListScreen::Instance->listFootballer.size());
    // Adding count keeps the sum from going below zero and lets the list wrap round. With 20
    // players, a step of -1 from place 0 gives 19, and a step of 1 from place 19 gives 40, which
    // is place 0 again. The training dot goes off while browsing.
    SetDataFootballer(Remainder(_currentFootballer + step + count, count), false);
}
void PlayerInfoPopup::Down() { Browse(-1); }
void PlayerInfoPopup::Up() { Browse(1); }

// With a handler set, neither the sound nor the hiding happens here; both are left to the host.
void PlayerInfoPopup::Close() { onClose.IsEmpty() ? ClickBack2() : onClose.Raise(); }

void PlayerInfoPopup::ClickBack() {
    SoundMaster::SoundClick(UiSound::Back);
    // Hides the squad list's own copy, whichever copy received the click; ClickBack2 hides the one
    // it is called on.
    FadeOut(SquadListScreen::Instance->playerInfoPopup);
}
void PlayerInfoPopup::ClickBack2() {
    SoundMaster::SoundClick(UiSound::Back);
    FadeOut(object());
}

void PlayerInfoPopup::FadeOut(Ref<Object> popup) { popup->SetActive(false); }  // its frame does the fading

void PlayerInfoPopup::ClickExit() {
    SoundMaster::SoundClick(UiSound::Back);
    object().SetActive(false);
}

void PlayerInfoPopup::BackToHome() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideCurrent();
}

void PlayerInfoPopup::OpenPopupCompare() {
    // Both panels are published before the event is raised, so that its handler finds the ones of
    // this copy.
    PlayerInformationSquadPanel::Instance = playerInformationPanel;
    AttributeOverviewPanel::Instance = attributeOverviewPanel;
    onCompare.Raise();
}

void PlayerInfoPopup::GoToTraining() {
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("TrainingScreen", _currentFb);
}
