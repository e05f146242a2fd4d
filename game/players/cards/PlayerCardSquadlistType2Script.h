#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"

// The card as a row: the squad list's second layout. It has no stars and no frame.
class PlayerCardSquadlistType2Script : public PlayerCardSquadlistScript {
public:
    void SetCardInfoSquadlist(const Footballer& footballer, int ind, bool inLineUp) override;
    int GetLevelMax() const;
    void ClickToCard() override;
    void SetNotClick() override { ShowChosen(false); }
    void SetClick() override { ShowChosen(true); }

private:
    void ShowStars(int) override {}
    void ShowFrame(int) override {}
    void ShowChosen(bool isChosenNow);
    bool isChosen = false;
    REFLECTED
};
