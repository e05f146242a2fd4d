/*
 * Registers LocalCachingMatch as a component, with an empty member list.
 */
#include "state/LocalCachingMatch.h"

COMPONENT(LocalCachingMatch, Component, )
