// The tables of TrainingLogic.
#include "data/tables/TrainingLogic.h"

namespace {

constexpr SkillWeights GK{0,
                          0,
                          0,
                          0,
                          0,
                          0,
                          0,
                          0.05292707f,
                          0.07754431f,
                          0.050465345f,
                          0.049234483f,
                          0.07139f,
                          0.05292707f,
                          0.012004274f,
                          0.012211245f,
                          0.012004274f,
                          0.009520631f,
                          0.02218897f,
                          0.021410411f,
                          0.025303213f,
                          0.02257825f,
                          0.15246807f,
                          0.13722126f,
                          0.13722126f,
                          0.15056223f,
                          0.14293882f};
constexpr SkillWeights LB{0.050182056f,
                          0.049493797f,
                          0.069636315f,
                          0.043264527f,
                          0.039028954f,
                          0.042344145f,
                          0.03761987f,
                          0.06593918f,
                          0.0662929f,
                          0.06649744f,
                          0.06650814f,
                          0.0653847f,
                          0.06443937f,
                          0.028971648f,
                          0.030967768f,
                          0.026764603f,
                          0.02617076f,
                          0.07575915f,
                          0.066517845f,
                          0.0856886f,
                          0.07538538f,
                          0,
                          0,
                          0,
                          0,
                          0};
constexpr SkillWeights CB{0.026244864f,
                          0.025884908f,
                          0.036419306f,
                          0.010493701f,
                          0.009466373f,
                          0.010270465f,
                          0.009124604f,
                          0.124805495f,
                          0.12547499f,
                          0.12586212f,
                          0.12588239f,
                          0.123756014f,
                          0.12196675f,
                          0,
                          0,
                          0,
                          0,
                          0.054057248f,
                          0.047463194f,
                          0.06114231f,
                          0.053790543f,
                          0,
                          0,
                          0,
                          0,
                          0};
constexpr SkillWeights DMF{0.028099013f,
                           0.0273131f,
                           0.035333704f,
                           0.03298795f,
                           0.030361364f,
                           0.03180122f,
                           0.025843892f,
                           0.09564304f,
                           0.09826946f,
                           0.094757386f,
                           0.09963613f,
                           0.096771136f,
                           0.10477066f,
                           0.033086754f,
                           0.033558153f,
                           0.026421657f,
                           0.02792786f,
                           0.045879487f,
                           0.04251192f,
                           0.05777817f,
                           0.05800851f,
                           0,
                           0,
                           0,
                           0,
                           0};
constexpr SkillWeights LMF{0.06651041f,
                           0.06475517f,
                           0.067276254f,
                           0.084387146f,
                           0.08443281f,
                           0.08062411f,
                           0.079176895f,
                           0.018488478f,
                           0.018249638f,
                           0.017099096f,
                           0.017914925f,
                           0.018111048f,
                           0.019677136f,
                           0.055638924f,
                           0.05584047f,
                           0.052000526f,
                           0.055600725f,
                           0.06789532f,
                           0.06753555f,
                           0.054772407f,
                           0.069954984f,
                           0,
                           0,
                           0,
                           0,
                           0};
constexpr SkillWeights CMF{0.05402717f,
                           0.053994924f,
                           0.050829753f,
                           0.08535172f,
                           0.07797724f,
                           0.08166622f,
                           0.07270851f,
                           0.038171723f,
                           0.04043429f,
                           0.033347458f,
                           0.034960985f,
                           0.04335496f,
                           0.040787816f,
                           0.05229f,
                           0.049907956f,
                           0.04930709f,
                           0.05067003f,
                           0.055689488f,
                           0.05945389f,
                           0.05229819f,
                           0.063615665f,
                           0,
                           0,
                           0,
                           0,
                           0};
constexpr SkillWeights AMF{
    0.06824264f, 0.06738961f,  0.06568354f,  0.104286216f, 0.09538373f,  0.09919909f,  0.08139412f,  0,           0, 0, 0, 0, 0,
    0.08585526f, 0.075123355f, 0.077508226f, 0.08585526f,  0.054105166f, 0.050184503f, 0.056457564f, 0.05175277f, 0, 0, 0, 0, 0};
constexpr SkillWeights LWF{
    0.07726776f, 0.07697435f, 0.077001676f, 0.11137339f, 0.11695312f,  0.107276514f, 0.11036713f,  0, 0, 0, 0, 0, 0, 0.033386186f,
    0.03312005f, 0.03062873f, 0.035004336f, 0.08100803f, 0.082250275f, 0.058984727f, 0.075070396f, 0, 0, 0, 0, 0};
constexpr SkillWeights SS{0.09449256f,
                          0.09408278f,
                          0.08920243f,
                          0.08247593f,
                          0.07255914f,
                          0.06947894f,
                          0.06726377f,
                          0.021285446f,
                          0.020544093f,
                          0.014392685f,
                          0.015816916f,
                          0.021145646f,
                          0.017926326f,
                          0.070919335f,
                          0.056957465f,
                          0.062323075f,
                          0.06424457f,
                          0.06190528f,
                          0.05465874f,
                          0.043118037f,
                          0.050317947f,
                          0,
                          0,
                          0,
                          0,
                          0};
constexpr SkillWeights CF{0.13730232f,
                          0.13638921f,
                          0.13053383f,
                          0.058070745f,
                          0.05564418f,
                          0.0547513f,
                          0.050970394f,
                          0.023829393f,
                          0.022851f,
                          0.014849364f,
                          0.015437465f,
                          0.018593708f,
                          0.019932028f,
                          0.044200275f,
                          0.041594505f,
                          0.043327693f,
                          0.044116963f,
                          0.061211504f,
                          0.05967989f,
                          0.06081681f,
                          0.06082701f,
                          0,
                          0,
                          0,
                          0,
                          0};

constexpr std::array<int, 30> Repeat(std::array<int, 5> row) {
    std::array<int, 30> all{};
    for (std::size_t i = 0; i < all.size(); i++) all[i] = row[i % row.size()];
    return all;
}

constexpr std::array<int, 100> Steps() {
    std::array<int, 100> steps{10, 20, 30, 50, 80, 90, 110, 120, 140, 160, 170, 190, 210, 230, 240};
    for (int level = 15; level < 100; level++)
        steps[level] = level < 30 ? 250 : level < 45 ? 300 : level < 60 ? 350 : level < 79 ? 400 : level < 89 ? 450 : 500;
    return steps;
}

// Skills that grow together, named by a letter from A on.
struct SkillSet {
    int size;
    std::array<int, 5> skills;
};
constexpr std::array<SkillSet, 13> sets{{
    {3, {0, 6, 18}},            // A
    {3, {1, 15, 16}},           // B
    {3, {2, 17, 20}},           // C
    {3, {3, 4, 5}},             // D
    {3, {7, 8, 19}},            // E
    {2, {13, 14}},              // F
    {4, {9, 10, 11, 12}},       // G
    {2, {10, 12}},              // H
    {2, {2, 17}},               // I
    {2, {8, 21}},               // J
    {2, {23, 25}},              // K
    {2, {22, 24}},              // L
    {5, {21, 22, 23, 24, 25}},  // M
}};

constexpr bool IsDigit(char c) { return c >= '0' && c <= '9'; }

constexpr std::size_t ReadNumber(std::string_view& text) {
    std::size_t number = 0;
    for (; !text.empty() && IsDigit(text[0]); text.remove_prefix(1)) number = number * 10 + static_cast<std::size_t>(text[0] - '0');
    return number;
}

// Reads one entry, such as "D+14", "A*2" or "-", up to the next blank.
constexpr SkillGains ReadEntry(std::string_view& text) {
    SkillGains gains{};
    while (!text.empty() && text[0] != ' ' && text[0] != ';') {
        if (IsDigit(text[0])) {
            gains[ReadNumber(text)]++;
            continue;
        }
        if (text[0] >= 'A') {
            const SkillSet& set = sets[text[0] - 'A'];
            const int points = text.size() > 2 && text[1] == '*' ? text[2] - '0' : 1;
            for (int i = 0; i < set.size; i++) gains[set.skills[i]] += points;
            if (points > 1) text.remove_prefix(2);
        }
        text.remove_prefix(1);
    }
    while (!text.empty() && text[0] == ' ') text.remove_prefix(1);
    return gains;
}

// The base block of levels repeats up to level 100, except at the levels listed as "39 A A; 77 B".
constexpr LevelGains Gains(std::string_view base, std::string_view exceptions = {}) {
    LevelGains gains{};
    std::size_t period = 0;
    while (!base.empty()) gains.levels[period++] = ReadEntry(base);
    for (std::size_t i = period; i < 100; i++) gains.levels[i] = gains.levels[i - period];
    while (!exceptions.empty()) {
        std::size_t level = ReadNumber(exceptions);
        exceptions.remove_prefix(1);
        while (!exceptions.empty() && exceptions[0] != ';') gains.levels[level++ - 1] = ReadEntry(exceptions);
        if (!exceptions.empty()) exceptions.remove_prefix(2);
    }
    return gains;
}

}  // namespace

constinit const ConstantMap<std::string_view, int, 13> TrainingLogic::typeXp{{{{"GK", 0},
                                                                               {"LB", 1},
                                                                               {"CB", 1},
                                                                               {"RB", 1},
                                                                               {"DMF", 2},
                                                                               {"LMF", 2},
                                                                               {"RMF", 2},
                                                                               {"CMF", 2},
                                                                               {"AMF", 2},
                                                                               {"LWF", 3},
                                                                               {"RWF", 3},
                                                                               {"SS", 3},
                                                                               {"CF", 3}}}};
constinit const std::array<int, 30> TrainingLogic::DictTrainingLevel = Repeat({1, 2, 3, 4, 5});
constinit const std::array<int, 30> TrainingLogic::DictTrainingLevelGk = Repeat({10, 9, 8, 7, 6});
constinit const std::array<int, 100> TrainingLogic::TrainingXpRequired = Steps();

constinit const ConstantMap<std::string_view, SkillWeights, 13> TrainingLogic::DictCalculatorOvr{{{{"GK", GK},
                                                                                                   {"LB", LB},
                                                                                                   {"RB", LB},
                                                                                                   {"CB", CB},
                                                                                                   {"DMF", DMF},
                                                                                                   {"LMF", LMF},
                                                                                                   {"RMF", LMF},
                                                                                                   {"CMF", CMF},
                                                                                                   {"AMF", AMF},
                                                                                                   {"LWF", LWF},
                                                                                                   {"RWF", LWF},
                                                                                                   {"SS", SS},
                                                                                                   {"CF", CF}}}};

constinit const LevelGains TrainingLogic::DictionaryCF = Gains(
    "A*2 A*2 B*2 B*2 C C D D E E "
    "A A A A B B B B C A "
    "A A A A C C C C D B "
    "B D B B D D E E",
    "39 A A B B; 77 A A B B");
constinit const LevelGains TrainingLogic::DictionaryLWFRWF = Gains(
    "D+14 D+13 6+13+18 6+14+18 C+18 C D D D D "
    "A A A A B B F F C C "
    "C C B D+19 D A A C C D "
    "D D D A A A A B B F+1 "
    "F+0+6 C C C C F+0 D+0 D+0 D D");
constinit const LevelGains TrainingLogic::DictionarySS = Gains(
    "D D A A B B C C D D "
    "D D F F A A A A B B "
    "B B C D+19 D+7 C+8 D+19 D C C "
    "A A B B C C D D D D "
    "F F A A A A B B D+0+7",
    "99 A A");
constinit const LevelGains TrainingLogic::DictionaryAMF = Gains(
    "D*2 D*2 F*2 F*2 A A C C B B "
    "D D D D F F F F A A "
    "A A C D+H D C D D C C "
    "C C B F+H F F F D D A "
    "A C B B C D D B B B+9+11",
    "100 B");
constinit const LevelGains TrainingLogic::DictionaryCMF = Gains(
    "F*2 F*2 C*2 C*2 D*2 D*2 H*2 H*2 A*2 A*2 "
    "F F F F C C C C D D "
    "D D H B+F F H F+15+16 F H H "
    "H H A 1+2+20 1+2+20 A C C A A "
    "B F F F I I I I D B",
    "100 D");
constinit const LevelGains TrainingLogic::DictionaryDMF = Gains(
    "G G C C F F G G G G "
    "E E D D C G G G G C "
    "C A A A A F F F F C "
    "E E F F G G G G E E "
    "D D C C D D E E C C");
constinit const LevelGains TrainingLogic::DictionaryRMFLMF = Gains(
    "C*2 C*2 D*2 D*2 F+H F+9+11 A A C C "
    "C C D D D D F F F F "
    "A A A A B B G C C C "
    "C G B B D D F F F F "
    "A A A A B B G - D+F D+F");
constinit const LevelGains TrainingLogic::DictionaryRBLB = Gains(
    "C C G G A A C C C C "
    "F F D D E E G G G G "
    "A B C G G A A C C C "
    "C F F D D E E G G G "
    "G A C C F C+F D D F",
    "99 E E");
constinit const LevelGains TrainingLogic::DictionaryCB = Gains(
    "G G E E G G G G C C "
    "E G A G E G E E E A "
    "A A F G C G C G G G "
    "C E E C E B",
    "100 C");
constinit const LevelGains TrainingLogic::DictionaryGK = Gains(
    "J J K K L L E E J J "
    "J J K K K K L L L L "
    "E E J J J J K K K K "
    "L L L L E E J J J J "
    "K K K K L L L L M M");
