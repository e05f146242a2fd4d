#include "Shape.h"

// Where the eleven stand around the ball: depth from the last line (0) to the first (1), side from right (-1) to left (1).
// It suits every formation, because 1 to 3 defend and 9 and 10 play in front in all of them; 4, a right back in some and a
// midfielder in others, steps into midfield when his side has the ball and drops back when it hasn't.
constexpr Vec withBall[11] = {{0, 0},     {.2, .82}, {0, .3},    {0, -.3},  {.26, -.66}, {.36, -.08},
                              {.52, .34}, {.8, .96}, {.8, -.96}, {.8, -.3}, {1, .1}};
constexpr Vec without[11] = {{0, 0},     {.03, .85}, {0, .28},   {0, -.28},   {.03, -.85}, {.42, -.27},
                             {.42, .27}, {.5, .88},  {.5, -.88}, {.86, -.25}, {1, .25}};

double LastLine(double ball) { return -goalLine + std::clamp(.62 * (ball + goalLine) - 10, 62., 450.); }

// For a side that attacks to the right; attack 0: it defends, 1: it has the ball.
static Vec Place(int slot, Vec ball, double attack) {
    if (slot == 0) {  // the keeper holds his angle
        const Vec goal{-goalLine, 0}, out = goal + Unit(ball - goal) * std::clamp(14 + .13 * Length(ball - goal), 28., 130.);
        return {std::max(out.x, -goalLine + 22), std::clamp(out.y, -55., 55.)};
    }
    const double danger = ball.x + goalLine, deep = std::clamp(170 + .25 * danger, 220., 310.);
    const double wide = std::max(190., std::abs(ball.y) - 35);  // nobody defends outside the ball
    const Vec guard{LastLine(ball.x) + without[slot].x * deep,
                    std::clamp(without[slot].y * 195 + (.06 + .42 * Rise(0, 350, danger)) * ball.y, -wide, wide)};

    const double front = -LastLine(-ball.x) - 14, back = std::clamp(ball.x * .6 - 190, -480., 80.);
    const double box = Rise(250, 430, ball.x), flank = std::clamp(ball.y / 130, -1., 1.);  // in the last third they fill the box
    Vec roam{back + withBall[slot].x * (front - back), withBall[slot].y * 262 + .1 * ball.y};
    const auto join = [&](int who, Vec place, double share) { roam = slot == who ? Mix(roam, place, share) : roam; };
    join(10, {550, 22 * flank}, box);
    join(9, {505, -48 * flank}, box);
    join(8, {535, -115}, box * std::max(0., flank));
    join(7, {535, 115}, box * std::max(0., -flank));
    join(6, {425, 40 * flank}, box);
    join(5, {330, -70 * flank}, box);
    const bool corner = ball.x > 560 && std::abs(ball.y) > 250;
    join(2, {540, 75 * flank}, corner);
    join(3, {480, 20 * flank}, corner);
    return Mix(guard, roam, attack);
}

Vec PlaceOf(int player, Vec ball, double attack) {
    return player < 11 ? Place(player, ball, attack) : Place(player - 11, ball * -1, attack) * -1;
}
