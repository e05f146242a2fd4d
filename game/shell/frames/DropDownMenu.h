// A <DropDown>: its button shows the chosen option. The menu opens above everything else, and closes with a choice or a tap beside it.
#pragma once
#include "base/Event.h"
#include "ui/Layout.h"

class Text;

class DropDownMenu : public Component {
public:
    Event<int> onChange;
    void SetOptions(const std::vector<std::string>& keys);  // in place of the layout's; the first one is chosen
    void Select(int option);                                // tells nobody
    int Chosen() const { return chosen; }
    void OpenMenu();
    void CloseMenu();

private:
    void OnCreate() override;
    void OnDisable() override { CloseMenu(); }
    void Listen(int option);

    Ref<Text> menuChoice;
    Ref<Object> menuCover, menuSheet, menuOptions;
    Template menuOption;
    int chosen = 0;
    bool listens = false;
    REFLECTED
};
