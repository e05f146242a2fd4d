// Whether a save that the database finds sound is also whole as a game.
#pragma once

namespace SaveParts {
// A game was begun in it, but its catalogue, its squad or its preferences are gone.
bool AreHalfGone();
// A table or a column of the shipped database is missing.
bool LackShippedColumn();
}  // namespace SaveParts
