// The frame loop: its stages in order, and the time that everything shares.
#pragma once
#include <functional>

namespace Frame {

enum class Stage { Input, Start, Touch, Update, Due, Tweens, Commit, Scene, Free, Layout, Draw, End };

// A module adds its work once, where it is defined: static const bool added = Frame::Add(Frame::Stage::Tweens, Step);
bool Add(Stage stage, std::function<void()> work);

// One frame. A gap above 0.1 s counts as 0.1 s for waits, tweens and animators.
void Step(double seconds);

// Each frame then finishes all jobs and loads, whatever time they take: a script or a test always sees the same.
void SetPatient(bool value);
bool IsPatient();

double Delta();      // scaled by the time scale
double RealDelta();  // as it passed, the whole gap
double Now();        // the sum of all deltas
double RealNow();    // the sum of all real deltas, each at most 0.1 s
long Number();
double TimeScale();
void SetTimeScale(double scale);  // 0 stops waits, tweens and animators

void Redraw();         // something on screen looks different
void LayoutChanged();  // a size or the tree changed: layout runs before drawing
bool NeedsDrawing();
bool NeedsLayout();
void Drawn();
// Something goes on that isn't drawn, such as a request: the next frames come at their usual pace.
void StayAwake();
bool IsStill();  // for half a second nothing was drawn and nobody called that: a frame may wait for a touch
void LaidOut();

}  // namespace Frame
