#pragma once
#include "ui/Text.h"

// Takes the place of the whole game in the frame in which saving fails, before it is drawn: nothing is shown as done that wasn't stored.
// Nobody opens it, and it leads nowhere but out.
class NoSaveScreen : public Component {
public:
    void Quit();

protected:
    void OnCreate() override;

private:
    Ref<Text> title, advice;
    REFLECTED
};
