// The course of a match without a screen.
#include <doctest/doctest.h>

#include "base/Random.h"
#include "campaign/ladder/CampaignLogic.h"
#include "match/rules/MatchFigures.h"
#include "match/rules/Stamina.h"
#include "matchday/rules/MatchPoints.h"
#include "motion/Clip.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/match/Goals.h"
#include "tests/match/PlayedOut.h"

namespace {

using Phase = MatchClock::Phase;

struct Season {
    double scored = 0, conceded = 0, won = 0, drawn = 0, lost = 0;  // for each match
};

// Plays all matches from one stream with a fixed seed, so the same gap and number give the same
// season. A positive gap is in the user's favour.
Season PlaySeason(int gap, int matches) {
    RandomStream chance(7);
    Season season;
    for (int i = 0; i < matches; i++) {
        BareStage(chance, gap).PlayOut(1 / 30.0);
        // The stage is gone by now, but the score stays in the match cache until the next match.
        const auto [scored, conceded] = LocalCachingMatch::scoreMatch;
        season.scored += 1.0 * scored / matches;
        season.conceded += 1.0 * conceded / matches;
        (scored > conceded ? season.won : scored == conceded ? season.drawn : season.lost) += 1.0 / matches;
    }
    return season;
}

// The share that a new club wins against its first ten opponents, untrained and without a substitution.
double FirstWins(int matchesEach, int skipAt) {
    // The seed is the same for each call, so different values of skipAt begin from the same
    // sequence of chances.
    RandomStream chance(7);
    const std::vector<Teams> clubs = CampaignLogic::OpponentsOf(1);
    int won = 0;
    for (int match = 0; match < 10 * matchesEach; match++) {
        // Goes round the ten opponents: matches 0, 10 and 20 are against the first. The choice has
        // to come before the stage is built.
        MatchSource::Choose(MatchKind::Campaign, clubs.at(match % 10).ID);
        ClubsStage stage(chance);
        stage.PlayUntil(skipAt);
        stage.clock.SkipMatch();
        stage.PlayOut(0.1);
        // A draw doesn't count as a win.
        won += LocalCachingMatch::scoreMatch.homeScore > LocalCachingMatch::scoreMatch.awayScore;
    }
    return won / (10.0 * matchesEach);
}

}  // namespace

TEST_CASE("the clock's last second is 59") {
    CHECK(Timer{7, 41.5}.Text() == "07:42");
    // Rounded, 59.7 would give 60, so the second is held at 59 and not carried over into the next
    // minute.
    CHECK(Timer{91, 59.7}.Text() == "91:59");
}

TEST_CASE("Match rules: the gap and the roll give the level, the level the side and the clips") {
    struct Case {
        int gap, roll, level;
    };
    // Mostly pairs on either side of a boundary: with a roll of 21 a gap of 50 still gives level 1
    // and 51 gives 0; with 56 the step from 2 to 1 lies between 200 and 201.
    for (const Case& c :
         {Case{40, 45, 1}, {-40, 46, 2}, {50, 21, 1}, {51, 21, 0}, {200, 56, 2}, {201, 56, 1}, {301, 95, 4}, {9000, 100, 5}})
        CHECK(Situations::GetSituation(c.gap, c.roll) == c.level);

    RandomStream chance(1);
    for (const bool firstHalf : {true, false}) {
        int users = 0;
        for (int i = 0; i < 2000; i++) {
            const Situation drawn = Situations::Draw(1000, 1400, firstHalf, chance);
            // The Ids below 3 belong to clips that aren't drawn, such as the kick-off.
            REQUIRE(drawn.Id >= 3);
            // The sides change at half-time: Home means the user in the first half and the
            // opponent in the second.
            users += (drawn.Type == Situation::Home) == firstHalf;
        }
        // A fifth of the 2,000 draws goes to the user, who is 400 points behind. The tolerance
        // lets 340 to 470 pass.
        CHECK(users == doctest::Approx(400).epsilon(0.15));
    }
}

TEST_CASE("Match rules: exactly the clips that a skip counts as goals have one") {
    const auto clips = Clips::Load("match/pitch");
    for (const int type : {Situation::Home, Situation::Away})
        for (int id = 0; id < static_cast<int>(Situations::ListOf(type).size()); id++) {
            const Situation situation{type, id};
            const Clip* clip = clips->Find(situation.ClipName());
            REQUIRE(clip);
            // The bool counts as 1 or 0, so a goal's clip must have the event exactly once and the
            // others not at all.
            CHECK(std::ranges::count(clip->events, "SoundGoal", &Clip::Event::operation) == situation.IsGoal());
            std::string last;  // the scorer's name shines when the goal falls
            for (const Clip::Event& event : clip->events)
                if (event.operation == "OnBall") last = std::get<std::string>(event.argument);
            const std::string scorer = std::to_string(Situations::ListOf(type)[id].scorer);
            // For a goal of type Home with scorer 7 the last man on the ball has to be "home7".
            if (situation.IsGoal()) CHECK(last == (type == Situation::Home ? "home" : "away") + scorer);
        }
    CHECK(Situations::ListOf(Situation::Home).size() == 39);
    CHECK(Situations::ListOf(Situation::Away).size() == 25);
}

TEST_CASE("Match rules: the clock's texts") {
    CHECK(Timer{7, 41.6}.Text() == "07:42");
    CHECK(Timer{44}.MinuteText(false) == "44'");
    // The flag says whether it is the second half: minute 47 is added time in the first and an
    // ordinary minute in the second.
    CHECK(Timer{47}.MinuteText(false) == "45 + 2'");
    CHECK(Timer{47}.MinuteText(true) == "47'");
    CHECK(Timer{90}.MinuteText(true) == "90'");
    CHECK(Timer{93}.MinuteText(true) == "90 + 3'");
    // Over means strictly later: 45:00 isn't over 45, a tenth of a second more is.
    CHECK_FALSE(Timer{45}.IsOver({45}));
    CHECK(Timer{45, 0, 0.1}.IsOver({45}));
}

TEST_CASE("Match rules: holds, impatient taps and a skip leave one half-time, one full time and every goal once") {
    using Cue = MatchStage::Cue;
    // Two streams, so that the user's taps don't use up the chances from which the match is drawn.
    RandomStream chance(3), user(4);
    for (int match = 0; match < 45; match++) {
        BareStage stage(chance, 150);
        // The shift gives 30, 60 and 120 frames a second in turn.
        const double frame = 1.0 / (30 << match % 3);
        // Odd matches get a minute to skip at; -1 marks the even ones, which are watched to the
        // end.
        const int skipAt = match % 2 ? user.Between(1, 88) : -1;
        bool skipped = false;
        while (stage.clock.GetPhase() != Phase::Done) {
            const Timer before = stage.clock.Now();
            const bool ran = stage.clock.IsRunning();
            stage.Step(frame);
            // Asked about the state before the step, since the step itself may set the clock going
            // or stop it.
            if (!ran && stage.clock.Now().IsOver(before)) FAIL("time passed without play");
            const auto reason = user.Chance(0.5) ? MatchClock::Popup : MatchClock::Tutorial;
            if (user.Chance(frame)) stage.clock.Hold(reason);
            // Releasing is eight times as likely as holding, so the match gets on. It may also hit
            // a reason that isn't held, which must do no harm.
            if (user.Chance(frame * 8)) stage.clock.Release(reason);
            // Tapped in any phase, not just at the break; the counts below show whether it ever
            // began a second half too many.
            if (user.Chance(frame)) stage.clock.StartSecondHalf();
            if (skipAt < 0 || skipped || stage.clock.Now().Minute() < skipAt || !user.Chance(frame)) continue;
            // A goalAt of 1e9 means that no goal is still to fall, so this goal has been booked
            // already. Booking it again has to be refused and must leave the score alone.
            const bool shown = stage.clock.Current().IsGoal() && stage.goalAt == 1e9 && stage.clock.GetPhase() == Phase::Playing;
            const int goals = Goals();
            if (shown) CHECK_FALSE(stage.clock.BookGoal());
            CHECK(Goals() == goals);
            stage.clock.SkipMatch();
            // A skip needn't take effect at each moment. If full time hasn't come, a later frame
            // tries again.
            skipped = stage.clock.GetPhase() == Phase::FullTime;
        }
        CHECK(stage.Count(Cue::BreakPopup) == stage.Count(Cue::SecondHalf));
        CHECK(stage.Count(Cue::BreakTime) <= 1);
        CHECK(stage.Count(Cue::FullTime) == 1);
        CHECK(stage.Count(Cue::Done) == 1);
        CHECK(stage.clock.Now().Minute() >= 90);
        CHECK(LocalCachingMatch::IsHome);
        CHECK(MatchFigures::Current().home.possession + MatchFigures::Current().away.possession == 100);
        const auto& goals = LocalCachingMatch::ListGoals;
        CHECK(std::ranges::count(goals, true, &LocalCachingMatch::Goal::home) == LocalCachingMatch::scoreMatch.homeScore);
        CHECK(static_cast<int>(goals.size()) == Goals());
        // On this stage the ids below 100 are the user's men, which makes the side of a goal
        // checkable by its scorer.
        for (const auto& goal : goals) CHECK(goal.home == (goal.player < 100));
        // What follows holds for watched matches only, since a skip may pass over the break and
        // adds goals unseen.
        if (skipAt > 0) continue;
        CHECK(stage.goalsSeen == Goals());
        CHECK(stage.Count(Cue::BreakTime) == 1);
        CHECK(stage.Count(Cue::RivalActs) == 3);
    }
}

TEST_CASE("Match rules: goals fall in any minute, not in the same ones of every match") {
    RandomStream chance(7);
    std::map<std::string, int> minutes;
    int goals = 0;
    for (int match = 0; match < 150; match++) {
        BareStage(chance, 300).PlayOut(1 / 30.0);
        for (const auto& goal : LocalCachingMatch::ListGoals) minutes[goal.minute]++, goals++;
    }
    std::vector<int> most;
    for (const auto& [minute, count] : minutes) most.push_back(count);
    std::ranges::sort(most, std::greater());
    // Keeps the ten busiest minutes. With goals spread over the match they hold less than two
    // fifths: of 450 goals fewer than 180.
    most.resize(10);
    CHECK(std::accumulate(most.begin(), most.end(), 0) < 0.4 * goals);
}

TEST_CASE("Match rules: a goal that a skip carries over half-time stays with the side that attacked") {
    RandomStream chance(6);
    int carried = 0;
    for (int match = 0; match < 60; match++) {
        BareStage stage(chance);
        stage.PlayUntil(38);
        // Looks for a first half in which a goal is on its way but hasn't fallen yet; other
        // matches are passed over.
        const bool isComing = !stage.clock.IsSecondHalf() && stage.goalAt < 1e9;
        if (!isComing) continue;
        // Asked before the skip, because the same situation belongs to the other side once the
        // halves have changed.
        const bool isUsers = stage.clock.IsUsers(stage.clock.Current());
        // The number of goals so far is also the index of the next one, so the coming goal is
        // looked up there.
        const auto before = static_cast<std::size_t>(Goals());
        stage.clock.SkipMatch();
        CHECK(LocalCachingMatch::ListGoals.at(before).home == isUsers);
        carried++;
    }
    // Without this the test would pass even if hardly a match had met the case.
    CHECK(carried > 3);
}

TEST_CASE("Match rules: a match that is skipped ends no later than one that is watched") {
    for (int match = 0; match < 40; match++) {
        // The same seed twice: both matches run alike up to the skip, which makes their ends
        // comparable.
        RandomStream chance(match), same(match);
        BareStage skipped(chance), watched(same);
        // Odd matches are skipped as late as minute 90, even ones somewhere from 20 to 58.
        for (BareStage* stage : {&skipped, &watched}) stage->PlayUntil(match % 2 ? 90 : 20 + match);
        if (match % 2 && skipped.clock.Current().IsGoal()) continue;  // while its goal is shown the clock stands still
        skipped.clock.SkipMatch();
        watched.PlayOut(0.02);
        const double longest = 25 * 22.5, end = skipped.clock.Now().Seconds();
        CHECK(end >= 90 * 60);
        // A late skip may end at most a minute after the watched match. An early one has a fixed
        // bound, 5,400 + 562.5 seconds, which is a little over 99 minutes.
        CHECK(end <= (match % 2 ? watched.clock.Now().Seconds() + 60 : 90 * 60 + longest));
    }
}

TEST_CASE("Match rules: the tutorial's skip ends in the second half, once") {
    RandomStream chance(5);
    BareStage stage(chance);
    while (!stage.clock.IsRunning()) stage.Step(0.05);
    stage.clock.SkipFirstHalf();
    // The second call must do nothing; the single SecondHalf cue below proves it.
    stage.clock.SkipFirstHalf();
    CHECK(stage.clock.IsSecondHalf());
    CHECK(stage.clock.Now().Text() == "45:00");
    // The half that was passed over still has to leave figures behind.
    CHECK(MatchFigures::Current().home.passes > 0);
    stage.PlayOut(0.05);
    CHECK(stage.Count(MatchStage::Cue::SecondHalf) == 1);
    CHECK(stage.Count(MatchStage::Cue::BreakTime) == 0);
}

TEST_CASE("Match rules: no figure but possession falls, and the greater side has more of the ball") {
    RandomStream chance(2);
    MatchFigures figures;
    for (int i = 0; i < 30; i++) {
        const SideFigures before = figures.away;
        // False makes the opponent the greater side, which is why the checks look at away.
        figures.Step(false, chance);
        for (const auto figure : {&SideFigures::shots, &SideFigures::shotsOnTarget, &SideFigures::successfulPasses, &SideFigures::saves})
            CHECK(figures.away.*figure >= before.*figure);
        CHECK(figures.away.shotsOnTarget <= figures.away.shots);
    }
    CHECK(figures.away.possession > 52);
    CHECK(figures.away.shots > figures.home.shots);
}

TEST_CASE("Match rules: from the kick-off on the stronger side has the better figures, in every kind of match") {
    for (const MatchKind kind : {MatchKind::Daily, MatchKind::Replay, MatchKind::Campaign, MatchKind::Ranking})
        for (const int gap : {800, -800}) {
            MatchSource::Choose(kind);
            // Plants the wrong answer on purpose, so the check after the first minute passes only
            // if this match has set it anew.
            LocalCachingMatch::HomeIsGreater = gap < 0;  // of the last match
            RandomStream chance(2);
            BareStage stage(chance, gap);
            stage.PlayUntil(1);
            CHECK(LocalCachingMatch::HomeIsGreater == (gap > 0));
            stage.PlayOut(0.05);
            CHECK((MatchFigures::Current().home.possession > 50) == (gap > 0));
        }
}

TEST_CASE("Match rules: the figures never say less than was seen") {
    RandomStream chance(2);
    BareStage stage(chance);
    // Seed 2 opens with the opponent on the ball, and the expected numbers below depend on it.
    // With another seed the test may stop here.
    REQUIRE_FALSE(stage.clock.IsUsers(stage.clock.Current()));
    // References into the current figures, so home and away show each booking at once.
    const auto& [home, away] = MatchFigures::Current();
    stage.clock.BookShot();
    stage.clock.BookShot();
    stage.clock.BookGoal();
    stage.clock.BookCorner();
    // The goal is one of the two shots already booked: it raises the shots on target to 1 but not
    // the shots to 3.
    CHECK(std::tuple(home.shots, away.shots, away.shotsOnTarget) == std::tuple(0, 2, 1));
    CHECK(std::pair(home.cornerKicks, away.cornerKicks) == std::pair(0, 1));
    for (int i = 0; i < 5; i++) MatchFigures::Current().Step(false, chance);
    const int drawn = away.shots;
    stage.clock.BookShot();
    // The drawn figures have run ahead of what was seen, so one more shot is covered by them and
    // adds nothing.
    CHECK(away.shots == drawn);
    for (int i = 0; i < 6; i++) stage.clock.BookFoul(), stage.clock.BookOffside();  // the opponent attacks
    const MatchRecord record = MatchRecord::Of(MatchFigures::Current());
    // With the opponent attacking, a foul is the user's and an offside the opponent's, so six of
    // each land on different sides.
    CHECK(std::pair(record.home.fouls, record.away.offsides) == std::pair(6, 6));
    CHECK((record.away.fouls <= 3 && record.home.offsides <= 4));
    while (away.cornerKicks < 3) MatchFigures::Current().Step(false, chance);
    const int corners = away.cornerKicks;
    stage.clock.BookCorner();
    // A corner is treated otherwise than a shot: it adds one even though more were drawn than
    // seen.
    CHECK(away.cornerKicks == corners + 1);
}

TEST_CASE("Match rules: a goal is celebrated until the kick-off") {
    RandomStream chance(2);
    BareStage stage(chance, 800);
    while (stage.goalsSeen == 0) stage.Step(0.1);
    CHECK(stage.clock.IsCelebrating());
    // The number of clips when the goal has fallen. It must not grow before the celebration is
    // over.
    const int clips = stage.Count(MatchStage::Cue::ClipBegins);
    while (stage.clock.IsCelebrating()) {
        CHECK(stage.Count(MatchStage::Cue::ClipBegins) == clips);
        stage.Step(0.1);
        // An impatient tap in each step, which must not cut the celebration short.
        stage.clock.StartSecondHalf();
    }
    CHECK(stage.Count(MatchStage::Cue::ClipBegins) == clips + 1);
}

TEST_CASE("Match rules: stamina") {
    const auto player = [](int role, float stamina, int in, int out = 0) {
        PlayerMatch made;
        made.role = role;
        made.stamina = stamina;
        made.timeIn = in;
        made.timeOut = out;
        made.wasSwap = out > 0;
        return made;
    };
    // On since minute 60, he has spent 11.55 of his 80 in 15 minutes, 0.77 a minute.
    CHECK(Stamina::OnPitch(player(2, 80, 60), 75, true) == doctest::Approx(68.45 / 80));
    CHECK(Stamina::OnPitch(player(12, 80, 0), 40, false) == doctest::Approx(0.5));
    // Of 80 there are 35 left. One point a minute, as in the first half above, would leave 20, so
    // 15 have come back over the break.
    CHECK(Stamina::OnPitch(player(12, 80, 0), 60, true) == doctest::Approx(0.4375));
    // Gone at 70 with 80 - 70 + 15 = 25, and the 18 minutes on the bench since then give him
    // nothing.
    CHECK(Stamina::OnBench(player(12, 80, 0, 70), 88) == doctest::Approx(25.0 / 80));
    // A timeIn of -1 is a man who hasn't come on, so he is still fresh.
    CHECK(Stamina::OnBench(player(12, 80, -1), 88) == 1);
}

TEST_CASE("Match rules: equal sides score about three goals, and a much stronger one wins") {
    const Season even = PlaySeason(0, 100), uneven = PlaySeason(-400, 60);
    // With its tolerance this lets about 2.4 to 4.2 goals a match pass.
    CHECK(even.scored + even.conceded == doctest::Approx(3.2).epsilon(0.2));
    // The gap is negative, so it is the user who has to lose here, in more than 70 of 100 matches.
    CHECK(uneven.lost > 0.7);
}

TEST_CASE("Match rules: 2,000 matches in each band" * doctest::skip()) {
    for (const int gap : {0, 75, 150, 250, 400}) {
        const Season season = PlaySeason(gap, 2000);
        MESSAGE("gap ", gap, ": ", season.scored, " - ", season.conceded, ", won ", season.won, " drawn ", season.drawn, " lost ",
                season.lost);
        // Asked for a gap of 0 as well: even between equals the user should win more often than he
        // loses.
        CHECK(season.won > season.lost);
    }
}

TEST_CASE("Match rules: a new club's first ten matches, 200 times each" * doctest::skip()) {
    const PlayingClub club;
    // 200 lies beyond the end of a match, so that round is in effect watched without a skip. Each
    // round plays 2,000 matches.
    for (const int skipAt : {30, 60, 200}) {
        const double won = FirstWins(200, skipAt);
        MESSAGE("skipped at minute ", skipAt, ": won ", won);
        CHECK(won > 0.75);
    }
}
