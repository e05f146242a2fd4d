// The pitch, the bench and the roles of a match's game plan. Every swap is saved at once.
#pragma once
#include "match/plan/PitchMatch.h"

class GamePlanInMatchPanel : public CardTable {
public:
    static inline Ref<GamePlanInMatchPanel> Instance;
    Ref<PitchMatch> pitch;

    void LoadPlayByFormation();  // everything, from the match deck

    // Each tap shows the next of condition, energy and the cards themselves. Only these can be dragged.
    void ClickToTransform();
    void ResetClickTransform();
    void CLickItemChemistry(int type, int id);
    void DeActiveChemistry();

    bool CanDrag(const PlayerPitch& card) const override;
    void OnLift(const PlayerPitch& card) override;
    void SwapPlayer(PlayerPitch& dragged, PlayerPitch& target) override;
    void Tap(const PlayerPitch& card) override;

private:
    void ShowView(int view);
    void ShowEleven();

    Ref<BenchMatch> bench;
    MatchCards ltPlayerRole;
    Ref<Image> imgBtnTransform;
    std::vector<Picture> listSptBtnTransform;
    int countClick = 0;  // the view that is on; 0 for the cards themselves
    REFLECTED
};
