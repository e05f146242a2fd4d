// What a screen does while nobody touches it. It needs an open window.
#pragma once
#include <functional>

struct Idling {
    int drawn = 0;           // frames that the window showed
    int withoutNewText = 0;  // of those
    int askedInVain = 0;     // frames that were put together, without a new text, and turned out to be the last one again

    // Each `step` is a frame.
    static Idling Watch(int frames, const std::function<void()>& step);
};
