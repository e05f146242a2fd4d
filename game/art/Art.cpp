/*
 * Turns a path such as "TEAM/7" into SVG text. ArtFor splits it at the first slash, checks the
 * characters of the id and passes it to the branch for its kind, where small parsers turn the id
 * into numbers for a recipe. An empty optional travels back unchanged and means that the path
 * names no drawing. No state is kept between calls.
 */
#include "art/Art.h"

#include <charconv>

#include "art/Recipes.h"
#include "base/Split.h"
#include "media/Picture.h"

namespace {

// Initialised for its side effect: ArtFor is registered as a picture source before anything asks
// for the value, which nothing here reads.
[[maybe_unused]] const bool known = Pictures::AddSource(ArtFor);

// A plain decimal number, the whole text.
std::optional<std::int32_t> ToNumber(std::string_view text) {
    std::int32_t number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // Empty text and numbers beyond 32 bits set the error, while "12a" stops before the end; "-2"
    // passes.
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return number;
}

// Image ids may be any text: those that are no number get one from their letters.
std::int32_t FaceNumber(std::string_view id) {
    if (const auto number = ToNumber(id)) return *number;
    // An FNV-1a hash in unsigned arithmetic, which may wrap. The cast to unsigned char keeps the
    // number the same whether char is signed or not.
    std::uint32_t hash = 2166136261u;
    for (char c : id) hash = (hash ^ static_cast<unsigned char>(c)) * 16777619u;
    return static_cast<std::int32_t>(hash);
}

std::string FaceFor(std::string_view id, Cut cut) {
    // The search starts at 1 so that a leading minus stays with the player: "-5-7" is player -5 in
    // the shirt of club 7. If either part is no number, as in "ab-7", the whole text is hashed and
    // no club is passed.
    const std::size_t dash = id.find('-', 1);
    const auto player = ToNumber(id.substr(0, dash));
    const auto club = dash == id.npos ? std::nullopt : ToNumber(id.substr(dash + 1));
    return player && club ? Face(*player, club, cut) : Face(FaceNumber(id), {}, cut);
}

std::optional<std::string> CrestFor(std::string_view id, std::int32_t shift) {
    if (id == "default") return BlankCrest();
    const auto number = ToNumber(id);
    // Must come before the test for negative numbers, which would refuse -2.
    if (number == -2) return LegendCrest();
    if (!number || *number < 0) return std::nullopt;
    // LEAGUE/3 becomes crest 5003. The sum is unsigned because a signed one could overflow for ids
    // near the upper limit.
    return Crest(static_cast<std::int32_t>(static_cast<std::uint32_t>(*number) + static_cast<std::uint32_t>(shift)));
}

std::optional<std::string> FlagFor(std::string_view id) {
    const auto number = id == "default" ? 0 : ToNumber(id);
    return number ? Flag(*number) : std::nullopt;
}

// "828-552-392": between least and most sizes of a picture that fits a screen, or nothing.
std::vector<double> Sizes(std::string_view id, std::size_t least, std::size_t most) {
    std::vector<double> sizes;
    while (true) {
        // For "828-552-392" the pieces are 828, 552 and 392, and the last has no dash after it,
        // which ends the loop. A doubled or trailing dash leaves an empty piece, and the whole id
        // is refused.
        const std::size_t end = std::min(id.find('-'), id.size());
        const auto size = ToNumber(id.substr(0, end));
        if (!size || *size < 0 || *size > 4000) return {};
        sizes.push_back(*size);
        if (end == id.size()) break;
        id.remove_prefix(end + 1);
    }
    return sizes.size() < least || sizes.size() > most ? std::vector<double>() : sizes;
}

std::optional<std::string> TicketFor(std::string_view id) {
    const std::vector<double> size = Sizes(id, 3, 7);
    if (size.empty()) return std::nullopt;
    std::optional<Burst> burst;
    // The rays need all three of their sizes, so they are drawn for seven sizes and not for fewer.
    if (size.size() == 7) burst = Burst{.x = size[4], .y = size[5], .height = size[6]};
    return Ticket(size[0], size[1], size[2], size.size() > 3 ? size[3] : 0, burst);
}

std::optional<std::string> RibbonFor(std::string_view id) {
    const std::vector<double> size = Sizes(id, 2, 2);
    if (size.empty()) return std::nullopt;
    return Ribbon(size[0], size[1]);
}

// "Rain-2-Night"
std::optional<std::string> StadiumFor(std::string_view id) {
    const std::vector<std::string> parts = Split(id, '-');
    if (parts.size() != 3 || (parts[2] != "Day" && parts[2] != "Night")) return std::nullopt;
    const auto variant = ToNumber(parts[1]);
    return variant ? Stadium(parts[0], *variant, parts[2] == "Night") : std::nullopt;
}

}  // namespace

std::optional<std::string> ArtFor(std::string_view path) {
    const std::size_t slash = path.find('/');
    // Both "TEAM" and "TEAM/" are refused.
    if (slash == path.npos || slash + 1 == path.size()) return std::nullopt;
    const std::string_view kind = path.substr(0, slash), id = path.substr(slash + 1);
    const auto plain = [](char c) {
        return (c >= '0' && c <= '9') || (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || c == '_' || c == '-';
    };
    // Also refuses a second slash, as in "TEAM/7/8".
    if (!std::all_of(id.begin(), id.end(), plain)) return std::nullopt;

    // Leagues, event clubs and portraits by number start elsewhere, so that none looks like the club or player of the same number.
    if (kind == "TEAM") return CrestFor(id, 0);
    if (kind == "LEAGUE") return CrestFor(id, 5000);
    if (kind == "CLUB_EVENT") return CrestFor(id, 9000);
    if (kind == "FACE") return id == "default" ? BlankFace() : FaceFor(id, Cut::Shoulders);
    if (kind == "HEAD") return FaceFor(id, Cut::HeadOnly);
    // MU/10 hashes the text "MU10", whereas FACE/10 uses the number 10 itself.
    if (kind == "MU") return id == "default" ? BlankFace() : Face(FaceNumber(std::string("MU") += id), {}, Cut::Shoulders);
    if (kind == "FLAG" || kind == "FLAGCHEMISTRY" || kind == "EVENT_FLAG") return FlagFor(id);
    if (kind == "FORMATION") return Formation(id);
    if (kind == "STADIUM") return StadiumFor(id);
    if (kind == "TICKET") return TicketFor(id);
    if (kind == "RIBBON") return RibbonFor(id);
    return std::nullopt;
}
