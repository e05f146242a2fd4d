/*
 * Leads one match through its pages and back out. OnCreate resets the match cache, loads the deck
 * and raises the volume; OnStart shows the first page, and each further call of ShowScreen turns
 * to the next. QuitGame and DirectScreen both pass through Leave, which lets only the first caller
 * on, restores the sound and hides the screen. The tutorial runs beside the pages and speaks only
 * until its first step is stored.
 */
#include "match/MatchScreen.h"

#include "base/ConstantMap.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/LeagueScreen.h"
#include "match/popups/PopupMatchController.h"
#include "match/rules/MatchDeck.h"
#include "matchday/EndMatchScreen.h"
#include "matchday/MatchKind.h"
#include "onboarding/overlay/TutorialController.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(MatchScreen, BaseScreen,
          FIELDS(gamePlan, startMatch, inMatch, endMatch, objCheckQuitGame, tutorialReady, tutorialMatch)
              HANDLERS(ShowScreen, Ready, CheckQuitGame, QuitGame, DirectScreen, TurnOffTutorialMatchAndSaveTutorial))

void MatchScreen::OnCreate() {
    // A match is played at full volume, unless the game is muted. It isn't stored, so no end of the game can keep it.
    if (const auto sound = SoundMaster::Instance) {
        // Kept before the loop overwrites the levels; RestoreSound hands them back.
        volumes = {sound->MusicValue, sound->SoundValue};
        // A level of 0.3 becomes 1, while 0 stays 0 and so keeps a muted game silent.
        for (float* level : {&sound->MusicValue, &sound->SoundValue}) *level = *level > 0 ? 1 : 0;
    }
    // Counts the pages from 1 once they show: 0 is before the first page, and Leave sets -1.
    LocalCachingMatch::InMatch = 0;
    LocalCachingMatch::IsHome = true;
    LocalCachingMatch::scoreMatch = {};
    MatchDeck::LoadDataPlayerMatch();
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // The hint on the game plan stays until both steps are done.
    tutorialReady->object().SetActive(!steps.MatchStep_1 || !steps.MatchStep_2);
    if (MatchSource::Played() == MatchKind::DailyLeague) SetDataNewLeague();
}

// A match of the daily league counts as played from here on, whatever happens.
void MatchScreen::SetDataNewLeague() {
    // Runs while the screen is created, before any page shows, so quitting on the game plan
    // doesn't take the match back.
    CheckNewDayLeague::KickOff(LocalCachingHome::IdLeagueMatch);
    if (LeagueScreen::instance) LeagueScreen::instance->SetIsKickOffAfterEndMatch();
}

void MatchScreen::ShowScreen() {
    if (hasLeft) return;
    // Four pages leave _currentScreen at 4, so the fifth call is the one that leaves.
    if (_currentScreen == NumOfPage) {
        QuitGame();
        // Must follow QuitGame, because Leave has just set -1; after the last page the cache ends
        // on 0.
        LocalCachingMatch::InMatch = 0;
        return;
    }
    // The page counts from 0 and InMatch from 1: the live match is page 2 with InMatch at 3.
    const int page = _currentScreen++;
    LocalCachingMatch::InMatch++;
    const std::array<Object*, NumOfPage> screenList{gamePlan.Get(), startMatch.Get(), inMatch.Get(), &endMatch->object()};
    for (int i = 0; i < NumOfPage; i++) screenList[i]->SetActive(i == page);
}

void MatchScreen::Ready() {
    SoundMaster::SoundClick();
    tutorialReady->object().SetActive(false);
    // The same button serves twice. Once the deck has started, the game plan is open as a popup
    // over the match and only has to close; before that, the button kicks off and turns the page.
    if (MatchDeck::HasStarted())
        PopupMatchController::Instance->ClosePopup();
    else {
        MatchDeck::KickOff();
        ShowScreen();
    }
}

void MatchScreen::LeaveOutGamePlan() {
    tutorialReady->object().SetActive(false);
    // Counts the game plan as shown, so the ShowScreen in OnStart opens page 1, the presentation.
    // Called after that, it would set the pages back.
    LocalCachingMatch::InMatch = _currentScreen = 1;
    MatchDeck::KickOff();
}

void MatchScreen::FullTime(const std::string& time) {
    // An open question about quitting would otherwise lie over the result.
    objCheckQuitGame->SetActive(false);
    TurnOffTutorialMatch();
    endMatch->OnFullTime(time);
}

void MatchScreen::CheckQuitGame() {
    SoundMaster::SoundClick();
    objCheckQuitGame->SetActive(true);
}

void MatchScreen::RestoreSound() {
    const auto sound = SoundMaster::Instance;
    // Leave and OnDestroy both come here. The first call empties volumes, so the second can't
    // overwrite a level that the user has changed since.
    if (!volumes || !sound) return;
    sound->SetMusic(volumes->first);
    sound->SetVolume(volumes->second);
    sound->checkMatch = true;
    volumes.reset();
}

// False if it is on its way out already.
bool MatchScreen::Leave() {
    // Sets the flag and reads its old value in one step, so a second tap can't hide the screen
    // underneath as well.
    if (std::exchange(hasLeft, true)) return false;
    SoundMaster::SoundClick();
    LocalCachingMatch::InMatch = -1;
    LocalCachingMatch::IsHome = true;
    RestoreSound();
    ScreenManager::Instance->HideCurrent();
    return true;
}

void MatchScreen::QuitGame() {
    if (!Leave()) return;
    if (quitToHome) return ScreenManager::Instance->HideAll();
    // Leave has already uncovered the screen that the match came from; it's reloaded to show the
    // result, except after a ranking match.
    if (MatchSource::Played() != MatchKind::Ranking) ScreenManager::Instance->ReloadScreen();
}

void MatchScreen::DirectScreen(int i) {
    if (!Leave()) return;
    // Leave hides only the match, so the screen it was started from has to go too before the new
    // one opens.
    for (const char* name : {"CampaignScreen", "ExhibitionScreen", "LeagueScreen", "CareerScreen", "RankingModeScreen"})
        if (ScreenManager::Instance->IsShowingScreen(name)) ScreenManager::Instance->Hide(name);
    ScreenManager::Instance->ShowScreen(i == 0 ? "SquadListScreen" : i == 1 ? "GamePlanScreen" : "TransferMarketScreen");
}

static bool IsFirstMatch() { return !TutorialPlayerPrefef::GetTutorialData().MatchStep_1; }

bool MatchScreen::IsTeaching() const { return tutorialMatch->IsActive(); }

void MatchScreen::Teach(Lesson lesson) {
    if (!IsFirstMatch()) return;
    // The part that each moment ends; the pauses between them are in the layout.
    constexpr ConstantMap<Lesson, int, 5> ends{
        {{{Lesson::Strategy, 1}, {Lesson::HalfTime, 4}, {Lesson::SecondHalf, 5}, {Lesson::Substitution, 6}, {Lesson::Swapped, 8}}}};
    TurnOnTutorialMatch();
    // Kick-off starts the lessons at part 0. The other moments each end a part: half-time, for
    // example, passes 4.
    if (lesson == Lesson::KickOff) return tutorialMatch->InitTutorialOnStart(0);
    tutorialMatch->OnNextStepTutorial(ends.at(lesson));
}

void MatchScreen::TurnOnTutorialMatch() {
    if (IsFirstMatch()) tutorialMatch->object().SetActive(true);
}

void MatchScreen::TurnOffTutorialMatch() { tutorialMatch->object().SetActive(false); }

void MatchScreen::TurnOffTutorialMatchAndSaveTutorial() {
    // Without the check, closing the tutorial in a later match would store the step again.
    if (IsFirstMatch()) ProfilePreferences::SetTutorialMatch(1);
    TurnOffTutorialMatch();
}
