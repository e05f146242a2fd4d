#pragma once
#include "match/plan/PitchMatch.h"
#include "match/rules/Substitutions.h"
#include "ui/Button.h"

// Substitutions by drag and drop. They count once they are saved; each showing begins with the match deck.
class SubsPanel : public CardTable {
public:
    void SaveSwapSub();
    void Cancel();
    bool CanDrag(const PlayerPitch& card) const override;
    void SwapPlayer(PlayerPitch& dragged, PlayerPitch& target) override;

private:
    void OnEnable() override;
    void Show();
    bool IsTeaching() const;

    Ref<PitchMatch> pitch;
    Ref<BenchMatch> bench;
    Ref<Text> countSwapText;
    Ref<Button> btnSave, btnCancle;
    Substitutions pending;
    bool CompletedTutSub = false;
    REFLECTED
};
