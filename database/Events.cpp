#include "World.h"
void WriteEvents(const World&) {}
void WriteFiles(const World&, const std::filesystem::path&) {}
