/*
 * Registers the component by its name; its methods are in the header.
 */
#include "shop/PopupNewHomeController.h"

COMPONENT(PopupNewHomeController, Component)
