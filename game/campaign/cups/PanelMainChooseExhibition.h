/*
 * Declares the list of cups and its rows: the list numbers and fills the rows, and each row opens
 * its own cup.
 */
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;
class CupRewardCells;

// One cup: locked, being played or won.
class ItemModeExhibition : public Component {
public:
    void SetData(int i);
    void CLickOpenType();

private:
    Ref<Text> txtMode, txtRound;
    Ref<Image> imgTicket, imgCup;
    Ref<Object> objLockButtonType, objCompleteType, objUnlockSkippable, objDotNotice;
    Ref<CupRewardCells> rewards;
    Ref<ButtonSwitch> btnOpen;
    // Set by SetData and used by the click.
    int mode = 0;
    REFLECTED
};

class PanelMainChooseExhibition : public Component {
public:
    void LoadData();

private:
    // In order of mode, from 0.
    std::vector<Ref<ItemModeExhibition>> listMode;
    REFLECTED
};
