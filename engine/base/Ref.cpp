/*
 * Ends an object's life record: Refs still holding it find both flags false, and the last holder
 * deletes it.
 */
#include "base/Ref.h"

Tracked::~Tracked() {
    life->alive = life->inMemory = false;
    Drop(life);
}

void MissingReference::Throw(const char* type) { throw MissingReference(std::string("reference to nothing: ") + type); }
