#pragma once
#include "scene/Routine.h"
#include "ui/Button.h"

// The language page of the settings: a button for each language, in the order of Locale.
class Languages : public Component {
public:
    void Selected(int index);
    void SetStart(int index);

private:
    void OnEnable() override;
    Routine SetLocale(int id);
    std::vector<Ref<Button>> languages;
    int current = 0;
    REFLECTED
};
