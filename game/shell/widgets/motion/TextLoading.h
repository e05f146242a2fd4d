/*
 * Declares a component that keeps a time count and a number of dots from one update to the next,
 * beside the text it holds.
 */
#pragma once
#include "ui/Text.h"

// "Loading" with growing dots.
class TextLoading : public Component {
protected:
    void OnStart() override;
    void OnUpdate() override;

private:
    void Show();
    Ref<Text> tmpLoading;
    double _timeCount = 0;
    int dots = 0;
    REFLECTED
};
