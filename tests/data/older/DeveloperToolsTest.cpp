// What developers do to the catalogue: bring players in from the data editor, rename and rate them anew, write them out.
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "data/older/FixDataWhenUpdate.h"
#include "data/older/GoogleSheetDataParse.h"
#include "scene/Frame.h"
#include "storage/Json.h"
#include "storage/Storage.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/LookAt.h"
#include "ui/Layout.h"

namespace {
// Keeps the editor's tables in memory. Table throws for a name that is not there, and Save notes
// how many tables existed at that moment, so an empty value means that nothing was saved and 0
// means that the tables were cleared before.
struct EditorTables : DataTables {
    const std::vector<Entity>& Table(const std::string& name) const override { return tables.at(name); }
    void Clear() override { tables.clear(); }
    void Save() override { saved = tables.size(); }
    std::map<std::string, std::vector<Entity>> tables;
    std::optional<std::size_t> saved;
};

// The name is matched with a field of the row, and the value is held as a 64-bit integer whatever
// the width of that field.
DataTables::Cell WholeCell(const char* name, std::int64_t value) { return {name, DataTables::ValueType::Integer, value}; }
}  // namespace

TEST_CASE("Data tools: the editor's players go into the shipped tables and their working copies") {
    GameData data;
    constexpr int id = 9990;
    EditorTables editor;
    // Three cells of the player must have no effect: SHOESIZE has no field, "teamid" differs from
    // TEAMID in case, and NUMBER has a type other than integer or text.
    editor.tables = {
        {"PLAYERS",
         {{WholeCell("ID", id),
           WholeCell("OVR", 88),
           {"NAME", DataTables::ValueType::Text, std::string("O'Neil")},
           WholeCell("SHOESIZE", 44),
           WholeCell("teamid", 7),
           {"NUMBER", DataTables::ValueType::Other, std::int64_t{9}}}}},
        {"INFOMATION", {{WholeCell("ID", id), WholeCell("AGE", 19)}}},
        {"ABILITY", {{WholeCell("ID", id), WholeCell("CURL", 91)}}},
        {"POSITIONATTRIBUTE", {{WholeCell("ID", id), WholeCell("CF", 88)}}},
        {"TEAM", {}},
    };
    DatabaseManager::Instance->ParseDatabase(editor);

    const PlayersUse player = PlayerRepository::GetPlayerWithID(id).value();
    // The quote in the name survives, and TEAMID and NUMBER stay 0 instead of becoming 7 and 9.
    CHECK(std::tuple(player.NAME, player.OVR, player.TEAMID, player.NUMBER) == std::tuple("O'Neil", 88, 0, 0));
    CHECK(PlayerRepository::CheckIfPlayerExists(id));
    // The unknown ID -5 is skipped, so the first row found is the player's.
    CHECK(InformationRepository::GetInformationByIDS({id, -5}).at(0).AGE == 19);
    // The skill is read twice, once from the working copy and once from the shipped table, as the
    // import has to fill both.
    CHECK(AbilityRepository::GetAbilityInDbByIndex(id).value().CURL == 91);
    CHECK(AbilityRepository::GetAbilityInFromAbility(id).value().CURL == 91);
    CHECK(PositionAttributeRepository::GetAttributeByIDS({id}).at(0).CF == 88);
    CHECK(PositionAttributeRepository::GetListPlayerByTeamID(ERole::CF, id).at(0).CF == 88);

    // An empty table gives an empty list, but a table that is missing altogether, like that of the
    // leagues, throws.
    CHECK(GoogleSheetDataParse(editor).CrawerTeams().empty());
    CHECK_THROWS(GoogleSheetDataParse(editor).CrawnerLeague());
    GoogleSheetDataParse::ClearTable(editor);
    // Zero tables at the time of saving shows that clearing came before saving.
    CHECK(editor.saved == 0u);
}

TEST_CASE("Data tools: a renamed player keeps his training, and a club can be emptied") {
    GameData data;
    PlayersUse row = PlayerRepository::GetListPlayerByTeamId(3).at(0);
    // The rating is raised in the working copy while row keeps the old one. A rename that wrote
    // the whole row would undo these five points.
    PlayerRepository::UpdateOvrPlayer(row.ID, row.OVR + 5);
    row.NAME = "Jon Newname";
    row.DISPLAYNAME = "Newname";
    PlayerRepository::UpdateNameDispayNameRole({row});
    CHECK(PlayerRepository::GetPlayerWithID(row.ID)->DISPLAYNAME == "Newname");
    CHECK(PlayerRepository::GetPlayerUseWithID(row.ID)->NAME == "Jon Newname");
    CHECK(PlayerRepository::GetPlayerUseWithID(row.ID)->OVR == row.OVR + 5);

    const int age = InformationRepository::GetInformationByID(row.ID)->AGE;
    // Only ID and NAME are filled in. The age check below shows that the blank fields are not
    // written over the stored ones.
    Information renamed;
    renamed.ID = row.ID;
    renamed.NAME = row.NAME;
    InformationRepository::UpdateName({renamed});
    CHECK(InformationRepository::GetInformationByID(row.ID)->NAME == row.NAME);
    CHECK(InformationRepository::GetInformationByID(row.ID)->AGE == age);

    const auto drawn = PlayerRepository::GetListPlayerByTeamID({3, 4});
    CHECK(drawn.size() == 5);
    // The inner parentheses are needed, because doctest cannot take apart a bare || inside a
    // check.
    for (const PlayersUse& player : drawn) CHECK((player.TEAMID == 3 || player.TEAMID == 4));
    PlayerRepository::RemovePlayerInTeamSelected(3);
    // Only the working copy loses the club. The shipped row still says 3.
    CHECK(PlayerRepository::GetPlayerUseWithID(row.ID)->TEAMID == -1);
    CHECK(PlayerRepository::GetPlayerWithID(row.ID)->TEAMID == 3);
}

TEST_CASE("Data tools: ratings are computed anew from skills and bonuses") {
    GameData data;
    // Players 20 and 21 remain in the working tables: one to show that a spoiled rating is
    // repaired, the other to show that a bonus counts.
    for (const std::string table : {"PlayersUse", "AbilityUse"}) Database::Execute("DELETE FROM " + table + " WHERE ID NOT IN (20, 21)");
    const auto ovr = [](int id) { return PlayerRepository::GetPlayerUseWithID(id).value().OVR; };
    const int first = ovr(20), second = ovr(21);
    // The bonus column is named after the position with an S behind it, so CF has its bonus in
    // CFS.
    const std::string bonus = PlayerRepository::GetPlayerUseWithID(21)->POSITION + "S";
    PositionAttributeUse ratings = PositionAttributeRepository::GetPlayerInDbByIndex(21).value();
    Fields::Set(ratings, bonus, std::int64_t{ratings.GetValue(bonus) + 3});
    PositionAttributeRepository::UpdateNewPos({ratings});
    CHECK(PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(21)->GetValue(bonus) == ratings.GetValue(bonus));

    // A wrong rating is stored on purpose. If it comes back as the first one, it was computed and
    // not merely left alone.
    PlayerRepository::UpdateOvrPlayer(20, 1);
    AbilityRepository::ReReadData();
    CHECK(ovr(20) == first);
    // The three bonus points go into the rating one for one. They had to be stored before
    // ReReadData ran.
    CHECK(ovr(21) == second + 3);
}

TEST_CASE("Data tools: the export writes eleven players with all their rows") {
    Layout::Instantiate("data/older/DataExport", &Object::Root());
    // The export is started by putting its layout into the scene and running one frame, and the
    // file can be read after that.
    Frame::Step(0.02);
    DataFixUpdate written;
    Json::Fill(written, Assets::Read(Storage::Folder() / "DataFix3.json").value());
    // The players run from 8065 to 8075, eleven in all, so index 10 is the last. The size is
    // required first because front() needs a list that is not empty.
    REQUIRE(written.listPlayers.size() == 11);
    CHECK(written.listPlayers.front().NAME == PlayerRepository::GetPlayerWithID(8065)->NAME);
    CHECK(written.listInformation.at(10).ID == 8075);
    CHECK(written.listAbility.at(10).ID == 8075);
    CHECK(written.listPositionAtribute.at(10).ID == 8075);
    CHECK(LookAt("older-data-export") == "");
}
