#include "passes/DateChecker.h"

COMPONENT(DateChecker, Component, )
