// The names of assets/theme/*.xml: colours, looks of shapes and texts, glyphs, and the classes that layouts use.
// Each subsystem has a file of its own; they are joined, and a name given twice is an error.
#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "media/Styles.h"

namespace Theme {
// "#rrggbb", "#rrggbbaa", a name of the theme, each also with an opacity: "night 78%".
std::optional<Color> FindColor(std::string_view text);
// These throw std::runtime_error with the name if there is none.
Color GetColor(std::string_view text);
const ShapeStyle& Shape(std::string_view name);
const TextStyle& Text(std::string_view name);
const std::string& Glyph(std::string_view name);  // UTF-8, to be shown with Face::Glyph

// A class stands for attributes of the element that has it, like <Class name="tab" width="116" shape="tab"/>.
using Attributes = std::vector<std::pair<std::string, std::string>>;
const Attributes& Class(std::string_view name);
}  // namespace Theme
