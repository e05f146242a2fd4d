// One scene at a time below the root. A load asked for takes effect at the end of the frame.
#pragma once
#include <string>
#include <string_view>

class Object;

namespace Scenes {
void Load(std::string_view name);
std::string Current();
// Fills a scene's object from its name, still inactive. The layout module sets it.
extern void (*build)(std::string_view name, Object& scene);
}  // namespace Scenes
