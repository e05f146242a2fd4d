// What every nation's flag is made of, in the order of the country list.
// A field, then charges drawn over it, separated by spaces. The picture is 54 x 34 from (3, 3), its middle is (30, 20).
//   v h d e   stripes: side by side, above each other, rising, falling; a digit after a colour is its share
//   N         nordic cross: colour, inner colour       +  centred cross       x  saltire
//   T         triangle at the hoist                    J  union flag: x, y, width, height
//   r o * 6   box x, y, w, h; disc, star, six-pointed star: x, y, radius
//   s c       sun with rays; crescent: x, y, radius, turn
//   O         ring of discs: x, y, ring radius, disc radius, count
//   E L A D W eagle, maple leaf, cedar, beast, bird: x, y, radius
//   p         any path
#pragma once
#include <array>
#include <string_view>

extern const std::array<std::string_view, 208> FlagTable;
