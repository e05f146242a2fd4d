#pragma once
#include "shell/frames/TabStrip.h"
#include "ui/Button.h"

// The settings popup: tabs, each with its page.
class SettingsController : public Component {
public:
    static inline Ref<SettingsController> Instance;
    static constexpr int credits = 7, account = 8;  // the credits scroll by themselves

    void Selected(int index);
    void HideAll();

private:
    void OnCreate() override;
    Ref<TabStrip> tabLeft;
    std::vector<Ref<Object>> objSettings;
    int _selectedCurrent = 1;
    REFLECTED
};

// Choices that are neither stored nor change anything.
class DisplayController : public Component {
public:
    void SelectedEffects(int index);
    void SelectedGraphic(int index);

private:
    void OnCreate() override;
    std::vector<Ref<Button>> effects, graphic;
    int _currentEffects = 1, _currentGraphic = 1;
    REFLECTED
};
