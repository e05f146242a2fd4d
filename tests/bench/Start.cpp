// From the start of the program to what the player first sees, and to the hub.
#include <sys/wait.h>
#include <unistd.h>

#include "media/Picture.h"
#include "media/Sound.h"
#include "media/Window.h"
#include "shell/hub/NewHomeScreen.h"
#include "storage/Storage.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Canvas.h"

static void FinishPicture() {
    while (Window::Draw(Canvas::DrawAll)) Pictures::Finish();
}

static const Subject start("Start", [] {
    const double library = OpenWindow();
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

static const Subject hub("Start again", [] {
    const std::filesystem::path save = Storage::Folder();
    Storage::Close();
    if (fork() == 0) {  // another run that made the save
        Storage::SetFolder(save);
        StartWith(0);
        Storage::Close();
        _exit(0);
    }
    wait(nullptr);
    Storage::SetFolder(save);
    Window::Open({.headless = true});  // the intro isn't drawn
    Scenes::Load("LoginScene");
    Pass(5);
    Object::Root().FindBelow<ProcessLoginManager>()->OpenHomeScene();
    while (!NewHomeScreen::Instance) Pass(0.05);
    FinishPicture();
    Print("Start of the program to the hub", Milliseconds(Of::Program), "ms");
    Mean("One hub refresh", [] { NewHomeScreen::Instance->LoadData(); });
    Mean("  with its frame", [] {
        NewHomeScreen::Instance->LoadData();
        Frame::Step(1 / 60.0);
    });
});
