/*
 * Sends one text after another across the ticker. Ticker makes an item, waits until it has come in
 * completely, lets the delay pass and makes the next; each TickerItem moves and destroys itself.
 * fillerItems needs at least one entry.
 */
#include "shell/older/Ticker.h"

#include "base/Texts.h"
#include "scene/Frame.h"

COMPONENT(Ticker, Component, FIELDS(pbTickerItem, fillerItems) OPTIONAL(itemDuration, textDelayTime) HANDLERS(ResetDelayTime))
COMPONENT(TickerItem, Component)

void Ticker::OnStart() {
    width = rect().Width();
    // The clamp keeps the divisor above 0. A width of 900 in 3 seconds gives 300 per second.
    pixelsPerSecond = width / std::clamp(itemDuration, 1.0f, 100.0f);
    AddTickerItem();
}

void Ticker::OnUpdate() {
    if (currentItem) {
        // At width 0 the test below would take the text for fully entered at once.
        if (currentItem->GetWidth() <= 0) return;  // it was just made
        if (currentItem->GetXPosition() <= -currentItem->GetWidth()) {
            isRunning = false;
            CheckToAdd();
        }
    } else {
        CheckToAdd();
    }
    // The delay counts only while nothing is coming in; CheckToAdd sets it back to 0 with each new
    // text.
    if (!isRunning) countDelayTime += static_cast<float>(Frame::Delta());
}

void Ticker::CheckToAdd() {
    if (countDelayTime < textDelayTime) return;
    index = (index + 1) % fillerItems.size();
    AddTickerItem();
    isRunning = true;
    countDelayTime = 0;
}

void Ticker::AddTickerItem() {
    currentItem = pbTickerItem.Make<TickerItem>(&object());
    currentItem->Initialize(width, pixelsPerSecond, Texts::Find(fillerItems.at(index)));
}

void TickerItem::Initialize(float tickerWide, float speed, const std::string& text) {
    tickerWidth = tickerWide;
    pixelsPerSecond = speed;
    Find<Text>()->SetText(text);
}

void TickerItem::OnUpdate() {
    const Vec2 at = rect().WorldPosition();
    rect().SetWorldPosition({at.x - pixelsPerSecond * static_cast<float>(Frame::Delta()), at.y});
    // Gone past the left edge: 900 wide with a text of 200, that is at -1100.
    if (GetXPosition() <= -(tickerWidth + GetWidth())) object().Destroy();
}
