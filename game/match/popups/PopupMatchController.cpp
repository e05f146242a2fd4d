/*
 * Opens and closes the match's popups and holds the clock meanwhile. _currentPopup is the single
 * record of what is open: opening sets it after pausing, and closing clears it before resuming.
 * The half-time popup stands apart from it, with its own methods.
 */
#include "match/popups/PopupMatchController.h"

#include "match/MatchScreen.h"
#include "match/live/MatchTimer.h"
#include "match/rules/MatchDeck.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupMatchController, Component, FIELDS(popups, objBreakTime) HANDLERS(OpenPopup, ClosePopup))

void PopupMatchController::OpenPopup(const std::string& name) {
    const auto popup = std::ranges::find_if(popups, [&](const Ref<Object>& candidate) { return candidate->name == name; });
    // The name is checked before the state of the match, so a misspelt one throws even when
    // nothing could open anyway.
    if (popup == popups.end()) throw std::invalid_argument("the match has no popup " + name);
    if (_currentPopup || objBreakTime->IsActive() || MatchTimer::Instance->Clock().GetPhase() >= MatchClock::Phase::FullTime) return;
    SoundMaster::SoundClick();
    MatchTimer::Instance->PauseMatch();
    _currentPopup = *popup;
    _currentPopup->SetActive(true);
    if (name == "PopupSubs") Analytics::Get().Send("InMatch_Substitues_Player");
    if (name == "PopupFormations") Analytics::Get().Send("InMatch_Change_Formation");
}

void PopupMatchController::ClosePopup() {
    SoundMaster::SoundClick();
    CloseAll();
}

void PopupMatchController::CloseAll() {
    if (!_currentPopup) return;
    // The record is cleared before the object is hidden, so code that runs on hiding already finds
    // no popup open.
    std::exchange(_currentPopup, nullptr)->SetActive(false);
    MatchDeck::EndChanges();  // as long as the game plan was open they could be taken back
    MatchTimer::Instance->ResumeMatch();
}

void PopupMatchController::OpenBreakTime() {
    // An open popup is closed first, which also ends its deck changes and resumes the clock.
    CloseAll();
    objBreakTime->SetActive(true);
    MatchScreen::Instance->Teach(MatchScreen::Lesson::HalfTime);
}

void PopupMatchController::NextToSecondHalf() { objBreakTime->SetActive(false); }
