#include "gameplan/screen/GamePlanTutorial.h"

#include "data/lineup/ERole.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanPanel.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(GamePlanTutorial, Component, FIELDS(firstTutorial, secondTutorial) HANDLERS(OnCompleteTutorial))

bool GamePlanTutorial::IsDue() {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    return steps.GamePlanStep_1 == 0 || steps.GamePlanStep_2 == 0;
}

void GamePlanTutorial::Begin() {
    constexpr int swapPart = 2;
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (steps.GamePlanStep_1 != 0) return secondTutorial->object().SetActive(steps.GamePlanStep_2 == 0);
    ChooseSwap();
    GamePlanPanel::Instance->onSwap.Add(*this, [this] {
        if (firstTutorial->IsActive() && firstTutorial->CurrentIndex() == swapPart) firstTutorial->Next();
    });
    firstTutorial->object().SetActive(true);
}

static bool IsCaptain(const PlayerFormation& player) {
    const DeckPlayers& roles = LocalCachingHome::ListRoleFootballer;
    return !roles.empty() && roles.front()->_id == player._id;
}

// The swap that does the team most good, or least harm; the keeper and the captain stay. The lesson finds its two cards by their names.
void GamePlanTutorial::ChooseSwap() {
    Pitch::Card sub, starter;
    int best = std::numeric_limits<int>::min();
    for (const auto& onBench : GamePlanPanel::Instance->Bench())
        for (const auto& onPitch : GamePlanPanel::Instance->pitch->Cards()) {
            const auto& seated = onPitch->_playerFormation;
            if (!seated || seated->roleInPitch == Roles::GK || IsCaptain(*seated)) continue;
            const int gain = LineUpLogic::RatingAt(onBench->_playerFormation->_id, seated->roleInPitch) - seated->_attribute;
            if (gain > best) std::tie(best, sub, starter) = std::tuple(gain, onBench, onPitch);
        }
    if (!sub) return;
    sub->object().name = "lessonSub";
    starter->object().name = "lessonStarter";
}

void GamePlanTutorial::OnCompleteTutorial() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    (steps.GamePlanStep_1 == 0 ? steps.GamePlanStep_1 : steps.GamePlanStep_2) = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}
