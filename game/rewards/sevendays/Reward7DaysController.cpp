/*
 * Runs the screen of the seven-day event: it chooses a point, shows it and claims it. A load, a
 * click and a successful claim all end up in Choose, which keeps the index in chosen and brings
 * the caption, the points, the panel and the button in line with it. OnClaim then claims that
 * index. The rules themselves are in SevenDaysLogic, which is asked for the state each time.
 */
#include "rewards/sevendays/Reward7DaysController.h"

#include "base/Texts.h"
#include "motion/Tween.h"
#include "rewards/sevendays/Reward7DayInitItem.h"
#include "rewards/sevendays/Reward7DaysInitButtonPoint.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Countdown.h"
#include "shell/widgets/Overlay.h"
#include "state/clock/CustomTimeManager.h"

COMPONENT(Reward7DaysController, BaseScreen,
          FIELDS(event, reward7DayInitItem, reward7DaysInitButtonPoint, claimButton, dayText, timeRemainText) HANDLERS(OnClaim))
COMPONENT(PlayerMoving7DaysEvent, Component, OPTIONAL(moveDistance, duration))

using State = SevenDaysLogic::State;

void Reward7DaysController::OnStart() {
    reward7DaysInitButtonPoint->onClickPoint.Add(*this, [this](int index) { OnClickPointEvent(index); });
    OnLoadReward();
}

bool Reward7DaysController::Reload() {
    OnLoadReward();
    return true;
}

void Reward7DaysController::OnLoadReward() {
    // Without a synchronised clock the event is hidden and nothing in it is filled; a later load
    // tries again.
    event->SetActive(CustomTimeManager::IsSynchronised());
    if (!event->IsActive()) return;
    timeRemainText->Start(SevenDaysLogic::InitDataEnds7Day());
    reward7DayInitItem->InitPoster();
    // A reward that is still waiting comes before the current day.
    const int index = SevenDaysLogic::Waiting().value_or(SevenDaysLogic::CurrentIndex());
    reward7DaysInitButtonPoint->InitRewardButtonByStepPoint(index);
    Choose(index);
    reward7DayInitItem->AnimFadeInShowUp();
}

void Reward7DaysController::OnClickPointEvent(int index) {
    SoundMaster::SoundClick();
    Choose(index);
    reward7DayInitItem->AnimFadeInShowUp();
}

void Reward7DaysController::Choose(int index) {
    chosen = index;
    dayText->SetText(Reard7DaysButtonElement::CaptionOf(index));
    reward7DaysInitButtonPoint->Choose(index);
    reward7DayInitItem->InitOnClickButton(index);
    SevenDaysLogic::StateOf(index) == State::Claimable ? claimButton->SwitchToYellow() : claimButton->SwitchToGray();
}

// The results are looked up with Texts::Find, so their wording has to match the keys there.
static std::string WhyNot(State state) {
    switch (state) {
        case State::NotYet:
            return "The day to receive the reward has not come yet";
        case State::Received:
            return "You have received your reward";
        case State::ConditionsUnmet:
            return "You need to clear condition first";
        default:
            return "You need to claim Day 7 first";
    }
}

void Reward7DaysController::OnClaim() {
    const auto reward = SevenDaysLogic::Claim(chosen);
    SoundMaster::SoundClick(reward ? UiSound::Select : UiSound::Back);
    // Claim refuses without giving a reason, so the state is asked for afterwards.
    if (!reward) return Overlay::Notice(Texts::Find(WhyNot(SevenDaysLogic::StateOf(chosen))));
    // chosen counts from 0: index 0 is sent as Login7Days_Day_1.
    Analytics::Get().Send("Login7Days_Day_" + std::to_string(chosen + 1));
    reward->Show();
    // Has to come before Choose, which may move chosen to another index.
    reward7DaysInitButtonPoint->NextStepReward(chosen);
    Choose(SevenDaysLogic::Waiting().value_or(chosen));  // the special reward may follow the seventh at once
}

void PlayerMoving7DaysEvent::OnStart() {
    // From y = 100 with a moveDistance of 20 it swings between 100 and 80.
    Tween::MoveY(*this, rect().Position().y - moveDistance, duration).Ease(Ease::InOutQuad).BackAndForth();
}
