#pragma once
#include "shell/screens/BaseScreen.h"

// A screen from which matches are played. It stays under them, and what lies below it shows their outcome when it is left.
class CompetitionScreen : public BaseScreen {
public:
    virtual void Back();

private:
    REFLECTED
};
