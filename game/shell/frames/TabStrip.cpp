/*
 * Keeps one child button looking chosen and reports taps by the child's index.
 */
#include "shell/frames/TabStrip.h"

#include "ui/Button.h"

COMPONENT(TabStrip, Component, OPTIONAL(onChange, chosen))

void TabStrip::OnCreate() {
    for (int tab = 0; tab < object().ChildCount(); tab++)
        FindOn<Button>(*object().Child(tab))->onClick.Add(*this, [this, tab] {
            // Selecting comes first, so a listener that asks Chosen() already gets the new tab.
            Select(tab);
            onChange.Raise(tab);
        });
    Select(chosen);
}

void TabStrip::Select(int tab) {
    chosen = tab;
    for (int i = 0; i < object().ChildCount(); i++) FindOn<Button>(*object().Child(i))->SetLook(i == tab ? "tabChosen" : "tab");
}
