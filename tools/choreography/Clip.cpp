/*
 * Reduces the frames that Act computes, one per tick, to a few keys per track and prints them as
 * XML. Film turns an away clip before any key is chosen, then fits smooth curves to the players
 * and straight lines to the ball and its size. Curve measures its error with Track::At, which
 * Check also reads, so a clip is judged by the motion its keys give and not by the frames.
 */
#include "Clip.h"

#include "Movement.h"
#include "motion/Smooth.h"

// Keys must be in order of time and the first at or before t, as the search steps back from the
// first later one. Past the last key its value stays.
Vec Track::At(double t) const {
    const auto next = std::find_if(keys.begin(), keys.end(), [&](const Key& key) { return key.at > t; });
    if (next == keys.end()) return keys.back().value;
    const Key& before = *std::prev(next);
    if (!smooth) return Mix(before.value, next->value, (t - before.at) / (next->at - before.at));
    const size_t index = size_t(next - keys.begin());
    return {SmoothValue(keys, index, t, [](const Key& key) { return key.value.x; }),
            SmoothValue(keys, index, t, [](const Key& key) { return key.value.y; })};
}

static Key KeyAt(const Motion& motion, int t, int i) { return {t, {std::round(motion[t][i].x), std::round(motion[t][i].y)}}; }

// A player: a key is added where the curve is farthest from his way, until it is close everywhere.
static Track Curve(const Motion& motion, int i) {
    constexpr double close = 4;
    const int last = int(motion.size()) - 1;
    Track track{true, {KeyAt(motion, 0, i), KeyAt(motion, last, i)}};
    for (;;) {
        std::pair<double, int> worst{0, 0};
        for (int t = 1; t < last; ++t) worst = std::max(worst, {Length(track.At(t) - motion[t][i]), t});
        if (worst.first < close) return track;
        const auto later = std::find_if(track.keys.begin(), track.keys.end(), [&](const Key& key) { return key.at > worst.second; });
        // Goes in before the first later key, which keeps the order that At relies on.
        track.keys.insert(later, KeyAt(motion, worst.second, i));
    }
}

// The ball and its size: the fewest keys between which straight lines stay close, and one wherever somebody touches it.
static Track Lines(const Motion& motion, int i, const std::vector<Leg>& legs) {
    std::vector<Key> keys;
    const int last = int(motion.size()) - 1;
    for (int from = 0, best = 0; from <= last; from = best) {
        keys.push_back(KeyAt(motion, from, i));
        best = from + 1;
        for (int to = from + 2; to <= std::min(last, from + 80); ++to) {
            // A line may end where a leg starts but not run past it: with a leg from tick 20 the
            // search stops at 21, so 20 gets a key.
            if (std::any_of(legs.begin(), legs.end(), [&](const Leg& leg) { return leg.start == to - 1; })) break;
            // A ball in the air never hangs at one size: it would get a texture of that size.
            bool fits = i != Size || motion[from][i].x == 100 || std::abs(motion[to][i].x - motion[from][i].x) >= 1;
            for (int t = from + 1; t < to && fits; ++t)
                fits = Length(Mix(motion[from][i], motion[to][i], double(t - from) / (to - from)) - motion[t][i]) < (i < Size ? 2.5 : 6);
            // A misfit doesn't end the search, since a farther tick may fit again; the farthest
            // one wins.
            if (fits) best = to;
        }
    }
    while (keys.size() > 1 && Length(keys.back().value - std::prev(keys.end(), 2)->value) < 1.5) keys.pop_back();
    return {false, keys};
}

void Film(Clip& clip) {
    Motion motion = Act(clip.story);
    for (Frame& frame : motion)  // an away clip changes the sides and is turned by half a circle
        if (clip.away) {
            std::rotate(frame.begin(), frame.begin() + 11, frame.begin() + Ball);
            // Stops at the ball: the size in the next slot must stay positive.
            for (int i = 0; i <= Ball; ++i) frame[i] = frame[i] * -1;
        }
    for (int i = 0; i < 24; ++i) clip.tracks[i] = i < Ball ? Curve(motion, i) : Lines(motion, i, clip.story.legs);
}

static std::string DotName(int i) { return i < 11 ? "home" + std::to_string(i) : "away" + std::to_string(i - 11); }

void Write(std::ostream& out, const Clip& clip) {
    out << "    <Clip name=\"" << clip.name << "\" length=\"" << clip.story.length << "\">\n";
    for (int i = 0; i < 24; ++i) {
        const std::string target = i < Ball ? DotName(i) : "ball";
        out << "        <Track target=\"" << target << "\" property=\"" << (i < Size ? "position" : "scale")
            << (clip.tracks[i].smooth ? "\" ease=\"Smooth" : "") << "\" keys=\"";
        for (const Key& key : clip.tracks[i].keys) {
            // The first key of a track is at tick 0, so no space comes before it. A size of 150 is
            // written as 1.5.
            out << (key.at ? " " : "") << key.at / second << ':' << (i < Size ? key.value.x : key.value.x / 100);
            if (i < Size) out << ',' << key.value.y;
        }
        out << "\"/>\n";
    }
    for (const Event& event : clip.story.events) {
        out << "        <Event at=\"" << event.at / second << "\" call=\"" << event.call;
        // Swaps the sides as Film did: in an away clip player 9 becomes away9 and 12 becomes
        // home1.
        if (event.player >= 0) out << "\" value=\"" << DotName((event.player + 11 * clip.away) % 22);
        out << "\"/>\n";
    }
    out << "    </Clip>\n";
}
