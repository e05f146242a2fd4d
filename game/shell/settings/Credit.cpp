/*
 * Moves the credits block upward frame by frame until its position reaches end, then puts it back
 * at -end; other pages steer it through status.
 */
#include "shell/settings/Credit.h"

#include "base/Log.h"
#include "scene/Frame.h"

COMPONENT(Credit, Component, FIELDS(credit, speed))

void Credit::OnUpdate() {
    if (status == Stopped) return;
    Rectangle& block = credit->rect;
    // Window 600, block 1000: it runs from -800 to 800.
    const float end = (credit->Parent()->rect.Height() + block.Height()) / 2;  // just out of sight
    if (status == Restart) {
        block.SetPosition({0, -end});
        status = Scrolling;
        Log::Info("Begin view");
        return;
    }
    const float next = std::min(block.Position().y + float(speed) * float(Frame::Delta()), end);
    block.SetPosition({0, next < end ? next : -end});
}
