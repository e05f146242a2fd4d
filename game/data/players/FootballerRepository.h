#pragma once
#include "data/lineup/LineUp.h"
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The user's squad: one row for each card.
class FootballerRepository : public BaseRepository {
public:
    // Cards with an id above this one are duplicates, with rows of their own in the working tables.
    static constexpr int LastCatalogueId = 9999;
    static constexpr int FirstOpenedCard = 5281;  // the onboarding's gift

    static std::vector<Footballer> GetListFootballer();
    static std::optional<Footballer> GetFootballerInDbByID(int index);
    static std::vector<int> GetListIDInTeam();
    static bool IsFootballerIDExist(int id);
    static std::vector<std::string> GetListRolesInTeam();
    static std::vector<Footballer> GetFootballerByIDS(const std::vector<int>& ids);

    // Empties the squad and fills it with the starting one. May run twice.
    static void PickUpOriginal();
    // Adds a card and returns its id; the second one of a player becomes a duplicate card. Counts for the star pass if asked to.
    static int AddPlayerToFootballerTable(const PlayersUse& playerUse, int affection, bool isMission);
    // Adds a card of a cloud save with its team role, and trains it to its saved level.
    static void AddPlayerToFootballerTableForSaveLoadData(const PlayersUse& playerUse, const PlayerFormation& player, int type, int idRole,
                                                          const std::string& point);
    // Adds the onboarding's gift and seats him on the bench. From any other source he is a card like all others.
    static int AddFirstOpenedCard();
    // Puts the card into deck 1 as its first substitute; whoever sat there goes to the reserves.
    static void SetFirstTutFootballer(const Footballer& footballer);
    // Records a new overall rating. The training level becomes the given one, or grows by one for -1.
    static void UpdateOvrFootballer(int id, int ovr, int level);
    static void UpdateOvrFootballerForLoadData(int id, int ovr, int level);
    static void UpdateListFootballer(const std::vector<Footballer>& footballers);

    // Removes a card with everything that belongs to it. A card that isn't there is no error.
    static void RemoveFootballer(int ID);
    static void RemoveDeckAndLocalCatchingHome(int id);
    static void DeleteFootballerFromTable(const Footballer& footballer) { Database::Delete(footballer); }
    static void DeleteTable() { Empty("Footballer"); }
    static void DropTable() { Drop("Footballer"); }
    // For a squad from before the duplicate cards.
    static void AddNewIDOrigin();
    static bool CheckIDOriginColumnExists();

private:
    static void SaveRating(int id, int ovr, std::optional<int> level);
};
