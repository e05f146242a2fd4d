#include "gameplan/screen/GamePlanTutorial.h"

#include "data/lineup/ERole.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/screen/GamePlanPanel.h"
#include "gameplan/screen/ReservePopupCtrler.h"
#include "onboarding/FirstRun.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "ui/Touch.h"

COMPONENT(GamePlanTutorial, Component, FIELDS(firstTutorial, secondTutorial) HANDLERS(OnCompleteTutorial, PassSwapIfDone))

bool GamePlanTutorial::IsDue() {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    return steps.GamePlanStep_1 == 0 || steps.GamePlanStep_2 == 0;
}

void GamePlanTutorial::Begin() {
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    if (steps.GamePlanStep_1 != 0) return secondTutorial->object().SetActive(steps.GamePlanStep_2 == 0);
    ChooseSwap();
    GamePlanPanel::Instance->onSwap.Add(*this, [this] {
        if (!firstTutorial->IsActive() || firstTutorial->CurrentIndex() != BringOn) return;
        GamePlanPanel::Instance->GiveRole(0, captain);  // as which he was signed
        firstTutorial->Next();
    });
    firstTutorial->object().SetActive(true);
}

// The captain comes on where he gains most, at his own position if the formation has it. The lesson finds the two cards by their names.
void GamePlanTutorial::ChooseSwap() {
    std::pair best{false, 0};
    for (const auto& reserve : IPitchFormationHandleImpl::GetReverses()) {
        if (!std::ranges::count(FirstRun::captains, reserve->_id)) continue;
        for (const auto& card : GamePlanPanel::Instance->pitch->Cards()) {
            const auto& seated = card->_playerFormation;
            if (!seated || seated->roleInPitch == Roles::GK) continue;
            const int gain = LineUpLogic::RatingAt(reserve->_id, seated->roleInPitch) - seated->_attribute;
            const std::pair choice{seated->roleInPitch == reserve->_role, gain};
            if (gain <= 0 || choice <= best) continue;
            best = choice;
            starter = card;
            captain = reserve->_id;
        }
    }
    if (starter) starter->object().name = "lessonStarter";
}

void GamePlanTutorial::PassSwapIfDone() {
    if (!captain) firstTutorial->InitTutorialOnStart(Done);
}

// The reserves close as soon as a card is lifted. Letting it go near the marked one is good enough; otherwise they open again, and after
// the third drag that led nowhere the coach brings the captain on.
void GamePlanTutorial::OnUpdate() {
    constexpr float nearby = 200;
    constexpr int patience = 3;
    const auto panel = GamePlanPanel::Instance;
    if (!firstTutorial->IsActive() || firstTutorial->CurrentIndex() != BringOn || panel->IsDragging()) return;
    const auto reserves = object().FindBelow<ReservePopupCtrler>();
    const auto card = reserves->CardOf(captain);
    if (reserves->IsActive()) {
        if (card) card->object().name = "lessonCaptain";
        return;
    }
    const Vec2 goal = starter->rect().WorldPosition();
    const bool isMeant = std::ranges::any_of(Touches::All(), [&](const Touch& touch) {
        return touch.phase == Touch::Phase::Ended && std::hypot(touch.position.x - goal.x, touch.position.y - goal.y) < nearby;
    });
    if (!card || (!isMeant && ++failures < patience)) return firstTutorial->InitTutorialOnStart(OpenReserves);
    panel->Lift(*card);
    panel->LetGo(starter);
}

void GamePlanTutorial::OnCompleteTutorial() {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    (steps.GamePlanStep_1 == 0 ? steps.GamePlanStep_1 : steps.GamePlanStep_2) = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}
