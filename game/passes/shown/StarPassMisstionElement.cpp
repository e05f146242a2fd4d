/*
 * Turns a PassMission into a row of text, bar, reward and one of several buttons or marks. It
 * keeps a copy, since a click comes later and needs the mission's id or screen, which it hands to
 * the StarPassMissionHolder above it.
 */
#include "passes/shown/StarPassMisstionElement.h"

#include <algorithm>

#include "base/Numbers.h"
#include "base/Texts.h"
#include "passes/shown/StarPassMissionHolder.h"
#include "rewards/shown/ItemRank.h"
#include "shell/frames/CountBar.h"

COMPONENT(StarPassMisstionElement, Component,
          FIELDS(nameMissionText, progressBar, rewardExp, goToButton, claimButton, openMark, claimedMark) HANDLERS(ClickGoTo, ClickClaim))

void StarPassMisstionElement::SetUi(const PassMission& shown) {
    mission = shown;
    // A name with {1} takes progress and target: 7 of 5 is capped and gives 5 and 5. Any other
    // name has room for one number, the target.
    const bool namesProgress = mission.name.find("{1}") != std::string::npos;
    const auto progress = std::min(mission.progress, mission.target);  // the count goes on past the goal
    nameMissionText->SetText(Texts::Format(mission.name, N0(namesProgress ? progress : mission.target), N0(mission.target)));
    progressBar->Set(progress, mission.target);
    rewardExp->SetReward(RewardKind::PassExp, mission.exp, ItemRank::noRoute);
    rewardExp->SetReceived(mission.state == PassMission::Finished);
    // An open mission without a screen gets a mark in place of the button, so GoTo isn't asked for
    // an empty name.
    goToButton->SetActive(mission.state == PassMission::Open && !mission.screen.empty());
    openMark->SetActive(mission.state == PassMission::Open && mission.screen.empty());
    claimButton->SetActive(mission.state == PassMission::Ready);
    claimedMark->SetActive(mission.state == PassMission::Finished);
}

void StarPassMisstionElement::ClickGoTo() { object().FindAbove<StarPassMissionHolder>()->GoTo(mission.screen); }
void StarPassMisstionElement::ClickClaim() { object().FindAbove<StarPassMissionHolder>()->Claim(mission.id); }
