// What all drawn pictures share: colours, the choice by id, and small pieces of SVG text.
// Pictures use paths, basic shapes and linear gradients only: no clipping, masks, filters or patterns.
#pragma once
#include <cstdint>
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>

#include "base/Numbers.h"

namespace Drawing {
inline constexpr std::string_view Night = "#06231D", Moss = "#17634C", Paper = "#FFF6E3", Rope = "#CFB684", Tomato = "#EF4F3A",
                                  Brick = "#B42E22";

// A choice from 0 to count - 1, fixed by the id and by which of its features (slot) is asked for.
std::uint32_t Pick(std::int32_t id, std::int32_t slot, std::uint32_t count);

struct Kit {
    std::string_view main, second;
};
inline constexpr std::uint32_t KitCount = 24;
Kit KitAt(std::uint32_t index);
Kit KitOf(std::int32_t club);  // the colours of its crest

// As short as it reads back the same: 12, 0.74.
std::string Number(double value);

struct Band {
    std::string_view colour;
    double share = 1;
};
// A gradient with hard borders, which stripes any shape without clipping. Directions: v bars side by side, h hoops,
// d and e diagonals that rise and fall.
std::string Bands(std::string_view name, std::span<const Band> bands, char direction);

// Sun rays from (cx, cy), cut at the border of the box.
std::string Rays(double x, double y, double w, double h, double cx, double cy, int count, std::string_view fill, double opacity);

// A filled outline; nothing for an empty one.
std::string Path(std::string_view outline, std::string_view fill, double opacity = 1);

// With `mostPixels` its longer side is never drawn finer than that.
std::string Svg(double w, double h, std::string_view body, int mostPixels = 0);

inline std::string Piece(std::string_view text) { return std::string(text); }
inline std::string Piece(double value) { return Number(value); }
// Joins texts and numbers.
template <class... Parts>
std::string Put(const Parts&... parts) {
    std::string all;
    (all.append(Piece(parts)), ...);
    return all;
}
}  // namespace Drawing
