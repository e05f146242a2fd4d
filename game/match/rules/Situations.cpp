/*
 * Chooses which clip the match shows next. Draw turns the gap in strength and a roll into a level,
 * the level into the attacking side and a range of ids, and a second roll picks the clip in that
 * range. The clips are read from one file and split into lists by the beginning of their names, so
 * their order in the file gives them their ids.
 */
#include "match/rules/Situations.h"

#include "base/Assets.h"
#include "base/Random.h"
#include "storage/Json.h"

namespace {

struct Band {
    int widestGap;
    std::array<int, 6> thresholds;
};
// The first band that is wide enough counts, and the last one takes whatever gap is left, so the
// search finds a row. A gap of 120 uses the third: a roll of 56 is above 55 but not above 70,
// which is level 2.
constexpr std::array<Band, 5> _dictCs{{{50, {20, 45, 55, 70, 90, 100}},
                                       {100, {30, 45, 55, 75, 90, 100}},
                                       {200, {40, 55, 70, 80, 90, 100}},
                                       {300, {50, 60, 70, 80, 90, 100}},
                                       {std::numeric_limits<int>::max(), {55, 70, 80, 90, 95, 100}}}};

// By list and level: the great chances, the small ones, any.
constexpr std::pair<int, int> ranges[2][3]{{{3, 18}, {19, 38}, {3, 38}}, {{3, 13}, {14, 21}, {3, 24}}};

struct ClipFile {
    std::vector<SituationClip> clips;
    RECORD(ClipFile, clips)
};

std::vector<SituationClip> ClipsNamed(std::string_view beginning) {
    // Read at the first call and kept. A missing file makes value() throw.
    static const auto file =
        Json::Read<ClipFile>(Assets::Read(Assets::Folder().parent_path() / "made/clips/match/situations.json").value());
    std::vector<SituationClip> clips = file->clips;
    std::erase_if(clips, [&](const SituationClip& clip) { return !clip.name.starts_with(beginning); });
    return clips;
}

Situation From(int type, int id) {
    const SituationClip& clip = Situations::ListOf(type).at(id);
    return {type, id, clip.length, clip.scorer, clip.notice};
}

}  // namespace

const std::string& Situation::ClipName() const { return Situations::ListOf(Type).at(Id).name; }

const std::vector<SituationClip>& Situations::ListOf(int type) {
    static const std::vector<SituationClip> listAnimHome = ClipsNamed("home"), listAnimAway = ClipsNamed("away");
    return type == Situation::Home ? listAnimHome : listAnimAway;
}

Situation Situations::Opening() {
    const SituationClip clip = ClipsNamed("opening").at(0);
    return {Situation::Away, 0, clip.length, -1, clip.notice};
}

Situation Situations::KickOff(bool home, RandomStream& chance) { return From(home ? Situation::Home : Situation::Away, chance.Below(3)); }

Situation Situations::Draw(int user, int opponent, bool userHasHomeList, RandomStream& chance) {
    const int level = GetSituation(user - opponent, chance.Between(1, 100));
    // True when the favoured side attacks and is the user, or when neither holds. With 60 against
    // 80 and a roll of 10 the level is 0: the favoured opponent attacks, and from the away list he
    // draws 3 to 13, a certain goal.
    const bool usersTurn = (level < 3) == (user >= opponent);
    const int type = usersTurn == userHasHomeList ? Situation::Home : Situation::Away;
    const auto [first, last] = ranges[type][level % 3];
    return From(type, chance.Between(first, last));
}

const std::array<int, 6>& Situations::GetListCs(int diff) {
    return std::ranges::find_if(_dictCs, [&](const Band& band) { return std::abs(diff) <= band.widestGap; })->thresholds;
}

int Situations::GetSituation(int diff, int roll) {
    const auto& thresholds = GetListCs(diff);
    // Finds the first threshold that isn't below the roll. The last is 100, so a higher roll would
    // give 6, which is no level.
    return static_cast<int>(std::ranges::lower_bound(thresholds, roll) - thresholds.begin());
}
