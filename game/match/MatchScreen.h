// The screen of one match. It shows its four pages one after another: game plan, presentation, live match, result.
//
// Whoever shows it has saved the user's side as the match deck and filled the match cache.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "state/clock/ClockEvents.h"

class EndMatchScreen;
class Text;
class TutorialController;

class MatchScreen : public BaseScreen {
public:
    static inline Ref<MatchScreen> Instance;
    bool quitToHome = false;  // instead of the screen that the match came from

    void ShowScreen();        // the next page; after the last one it leaves
    void Ready();             // the game plan's main button
    void LeaveOutGamePlan();  // before the first page is shown
    void FullTime(const std::string& time);

    void CheckQuitGame();
    void QuitGame();
    void DirectScreen(int i);  // leaves for 0 the squad, 1 the game plan, else the market

    // Moments that the first match has something to say about.
    enum class Lesson { KickOff, Strategy, HalfTime, SecondHalf, Substitution, Swapped };
    void Teach(Lesson lesson);
    bool IsTeaching() const;  // the first match has more to say
    void TurnOnTutorialMatch();
    void TurnOffTutorialMatch();
    void TurnOffTutorialMatchAndSaveTutorial();

private:
    static constexpr int NumOfPage = 4;
    void OnCreate() override;
    void OnStart() override { ShowScreen(); }
    void OnDestroy() override { RestoreSound(); }
    bool Leave();
    void RestoreSound();
    static void SetDataNewLeague();

    Ref<Object> gamePlan, startMatch, inMatch;
    Ref<EndMatchScreen> endMatch;
    Ref<Object> objCheckQuitGame;
    Ref<TutorialController> tutorialReady, tutorialMatch;
    const HeldDay day;
    int _currentScreen = 0;
    std::optional<std::pair<float, float>> volumes;  // the user's, of music and sound
    bool hasLeft = false;
    REFLECTED
};
