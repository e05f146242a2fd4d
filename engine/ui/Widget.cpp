#include "ui/Widget.h"

COMPONENT(Widget, Component, OPTIONAL(touch, bleed))
