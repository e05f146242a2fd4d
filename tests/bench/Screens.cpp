// What a screen costs: making it, placing it, drawing it, and doing nothing with it.
#include <sys/resource.h>

#include <cstdio>
#include <fstream>

#include "media/Window.h"
#include "scene/Component.h"
#include "scene/Frame.h"
#include "ui/Canvas.h"
#include "ui/Layout.h"
#include "ui/LayoutPass.h"

struct BenchCard : Component {
    std::vector<Ref<Object>> parts;
    Ref<Object> name;
    void Tap() {}
    REFLECTED
};
COMPONENT(BenchCard, Component, FIELDS(parts, name) HANDLERS(Tap))

namespace {

// A card of 40 widgets, as a list of players shows it.
std::string CardLayout() {
    std::string xml =
        R"(<Button component="BenchCard" class="white" width="244" height="342" click="Tap"><Text class="cardName" field="name" text="Ruiz" left="12" right="12" top="254" height="36"/>)";
    for (int i = 0; i < 19; ++i)
        xml += R"(<Image class="pill" field="parts" left="10" top=")" + std::to_string(i * 12) +
               R"(" width="60" height="20"><Text class="small" text=")" + std::to_string(i) + R"("/></Image>)";
    return xml + "</Button>";
}

// The best of some runs: other programs are in the way too.
template <class Work, class After>
void Measure(const char* what, int runs, Work work, After after) {
    const auto now = [] { return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now().time_since_epoch()).count(); };
    double best = 1e9;
    for (int i = 0; i < runs; ++i) {
        const double start = now();
        work();
        best = std::min(best, now() - start);
        after();
    }
    std::printf("%-50s %10.1f ms\n", what, best);
}

}  // namespace

void MeasureScreens() {
    const auto file = std::filesystem::temp_directory_path() / "football-bench-card.xml";
    std::ofstream(file) << CardLayout();
    const Template card = Template::Load(file.string());
    Window::Open({1920, 1080, true});

    const auto full = Object::Create("full", &Object::Root());
    full->rect.Stretch();
    for (int i = 0; i < 25; ++i)
        card.Instantiate(full.Get())->rect.SetPosition({static_cast<float>(i % 7 - 3) * 260, static_cast<float>(i / 7 - 2) * 200});
    const auto nothing = [] {};
    const auto layOut = [] {
        Frame::LayoutChanged();
        LayoutPass::Run();
    };
    const auto draw = [&] {
        layOut();
        Window::Draw([](Painter& painter) { Canvas::Draw(painter, Object::Root()); });
    };
    Measure("First picture of a screen with 1,000 widgets", 1, draw, nothing);
    Measure("  the next ones", 50, draw, nothing);
    Measure("  its layout", 50, layOut, nothing);
    full->Destroy();

    const auto list = Object::Create("list", &Object::Root());
    const auto fill = [&] {
        for (int i = 0; i < 200; ++i) card.Instantiate(list.Get());
    };
    const auto clear = [&] {
        list->DestroyChildren();
        Frame::Step(0.02);
    };
    Measure("200 cards of 40 widgets", 10, fill, clear);
    std::filesystem::remove(file);

    rusage used{};
    getrusage(RUSAGE_SELF, &used);
    std::printf("%-50s %10.1f MB\n", "Most memory so far", static_cast<double>(used.ru_maxrss) / 1024);
}
