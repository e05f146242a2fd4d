// Shows collected rewards, one after another, over a screen. Whoever gives them credits them first; this only shows them.
// Reward::Show plays it over everything.
#pragma once
#include "scene/Routine.h"
#include "ui/Layout.h"

struct Reward;

class ClaimRewardAnimCtrl : public Component {
public:
    static Ref<ClaimRewardAnimCtrl> Shared();  // the one over everything
    // Both take the place of what is still being shown.
    void SetAnimReward(const Reward& reward, int pointMission = 0);  // the players come first
    // By kind, as RewardKinds::AnimationSlot numbers them.
    void SetAnimRewardByList(std::vector<int> listReward) { Play(std::move(listReward), {}); }
    void ResetReward() { object().DestroyChildren(); }
    bool IsPlaying() const { return object().ChildCount() > 0; }

private:
    void Play(std::vector<int> rewards, std::vector<int> players);
    Routine ShowAll(std::vector<int> rewards, std::vector<int> players);

    Template pbItemReward;
    REFLECTED
};
