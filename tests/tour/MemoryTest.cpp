// What the game keeps has bounds. The figures of the whole are the bench's ("Career: memory").
#include <doctest/doctest.h>

#include "base/Random.h"
#include "media/Picture.h"
#include "tests/fixtures/Heap.h"
#include "tests/fixtures/RichClub.h"
#include "tests/tour/BlindWindow.h"
#include "tests/tour/Tour.h"
#include "ui/Canvas.h"

static double MegabytesOfTextures() { return static_cast<double>(Sheets::TextureBytes()) / (1 << 20); }

TEST_CASE("Memory: screens that are opened again and again leave nothing behind") {
    StartRich();
    Tour::OpenAllModes();
    OpenBlindWindow();
    Window::Open({.headless = true});  // only what a screen comes to is drawn
    // Repeats for as long as Draw returns true, and finishes the pictures before each further
    // attempt.
    const auto draw = [] {
        while (Window::Draw(Canvas::DrawAll)) Pictures::Finish();
    };
    const std::set<std::string> screens{"StarPassScreen", "ProfileScreen",   "RankingModeScreen",
                                        "GamePlanScreen", "SquadListScreen", "StoreScreen"};
    std::vector<double> heap;
    for (int round = 0; round < 3; ++round) {
        for (const Tour::Way& way : Tour::Ways()) {
            // Compares the name with its page, so "GamePlanScreen" is visited but "GamePlanScreen,
            // formations" isn't.
            if (!screens.contains(way.Name())) continue;
            Tour::Approach(way)();
            Tour::Arrive(way);
            draw();
            Tour::Return();
        }
        draw();
        CHECK(MegabytesOfTextures() < 26);
        // The software renderer's textures lie in the same heap. They have their own bound above
        // and are taken off here.
        heap.push_back(AllocatedMegabytes() - MegabytesOfTextures());
    }
    // The first round may fill what is kept for good, so only the growth from the second to the
    // third counts.
    CHECK(heap[2] - heap[1] < 0.15);
}

TEST_CASE("Memory: sprites of all sizes that come and go share one sheet, and none lies on another") {
    OpenBlindWindow();
    RandomStream chance(1);
    // Large enough for the largest sprite, 300 by 300, so every smaller one can read from it with
    // its own row length.
    const std::vector<uint32_t> pixels(300 * 300);
    std::vector<SpritePtr> sprites;  // all are held, as a hidden screen holds its own
    for (int frame = 0; frame < 60; ++frame) {
        for (int i = 0; i < 20; ++i) {
            // Five of each twenty may be up to 300 high, the others up to 50.
            const int width = chance.Between(1, 300), height = chance.Between(1, i % 4 ? 50 : 300);
            sprites.push_back(Sheets::Put(reinterpret_cast<const unsigned char*>(pixels.data()), width, height, width * 4));
        }
        for (std::size_t i = 0; i < 10; ++i) {  // these are on every screen
            REQUIRE(sprites[i]->sheet);
            // Marked before the frame ends, so that these ten count as used in it and must still
            // have their sheet in the next.
            sprites[i]->used = Sheets::FrameNumber();
        }
        Sheets::EndFrame();
    }
    CHECK(MegabytesOfTextures() <= 10);
    // A sprite without a sheet has no place any more, and its old position would count as an
    // overlap.
    std::erase_if(sprites, [](const SpritePtr& sprite) { return !sprite->sheet; });
    // Of the 1200 sprites enough must be left for the comparison to mean something.
    CHECK(sprites.size() > 100);
    // Touching counts as well: a sprite at 0 that is 10 wide needs its neighbour at 11 or later,
    // not at 10.
    int overlaps = 0;
    for (const SpritePtr& a : sprites)
        for (const SpritePtr& b : sprites)
            overlaps +=
                a != b && a->x <= b->x + b->width && b->x <= a->x + a->width && a->y <= b->y + b->height && b->y <= a->y + a->height;
    CHECK(overlaps == 0);
}

TEST_CASE("Memory: an event that is never raised lets go of listeners that are gone") {
    Event<> rare;
    const auto held = std::make_shared<int>();
    for (int i = 0; i < 20; ++i) {
        const auto owner = Object::Create("listener");
        rare.Add(*owner, [held] {});
        owner->Destroy();
    }
    // One is the test's own. The other may belong to the last listener, which no later Add has
    // swept out.
    CHECK(held.use_count() <= 2);
}
