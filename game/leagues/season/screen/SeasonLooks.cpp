/*
 * Turns the season's club ids, divisions and values into what its pages draw: label ids, coach
 * names, fixture lines, pictures and colours. The functions keep no state of their own, so a page
 * can call them in any order. SeasonClubFace sits on top of them and fills crest, name and coach
 * from a single club id.
 */
#include "leagues/season/screen/SeasonLooks.h"

#include "base/Texts.h"
#include "leagues/season/rules/SeasonLeagueCoeffiction.h"
#include "leagues/season/rules/SeasonTables.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(SeasonClubFace, Component, FIELDS(iconClubImage, nameClubText, nameCoachText))

int SeasonLooks::LabelOf(int club) { return club == Season::userClub ? ClubLabel::user : club; }

std::string SeasonLooks::CoachOf(int club) {
    // The list of coaches starts with club 1 at index 0, so club 3 reads index 2. An id outside
    // the list throws.
    return club == Season::userClub ? ProfilePreferences::GetPlayerName() : SeasonLeagueCoeffiction::listCoaches.at(club - 1);
}

FixtureLine SeasonLooks::LineOf(const Season::MatchDaySeasonLeague& match, const Season::DayResults& day) {
    FixtureLine line{.home = LabelOf(match.Home), .away = LabelOf(match.Away)};
    const auto *home = SeasonTables::EntryOf(day, match.Home), *away = SeasonTables::EntryOf(day, match.Away);
    // Both entries must be there; with only one of them the score stays unset, so half a result
    // never shows.
    if (home && away) line.score = {home->Goals(), away->Goals()};
    return line;
}

std::string SeasonLooks::NameOf(EDivision division) {
    static constexpr std::array names{"Beginner",   "Amatuer", "Debutant", "Semi Pro", "Professional", "Rising Star",
                                      "World Star", "Icon",    "Boss",     "Legend",   "None"};
    // The value of the enum is the index, so the names must keep the order of EDivision.
    return Texts::Find(names.at(static_cast<std::size_t>(division)));
}

Picture SeasonLooks::IconOf(EDivision division) { return Picture::Load("divisions/" + std::to_string(static_cast<int>(division))); }

const char* SeasonLooks::ColorOf(int value) { return value < 0 ? "#ff5d5d" : value == 0 ? "#99999f" : "#7cff5d"; }

void SeasonClubFace::Show(int club) {
    ClubLabel::Show(SeasonLooks::LabelOf(club), iconClubImage, nameClubText);
    nameCoachText->SetText(SeasonLooks::CoachOf(club));
}
