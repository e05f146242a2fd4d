// What a screen costs: making it, placing it, drawing it, and doing nothing with it.
#include <fstream>

#include "media/Window.h"
#include "scene/Component.h"
#include "scene/Frame.h"
#include "storage/Storage.h"
#include "tests/bench/Bench.h"
#include "ui/Canvas.h"
#include "ui/Layout.h"
#include "ui/layout/LayoutPass.h"

// Gives each instance something to bind: a list of many references, a single one and a tap
// handler. The names must match the field and click attributes in the XML of Card().
struct BenchCard : Component {
    std::vector<Ref<Object>> parts;
    Ref<Object> name;
    void Tap() {}
    REFLECTED
};
COMPONENT(BenchCard, Component, FIELDS(parts, name) HANDLERS(Tap))

// A card of 40 widgets, as a list of players shows it.
static Template Card() {
    std::string xml =
        R"(<Button component="BenchCard" class="white" width="244" height="342" click="Tap"><Text class="cardName" field="name" text="Ruiz" left="12" right="12" top="254" height="36"/>)";
    // Each turn adds an image and the text in it. 19 turns make 38 widgets, and the button and its
    // name bring them to 40.
    for (int i = 0; i < 19; ++i)
        xml += R"(<Image class="pill" field="parts" left="10" top=")" + std::to_string(i * 12) +
               R"(" width="60" height="20"><Text class="small" text=")" + std::to_string(i) + R"("/></Image>)";
    const std::string file = (Storage::Folder() / "card.xml").string();
    std::ofstream(file) << xml + "</Button>";
    return Template::Load(file);
}

// Reports a change first, so that the pass has a layout to work on even if nothing has moved since
// the last one.
static void LayOut() {
    Frame::LayoutChanged();
    LayoutPass::Run();
}
static void Draw() {
    LayOut();
    Window::Draw(Canvas::DrawAll);
}

static const Subject screens("Screens", [] {
    static const Template card = Card();
    static const auto list = Object::Create("list", &Object::Root());
    double passed = 0;
    for (int run = 0; run < 10; ++run) {
        const double start = Milliseconds();
        for (int i = 0; i < 200; ++i) card.Instantiate(list.Get());
        // Only the making is summed up. Destroying the cards and the frame after it stay outside,
        // and each run starts with an empty list.
        passed += Milliseconds() - start;
        list->DestroyChildren();
        Frame::Step(0.02);
    }
    Print("Making 200 cards of 40 widgets", passed / 10, "ms");

    OpenWindow();
    // 25 cards of 40 widgets make the 1,000. Seven columns run from -780 to 780 and four rows from
    // -400 to 200; i = 24 lands in column 0 at height 200.
    for (int i = 0; i < 25; ++i)
        card.Instantiate(list.Get())->rect.SetPosition({static_cast<float>(i % 7 - 3) * 260, static_cast<float>(i / 7 - 2) * 200});
    const double start = Milliseconds();
    Draw();
    Print("First picture of a screen with 1,000 widgets", Milliseconds() - start, "ms");
    Mean("  the same again, which isn't shown", Draw);
    double moving = 0;
    for (int run = 1; run <= 20; ++run) {
        list->rect.SetPosition({static_cast<float>(run), 0});
        // The device finishes the previous picture before the clock is read, or waiting work would
        // count towards this one. Subtracting the start and adding the end leaves the sum of the
        // differences.
        Window::WaitForDevice();
        moving -= Milliseconds();
        Draw();
        moving += Milliseconds();
    }
    Print("  while it moves", moving / 20, "ms");
    Mean("  its layout alone", LayOut);

    // Ten frames let the screen settle, so the idle second doesn't include the last move.
    for (int i = 0; i < 10; ++i) Frame::Step(1 / 60.0);
    // Static, because the callback stays registered with Frame and has no captures. It counts the
    // frames that still ask for drawing when the layout stage comes.
    static int drawn = 0;
    Frame::Add(Frame::Stage::Layout, [] { drawn += Frame::NeedsDrawing(); });
    const double before = Milliseconds(Of::Program);
    for (int i = 0; i < 60; ++i) Frame::Step(1 / 60.0);
    Print("An idle second of it", Milliseconds(Of::Program) - before, "ms");
    Print("  pictures drawn in it", drawn, "");
});
