// The pitch and the bench of the game plan, and what happens when their cards are dragged, dropped and tapped.
#pragma once
#include "gameplan/screen/Pitch.h"
#include "state/session/DeckRecords.h"

class GamePlanPanel : public Component {
public:
    static inline Ref<GamePlanPanel> Instance;
    Ref<Pitch> pitch;
    Event<> onSwap;

    void LoadPlayByFormation();  // the saved deck
    void LoadSub();              // the bench of the home cache, the best first

    const std::vector<Pitch::Card>& Bench() const { return ltPlayerSub; }

    // Each tap shows the next of condition, energy and the cards themselves. Only these can be dragged.
    void ClickTransform();
    void ResetClickTransform() { ShowView(CardViews::Main); }
    void CLickItemChemistry(int type, int id);
    void DeActiveChemistry();

    // What its cards tell it.
    bool IsDragging() const { return bool(playerCurrentPick); }
    bool CanLift(const PlayerFormationScript& card) const;
    void Lift(PlayerFormationScript& card);
    void Hover(const Ref<PlayerFormationScript>& target);
    void LetGo(const Ref<PlayerFormationScript>& target);
    void DropOnRole(PlayerFormationScript& slot, const PlayerFormationScript& dragged);
    bool GiveRole(int role, int playerId);  // false for who isn't a starter
    void Tap(const PlayerFormationScript& card);

private:
    void SwapPlayerData(PlayerFormationScript& dragged, PlayerFormationScript& target);
    void ShowView(int view);
    bool Answers(const PlayerFormationScript& card) const;

    Ref<Object> rootSub;
    Template pbSub;
    std::vector<Pitch::Card> ltPlayerSub;
    Pitch::Card playerCurrentPick, playerCurrentClick;  // the dragged one, and the one under it
    DeckData beforeSwap;                                // read once for a drag
    Ref<Image> imgBtnTransform;
    std::vector<Picture> listSptBtnTransform;
    int countClick = 0;  // the view that is on; 0 for the cards themselves
    REFLECTED
};
