/*
 * Lays out styled texts with Pango at one fixed size, scales the result to the wanted font size
 * and paints it with Cairo into sprites. Make looks for a living shape of the same text, style and
 * room, and otherwise has Fit build, measure and shrink a new one. Draw takes a sprite from the
 * sizes kept so far or has another painted. Painting drops the layout, and the next use builds it
 * again from the fields that Fit has settled. The contexts, the letter sizes and the table of
 * known shapes are shared by all texts without a lock.
 */
#include "media/TextShape.h"

#include <pango/pangocairo.h>

#include "media/TextContent.h"

namespace {

// The line box, as shares of the size. Fallback fonts stand on the same lines.
struct Line {
    // The ascent runs from the top of the box down to the baseline.
    float ascent, height;
};
// A line height of the style's own grows or shrinks the box equally above and below the letters:
// with 1.4 instead of 1.2, the ascent goes from 0.983 to 1.083.
Line LineOf(const TextStyle& style) {
    Line line = style.face == Face::Display ? Line{0.91f, 1.16f} : Line{0.983f, 1.2f};
    if (style.lineHeight > 0) line = {line.ascent + (style.lineHeight - line.height) / 2, style.lineHeight};
    return line;
}

// Build picks the entry by the number of the face, so the order has to follow the values of that
// enum.
constexpr const char* families[] = {"Manrope, Noto Sans Arabic, Noto Sans CJK JP",
                                    "League Spartan, Noto Kufi Arabic, Manrope, Noto Sans CJK JP"};

// One for each direction: texts are laid out anew when their context changes.
PangoContext* Context(bool rightToLeft) {
    // Hinting and rounded positions would fit the letters to the pixels of the set size. As the
    // layout is scaled afterwards, both are off, and widths stay in proportion at any size.
    const auto make = [](PangoDirection direction) {
        PangoContext* made = pango_font_map_create_context(pango_cairo_font_map_get_default());
        cairo_font_options_t* options = cairo_font_options_create();
        cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
        cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
        cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
        pango_cairo_context_set_font_options(made, options);
        cairo_font_options_destroy(options);
        pango_context_set_round_glyph_positions(made, FALSE);
        pango_context_set_base_dir(made, direction);
        return made;
    };
    // Made at the first call and kept until the program ends; false picks the first, from left to
    // right.
    static PangoContext* const contexts[] = {make(PANGO_DIRECTION_LTR), make(PANGO_DIRECTION_RTL)};
    return contexts[rightToLeft];
}

// Every text is set in this size and then scaled: each further size would have Pango find and load its fonts once more.
constexpr float setSize = 48;
constexpr float narrowest = 0.7f;  // of the letters' own width

// Cairo keeps the letters of every size that it has shown, which is fast, but adds up to tens of megabytes. So it keeps those of the first
// sizes that come, mostly the theme's own.
bool KeepsLetters(double across, double up) {
    // Sizes are compared exactly, which works because Paint rounds them first. Once 32 pairs are
    // in, they stay, and any other pair gets false.
    constexpr size_t most = 32;
    static std::vector<std::pair<double, double>> kept;
    const std::pair size(across, up);
    if (std::ranges::find(kept, size) != kept.end()) return true;
    if (kept.size() == most) return false;
    kept.push_back(size);
    return true;
}

// All other sizes are filled from outlines, of which Cairo keeps one set. They are taken where there is no edge: it leaves out letters that
// lie far beside a surface.
void FillOutlines(cairo_t* to, PangoLayoutLine* line) {
    // A recording surface without extents has no bounds. The context holds its own reference to
    // it, so the surface outlives the destroy call.
    static cairo_t* const boundless = [] {
        cairo_surface_t* surface = cairo_recording_surface_create(CAIRO_CONTENT_ALPHA, nullptr);
        cairo_t* made = cairo_create(surface);
        cairo_surface_destroy(surface);
        return made;
    }();
    // The pen's place has to be read before the path of `to` is cleared. Both it and the copied
    // path are in user coordinates: the outlines are taken without any scaling, and appending them
    // to `to` applies its matrix.
    double x, y;
    cairo_get_current_point(to, &x, &y);
    cairo_new_path(boundless);
    cairo_move_to(boundless, x, y);
    pango_cairo_layout_line_path(boundless, line);
    cairo_path_t* outlines = cairo_copy_path(boundless);
    cairo_new_path(to);
    cairo_append_path(to, outlines);
    cairo_path_destroy(outlines);
    cairo_fill(to);
}

}  // namespace

// Size, width, lines, condensed and joinsWords are the recipe of the layout: Build must give the
// same lines from them whenever it is called again. The style is a copy, whose alignment Build may
// turn.
struct TextShape::Data {
    std::string key, source;
    TextStyle style;
    float size = 0, width = 0;  // font size after shrinking; room for wrapping
    float condensed = 1;        // the share of their width that the letters keep
    int lines = 0;              // the most that fit; 0 = all
    Vec2 measured;
    bool cut = false, colored = false, joinsWords = false, rightToLeft = false;
    // Owned, and null from the end of a Paint until the next Build.
    PangoLayout* layout = nullptr;
    Sizes sizes;
    Vec2 inkCorner, inkSize;  // units, from the upper left corner of the lines

    ~Data() { Drop(); }
    // From Pango units at the set size to units at the font size: 49152 are 48 at the set size,
    // and 24 when the font size is 24.
    float Units(int pango) const { return float(pango) / PANGO_SCALE * size / setSize; }
    float Across(int pango) const { return Units(pango) * condensed; }
    // The caret stands behind the last byte of the text. Both lengths are in Pango units of the
    // set size, so their ratio needs no scaling. Without any width, the answer is 0.
    float CaretShare() {
        if (!layout) Build();
        PangoRectangle caret, line;
        pango_layout_get_cursor_pos(layout, int(std::strlen(pango_layout_get_text(layout))), &caret, nullptr);
        pango_layout_get_extents(layout, nullptr, &line);
        return line.width > 0 ? float(caret.x - line.x) / float(line.width) : 0;
    }
    // The pointer is cleared so that a later Build or the destructor doesn't release the layout
    // twice.
    void Drop() {
        if (layout) g_object_unref(layout);
        layout = nullptr;
    }

    // The font is set in the same size whatever `size` says, which enters only through the width
    // for wrapping. So after a change of size or condensed, an unwrapped text needs just Measure,
    // but a wrapped one needs Build.
    void Build() {
        Drop();
        const TextContent content = TextContent::Read(source, style.markup, joinsWords);
        colored = !content.spans.empty();
        rightToLeft = content.rightToLeft;
        // Building again changes nothing more, as the alignment is no longer Left by then.
        if (rightToLeft && style.turns && style.align == Align::Left) style.align = Align::Right;
        layout = pango_layout_new(Context(rightToLeft));
        // Otherwise Pango would take the direction of each paragraph from its letters and not from
        // the context.
        pango_layout_set_auto_dir(layout, FALSE);
        PangoFontDescription* font = pango_font_description_new();
        // The description keeps the pointer without copying the names, which is fine for string
        // literals.
        pango_font_description_set_family_static(font, families[int(style.face)]);
        pango_font_description_set_weight(font, PangoWeight(style.weight));
        pango_font_description_set_absolute_size(font, double(setSize) * PANGO_SCALE);
        pango_layout_set_font_description(layout, font);
        pango_font_description_free(font);
        pango_layout_set_text(layout, content.text.data(), int(content.text.size()));
        if (colored) {
            PangoAttrList* list = pango_attr_list_new();
            const auto add = [&](size_t from, size_t to, Color color) {
                // Pango's channels have 16 bits, and 255 * 257 is 65535, the full range. Span ends
                // are byte offsets into the text without its mark-up. The list takes over the
                // attribute, so it isn't freed here.
                PangoAttribute* attribute =
                    pango_attr_foreground_new(guint16(color.r * 257), guint16(color.g * 257), guint16(color.b * 257));
                attribute->start_index = guint(from), attribute->end_index = guint(to);
                pango_attr_list_insert(list, attribute);
            };
            for (const auto& span : content.spans) add(span.from, span.to, span.color);
            pango_layout_set_attributes(layout, list);
            pango_attr_list_unref(list);
        }
        if (width > 0) {
            constexpr int slack = 4;  // a text that was given its own width fits, however that was rounded
            // The room is turned into Pango units at the set size: 480 units at font size 24
            // become 983040, which is 960 pixels at 48. Dividing by Across counts in the
            // condensing too, so narrower letters get more room.
            pango_layout_set_width(layout, int(std::ceil(width / Across(1))) + slack);
            // Breaks fall between words where they can, and within a word that is too long for a
            // line. BreaksLongWord finds the latter.
            pango_layout_set_wrap(layout, PANGO_WRAP_WORD_CHAR);
            if (lines > 0) {
                // A negative height is a number of lines for each paragraph, not a length.
                pango_layout_set_height(layout, -lines);
                pango_layout_set_ellipsize(layout, PANGO_ELLIPSIZE_END);
            }
        }
        // Has to come before Measure, which reads the widened glyphs.
        if (style.cells) SpreadDigits();
        Measure();
    }

    // Centres each digit in a cell of its own, so that a running number stands still.
    void SpreadDigits() {
        // The cell is 30474 Pango units. A digit of 28000 moves right by 1237 and then takes up
        // the whole cell; a digit wider than the cell would move left and still be centred.
        const int cell = int(setSize * 0.62f * PANGO_SCALE);
        // Not the read-only variant, because the glyphs of the lines are changed in place.
        for (GSList* line = pango_layout_get_lines(layout); line; line = line->next)
            for (GSList* run = static_cast<PangoLayoutLine*>(line->data)->runs; run; run = run->next) {
                auto* item = static_cast<PangoGlyphItem*>(run->data);
                // Clusters count their bytes from the start of the run's item, hence its offset.
                const char* text = pango_layout_get_text(layout) + item->item->offset;
                for (int at = 0; at < item->glyphs->num_glyphs; ++at) {
                    // One byte is enough to tell: in UTF-8, the bytes of longer characters are
                    // never in the range of these digits. Digits of other scripts keep their own
                    // width.
                    const char letter = text[item->glyphs->log_clusters[at]];
                    if (letter < '0' || letter > '9') continue;
                    PangoGlyphGeometry& place = item->glyphs->glyphs[at].geometry;
                    place.x_offset += (cell - place.width) / 2;
                    place.width = cell;
                }
            }
    }

    template <class Use>
    void EachLine(const Use& use) {
        // Baselines come from the line box and not from Pango's extents, so a taller fallback font
        // moves no line. At size 40 with a box of 0.983 and 1.2, they lie at 39.32 and 87.32.
        // `use` gets the baseline and the width in units, but the ink in Pango units.
        const Line box = LineOf(style);
        float baseline = box.ascent * size;
        for (GSList* each = pango_layout_get_lines_readonly(layout); each; each = each->next, baseline += box.height * size) {
            auto* line = static_cast<PangoLayoutLine*>(each->data);
            PangoRectangle ink, logical;
            pango_layout_line_get_extents(line, &ink, &logical);
            use(line, baseline, ink, Across(logical.width));
        }
    }
    float Left(float lineWidth) const {
        // Needs the final measured.x, so it is of use only after the first pass of Measure.
        const float free = measured.x - lineWidth;
        if (style.align == Align::Center) return free / 2;
        return style.align == Align::Right || rightToLeft ? free : 0;  // lines begin below each other, wherever they stand as a whole
    }

    void Measure() {
        measured = {0, 0};
        EachLine([&](PangoLayoutLine*, float, const PangoRectangle&, float wide) {
            measured = {std::max(measured.x, wide), measured.y + LineOf(style).height * size};
        });
        // A second pass, because the place of a line depends on the widest of all. Lines without
        // ink, such as empty ones, are left out, or they would stretch the picture.
        float left = 1e9f, top = 1e9f, right = -1e9f, bottom = -1e9f;
        EachLine([&](PangoLayoutLine*, float baseline, const PangoRectangle& ink, float wide) {
            if (ink.width <= 0) return;
            const float x = Left(wide) + Across(ink.x), y = baseline + Units(ink.y);
            left = std::min(left, x), top = std::min(top, y);
            right = std::max(right, x + Across(ink.width)), bottom = std::max(bottom, y + Units(ink.height));
        });
        inkCorner = {left, top};
        // Without any ink the size is zero while the corner keeps its starting values, so test
        // inkSize before using the corner.
        inkSize = right > left ? Vec2{right - left, bottom - top} : Vec2{};
        cut = condensed < 1 || pango_layout_is_ellipsized(layout) || BreaksLongWord() || Parts(TextContent::AreOneWord);
    }

    // Whether a line ends between two letters that stay together.
    bool Parts(bool (*areOneWord)(gunichar, gunichar)) const {
        // Looks back from the start of each line but the first, so there is a character before it.
        // A layout has at least one line, even when its text is empty.
        const char* const text = pango_layout_get_text(layout);
        for (GSList* line = pango_layout_get_lines_readonly(layout)->next; line; line = line->next) {
            const char* const start = text + static_cast<PangoLayoutLine*>(line->data)->start_index;
            const char* before = g_utf8_prev_char(start);
            // The mark between joined letters is skipped, so that the letters themselves are
            // compared.
            if (g_utf8_get_char(before) == TextContent::wordJoiner) before = g_utf8_prev_char(before);
            if (areOneWord(g_utf8_get_char(before), g_utf8_get_char(start))) return true;
        }
        return false;
    }
    // Fit shrinks a text for these breaks, while those found by AreOneWord merely count as cut.
    bool BreaksLongWord() const { return Parts(TextContent::AreLetters); }

    // Better places for the breaks of a text that fits, as far as the room allows.
    void ChooseBreaks(float height) {
        if (pango_layout_get_line_count(layout) < 2 || width <= 0) return;
        // Joining is tried only if it changes the text. It may use the height of the box, or the
        // present height where that is larger or the box sets none.
        if (TextContent::Read(source, style.markup, true).text != pango_layout_get_text(layout)) JoinWords(std::max(height, measured.y));
        if (style.align == Align::Center && source.find('\n') == source.npos) Balance(pango_layout_get_line_count(layout));
    }

    void JoinWords(float height) {
        joinsWords = true;
        Build();
        // If whole words take too much height, the plain text is built again. The flag must match
        // the layout, since Paint may rebuild from it.
        if (measured.y <= height + 0.5f) return;
        joinsWords = false;
        Build();
    }

    // The lines of a centred text are made about equally long, so that no word stands alone in the last one.
    void Balance(int count) {
        float length = 0;
        EachLine([&](PangoLayoutLine*, float, const PangoRectangle&, float wide) { length += wide; });
        // Kept aside, because the loop changes width and each Build changes measured.
        const float room = width, longest = measured.x;
        // Lines of 300 and 100 at size 20 average 200. As 200 + 40 is less than 300, widths of
        // 220, 250 and 280 are tried. The first that keeps two lines and breaks no long word stays
        // in `width` for later builds; if none does, the old room comes back.
        if (length / float(count) + 2 * size >= longest) return;
        for (width = length / float(count) + size; width < longest; width += 1.5f * size) {
            Build();
            if (pango_layout_get_line_count(layout) == count && !BreaksLongWord()) return;
        }
        width = room;
        Build();
    }

    void Fit(Vec2 box) {
        size = style.size;
        width = style.wrap ? box.x : 0;
        Build();
        // A size of 40 may go down to 32 and one of 30 to 26, while 26 or less isn't shrunk.
        const float smallest = std::min(style.size, std::max(style.size * 0.8f, 26.0f));
        const auto fits = [&] {
            // A side of 0 sets no limit, and the height counts only for wrapped texts. Half a unit
            // is allowed for rounding.
            return (box.x <= 0 || measured.x <= box.x + 0.5f) && (box.y <= 0 || !style.wrap || measured.y <= box.y + 0.5f);
        };
        if (!style.shrink || (fits() && !BreaksLongWord())) return ChooseBreaks(box.y);
        if (style.wrap) {
            while ((!fits() || BreaksLongWord()) && size > smallest) {
                // The lines may break differently at each size, so the way down goes in steps of 2
                // with a new layout each time.
                size = std::max(smallest, size - 2);
                Build();
            }
        } else {
            // Without wrapping, the width grows evenly with the size, so one division will do: 40
            // with 230 units in a room of 200 gives 34.
            size = std::max(smallest, std::floor(size * box.x / measured.x));
            Measure();
        }
        if (fits()) return ChooseBreaks(box.y);
        if (!style.wrap) {
            // Next the letters are narrowed, in steps of a twentieth: 200 / 230 is rounded down to
            // 0.85. Their height stays.
            condensed = std::max(narrowest, std::floor(box.x / measured.x * 20) / 20);
            Measure();
            if (fits()) return;
        }
        // The last resort is an ellipsis, which needs a width even for an unwrapped text. In a
        // height of 100, lines of 38.4 leave room for two; one is kept however low the box is.
        width = box.x;
        lines = style.wrap ? std::max(1, int((box.y + 0.5f) / (LineOf(style).height * size))) : 1;
        Build();
    }

    cairo_surface_t* Paint(float scale) {
        if (!layout) Build();
        // Rounding the origin down moves the ink by up to a pixel to the right and down, so the
        // picture has two pixels to spare each way.
        const int w = int(std::ceil(inkSize.x * scale)) + 2, h = int(std::ceil(inkSize.y * scale)) + 2;
        cairo_surface_t* surface = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, w, h);
        cairo_t* to = cairo_create(surface);
        const Vec2 origin = Origin(scale);
        cairo_translate(to, double(-origin.x), double(-origin.y));
        // Barely different sizes are one.
        const double toPixels = std::max(1.0, std::round(double(size * scale) * 32)) / 32 / double(setSize),
                     fromSet = toPixels / double(scale), across = toPixels * double(condensed);
        // Size 24 at a scale of 1.01 would be 24.24 pixels. It is rounded to 24.25, in steps of
        // 1/32, and divided by the set size.
        cairo_scale(to, across, toPixels);
        // Outlines are filled with a single colour, which would lose those of the spans. Coloured
        // texts are asked about first and so take no place among the kept sizes.
        const bool showsLetters = colored || KeepsLetters(across, toPixels);
        const Color color = colored ? style.color : Color{};
        cairo_set_source_rgb(to, color.r / 255.0, color.g / 255.0, color.b / 255.0);
        EachLine([&](PangoLayoutLine* line, float baseline, const PangoRectangle&, float wide) {
            // Left already includes the condensing, and the matrix applies it again, so it is
            // divided out here.
            cairo_move_to(to, double(Left(wide) / condensed) / fromSet, double(baseline) / fromSet);
            showsLetters ? pango_cairo_show_layout_line(to, line) : FillOutlines(to, line);
        });
        cairo_destroy(to);
        // Drawing has to be finished before the pixels are read directly.
        cairo_surface_flush(surface);
        Drop();
        return surface;
    }
    SpritePtr Render(float scale) {
        cairo_surface_t* surface = Paint(scale);
        SpritePtr sprite = Sheets::Put(cairo_image_surface_get_data(surface), cairo_image_surface_get_width(surface),
                                       cairo_image_surface_get_height(surface), cairo_image_surface_get_stride(surface));
        cairo_surface_destroy(surface);
        // Draw needs it to turn the sprite's pixels back into units.
        sprite->scale = scale;
        return sprite;
    }
    bool IsInked(float scale) {
        cairo_surface_t* surface = Paint(scale);
        const int w = cairo_image_surface_get_width(surface), stride = cairo_image_surface_get_stride(surface),
                  end = std::min(w, 4);  // pixels in which the outermost letters begin
        const std::span pixels(reinterpret_cast<const uint32_t*>(cairo_image_surface_get_data(surface)),
                               size_t(cairo_image_surface_get_height(surface)) * size_t(stride) / 4);
        // Any ink in the outer four columns of a side will do. A row may be longer in memory than
        // the picture is wide, so the right side is counted from w and not from the stride.
        bool left = false, right = false;
        for (size_t row = 0; row < pixels.size(); row += size_t(stride) / 4)
            for (int x = 0; x < end; ++x) {
                left |= pixels[row + size_t(x)] != 0;
                right |= pixels[row + size_t(w - 1 - x)] != 0;
            }
        cairo_surface_destroy(surface);
        return left && right;
    }
    // Whole pixels, so that letters are as sharp as they were drawn.
    Vec2 Origin(float scale) const { return {std::floor(inkCorner.x * scale), std::floor(inkCorner.y * scale)}; }
};

static std::unordered_map<std::string, std::weak_ptr<TextShape>>& Known() {
    // Not freed, so that shapes that die while the program ends can still look themselves up.
    static auto& known = *new std::unordered_map<std::string, std::weak_ptr<TextShape>>;
    return known;
}

TextShape::TextShape(std::unique_ptr<Data> data) : data(std::move(data)) {}
TextShape::~TextShape() {
    const auto found = Known().find(data->key);
    // By now a new shape may have the same key; its entry is alive and has to stay.
    if (found != Known().end() && found->second.expired()) Known().erase(found);
}

std::shared_ptr<TextShape> TextShape::Make(std::string_view text, const TextStyle& style, Vec2 box) {
    // The colour is laid on when drawing, unless the text has colours of its own.
    const Color color = style.markup ? style.color : Color{};
    // The height is left out for unwrapped texts, as Fit ignores it there, so labels of different
    // heights share a shape.
    const float numbers[] = {style.size, style.lineHeight, box.x, style.wrap ? box.y : 0};
    // Whatever changes the layout or the picture must be in the key, or different texts would
    // share a shape. A weight of 700 is stored as 70 to fit a byte.
    const uint8_t marks[] = {uint8_t(style.face),
                             uint8_t(style.weight / 10),
                             uint8_t(style.align),
                             style.wrap,
                             style.shrink,
                             style.markup,
                             style.cells,
                             style.turns,
                             color.r,
                             color.g,
                             color.b};
    // The numbers and marks have a fixed length, so the text can follow them without a separator.
    std::string key(reinterpret_cast<const char*>(numbers), sizeof numbers);
    key.append(reinterpret_cast<const char*>(marks), sizeof marks).append(text);
    // The reference stays valid even if the table grows before the shape is entered below.
    auto& known = Known()[key];
    if (auto shape = known.lock()) return shape;
    auto data = std::make_unique<Data>();
    data->key = std::move(key);
    data->source = text;
    data->style = style;
    data->Fit(box);
    // The constructor is private, so std::make_shared can't call it.
    std::shared_ptr<TextShape> shape(new TextShape(std::move(data)));
    known = shape;
    return shape;
}

Vec2 TextShape::Size() const { return data->measured; }
bool TextShape::IsCut() const { return data->cut; }
Align TextShape::Alignment() const { return data->style.align; }
float TextShape::FontSize() const { return data->size; }
float TextShape::CaretShare() const { return data->CaretShare(); }

// A text without ink has nothing to lose and counts as inked.
bool TextShape::IsInked(float scale) { return data->inkSize.x <= 0 || scale <= 0 || data->IsInked(scale); }

TextShape::Drawn TextShape::Draw(float scale, float usual) {
    if (data->inkSize.x <= 0 || scale <= 0) return {};
    // A text that is barely scaled, or on its way to its size, needs no picture of its own.
    const float first = std::max(scale, usual);
    auto [sprite, make] = data->sizes.Pick(data->inkSize * scale, data->inkSize * first);
    if (make) {
        // Turns the width of the picture to be made back into a scale: 100 pixels for 50 units of
        // ink make 2.
        sprite = data->Render(make->x / data->inkSize.x);
        data->sizes.Keep(*make, sprite);
    }
    if (!sprite) return {};
    // The sprite may have another scale than the one asked for, so its own is used. An ink corner
    // at 3.3 with a scale of 2 starts at pixel 6, which is 3 units.
    const float unit = 1 / sprite->scale;
    return {sprite, data->Origin(sprite->scale) * unit, Vec2{float(sprite->width), float(sprite->height)} * unit, data->colored};
}
