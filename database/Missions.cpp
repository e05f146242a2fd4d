#include "World.h"
void WriteMissions(const World&) {}
