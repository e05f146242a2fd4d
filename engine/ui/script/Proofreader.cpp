/*
 * Walks the active objects in drawing order and gathers what the eye would get: texts still
 * uncovered, and the pictures drawn between them. Each text is then judged by itself, against the
 * shape it stands on and against the texts drawn before it. Buttons are judged separately, by
 * touches tried around their middles. Boxes are compared in canvas units, so scaled objects count
 * at the size they appear.
 */
#include "ui/script/Proofreader.h"

#include "base/Texts.h"
#include "media/TextShape.h"
#include "media/Window.h"
#include "ui/Button.h"
#include "ui/InputField.h"
#include "ui/Text.h"
#include "ui/Wording.h"
#include "ui/layout/LayoutFile.h"
#include "ui/script/Seen.h"

namespace {

// A size is reported only below 25.5, since 25.5 already rounds to 26.
constexpr float smallest = 26, tolerance = 2;
constexpr float finger = 88;

struct Line {
    Text* text;
    Box letters, shown;  // on the canvas; the second without what a mask takes away
    float size;
    bool isCut, isInked;
    size_t pictures;  // how many were drawn before it
};

float OpacityOf(const Object& object) {
    const auto group = object.Find<Group>();
    return (group ? group->Opacity() : 1) * (object.Parent() ? OpacityOf(*object.Parent()) : 1);
}

// The fainter end of the gradient decides, so a fill that fades to nothing at one end doesn't
// cover.
float FillOf(const Image& image) { return std::min(image.Style().fill.top.a, image.Style().fill.bottom.a) / 255.0f * image.Opacity(); }

Line Measure(Text& text) {
    const Box box = text.rect().Bounds();
    const auto shape = TextShape::Make(text.GetText(), text.Style(), box.size);
    const Vec2 size = shape->Size(), free = box.size - size;
    // Alignment 0, 1 and 2 put none, half or all of the free width before the text; the vertical
    // value runs the other way, so 0 adds all the free height to the corner and 2 none.
    const Vec2 corner = box.corner + Vec2{free.x * float(shape->Alignment()) / 2, free.y * (1 - float(text.Style().vertical) / 2)};
    // Takes 11 units off both top and bottom at size 50, so that lines set close together don't
    // count as overlapping.
    const Vec2 leading{0, shape->FontSize() * 0.22f};
    const Box letters = Seen::OnCanvas(text.object(), {corner + leading, size - leading * 2});
    const Placement world = text.rect().World();
    const Box shown = text.object().FindAbove<Mask>() ? Seen::Common(letters, Seen::VisiblePart(text.object())) : letters;
    const float scale = std::hypot(world.b, world.d);
    return {&text, letters, shown, shape->FontSize() * scale, shape->IsCut(), shape->IsInked(scale * Window::PixelsPerUnit()), 0};
}

// The texts that no cover hides, and the pictures and covers, in the order of drawing.
struct Page {
    std::vector<Line> lines;
    std::vector<Box> pictures;

    // Must be called in drawing order: a cover removes only texts already in the list. Pictures
    // are never removed, so the count stored with each text stays valid.
    void Add(const Object& object) {
        Widget* const widget = Seen::WidgetOf(object);
        if (auto* text = dynamic_cast<Text*>(widget)) {
            if (text->GetText().empty() || text->Opacity() * OpacityOf(object) < 0.1f || !Seen::IsVisible(object)) return;
            lines.push_back(Measure(*text));
            lines.back().pictures = pictures.size();
        } else if (const auto* image = dynamic_cast<Image*>(widget)) {
            const bool covers = FillOf(*image) * OpacityOf(object) >= 0.6f;
            if (!covers && !image->GetPicture()) return;
            const Box cover = pictures.emplace_back(Seen::VisiblePart(object));
            if (covers) std::erase_if(lines, [&](const Line& line) { return cover.Contains(line.shown.Center()); });
        }
    }

    // The first text must have been added before the second. With counts of 3 and 5, pictures 3
    // and 4 were drawn between them, and either one parts the texts if it contains the middle of
    // their common area.
    bool Overlap(const Line& below, const Line& above) const {
        const Box both = Seen::Common(below.shown, above.shown);
        if (both.size.x <= tolerance || both.size.y <= tolerance) return false;
        const auto between = std::span(pictures).subspan(below.pictures, above.pictures - below.pictures);
        return std::ranges::none_of(between, [&](const Box& picture) { return picture.Contains(both.Center()); });
    }
};

// Sideways, over the nearest shape that it stands on, or off the canvas. What a mask holds may move out of it.
bool SticksOut(const Line& line) {
    const auto leaves = [&](const Box& room) { return Seen::Common(line.letters, room).size.x < line.letters.size.x - tolerance; };
    // Images without fill, or that don't contain the middle of the letters, are passed over on the
    // way up.
    for (const Object* at = line.text->object().Parent(); at; at = at->Parent()) {
        if (at->Find<Mask>()) return false;
        const Box room = Seen::OnCanvas(*at, at->rect.Bounds());
        if (const auto plate = at->Find<Image>(); plate && FillOf(*plate) > 0 && room.Contains(line.letters.Center())) return leaves(room);
    }
    return leaves({Window::Canvas() * -0.5f, Window::Canvas()});
}

std::string Where(const Widget& widget) { return (widget.element ? widget.element->Where() : "") + widget.object().name; }
std::string Quoted(const Line& line) { return '"' + line.text->GetText() + '"'; }

// The other button that answers a finger which lies a little beside the button's middle.
Ref<Button> Intruder(const Button& button) {
    const Object& object = button.object();
    const bool showsNothing = object.Children().empty() && !button.GetPicture() && FillOf(button) == 0;
    if (showsNothing || !Touches::CanPress(object)) return {};
    const Box box = Seen::OnCanvas(object, object.rect.Bounds());
    const Vec2 middle = box.Center(), hidden = box.size - Seen::VisiblePart(object).size;
    if (Touches::HitTest(middle).Get() != &object || std::max(hidden.x, hidden.y) > tolerance) return {};
    // Touches are tried 88 / 2 - 2 = 42 units from the middle; a hit on the button's own content
    // doesn't count.
    constexpr float reach = finger / 2 - tolerance;
    for (const Vec2 way : {Vec2{-reach, 0}, Vec2{reach, 0}, Vec2{0, -reach}, Vec2{0, reach}})
        if (const Ref<Object> hit = Touches::HitTest(middle + way); hit && !hit->IsBelow(object))
            if (const auto other = hit->Find<Button>()) return other;
    return {};
}

}  // namespace

// Excuses the wording, not the object: the same words are excused wherever they show up later.
void Proofreader::ExcuseWritten() {
    std::vector<Ref<Text>> texts;
    Object::Root().FindAll(texts);
    for (const auto& text : texts)
        if (text->Key().empty()) excused.insert(text->GetText());
}

std::vector<Proofreader::Fault> Proofreader::Read() const {
    Page page;
    Seen::EachBelow(Object::Root(), [&](const Object& object) { page.Add(object); });
    std::vector<Fault> faults;
    for (const Line& line : page.lines) {
        const Text& text = *line.text;
        // False is for faults that waiting can't mend, true for those that a movement may end;
        // Script::Shoot waits only for the latter.
        const auto fault = [&](const std::string& what, bool mayPass) {
            faults.push_back({Quoted(line) + " " + what + " (" + Where(text) + ")", mayPass});
        };
        // What stands directly in an input field counts as a name, as the player may type anything
        // there.
        const bool isName = text.isName || text.object().Parent()->Find<InputField>();
        if (!isName && line.isCut) fault("is condensed, broken within a word or ends in \"...\"", false);
        if (!isName && !Texts::Has(text.Key()) && !excused.contains(text.GetText()) && Wording::IsUntranslated(text.GetText()))
            fault("isn't from the language table, nor of class \"name\"", false);
        if (!line.isInked) fault("is drawn without its first or last letters", false);
        if (line.size < smallest - 0.5f) fault("is drawn at size " + std::to_string(std::lround(line.size)), true);
        if (SticksOut(line)) fault("runs over the edge", true);
        // Compares with earlier texts only, so each pair is tested once and in the order that
        // Overlap needs.
        for (const Line* below = page.lines.data(); below != &line; ++below)
            if (below->text->GetText() != text.GetText() && page.Overlap(*below, line)) fault("lies on " + Quoted(*below), true);
    }
    std::vector<Ref<Button>> buttons;
    Object::Root().FindAll(buttons);
    for (const auto& button : buttons)
        if (const auto other = Intruder(*button))
            faults.push_back({Where(*button) + " has no room for a finger beside " + Where(*other), true});
    return faults;
}
