/*
 * Maps linear progress to eased progress and reads the names of the eases. Only the "in" curves
 * are written out; Out and InOut derive the others from them, so a change to one curve changes its
 * whole family.
 */
#include "motion/Ease.h"

using Curve = double (*)(double);

static double Quad(double t) { return t * t; }
static double Cubic(double t) { return t * t * t; }
static double Quint(double t) { return t * t * t * t * t; }
static double Sine(double t) { return 1 - std::cos(t * 3.14159265358979323846 / 2); }
template <int strength>  // in thousandths: how far it swings back
static double Back(double t) {
    // Below 0 until t reaches s / (s + 1). With 1702, s is 1.702 and t = 0.5 gives 0.25 * (1.351 -
    // 1.702), about -0.09. As a template argument, the strength leaves a function of t alone,
    // which fits Curve.
    constexpr double s = strength / 1000.0;
    return t * t * ((s + 1) * t - s);
}

// All other forms are the "in" form, turned or halved.
static double Out(Curve in, double t) { return 1 - in(1 - t); }
// The halves meet at 0.5. With Quad, 0.25 gives 0.125 and 0.75 gives 0.875.
static double InOut(Curve in, double t) { return t < 0.5 ? in(2 * t) / 2 : 1 - in(2 - 2 * t) / 2; }

double Eased(Ease ease, double t) {
    switch (ease) {
        case Ease::Linear:
            return t;
        case Ease::InQuad:
            return Quad(t);
        case Ease::OutQuad:
            return Out(Quad, t);
        case Ease::InOutQuad:
            return InOut(Quad, t);
        case Ease::InCubic:
            return Cubic(t);
        case Ease::OutCubic:
            return Out(Cubic, t);
        case Ease::InOutCubic:
            return InOut(Cubic, t);
        case Ease::InQuint:
            return Quint(t);
        case Ease::OutQuint:
            return Out(Quint, t);
        case Ease::InOutQuint:
            return InOut(Quint, t);
        case Ease::InSine:
            return Sine(t);
        case Ease::OutSine:
            return Out(Sine, t);
        case Ease::InOutSine:
            return InOut(Sine, t);
        case Ease::InBack:
            return Back<1702>(t);
        case Ease::OutBack:
            return Out(Back<1702>, t);
        case Ease::InOutBack:
            return InOut(Back<2595>, t);
    }
    return t;
}

std::optional<Ease> ReadEase(std::string_view name) {
    // The position is cast to Ease, so the names must stand in the order of the enum: "OutQuad" is
    // at 2, as is Ease::OutQuad.
    static constexpr std::string_view names[] = {"Linear",     "InQuad",  "OutQuad",  "InOutQuad",  "InCubic", "OutCubic",
                                                 "InOutCubic", "InQuint", "OutQuint", "InOutQuint", "InSine",  "OutSine",
                                                 "InOutSine",  "InBack",  "OutBack",  "InOutBack"};
    const auto found = std::find(std::begin(names), std::end(names), name);
    if (found == std::end(names)) return {};
    return static_cast<Ease>(found - std::begin(names));
}
