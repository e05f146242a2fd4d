/*
 * Declares the panel that owns the merge's selection. The list's cards and the popups reach it
 * through the static instance, which is set on creation.
 */
#pragma once
#include "players/merge/MergeScreen.h"

class TabStrip;

// The three tiers, and the four cards chosen.
class PanelMerge : public Component {
public:
    static inline Ref<PanelMerge> instance;

    void ClickTypeCombine(int id);  // tier 1 to 3
    void ReloadType() { ClickTypeCombine(type); }
    void ClearSlot();
    // Forgets the selection only; unlike ClearSlot it leaves marks, slots and buttons as they are.
    void CLearAfterBack() { listClickMerges.clear(); }
    void ComfirmCombine();

    bool CheckFull() const;
    void AddSlotMerge(ClickMerge& card);
    void RemoveSlotMerge(ClickMerge& card);
    std::vector<Footballer> GetChosen() const;

private:
    void OnCreate() override { instance = this; }
    // Each showing starts at tier 3 with empty slots. This loads the list through
    // MergeScreen::Instance, which must be set by then.
    void OnEnable() override { ClickTypeCombine(3); }
    void CheckConfirm();

    std::vector<Ref<Object>> slotMerge;  // the first child of each is its card
    std::vector<Ref<Image>> listCardRandom;
    Ref<TabStrip> btnClick;
    std::vector<Ref<Object>> listTxt;
    std::vector<Picture> listCardRandomPlayer;
    Ref<Button> button, buttonCancel;
    Ref<Object> fxMerge;

    std::vector<Ref<ClickMerge>> listClickMerges;
    int type = 3;
    REFLECTED
};
