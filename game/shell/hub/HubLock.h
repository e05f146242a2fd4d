#pragma once
#include "base/Ref.h"
#include "scene/Object.h"

// Shows a feature as locked, instead of its sibling named "open".
inline void ShowLock(const Ref<Object>& lock, bool isLocked) {
    lock->SetActive(isLocked);
    if (const auto open = lock->Parent()->FindChild("open")) open->SetActive(!isLocked);
}
