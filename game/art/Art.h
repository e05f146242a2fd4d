// Pictures that are drawn from an id, so that hundreds of clubs and players share one hand.
// The same path always gives the same picture.
//   TEAM/7 LEAGUE/3 CLUB_EVENT/4    crests; also TEAM/default, TEAM/-2 (legends)
//   FACE/1234 FACE/default MU/10    a player with shoulders; the image id may be any text
//   FACE/1234-7                     the same player in the shirt of club 7
//   HEAD/1234                       the same head alone, for round places
//   FLAG/61 FLAGCHEMISTRY/61 EVENT_FLAG/61
//   FORMATION/4-3-3                 a small pitch with that line-up
//   STADIUM/Rain-2-Night            a background: Clear, Cloudy, Fog, Rain or Snow; the ground, 0 to 4; Day or Night
//   TICKET/828-552-392-68-414-190-212   width, height, tear line; then head; then the rays' x, y and the picture's height
//   RIBBON/720-128                  width, height
#pragma once
#include <optional>
#include <string>
#include <string_view>

// The picture as SVG text, or nothing when the path names no drawn picture.
std::optional<std::string> ArtFor(std::string_view path);
