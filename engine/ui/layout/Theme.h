// The theme: colours and classes by name, from all files in assets/theme/.
//
//     <Theme>
//         <Color name="sun" value="#FFD23F"/>
//         <Class name="title" height="60" size="52" face="Display" color="sun"/>
//         <Class name="alert" class="title" color="night 78%"/>
//     </Theme>
//
// A class is a set of attributes: class="title" on an element is as if they were written there. Later classes, and
// what the element itself says, win.
#pragma once
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "base/Geometry.h"

using Attributes = std::vector<std::pair<std::string, std::string>>;

namespace Theme {
// None if there is no such class.
const Attributes* Find(std::string_view name);
// "#rrggbb", "#rrggbbaa" or a name, also with an opacity: "night 78%". Throws if it is none of them.
Color ReadColor(std::string_view text);
// Adds a file of its own, as small tests do; returns what is wrong with it.
std::vector<std::string> Add(std::string_view xml, std::string_view fileName);
// What is wrong in the theme's files.
const std::vector<std::string>& Problems();
}  // namespace Theme
