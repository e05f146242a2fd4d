/*
 * Switches between the tabs: it shows the chosen list, hides the others and tells the listeners.
 */
#include "gameplan/screen/PanelUnSub.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PanelUnSub, Component, FIELDS(tabs, listPanel) HANDLERS(ClickTab))

void PanelUnSub::ClickTab(int tab) {
    SoundMaster::SoundClick();
    // A tap that doesn't count opens the current tab again, which sets the strip's selection back
    // and then ends early in Open.
    Open(isFree() ? static_cast<Tab>(tab) : current);
}

void PanelUnSub::Open(Tab tab) {
    tabs->Select(tab);
    if (std::exchange(current, tab) == tab) return;
    for (std::size_t i = 0; i < listPanel.size(); i++) {
        const bool isOpen = static_cast<int>(i) == tab;
        listPanel[i]->SetActive(isOpen);
        if (!isOpen) continue;
        Tween::MoveX(listPanel[i], 0, 0.8).From(Vec2{500, 0}).Ease(Ease::OutCubic);
        Tween::Fade(listPanel[i], 1, 1).From(0);
    }
    onOpen.Raise(tab);
}
