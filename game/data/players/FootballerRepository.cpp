/*
 * Keeps the user's squad in the Footballer table and carries additions, removals and rating
 * changes on to what depends on them: team roles, deck 1, the home cache, training rows, missions
 * and club events. New cards go through FootballerAdapter, which settles the card's id, and the id
 * then keys the role row as well. Work on several tables runs inside a Transaction that is
 * committed at the end. These nest: PickUpOriginal and AddFirstOpenedCard open one and call
 * AddPlayerToFootballerTable, which opens its own.
 */
#include "data/players/FootballerRepository.h"

#include "base/Random.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/missions/MainMissionRepository.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerAdapter.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/store/SqlQueryUtils.h"
#include "state/session/ClubEvents.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "storage/Storage.h"

std::vector<Footballer> FootballerRepository::GetListFootballer() { return Database::Query<Footballer>("SELECT * FROM Footballer"); }

std::optional<Footballer> FootballerRepository::GetFootballerInDbByID(int index) {
    return Database::First<Footballer>("SELECT * FROM Footballer WHERE ID =?", index);
}

std::vector<int> FootballerRepository::GetListIDInTeam() { return Database::Column<int>("SELECT DISTINCT ID FROM Footballer"); }

bool FootballerRepository::IsFootballerIDExist(int id) { return GetFootballerInDbByID(id).has_value(); }

std::vector<std::string> FootballerRepository::GetListRolesInTeam() {
    return Database::Column<std::string>("SELECT DISTINCT POSITION FROM Footballer");
}

std::vector<Footballer> FootballerRepository::GetFootballerByIDS(const std::vector<int>& ids) {
    return Database::Query<Footballer>(SqlQueryUtils::SelectTableWithIds("Footballer", "ID", ids));
}

// The table is dropped and created again instead of emptied, so its columns follow the current
// Footballer record.
void FootballerRepository::PickUpOriginal() {
    Transaction transaction;
    DropTable();
    Database::CreateTable<Footballer>();
    // Roles of an earlier squad would keep its players out.
    FootballerTeamRoleRepository::DeleteTable();
    MainMissionRepository::ResetSquadSize();
    int place = 0;
    // Team -1 holds the starting squad. The first 11 rows, places 0 to 10 in the order the query
    // returns them, draw their affection from the higher range, and the rest from the lower one.
    // Passing false keeps OnPlayerSigned silent for these cards.
    for (const PlayersUse& player : PlayerRepository::GetListPlayerByTeamId(-1)) {
        const bool isFirstEleven = place++ < 11;
        AddPlayerToFootballerTable(player, isFirstEleven ? Random("squad").Between(6, 8) : Random("squad").Between(1, 4), false);
    }
    transaction.Commit();
}

int FootballerRepository::AddPlayerToFootballerTable(const PlayersUse& playerUse, int affection, bool isMission) {
    Transaction transaction;
    if (isMission) ClubEvents::OnPlayerSigned.Raise();
    Footballer card = FootballerAdapter::ConvertToFootballertoAddPlayer(playerUse);
    // From here on card.ID counts, not playerUse.ID: for a duplicate card the two differ, and the
    // role row must carry the id of the card.
    FootballerTeamRoleRepository::AddPlayerToFootballerTeamRole(playerUse, card.ID);
    card.AFFECTION = affection;
    card.TEAMSPIRIT = 5;
    card.Param1 = 100;
    Database::Insert(card);
    MainMissionRepository::UpdateListMissionsByType2(1);
    transaction.Commit();
    return card.ID;
}

void FootballerRepository::AddPlayerToFootballerTableForSaveLoadData(const PlayersUse& playerUse, const PlayerFormation& player, int type,
                                                                     int idRole, const std::string& point) {
    Transaction transaction;
    Footballer card = FootballerAdapter::ConvertToFootballertoAddPlayer(playerUse);
    FootballerTeamRoleRepository::AddPlayerToFootballerTeamRoleForSaveLoad(card.ID, type, idRole, point);
    card.TEAMSPIRIT = 5;
    Database::Insert(card);
    // Level 0 means the saved card was never trained, so its ability row stays as it is.
    if (player.level != 0) AbilityRepository::UpdateAbilityLoad(card.ID, player.level, player._position);
    transaction.Commit();
}

// The card is read back by the returned id, not by FirstOpenedCard, because the gift becomes a
// duplicate card with another id if the squad has the player already.
int FootballerRepository::AddFirstOpenedCard() {
    Transaction transaction;
    const int id = AddPlayerToFootballerTable(PlayerRepository::GetPlayerUseWithID(FirstOpenedCard).value(), 1, true);
    SetFirstTutFootballer(GetFootballerInDbByID(id).value());
    transaction.Commit();
    return id;
}

// Needs deck 1 with at least one substitute; value() and at(0) throw otherwise.
void FootballerRepository::SetFirstTutFootballer(const Footballer& footballer) {
    auto deck = DeckPrefers::GetDeckData(1).value();
    // The exchange seats the card and yields the former first substitute. With bench 7, 9,
    // reserves 4, 12 and card 12, the bench becomes 12, 9 and the reserves 4, 12, 7; the erase
    // below then leaves 4, 7. It has to come second, since the exchange itself can put an entry of
    // this card into the reserves when he already sat in that seat.
    deck.ListReserves.push_back(std::exchange(deck.ListSub.at(0), PlayerFormationAdapter::ConvertToPlayerFormation(footballer)));
    std::erase_if(deck.ListReserves, [&](const auto& player) { return player->_id == footballer.ID; });
    DeckPrefers::SaveDeckData(deck, 1);
    // The home screen's cached lists have to match the deck just saved.
    LocalCachingHome::ListSubFootballer = deck.ListSub;
    LocalCachingHome::ListReverseFootballer = deck.ListReserves;
}

void FootballerRepository::UpdateOvrFootballer(int id, int ovr, int level) {
    SaveRating(id, ovr, level == -1 ? std::nullopt : std::optional(level));
}

// Here -1 has no special meaning: the level is stored as given, and no level gain is announced.
void FootballerRepository::UpdateOvrFootballerForLoadData(int id, int ovr, int level) { SaveRating(id, ovr, level); }

// Without a level the card goes up by one, say from 4 to 5, and OnLevelGained is raised after the
// row is written. A given level replaces the old one silently. The card must exist, or value()
// throws.
void FootballerRepository::SaveRating(int id, int ovr, std::optional<int> level) {
    Footballer card = GetFootballerInDbByID(id).value();
    card.OVR = ovr;
    card.LEVEL = level.value_or(card.LEVEL + 1);
    DeckPrefers::UpdateFootballer(id, ovr);
    Database::Update(card);
    if (!level) ClubEvents::OnLevelGained.Raise();
}

void FootballerRepository::UpdateListFootballer(const std::vector<Footballer>& footballers) {
    for (const Footballer& row : footballers) Database::Update(row);
}

void FootballerRepository::RemoveFootballer(int ID) {
    const auto card = GetFootballerInDbByID(ID);
    if (!card) return;
    Transaction transaction;
    RemoveDeckAndLocalCatchingHome(ID);
    FootballerTeamRoleRepository::RemoveFootballer(ID);
    Database::Delete(*card);
    ClubEvents::OnPlayerLeft.Raise(ID);
    // Ids from 10000 up are duplicates whose rows serve this card alone, so they are deleted. Up
    // to 9999 the rows are the working copy of the catalogue player, who must remain available, so
    // they only return to their shipped values.
    if (ID > LastCatalogueId) {
        AbilityRepository::RemoveAbilityById(ID);
        PositionAttributeRepository::RemovePositionAttributeUseById(ID);
        InformationRepository::RemoveInformationById(ID);
        PlayerRepository::RemovePlayersUseById(ID);
    } else {
        // Bought again, the player starts untrained.
        AbilityRepository::UpdateAbilityBackNormal(ID);
        PositionAttributeRepository::UpdatePositionAttributeUseBackNormal(ID);
        PlayerRepository::UpdatePlayerBackNormal(ID);
    }
    transaction.Commit();
}

// Takes the card out of the reserves only, in the cache and in deck 1; the eleven and the bench
// are not searched. Without a deck 1 just the cache changes.
void FootballerRepository::RemoveDeckAndLocalCatchingHome(int id) {
    const auto isCard = [id](const auto& player) { return player->_id == id; };
    std::erase_if(LocalCachingHome::ListReverseFootballer, isCard);
    if (auto deck = DeckPrefers::GetDeckData(1)) {
        std::erase_if(deck->ListReserves, isCard);
        DeckPrefers::SaveDeckData(*deck, 1);
    }
}

// Adding a column that exists is an SQL error, so the check lets this run on any squad table, old
// or new.
void FootballerRepository::AddNewIDOrigin() {
    if (!CheckIDOriginColumnExists()) Database::Execute("ALTER TABLE Footballer ADD COLUMN IDORIGIN INTEGER");
}

bool FootballerRepository::CheckIDOriginColumnExists() {
    return Database::Scalar<int>("SELECT COUNT(*) FROM pragma_table_info('Footballer') WHERE name = 'IDORIGIN'") > 0;
}
