/*
 * Turns an element's attributes into anchors and offsets, once for each canvas shape. ReadPlacing
 * makes two PlacingReaders, which sort the attributes into a horizontal and a vertical Axis and
 * solve them. Vertical distances count downwards until the reader's Solve turns them round. Only
 * the tablet reader follows the parent's stretch; that changes its vertical Axis, so it has to
 * come before Solve.
 */
#include "ui/layout/Placing.h"

#include "base/Split.h"
#include "media/Window.h"
#include "scene/Reflection.h"

ByShape<std::string_view> SplitByShape(std::string_view text) {
    const size_t mark = text.find(" ~ ");
    if (mark == text.npos) return {text, text};
    return {text.substr(0, mark), text.substr(mark + 3)};
}

CanvasShape WindowShape() { return Window::IsTablet() ? CanvasShape::Tablet : CanvasShape::Phone; }

// Above the band nothing moves, below it all of extra is added, and within it a share: with from
// 100, to 300 and extra 360, 50 stays, 200 becomes 380 and 400 becomes 760.
float Stretch::Moved(float y) const { return y + std::round(extra * std::clamp((y - from) / (to - from), 0.0f, 1.0f)); }

namespace {

using GivenAttribute = std::function<const std::string*(std::string_view)>;

constexpr float highestThatKeeps = 140;  // buttons, tabs and lines of text don't stretch

std::vector<float> Measures(std::string_view text, size_t least, size_t most) {
    std::vector<float> numbers;
    for (const std::string& word : Words(text)) BindField(numbers.emplace_back(), Binding{nullptr, word, {}});
    if (numbers.size() < least || numbers.size() > most)
        throw std::runtime_error("expected " + std::to_string(least) + " numbers in '" + std::string(text) + "'");
    return numbers;
}

// One direction of a placement, measured from the parent's left or upper edge.
struct Axis {
    std::optional<float> near, far, size, center;
    float from = 0, to = 1;  // anchors
    bool fits = false;

    struct Span {
        float anchorMin, anchorMax, offsetMin, offsetMax;
    };
    // An edge with a size pins both anchors to that side: far 20 and size 100 give offsets -120
    // and -20. A size alone is centred between the anchors; without any size the span reaches from
    // edge to edge.
    Span Solve() const {
        if (near && far && size) throw std::runtime_error("both edges and a size are given");
        if (center && (near || far)) throw std::runtime_error("an edge and the centre are given");
        if (near && size) return {from, from, *near, *near + *size};
        if (far && size) return {to, to, -*far - *size, -*far};
        if (size || center) {
            if (!size) throw std::runtime_error("the centre is given without a size");
            const float middle = (from + to) / 2, at = center.value_or(0);
            return {middle, middle, at - *size / 2, at + *size / 2};
        }
        return {from, to, near.value_or(0), -far.value_or(0)};
    }
};

// What the attributes say for one shape.
class PlacingReader {
public:
    PlacingReader(const GivenAttribute& given, CanvasShape shape) : given(given), shape(shape) {
        Edge("left", x.near), Edge("right", x.far), Size("width", x);
        Edge("top", y.near), Edge("bottom", y.far), Size("height", y);
        if (const auto shares = Read("anchors", 4)) x.from = (*shares)[0], y.from = (*shares)[1], x.to = (*shares)[2], y.to = (*shares)[3];
        if (const auto at = Read("center", 2)) x.center = (*at)[0], y.center = (*at)[1];
        if (const auto at = Read("pivot", 2)) placing.pivot = {(*at)[0], 1 - (*at)[1]};
        if (const auto scale = Text("scale")) placing.scale = Measures(*scale, 1, 1)[0];
    }

    // Moves or grows with the parent's band, and returns what is left of that for its own inside.
    std::optional<Stretch> Follow(const Stretch& band) {
        // A size without a top hangs from the bottom or the middle, so the parent's new height
        // already moves it.
        if (y.from != 0 || y.to != 1 || (y.size && !y.near)) return {};
        const float top = y.near.value_or(0);
        if (y.size && (*y.size <= highestThatKeeps || given("src") || given("scale"))) {
            // Moves with its middle and keeps its height: in a band from 100 to 300 with 360
            // extra, top 180 and size 40 have their middle at 200. That goes to 380, so the top
            // becomes 360.
            const float middle = top + *y.size / 2;
            y.near = top + band.Moved(middle) - middle;
            return {};
        }
        if (y.near) y.near = band.Moved(top);
        if (y.size) y.size = band.Moved(top + *y.size) - *y.near;
        // What was added above the element is no longer left for its inside: in the same band, top
        // 200 moves by 180, so the children get a band from 0 to 100 with 180 extra.
        const float from = std::max(band.from, top), taken = band.Moved(top) - top;
        if (from >= band.to) return {};
        return Stretch{from - top, band.to - top, band.extra - taken};
    }

    Placing Solve() {
        const Axis::Span across = x.Solve(), down = y.Solve();
        // Down becomes up, so the ends swap: top 20 and height 100 give offsets -120 and -20 from
        // the upper edge.
        placing.anchorMin = {across.anchorMin, 1 - down.anchorMax};
        placing.anchorMax = {across.anchorMax, 1 - down.anchorMin};
        placing.offsetMin = {across.offsetMin, -down.offsetMax};
        placing.offsetMax = {across.offsetMax, -down.offsetMin};
        placing.fitsWidth = x.fits, placing.fitsHeight = y.fits;
        return placing;
    }

private:
    std::optional<std::string_view> Text(const char* name) const {
        const std::string* text = given(name);
        if (!text) return {};
        return SplitByShape(*text).On(shape);
    }
    std::optional<std::vector<float>> Read(const char* name, size_t count) {
        const auto text = Text(name);
        if (!text) return {};
        placing.isGiven = true;
        return Measures(*text, count, count);
    }
    void Edge(const char* name, std::optional<float>& value) {
        if (const auto read = Read(name, 1)) value = read->front();
    }
    void Size(const char* name, Axis& axis) {
        axis.fits = Text(name) == "content";
        if (!axis.fits) return Edge(name, axis.size);
        placing.isGiven = true;
        // Zero still counts as a size, so Solve pins the element to an edge or the middle, and the
        // layout pass lets it grow from there.
        axis.size = 0.0f;
    }

    const GivenAttribute& given;
    CanvasShape shape;
    Axis x, y;
    Placing placing;
};

}  // namespace

Placed ReadPlacing(const GivenAttribute& given, std::optional<Stretch> around) {
    PlacingReader phone(given, CanvasShape::Phone), tablet(given, CanvasShape::Tablet);
    const auto hasOwn = [&](const char* name) { return given(name) && SplitByShape(*given(name)).Differs(); };
    std::optional<Stretch> inside;
    // A top or height that differs by shape already says where the tablet wants it, so the stretch
    // isn't added to that.
    if (around && !hasOwn("top") && !hasOwn("height")) inside = tablet.Follow(*around);
    if (const std::string* text = given("stretch")) {
        const auto band = Measures(*text, 2, 3);
        if (band[1] <= band[0]) throw std::runtime_error("a stretch ends below its beginning");
        inside = Stretch{band[0], band[1]};
        if (band.size() > 2) inside->extra = band[2];
    }
    return {{phone.Solve(), tablet.Solve()}, inside};
}
