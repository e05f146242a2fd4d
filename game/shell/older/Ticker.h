// Texts that cross the ticker from right to left, one after another.
#pragma once
#include "ui/Layout.h"
#include "ui/Text.h"

// One text on its way. Its template is anchored to the ticker's right edge, and as wide as its text.
class TickerItem : public Component {
public:
    void Initialize(float width, float pixelsPerSecond, const std::string& text);
    float GetXPosition() const { return rect().Position().x; }
    float GetWidth() const { return rect().Width(); }

private:
    void OnUpdate() override;
    float tickerWidth = 0, pixelsPerSecond = 0;
    REFLECTED
};

class Ticker : public Component {
public:
    void ResetDelayTime() { isRunning = false; }

private:
    void OnStart() override;
    void OnUpdate() override;
    void CheckToAdd();
    void AddTickerItem();

    Template pbTickerItem;
    float itemDuration = 3;  // seconds that a text takes for the ticker's width
    std::vector<std::string> fillerItems;
    float textDelayTime = 2;  // seconds between two texts
    float width = 0, pixelsPerSecond = 0, countDelayTime = 0;
    Ref<TickerItem> currentItem;
    bool isRunning = true;
    std::size_t index = 0;
    REFLECTED
};
