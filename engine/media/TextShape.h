// A text, shaped and measured once, and drawn from then on as a picture. Equal texts share one.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "media/Sheets.h"
#include "media/Styles.h"

class TextShape {
public:
    // `box` is the room it has; 0 means as much as it needs.
    static std::shared_ptr<TextShape> Make(std::string_view text, const TextStyle& style, Vec2 box = {});
    ~TextShape();

    Vec2 Size() const;   // of the lines, in units
    bool IsCut() const;  // too long even when shrunk: a label is condensed, a word is broken, or the text ends in "..."
    float FontSize() const;
    float CaretShare() const;  // where on its line the next letter comes: 0 is the left end and 1 the right
    Align Alignment() const;   // the style's, unless the text has turned

    struct Drawn {
        SpritePtr sprite;
        Vec2 corner, size;  // relative to the upper left corner of the lines, in units, y down
        bool colored;       // holds colours of its own
    };
    // At so many pixels for each unit; `usual` when nothing is scaled.
    Drawn Draw(float scale, float usual);
    bool IsInked(float scale);  // at both of its ends: drawn so large, it has lost no letters (for tests)

private:
    struct Data;
    explicit TextShape(std::unique_ptr<Data> data);
    std::unique_ptr<Data> data;
};
