/*
 * Sets a bar's fill and count, gliding only if the bar was already set in an earlier frame since
 * it was shown.
 */
#include "shell/frames/CountBar.h"

#include "base/Numbers.h"
#include "scene/Frame.h"

COMPONENT(CountBar, Component, FIELDS(barFill) OPTIONAL(barCount))

void CountBar::Set(long long value, long long of) {
    if (barCount) barCount->SetText(N0(value) + "/" + N0(of));
    SetShare(of > 0 ? static_cast<float>(value) / static_cast<float>(of) : 1);
}

void CountBar::SetShare(float share) {
    constexpr float leastGlide = 0.01f;  // a bar that follows a clock would never come to rest
    glide.Cancel();
    share = std::clamp(share, 0.0f, 1.0f);
    if (!firstSet && IsActive()) firstSet = Frame::Number();
    // Several calls in the first frame all jump, and so does a change below 0.01, such as 0.500 to
    // 0.505.
    if (firstSet && *firstSet < Frame::Number() && std::abs(share - barFill->Fill()) >= leastGlide)
        glide = Tween::Fill(barFill, share, 0.45).Ease(Ease::OutCubic);
    else
        barFill->SetFill(share);
}
