#include "passes/StarPassDataManager.h"

COMPONENT(StarPassDataManager, Component, FIELDS(dateChecker))
