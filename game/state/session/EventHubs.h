// Scene objects through which screens stay in step: a change is stored, then everybody who listens is told inside the call.
// Without a hub or a listener nothing happens. Some events have none: they are kept for their names, as are some preferences.
#pragma once
#include "data/lineup/LineUp.h"
#include "scene/Component.h"
#include "state/session/ScoreMatch.h"

// The first of these three stays while it lives.
class FinanceEventManager : public Component {
public:
    static inline Ref<FinanceEventManager> Instance;
    static constexpr bool KeepsFirst = true;
    Event<> OnChangeFinance;
    void ChangeFinance() { OnChangeFinance.Raise(); }
    REFLECTED
};

class TeamEventManager : public Component {
public:
    static inline Ref<TeamEventManager> Instance;
    static constexpr bool KeepsFirst = true;
    Event<const DeckPlayers&> OnUpdatePitch, OnUpdateSubstitution, OnUpdateReverse;
    Event<const MatchPlayers&> OnUpdatePitchMatch, OnUpdateSubMatch, OnUpdateReservesMatch;
    void UpdateListFootballer(const DeckPlayers& players) { OnUpdatePitch.Raise(players); }
    void UpdateListSubstitution(const DeckPlayers& players) { OnUpdateSubstitution.Raise(players); }
    void UpdateListReverse(const DeckPlayers& players) { OnUpdateReverse.Raise(players); }
    void UpdateListFootballerMatch(const MatchPlayers& players) { OnUpdatePitchMatch.Raise(players); }
    void UpdateListSubMatch(const MatchPlayers& players) { OnUpdateSubMatch.Raise(players); }
    void UpdateListResevesMatch(const MatchPlayers& players) { OnUpdateReservesMatch.Raise(players); }
    REFLECTED
};

class MatchEventManager : public Component {
public:
    static inline Ref<MatchEventManager> Instance;
    static constexpr bool KeepsFirst = true;
    Event<> OnMatchEnd;
    Event<const ScoreMatch&> OnScoreRecorded;
    void EndMatch() { OnMatchEnd.Raise(); }
    void ScoreUpdate(const ScoreMatch& score);
    REFLECTED
};

class TeamInfoEvenManager : public Component {
public:
    static inline Ref<TeamInfoEvenManager> Instance;
    Event<> OnChangeName, OnChangeEnergy, OnChangeExp;
    void ChangeName() { OnChangeName.Raise(); }
    void ChangeEnergy() { OnChangeEnergy.Raise(); }
    void ChangeExp() { OnChangeExp.Raise(); }
    REFLECTED
};
