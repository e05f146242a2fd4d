// A tap on their object hides some screens, or all of them, and then shows others.
#pragma once
#include "scene/Component.h"
#include "ui/Touch.h"

// It names screens by their layouts.
class ShowHideScreensByPrefab : public Component, public TouchHandler {
private:
    void OnTap(const Touch&) override;
    virtual std::string ScreenOf(const std::string& entry) const { return entry.substr(entry.rfind('/') + 1); }

    bool hideAll = false;
    std::vector<std::string> hideScreens, showScreens;
    REFLECTED
};

// It names them by their classes.
class ShowHideScreensOfType : public ShowHideScreensByPrefab {
    std::string ScreenOf(const std::string& entry) const override;
    REFLECTED
};
