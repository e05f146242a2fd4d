// From the start of the program to what the player first sees.
#include "media/Sound.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "tests/bench/Bench.h"

static const Subject start("Start", [] {
    // The returned figure is the memory that opening the window took, without textures. It is kept
    // to be subtracted from the peak at the end.
    const double library = OpenWindow(GraphicsDevice::Software);
    // Counted from the time that main passes on from the parent process, so loading the program is
    // included.
    Print("Start of the program to an empty window", Elapsed(), "ms");
    Sounds::Open();
    Scenes::Load("LoginScene");
    Frame::Step(1 / 60.0);
    Frame::Step(1 / 60.0);
    FinishPicture();
    Print("Start of the program to the first picture", Elapsed(), "ms");
    Print("  processor time of all threads", Milliseconds(Of::Program), "ms");
    Print("  most memory without the software OpenGL library", PeakMegabytes() - library, "MB");
});
