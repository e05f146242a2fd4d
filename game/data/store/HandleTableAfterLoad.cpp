#include "data/store/HandleTableAfterLoad.h"

#include "data/players/PlayerRepository.h"
#include "storage/Storage.h"

void HandleTableAfterLoad::ReLoad5Table() {
    Transaction transaction;
    ReloadPositionAttribute();
    ReLoadAbility();
    ReLoadPlayers();
    transaction.Commit();
}

void HandleTableAfterLoad::ReloadPositionAttribute() { CopyAgain("PositionAttribute", "PositionAttributeUse"); }
void HandleTableAfterLoad::ReLoadAbility() { CopyAgain("Ability", "AbilityUse"); }
void HandleTableAfterLoad::ReLoadPoolExhibiton() { CopyAgain("PoolExhibition", "PoolExhibitionUse"); }
void HandleTableAfterLoad::ReLoadTransferPool8() { CopyAgain("TransferPool8", "TransferPool8Use"); }

void HandleTableAfterLoad::ReLoadPlayers() {
    // The table itself stays, and with it the numbering of duplicate cards.
    PlayerRepository::DeleteTable();
    Database::Execute(
        "INSERT INTO PlayersUse (ID,NAME, POSITION, OVR, FORM, DISPLAYNAME, IMAGEID, TEAMID, NUMBER, TEAMROLEID, IDORIGIN) "
        "SELECT ID,NAME, POSITION, OVR, FORM, DISPLAYNAME, IMAGEID, TEAMID, NUMBER, TEAMROLEID, IDORIGIN FROM Players");
}

void HandleTableAfterLoad::CopyAgain(const std::string& from, const std::string& to) {
    Drop(to.c_str());
    Database::Execute("CREATE TABLE " + to + " AS SELECT * FROM " + from);
    // The copy has no key, and cards look their rows up all the time.
    Database::Execute("CREATE INDEX " + to + "_ID ON " + to + " (ID)");
}
