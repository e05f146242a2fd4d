#include <doctest/doctest.h>

#include "scene/Frame.h"
#include "shell/screens/Scalers.h"
#include "shell/widgets/FelexiableLayoutGroup.h"
#include "shell/widgets/PopupAnimCS.h"
#include "tests/fixtures/Pass.h"
#include "ui/Layout.h"
#include "ui/Touch.h"

static std::string Shown(Object& object) {
    std::vector<Ref<Text>> texts;
    object.FindAll(texts);
    std::string all;
    for (const auto& text : texts) all += text->GetText() + "|";
    return all;
}

TEST_CASE("a notice starts anew with each call and rises") {
    auto object = Layout::Instantiate("shell/widgets/Notice", &Object::Root());
    const auto notice = object->Find<PopupAnimCS>();
    notice->ShowAnimCommon("one");
    Pass(1);
    CHECK(object->rect.Position().y > 50);
    notice->ShowAnimCommon("two");
    CHECK(object->rect.Position() == Vec2{0, 0});
    CHECK(Shown(*object) == "two||");
    Pass(2);
    CHECK(object->IsActive());
    Pass(0.2);
    CHECK_FALSE(object->IsActive());

    notice->SetAnim(2300, false, 25, 2275, false);
    CHECK_FALSE(object->IsActive());
    notice->StartDeactivation(2300, false, 25, 2275);
    CHECK(Shown(*object) == "Strength: <color=#FFFFFF>2300</color>|-25|");
    Pass(0.25);
    CHECK(Shown(*object) != "C.Strength:2275|-25|");
    Pass(0.5);
    CHECK(Shown(*object) == "Strength:2275|-25|");
    notice->StartDeactivation(2300, true, -25, 2325);
    CHECK(Shown(*object).ends_with("|+25|"));
    notice->ShowAnimCommon("three");  // the counter mustn't write over it
    Pass(0.3);
    CHECK(Shown(*object).starts_with("three|"));
}

TEST_CASE("a fitting grid shares its space") {
    struct Case {
        int fitType, columns, rows, children;
        int expectedColumns, expectedRows;
        float width;
    };
    for (const Case& c :
         {Case{0, 0, 0, 5, 3, 3, 300}, Case{4, 4, 0, 10, 4, 3, 225}, Case{3, 0, 2, 7, 4, 2, 225}, Case{1, 0, 0, 6, 3, 2, 300}}) {
        auto object = Object::Create("grid", &Object::Root());
        object->rect.SetSize({900, 600});
        const auto grid = object->Add<FelexiableLayoutGroup>();
        const auto set = [&](const char* field, int value) {
            Kind::Of(*grid)->FindField(field)->bind(*grid, {nullptr, std::to_string(value), {}});
        };
        set("fitType", c.fitType), set("columns", c.columns), set("rows", c.rows);
        if (c.fitType > 2) grid->cellSize = {225, 100};
        for (int i = 0; i < c.children; ++i) Object::Create("item", object.Get());
        grid->CalculateLayoutInputVertical();
        CHECK(grid->columns == c.expectedColumns);
        CHECK(grid->rows == c.expectedRows);
        const Rectangle& second = object->Child(1)->rect;
        CHECK(second.Width() == doctest::Approx(c.width));
        CHECK(second.OffsetMin().x == doctest::Approx(c.width));
    }
}

TEST_CASE("scale by the screen follows the side that lacks more") {
    CHECK(ScaleByAspectRatio::ScaleFor({1280, 720}) == doctest::Approx(2.0 / 3));
    CHECK(ScaleByAspectRatio::ScaleFor({2400, 1080}) == 1);
}

TEST_CASE("the end of the first touch leaves an effect for a moment") {
    auto object = Layout::Instantiate("shell/widgets/TouchEffects", &Object::Root());
    const auto effects = [&] { return object->Child(0)->ChildCount(); };
    Pass(0.1);
    Touches::Begin(1, {100, 50});
    Pass(0.05);
    Touches::Begin(2, {300, 50});
    Pass(0.05);
    Touches::End(2, {300, 50});
    Pass(0.05);
    CHECK(effects() == 0);
    Touches::End(1, {100, 50});
    Pass(0.05);
    REQUIRE(effects() == 1);
    const Ref<Object> ring = object->Child(0)->Child(0);
    CHECK(ring->rect.WorldPosition() == Vec2{100, 50});
    Pass(0.4);
    CHECK(effects() == 0);
}
