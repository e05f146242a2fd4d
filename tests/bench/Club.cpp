// The club's ground.
#include "tests/buildings/Club.h"

#include "tests/bench/Bench.h"
#include "ui/Touch.h"

// Without a window nothing is drawn.
static const Subject draggingGround("Dragging the ground", [] {
    StartWithClub(0);
    OpenGround();
    Touches::Begin(0, {0, 0});
    int step = 0;
    Mean("A frame of dragging the ground", [&] {
        Touches::Move(0, {static_cast<float>(++step % 300), 0});
        Frame::Step(1 / 60.0);
    });
});
