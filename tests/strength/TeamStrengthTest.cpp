#include <doctest/doctest.h>

#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/Squad.h"

namespace {

AbilityUse Groups(int attacking, int technical, int defending, int creative, int stamina) {
    AbilityUse row;
    row.ATTACKING = attacking;
    row.TECHNICAL = technical;
    row.DEFENDING = defending;
    row.CREATIVITY = creative;
    row.STAMINA = stamina;
    return row;
}

DeckPlayers Line(int count, int ovr) {
    DeckPlayers players;
    for (int i = 0; i < count; i++) players.push_back(Squad::Player(i + 1, ovr));
    return players;
}

std::shared_ptr<PlayerMatch> InMatch(int id, int rating, ERole role, float stamina = 70) {
    auto player = std::make_shared<PlayerMatch>();
    player->id = id;
    player->attribute = rating;
    player->role = role;
    player->stamina = stamina;
    player->condition = 2;
    return player;
}

}  // namespace

TEST_CASE("A formation shifts a player's styles") {
    const AbilityUse player = Groups(80, 70, 50, 60, 90);
    CHECK(TeamStrengthLogic::Tactical1Player(PlayerInfoLogic::CalculatorTactical(player)) == StyleSums{66, 64, 65, 66, 65, 66});
    CHECK(TeamStrengthLogic::Tactical1Player(PlayerInfoLogic::CalculatorTactical(Groups(100, 100, 100, 100, 100))) ==
          StyleSums{93, 91, 92, 92, 92, 93});

    const Tactical running = TeamStrengthLogic::CalculatorTactical(player, 3), forward = TeamStrengthLogic::CalculatorTactical(player, 24);
    CHECK(running == Tactical{72, 75, 72, 71, 73, 73, 73, 73, 56, 62, 62, 56, 62, 51});
    CHECK(TeamStrengthLogic::Tactical1Player(running) == StyleSums{67, 65, 66, 66, 65, 66});
    CHECK(forward == Tactical{75, 79, 77, 77, 76, 78, 77, 76, 50, 54, 54, 50, 54, 45});
    CHECK(TeamStrengthLogic::Tactical1Player(forward) == StyleSums{66, 64, 65, 66, 65, 66});

    CHECK(TeamStrengthLogic::GetBonusFormation(17) == std::vector<float>{0.6f, 0.7f, 1.3f, 1.6f, 0.8f, 1});
    CHECK(TeamStrengthLogic::GetBonusFormation(28).empty());
    CHECK(TeamStrengthLogic::GetBonusFormation(-1).empty());
    CHECK_THROWS(TeamStrengthLogic::CalculatorTactical(player, 28));
}

TEST_CASE("Each tactic is judged by its own level and style") {
    const std::vector<int> levels{1, 2, 3, 4, 5, 6};
    const StyleSums sums{230, 253, 229, 276, -22, 299};
    for (const auto& [tactic, fit] : {std::pair{0, 18}, {1, 0}, {2, 11}, {3, 16}, {4, 0}, {5, 6}, {6, 0}, {7, 12}, {8, 13}, {9, 0}})
        CHECK(TeamStrengthLogic::GetTacticFit(tactic, levels, sums) == fit);
}

TEST_CASE("Substitutes count half and team spirit is a percentage") {
    CHECK(TeamStrengthLogic::TotalOvr16Player(Line(11, 80), Line(5, 70)) == 1055);
    CHECK(TeamStrengthLogic::TotalOvr16Player(Line(11, 80), {}) == 880);
    CHECK(TeamStrengthLogic::TotalOvr16Player({}, {}) == 0);
    CHECK(TeamStrengthLogic::GetCollectiveStrength(1055, 10) == 1160);
    CHECK(TeamStrengthLogic::GetCollectiveStrength(1055, 16) == 1223);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength(Line(11, 80), {}) == 1320);
}

TEST_CASE("The strength of deck 1 adds up from players and captain and tactic and chemistry") {
    Squad squad;
    DeckData deck;
    for (int i = 0; i < 16; i++) {
        const int ovr = i < 11 ? 80 : 70;
        const int id = squad.Add({.ovr = ovr, .club = i < 7 ? 5 : -1, .teamRole = i == 0 ? 3 : 0, .elsewhere = ovr});
        (i < 11 ? deck.ListMain : deck.ListSub).push_back(Squad::Player(id, 50));  // what is written down doesn't count
    }
    deck.ListRole = {deck.ListMain[0]};
    deck.formationIndex = 3;
    deck.tacticIndex = 7;
    DeckPrefers::SaveDeckData(deck, 1);
    LocalCachingHome::ListMainFootballer = deck.ListMain;
    LocalCachingHome::ListSubFootballer = deck.ListSub;
    LocalCachingHome::ListRoleFootballer = {deck.ListMain[1]};
    CompetitionPreferences::SetLevelAllTactical({0, 0, 2, 0, 0, 0});
    PlayerPreferConfigNew::SetClubChemistryUse({5, 0, 0, 0, 0});

    // All groups alike under multipliers that add up to 5: 80 gives 73 for out wide, 70 gives 64.
    const AbilityUse strong = Groups(80, 80, 80, 80, 80), weak = Groups(70, 70, 70, 70, 70);
    const int sum = 11 * TeamStrengthLogic::Tactical1Player(TeamStrengthLogic::CalculatorTactical(strong, 3))[2] +
                    5 * TeamStrengthLogic::Tactical1Player(TeamStrengthLogic::CalculatorTactical(weak, 3))[2];
    const int fit = 2 + sum / 23;
    CHECK(TeamStrengthLogic::CalculatorTeamSpirit(3) == static_cast<float>(6 + fit));
    CHECK(TeamStrengthLogic::CalculatorTeamSpiritForSave(3) == static_cast<float>(6 + fit));
    CHECK(TeamStrengthLogic::GetValueBuffChemistry() == 46);
    const int expected = static_cast<int>(1055 * (static_cast<float>(6 + fit) / 100 + 1)) + 46;
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == expected);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthForSave() == expected);
    CHECK(TeamStrengthLogic::TacticalPlayersforFormation(3) == fit);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthIdFor(3) == expected);
    const int otherFit = 2 + TeamStrengthLogic::TotalTacticalOtherTeam(17, deck.ListMain, deck.ListSub)[2] / 23;
    REQUIRE(otherFit != fit);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthIdFor(17) == TeamStrengthLogic::GetCollectiveStrength(1055, 6.0f + otherFit) + 46);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthForAutoPick() ==
          static_cast<int>(1055 * (static_cast<float>(fit) / 100 + 1)) + 46);

    Teams club;
    club.ID = 9;
    club.WEATHER = "Snow";
    Database::Insert(club);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthChange(9) < expected - 46);
    club.ID = 10;
    club.WEATHER = "clear";
    Database::Insert(club);
    CHECK_THROWS(TeamStrengthLogic::CalculatorCollectiveStrengthChange(10));
}

TEST_CASE("A captain brings twice the level of his team spirit") {
    Squad squad;
    for (const auto& [role, bonus] : {std::pair{0, 0}, {1, 2}, {2, 4}, {3, 6}, {4, 0}, {5, 0}, {77, 0}})
        CHECK(TeamStrengthLogic::GetCaptainBonus(squad.Add({.teamRole = role})) == bonus);
    CHECK(TeamStrengthLogic::GetCaptainBonus(999) == 0);
}

TEST_CASE("Chemistry counts the starters of a slot in three tiers") {
    Squad squad;
    for (const auto& [id, league] : {std::pair{5, 3}, {-2, -2}}) {
        Teams club;
        club.ID = id;
        club.LEAGUEID = league;
        Database::Insert(club);
    }
    Ints clubLevels = Zeros(231), nationLevels = Zeros(208);
    clubLevels[7] = 4;
    clubLevels[8] = 10;
    clubLevels[9] = 99;
    nationLevels[61] = 3;
    PlayerPreferConfigNew::SetClubChemistry(clubLevels);
    PlayerPreferConfigNew::SetNationalChemistry(nationLevels);

    struct {
        int type, id, players, buff;
    } cases[]{
        {Chemistry::Club, 5, 7, 46},  {Chemistry::Club, 8, 7, 61},      {Chemistry::Club, 9, 7, 61},      {Chemistry::Club, 7, 6, 28},
        {Chemistry::Club, 5, 1, 0},   {Chemistry::Club, -2, 7, 60},     {Chemistry::Club, -1, 7, 0},      {Chemistry::Club, 0, 7, 0},
        {Chemistry::Club, 500, 7, 0}, {Chemistry::League, 3, 2, 0},     {Chemistry::League, 3, 3, 16},    {Chemistry::League, -2, 9, 60},
        {Chemistry::League, 0, 9, 0}, {Chemistry::National, 61, 8, 56}, {Chemistry::National, 61, 7, 34}, {Chemistry::National, 0, 8, 0},
    };
    for (const auto& [type, id, players, buff] : cases) {
        CAPTURE(type);
        CAPTURE(id);
        CAPTURE(players);
        const int club = type == Chemistry::Club ? id : id == 3 ? 5 : id;
        std::vector<int> ids;
        for (int i = 0; i < players; i++) ids.push_back(squad.Add({.club = club, .nation = id == 0 ? "World Wide" : "France"}));
        if (type == Chemistry::Club) PlayerPreferConfigNew::SetClubChemistryUse({0, id, 0, 0, 0});
        if (type == Chemistry::League) PlayerPreferConfigNew::SetLeagueChemistryUse({0, id, 0});
        if (type == Chemistry::National) PlayerPreferConfigNew::SetNationalChemistryUse({0, id, 0, 0});
        CHECK(Chemistry::GetBuffs(type, ids).at(1) == buff);
        CHECK(Chemistry::GetBuffs(type, ids).at(0) == 0);
    }
}

TEST_CASE("Raising a chemistry takes enough bond and ends at level 10") {
    Ints levels = Zeros(231);
    levels[0] = 1;
    levels[3] = 10;
    PlayerPreferConfigNew::SetClubChemistry(levels);
    struct {
        int type, id, bond;
        bool can;
    } cases[]{{Chemistry::Club, 1, 30, true},    {Chemistry::Club, 1, 29, false},    {Chemistry::Club, -2, 99, false},
              {Chemistry::Club, -2, 100, true},  {Chemistry::Club, 3, 9999, false},  {Chemistry::Club, 0, 9999, false},
              {Chemistry::League, -2, 50, true}, {Chemistry::National, 1, 49, false}};
    for (const auto& [type, id, bond, can] : cases) CHECK(Chemistry::CanUpgrade(type, id, bond) == can);
}

TEST_CASE("Players tire during a match") {
    Squad squad;
    Teams club;
    club.ID = LocalCachingMatch::otherTeamId = 9;
    club.WEATHER = "Clear";
    club.COEFFICIENTTP = 2;
    club.COEFFICIENTTPEX = 3;
    Database::Insert(club);

    DeckDataMatch deck;
    deck.listMain = {InMatch(1, 70, ERole::CF)};
    deck.listOpMain = {InMatch(1, 70, ERole::CF)};
    using Power = float (*)(const DeckDataMatch&, MatchMoment);
    const Power user = TeamStrengthLogic::CalculatorPowerPlayerPitchMatch,
                userPlain = TeamStrengthLogic::CalculatorPowerPlayerPitchMatchDefault,
                rival = TeamStrengthLogic::CalculatorPowerOpPlayerPitchMatch,
                other = TeamStrengthLogic::CalculatorPowerOpPlayerPitchMatchforRanking;
    // Rating and stamina are both 70, so a player is worth his stamina of the moment.
    struct {
        Power power;
        MatchMoment now;
        float expected;
    } cases[]{{user, {0, false}, 80},           {user, {45, true}, 80 + 15 - 40.5f},
              {user, {90, true}, 80 + 15 - 81}, {userPlain, {45, false}, 29.5f},
              {other, {45, false}, 29.5f},      {rival, {0, false}, 160},
              {rival, {45, true}, 100},         {rival, {200, true}, 80}};
    for (const auto& [power, now, expected] : cases) {
        CAPTURE(now.minute);
        CHECK(power(deck, now) == doctest::Approx(expected));
    }
    deck.listMain[0]->timeIn = 60;
    CHECK(user(deck, {60, false}) == doctest::Approx(80));
    LocalCachingMatch::NewMatch = 2;
    CHECK(rival(deck, {0, false}) == doctest::Approx(240));
    LocalCachingMatch::NewMatch = -1;
    CHECK(rival(deck, {0, false}) == doctest::Approx(80 * 0.75));

    deck.listMain = {InMatch(1, 65, ERole::GK, 0)};
    CHECK(userPlain(deck, {90, false}) == doctest::Approx(65 - 4.536));  // nobody has no stamina at all
    deck.listOpMain.clear();
    CHECK(rival(deck, {0, false}) == 0);
}

TEST_CASE("The strength of a match follows the weather and the coach") {
    Squad squad;
    DeckDataMatch deck;
    for (int i = 0; i < 11; i++) deck.listMain.push_back(InMatch(squad.Add({.position = "CB", .ovr = 80, .teamRole = 1}), 50, ERole::CB));
    deck.listSub = {InMatch(squad.Add({.ovr = 70}), 70, ERole::CF)};
    deck.listRole = {deck.listMain[0]};
    deck.formation = 3;
    deck.tactic = 3;
    deck.ListTactical = Zeros(5);
    deck.ListValueStrategy = Zeros(10);
    LocalCachingMatch::listMainFootballer = deck.listMain;
    LocalCachingMatch::listSubFootballer = deck.listSub;
    const auto live = [&](const char* weather) {
        Teams club;
        club.ID = LocalCachingMatch::otherTeamId = 9;
        club.WEATHER = weather;
        Database::Upsert(club);
        DeckPrefers::SaveDeckMatch(deck);
        return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(true, {});
    };
    CHECK(TeamStrengthLogic::GetTeamRoleCaptainMatch(false) == 0);  // no match yet
    const int clear = live("Clear"), snow = live("Snow");
    CHECK(clear > snow);
    CHECK(TeamStrengthLogic::GetTeamRoleCaptainMatch(false) == 2);
    CHECK(TeamStrengthLogic::GetTeamRoleCaptainMatch(true) == 0);
    // Starters count with their rating at centre back, not with the 50 they carry.
    const auto [strength, spirit] = TeamStrengthLogic::CalculatorCollectiveStrengthMatchAutoPick();
    CHECK(spirit == 2 + TeamStrengthLogic::CalculatorTacticalPlayers()[3] / 23);
    CHECK(strength == static_cast<int>(915 * (static_cast<float>(spirit) / 100 + 1)));
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthMatch(deck.listMain) == std::pair(strength, spirit));

    deck.ListValueStrategy[0] = deck.ListValueStrategy[2] = 70;  // possession and short passes, the first option of their pairs
    CHECK(live("Clear") > clear);
    deck.ListTactical = {1, 1, 0, 0, 0};
    CHECK(live("Clear") == clear);

    // Another user's club has no row: no weather and no coefficient.
    LocalCachingMatch::otherTeamId = 12345;
    CHECK(TeamStrengthLogic::CalculatorPowerPlayerPitchMatch(deck, {}) ==
          TeamStrengthLogic::CalculatorPowerPlayerPitchMatchDefault(deck, {}));
}

TEST_CASE("After a match team spirit moves with the position played") {
    Squad squad;
    const auto play = [&](const char* position, ERole role, float before) {
        const int id = squad.Add({.position = position});
        Database::Execute("UPDATE Footballer SET TEAMSPIRIT = ? WHERE ID = ?", before, id);
        return InMatch(id, 70, role);
    };
    const MatchPlayers starters{play("CB", ERole::CB, 5), play("CB", ERole::CB, 7.6f), play("CB", ERole::CF, 6), play("CB", ERole::DMF, 5)};
    const MatchPlayers substitutes{InMatch(999, 70, ERole::CB), play("CF", ERole::CF, 5)};
    TeamStrengthLogic::UpdateTeamSpirit(starters, substitutes);
    const std::vector<float> after = Database::Column<float>("SELECT TEAMSPIRIT FROM Footballer");
    const std::vector<float> expected{5.132f, 7.64f, 5, 5.132f, 5.08f};
    CHECK(after == expected);
}
