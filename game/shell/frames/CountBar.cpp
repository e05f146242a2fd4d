#include "shell/frames/CountBar.h"

#include "base/Numbers.h"
#include "scene/Frame.h"

COMPONENT(CountBar, Component, FIELDS(barFill) OPTIONAL(barCount))

void CountBar::Set(long long value, long long of) {
    if (barCount) barCount->SetText(N0(value) + "/" + N0(of));
    SetShare(of > 0 ? static_cast<float>(value) / static_cast<float>(of) : 1);
}

void CountBar::SetShare(float share) {
    glide.Cancel();
    if (!firstSet && IsActive()) firstSet = Frame::Number();
    if (firstSet && *firstSet < Frame::Number())
        glide = Tween::Fill(barFill, std::clamp(share, 0.0f, 1.0f), 0.45).Ease(Ease::OutCubic);
    else
        barFill->SetFill(share);
}
