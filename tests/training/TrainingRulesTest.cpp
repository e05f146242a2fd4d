/*
 * Runs the training rules without a screen, with Club setting up the data where a case needs them.
 * A case puts a player into a known state with the Trainee helpers, calls the ability, rank-up or
 * personality logic, and reads back what was stored: card, role, experience, coins and missions. A
 * refusal or an error has to leave these as they were, whereas a lost rank-up draw still takes its
 * cards.
 */
#include <doctest/doctest.h>

#include <numeric>

#include "base/Texts.h"
#include "data/lineup/ERole.h"
#include "data/tables/TrainingLogic.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "players/details/PlayerInfoLogic.h"
#include "players/squad/SquadSort.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"
#include "storage/Storage.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/SentEvents.h"
#include "tests/storage/KillTest.h"
#include "tests/training/Trainee.h"
#include "training/TrainingNotice.h"
#include "training/ability/AbilityLogic.h"
#include "training/ability/HoldRepeat.h"
#include "training/personality/PersonalityLogic.h"
#include "training/rankup/RankUpLogic.h"
#include "training/tactics/TacticTraining.h"

namespace {
using namespace Trainee;
using Verdict = AbilityLogic::Verdict;
using Outcome = RankUpLogic::Outcome;
using Side = PersonalityLogic::Side;

struct Club : GameData {
    Club() {
        FootballerRepository::PickUpOriginal();
        DeckDataSaveLoad::AutoPickFirstTime();
    }
};

// All that training one defender touches.
std::string State(int id) {
    // In "level 1+0, pool 40, coins 0" the 1 is the level on the card and the 0 the experience
    // banked in the role. The pool is number 1, the one a CB draws on.
    const FootballerTeamRole role = TrainedPlayer::Role(id);
    return "level " + std::to_string(TrainedPlayer::Card(id).LEVEL) + "+" + std::to_string(role.LEVEL) + ", pool " +
           std::to_string(ProfilePreferences::GetTrainingXpById(1)) + ", coins " + std::to_string(Coins());
}

int DailyProgress(int type) { return Database::Scalar<int>("SELECT MAX(COMPLETED) FROM DailyMission WHERE TYPE = ?", type); }
}  // namespace

TEST_CASE("Training: a player of each position goes from level 0 to 100 and from one star to seven") {
    Club club;
    Hold(1000000, 10000000);
    for (const std::string_view position : RoleNames) {
        INFO(position);
        const int id = Add(std::string(position)), kind = TrainingLogic::typeXp.at(position);
        std::vector<int> stops;
        for (int level = 0; level < 100; level++) {
            const int price = TrainingLogic::TrainingXpRequired.at(level);
            // Preview, coins and pool are read before the press and before any rank-up it leads
            // to. So the checks below also prove that the rank-up costs no coins or experience and
            // leaves the previewed rating as it was.
            const int preview = AbilityLogic::CalculatorOvr(TrainedPlayer::Card(id));
            const int coins = Coins(), pool = ProfilePreferences::GetTrainingXpById(kind);
            Verdict verdict = AbilityLogic::Train(id, 1000);
            if (verdict == Verdict::StarNeeded) {
                stops.push_back(level);
                // A draw succeeds if it is no higher than the rate. Six stars with five cards have
                // a rate of 70, so 70 is the highest draw that still wins the last star.
                REQUIRE(RankUpLogic::Attempt(id, Copy(id, RankUpLogic::SlotCount(TrainedPlayer::Star(id))), 70) == Outcome::Raised);
                verdict = AbilityLogic::Train(id, 1000);
            }
            REQUIRE(verdict == Verdict::LevelUp);
            REQUIRE(TrainedPlayer::Card(id).LEVEL == level + 1);
            REQUIRE(TrainedPlayer::Card(id).OVR == preview);
            REQUIRE(Coins() == coins - 10 * price);
            REQUIRE(ProfilePreferences::GetTrainingXpById(kind) == pool - price);
        }
        CHECK(stops == std::vector{15, 30, 45, 60, 80, 90});
        CHECK(TrainedPlayer::Star(id) == 7);
        CHECK(AbilityLogic::Train(id, 10) == Verdict::TopLevel);
        CHECK(RankUpLogic::Attempt(id, Copy(id, 1), 1) == Outcome::Refused);
    }
}

TEST_CASE("Training: a press banks, raises a level, or takes nothing") {
    Club club;
    const int id = Add("CB");
    // Level 0 costs 10 experience, at 10 coins a point. With 6 banked, a selection of 9 is cut to
    // the missing 4: the pool falls from 50 to 46 and the coins from 100 to 60. With 77 banked
    // nothing is missing, yet one point is still taken.
    const struct {
        int star, level, progress, pool, coins, selected;
        Verdict verdict;
        const char* after;
    } cases[]{{1, 0, 0, 50, 100, 10, Verdict::LevelUp, "level 1+0, pool 40, coins 0"},
              {1, 0, 6, 3, 100, 3, Verdict::Banked, "level 0+9, pool 0, coins 70"},
              {1, 0, 6, 50, 100, 9, Verdict::LevelUp, "level 1+0, pool 46, coins 60"},
              {1, 0, 77, 50, 100, 9, Verdict::LevelUp, "level 1+0, pool 49, coins 90"},  // a save with too much gathered
              {1, 0, 0, 50, 99, 10, Verdict::NoMoney, "level 0+0, pool 50, coins 99"},
              {1, 0, 0, 9, 100, 10, Verdict::NoExperience, "level 0+0, pool 9, coins 100"},
              {1, 0, 0, 50, 100, 0, Verdict::Nothing, "level 0+0, pool 50, coins 100"},
              {1, 0, 0, 50, 100, -5, Verdict::Nothing, "level 0+0, pool 50, coins 100"},
              {0, 0, 0, 50, 100, 10, Verdict::StarNeeded, "level 0+0, pool 50, coins 100"},
              {1, 15, 0, 50, 100, 10, Verdict::StarNeeded, "level 15+0, pool 50, coins 100"},
              {7, 100, 0, 50, 100, 10, Verdict::TopLevel, "level 100+0, pool 50, coins 100"}};
    PlayerPrefTrackingCurrency::SetTrackingCurrency(std::make_shared<TrackingCurencyModel>());
    for (const auto& c : cases) {
        // One player serves all cases, so role, level, pool and coins are set anew each time.
        SetRole(id, c.star, c.progress);
        SetLevel(id, c.level);
        Hold(c.pool, c.coins);
        CHECK(AbilityLogic::Train(id, c.selected) == c.verdict);
        CHECK(State(id) == c.after);
    }
    // The four presses that took something cost 100 + 30 + 40 + 10 coins; the refusals add
    // nothing.
    CHECK(PlayerPrefTrackingCurrency::GetTrackingCurrency()->CashSpendModelTracking.Training == 180);
}

TEST_CASE("Training: the notice at a cap names the star that is missing") {
    // The columns are star, level and the star needed, where 0 means none. The level decides, not
    // the next star: one star at level 31 gives 3, because two stars reach only to 30. At level
    // 100 no star helps, so six stars give 0.
    const int cases[][3]{{0, 0, 1},  {0, 15, 2}, {1, 14, 0}, {1, 15, 2}, {1, 30, 3},  {1, 31, 3}, {2, 29, 0},
                         {4, 60, 5}, {5, 79, 0}, {5, 80, 6}, {6, 90, 7}, {6, 100, 0}, {7, 100, 0}};
    for (const auto& [star, level, needed] : cases) CHECK(AbilityLogic::StarNeeded(star, level) == needed);
}

TEST_CASE("Training: an error in the middle of a level takes nothing") {
    Club club;
    const int id = Add("CB");
    Hold(50, 100);
    SetRole(id, 1, 4);
    const auto skills = TrainedPlayer::Ability(id).GetSkills();
    // With 4 banked, the 6 selected below complete the level, so the press is already raising it
    // when the removed row is missed.
    PositionAttributeRepository::RemovePositionAttributeUseById(id);
    CHECK(AbilityLogic::Train(id, 6) == Verdict::Failed);
    CHECK(State(id) == "level 0+4, pool 50, coins 100");
    CHECK(TrainedPlayer::Ability(id).GetSkills() == skills);
}

TEST_CASE("Training: only a whole level counts for the missions, and every fifth level and each star is reported") {
    Club club;
    Analytics::Use(std::make_unique<SentEvents>());
    const int id = Add("CB");
    Hold(1000, 10000);
    SetLevel(id, 3);
    // The single point is only banked and counts for no mission. The later presses select 1000
    // while the pool holds less, and still succeed, because the selection is cut to what the level
    // needs before it is compared with the pool.
    for (const auto& [experience, levels] : {std::pair{1, 0}, {1000, 1}, {1000, 2}}) {
        AbilityLogic::Train(id, experience);
        CHECK(DailyProgress(6) == levels);
        CHECK(Database::Scalar<int>("SELECT MAX(COMPLETED) FROM DailyEventMission WHERE TYPE = 5") == levels);
    }
    RankUpLogic::Attempt(id, Copy(id, 1), 1);
    CHECK(SentEvents::all ==
          std::vector<std::string>{"Upgrade_Training_Player_Level_to_5", "Upgrade_Training_Player_Level_5", "Training_Rank_Up2_Star"});
}

TEST_CASE("Training: a kill leaves a player with the levels that were paid for") {
    constexpr int pool = 100000, coins = 1000000;
    int id = 0, level = 0;
    {
        // The starting state is stored and closed before the kill test opens it again. Seven stars
        // keep the level caps out of the way.
        Club club;
        id = Add("CB", 7);
        Hold(pool, coins);
        Storage::Close();
    }
    KillAndCheck(
        5, 10,
        [&](const std::function<void()>& begin) {
            Storage::SetFolder(".");
            GameData data;
            for (int press = 0; press < 20; press++) {
                AbilityLogic::Train(id, 1000);
                Storage::CommitFrame();
                // Called only after the first level is committed, so a run that is stopped later
                // has at least that one to show.
                if (press == 0) begin();
            }
        },
        [&] {
            Storage::SetFolder(".");
            GameData data;
            level = TrainedPlayer::Card(id).LEVEL;
            const auto& steps = TrainingLogic::TrainingXpRequired;
            // Level 2 means that entries 0 and 1 were paid. Whatever level survives, pool and
            // coins have to match it exactly; a level stored without its price, or a price without
            // its level, fails here. Each press finishes a level, so no banked points come into
            // it.
            const int spent = std::accumulate(steps.begin(), steps.begin() + level, 0);
            CHECK(ProfilePreferences::GetTrainingXpById(1) == pool - spent);
            CHECK(Coins() == coins - 10 * spent);
            Storage::Close();
        });
    CHECK(level >= 5);
}

TEST_CASE("Training: a level keeps what the Training House has added to a group") {
    Club club;
    const int id = Add("CF");
    Hold(100, 1000);
    // Puts DEFENDING one point above what UpdateGroups works out from the skills. A level changes
    // the skills and so the groups, and has to keep this extra point on top.
    AbilityRepository::UpdateAbility(TrainedPlayer::Card(id), 4);
    REQUIRE(AbilityLogic::Train(id, 100) == Verdict::LevelUp);
    const AbilityUse stored = TrainedPlayer::Ability(id);
    AbilityUse means = stored;
    means.UpdateGroups();
    CHECK(stored.DEFENDING == means.DEFENDING + 1);
    CHECK(stored.ATTACKING == means.ATTACKING);
}

TEST_CASE("Training: a held button counts alike at all frame rates") {
    for (const int rate : {30, 60, 120}) {
        HoldRepeat hold;
        int points = 0;
        // The points run on through two seconds: 9 in the first and 10 more in the second.
        for (const int expected : {9, 19}) {
            for (int frame = 0; frame < rate; frame++) points += hold.Advance(1.f / static_cast<float>(rate));
            CHECK(points == expected);
        }
    }
}

TEST_CASE("Training: the chance of a rank-up follows stars and cards") {
    // The columns are star, cards and rate. At three stars two cards are an incomplete set and
    // give 0. At five stars a part of the set will do, at 16 a card: 3 give 48 and 5 give 80. One
    // card too many, as 6 at six stars, gives 0 again.
    const int cases[][3]{{0, 0, 0},  {1, 1, 100}, {3, 2, 0},  {4, 4, 100}, {5, 0, 0},
                         {5, 3, 48}, {5, 5, 80},  {6, 5, 70}, {6, 6, 0},   {7, 1, 0}};
    for (const auto& [star, cards, rate] : cases) CHECK(RankUpLogic::Rate(star, cards) == rate);
}

TEST_CASE("Training: a rank-up takes its cards whether it succeeds or not") {
    Club club;
    const int id = Add("CB", 5);
    // Three cards at five stars have a rate of 48, so 49 just fails and 48 just succeeds. The
    // failure goes first, because the success changes the star and with it the rate.
    for (const auto& [draw, outcome, star, counted] : {std::tuple{49, Outcome::Failed, 5, 0}, {48, Outcome::Raised, 6, 1}}) {
        const std::vector<int> copies = Copy(id, 3);
        CHECK(RankUpLogic::Attempt(id, copies, draw) == outcome);
        CHECK(TrainedPlayer::Star(id) == star);
        CHECK(std::ranges::none_of(copies, IsThere));
        CHECK(DailyProgress(13) == counted);
    }
}

TEST_CASE("Training: a rank-up refuses what isn't its material") {
    Club club;
    const int starter = SquadSort::SavedLineUpIds().at(0), stranger = Add("CB");
    const std::vector<int> copies = Copy(starter, 2);
    const int id = copies[0], copy = copies[1];
    SetRole(id, 2);
    // Two stars need two cards, and copy is a valid one. So each list fails for one reason: too
    // few cards, the same card twice, the player himself, another player, a starter, or an ID that
    // doesn't exist.
    for (const std::vector<int>& material : {std::vector{copy}, {copy, copy}, {copy, id}, {copy, stranger}, {copy, starter}, {copy, 99999}})
        CHECK(RankUpLogic::Attempt(id, material, 1) == Outcome::Refused);
    CHECK(TrainedPlayer::Star(id) == 2);
    CHECK(std::ranges::all_of(std::vector{id, copy, starter, stranger}, IsThere));
}

TEST_CASE("Training: personalities are picked in order and the last two make the role") {
    Club club;
    const int id = Add("CB");
    // POINT has two digits for each pick, left and right. Pick 3 on the left sets digit (3 - 1) *
    // 2 = 4, counted from 0, so 1001000000 becomes 1001100000. A short or empty string is filled
    // up with zeros. The refused picks skip one, repeat one, lack a star or name nothing.
    const struct {
        int star;
        const char* before;
        PersonalityLogic::Pick pick;
        const char* after;  // none if it is refused
        int role;
    } cases[]{{1, "0000000000", {1, Side::Right}, "0100000000", 0},
              {3, "1001000000", {3, Side::Left}, "1001100000", 7},
              {7, "1010101000", {5, Side::Right}, "1010101001", 14},
              {2, "10", {2, Side::Left}, "1010000000", 1},
              {1, "", {1, Side::Left}, "1000000000", 0},
              {3, "1000000000", {3, Side::Left}, nullptr, 0},
              {1, "1000000000", {1, Side::Right}, nullptr, 0},
              {1, "1000000000", {2, Side::Left}, nullptr, 0},
              {1, "1000000000", {}, nullptr, 0}};
    for (const auto& c : cases) {
        SetRole(id, c.star, 0, c.before);
        CHECK(PersonalityLogic::Write(id, c.pick) == (c.after != nullptr));
        CHECK(TrainedPlayer::Role(id).POINT == (c.after ? c.after : c.before));
        CHECK(TrainedPlayer::Role(id).TEAMROLEID == c.role);
    }
    TeamRole role;
    role.EFFECT = "213";
    CHECK(PersonalityLogic::Effects(role) == std::array{20, 1, 6});
}

TEST_CASE("Training: down the middle is the fifth tactic and all-out defence the sixth") {
    // Places count from 0, so Center fills index 4, the fifth. Conservative fills two places, the
    // second and the sixth.
    CHECK(TacticTraining::Proficiencies({.Center = 70}) == std::array{0, 0, 0, 0, 10, 0});
    CHECK(TacticTraining::Proficiencies({.Conservative = 70}) == std::array{0, 10, 0, 0, 0, 10});
    CHECK(TacticTraining::GetTextNameTeamRole(4) == "Down Middle");
}

TEST_CASE("Training: a notice is put together in the player's language") {
    using enum TrainingNotice;
    // The meaning of type depends on the notice: a pool for NoExperience, a number of stars for
    // StarForLevel and StarForPick.
    struct {
        int language;
        TrainingNotice notice;
        int type;
        const char* shown;
    } cases[]{{1, NoExperience, 1, "You don't have enough DF EXP"},
              {1, NoMoneyNorExperience, 7, "You don't have enough coins and EXP"},
              {1, StarForLevel, 3, "You need to rank him up to 3 stars"},
              {3, StarForPick, 5, "Você precisa promover o jogador a 5 estrelas"},
              {2, RankUpFailed, 0, "La promotion a échoué"}};
    for (const auto& c : cases) {
        Texts::Select(c.language);
        CHECK(NoticeText(c.notice, c.type) == c.shown);
    }
}
