// The made-up managers of the back end. Each fields the squad of a good campaign club; the higher his arena, the better the club and its
// training.
#include "Names.h"
#include "World.h"
#include "account/leaderboard/LeaderboardLineUp.h"
#include "backend/MadeUpManagers.h"
#include "base/Utf8.h"
#include "base/time/TimeSpanText.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "data/tables/NameNational.h"
#include "data/tables/TrainingLogic.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/DeckFigures.h"
#include "ranking/rules/ArenaConfig.h"
#include "storage/JsonFields.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

namespace {
// As long as what users may call themselves and their clubs.
bool FitsAName(const std::string& name) { return Utf16Length(name) >= 4 && Utf16Length(name) <= 15; }

// One maker must serve all arenas, because used, made and the shuffled crests carry over from one
// manager to the next.
class ManagerMaker {
public:
    explicit ManagerMaker(const World& world) : names(world.sources) {
        // With a weight of 3 a nation is picked three times as often as with 1.
        for (const std::string& nation : names.Nations()) nations.insert(nations.end(), names.Weight(nation), nation);
        for (int club = 1; club <= campaignClubs; club++) crests.push_back(club);
        random.Shuffle(crests);
    }

    DeckDataRanking Make(const Teams& club, int arena) {
        static const std::array tactics{0, 2, 3, 5, 7, 8};
        // Levels go from 10 in arena 0 to 90 in arena 5. Squad and spirit must both be set before
        // the strength is computed from them.
        DeckDataRanking deck = Field(club, 10 + 16 * arena);
        deck.spirit = random.Between(60, 72) + 4 * arena;
        deck.tactics = random.Pick(tactics);
        // The user's own figure contains his chemistry: a twentieth stands for theirs.
        deck.collectiveStrength = TeamStrengthLogic::GetCollectiveStrength(TeamStrengthLogic::TotalOvr16Player(deck.ListMain, deck.ListSub),
                                                                           static_cast<float>(deck.spirit)) *
                                  21 / 20;
        // Crests repeat only after all of them are used. Both names are then drawn together until
        // both fit.
        deck.idclub = crests[made++ % crests.size()];
        while (!FitsAName(deck.nameUser) || !FitsAName(deck.national)) Christen(deck);
        return deck;
    }

private:
    static DeckDataRanking Field(const Teams& club, int level) {
        const std::vector<PlayersUse> cards = PlayerRepository::GetListPlayerByTeamId(club.ID);
        const DeckPlayers squad = PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(cards, true);
        // squad[i] and cards[i] must be the same player, so the conversion has to keep the order
        // of the cards.
        for (std::size_t i = 0; i < squad.size(); i++) {
            squad[i]->roleID = cards[i].TEAMROLEID;
            // The type of his role is only the start; the loop below raises it step by step until
            // its cap allows this level.
            squad[i]->type = TeamRoleRepository::GetTeamRoleInDbByIndex(cards[i].TEAMROLEID).value().TYPE;
            squad[i]->level = level;
            // A quarter in whole numbers: level 10 adds 2, level 90 adds 22.
            squad[i]->_attribute += level / 4;
            while (TrainingLogic::GetLevelCap(squad[i]->type) < level) squad[i]->type++;
        }
        DeckDataRanking deck;
        deck.formation = FormationLogic::IndexOf(club.FORMATION);
        const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formation));
        deck.ListMain = TeamStrengthLogic::GetMain(slots, squad);
        deck.ListSub = TeamStrengthLogic::GetSub(squad);
        // ListMain is matched to the slots by index, so it must be in their order. With fewer
        // players than slots, at throws.
        for (std::size_t i = 0; i < slots.size(); i++) deck.ListMain.at(i)->roleInPitch = slots[i]._role;
        return deck;
    }

    void Christen(DeckDataRanking& deck) {
        static const std::array<std::string, 12> clubWords{"FC",    "United", "City",  "Rovers", "Athletic", "Town",
                                                           "Stars", "Kings",  "Lions", "Eagles", "Wolves",   "XI"};
        // Drawn once, so that idNation and both names agree.
        const std::string& nation = random.Pick(nations);
        deck.idNation = NameNational::IndexOf(nation);
        deck.nameUser = names.Make(nation, used).full;
        // Within 15 characters, the longest word, Athletic, and the space leave six for the name.
        deck.national = names.Make(nation, used).card + " " + random.Pick(clubWords);
    }

    RandomStream& random = Random("managers");
    Names names;
    std::vector<std::string> nations;  // each as often as its weight
    std::vector<int> crests;
    std::set<std::string> used;
    std::size_t made = 0;
};

// They are read from the working table, in which his squad is as trained as he has it for this moment only.
std::array<int, 4> AveragesOf(const DeckDataRanking& deck) {
    // Nothing here commits it, so its end puts the abilities back. The averages are taken before
    // that, since a return value is made before the locals are destroyed.
    const Transaction undone;
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list)
            AbilityRepository::UpdateAbility(AbilityRepository::Trained(AbilityRepository::GetAbilityInFromAbility(player->_id).value(),
                                                                        player->level, player->_position));
    return DeckFigures::Averages(deck.ListMain, deck.ListSub);
}

LeaderBoardDataModel LeaderboardEntryOf(const MadeUpManager& manager, const DeckDataRanking& deck) {
    LeaderBoardDataModel entry;
    entry.NameUser = manager.nameUser;
    entry.UserId = manager.UserId;
    entry.IdClub = manager.idclub;
    entry.NameClub = manager.national;
    entry.IdNation = manager.idNation;
    entry.IdFormation = deck.formation;
    entry.Cs = manager.collectiveStrength;
    LeaderboardLineUp::Describe(deck.ListMain, deck.ListSub, entry);
    // The array becomes a tuple so that tie can take it. The figures go by position, so Averages
    // must give them in this order.
    std::tie(entry.Atk, entry.Def, entry.Cre, entry.Sta) = std::tuple_cat(AveragesOf(deck));
    // That is 15 to 25 hours in arena 0 and six times as much in arena 5.
    entry.PlayTime = ToText(TimeSpan::FromMinutes((manager.arena + 1) * Random("play time").Between(900, 1500)));
    return entry;
}
}  // namespace

void WriteManagers(const World& world, const std::filesystem::path& folder) {
    std::vector<Teams> clubs;
    for (int id = 1; id <= campaignClubs; id++) clubs.push_back(world.Club(id));
    // Weakest first, with equal clubs in order of ID. The erase below relies on this to drop the
    // weaker half.
    std::ranges::stable_sort(clubs, {}, &Teams::COLLECTIVESTRENGTH);
    clubs.erase(clubs.begin(), clubs.begin() + campaignClubs / 2);  // a user who may play ranked has left those behind

    std::filesystem::create_directories(folder);
    ManagerMaker maker(world);
    std::vector<MadeUpManager> managers;
    LeaderBoardPelloran leaderboard;
    for (int arena = 0; arena < ArenaConfig::count; arena++) {
        // The arena's sixth of the clubs; in a large room they repeat.
        const int size = ArenaConfig::Of(arena).roomSize;
        std::vector<DeckDataRanking> decks;
        for (int i = 0; i < size; i++)
            decks.push_back(maker.Make(clubs.at((arena * size + i) * clubs.size() / (ArenaConfig::count * size)), arena));
        // Sorted before the IDs are given, so within an arena a higher rival number is never
        // weaker.
        std::ranges::stable_sort(decks, {}, &DeckDataRanking::collectiveStrength);
        for (const DeckDataRanking& deck : decks) {
            const std::string id = "rival-" + std::to_string(managers.size() + 1);
            // Must come before the leaderboard entry, which reads managers.back(). The next ID is
            // counted from this list too, so the numbers go on across arenas.
            managers.push_back({id, deck.nameUser, deck.national, deck.idNation, deck.idclub, deck.collectiveStrength, arena});
            leaderboard.ListUserDataModel.push_back(LeaderboardEntryOf(managers.back(), deck));
            Json::Save(folder / (id + ".json"), Json::WriteFields(deck));
        }
    }
    Json::Save(folder / "all.json", Json::Write(managers));
    Json::Save(folder / "leaderboard.json", Json::Write(leaderboard));
}
