/*
 * Checks the strength of a team from its smallest parts up to a running match. Ratings of starters
 * and substitutes are added up, raised by team spirit as a percentage, and chemistry is added
 * last; spirit itself comes from the captain and from how well the tactic fits the styles of the
 * players. For a match, stamina, weather, the coach's bonus and the rival's coefficients come in
 * as well. Many cases pass their input through the database, the preferences and
 * LocalCachingMatch, so these have to be filled before the strength is asked for.
 */
#include <doctest/doctest.h>

#include "data/lineup/LineUpIds.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/TeamRoleEffect.h"
#include "matchday/MatchKind.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/Chemistry.h"
#include "strength/TeamStrengthLogic.h"
#include "strength/TeamStyles.h"
#include "tests/fixtures/MatchDay.h"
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

// Ids run from 1 in each line, so two lines share ids and no row belongs to them. That will do
// only where the rating carried by the player is what counts.
DeckPlayers Line(int count, int ovr) {
    DeckPlayers players;
    for (int i = 0; i < count; i++) players.push_back(Squad::Player(i + 1, ovr));
    return players;
}

// The rating goes in as it stands and the player counts as on the pitch from the start, unless a
// case sets timeIn itself.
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
    CHECK(TeamStyles::Tactical1Player(PlayerInfoLogic::CalculatorTactical(player)) == StyleSums{66, 64, 65, 66, 65, 66});
    CHECK(TeamStyles::Tactical1Player(PlayerInfoLogic::CalculatorTactical(Groups(100, 100, 100, 100, 100))) ==
          StyleSums{93, 91, 92, 92, 92, 93});

    // The same player is seen under two formations: 24 raises the first eight values further than
    // 3 does and lowers the last six further.
    const Tactical running = TeamStyles::CalculatorTactical(player, 3), forward = TeamStyles::CalculatorTactical(player, 24);
    CHECK(running == Tactical{72, 75, 72, 71, 73, 73, 73, 73, 56, 62, 62, 56, 62, 51});
    CHECK(TeamStyles::Tactical1Player(running) == StyleSums{67, 65, 66, 66, 65, 66});
    CHECK(forward == Tactical{75, 79, 77, 77, 76, 78, 77, 76, 50, 54, 54, 50, 54, 45});
    CHECK(TeamStyles::Tactical1Player(forward) == StyleSums{66, 64, 65, 66, 65, 66});

    CHECK(TeamStyles::GetBonusFormation(17) == std::vector<float>{0.6f, 0.7f, 1.3f, 1.6f, 0.8f, 1});
    // An unknown formation gives an empty list of multipliers, but working out a player's styles
    // with it throws.
    CHECK(TeamStyles::GetBonusFormation(28).empty());
    CHECK(TeamStyles::GetBonusFormation(-1).empty());
    CHECK_THROWS(TeamStyles::CalculatorTactical(player, 28));
}

TEST_CASE("Each tactic is judged by its own level and style") {
    // The fit is a level plus a style sum divided by 23, with the fraction dropped. Tactic 7 takes
    // the third of each: 3 + 229 / 23 = 3 + 9 = 12.
    const std::vector<int> levels{1, 2, 3, 4, 5, 6};
    // The -22 shows that the division goes towards zero: tactic 5 gets 6 + 0, not 6 - 1. Its level
    // is the sixth and its sum the fifth, so the two need not share an index.
    const StyleSums sums{230, 253, 229, 276, -22, 299};
    for (const auto& [tactic, fit] : {std::pair{0, 18}, {1, 0}, {2, 11}, {3, 16}, {4, 0}, {5, 6}, {6, 0}, {7, 12}, {8, 13}, {9, 0}})
        CHECK(TeamStyles::GetTacticFit(tactic, levels, sums) == fit);
}

TEST_CASE("Substitutes count half and team spirit is a percentage") {
    // Eleven times 80 is 880, and five times 70 is 350, of which half counts: 880 + 175 = 1055.
    CHECK(TeamStrengthLogic::TotalOvr16Player(Line(11, 80), Line(5, 70)) == 1055);
    CHECK(TeamStrengthLogic::TotalOvr16Player(Line(11, 80), {}) == 880);
    CHECK(TeamStrengthLogic::TotalOvr16Player({}, {}) == 0);
    // 1055 raised by 10 percent is 1160.5, and the fraction is dropped, not rounded.
    CHECK(TeamStrengthLogic::GetCollectiveStrength(1055, 10) == 1160);
    CHECK(TeamStrengthLogic::GetCollectiveStrength(1055, 16) == 1223);
    // This overload puts half as much again on top of the ratings: 880 * 1.5 = 1320.
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength(Line(11, 80), {}) == 1320);
}

TEST_CASE("The strength of deck 1 adds up from players and captain and tactic and chemistry") {
    Squad squad;
    DeckData deck;
    for (int i = 0; i < 16; i++) {
        const int ovr = i < 11 ? 80 : 70;
        // Seven starters belong to club 5, which is enough for the highest tier of its chemistry,
        // and the first player has captain level 3, which is worth 6 points of spirit.
        const int id = squad.Add({.ovr = ovr, .club = i < 7 ? 5 : -1, .teamRole = i == 0 ? 3 : 0, .elsewhere = ovr});
        (i < 11 ? deck.ListMain : deck.ListSub).push_back(Squad::Player(id, 50));  // what is written down doesn't count
    }
    deck.ListRole = {deck.ListMain[0]};
    deck.formationIndex = 3;
    deck.tacticIndex = 7;
    // The third level is the one that tactic 7 uses, so it adds 2 to the fit.
    CompetitionPreferences::SetLevelAllTactical({0, 0, 2, 0, 0, 0});
    PlayerPreferConfigNew::SetClubChemistryUse({5, 0, 0, 0, 0});

    // All groups alike under multipliers that add up to 5: 80 gives 73 for out wide, 70 gives 64.
    const AbilityUse strong = Groups(80, 80, 80, 80, 80), weak = Groups(70, 70, 70, 70, 70);
    // Unlike the ratings, the styles of substitutes count in full: 11 * 73 + 5 * 64 = 1123.
    // Divided by 23 that is 48, and with the level of 2 the fit is 50.
    const int sum = 11 * TeamStyles::Tactical1Player(TeamStyles::CalculatorTactical(strong, 3))[2] +
                    5 * TeamStyles::Tactical1Player(TeamStyles::CalculatorTactical(weak, 3))[2];
    const int fit = 2 + sum / 23;
    const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
    CHECK(totals.tactic == fit);
    CHECK(totals.spirit == 6 + fit);
    // Chemistry stays outside the percentage. With a spirit of 56, 1055 * 1.56 gives 1645, and the
    // 46 for seven starters of club 5 make it 1691.
    const int expected = static_cast<int>(1055 * (static_cast<float>(6 + fit) / 100 + 1)) + 46;
    CHECK(totals.strength == expected);
    CHECK(deck.ListMain[0]->_attribute == 50);  // asking changes nothing

    // The copy shares its players with deck, so only the numbers and lists of the trial may be
    // changed here.
    DeckData trial = deck;
    trial.formationIndex = 17;
    const int otherFit = 2 + TeamStyles::SumStyles(IdsOf(deck.ListMain, deck.ListSub), 17)[2] / 23;
    // If both formations gave the same fit, the next check would prove nothing.
    REQUIRE(otherFit != fit);
    CHECK(TeamStrengthLogic::TotalsOf(trial).strength == TeamStrengthLogic::GetCollectiveStrength(1055, 6.0f + otherFit) + 46);
    // The formation goes back to 3, so only the captain differs. The second starter has no captain
    // level, which leaves the fit alone as spirit.
    trial = deck;
    trial.ListRole = {deck.ListMain[1]};
    CHECK(TeamStrengthLogic::TotalsOf(trial).spirit == fit);

    // The user's own needs nothing but his saved deck.
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == 0);
    // Until a deck is saved the user's strength is 0; afterwards it must equal what TotalsOf gave
    // for the same deck.
    DeckPrefers::SaveDeckData(deck);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == expected);
    Teams club;
    club.ID = 9;
    club.WEATHER = "Snow";
    Database::Insert(club);
    // Taking away the 46 of chemistry gives the strength without it, so a result below that shows
    // that snow itself costs something.
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthChange(9) < expected - 46);
    club.ID = 10;
    // Names of the weather are matched with their letter case: "Clear" is accepted elsewhere, but
    // this one throws.
    club.WEATHER = "clear";
    Database::Insert(club);
    CHECK_THROWS(TeamStrengthLogic::CalculatorCollectiveStrengthChange(10));
}

TEST_CASE("The coach's bonus counts for the options that are said to suit the tactic, and for no others") {
    const PlayingClub club;
    MatchSource::Choose(MatchKind::Replay, 2);
    MatchPreparation::SetPreDataMatch();
    DeckDataMatch deck = DeckPrefers::GetDeckMatch().value();
    for (const auto& tactic : TacticConfig::all)
        for (std::size_t option = 0; option < 10; option++) {
            // Both lists are filled anew on each call, since the deck is shared and a bonus from
            // the option before would count again. Options come in pairs: option 7 belongs to pair
            // 3 and is its second, so ListTactical[3] becomes 1 and ListValueStrategy[7] gets the
            // bonus.
            const auto strengthWith = [&](int bonus) {
                deck.tactic = tactic.index;
                deck.ListTactical = Zeros(5);
                deck.ListTactical[option / 2] = option % 2;
                deck.ListValueStrategy = Zeros(10);
                deck.ListValueStrategy[option] = bonus;
                return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, {});
            };
            CAPTURE(tactic.name);
            CAPTURE(option);
            // The check works both ways: a bonus of 100 must raise the strength where Suits says
            // yes, and must not where it says no.
            CHECK((strengthWith(100) > strengthWith(0)) == TeamStyles::Suits(tactic.index, option));
        }
}

TEST_CASE("A captain brings twice the level of his team spirit") {
    Squad squad;
    // Only roles 1 to 3 bring a bonus, 2, 4 and 6; any other number counts as no captain, and so
    // does a player without a row.
    for (const auto& [role, bonus] : {std::pair{0, 0}, {1, 2}, {2, 4}, {3, 6}, {4, 0}, {5, 0}, {77, 0}})
        CHECK(GetTeamRoleCaptain(squad.Add({.teamRole = role})) == bonus);
    CHECK(GetTeamRoleCaptain(999) == 0);
}

TEST_CASE("Chemistry counts the starters of a slot in three tiers") {
    Squad squad;
    // League chemistry is found through the row of the player's club, so club 5 stands for league
    // 3 and club -2 for league -2.
    for (const auto& [id, league] : {std::pair{5, 3}, {-2, -2}}) {
        Teams club;
        club.ID = id;
        club.LEAGUEID = league;
        Database::Insert(club);
    }
    Ints clubLevels = Zeros(231), nationLevels = Zeros(208);
    clubLevels[7] = 4;
    clubLevels[8] = 10;
    // A level above 10 is worth no more than 10, so clubs 8 and 9 both give 61.
    clubLevels[9] = 99;
    nationLevels[61] = 3;
    PlayerPreferConfigNew::SetClubChemistry(clubLevels);
    PlayerPreferConfigNew::SetNationalChemistry(nationLevels);

    // Number of starters and level both count. Seven of a club reach its highest tier, while six
    // at level 4 give only 28; a nation needs eight for 56 and gets 34 for seven. An id of 0 is an
    // empty slot, and 500 lies beyond the list of levels: both give 0 however many players there
    // are.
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
        // For a league the id can't be used as the club of the player: league 3 is reached through
        // club 5. The other ids serve as they are.
        const int club = type == Chemistry::Club ? id : id == 3 ? 5 : id;
        std::vector<int> ids;
        // Only the ids gathered here are passed on, so players added for earlier cases don't
        // count.
        for (int i = 0; i < players; i++) ids.push_back(squad.Add({.club = club, .nation = id == 0 ? "World Wide" : "France"}));
        if (type == Chemistry::Club) PlayerPreferConfigNew::SetClubChemistryUse({0, id, 0, 0, 0});
        if (type == Chemistry::League) PlayerPreferConfigNew::SetLeagueChemistryUse({0, id, 0});
        if (type == Chemistry::National) PlayerPreferConfigNew::SetNationalChemistryUse({0, id, 0, 0});
        CHECK(Chemistry::GetBuffs(type, ids).at(1) == buff);
        // Slot 0 is empty and must stay at 0, so a buff can't slip into a neighbouring slot.
        CHECK(Chemistry::GetBuffs(type, ids).at(0) == 0);
    }
}

TEST_CASE("Raising a chemistry takes enough bond and ends at level 10") {
    Ints levels = Zeros(231);
    // Club 0 gets a level although 0 means an empty slot, to show that even then it can't be
    // raised.
    levels[0] = 1;
    levels[3] = 10;
    PlayerPreferConfigNew::SetClubChemistry(levels);
    // The pairs around a limit fix the price: a first level for club 1 takes 30 bond and not 29,
    // and club -2 takes 100 and not 99. Club 3 is at level 10 already, so no amount is enough.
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

    // Without captain and tactic there is no team spirit. Each rating is a hundred times the stamina, so a player is worth a hundred times
    // his stamina of the moment.
    const int id = squad.Add({});
    DeckDataMatch deck;
    deck.tactic = 1;
    deck.ListTactical = Zeros(5);
    deck.ListValueStrategy = Zeros(10);
    deck.listMain = {InMatch(id, 7000, ERole::CF)};
    deck.listOpMain = {InMatch(id, 7000, ERole::CF)};
    DeckPrefers::SaveDeckDataRanking({});
    const auto user = [&](MatchMoment now) { return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, now); };
    const auto userPlain = [&](MatchMoment now) { return TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(deck, now); };
    // The kind of match is written into global state and stays there for later calls, such as the
    // one to CalculatorCollectiveStrengthOtherDefault below.
    const auto rival = [&](MatchMoment now, MatchKind kind = MatchKind::Campaign) {
        LocalCachingMatch::NewMatch = static_cast<int>(kind);
        return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, false, now);
    };
    // A player who has just come on has 80 instead of his 70, hence 8000.
    CHECK(user({0, false}) == 8000);
    // The numbers fit a loss of 0.9 a minute and a gain of 25 at half-time: 70 - 40.5 + 25 = 54.5
    // here, and 70 - 81 + 25 = 14 after 90 minutes. Without the break, 45 minutes leave 29.5.
    CHECK(user({45, true}) == 5450);
    CHECK(user({90, true}) == 1400);
    CHECK(userPlain({45, false}) == 2950);
    // The kind of match picks the rival's coefficient: 2 from COEFFICIENTTP in the campaign, 3
    // from COEFFICIENTTPEX in a cup, 0.75 in a daily match. A ranking match uses none, and the
    // rival there tires like the user's player.
    CHECK(rival({0, false}) == 8000 * 2 * 1.5);
    CHECK(rival({45, true}) == 5000 * 2 * 1.5);
    CHECK(rival({200, true}) == 80 * 1.5);
    CHECK(rival({45, false}, MatchKind::Ranking) == 2950);
    CHECK(rival({0, false}, MatchKind::Cup) == 8000 * 3 * 1.5);
    CHECK(rival({0, false}, MatchKind::Daily) == 8000 * 0.75 * 1.5);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthOtherDefault(deck, {0, false}) == 7000 * 0.75 * 1.5);

    // Fatigue counts from the minute a player came on, so a substitute is as fresh in minute 60 as
    // a starter in minute 0.
    deck.listMain[0]->timeIn = 60;
    CHECK(user({60, false}) == 8000);
    deck.listMain = {InMatch(id, 6500, ERole::GK, 0)};
    CHECK(userPlain({90, false}) == 6046);  // nobody has no stamina at all
    deck.listOpMain.clear();
    // A side without players has the strength 0 and causes no error.
    CHECK(rival({0, false}) == 0);
}

TEST_CASE("The strength of a match follows the weather and the coach") {
    Squad squad;
    DeckDataMatch deck;
    // The rating for the place, 80, and the carried one, 50, are far apart, so using the wrong one
    // couldn't go unnoticed.
    for (int i = 0; i < 11; i++)
        deck.listMain.push_back(InMatch(squad.Add({.position = "CB", .ovr = 80, .teamRole = 1, .elsewhere = 80}), 50, ERole::CB));
    deck.listSub = {InMatch(squad.Add({.ovr = 70}), 70, ERole::CF)};
    deck.listRole = {deck.listMain[0]};
    deck.formation = 3;
    deck.tactic = 3;
    deck.ListTactical = Zeros(5);
    deck.ListValueStrategy = Zeros(10);
    // Only the weather of the same club changes between calls, which is why its row is replaced
    // and not inserted a second time.
    const auto live = [&](const char* weather) {
        Teams club;
        club.ID = LocalCachingMatch::otherTeamId = 9;
        club.WEATHER = weather;
        Database::Upsert(club);
        return TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, {});
    };
    const int clear = live("Clear"), snow = live("Snow");
    CHECK(clear > snow);
    // Starters count with their rating for their place, not with the 50 they carry.
    const auto [tactic, spirit, strength] = TeamStrengthLogic::TotalsOf(deck);
    // No level is added here, so the fit is the style sum divided by 23 alone. The captain has
    // level 1 and adds 2 to it.
    CHECK(tactic == TeamStyles::SumStyles(IdsOf(deck.listMain, deck.listSub), 3)[3] / 23);
    CHECK(spirit == 2 + tactic);
    // Eleven starters with 80 and half of the one substitute's 70 make 880 + 35 = 915.
    CHECK(strength == static_cast<int>(915 * (static_cast<float>(spirit) / 100 + 1)));

    deck.ListValueStrategy[0] = deck.ListValueStrategy[2] = 70;  // possession and short passes, the first option of their pairs
    CHECK(live("Clear") > clear);
    // Now the second option of both pairs is chosen. The two values of 70 belong to the first
    // options, so they no longer count and the strength is exactly what it was.
    deck.ListTactical = {1, 1, 0, 0, 0};
    CHECK(live("Clear") == clear);

    // Another user's club has no row: no weather and no coefficient.
    LocalCachingMatch::otherTeamId = 12345;
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrengthPitchMatch(deck, true, {}) ==
          TeamStrengthLogic::CalculatorCollectiveStrengthPlayerDefault(deck, {}));
}

TEST_CASE("After a match team spirit moves with the position played") {
    Squad squad;
    // The spirit is written straight into the row, so each player starts from a known value.
    const auto play = [&](const char* position, ERole role, float before) {
        const int id = squad.Add({.position = position});
        Database::Execute("UPDATE Footballer SET TEAMSPIRIT = ? WHERE ID = ?", before, id);
        return InMatch(id, 70, role);
    };
    const MatchPlayers starters{play("CB", ERole::CB, 5), play("CB", ERole::CB, 7.6f), play("CB", ERole::CF, 6), play("CB", ERole::DMF, 5)};
    // Player 999 has no row and must be passed over without stopping the update of the one after
    // him.
    const MatchPlayers substitutes{InMatch(999, 70, ERole::CB), play("CF", ERole::CF, 5)};
    TeamStrengthLogic::UpdateTeamSpirit(starters, substitutes);
    const std::vector<float> after = Database::Column<float>("SELECT TEAMSPIRIT FROM Footballer");
    // Values stand in the order in which the players were added. A starter in his own position
    // gains 0.132 from 5 but only 0.04 from 7.6. A defender used as striker loses 1, while one
    // used as DMF gains as if in his own position. The substitute gains 0.08.
    const std::vector<float> expected{5.132f, 7.64f, 5, 5.132f, 5.08f};
    CHECK(after == expected);
}
