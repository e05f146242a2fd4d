/*
 * Checks the game's world as a finished database, and the code that makes and inspects it. The
 * maker has to give the same files each time, FindFaults has to name broken data, and the shipped
 * clubs have to fit their formations and grow stronger from league to league. The tests near the
 * end cover the reader of the source files and the numbers in the mission texts. Tests that query
 * the tables need a GameData first, either as a local or as the fixture.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "base/Assets.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "database/Checks.h"
#include "database/Sources.h"
#include "gameplan/FormationLogic.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/GameData.h"

namespace {
std::string Content(const std::filesystem::path& file) { return Assets::Read(file).value(); }

// Takes the players in the order of the repository's list. The check of the guests' line-up
// depends on that order.
DeckPlayers SquadOf(int club) {
    return PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(PlayerRepository::GetListPlayerByTeamId(club), true);
}

int ShownStrength(int club) {
    const Teams row = TeamRepository::GetTeamInDbByIndex(club).value();
    // The strength is multiplied as a float and then made whole by ToInt32. The league test
    // compares this with lround, so that two screens can't show different numbers for one club.
    return ToInt32(static_cast<float>(row.COLLECTIVESTRENGTH) * row.COEFFICIENTCS);
}
}  // namespace

TEST_CASE("The database is the same each time it is made") {
    const std::filesystem::path folder = Assets::Folder().parent_path();
    // The maker lies beside the assets folder as it is named, but the sources lie beside the place
    // it really leads to. That is why only the second path is made canonical.
    const std::string maker = (folder / "database_maker").string(),
                      sources = (std::filesystem::canonical(Assets::Folder()).parent_path() / "database").string();
    std::filesystem::create_directory("again");
    REQUIRE(std::system((maker + " " + sources + " again").c_str()) == 0);
    // The files are compared in full, so a time, a random number or an unstable order in the
    // maker's output would fail here.
    for (const char* file : {"game.db", "scouting/DataPlayerFavorite.json", "passes/Premium11.json"}) {
        CAPTURE(file);
        CHECK(Content(std::filesystem::path("again") / file) == Content(folder / "made" / file));
    }
}

TEST_CASE("A database with broken references or ratings is refused") {
    GameData data;
    // Each entry is a change that breaks one rule and the beginning of the message that must name
    // it.
    struct Break {
        const char *change, *fault;
    };
    static constexpr Break breaks[] = {
        {"UPDATE Players SET TEAMID = 999 WHERE ID = 700", "players belong to clubs that have squads: broken by 999"},
        {"DELETE FROM Information WHERE ID = 12", "Information has the players' ids: broken by 12"},
        {"UPDATE Players SET IDORIGIN = 0 WHERE ID = 701", "a player stands for himself in line-ups: broken by 701"},
        {"UPDATE PositionAttribute SET CB = CB + 1 WHERE ID = 702", "player 702"},
        {"UPDATE Ability SET STAMINA = 1 WHERE ID = 703", "player 703"},
        {"UPDATE Information SET NATIONAL = 'brazil' WHERE ID = 704", "there is no nation \"brazil\""},
        {"UPDATE Teams SET FORMATION = '4-4-3' WHERE ID = 7", "club 7 plays in no known formation: \"4-4-3\""},
        {"UPDATE Teams SET \"INDEX\" = 3 WHERE ID = 2", "a league's clubs are numbered from 1 without gaps: broken by 1"},
        {"UPDATE Teams SET WEATHER = '1' WHERE ID = 9", "a ground's conditions are the words that the match knows: broken by 9"},
        {"DELETE FROM NewLeague WHERE ID = 90", "NewLeague has 89 rows instead of 90"},
        {"UPDATE EventMatch SET OPPONENID = 231 WHERE ID = 2", "opponents of the events are different clubs: broken by 231"},
        {"UPDATE Players SET TEAMID = 240 WHERE ID = 8000",
         "whoever is offered counts for a club's and a league's chemistry: broken by 8000"},
        {"UPDATE sqlite_sequence SET seq = 8426 WHERE name = 'PlayersUse'", "duplicate cards get their ids from 10001"}};
    // The changes are made together before the only search, so FindFaults has to collect its
    // findings and not stop at the first.
    for (const Break& broken : breaks) Database::Execute(broken.change);
    const std::vector<std::string> faults = FindFaults();
    for (const Break& broken : breaks) {
        CAPTURE(std::string(broken.fault));
        // Only the beginning is compared, because a message may go on with details.
        CHECK(std::ranges::any_of(faults, [&](const std::string& fault) { return fault.starts_with(broken.fault); }));
    }
}

TEST_CASE("Every club has a specialist for each position of its formation") {
    GameData data;
    for (int club = 1; club <= 260; club++) {
        CAPTURE(club);
        // The club's formation name is turned into an index, then into its slots. GetMain is
        // expected to return the eleven in this same order, which lets the loop compare them by
        // position.
        const Slots slots =
            SlotPick::InOrder(FormationLogic::GetFormation(FormationLogic::IndexOf(TeamRepository::GetTeamInDbByIndex(club)->FORMATION)));
        const DeckPlayers squad = SquadOf(club), eleven = TeamStrengthLogic::GetMain(slots, squad);
        // The indexes below rely on eleven players, so another number has to stop the test.
        REQUIRE(eleven.size() == 11);
        for (std::size_t i = 0; i < eleven.size(); i++) CHECK(eleven[i]->_role == slots[i]._role);
        // The chapter event lines the guests up in the order of their ids: those are the eleven that the club is rated by.
        for (std::size_t i = 0; club > 230 && i < eleven.size(); i++) {
            // Runs for clubs 231 to 260 only, through the condition in the loop's head. The first
            // eleven of the squad must fit the slots without any sorting.
            CHECK(squad[i]->_role == slots[i]._role);
            CHECK(std::ranges::any_of(eleven, [&](const auto& rated) { return rated->_id == squad[i]->_id; }));
        }
    }
}

TEST_CASE("A new squad is a match for the first clubs and not for the later ones") {
    GameData data;
    const DeckPlayers squad = SquadOf(-1), eleven = TeamStrengthLogic::GetMain(FormationLogic::GetDefaultFormation(), squad),
                      bench = TeamStrengthLogic::GetSub(squad);
    const float spirit = TeamStrengthLogic::CalculatorTeamSpirit(0, eleven, bench);
    // The spirit is a percentage on top of the players' strength: 20 multiplies it by 1.2.
    const int strength = ToInt32(TeamStrengthLogic::TotalOvr16Player(eleven, bench) * (spirit / 100 + 1));
    CAPTURE(strength);
    // These bounds hold the difficulty in place: the new squad clearly beats club 1 and still
    // beats club 5, but loses to club 48 and is far behind club 1133. A change of ratings or of
    // the formula can break them.
    CHECK(strength > 1.2 * ShownStrength(1));
    CHECK(strength > ShownStrength(5));
    CHECK(std::abs(TeamRepository::GetTeamInDbByIndex(1)->TEAMSPIRIT - 44) < 10);
    CHECK(strength < ShownStrength(48));  // the last of the first chapter
    CHECK(strength < 0.6 * ShownStrength(1133));

    // Kept outside both loops, so the first club of a league is also compared with the last one of
    // the league before. Equal strengths are allowed.
    int before = 0;
    for (int league = 1; league <= 55; league++)
        for (const Teams& club : TeamRepository::GetListTeamsByLeague(league)) {
            CAPTURE(club.ID);
            const int shown = ShownStrength(club.ID);
            CHECK(shown >= before);
            CHECK(shown == std::lround(static_cast<float>(club.COLLECTIVESTRENGTH) * club.COEFFICIENTCS));  // as before the match
            before = shown;
        }
}

TEST_CASE("A source file's mistake is named with its place") {
    // Each line tries one rule: a comment, a header, stray spaces, the range 5-7 that becomes 5,
    // 6, 7, a value with a colon of its own, and a number with a letter. The temporary stream
    // closes at the end of the statement, so the text is on the disk before it is read.
    std::ofstream("clubs.txt") << "# comment\n[1 First League]\nhome: 88\nnear:  Chile,Peru \nyears: 3 5-7\nname: a: b\nwrong: 8x\n";
    const Section section = ReadSections("clubs.txt").at(0);
    CHECK(section.Number("home") == 88);
    CHECK(section.Numbers("years") == std::vector<int>{3, 5, 6, 7});
    CHECK(section.Text("name") == "a: b");
    CHECK(Split(section.Text("near"), ',') == std::vector<std::string>{"Chile", "Peru"});
    // A bad value is found only when it is asked for, so the message names the file and the
    // section.
    CHECK_THROWS_WITH(section.Number("wrong"), "clubs.txt [1 First League]: \"8x\" is no number");
    CHECK_THROWS_WITH(section.Text("nation"), "clubs.txt [1 First League]: \"nation\" is missing");
    std::ofstream("clubs.txt") << "[1]\nhome 88\n";
    // A line without a colon already fails while reading, so here the message gives the line's
    // number.
    CHECK_THROWS_WITH(ReadSections("clubs.txt"), "clubs.txt:2: expected \"key: value\" in a section");
}

TEST_CASE_FIXTURE(GameData, "A mission names its target as each language writes numbers") {
    using Step = MissionMainIncrease;
    // Pairs each language code with the column that holds its text, so that one loop can check
    // them all.
    constexpr std::pair<std::string_view, std::string Step::*> texts[]{
        {"en", &Step::ENGLISH}, {"fr", &Step::FRENCH}, {"tr", &Step::TURKISH}, {"ja", &Step::JAPAN}};
    // Smaller targets are left out, because separators between groups of digits appear from 1000
    // on.
    const auto steps = Database::Query<Step>("SELECT * FROM MissionMainIncrease WHERE TARGET >= 1000");
    REQUIRE_FALSE(steps.empty());
    for (const auto& [code, text] : texts) {
        // Select takes a position in the list of languages, so the code is looked up first. It has
        // to come before the checks, as N0 writes numbers in the selected language.
        Texts::Select(static_cast<int>(std::ranges::find(Texts::languages, code) - Texts::languages.begin()));
        for (const Step& step : steps) {
            CAPTURE(step.*text);
            CHECK((step.*text).find(N0(step.TARGET)) != std::string::npos);
        }
    }
}
