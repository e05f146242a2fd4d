/*
 * Holds the choice that the squad list, its side panel and its popups share; it is null while
 * nothing is chosen, and CloseCard leaves the card's look alone.
 */
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"

// Remembers the chosen card of the squad list.
class PlayerCardSquadListPanel : public Component {
public:
    static inline Ref<PlayerCardSquadListPanel> Instance;
    void SwapChoseCard(Ref<PlayerCardSquadlistScript> other);
    void CloseCard() { _currentPlayer = nullptr; }
    const Ref<PlayerCardSquadlistScript>& _CurrentPlayer() const { return _currentPlayer; }

private:
    Ref<PlayerCardSquadlistScript> _currentPlayer;
    REFLECTED
};
