#pragma once
#include <vector>

#include "ui/Button.h"

// Several buttons of which one is chosen: tabs, languages, levels of detail.
struct Choices {
    static void Mark(const Ref<Button>& button, bool isChosen) { button->SetLook(isChosen ? "choiceChosen" : "choice"); }
    // Moves the mark. `chosen` is where it stands.
    static void Move(const std::vector<Ref<Button>>& buttons, int& chosen, int to) {
        const Ref<Button> next = buttons.at(to);
        Mark(buttons.at(chosen), false);
        Mark(next, true);
        chosen = to;
    }
};
