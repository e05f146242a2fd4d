// The pitch of the live page: 22 dots and the ball between and during the clips, the strengths, and the cards that fly in.
#pragma once
#include "data/lineup/LineUp.h"
#include "match/rules/LiveStrength.h"
#include "match/rules/Substitutions.h"
#include "motion/Tween.h"

class NoticePopup;
class PlayerDot;
class PlayerGoal;
class PlayerOverView;
class StrengthPanel;
class SwapFormation;
class SwapItem;
struct Clip;

class SituationsManager : public Component {
public:
    static inline Ref<SituationsManager> Instance;

    void FirstInitData();
    // For the next draw; the page shows them too.
    LiveStrength::Pair MeasureStrengths();
    const PlayerMatch& PlayerOn(bool userSide, int dot) const;
    void ShowStamina();
    void GiveBall(const std::string& dot);  // by its name in the clips

    // Everybody runs to where the clip begins, or is put there while the logo covers the pitch.
    void TakePlaces(const Clip& clip, bool unseen);
    void StopGliding();
    void SetStart();          // the places for a kick-off
    void UpdateSecondHalf();  // the sides change dots

    // Stores what is pending and announces it.
    void UpdateDeck(Substitutions& substitutions);
    void ActiveSwapFormation(int before, int after);
    void ActivePlayerGoal(bool userSide, int dot, const std::string& minute);
    void HideGoal();
    void ActiveNoticePopup(int idx);

private:
    using Dots = std::vector<Ref<PlayerDot>>;
    void SetDataDot();
    void ShowStrengths(LiveStrength::Pair strengths);

    Dots listHomePlayer, listAwayPlayer;  // the user's side is at home in both halves
    Ref<Object> objPitch, objBall;
    Ref<PlayerOverView> playerOnBall;
    Ref<StrengthPanel> csLeftTeam, csRightTeam;
    Ref<PlayerGoal> objPlayerGoal;
    Ref<NoticePopup> objNoticePopup;
    Ref<SwapItem> objSwap;
    Ref<SwapFormation> objSwapFormation;

    LiveStrength strength;
    Ref<PlayerDot> onBall;
    std::vector<Tween> glides;
    REFLECTED
};
