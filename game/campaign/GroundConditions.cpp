/*
 * Turns a club's stored words for weather, time, grass and attendance into kinds, and these into
 * names, pictures and effects for display. The constructors settle the kinds once, and the other
 * methods only read them. Which attribute a condition touches depends on the club's id, so only a
 * ground made from a club has effects to tell.
 */
#include "campaign/GroundConditions.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "data/competitions/CompetitionRows.h"
#include "data/tables/CampaignClubs.h"

namespace {
// The order is shared by attributeNames, by the columns of effect and by the numbers that
// AttributesOf turns into attributes.
enum Attribute { Attacking, Defending, Creativity, Technique, Stamina };
constexpr const char* attributeNames[] = {"Attacking", "Defending", "Creativity", "Technique", "Stamina"};

struct KindOfGround {
    std::string word;
    std::array<int, 5> effect;  // by attribute, in hundredths of a percent
};
// The outer order is that of Condition, the inner one that of the stored codes: "1" is the first
// kind. The last kind of each also stands for unknown words, so a new kind at the end changes that
// too.
const std::array<std::vector<KindOfGround>, 4> kindsOfGround{{{{"Clear", {2560, 2160, 640, 1200, 1440}},
                                                               {"Cloudy", {1200, 2560, 2160, 1440, 640}},
                                                               {"Fog", {1600, 1350, 400, 750, 900}},
                                                               {"Rain", {540, 640, 360, 160, 300}},
                                                               {"Snow", {-750, -1600, -1350, -900, -400}}},
                                                              {{"Day", {640, 160, 540, 300, 360}}, {"Night", {80, 270, 150, 180, 320}}},
                                                              {{"Short", {540, 300, 360, 640, 160}}, {"Long", {180, 320, 80, 270, 150}}},
                                                              {{"Low", {150, 180, 320, 80, 270}},
                                                               {"Mid", {225, 270, 480, 120, 405}},
                                                               {"High", {300, 360, 640, 160, 540}},
                                                               {"Full", {375, 450, 800, 200, 675}},
                                                               {"Over", {450, 540, 960, 240, 810}}}}};

constexpr int lastClub = 1180;

// Which attribute each of a club's four conditions is said to touch. The last two campaigns share theirs.
std::array<Attribute, 4> AttributesOf(int clubId) {
    // A club of the last campaign is looked up as the one in the same place of the campaign
    // before.
    if (clubId > CampaignClubs::offsets[4]) clubId = CampaignClubs::Base(clubId) + CampaignClubs::offsets[3];
    static const std::map<int, std::array<Attribute, 4>> chosen{
        {1, {Attacking, Defending, Defending, Attacking}},   {2, {Attacking, Defending, Technique, Creativity}},
        {91, {Technique, Technique, Technique, Technique}},  {112, {Creativity, Creativity, Creativity, Creativity}},
        {201, {Attacking, Defending, Technique, Defending}}, {230, {Attacking, Attacking, Stamina, Attacking}},
        {261, {Stamina, Technique, Stamina, Attacking}},     {950, {Attacking, Defending, Creativity, Stamina}}};
    if (const auto found = chosen.find(clubId); found != chosen.end()) return found->second;
    // Steps of 277 reach all 625 choices before one comes again.
    const int choice = clubId * 277 % 625;
    // The choice is read as four digits in base 5, one for each condition. Club 3 gives 831 % 625
    // = 206, with the digits 1, 3, 1, 1: Defending, Technique, Defending, Defending.
    return {Attribute(choice / 125), Attribute(choice / 25 % 5), Attribute(choice / 5 % 5), Attribute(choice % 5)};
}
}  // namespace

GroundConditions::GroundConditions(const Teams& club) : GroundConditions(club.WEATHER, club.DAY, club.GLASS, club.ATTENDANCE) {
    // Set only here; a ground made from four words keeps 0, and EffectOf then returns empty texts.
    clubId = club.ID;
}

GroundConditions::GroundConditions(const std::string& weather, const std::string& time, const std::string& grass,
                                   const std::string& attendance) {
    // In the order of Condition, which is the index below.
    const std::array words{weather, time, grass, attendance};
    for (const Condition condition : all) {
        const auto& known = kindsOfGround[condition];
        // The search stops at the last kind without comparing it, which makes that the fallback.
        // For grass, "1" and "Short" give 0; "2", "Long" and an empty word give 1.
        std::size_t kind = 0;
        while (kind + 1 < known.size() && words[condition] != known[kind].word && words[condition] != std::to_string(kind + 1)) kind++;
        kinds[condition] = static_cast<int>(kind);
    }
}

std::string GroundConditions::Word(Condition condition) const { return kindsOfGround[condition][kinds[condition]].word; }

// Words such as "Clear", "Long" and "Over" mean other things elsewhere in the game, so their keys say what they are about.
std::string GroundConditions::Name(Condition condition) const {
    static constexpr const char* topics[] = {" weather", " match", " grass", " attendance"};
    return Texts::Find(Word(condition) + topics[condition]);
}

// Uses the stored word, not the translated name, so the path is the same in every language.
Picture GroundConditions::Icon(Condition condition) const { return Picture::Load("ground/" + Word(condition)); }

Picture GroundConditions::Stadium(int ground) const {
    // For example "STADIUM/Rain-0-Night".
    return Picture::Load("STADIUM/" + Word(Weather) + "-" + std::to_string(ground) + "-" + Word(Time));
}

GroundConditions::Effect GroundConditions::EffectOf(Condition condition) const {
    if (clubId < 1 || clubId > lastClub) return {};
    const Attribute attribute = AttributesOf(clubId)[condition];
    // In hundredths of a percent: club 1 in clear weather has Attacking and 2560, which is 25.6
    // percent.
    const int value = kindsOfGround[condition][kinds[condition]].effect[attribute];
    // The padding is part of text. Defending at night gets one space before and two after;
    // Technique under attendance gets one before and none after.
    const std::string before(condition == Weather ? 2 : 1, ' ');
    const std::string after((attribute == Attacking || attribute == Technique ? 0 : 1) + (condition == Attendance ? 0 : 1), ' ');
    // Only the plus has to be added, since a negative value such as snow's -750 brings its own
    // sign.
    const std::string percent = (value > 0 ? "+" : "") + ShortPercent(value / 100.0) + " ";
    return {before + percent + attributeNames[attribute] + after, percent + Texts::Find(attributeNames[attribute])};
}
