// The tables of TrainingLogic.
#include "data/tables/TrainingLogic.h"

namespace {

// Runs through the five values six times, so index 7 holds the same as index 2.
constexpr std::array<int, 30> Repeat(std::array<int, 5> row) {
    std::array<int, 30> all{};
    for (std::size_t i = 0; i < all.size(); i++) all[i] = row[i % row.size()];
    return all;
}

// The first fifteen steps are written out and the loop fills the rest, which would otherwise stay
// 0.
constexpr std::array<int, 100> Steps() {
    std::array<int, 100> steps{10, 20, 30, 50, 80, 90, 110, 120, 140, 160, 170, 190, 210, 230, 240};
    // The level here is an index from 0. The bands are 15 to 29, 30 to 44, 45 to 59, 60 to 78, 79
    // to 88 and 89 to 99, so they are not equally long.
    for (int level = 15; level < 100; level++)
        steps[level] = level < 30 ? 250 : level < 45 ? 300 : level < 60 ? 350 : level < 79 ? 400 : level < 89 ? 450 : 500;
    return steps;
}

// Skills that grow together, named by a letter from A on.
struct SkillSet {
    // How many entries of skills count. The unused ones are 0, which is also a real skill, so a
    // loop must stop at size.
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

// Takes the digits off the front of the caller's text and leaves the rest: "13+18" gives 13 and
// leaves "+18". Without a leading digit it returns 0 and moves nothing.
constexpr std::size_t ReadNumber(std::string_view& text) {
    std::size_t number = 0;
    for (; !text.empty() && IsDigit(text[0]); text.remove_prefix(1)) number = number * 10 + static_cast<std::size_t>(text[0] - '0');
    return number;
}

// Reads one entry, such as "D+14", "A*2" or "-", up to the next blank.
constexpr SkillGains ReadEntry(std::string_view& text) {
    // Starts from zero for each skill, so an entry of "-" gives a level without gains.
    SkillGains gains{};
    while (!text.empty() && text[0] != ' ' && text[0] != ';') {
        // A bare number is the index of a single skill, which gets one point. ReadNumber has
        // already moved past it, hence the continue: the step at the end of the loop would swallow
        // one character too many.
        if (IsDigit(text[0])) {
            gains[ReadNumber(text)]++;
            continue;
        }
        // Signs such as '+' and '-' sort before 'A', so they are merely skipped below. "D+14" thus
        // gives one point each to skills 3, 4, 5 and 14.
        if (text[0] >= 'A') {
            const SkillSet& set = sets[text[0] - 'A'];
            // The factor is a single digit from 2 to 9. "*1" must not be written, as its 1 would
            // then be read as skill 1.
            const int points = text.size() > 2 && text[1] == '*' ? text[2] - '0' : 1;
            for (int i = 0; i < set.size; i++) gains[set.skills[i]] += points;
            // Drops the letter and the star; the step below drops the digit. A letter without a
            // factor needs only the step below.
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
    // Each level copies the one a whole period earlier, which is already filled, so a base block
    // of any length from 1 to 100 works. With 38 entries, index 38 copies 0 and index 76 copies
    // 38.
    for (std::size_t i = period; i < 100; i++) gains.levels[i] = gains.levels[i - period];
    // Exceptions come after the repeating, so they change only the levels they name and don't
    // spread to later periods.
    while (!exceptions.empty()) {
        // Levels in the text count from 1, the array from 0. The number is the first level, and
        // each further entry goes to the level after it.
        std::size_t level = ReadNumber(exceptions);
        // The blank between the number and its first entry.
        exceptions.remove_prefix(1);
        while (!exceptions.empty() && exceptions[0] != ';') gains.levels[level++ - 1] = ReadEntry(exceptions);
        // Skips "; ", so a separator has to be exactly a semicolon and one blank for the next
        // number to be found.
        if (!exceptions.empty()) exceptions.remove_prefix(2);
    }
    return gains;
}

// What each skill adds to the rating at a position: a row for each skill, a column for each position.
enum Position : std::size_t { GK, LB, CB, DMF, LMF, CMF, AMF, LWF, SS, CF, positions };
// Rows are the skills 0 to 25, in the numbering that the sets use, and columns follow the enum. A
// point in skill 0 adds about .137 at CF and nothing at GK, while skills 21 to 25 count only for
// GK. Adding a row or column means changing the matching sizes as well.
constexpr std::string_view weights =
    //  GK         LB         CB         DMF        LMF        CMF        AMF        LWF        SS         CF
    "0          .050182056 .026244864 .028099013 .06651041  .05402717  .06824264  .07726776  .09449256  .13730232 "
    "0          .049493797 .025884908 .0273131   .06475517  .053994924 .06738961  .07697435  .09408278  .13638921 "
    "0          .069636315 .036419306 .035333704 .067276254 .050829753 .06568354  .077001676 .08920243  .13053383 "
    "0          .043264527 .010493701 .03298795  .084387146 .08535172  .104286216 .11137339  .08247593  .058070745 "
    "0          .039028954 .009466373 .030361364 .08443281  .07797724  .09538373  .11695312  .07255914  .05564418 "
    "0          .042344145 .010270465 .03180122  .08062411  .08166622  .09919909  .107276514 .06947894  .0547513 "
    "0          .03761987  .009124604 .025843892 .079176895 .07270851  .08139412  .11036713  .06726377  .050970394 "
    ".05292707  .06593918  .124805495 .09564304  .018488478 .038171723 0          0          .021285446 .023829393 "
    ".07754431  .0662929   .12547499  .09826946  .018249638 .04043429  0          0          .020544093 .022851 "
    ".050465345 .06649744  .12586212  .094757386 .017099096 .033347458 0          0          .014392685 .014849364 "
    ".049234483 .06650814  .12588239  .09963613  .017914925 .034960985 0          0          .015816916 .015437465 "
    ".07139     .0653847   .123756014 .096771136 .018111048 .04335496  0          0          .021145646 .018593708 "
    ".05292707  .06443937  .12196675  .10477066  .019677136 .040787816 0          0          .017926326 .019932028 "
    ".012004274 .028971648 0          .033086754 .055638924 .05229     .08585526  .033386186 .070919335 .044200275 "
    ".012211245 .030967768 0          .033558153 .05584047  .049907956 .075123355 .03312005  .056957465 .041594505 "
    ".012004274 .026764603 0          .026421657 .052000526 .04930709  .077508226 .03062873  .062323075 .043327693 "
    ".009520631 .02617076  0          .02792786  .055600725 .05067003  .08585526  .035004336 .06424457  .044116963 "
    ".02218897  .07575915  .054057248 .045879487 .06789532  .055689488 .054105166 .08100803  .06190528  .061211504 "
    ".021410411 .066517845 .047463194 .04251192  .06753555  .05945389  .050184503 .082250275 .05465874  .05967989 "
    ".025303213 .0856886   .06114231  .05777817  .054772407 .05229819  .056457564 .058984727 .043118037 .06081681 "
    ".02257825  .07538538  .053790543 .05800851  .069954984 .063615665 .05175277  .075070396 .050317947 .06082701 "
    ".15246807  0          0          0          0          0          0          0          0          0 "
    ".13722126  0          0          0          0          0          0          0          0          0 "
    ".13722126  0          0          0          0          0          0          0          0          0 "
    ".15056223  0          0          0          0          0          0          0          0          0 "
    ".14293882  0          0          0          0          0          0          0          0          0 ";

// Reads "0" or a fraction that starts with its point, then the blanks after it. A value such as
// "0.5" would be split into two and shift the columns that follow.
constexpr float ReadFraction(std::string_view& text) {
    if (text[0] == '.') text.remove_prefix(1);
    const std::size_t length = text.size(), digits = ReadNumber(text);
    double unit = 1;
    // Counts the digits that were read, not the size of the number, so that leading zeros keep
    // their place: ".0502" is 502 over 10000.
    for (std::size_t i = text.size(); i < length; i++) unit *= 10;
    while (!text.empty() && text[0] == ' ') text.remove_prefix(1);
    return static_cast<float>(static_cast<double>(digits) / unit);
}

// Collects one column of the table, one weight for each skill.
constexpr SkillWeights Weights(Position position) {
    SkillWeights column{};
    std::string_view text = weights;
    // Each value must be read even if it belongs to another position, because reading is what
    // moves the text on. For CF, column 9, the values 9, 19, 29 and so on are kept, as skills 0,
    // 1, 2.
    for (std::size_t i = 0; i < column.size() * positions; i++)
        if (const float weight = ReadFraction(text); i % positions == position) column[i / positions] = weight;
    return column;
}

}  // namespace

// Sorts the thirteen positions into four groups: 0 the keeper, 1 the defenders, 2 the midfielders,
// 3 the forwards.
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
// Shares no number with the list above, which uses 1 to 5.
constinit const std::array<int, 30> TrainingLogic::DictTrainingLevelGk = Repeat({10, 9, 8, 7, 6});
constinit const std::array<int, 100> TrainingLogic::TrainingXpRequired = Steps();

// The right-hand positions take the columns of their left-hand twins, which is how ten columns
// serve thirteen positions.
constinit const ConstantMap<std::string_view, SkillWeights, 13> TrainingLogic::DictCalculatorOvr{{{{"GK", Weights(GK)},
                                                                                                   {"LB", Weights(LB)},
                                                                                                   {"RB", Weights(LB)},
                                                                                                   {"CB", Weights(CB)},
                                                                                                   {"DMF", Weights(DMF)},
                                                                                                   {"LMF", Weights(LMF)},
                                                                                                   {"RMF", Weights(LMF)},
                                                                                                   {"CMF", Weights(CMF)},
                                                                                                   {"AMF", Weights(AMF)},
                                                                                                   {"LWF", Weights(LWF)},
                                                                                                   {"RWF", Weights(LWF)},
                                                                                                   {"SS", Weights(SS)},
                                                                                                   {"CF", Weights(CF)}}}};

// The base has 38 entries, so its doubled start would return at levels 39 and 77. The exceptions
// replace it there with single gains; both places must be listed, and both move if the base
// changes length.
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
// With 49 entries the third pass begins at level 99, and the exception sets levels 99 and 100.
constinit const LevelGains TrainingLogic::DictionarySS = Gains(
    "D D A A B B C C D D "
    "D D F F A A A A B B "
    "B B C D+19 D+7 C+8 D+19 D C C "
    "A A B B C C D D D D "
    "F F A A A A B B D+0+7",
    "99 A A");
// Fifty entries, so level 100 would repeat level 50, "B+9+11"; the exception makes it a plain B.
// The doubled start does return at level 51.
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
// Without exceptions, levels 51 to 100 repeat 1 to 50 exactly.
constinit const LevelGains TrainingLogic::DictionaryDMF = Gains(
    "G G C C F F G G G G "
    "E E D D C G G G G C "
    "C A A A A F F F F C "
    "E E F F G G G G E E "
    "D D C C D D E E C C");
// The "-" is entry 48, so levels 48 and 98 bring nothing. It has to stay, as it keeps the later
// entries in their places.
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
// A period of 36: levels 37 and 73 start it again, and level 100 would repeat level 28, a G, but
// for the exception.
constinit const LevelGains TrainingLogic::DictionaryCB = Gains(
    "G G E E G G G G C C "
    "E G A G E G E E E A "
    "A A F G C G C G G G "
    "C E E C E B",
    "100 C");
// Uses just the sets whose skills have a weight at GK, so that each gain raises the keeper's
// rating.
constinit const LevelGains TrainingLogic::DictionaryGK = Gains(
    "J J K K L L E E J J "
    "J J K K K K L L L L "
    "E E J J J J K K K K "
    "L L L L E E J J J J "
    "K K K K L L L L M M");
