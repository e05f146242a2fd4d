// The tab that lists both elevens by role, with what is left of their stamina.
#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class PlayerCardPitchHome;
class StaminaBar;

// One row of the list. It is made for one player and thrown away with the list at the next
// showing.
class PlayerItem : public Component {
public:
    void SetDataPlayer(const PlayerMatch& player, bool isOpponent);
    // Only ever switches the curtain on, so a row must not be reused for another player after a
    // red card.
    void HasRedCard() { opaqueCurtain->SetActive(true); }

private:
    Ref<Image> imgPos;
    Ref<Text> tmpPosition, tmpPlayerName;
    Ref<PlayerCardPitchHome> card;
    Ref<StaminaBar> stamina;
    Ref<Object> opaqueCurtain;
    REFLECTED
};

class LineupInMatch : public Component {
    void OnEnable() override;
    void SetDataTeam(std::size_t team, int formation, const MatchPlayers& players);
    // This and the next field are indexed by team, 0 for the user and 1 for the opponent, and need
    // an entry for each.
    std::vector<Ref<Text>> tmpFormation;
    std::vector<Ref<Object>> listPlayerInMatch;
    Template pbPlayerItem;
    REFLECTED
};
