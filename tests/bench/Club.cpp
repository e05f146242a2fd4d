// The club's ground.
#include "tests/buildings/Club.h"

#include "tests/bench/Bench.h"
#include "ui/Touch.h"

static const Subject ground("Club", [] {
    OpenWindow();
    StartWithClub(0);
    LongestFrame("Opening the club's ground", [] { ScreenManager::Instance->Show("BuildingScreen"); });
    Play(1);
    PrintTextures("  its textures");
});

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
