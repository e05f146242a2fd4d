// How clubs, divisions and values appear on all pages of the season league.
#pragma once
#include "leagues/fixtures/FixtureList.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "ui/Image.h"

namespace SeasonLooks {

int LabelOf(int club);  // the id by which ClubLabel knows a club of the season
std::string CoachOf(int club);
// With the score that the day's results hold for it, if they do.
FixtureLine LineOf(const Season::MatchDaySeasonLeague& match, const Season::DayResults& day);

std::string NameOf(EDivision division);  // in the player's language
Picture IconOf(EDivision division);

const char* ColorOf(int value);  // red below 0, grey at 0, green above; for dark panels

}  // namespace SeasonLooks

// A club's crest, name and coach.
class SeasonClubFace : public Component {
public:
    void Show(int club);

private:
    Ref<Image> iconClubImage;
    Ref<Text> nameClubText, nameCoachText;
    REFLECTED
};
