/*
 * Runs the frame: other modules register work per stage with Add, and Step advances the shared
 * clocks and then runs each stage's list in enum order, in the order added. The remaining
 * functions are flags and times kept in file statics, which the stages read and set to decide
 * whether to lay out, draw or wait.
 */
#include "scene/Frame.h"

#include "base/Guard.h"

namespace Frame {

static std::vector<std::function<void()>>& Works(Stage stage) {
    // A function static exists on first use, so Add works from static initialisers in other files,
    // whatever their order. Twelve slots match Input to End; at() throws for a stage beyond them.
    static std::array<std::vector<std::function<void()>>, 12> works;
    return works.at(static_cast<std::size_t>(stage));
}
static double delta = 0, realDelta = 0, now = 0, realNow = 0, scale = 1, lastAwake = 0;
static long number = 0;
static bool redraw = true, layout = true, patient = false;

bool Add(Stage stage, std::function<void()> work) {
    Works(stage).push_back(std::move(work));
    return true;
}

void Step(double seconds) {
    ++number;
    realDelta = seconds;
    const double step = std::min(seconds, 0.1);
    // With a 0.3 s gap and scale 2, realDelta is 0.3, delta and now gain 0.2, realNow gains 0.1.
    delta = step * scale;
    now += delta;
    realNow += step;
    // Work must not call Add for the stage being run, since push_back could invalidate this loop.
    for (int stage = 0; stage <= static_cast<int>(Stage::End); ++stage)
        for (const auto& work : Works(static_cast<Stage>(stage))) Guard("frame", work);
}

void SetPatient(bool value) { patient = value; }
bool IsPatient() { return patient; }

double Delta() { return delta; }
double RealDelta() { return realDelta; }
double Now() { return now; }
double RealNow() { return realNow; }
long Number() { return number; }
double TimeScale() { return scale; }
void SetTimeScale(double value) { scale = std::max(0.0, value); }

void Redraw() { redraw = true; }
void LayoutChanged() { redraw = layout = true; }
bool NeedsDrawing() { return redraw; }
bool NeedsLayout() { return layout; }
void Drawn() {
    redraw = false;
    StayAwake();
}
void StayAwake() { lastAwake = realNow; }
bool IsStill() { return !redraw && realNow - lastAwake > 0.5; }
void LaidOut() { layout = false; }

}  // namespace Frame
