#pragma once
#include "shell/screens/BaseScreen.h"

class MatchScreen;

// The older course of a match, on the pages of the match screen: no game plan before it, and always the hub after it.
class MatchManager : public BaseScreen {
    void OnEnable() override;  // after the match screen was created
    Ref<MatchScreen> pages;
    REFLECTED
};
