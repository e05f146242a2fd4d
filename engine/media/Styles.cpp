/*
 * Turns the text of style attributes into values. Each BindField cuts its text into parts and
 * leaves numbers to the BindField for floats and colours to Theme::ReadColor; enums go through
 * ReadName.
 */
#include "media/Styles.h"

#include "base/Split.h"
#include "scene/Reflection.h"
#include "ui/layout/Theme.h"

// What stands before the first such letter, and what behind it.
static std::pair<std::string_view, std::string_view> CutAt(std::string_view text, char at) {
    const size_t found = std::min(text.find(at), text.size());
    return {text.substr(0, found), text.substr(std::min(found + 1, text.size()))};
}

void BindField(Gradient& field, const Binding& binding) {
    const auto [top, bottom] = CutAt(binding.text, '>');
    field.top = Theme::ReadColor(Trimmed(top));
    field.bottom = bottom.empty() ? field.top : Theme::ReadColor(Trimmed(bottom));
}
void BindField(Stroke& field, const Binding& binding) {
    // Only the first blank cuts, so "2 paper 12%" gives the width 2 and the colour "paper 12%"
    // with its opacity.
    const auto [width, color] = CutAt(binding.text, ' ');
    BindField(field.width, Binding{nullptr, width, {}});
    // A width of 0 needs no colour, so "0" alone is enough.
    if (field.width > 0) field.color = Theme::ReadColor(color);
}
void BindField(Shade& field, const Binding& binding) {
    const auto [down, rest] = CutAt(binding.text, ' ');
    const auto [blur, color] = CutAt(rest, ' ');
    BindField(field.down, Binding{nullptr, down, {}});
    BindField(field.blur, Binding{nullptr, blur, {}});
    field.color = Theme::ReadColor(color);
}

int ReadName(std::string_view text, std::initializer_list<std::string_view> names) {
    // The first letter may be a capital: "Cover".
    const auto found = std::find_if(names.begin(), names.end(), [&](std::string_view name) {
        // Setting bit 32 makes an ASCII capital small: 'C' (67) becomes 'c' (99). The sizes are
        // compared first, so text[0] exists as long as no name in the list is empty.
        return text.size() == name.size() && text.substr(1) == name.substr(1) && (text[0] | 32) == name[0];
    });
    if (found == names.end()) throw std::runtime_error("'" + std::string(text) + "' is none of its values");
    return static_cast<int>(found - names.begin());
}
// The names must stand in the order of the enum, since their index becomes its value.
void BindField(Face& field, const Binding& binding) { field = Face(ReadName(binding.text, {"text", "display"})); }
void BindField(Align& field, const Binding& binding) { field = Align(ReadName(binding.text, {"left", "center", "right"})); }
void BindField(Vertical& field, const Binding& binding) { field = Vertical(ReadName(binding.text, {"top", "middle", "bottom"})); }
