// What the live page announces after the user has changed his side. Their movements are clips.
#pragma once
#include "match/rules/Substitutions.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardPitchHome;

class SwapFormation : public Component {
public:
    void ActiveSwap(int formationBeforeId, int formationAfterId);
    void Close() { object().SetActive(false); }

private:
    Ref<Image> imgOut, imgIn;
    Ref<Text> tmpOut, tmpIn;
    REFLECTED
};

// Three seconds for each substitution; more wait for their turn.
class SwapItem : public Component {
public:
    void ActiveSwapPlayer(const std::vector<Substitutions::Pending>& swaps);

private:
    Routine SwapTurn();
    void SetDataSwap(Substitutions::Pending swap);

    Ref<PlayerCardPitchHome> cardPlayerOut, cardPlayerIn;
    Ref<Text> tmpPlayerOut, tmpPlayerIn;
    Ref<Object> objBox;
    std::deque<Substitutions::Pending> waiting;
    Routine turns;
    REFLECTED
};
