// A text. `key` is looked up in the language table and follows the language until code writes the text.
//
//     <Text class="title" key="Squad"/>     <Text text="12" size="34" color="sun"/>
#pragma once
#include <memory>

#include "media/Styles.h"
#include "ui/Widget.h"

class TextShape;

class Text : public Widget, protected TextStyle {
public:
    void SetText(std::string value);
    void SetText(int value) { SetText(std::to_string(value)); }
    const std::string& GetText() const;  // as it was written
    void SetKey(std::string value);
    const std::string& Key() const { return key; }  // none when code wrote the text
    void SetColor(::Color value);
    ::Color Color() const { return color; }
    void SetOpacity(float value) { SetColor(WithOpacity(color, value)); }
    float Opacity() const { return float(color.a) / 255; }
    void SetFontSize(float value);
    Align GetAlign() const { return align; }
    float TextWidth() const;   // on one line, in units
    float CaretShare() const;  // see TextShape
    bool IsCut() const;        // there isn't room for all of it
    void SetLook(std::string_view themeClass);
    void CopyLook(const Text& other);  // and its words
    const TextStyle& Style() const { return *this; }
    bool isName = false;  // of a person, club or place: it is in no language, and may end in "..."

    void Draw(Painter& painter) override;
    std::optional<Vec2> ContentSize(float width) override;
    std::string ShownText() const override { return GetText(); }

private:
    REFLECTED
    friend class Button;
    void Changed();
    mutable std::string text;
    std::string key;
    std::optional<::Color> instead;  // while its button doesn't respond
    std::shared_ptr<TextShape> shape;
    Vec2 shapedFor;
    int shapedLanguage = 0;
    // Shaping is slow, and every layout pass asks for the size again.
    struct KeptSize {
        float width;
        int language;
        Vec2 size;
    };
    std::optional<KeptSize> lastMeasure;
};
