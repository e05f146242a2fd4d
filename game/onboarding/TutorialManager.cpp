/*
 * Leads through the onboarding pages, each a level with an ordered list of steps. OnCreate numbers
 * the steps and then opens the page for the stored progress. From there OnUpdateStepTutorial does
 * the switching: it remembers the current level and step, shows that step alone and updates the
 * header. Moving between pages never writes the progress; that is left to FirstRun.
 */
#include "onboarding/TutorialManager.h"

#include "base/Texts.h"
#include "data/competitions/LeagueRepository.h"
#include "onboarding/FirstRun.h"
#include "onboarding/UpUiProgressTutorialElement.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/WebPage.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(TutorialStep, Component, OPTIONAL(StepUI, EventNextStep))
COMPONENT(TutorialLevel, Component, FIELDS(listTutorialSteps))
COMPONENT(TutorialManager, BaseScreen,
          FIELDS(listTutorialLevels, upUiProgressTutorialElements, introObject, afterIntroObject)
              HANDLERS(TriggerEventTutorial, OnUpdateStepTutorial, OnClickChooseStepTutorial, Back, OpenContract, SetTextUpInformation,
                       LoadDataStartGame, GoToPath, SendEventTutorial))

void TutorialManager::OnCreate() {
    // Numbering has to precede OnOpenTutorial, since showing a step copies its Level and Step into
    // the current position, which Back relies on.
    for (int level = 0; level < std::ssize(listTutorialLevels); level++) {
        int place = 0;
        for (const auto& step : StepsOf(level)) {
            step->Level = level;
            step->Step = place++;
        }
    }
    OnOpenTutorial();
}

const std::vector<Ref<TutorialStep>>& TutorialManager::StepsOf(int level) const { return listTutorialLevels.at(level)->listTutorialSteps; }

void TutorialManager::OnOpenTutorial() {
    // HasCaptain is 3 but the last page is 2, so the progress is capped there. At 2, the headers
    // of pages 0 and 1 are filled and page 2 opens at its first step.
    const int progress = std::min<int>(FirstRun::Reached(), FirstRun::HasClub);
    if (progress <= FirstRun::New) return;
    for (int done = 0; done < progress; done++) SetTextUpInformation(done);
    OnUpdateStepTutorial(StepsOf(progress).at(0));
}

// ---- From step to step.

void TutorialManager::TriggerEventTutorial(Ref<TutorialStep> tutorialStep) {
    // Keys must match the object names letter for letter, odd spellings included. A button that
    // isn't listed moves on without a report.
    static const std::map<std::string, std::string> funnel{{"ConitnueSelectNationButton", "Region"},
                                                           {"ContinueButton", "Language"},
                                                           {"ApplyButton", "Profile_Setting"},
                                                           {"btnSelect", "Create_Logo"}};
    SoundMaster::SoundClick();
    // The step's own listeners run before its page is shown, so what they store is there by then.
    tutorialStep->EventNextStep.Raise();
    OnUpdateStepTutorial(tutorialStep);
    if (const auto event = funnel.find(tutorialStep->object().name); event != funnel.end()) SendEventTutorial(event->second);
}

void TutorialManager::OnUpdateStepTutorial(Ref<TutorialStep> tutorialStep) {
    _indexLevel = tutorialStep->Level;
    _indexStep = tutorialStep->Step;
    for (int level = 0; level < std::ssize(listTutorialLevels); level++) {
        // StepUI is optional; a step without one still becomes the current position.
        for (const auto& step : StepsOf(level))
            if (step->StepUI) step->StepUI->SetActive(step.Get() == tutorialStep.Get());
        listTutorialLevels[level]->object().SetActive(level == _indexLevel);
    }
    ShowIntro(false);
    SetProgressUpUi(_indexLevel);
}

void TutorialManager::OnClickChooseStepTutorial(int index) {
    SoundMaster::SoundClick();
    // Only pages below the stored progress open, and at their last step: with progress 1, index 0
    // works and index 1 does nothing.
    if (FirstRun::Reached() > index) OnUpdateStepTutorial(StepsOf(index).back());
}

void TutorialManager::Back() {
    SoundMaster::SoundClick(UiSound::Back);
    // From level 1, step 0 this goes to the last step of level 0; from level 0, step 0 to the
    // intro.
    if (_indexStep > 0)
        OnUpdateStepTutorial(StepsOf(_indexLevel).at(_indexStep - 1));
    else if (_indexLevel > 0)
        OnUpdateStepTutorial(StepsOf(_indexLevel - 1).back());
    else
        ShowIntro(true);
}

void TutorialManager::ShowIntro(bool isShown) {
    introObject->SetActive(isShown);
    afterIntroObject->SetActive(!isShown);
}

void TutorialManager::OpenContract() {
    HideScreen();
    ShowScreen("ContractScreen");
}

// ---- The header.

void TutorialManager::SetTextUpInformation(int step) {
    // Page 0 is summed up by the manager's name and page 1 by the league's; other pages have no
    // text here.
    if (step == 0) upUiProgressTutorialElements.at(0)->SetUpInformation(ProfilePreferences::GetPlayerName());
    if (step != 1) return;
    // Without a row for the stored league the header keeps its text.
    if (const auto league = LeagueRepository::GetLeagueInDbById(ProfilePreferences::LoadLeagueIDPrefers()))
        upUiProgressTutorialElements.at(1)->SetUpInformation(Texts::Find(league->NAME));
}

void TutorialManager::SetProgressUpUi(int index) {
    // Every element is reset first, so that just one is left active.
    for (const auto& element : upUiProgressTutorialElements) element->SetDeativeState();
    upUiProgressTutorialElements.at(index)->SetAtiveState();
}

void TutorialManager::LoadDataStartGame() { FirstRun::SeedNewGame(); }
void TutorialManager::GoToPath(const std::string& page) { WebPage::Open(page); }
void TutorialManager::SendEventTutorial(const std::string& eventString) { Analytics::Get().Send(eventString); }
