/*
 * Holds the component's registration only; the shared values are static members.
 */
#include "state/session/LocalCachingMatch.h"

COMPONENT(LocalCachingMatch, Component, )
