// The winter event's roads, its quiz, the chapter event's matches and the commentary.
#include <cmath>

#include "Sources.h"
#include "World.h"
#include "art/Drawing.h"
#include "base/Random.h"
#include "data/events/EventRows.h"
#include "data/tables/NameNational.h"

namespace {
constexpr int questions = 120;

// Makes the nodes of one road after another. Each match has an opponent of its own.
class Roads {
public:
    // Keeps pointers into world.clubs, so the world must outlive the roads. The list is shuffled
    // once and Add takes from its end, so no club is the opponent of two nodes.
    explicit Roads(const World& world) : world(world) {
        for (const Teams& club : world.clubs)
            if (club.ID > 0 && club.ID <= campaignClubs) opponents.push_back(&club);
        random.Shuffle(opponents);
    }

    struct Road {
        int phase, type, first, last, weakest, strongest;
        std::vector<int> conditions;  // taken in turn
        int pay = 100;                // in percent
    };
    void Add(const Road& road) {
        for (int index = road.first; index <= road.last; index++) {
            const int length = road.last - road.first, place = index - road.first;
            EventNew node;
            node.ID = ++id;
            node.PHASE = road.phase;
            node.TYPE = road.type;
            node.INDEX = index;
            // Every fifth node is a reward, but a road closes with a match: on 1 to 19 the rewards
            // are 5, 10 and 15, while on 1 to 5 node 5 is a match.
            node.ISMATCH = index % 5 != 0 || index == road.last;
            // Reward nodes use up a condition too. A list shorter than the road starts again: with
            // 12 conditions, node 13 takes the first. An empty list would mean a remainder by
            // zero.
            node.CONDITION = road.conditions.at(static_cast<std::size_t>(place) % road.conditions.size());
            node.WINTEREXCHANGE = road.pay * (100 + 20 * index) / 100;
            node.CASH = road.pay * (500 + 150 * index) / 100;
            node.EXPPLAYER = road.pay * (40 + 10 * index) / 100;
            if (node.ISMATCH) {
                // The list must still hold a club here. The seven roads below take 64 of them, one
                // for each match.
                const Teams& club = *opponents.back();
                opponents.pop_back();
                // The target climbs evenly: five nodes from 2400 to 2700 aim at 2400, 2475, 2550,
                // 2625 and 2700. A road of one node has length 0 and takes the strongest instead
                // of dividing by zero.
                const double target = road.weakest + (road.strongest - road.weakest) * (length ? place / double(length) : 1);
                node.TEAMID = club.ID;
                node.COLLECTIVESTRENGTH = club.COLLECTIVESTRENGTH;
                // The factor that brings the club's own strength to the target, to three decimals:
                // 0.8 for a club of 3000 that should play like 2400.
                node.COEFFICIENTTP = node.COEFFICIENTCS = static_cast<float>(std::round(1000 * target / club.COLLECTIVESTRENGTH) / 1000);
                node.WINTERPOINT = 15 + 2 * index;  // so the Christmas road lasts until New Year
            } else {
                // Node 5 gets type 2, node 10 type 3 and node 15 type 1, in numbers of 2, 1 and 3:
                // the higher the type, the fewer.
                node.TYPEREWARD = index / 5 % 3 + 1;
                node.NUMBERREWARD = 4 - node.TYPEREWARD;
            }
            Database::Insert(node);
        }
    }

private:
    const World& world;
    RandomStream& random = Random("winter event");
    std::vector<const Teams*> opponents;
    int id = 0;
};

void WriteWinterEvent(const World& world) {
    Database::CreateTable<EventNew>();
    Roads roads(world);
    // The order of the calls hands out the IDs and the shuffled clubs: 1 to 19 here, 20 to 24
    // next, 73 in all.
    roads.Add({1, 1, 1, 19, 2000, 2800, {17, 17, 11, 1, 12, 5, 13, 7, 14, 9, 15, 8, 16, 10, 3, 2, 6, 4, 17}});
    roads.Add({1, -1, 1, 5, 2400, 2700, {17, 5, 12, 16, 1}});
    roads.Add({1, 2, 1, 5, 2400, 2700, {17, 7, 11, 15, 10}});
    roads.Add({0, 1, 1, 19, 2300, 2900, {1, 7, 2, 8, 3, 9, 4, 10, 5, 11, 6, 12}});
    roads.Add({0, 2, 1, 19, 2700, 3300, {13, 8, 9, 14, 10, 11, 13, 2, 15, 3, 6, 14, 4, 15, 16}, 150});
    roads.Add({0, 0, 20, 20, 3100, 3100, {13}});
    roads.Add({0, -1, 1, 5, 2700, 3000, {1, 3, 13, 6, 14}});
}

void WriteChapterEvent(const World& world) {
    Database::CreateTable<EventMatch>();
    RandomStream& random = Random("chapter event");
    int id = 0;
    for (const Teams& club : world.clubs) {
        if (club.ID <= campaignClubs || club.ID > clubsWithPlayers) continue;
        EventMatch match;
        match.ID = ++id;
        match.OPPONENID = club.ID;
        match.CHAP = (id - 1) / 10 + 1;
        match.MYSCORE = match.OPPONENDSCORE = match.STATUS = 0;
        // Stopping at day 28 keeps the date real in whatever month is drawn.
        const int own = random.Below(4), others = random.Below(4), day = random.Between(1, 28), month = random.Between(1, 12);
        match.OLDSCORE = std::to_string(own) + " - " + std::to_string(others);
        match.DATE = std::to_string(day) + "/" + std::to_string(month) + "/" + std::to_string(2014 + id / 4);
        match.CLAIM = -1;
        Database::Insert(match);
    }
}

void WriteCommentary(const World& world) {
    Database::CreateTable<Comment>();
    int id = 0;
    for (const Section& section : ReadSections(world.sources / "commentary.txt")) {
        // Checked before the row is built, since the choice below would take every name but goal
        // for a running comment.
        if (section.name != "goal" && section.name != "running") section.Fail("neither a goal nor a running comment");
        Database::Insert(Comment{++id, section.name == "goal" ? 0 : 4, section.Text("en"), section.Text("vi"), section.Text("pt"),
                                 section.Text("ar"), section.Text("tr"), section.Text("fr"), section.Text("es"), section.Text("ja"),
                                 section.Text("ko")});
    }
}

// Questions about players that people know: the best of the campaign's clubs.
class Quiz {
public:
    // The quiz draws until its answers differ, so this list must offer at least four nations and
    // four shirts.
    explicit Quiz(const World& world) : world(world) {
        for (const Player& player : world.players)
            if (player.card.TEAMID > 0 && player.card.TEAMID <= campaignClubs && player.card.OVR >= 78) known.push_back(&player);
    }

    // WriteCards comes last because it writes the players that WriteClubCards and WriteGrids have
    // collected in shown.
    void Write() {
        WriteNations();
        WriteTransfers();
        WriteClubCards();
        WriteGrids();
        WriteCards();
    }

private:
    const Player& Any() { return *random.Pick(known); }
    static int Nation(const Player& player) { return NameNational::IndexOf(player.information.NATIONAL); }
    static int Club(const Player& player) { return player.card.TEAMID; }
    static std::string_view Shirt(const Player& player) { return Drawing::KitOf(Club(player)).main; }

    static bool HasNamesakes(const std::vector<const Player*>& cards) {
        std::set<std::string> names;
        return !std::ranges::all_of(cards, [&](const Player* player) { return names.insert(player->card.DISPLAYNAME).second; });
    }

    // Three others, all different from each other and from the right answer in what the question asks for.
    template <class T>
    std::vector<const Player*> Wrong(const Player& right, T (*asked)(const Player&)) {
        std::vector<const Player*> wrong;
        // The right answer is in the set from the start, and a draw whose answer is already there
        // is dropped: if A is right, the draws B, A, B, C, D leave B, C and D.
        std::set<T> used{asked(right)};
        while (wrong.size() < 3)
            if (const Player& other = Any(); used.insert(asked(other)).second) wrong.push_back(&other);
        return wrong;
    }

    void WriteNations() {
        Database::CreateTable<GuessNation>();
        for (int id = 1; id <= questions; id++) {
            const Player& right = Any();
            const auto wrong = Wrong(right, Nation);
            Database::Insert(GuessNation{id, right.card.ID, wrong[0]->card.ID, wrong[1]->card.ID, wrong[2]->card.ID, Nation(right)});
        }
    }

    // One for each club, from a debut at 15 to 18 on.
    std::set<int> Years(const Player& player, std::size_t clubs) {
        constexpr int now = 2024;
        // The debut is capped so that enough different years remain: with three clubs it is 2022
        // at the latest, leaving 2022, 2023 and 2024. Later draws don't go below it, so it stays
        // the first of the set.
        std::set<int> years{std::min(now - player.information.AGE + random.Between(15, 18), now + 1 - static_cast<int>(clubs))};
        while (years.size() < clubs) years.insert(random.Between(*years.begin(), now));
        return years;
    }

    // A career through two or three clubs that ends where the player is now. The answers show their players, so his shirt tells him apart.
    void WriteTransfers() {
        Database::CreateTable<GuessTransfer>();
        for (int id = 1; id <= questions; id++) {
            const Player& right = Any();
            const auto wrong = Wrong(right, Shirt);
            // Neither his own club nor those of the wrong answers may turn up earlier in the
            // career. Each club drawn is added too, so none repeats.
            std::set<int> avoided{Club(right)};
            for (const Player* player : wrong) avoided.insert(Club(*player));
            std::vector<int> path;
            const std::size_t earlier = id % 3 ? 2 : 1;
            while (path.size() < earlier)
                if (const int club = random.Between(1, campaignClubs); avoided.insert(club).second) path.push_back(club);
            path.push_back(Club(right));
            const std::set<int> chosen = Years(right, path.size());
            std::vector<int> years(chosen.begin(), chosen.end());
            // Every third question has only two clubs and is filled up with zeros: a path of 12
            // and 40 becomes 12, 40, 0, with his present club in second place.
            path.resize(3);
            years.resize(3);
            Database::Insert(GuessTransfer{id, right.card.ID, wrong[0]->card.ID, wrong[1]->card.ID, wrong[2]->card.ID, path[0], path[1],
                                           path[2], years[0], years[1], years[2]});
        }
    }

    void WriteClubCards() {
        Database::CreateTable<SelectPlayer>();
        // The ID moves on only with an insert, so a rejected set leaves no gap.
        for (int id = 1; id <= questions;) {
            const Player& first = Any();
            auto cards = Wrong(first, Shirt);  // two clubs in one shirt could only be guessed
            cards.insert(cards.begin(), &first);
            if (!HasNamesakes(cards))
                Database::Insert(SelectPlayer{id++, Shown(*cards[0]), Shown(*cards[1]), Shown(*cards[2]), Shown(*cards[3])});
        }
    }

    // Two clubs and two nations, and for each pair a player. The cards are dealt in the order of the row, which must not give the cells
    // away.
    void WriteGrids() {
        Database::CreateTable<TicTacToe>();
        std::map<std::pair<int, int>, const Player*> places;
        // Where several players share a club and a nation, the last one in known stays.
        for (const Player* player : known) places[{Club(*player), Nation(*player)}] = player;
        for (int id = 1; id <= questions;) {
            const Player &one = Any(), &two = Any();
            const int clubs[] = {Club(one), Club(two)}, nations[] = {Nation(one), Nation(two)};
            // The pairs of one and two themselves exist, as both come from known; only the crossed
            // pairs need a look. This must come before the brackets below, which would add a null
            // player for a missing pair.
            if (Shirt(one) == Shirt(two) || nations[0] == nations[1] || !places.contains({clubs[0], nations[1]}) ||
                !places.contains({clubs[1], nations[0]}))
                continue;
            const std::vector solution{places[{clubs[0], nations[0]}], places[{clubs[0], nations[1]}], places[{clubs[1], nations[0]}],
                                       places[{clubs[1], nations[1]}]};
            if (HasNamesakes(solution)) continue;
            // Starting equal forces at least one shuffle. Single cards may still lie in their own
            // cell.
            auto cards = solution;
            while (cards == solution) Random("quiz grids").Shuffle(cards);
            // The row doesn't say which card goes where. As the clubs differ and the nations
            // differ, each card fits one cell, by the club and nation that WriteCards gives it.
            Database::Insert(TicTacToe{id++, Shown(*cards[0]), Shown(*cards[1]), Shown(*cards[2]), Shown(*cards[3]), clubs[0], clubs[1],
                                       nations[0], nations[1]});
        }
    }

    // Called inside the row itself, so that these questions use no ID without its card being
    // written later.
    int Shown(const Player& player) {
        shown.insert(player.card.ID);
        return player.card.ID;
    }

    void WriteCards() {
        Database::CreateTable<PlayerEvent>();
        for (const int id : shown) {
            const PlayersUse& card = world.At(id).card;
            Database::Insert(PlayerEvent{id, card.NAME, card.DISPLAYNAME, card.TEAMID, card.POSITION, card.OVR, Nation(world.At(id))});
        }
        Database::CreateTable<NameClub>();
        for (int id = 1; id <= clubsWithPlayers; id++) Database::Insert(NameClub{id, world.Club(id).NAME, world.Club(id).NAME});
    }

    const World& world;
    RandomStream& random = Random("quiz");
    std::vector<const Player*> known;
    std::set<int> shown;  // players of whom the quiz shows a card
};
}  // namespace

void WriteEvents(const World& world) {
    WriteWinterEvent(world);
    WriteChapterEvent(world);
    WriteCommentary(world);
    Quiz(world).Write();
}
