/*
 * Plays a script through once, word by word, and records what the ball and the men do. Tell picks
 * a method for each word; where it needs a name or a place, that comes from the same stream, and
 * legs, marks and events are added to the story. The methods share a clock, a place and the man at
 * the ball, so each word goes on from where the last one ended. Chances come from one sequence
 * started by the seed: the same arguments give the same story, and one more draw shifts all later
 * ones.
 */
#include "Director.h"

#include <cstdint>
#include <map>
#include <sstream>
#include <stdexcept>

#include "Shape.h"

namespace {

// The notices that the match knows.
enum { Fouled = 1, SideLine, CornerKick, Offside, EndLine, Saved };

class Director {
public:
    Story story;
    Director(const std::string& script, bool left, unsigned seed, double tempo, double length)
        : flank(left ? 1 : -1), tempo(tempo), chance(seed * 7919 + 17) {
        for (Vec& habit : story.habits) habit = {Chance(-18, 18), Chance(-18, 18)};
        std::istringstream words(script);
        for (std::string word; words >> word;) Tell(word, words);
        story.told = now;
        if (fresh) Hold(1, place);
        const double needed = (story.goal >= 0 ? story.goal + 46 : now + 12) / seen / second;
        // Rounds up to an even number of ticks: at ten ticks a second, 10.3 seconds become 104
        // ticks or 10.4 seconds. The length asked for is the lower bound and mustn't exceed 25.
        story.length = std::clamp(std::ceil(std::max(needed, length) * second / 2) * 2 / second, length, 25.);
        story.cut = int(story.length * seen * second);
        // Reaches past the last tick, so that Roll keeps the ball with him to the end and doesn't
        // leave it lying where the leg stopped.
        if (Leg& last = story.legs.back(); last.way == Way::Feet) last.end = std::max(last.end, story.cut + 1);
        // Drops only OnBall, which alone names a player; another late event stays, and Check
        // reports it.
        std::erase_if(story.events, [&](const Event& event) { return event.player >= 0 && event.at >= story.cut; });
        std::stable_sort(story.events.begin(), story.events.end(), [](const Event& a, const Event& b) { return a.at < b.at; });
    }

private:
    double flank, tempo;
    uint32_t chance;
    // With won at -50, a side that starts in open play counts as fully in attack: (0 + 50) / 45 is
    // above 1. A kick-off sets it to 0 and begins at .15.
    int now = 0, player = 0, won = -50;  // who was last at the ball; since when his side has it
    Vec place;                           // his, or the ball's when it lies still
    bool fresh = false, dead = false;    // he has just got it; he takes it from a dead ball

    double Chance(double from, double to) {
        // Wraps at 32 bits. The low eight bits are dropped, as they repeat soonest in such a
        // generator; the others give a value from the lower bound up to just below the upper one.
        chance = chance * 1664525u + 1013904223u;
        return from + (to - from) * (chance >> 8) / double(1 << 24);
    }
    int Side() const { return player / 11; }
    Vec Goal() const { return {Side() ? -goalLine : goalLine, 0}; }
    double Far() const { return place.y > 0 ? -1 : 1; }
    void Say(const char* call, double later = 0) { story.events.push_back({now + int(later * second), call}); }
    void Notice(int kind, double later) {
        if (story.notice) return;
        story.notice = kind;
        Say("ShowNotice", later);
    }

    // Scripts are written for the left flank; on the right one y changes its sign.
    Vec Spot(std::istream& words) {
        double x, y;
        char comma;
        if (!(words >> x >> comma >> y)) throw std::runtime_error("a place is missing");
        return {x + Chance(-14, 14), (y + Chance(-14, 14)) * flank};
    }
    // One of the side at the ball, by what he is; "far…" on the other flank than the play's, "their …" of the other side.
    int Named(std::istream& words) const {
        static const std::map<std::string, std::array<int, 2>> slots{
            {"keeper", {0, 0}}, {"back", {1, 4}}, {"farback", {4, 1}}, {"stopper", {2, 3}}, {"farstopper", {3, 2}}, {"holder", {5, 5}},
            {"half", {6, 6}},   {"wing", {7, 8}}, {"farwing", {8, 7}}, {"second", {9, 9}},  {"striker", {10, 10}}};
        std::string name;
        words >> name;
        const int side = name == "their" ? 1 - Side() : Side();
        if (name == "their") words >> name;
        if (!slots.count(name)) throw std::runtime_error("nobody is called '" + name + "'");
        // The pair holds the slot for either flank. Side 1 faces the other way, so it swaps them:
        // on the left, "back" is 1 for side 0 and 11 + 4 = 15 for side 1.
        const int who = side * 11 + slots.at(name)[(flank < 0) != (side == 1)];
        // At tick 0 player is still the initial 0, so a start may name the keeper. Later, naming
        // the man at the ball gives his neighbour: 10 becomes 9, 5 becomes 6.
        return who != player || now == 0 ? who : who % 11 == 10 ? who - 1 : who + 1;  // nobody plays to himself
    }
    int Rival(Vec where) const {  // the nearest one
        const auto far = [&](int who) { return Length(PlaceOf(who, where, 0) - where); };
        // Leaves out the keeper and stops at the next multiple of 11: against side 0 it compares
        // 12 to 21.
        int best = (1 - Side()) * 11 + 1;
        for (int i = best + 1; i % 11; ++i) best = far(i) < far(best) ? i : best;
        return best;
    }
    Vec Where(int who) {  // he will stand when the ball comes
        const double attack = std::clamp((now - won) / 45., .15, 1.);
        Vec there = PlaceOf(who, place, attack);
        // A moving ball draws the side along, so he is placed again for a ball halfway to him.
        if (!dead) there = PlaceOf(who, Mix(place, there, .5), attack);
        const Vec about{Chance(-16, 16), Chance(-16, 16)};
        there = there + Unit(place - there) * 17 + about;
        return place + Unit(there - place) * std::max(125., Length(there - place));
    }

    void Give(int who) {
        player = who;
        story.events.push_back({now, "OnBall", who});
    }
    void Meet(int who, Vec where, Vec speed = {}, int played = 0) { story.marks.push_back({who, now, where, speed, played}); }
    // The only place where the clock moves, so each leg starts at the tick where the last one
    // ended. Roll depends on this.
    void Add(Way way, int ticks, Vec to, int who) {
        story.legs.push_back({way, now, now + ticks, place, to, who});
        now += ticks;
        place = to;
    }
    void Hold(double seconds, Vec to) {  // he keeps the ball and takes it there
        const Vec speed = Unit(to - place) * std::min(50., Length(to - place) / seconds);
        // His last mark was set before it was known where he goes next; now he arrives there
        // already on the move.
        if (!story.marks.empty() && story.marks.back().player == player) story.marks.back().speed = speed * .6;
        Add(Way::Feet, std::max(1, int(seconds * second)), to, player);
        Meet(player, to, speed * .5);
        fresh = false;
    }
    void Run(Vec to) { Hold(Length(to - place) / 64 + .3, to); }
    void Kick(Vec next) {  // after a touch or two
        const Vec step = Unit(next - place) * 21 * tempo + Vec{Chance(5, 25) * (Side() ? -1 : 1), 0};
        // A man who has already run with the ball, or takes it from a dead ball, isn't fresh and
        // plays at once.
        if (fresh) Hold(Chance(.8, 1.2) * tempo, place + step);
        Say("SoundPass");
    }
    void Send(Way way, Vec to, double seconds, int who) {
        const Vec from = place;
        Add(way, std::max(2, int(std::lround(seconds * second))), to, who);
        fresh = who >= 0, dead = false;
        if (who < 0) return;
        Meet(who, to, Unit(from - to) * 12, story.legs.back().start);
        // These compare with the old owner, so they must come before Give changes player. When
        // nobody receives the ball, player stays the one who sent it, which Out and Keeper need.
        if (who / 11 != Side()) won = now;
        if (who / 11 != Side() && way != Way::Shot) Say("SoundBreak");
        Give(who);
    }
    // Longer passes go faster: 200 units at 145 a second take 1.38 seconds.
    void Roll(Vec to, int who) { Send(Way::Ground, to, Length(to - place) / std::clamp(105 + .2 * Length(to - place), 115., 185.), who); }
    void Fly(Vec to, int who) { Send(Way::Air, to, Length(to - place) / std::clamp(130 + .2 * Length(to - place), 150., 225.), who); }
    void Shoot(Vec aim, int who = -1) {
        Say("SoundShot");
        Send(story.set == Story::FreeKick && dead ? Way::Air : Way::Shot, aim, Length(aim - place) / 270, who);
    }
    // The taker ends up a foot behind the ball; with a run-up he waits farther back until 14 ticks
    // before. Setting dead lets a free kick fly and keeps Where from shifting the side.
    void SetPiece(Story::Set set, int taker, Vec aim, double wait, double runUp) {
        const Vec way = Unit(aim - place), stand = place - way * foot;
        story.set = set, story.setStart = now, story.over = 1000;
        Add(Way::Rest, int(wait * second), place, -1);
        story.setEnd = now;
        if (set) Say("SoundFreeKick", -1.9);  // the sound begins with a whistle
        if (runUp > 0) story.marks.push_back({taker, now - 14, stand - way * runUp, {}});
        Meet(taker, stand, way * runUp);
        Give(taker);
        place = stand, dead = true, fresh = false;
    }

    void Dead() { story.over = now; }
    Vec Ahead() const { return Unit(Goal() - place); }
    int Keeper() const { return Side() ? 0 : 11; }

    void Start(bool kickOff, std::istream& words) {
        story.kickOff = kickOff;
        place = kickOff ? Vec{32, 0} : Spot(words);
        Give(kickOff ? 10 : Named(words));
        if (kickOff) won = 0;
        fresh = !kickOff;
        Meet(player, place);
        if (kickOff) Hold(.6, place);
    }
    void Pass(int who, bool high) {
        Kick(Where(who));
        // Asks again where he will be, since a touch in Kick has moved both the ball and the
        // clock.
        high ? Fly(Where(who), who) : Roll(Where(who), who);
    }
    void Lose(int meant) {  // a rival steps in
        const Vec aim = Where(meant);
        Kick(aim);
        Roll(Mix(place, aim, .72), Rival(Mix(place, aim, .72)));
    }
    void Loose(std::istream& words) {  // nobody sent the ball there, but somebody is first at it
        const Vec to = Spot(words);
        Roll(to, Named(words));
        fresh = false;
    }
    void Through(int who, bool early) {  // into the way of one who starts on the last line, or beyond it
        Kick(Goal());
        const double line = std::min(-LastLine(-place.x) + (early ? 65 : -14), early ? 410. : 370.);
        const Vec to{line + (early ? 70 : 125), Where(who).y * .7};
        if (early) story.marks.push_back({who, now + 1, {line, to.y}, {50, 0}});
        // The ball mustn't be there before the runner: 125 units past the line at 70 a second,
        // plus .8, give at least 2.59 seconds.
        Send(Way::Ground, to, std::max(Length(to - place) / 160, (to.x - line) / 70 + .8), who);
        if (!early) return;
        story.offside = who;
        Say("SoundPhamLoi", -.4);
        Notice(Offside, -.3);
        Dead();
    }
    void Score() {  // into the far corner, past the keeper's reach
        // The reach is the point on the shot's path 36 units in x before the aim; the keeper is
        // sent 47 beside it, away from the corner, so he dives and misses.
        const Vec aim{Goal().x * 1.023, Far() * Chance(32, 38)}, reach = Mix(aim, place, 36 / std::abs(aim.x - place.x));
        story.scorer = player % 11;
        Shoot(aim);
        Meet(Keeper(), {reach.x, reach.y - std::copysign(47, aim.y)}, {0, aim.y});
        Say("SoundGoal");
        story.goal = now;
    }
    void Save(bool held) {
        Shoot({Goal().x * .955, Chance(-25, 25)}, Keeper());
        Say("SoundNotGoal");
        fresh = held;
        if (held) Notice(Saved, .2);
    }
    void Wide() {
        Shoot({Goal().x * 1.04, Far() * 85});
        Say("SoundNotGoal", -.2);
        Notice(EndLine, .2);
        Dead();
    }
    void Post() {
        Shoot({Goal().x, Far() * post});
        Say("SoundCollide");
        Say("SoundNotGoal", .1);
    }
    void Stop(double after, double seconds) {  // the ball gets no farther than the nearest rival
        const Vec there = place + Ahead() * after;
        Send(Way::Ground, there, seconds, Rival(there));
    }
    void Block() {
        Say("SoundShot");
        Stop(90, .35);
        fresh = false;
    }
    void Out(Vec to) {
        Roll(to, -1);
        // Judged by who touched it last: beyond the goal line at positive x, side 0 has put it out
        // itself, which is EndLine, while side 1 gives a corner.
        Notice(std::abs(place.x) < goalLine ? SideLine : Side() == (place.x > 0) ? CornerKick : EndLine, 0);
        Dead();
    }
    void Foul() {
        const Vec ahead = Ahead(), from = place;
        Meet(Rival(place + ahead * 50), place + ahead * 50, ahead * -20);
        Say("SoundPhamLoi");
        Notice(Fouled, .3);
        place = place + ahead * foot;
        Add(Way::Rest, 12, place, -1);
        // He comes back to his spot while the ball rests for 12 ticks, so this mark has to follow
        // Add.
        Meet(player, from);
        Dead();
    }

    void Tell(const std::string& word, std::istream& words) {
        if (word == "start" || word == "kickoff") return Start(word == "kickoff", words);
        if (word == "run") return Run(Spot(words));
        if (word == "pass" || word == "lob") return Pass(Named(words), word == "lob");
        if (word == "through" || word == "offside") return Through(Named(words), word == "offside");
        if (word == "lose") return Lose(Named(words));
        if (word == "loose") return Loose(words);
        if (word == "tackle") return Stop(56, .3);
        if (word == "block") return Block();
        if (word == "goal") return Score();
        if (word == "save" || word == "parry") return Save(word == "save");
        if (word == "wide") return Wide();
        if (word == "post") return Post();
        if (word == "out") return Out(Spot(words));
        if (word == "foul") return Foul();
        if (word == "throw") return SetPiece(Story::None, Named(words), {place.x, 0}, 4, 0);
        if (word == "corner") return SetPiece(Story::Corner, place.y > 0 ? 7 : 8, {540, 0}, 5, 0);
        if (word == "freekick") return SetPiece(Story::FreeKick, 9, Goal(), 5.5, 55);
        if (word == "penalty") return SetPiece(Story::Penalty, 10, Goal(), 5, 60);
        throw std::runtime_error("no word '" + word + "'");
    }
};

}  // namespace

Story Direct(const std::string& script, bool left, unsigned seed, double tempo, double length) {
    return Director(script, left, seed, tempo, length).story;
}
