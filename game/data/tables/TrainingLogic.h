#pragma once
#include <array>
#include <span>
#include <string_view>

#include "base/ConstantMap.h"

// The frame of a player's card.
enum class CardSquadListType { Default, Color, Red, Yellow, Purple, Blue, Green, Grey };

// One entry for each skill of an ability row, from OFFENSIVEAWARENESS to GKANTICIPATION.
using SkillWeights = std::array<float, 26>;
using SkillGains = std::array<int, 26>;

// What a skill gains at each training level, 1 to 101, in ascending order. Level 101 gains nothing.
struct LevelGains {
    std::array<SkillGains, 101> levels;
    constexpr const SkillGains& at(int level) const { return levels.at(level - 1); }
};

// Player training: its fixed numbers and the lookups in them.
struct TrainingLogic {
    // The kind of experience a position trains with: 0 goalkeeper, 1 defender, 2 midfielder, 3 forward.
    static const ConstantMap<std::string_view, int, 13> typeXp;
    // The column of an ability row that the Training House raises at each level.
    static const std::array<int, 30> DictTrainingLevel, DictTrainingLevelGk;
    // The experience from a training level to the next one.
    static const std::array<int, 100> TrainingXpRequired;
    static const LevelGains DictionaryCF, DictionaryLWFRWF, DictionarySS, DictionaryAMF, DictionaryCMF, DictionaryDMF, DictionaryRMFLMF,
        DictionaryRBLB, DictionaryCB, DictionaryGK;
    // What each skill adds to the rating at a position.
    static const ConstantMap<std::string_view, SkillWeights, 13> DictCalculatorOvr;

    // A player's rating at a position: his weighted skills and that position's bonus, rounded half up.
    static int GetRating(std::string_view position, std::span<const int, 26> skills, int bonus = 0);

    static constexpr int topLevel = 100, topStar = 7, coinsPerPoint = 10;
    // The level up to which a star rank lets a player train: 0 without a star.
    static int GetLevelCap(int star);
    // What is shown of it beside his level. There no star counts as one, and nobody stands above his limit: the Training House knows none.
    static int GetLevelMax(int star, int level) { return std::max(GetLevelCap(std::max(star, 1)), level); }
    // The experience that is still missing for the next level: at least 1, and 0 at the top.
    static int GetXpMissing(int level, int progress);

    // The gains of reaching a training level. An unknown position trains like a goalkeeper.
    static const SkillGains& GetListTrainByPosition(std::string_view position, int level);

    // Card frames by star rank (despite its name), by overall rating, and the two-way split by star rank.
    static CardSquadListType GetRareTypeByOvr(int type);
    static CardSquadListType GetRareTypeByOvrOpenCard(int ovr);
    static CardSquadListType GetRareTypeByTeamRole(int type);
};
