// The player card of a match: with his form of the day and his stamina. It hands its drags and taps to the table above it; without one it
// only shows.
#pragma once
#include "data/lineup/LineUp.h"
#include "gameplan/cards/DragCard.h"
#include "state/common/EnumManager.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CardViews;
class PlayerCardPitchHome;
class PlayerPitch;
class StaminaBar;

// A page on which cards change places.
class CardTable : public Component {
public:
    bool isDragging = false;
    virtual bool CanDrag(const PlayerPitch& card) const = 0;  // also: be dropped on
    virtual void OnLift(const PlayerPitch& /*card*/) {}
    virtual void SwapPlayer(PlayerPitch& dragged, PlayerPitch& target) = 0;
    virtual void Tap(const PlayerPitch& /*card*/) {}

protected:
    static void Refuse(int substitutions);  // says why a card went back, if that is because they are all made
};

class PlayerPitch : public DragCard {
public:
    using Kind = EnumManager::EPlayer;  // NONE is the card of a role
    Kind eTypePlayer = Kind::NONE;
    PlayerMatch player;

    void SetData(const PlayerMatch& shown, Kind kind, bool isUsers = true);
    void MarkSwap(bool isMarked) { objSwap->SetActive(isMarked); }
    void ShowComingOn();  // he isn't on the pitch yet

    void ActiveTransform(int view);  // one of CardViews::View
    void ActiveChemistry(int type, int id);
    void DeActiveChemistry();

private:
    void OnCreate() override { table = object().FindAbove<CardTable>(); }
    bool IsMovable() const { return table && !player.wasSwap && table->CanDrag(*this); }
    Ref<PlayerPitch> AsTarget(const Ref<DragCard>& card) const;
    Ref<Object> DragLayer() override;
    void OnLift() override;
    void OnHover(const Ref<DragCard>& target) override;
    void OnLetGo(const Ref<DragCard>& target) override;
    void OnTap(const Touch& touch) override;

    Ref<PlayerCardPitchHome> playerCard;
    Ref<CardViews> views;
    Ref<StaminaBar> stamina;
    Ref<Image> imgForm;
    Ref<Text> lblName;
    Ref<Object> objMain, captainObj, bgBlack, objSwap, objTarget;
    Ref<CardTable> table;
    Ref<PlayerPitch> hovered;
    REFLECTED
};
