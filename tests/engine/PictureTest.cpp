// What ends up on the screen, read back from a small window of 192 x 108 pixels: one pixel is 10 units.
#include <cairo.h>

#include "base/Assets.h"
#include "media/Sheets.h"
#include "media/TextShape.h"
#include "media/Window.h"
#include "tests/fixtures/Inline.h"
#include "ui/Button.h"
#include "ui/Canvas.h"
#include "ui/Group.h"
#include "ui/Text.h"
#include "ui/layout/Theme.h"

static Ref<Object> Show(const std::string& xml, int width = 192, int height = 108) {
    Window::Open({width, height, true});
    const auto page = MakeLayout(xml);
    // Without a frame the page would not be laid out yet when it is drawn or touched.
    Frame::Step(0.1);
    return page;
}

// Takes the picture when it is constructed, so later changes on the screen need a new Shot. It
// owns the cairo surface and frees it at its end; a copy would free it twice, so it is held only
// as a local or a temporary.
struct Shot {
    Shot() {
        REQUIRE(Canvas::Shot("shot.png"));
        image = cairo_image_surface_create_from_png("shot.png");
    }
    ~Shot() { cairo_surface_destroy(image); }
    uint32_t At(int x, int y) const {
        // Rows are stride bytes apart, which may be more than four bytes for each pixel of the
        // width.
        const unsigned char* row = cairo_image_surface_get_data(image) + ptrdiff_t(y) * cairo_image_surface_get_stride(image);
        // Cairo keeps a pixel in one native 32-bit word with alpha on top. The mask leaves
        // 0xRRGGBB, which the cases compare directly.
        return reinterpret_cast<const uint32_t*>(row)[x] & 0xFFFFFF;
    }
    // Black columns count as the space between letters.
    std::vector<int> Columns(int top, int bottom) const {
        std::vector<int> sums;
        for (int x = 0; x < cairo_image_surface_get_width(image); ++x) {
            int sum = 0;
            // Blue alone is enough to find white letters on black. The row at bottom is no longer
            // counted.
            for (int y = top; y < bottom; ++y) sum += At(x, y) & 0xFF;
            sums.push_back(sum);
        }
        return sums;
    }
    cairo_surface_t* image;
};

// Lets each channel differ by 2, as blending half of 255 may round either way.
static bool Near(uint32_t color, uint32_t wanted) {
    for (const int shift : {0, 8, 16})
        if (std::abs(int(color >> shift & 255) - int(wanted >> shift & 255)) > 2) return false;
    return true;
}

TEST_CASE("colours and opacity come out as they were written") {
    const auto page = Show(R"(
        <Screen>
            <Image fill="#FFFFFF"/>
            <Image fill="#FF0000 50%" left="0" top="0" width="480" height="540"/>
            <Group opacity="0.5" left="480" top="0" width="480" height="540"><Image fill="#0000FF" radius="100"/></Group>
            <Mask insets="100 0 0 0" left="960" top="0" width="480" height="540"><Image fill="#00FF00"/></Mask>
            <Image fill="#000000 > #FFFFFF" left="1440" top="0" width="480" height="1080"/>
            <Image picture="glyph/shield" color="#FF00FF" left="0" top="540" width="480" height="540"/>
        </Screen>)");
    // Ten units are one pixel. The group begins at x = 48 and its radius is 10 pixels, so its
    // corner pixel stays white. The mask begins at 96 and its left inset hides 10 more, so 100 is
    // white and 110 is green. Half way down, at 54 of 108, the gradient from black to white is mid
    // grey.
    const Shot shot;
    CHECK(Near(shot.At(20, 20), 0xFF7F7F));
    CHECK(Near(shot.At(72, 27), 0x7F7FFF));
    CHECK(shot.At(48, 0) == 0xFFFFFF);  // outside the round corner
    CHECK(shot.At(100, 20) == 0xFFFFFF);
    CHECK(shot.At(110, 20) == 0x00FF00);
    CHECK(Near(shot.At(160, 54), 0x808080));
    CHECK(shot.At(24, 81) == 0xFF00FF);
}

TEST_CASE("what only takes touches is painted nowhere") {
    const auto page =
        Show(R"(<Screen><Image fill="#FFFFFF"/><Image touch="true"/><Button/><Image class="scrim" color="white 0%"/></Screen>)");
    const Shot shot;
    // The white ground covers the window once. An image only for touches, an empty button and a
    // wholly transparent scrim must add nothing to that.
    CHECK(Window::TimesPainted() == doctest::Approx(1));
}

TEST_CASE("a cut-out shows and hands on what lies under its hole") {
    const auto page = Show(R"(
        <Screen>
            <Image fill="#FFFFFF"/>
            <Button name="target" left="200" top="200" width="400" height="200"/>
            <CutOut name="cover" color="#000000" margin="10"/>
        </Screen>)");
    const auto cover = page->FindChild("cover")->Find<CutOut>();
    const auto target = page->FindChild("target");
    const Vec2 inside = target->rect.WorldPosition(), outside{0, 0};
    // Without a target there is no hole, and the cover takes each touch.
    CHECK(Touches::HitTest(inside) == cover->object());
    cover->SetTarget(target);
    CHECK(Touches::HitTest(inside) == target);
    // The target is 400 wide, so 205 from its middle lies 5 beyond its edge: within the margin of
    // 10 that is seen through, but not within what can be touched.
    for (const Vec2 covered : {outside, inside + Vec2{205, 0}})
        CHECK(Touches::HitTest(covered) == cover->object());  // the margin is only seen
    const Shot shot;
    CHECK(shot.At(40, 30) == 0xFFFFFF);
    // The target ends at 600 and the margin at 610, so pixel 60 is the last one open and 61 is
    // black.
    CHECK(shot.At(60, 30) == 0xFFFFFF);
    CHECK(shot.At(61, 30) == 0);
    CHECK(shot.At(100, 80) == 0);
}

TEST_CASE("only backgrounds are drawn beside the canvas") {
    const char* const page = R"(
        <Screen>
            <Image bleed="true" fill="#0000FF"/>
            <Image fill="#FF0000" left="-400" top="0" width="500" height="100"/>
        </Screen>)";
    Show(page, 292, 108);
    // The window would be 2920 units wide but the canvas stops at 2200. That leaves 360 units, or
    // 36 pixels, beside it on each side.
    CHECK(Window::Canvas() == Vec2{2200, 1080});
    const Shot shot;
    CHECK(shot.At(2, 2) == 0x0000FF);
    // The red image starts far to the left of the canvas but is cut at its edge, pixel 36: 34
    // shows the ground and 38 is red.
    CHECK(shot.At(34, 2) == 0x0000FF);
    CHECK(shot.At(38, 2) == 0xFF0000);
    CHECK(shot.At(289, 100) == 0x0000FF);
}

TEST_CASE("Arabic runs right to left, its numbers keep their form, and only paragraphs turn to the right") {
    // What stands at the left end of the whole is the part that is named.
    const std::pair<std::string, std::string> cases[]{
        {"مستوى 5 نقاط", "نقاط"}, {"خطة 4-1-2", "4-1-2"}, {"نقاط +25", "+25"}, {"ضد Star 1", "Star 1"}};
    for (const auto& [whole, leftmost] : cases) {
        CAPTURE(whole);
        const auto line = [](const std::string& text, const char* top) {
            return R"(<Text size="160" left="0" height="300" text=")" + text + R"(" top=")" + top + R"("/>)";
        };
        const auto page = Show("<Screen>" + line(whole, "0") + line(leftmost, "400") + "</Screen>");
        const Shot shot;
        // The whole line and its part are drawn below each other with the same left edge, so their
        // columns can be compared one by one.
        const auto joined = shot.Columns(0, 30), part = shot.Columns(40, 70);
        // Searched from the right, base() lies just past the last column with ink, so the
        // difference is the width of the part.
        const auto width = std::find_if(part.rbegin(), part.rend(), [](int sum) { return sum > 0; }).base() - part.begin();
        // An empty or tiny part would match anything.
        REQUIRE(width > 10);
        // Letters don't snap to pixels, so their edges may be shaded a little otherwise.
        const auto distance = [](int one, int other) { return std::abs(one - other); };
        const int difference = std::transform_reduce(part.begin(), part.begin() + width, joined.begin(), 0, std::plus(), distance);
        // Up to a twentieth of the part's ink may differ.
        CHECK(difference < std::reduce(part.begin(), part.end()) / 20);
        page->Destroy();
    }
    Show(R"(<Screen><Text class="paragraph" size="160" text="مستوى" top="0" height="300"/></Screen>)");
    const auto columns = Shot().Columns(0, 30);
    // In the paragraph style the first ink has to lie in the right half of the screen.
    CHECK(std::ranges::find_if(columns, [](int sum) { return sum > 0; }) - columns.begin() > std::ssize(columns) / 2);
    // Others stay at the left, but their lines begin below each other.
    Show(R"(<Screen><Text size="160" wrap="true" vertical="top" text="مستوى مستوى&#10;لا" left="0" top="500" width="1500"
        height="500"/></Screen>)");
    const Shot heading;
    const auto begin = [&](int top) {
        const auto line = heading.Columns(top, top + 17);
        // A right-to-left line begins at its right end, so this looks for the last column with ink
        // and returns the place just past it.
        return line.rend() - std::find_if(line.rbegin(), line.rend(), [](int sum) { return sum > 0; });
    };
    // The text box ends at pixel 150, so a line that begins before 140 wasn't pushed to the right.
    CHECK(begin(50) < 140);
    // Both lines must begin at the same right edge, though the second is much shorter.
    CHECK(std::abs(begin(50) - begin(69)) <= 2);
}

TEST_CASE("a long line keeps its first and its last letter, however small it is drawn") {
    const auto inkOf = [](const char* text, float size) {
        const auto page = Show("<Screen><Text left=\"0\" top=\"0\" height=\"200\" size=\"" + std::to_string(size) + "\" text=\"" + text +
                               "\"/></Screen>");
        const auto columns = Shot().Columns(0, 20);
        page->Destroy();
        const auto isInk = [](int sum) { return sum > 0; };
        // The first column with ink and the one past the last, in pixels.
        return std::pair(std::ranges::find_if(columns, isInk) - columns.begin(),
                         std::find_if(columns.rbegin(), columns.rend(), isInk).base() - columns.begin());
    };
    // Only the first sizes that come are drawn with letters that were kept.
    for (float size = 26; size < 56; size += 0.7f)
        for (const char* text : {"This is your last chance to prepare before the match starts.",
                                 "هذه فرصتك الأخيرة للاستعداد قبل أن تبدأ المباراة القادمة اليوم."}) {
            CAPTURE(text);
            CAPTURE(size);
            TextStyle style;
            style.size = size;
            const auto [first, end] = inkOf(text, size);
            CHECK(first <= 1);
            // The size TextShape measures is in units, hence the division by ten. A lost last
            // letter would make the ink clearly narrower than that. The style here sets only the
            // size, as the Text element does.
            CHECK(float(end) == doctest::Approx(TextShape::Make(text, style)->Size().x / 10).epsilon(0.02));
        }
}

TEST_CASE("a picture takes the place of an older one when it is whole, as another program may read or write that") {
    Show(R"(<Screen><Image fill="#FF0000"/></Screen>)");
    REQUIRE(Canvas::Shot("shared.png"));
    // A hard link is a second name for the same file. If the next shot wrote into that file,
    // read.png would change with it; keeping its size shows that a new file took over the name.
    std::filesystem::create_hard_link("shared.png", "read.png");
    const auto size = std::filesystem::file_size("read.png");
    Show(R"(<Screen><Image class="yellow" left="100" top="100" width="800"/></Screen>)");
    REQUIRE(Canvas::Shot("shared.png"));
    CHECK(std::filesystem::file_size("read.png") == size);
    CHECK(std::filesystem::file_size("shared.png") != size);

    // A directory of that name can't be replaced by a picture, so the shot has to fail.
    std::filesystem::create_directory("taken.png");
    CHECK_FALSE(Canvas::Shot("taken.png"));
    for (const auto& entry : std::filesystem::directory_iterator("."))  // nor is half a one left behind
        CHECK((entry.path() == "./taken.png" || !entry.path().string().starts_with("./taken.png")));
}

TEST_CASE("everything is drawn again after the device lost its textures") {
    Show(
        R"(<Screen><Button class="yellow" left="100" top="100" width="800"/><Text class="giant" text="Goal!"/><Image picture="glyph/lock" width="300" height="300"/></Screen>)");
    const auto sum = [] {
        const auto columns = Shot().Columns(0, 108);
        return std::accumulate(columns.begin(), columns.end(), 0);
    };
    const int before = sum();
    // Two empty screens would be equal as well and prove nothing.
    REQUIRE(before > 0);
    Sheets::Reset();
    // Compared exactly: letters, button and picture must come back as they were, not just nearly.
    CHECK(sum() == before);
}

TEST_CASE("a screen that shows everything asks for no more drawing") {
    const auto page = Show(R"(
        <Screen>
            <Button class="yellow" text="Play" left="100" top="100" width="800"/>
            <Image picture="icons/coin" left="300" top="300" width="96" height="96"/>
            <Image picture="icons/coin" left="500" top="300" width="50" height="50"/>
        </Screen>)");
    const auto draws = [] {
        int count = 1;
        // Draw returns whether more drawing is wanted. Between the draws, pictures that are still
        // loading are finished so that the next draw can use them. A result of 1 means the first
        // draw was already enough; 20 stops a screen that never settles.
        for (; count < 20 && Window::Draw(Canvas::DrawAll); ++count) Pictures::Finish();
        return count;
    };
    CHECK(draws() < 6);
    CHECK(draws() == 1);
    // The new scale changes the size at which everything is drawn, so a few more draws are allowed
    // before it settles again.
    page->rect.SetScale(0.7f);
    CHECK(draws() < 6);
    CHECK(draws() == 1);
}

TEST_CASE("a label shrinks a little, is condensed, and then ends early") {
    TextStyle style;
    style.size = 40;
    const Vec2 whole = TextShape::Make("Alder Vale Wanderers", style)->Size();
    const auto tight = TextShape::Make("Alder Vale Wanderers", style, {whole.x * 0.9f, 50});
    CHECK(tight->FontSize() < 40);
    CHECK(tight->Size().x <= whole.x * 0.9f + 0.5f);
    CHECK_FALSE(tight->IsCut());
    const auto condensed = TextShape::Make("Alder Vale Wanderers", style, {whole.x * 0.62f, 50});
    // Letters shrink to 0.8 of their size and are then condensed to 0.75 of their width, together
    // 0.6, which still fits into 0.62. IsCut is true here although no letter is missing.
    CHECK(condensed->Size().x == doctest::Approx(whole.x * 0.8f * 0.75f));  // every letter is there
    CHECK(condensed->IsCut());
    const auto cut = TextShape::Make("Alder Vale Wanderers", style, {whole.x * 0.5f, 50});
    // Half the width is less than 0.6, so the text ends early, at the smallest size of 40 x 0.8 =
    // 32.
    CHECK(cut->FontSize() == 32);
    CHECK(cut->IsCut());
    style.size = 28;
    // 0.8 of 28 would be 22.4, but letters don't shrink below 26.
    CHECK(TextShape::Make("Alder Vale Wanderers", style, {100, 50})->FontSize() == 26);
    style.wrap = true;
    const auto lines = TextShape::Make("Alder Vale Wanderers", style, {200, 0});
    CHECK(lines->Size().x <= 200);
    CHECK(lines->Size().y > 60);
    style = {};
    style.cells = true;
    // With cells each digit takes the same room, so a running clock doesn't jitter.
    CHECK(TextShape::Make("11:11", style)->Size().x == TextShape::Make("08:08", style)->Size().x);
}

TEST_CASE("a paragraph is broken between words, and a centred one into even lines") {
    TextStyle style;
    style.wrap = true;
    // A room of 0 sets no limit to the width, so the default gives the natural width. The lambda
    // sees style by reference, and the centring set further down holds for the later calls too.
    const auto widthOf = [&](const char* text, float room = 0) { return TextShape::Make(text, style, {room, 0})->Size().x; };
    for (const auto& [text, firstLine] :
         {std::pair{"選手が増えました。ゲームプラン", "選手が増えました。"}, {"가나다라마바 사아자차", "가나다라마바"}})
        CHECK(widthOf(text, widthOf(text) - 10) == doctest::Approx(widthOf(firstLine)).epsilon(0.06));
    // That may take a further line, where there is room for it.
    const char* const threeWords = "選手強化を楽しみました続けよう。";
    // Room for the first nine characters and a little more, which ends within a word. Breaking
    // before that word needs a further line, and a height of 200 has room for it.
    const float nine = widthOf("選手強化を楽しみま") + 4;
    CHECK(TextShape::Make(threeWords, style, {nine, 0})->IsCut());
    CHECK_FALSE(TextShape::Make(threeWords, style, {nine, 200})->IsCut());
    const char* const sentence = "Every match you play with it counts towards its next level";
    // Just too narrow for one line. Aligned left, the first line is nearly full and the second
    // short; centred, both are about half as wide at the same height.
    const float room = widthOf(sentence) - 10;
    const Vec2 uneven = TextShape::Make(sentence, style, {room, 0})->Size();
    style.align = Align::Center;
    const Vec2 even = TextShape::Make(sentence, style, {room, 0})->Size();
    CHECK(even.y == uneven.y);
    CHECK(even.x < uneven.x * 0.7f);
    // A long word stays whole, if need be in smaller letters.
    const float word = widthOf("internationalisation");
    // Only "of" goes to the second line, so the long word alone sets the width.
    CHECK(widthOf("internationalisation of", word + 10) == doctest::Approx(word));
    // At 0.95 of its width the word fits in smaller letters. Half of its width is too little for
    // that, and the text is cut.
    const auto tight = TextShape::Make("internationalisation of", style, {word * 0.95f, 0});
    CHECK(tight->FontSize() < style.size);
    CHECK_FALSE(tight->IsCut());
    CHECK(TextShape::Make("internationalisation of", style, {word * 0.5f, 0})->IsCut());
}

TEST_CASE("a widget that gets the value it has asks for no drawing") {
    const auto page = Show(R"(<Screen><Image name="i" color="sun" amount="0.5"/><Text name="t" text="a &lt;b>" markup="true"/></Screen>)");
    const auto image = page->FindChild("i")->Find<Image>();
    const auto text = page->FindChild("t")->Find<Text>();
    Frame::Step(0.1);
    // The page has to be settled first, or drawing still due from its making would hide what the
    // setters do.
    REQUIRE_FALSE(Frame::NeedsDrawing());
    image->SetFill(0.5f);
    image->SetColor(Theme::ReadColor("sun"));
    image->SetPicture(Picture());
    // The same text that the attribute holds once the XML entity is decoded.
    text->SetText("a <b>");
    CHECK_FALSE(Frame::NeedsDrawing());
    CHECK(text->GetText() == "a <b>");
    // Values outside 0 to 1 are held at the nearer end, and one that isn't a number becomes 0.
    image->SetFill(7);
    CHECK(image->Fill() == 1);
    image->SetFill(std::numeric_limits<float>::quiet_NaN());
    CHECK(image->Fill() == 0);
    CHECK(Frame::NeedsDrawing());
}

TEST_CASE("pictures come by a checked name") {
    CHECK(Picture::Load("icons/coin"));
    CHECK(Picture::Load("icons/coin").Name() == "icons/coin");
    CHECK(Picture::Load("icons/coin").Size() == Vec2{96, 96});
    // Refused are a missing picture, a way up out of the folder, an absolute path, a doubled
    // slash, a file ending and an empty name.
    for (const char* path : {"icons/nothing", "../pictures/icons/coin", "/etc/passwd", "icons//coin", "icons/coin.svg", ""}) {
        CAPTURE(path);
        CHECK_FALSE(Picture::Load(path));
    }
    Picture later;
    Picture::LoadLater("icons/gem", [&](Picture picture) { later = picture; });
    // Completes what LoadLater has begun. The callback writes to a local variable, so it must have
    // run before this case ends.
    Pictures::Finish();
    CHECK(later.Name() == "icons/gem");
}

TEST_CASE("the gallery shows every widget without a fault") {
    // The gallery is found from the asset folder: beside it there has to be a folder named tests.
    // canonical throws if the asset folder doesn't exist.
    const auto file = std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/gallery.xml";
    CHECK(Layout::Check(file.string()) == std::vector<std::string>());
}

TEST_CASE("Drawing: what an opaque ground covers is left out, and an unchanged frame isn't shown again") {
    const auto page = Show(R"(
        <Screen>
            <Mask width="400" height="400"><Image name="below" fill="#FF0000" radius="20"/></Mask>
            <Group name="screen"><Image name="ground" bleed="true" fill="#0000FF"/></Group>
            <Image name="above" fill="#00FF00" left="0" top="0" width="100" height="100"/>
        </Screen>)");
    const auto frames = [] {
        Window::Draw(Canvas::DrawAll);
        // The count runs on from frame to frame, so only its difference between two calls tells
        // whether one was shown.
        return Window::Done().frames;
    };
    const auto screen = page->FindChild("screen")->Find<Group>();
    const auto below = page->FindChild("below")->Find<Image>(), ground = page->FindChild("ground")->Find<Image>();
    // Tells whether the lower image is part of the drawing by changing it: the count of frames
    // grows only if the change matters for the result. The first call uses up the frame that
    // resetting the opacity may cause, and the check in between makes sure that an unchanged page
    // shows none.
    const auto isBelowDrawn = [&] {
        below->SetOpacity(1);
        frames();
        const long before = frames();
        CHECK(frames() == before);
        below->SetOpacity(0.5f);
        return frames() > before;
    };
    CHECK_FALSE(isBelowDrawn());
    CHECK(Shot().At(5, 5) == 0x00FF00);
    // The ground hides what is below it only while it is opaque and covers the whole window. A
    // group at 0.9, a shift by 10 units and a ground at 0.9 each break that, and each is undone
    // before the next is tried.
    screen->SetOpacity(0.9f);
    CHECK(isBelowDrawn());
    screen->SetOpacity(1);
    screen->rect().SetPosition({10, 0});
    CHECK(isBelowDrawn());
    screen->rect().SetPosition({0, 0});
    ground->SetOpacity(0.9f);
    CHECK(isBelowDrawn());

    const long before = frames();
    Window::Resize(192, 108);  // what it showed may be lost
    // One frame is shown even though neither the size nor the page has changed.
    CHECK(frames() == before + 1);
}

TEST_CASE("Drawing: a picture is whole after its window has grown") {
    Show(R"(<Screen><Image bleed="true" fill="#00FF00"/></Screen>)");
    CHECK(Shot().At(5, 5) == 0x00FF00);
    Window::Resize(1024, 768);
    Frame::Step(0.1);
    const Shot grown;
    // The new window has another shape than the old one, so the corners show whether the
    // background reaches beyond the canvas on all sides.
    for (const int x : {5, 1018})
        for (const int y : {5, 762}) CHECK(grown.At(x, y) == 0x00FF00);
}

TEST_CASE("Drawing: textures are given back, but for the spared one") {
    Show("<Screen/>");
    const std::vector<unsigned char> pixels(1000 * 1000 * 4);
    const auto megabytes = [] {
        // Two frames end without using the sprites, so textures that no recent frame needed can be
        // given back before they are counted. The shift turns bytes into megabytes.
        Sheets::EndFrame();
        Sheets::EndFrame();
        return Sheets::TextureBytes() >> 20;
    };
    Window::Draw(Canvas::DrawAll);
    std::vector<SpritePtr> sprites;
    // Each takes 500 x 200 x 4 bytes, together about 23 MB; 2000 is the length of a row in bytes.
    for (int i = 0; i < 60; ++i) sprites.push_back(Sheets::Put(pixels.data(), 500, 200, 2000));  // one frame needs them all
    CHECK((Sheets::TextureBytes() >> 20) > 20);
    CHECK(std::ranges::all_of(sprites, &Sprite::sheet));
    // The sprites are still held here, so holding one doesn't keep its texture. Whoever keeps a
    // sprite has to look whether its sheet is still set.
    CHECK(megabytes() == 10);  // the main sheet stays
    sprites.clear();

    for (int i = 0; i < 5; ++i) {
        sprites.push_back(Sheets::Put(pixels.data(), 1000, 1000, 4000));
        if (i == 0) Sheets::Spare(sprites[0]);
        // Five of these pictures take about 4 MB each and would need 19, but no more than 12 may
        // stay beside the main sheet. The spared first and the newest survive, and the second has
        // to go.
        CHECK(megabytes() <= 10 + 12);
    }
    CHECK(sprites[0]->sheet);
    CHECK_FALSE(sprites[1]->sheet);
    CHECK(sprites[4]->sheet);
}

TEST_CASE("Drawing: a soft picture fills its place from a small texture") {
    // At this window size one unit is one pixel. The halo has a radius of 900 around the middle,
    // so 850 lies within it and 940 outside.
    Show(R"(<Screen><Image picture="reveal/halo" center="0 0" width="1800" height="1800"/></Screen>)", 1920, 1080);
    const Shot shot;
    CHECK(shot.At(960 + 850, 540) != shot.At(960 + 940, 540));
    CHECK((Sheets::TextureBytes() >> 20) < 10 + 4);  // at full size it takes 12 MB beside the shared sheet
}

TEST_CASE("Drawing: a text is measured anew when it changes") {
    const auto page = Show(R"(<Screen><Text name="text" key="Squad" wrap="true"/></Screen>)");
    const auto text = page->FindChild("text")->Find<Text>();
    const Vec2 word = text->Measure();
    text->SetFontSize(56);
    // Fails if the width measured at the old size is still handed out.
    CHECK(text->Measure().x > 1.8f * word.x);
    text->SetText("one two three four five six");
    const Vec2 line = text->Measure();
    CHECK(line.x > 4 * word.x);
    CHECK(text->Measure(200).y > 2 * line.y);
    // Measuring for a width of 200 must not change what is measured without one.
    CHECK(text->Measure() == line);
}
