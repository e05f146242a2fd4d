#include "scene/Sight.h"

#include "scene/Component.h"
#include "scene/Frame.h"

namespace Sight {

// In the order of drawing. They are only compared: some may be gone, and then a new picture is due anyway.
static std::vector<const Object*> noted;
static std::ptrdiff_t dimmed = 0;  // so many of the first
static bool isDrawing = false;

void Changed(const Object& object) {
    if (Frame::NeedsDrawing()) return;
    if (noted.empty() || isDrawing || std::ranges::find(noted, &object) != noted.end()) Frame::Redraw();
}

void Changed(const Component& widget) {
    if (widget.IsActive()) Changed(widget.object());
}

bool IsDimmed(const Object& object) {
    const auto end = noted.begin() + dimmed;
    return std::find(noted.begin(), end, &object) != end;
}

void BeginPicture() {
    noted.clear();
    dimmed = 0;
    isDrawing = true;
}
void Note(const Object& object) {
    if (isDrawing) noted.push_back(&object);
}
void DimAllSoFar() {
    if (isDrawing) dimmed = std::ssize(noted);
}
void EndPicture() { isDrawing = false; }

}  // namespace Sight
