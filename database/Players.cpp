/*
 * Makes the game's players and writes them into world.players. MakePlayers runs a Maker, whose
 * steps each cover a range of ids and decide position, rating, nation, club and age. They all hand
 * these to Add, which lets the wishes from cards.txt override them, finds a name and has
 * SetAbility and SetInformation fill in the rest. The steps share the wishes, the level of each
 * campaign club and the names already on a club's cards.
 */
#include <cmath>
#include <numeric>

#include "Names.h"
#include "World.h"
#include "data/tables/LogicAutoPick.h"
#include "data/tables/TrainingLogic.h"

namespace {
using enum Roles::ERole;

// Squads of 29 take the ids from 1, and 260 of them end at 7540. Then come 24 starters, 77 free
// players and the specials without a gap, so moving one bound resizes its neighbour.
constexpr int playersOfClub = 29, firstStarter = 7541, firstFree = 7565, firstSpecial = 7642, lastPlayer = 8426;
// Skills 17 to 20 are physical, 21 to 25 are for keeping goal, 0 to 16 are the rest.
constexpr std::size_t skills = 26, firstPhysical = 17, firstKeeping = 21;

// What a player of a position is better at than others, from -1 to 1 for each skill: taken from what counts there more than elsewhere.
using Shape = std::array<double, skills>;
// The table is built once, at the first call. Each position's weights are scaled to a sum of 1,
// the mean is taken off, and what remains is divided by its largest size: 0.08 and -0.04 become 1
// and -0.5 if 0.08 is the widest.
const Shape& ShapeOf(std::string_view position) {
    static const std::map<std::string_view, Shape> shapes = [] {
        std::map<std::string_view, Shape> result;
        Shape mean{};
        for (const std::string_view role : RoleNames) {
            const SkillWeights& weights = TrainingLogic::DictCalculatorOvr.at(role);
            double sum = 0;
            for (const float weight : weights) sum += weight;
            for (std::size_t i = 0; i < skills; i++) result[role][i] = weights[i] / sum;
            // Goalkeepers stay out of the mean, so it is shared among the 12 other positions.
            if (role == "GK") continue;
            for (std::size_t i = 0; i < skills; i++) mean[i] += result[role][i] / 12;
        }
        for (auto& [role, shape] : result) {
            double widest = 0;
            for (std::size_t i = 0; i < skills; i++) widest = std::max(widest, std::abs(shape[i] -= mean[i]));
            for (double& value : shape) value /= widest;
        }
        return result;
    }();
    return shapes.at(position);
}

// Skills that give the rating at the player's position, the ratings at all others, and the group values.
void SetAbility(Player& player, RandomStream& random) {
    const std::string& position = player.card.POSITION;
    const SkillWeights& weights = TrainingLogic::DictCalculatorOvr.at(position);
    const Shape& shape = ShapeOf(position);
    const bool isKeeper = position == "GK";
    // A skill is its offset plus a level common to all skills that aren't fixed. Fixed ones are
    // settled by the offset alone: keeping for outfield players, the physical skills for everyone,
    // and a goalkeeper's first seven.
    std::array<double, skills> offsets{};
    std::array<bool, skills> isFixed{};
    double given = 0, weight = 0;
    for (std::size_t i = 0; i < skills; i++) {
        const double noise = random.Between(-4, 4);
        isFixed[i] = i >= firstKeeping ? !isKeeper : i >= firstPhysical || (isKeeper && i < 7);
        // Physical skills rise more slowly than the rating: 75 instead of 55 adds only 7.6 points.
        if (i >= firstKeeping)
            offsets[i] = isKeeper ? noise : 14 + noise;
        else if (i >= firstPhysical)
            offsets[i] = 61 + 0.38 * (player.card.OVR - 55) + 4 * shape[i] + 1.5 * noise;
        else if (isKeeper)
            offsets[i] = i < 7 ? 30 + 2 * noise : -12 + noise;
        else
            offsets[i] = 13 * shape[i] + noise;
        given += weights[i] * offsets[i];
        if (!isFixed[i]) weight += weights[i];
    }
    // The bonus of the own position makes up for rounding; it also parts left from right, which weigh the same.
    constexpr int usualBonus = 3;
    // Solves given + level * weight = OVR - 3. An OVR of 75 with given 9 and weight 0.9 makes (75
    // - 3 - 9) / 0.9 = 70, so a skill with the offset 13 becomes 83.
    const double level = (player.card.OVR - usualBonus - given) / weight;
    AbilityUse::Skills values;
    for (std::size_t i = 0; i < skills; i++)
        values[i] = static_cast<int>(std::clamp(std::round(offsets[i] + (isFixed[i] ? 0 : level)), 8.0, 99.0));
    const std::vector<std::string>& others = LogicAutoPick::SubPos.at(position);
    for (const std::string_view role : RoleNames) {
        int bonus = std::ranges::count(others, role) ? random.Between(0, 2) : 0;
        // Rounding and the limits 8 and 99 shift the result, so the bonus is whatever the finished
        // skills lack to the card's rating.
        if (role == position) bonus = player.card.OVR - TrainingLogic::GetRating(role, values);
        int rating = TrainingLogic::GetRating(role, values, bonus);
        if (rating > player.card.OVR) {  // nobody plays at his second-best position
            // The bonus drops by the same amount, so that both columns written below still agree.
            bonus -= rating - player.card.OVR;
            rating = player.card.OVR;
        }
        // The columns are named after the position: CB holds the rating, CBS the bonus.
        Fields::Set(player.ratings, role, std::int64_t{rating});
        Fields::Set(player.ratings, std::string(role) + "S", std::int64_t{bonus});
    }
    player.ability.AddToSkills(values);
    player.ability.UpdateGroups();
}

void SetInformation(Player& player, const std::string& nation, int age, RandomStream& random) {
    static const std::map<std::string_view, std::pair<int, std::vector<std::string_view>>> bodies{
        {"GK", {191, {"Shot Stopper", "Sweeper"}}},
        {"CB", {188, {"Stopper", "Ball Player", "Leader"}}},
        {"LB", {179, {"Attacking Full-back", "Defensive Full-back"}}},
        {"RB", {179, {"Attacking Full-back", "Defensive Full-back"}}},
        {"DMF", {183, {"Shield", "Ball Winner", "Distributor"}}},
        {"CMF", {180, {"All-rounder", "Distributor", "Runner"}}},
        {"LMF", {177, {"Crosser", "Wide Runner"}}},
        {"RMF", {177, {"Crosser", "Wide Runner"}}},
        {"AMF", {177, {"Playmaker", "Late Runner"}}},
        {"LWF", {176, {"Winger", "Cutting Inside"}}},
        {"RWF", {176, {"Winger", "Cutting Inside"}}},
        {"SS", {178, {"Link Player", "Shadow Striker"}}},
        {"CF", {184, {"Finisher", "Target Man", "Counter Striker"}}}};
    const auto& [height, styles] = bodies.at(player.card.POSITION);
    Information& information = player.information;
    information.NAME = player.card.NAME;
    information.AGE = age;
    information.NATIONAL = nation;
    const bool isLeftSide = player.card.POSITION.front() == 'L';
    information.STRONGERFOOT = random.Chance(isLeftSide ? 0.8 : 0.18) ? "Left" : "Right";
    // Two draws make middle heights more frequent than extremes; a goalkeeper comes out between
    // 182 and 200.
    information.HEIGHT = height + random.Between(-6, 6) + random.Between(-3, 3);
    information.WEIGHT = information.HEIGHT - 105 + random.Between(-5, 5);
    information.PLAYINGSTYLE = random.Pick(styles);
    // One letter in 20 is drawn, so C has 7 chances in 20 and A has 3.
    static constexpr std::string_view conditions = "AAABBBBBCCCCCCCDDDDD";  // the screens have no picture for an E
    information.CONDITION = conditions[random.Below(static_cast<int>(conditions.size()))];
}

class Maker {
public:
    // All slots exist from the start, so Add can fill them in any order, id at index id - 1.
    explicit Maker(World& target) : world(target), names(target.sources) { world.players.resize(lastPlayer); }

    // The order matters: wishes and their names first, squads before anything that calls ClubFor,
    // free players after those they have to count, and numbers last, when clubs and positions are
    // final.
    void Make() {
        ReadCards();
        MakeSquads();
        MakeStarters();
        MakeSpecials();
        MakeFree();
        SetNumbers();
    }

private:
    struct Wish {  // what cards.txt says of one player
        // 0, an empty text or list, and a missing club mean no wish, and Add keeps what it was
        // given.
        int lowest = 0, highest = 0;
        std::string position, nation, name;
        std::optional<int> club;
        std::vector<int> roles;
    };

    void ReadCards() {
        for (const Section& section : ReadSections(world.sources / "cards.txt")) {
            const std::vector<int> ids = section.Numbers("ids"), rating = section.Numbers("rating"), clubs = section.Numbers("clubs");
            const std::vector<std::string> positions = section.Words("positions"), nations = Split(section.Text("nations", ""), ',');
            // Shorter lists repeat: with ids 5 6 7 and positions CF SS, 7 is a CF again. An id
            // listed in two sections gathers wishes from both, and the later one wins.
            for (std::size_t i = 0; i < ids.size(); i++) {
                if (ids[i] < 1 || ids[i] > lastPlayer) section.Fail("no player has the id " + std::to_string(ids[i]));
                Wish& wish = wishes[ids[i]];
                if (!rating.empty()) wish.lowest = rating.front(), wish.highest = rating.back();
                if (!positions.empty()) wish.position = positions[i % positions.size()];
                if (!nations.empty()) wish.nation = nations[i % nations.size()];
                if (!clubs.empty()) wish.club = clubs[i % clubs.size()];
                if (section.Has("role")) wish.roles = section.Numbers("role");
                if (section.Has("name")) {
                    wish.name = section.Text("name");
                    // Taken before any name is invented, so no invented name can equal it.
                    names.Take(wish.name);
                }
            }
        }
    }

    // A foreigner: often from a nation that the league looks to first, else from anywhere, the great football nations first.
    std::string Nation(const Country& country) {
        if (random.Below(100) < country.home) return country.nation;
        // The smaller of two draws favours the front of the list: of four nations the first has 7
        // chances in 16, the last has 1.
        if (const int count = static_cast<int>(country.near.size()); count && random.Chance(0.6))
            return country.near[std::min(random.Below(count), random.Below(count))];
        int sum = 0;
        for (const std::string& nation : names.Nations()) sum += names.Weight(nation);
        // A weighted draw: with weights 5, 3, 2 and left at 6, the loop gives 1, then -2, and
        // takes the second nation. A weight of 0 can't bring left below 0, so such a nation isn't
        // drawn.
        int left = random.Below(sum);
        for (const std::string& nation : names.Nations())
            if ((left -= names.Weight(nation)) < 0) return nation;
        return country.nation;
    }

    // A club of the campaign in which a player of this rating doesn't look out of place.
    int ClubFor(int id, int rating) const {
        // A rating of 75 finds levels from 72 to 76. The cap is there because levels end at 85.5,
        // and a rating of 90 would otherwise search from 87. The id chooses among the clubs
        // without a random draw. MakeSquads has to fill levels first.
        std::vector<int> clubs;
        for (const auto& [club, level] : levels)
            if (std::abs(level - std::min(rating - 1, 83)) <= 2) clubs.push_back(club);
        return clubs.at(id % clubs.size());
    }

    void Add(int id, std::string position, int rating, std::string nation, int club, int age) {
        int role = 0;
        // Follows the rating passed in, not one wished for; a wish can list roles of its own.
        if (rating >= 80)
            role = rating >= 86 ? random.Between(5, 12) : random.Between(5, 8);  // three stars: whoever is that good gets a place
        else if (rating >= 74 && random.Chance(0.3))
            role = random.Between(1, 4);
        std::string fixedName;
        if (const auto found = wishes.find(id); found != wishes.end()) {
            const Wish& wish = found->second;
            // The lower of two draws makes the top of the range rare.
            if (wish.lowest) rating = std::min(random.Between(wish.lowest, wish.highest), random.Between(wish.lowest, wish.highest));
            if (!wish.position.empty()) position = wish.position;
            if (!wish.nation.empty()) nation = wish.nation;
            if (wish.club) club = *wish.club;
            // A player with a wish doesn't stay in a guest club but moves to a campaign club that
            // suits his rating, so both rating and club must be settled before this.
            if (club > campaignClubs) club = ClubFor(id, rating);
            if (!wish.roles.empty()) role = random.Pick(wish.roles);
            fixedName = wish.name;
        }
        Player& player = world.players.at(id - 1);
        player.card.ID = player.card.IDORIGIN = player.ability.ID = player.ratings.ID = player.information.ID = id;
        // Needs the final club, whose card names it avoids. A fixed name shows its last word;
        // without a blank, npos + 1 is 0 and the whole name is shown.
        const Name name =
            fixedName.empty() ? names.Make(nation, cardNames[club]) : Name{fixedName, fixedName.substr(fixedName.rfind(' ') + 1)};
        player.card.NAME = name.full;
        player.card.DISPLAYNAME = name.card;
        player.card.POSITION = std::move(position);
        player.card.OVR = rating;
        player.card.IMAGEID = std::to_string(id) + "-" + std::to_string(club);  // players of one club wear one shirt
        player.card.TEAMID = club;
        player.card.TEAMROLEID = role;
        // Both calls read the card, so it has to be filled before them.
        SetAbility(player, random);
        SetInformation(player, nation, age, random);
    }

    void MakeSquads() {
        std::vector<std::string> everywhere;  // the guest clubs bring players of every nation
        for (const std::string& nation : names.Nations())
            if (names.Weight(nation) > 0) everywhere.push_back(nation);
        random.Shuffle(everywhere);
        int opponent = 0, guest = 0;
        for (const Teams& club : world.clubs) {
            if (club.ID < 1 || club.ID > clubsWithPlayers) continue;
            const bool isGuest = club.ID > campaignClubs;
            // Guests rise evenly from 68. Campaign clubs go from 60.5 to 85.5 in the order of
            // world.clubs; the power lifts the middle, so halfway is about 74.4 instead of 73.
            const double level = isGuest ? 68 + 14 * guest++ / 29.0 : 60.5 + 25 * std::pow(opponent++ / (campaignClubs - 1.0), 0.85);
            if (!isGuest) levels[club.ID] = level;
            // The eleven on its positions, a second man for each, a third goalkeeper, and others for the positions the formation lacks.
            const std::vector<ERole> eleven = FormationRoles(club.FORMATION);
            std::vector<ERole> roles = eleven;
            roles.insert(roles.end(), eleven.begin(), eleven.end());
            roles.push_back(GK);
            std::vector<ERole> lacking;
            for (int role = LB; role <= CF; role++)
                if (!std::ranges::count(eleven, role)) lacking.push_back(static_cast<ERole>(role));
            random.Shuffle(lacking);
            for (std::size_t i = 0; roles.size() < playersOfClub; i++)
                roles.push_back(i < lacking.size() ? lacking[i] : static_cast<ERole>(random.Between(LB, CF)));
            const int star = random.Between(1, 10);
            // A guest club is lined up in the order of its ids, so its first eleven must be its best. Named cards leave it, and go last.
            std::vector<int> ids(playersOfClub);
            // Club 3, for example, has the ids 59 to 87.
            std::iota(ids.begin(), ids.end(), (club.ID - 1) * playersOfClub + 1);
            if (isGuest) std::ranges::stable_partition(ids, [&](int id) { return !wishes.contains(id); });
            for (int i = 0; i < playersOfClub; i++) {
                // The star is one of places 1 to 10, not place 0. Places 11 to 21 lose 2 to 6
                // points, the last seven 4 to 12, and guests 3 more.
                double rating = level + random.Between(-2, 2);
                if (i == star) rating += random.Between(2, 5);
                if (i >= 11) rating -= i < 22 ? random.Between(2, 6) : random.Between(4, 12);
                if (i >= 11 && isGuest) rating -= 3;
                const int age = i < 11 ? random.Between(20, 33) : random.Chance(0.5) ? random.Between(17, 21) : random.Between(20, 36);
                std::string nation = Nation(world.countries.at(club.LEAGUEID));
                const int id = ids[i];
                // Each nation of the list is handed out once; when none is left, the league's
                // usual choice stands.
                if (isGuest && !everywhere.empty() && !wishes.contains(id)) {
                    nation = everywhere.back();
                    everywhere.pop_back();
                }
                Add(id, std::string(RoleName(roles[i])), std::clamp(static_cast<int>(std::lround(rating)), 50, 91), nation, club.ID, age);
            }
        }
    }

    // The user's first 24 cards: an eleven for the first formation, then cover for all lines. The first match teaches to bring the bench's
    // fifth man, in the order of positions, on for the left midfielder: he is one, too.
    void MakeStarters() {
        std::vector<ERole> roles = FormationRoles("4-4-2");
        // With these 13 there are 24 starters, ids 7541 to 7564. One more would run into the first
        // free player.
        roles.insert(roles.end(), {GK, GK, CB, CF, LB, RMF, AMF, CMF, AMF, LMF, CF, SS, RWF});
        const Country anywhere{"Brazil", 8, {"Argentina", "Spain", "France", "England", "Portugal", "Germany", "Italy", "Netherlands"}, {}};
        constexpr int thirdKeeper = 11, behind = 6;  // so that he alone isn't on the bench
        for (int i = 0; i < static_cast<int>(roles.size()); i++) {
            // The goalkeeper at place 11 gets 54 to 57, the other cover 60 to 63.
            const int rating = i < 11 ? random.Between(64, 68) : random.Between(60, 63) - (i == thirdKeeper ? behind : 0);
            const int age = random.Between(18, 26);
            Add(firstStarter + i, std::string(RoleName(roles[i])), rating, Nation(anywhere), startingClub, age);
        }
    }

    // Position, rating, nation and club are only defaults here, for what cards.txt leaves open.
    void MakeSpecials() {
        const Country& country = world.countries.at(legendClub);
        for (int id = firstSpecial; id <= lastPlayer; id++) {
            const int age = random.Between(22, 31);
            Add(id, "CF", 84, Nation(country), legendClub, age);
        }
    }

    // Scouts look for any position at any rating from 70 to 84: the players outside the regular squads fill the gaps.
    void MakeFree() {
        constexpr int lowest = 70, highest = 84;
        std::map<std::pair<int, std::string>, int> count;
        // Each pair starts at 0, so a gap that nobody fills counts as rarest. The rating is
        // negative to sort the highest first.
        for (int rating = highest; rating >= lowest; rating--)
            for (const std::string_view role : RoleNames) count[{-rating, std::string(role)}] = 0;
        for (const Player& player : world.players)
            if (const auto found = count.find({-player.card.OVR, player.card.POSITION}); found != count.end()) found->second++;
        for (int id = firstFree; id < firstSpecial; id++) {
            // The first of equals is returned, so gaps at 84 are filled before those at 83.
            // Counting the new player at once sends the next one elsewhere.
            const auto rarest = std::ranges::min_element(count, {}, [](const auto& entry) { return entry.second; });
            rarest->second++;
            const int club = ClubFor(id, -rarest->first.first), age = random.Between(19, 31);
            Add(id, rarest->first.second, -rarest->first.first, Nation(world.countries.at(world.Club(club).LEAGUEID)), club, age);
        }
    }

    void SetNumbers() {
        std::map<int, std::set<int>> used;
        for (Player& player : world.players) {
            static const std::map<std::string_view, int> usual{{"GK", 1},   {"LB", 3},  {"RB", 2},  {"CB", 4},   {"DMF", 6},
                                                               {"LMF", 11}, {"RMF", 7}, {"CMF", 8}, {"AMF", 10}, {"LWF", 11},
                                                               {"RWF", 7},  {"SS", 10}, {"CF", 9}};
            std::set<int>& numbers = used[player.card.TEAMID];
            // The usual number goes to the lowest id that wants it, others draw from 12 to 99.
            // Those are 88 numbers, so while fewer are in use a free one exists and the loop ends.
            // Once 88 are used, players keep the usual number even if it repeats.
            int number = usual.at(player.card.POSITION);
            while (numbers.size() < 88 && !numbers.insert(number).second) number = random.Between(12, 99);
            player.card.NUMBER = number;
        }
    }

    World& world;
    Names names;
    std::map<int, std::set<std::string>> cardNames;  // by club: team-mates are told apart by them
    RandomStream& random = Random("players");
    std::map<int, Wish> wishes;
    std::map<int, double> levels;  // the usual rating of each campaign club's eleven
};
}  // namespace

void MakePlayers(World& world) { Maker(world).Make(); }
