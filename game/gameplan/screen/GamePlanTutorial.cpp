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
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (steps.GamePlanStep_1 != 0) return secondTutorial->object().SetActive(steps.GamePlanStep_2 == 0);
    ChooseSwap();
    GamePlanPanel::Instance->onSwap.Add(*this, [this] {
        if (IsOnSwap()) firstTutorial->Next();
    });
    firstTutorial->object().SetActive(true);
}

bool GamePlanTutorial::IsOnSwap() {
    constexpr int swapPart = 2;
    return firstTutorial->IsActive() && firstTutorial->CurrentIndex() == swapPart;
}

// The swap may be meant though another card was dragged, or this one let go beside its place. After three that weren't, the coach does it.
void GamePlanTutorial::OnUpdate() {
    constexpr float aDrag = 60, nearby = 200;
    constexpr int patience = 3;
    const auto between = [](Vec2 a, Vec2 b) { return std::hypot(a.x - b.x, a.y - b.y); };
    if (!sub || !starter || !IsOnSwap()) return;
    for (const Touch& touch : Touches::All()) {
        if (touch.phase != Touch::Phase::Ended || between(touch.position, touch.start) < aDrag) continue;
        const bool isMeant = between(touch.position, starter->rect().WorldPosition()) < nearby;
        if (!isMeant && ++failures < patience) continue;
        GamePlanPanel::Instance->Lift(*sub);
        return GamePlanPanel::Instance->LetGo(starter);
    }
}

static bool IsCaptain(const PlayerFormation& player) {
    const DeckPlayers& roles = LocalCachingHome::ListRoleFootballer;
    return !roles.empty() && roles.front()->_id == player._id;
}

// The swap that does the team most good, or least harm; the keeper and the captain stay. The lesson finds its two cards by their names.
void GamePlanTutorial::ChooseSwap() {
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
