// One drawing for each kind of generated picture; ArtFor chooses among them.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

std::string Crest(std::int32_t id);
// The crest of the legends' club and league, and the one that stands for none.
std::string LegendCrest();
std::string BlankCrest();

enum class Cut { Shoulders, HeadOnly };
// Without a club he wears a shirt of his own.
std::string Face(std::int32_t id, std::optional<std::int32_t> club, Cut cut);
std::string BlankFace();

// By the nation's place in the country list; 0 is the whole world. Nothing beyond the list.
std::optional<std::string> Flag(std::int32_t nation);

// Paper with a half-round bite at both ends of the tear line. head is the height of the coloured band on top; burst is the
// printed picture under it, with rays from (x, y).
struct Burst {
    double x = 0, y = 0, height = 0;
};
std::string Ticket(double w, double h, double tear, double head, std::optional<Burst> burst);
// A title ribbon with folded ends.
std::string Ribbon(double w, double h);

// A small pitch with a line of players for each digit of "4-3-3", attacking upwards; further text in the name is ignored.
// Nothing unless ten players stand in front of the keeper.
std::optional<std::string> Formation(std::string_view name);

// A ground seen from the halfway line, as large as the canvas. The variant tells its stand and what lies behind; there are five,
// and further numbers go round. Nothing for an unknown weather.
std::optional<std::string> Stadium(std::string_view weather, std::int32_t variant, bool isNight);
