/*
 * Answers questions about training and ratings from constant tables and keeps no state of its own.
 * GetRating weighs the skills of a position, while the experience and gain lookups pass the level
 * through PlaceOfLevel before it becomes an index. The three frame functions each sort a number
 * into bands, but their scales differ: two take a rank and one an overall rating.
 */
#include "data/tables/TrainingLogic.h"

#include "base/Saturate.h"

// One damaged bit makes a level negative, and the squad couldn't be shown.
static std::size_t PlaceOfLevel(int level) { return static_cast<std::size_t>(std::max(level, 0)); }

int TrainingLogic::GetRating(std::string_view position, std::span<const int, 26> skills, int bonus) {
    const SkillWeights& weights = DictCalculatorOvr.at(position);
    float sum = 0;
    for (std::size_t i = 0; i < skills.size(); i++) sum += weights[i] * static_cast<float>(skills[i]);
    sum += static_cast<float>(bonus);
    const int whole = static_cast<int>(sum);
    // The cast cuts off the fraction, so the remainder decides: 71.5 becomes 72, and 71.4 stays
    // 71.
    return sum - static_cast<float>(whole) >= 0.5f ? whole + 1 : whole;
}

int TrainingLogic::GetLevelCap(int star) {
    static constexpr std::array caps{0, 15, 30, 45, 60, 80, 90, topLevel};
    // The clamp keeps any rank inside the eight entries: 3 gives 45, and 9 counts as 7 and gives
    // 100. A further star needs a new entry here and a higher topStar.
    return caps[std::clamp(star, 0, topStar)];
}

int TrainingLogic::GetXpMissing(int level, int progress) {
    // This must come before the lookup: the table has 100 entries, so level 99 reads the last one.
    if (level >= topLevel) return 0;
    // Progress at or beyond the requirement still leaves 1 missing, so 0 means the top level and
    // nothing else.
    return std::max(SaturatedDifference(TrainingXpRequired.at(PlaceOfLevel(level)), progress), 1);
}

const SkillGains& TrainingLogic::GetListTrainByPosition(std::string_view position, int level) {
    static constexpr ConstantMap<std::string_view, const LevelGains*, 12> tables{{{{"CF", &DictionaryCF},
                                                                                   {"LWF", &DictionaryLWFRWF},
                                                                                   {"RWF", &DictionaryLWFRWF},
                                                                                   {"SS", &DictionarySS},
                                                                                   {"AMF", &DictionaryAMF},
                                                                                   {"CMF", &DictionaryCMF},
                                                                                   {"DMF", &DictionaryDMF},
                                                                                   {"RMF", &DictionaryRMFLMF},
                                                                                   {"LMF", &DictionaryRMFLMF},
                                                                                   {"RB", &DictionaryRBLB},
                                                                                   {"LB", &DictionaryRBLB},
                                                                                   {"CB", &DictionaryCB}}}};
    const LevelGains* const* table = tables.find(position);
    // DictionaryGK has no entry in the map: "GK" ends here because find comes back empty, like any
    // unknown name. LevelGains counts from 1, so level 5 reads row 4.
    return (table ? **table : DictionaryGK).at(PlaceOfLevel(level));
}

CardSquadListType TrainingLogic::GetRareTypeByOvr(int type) {
    // Relies on the order of CardSquadListType: 2 gives 6, Green, and 6 gives 2, Red. Reordering
    // the enum would change the frames.
    return type < 2 ? CardSquadListType::Grey : type > 6 ? CardSquadListType::Color : static_cast<CardSquadListType>(8 - type);
}

CardSquadListType TrainingLogic::GetRareTypeByOvrOpenCard(int ovr) {
    // Each bound belongs to the next band: 70 is Green, 80 Purple and 83 Yellow.
    return ovr < 70   ? CardSquadListType::Grey
           : ovr < 73 ? CardSquadListType::Green
           : ovr < 80 ? CardSquadListType::Blue
           : ovr < 83 ? CardSquadListType::Purple
                      : CardSquadListType::Yellow;
}

CardSquadListType TrainingLogic::GetRareTypeByTeamRole(int type) { return type < 6 ? CardSquadListType::Grey : CardSquadListType::Yellow; }
