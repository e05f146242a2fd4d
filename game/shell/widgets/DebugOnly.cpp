/*
 * Destroys its object on creation in builds that define NDEBUG.
 */
#include "shell/widgets/DebugOnly.h"

COMPONENT(DebugOnly, Component, )

void DebugOnly::OnCreate() {
#ifdef NDEBUG
    object().Destroy();
#endif
}
