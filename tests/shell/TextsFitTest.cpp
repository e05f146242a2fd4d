#include <doctest/doctest.h>

#include "base/Texts.h"
#include "ui/Layout.h"
#include "ui/Text.h"
#include "ui/layout/LayoutFile.h"
#include "ui/layout/LayoutGroup.h"

static bool IsTranslated(const Text& text) {
    return text.element &&
           std::ranges::any_of(text.element->attributes, [](const auto& given) { return given.field->name == std::string("key"); });
}

TEST_CASE("Translated texts have room in every layout") {
    // Under a hidden parent nothing of a screen runs. What rows and grids place is left out: they give their texts the room they need.
    const auto parent = Object::Create("hidden", &Object::Root(), false);
    parent->rect.SetSize({1920, 1080});
    for (const std::string& path : Layout::All()) {
        const auto screen = Layout::Instantiate(path, parent.Get());
        std::vector<Ref<Text>> texts;
        screen->FindAll(texts);
        for (const auto& text : texts) {
            if (!IsTranslated(*text) || text->object().Parent()->Find<LayoutGroup>() || text->rect().Width() <= 0) continue;
            for (int language = 0; language < static_cast<int>(Texts::languages.size()); language++) {
                Texts::Select(language);
                INFO(path << ", " << Texts::Code() << ": " << text->GetText());
                CHECK_FALSE(text->IsCut());
            }
        }
        screen->Destroy();
    }
}
