// What is shown over whichever screen is there, without being part of its layout.
//
//     Overlay::Notice(Texts::Find("Sold Out"));
#pragma once
#include <string>

#include "scene/Component.h"

namespace Overlay {
// The scene's one copy of this layout, made at the first call, and now above everything else.
Ref<Object> Get(const std::string& layout);
template <class T>
Ref<T> Get(const std::string& layout) {
    return FindOn<T>(*Get(layout));
}

void Notice(const std::string& text);  // a short text, gone by itself
bool LacksDate();                      // true while the date isn't known, and then says so
}  // namespace Overlay
