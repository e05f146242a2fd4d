/*
 * Joins short script fragments into whole plays: a build that brings the ball forward, then an
 * ending that says what becomes of it. A build opens with a kick-off or a start place and an
 * ending has neither, so the two only work in that order. AllPlays walks the home list and then
 * the away list, and takes the name, the title, the script and the goal mark from a play's two
 * keys and its position. Moving a row therefore renames clips and can change which ones are marked
 * as goals; main also picks the length of a clip by its place in the result.
 */
#include "Plays.h"

#include <map>

namespace {

// What the words mean stands in Director::Tell and Director::Named. Places are for an attack to the right on the left flank.
const std::map<std::string, const char*> parts{
    // How the ball comes forward: from kick-off, to the flank, to the middle …
    {"kick-off", "kickoff pass holder pass stopper pass back pass wing"},
    {"kick-off long", "kickoff pass holder pass stopper lob wing"},
    {"kick-off short", "kickoff pass half pass holder pass farback pass holder pass second"},
    {"up the flank", "start -230,60 stopper pass holder pass back pass wing"},
    {"quick", "start -40,130 half pass wing"},
    {"triangle", "start -160,90 back pass half pass wing pass back pass wing"},
    {"switch", "start -190,-200 farback pass farstopper pass holder lob wing"},
    {"target man", "start -300,60 stopper lob striker pass half pass wing"},
    {"counter wide", "start -170,-60 their half pass second lose holder run -170,0 pass second pass wing"},
    {"through the middle", "start -220,-50 farstopper pass holder pass half pass second"},
    {"patience", "start -200,60 stopper pass back pass half pass holder pass second"},
    {"lay-off", "start -200,0 holder pass half pass striker pass second"},
    {"direct", "start -70,-30 half pass second"},
    {"ball won", "start 230,-60 their stopper pass half lose striker run 150,-20 pass half"},
    {"counter", "start -170,60 their half pass second lose half run -150,20 pass second"},
    // … and what becomes of it: from the flank, from the middle.
    {"header", "run 455,240 lob striker goal"},
    {"tap-in", "run 500,205 pass striker goal"},
    {"far post", "run 430,245 lob farwing goal"},
    {"cut back", "run 515,200 pass half goal"},
    {"cut inside", "run 330,225 run 430,115 goal"},
    {"headed wide", "run 440,240 lob striker wide"},
    {"corner won", "run 470,235 block out 616,290"},
    {"over the line", "run 480,215 pass striker wide"},
    {"corner goal", "run 470,230 block out 616,312 corner lob stopper goal"},
    {"corner claimed", "run 450,235 block out 616,312 corner lob their keeper run 500,10 lob striker"},
    {"claimed", "run 430,250 lob their keeper run 500,10 lob striker"},
    {"cleared", "run 440,240 lob farwing lose half"},
    {"throw-in", "run 330,235 tackle out 370,312 throw their back pass holder"},
    {"winger stopped", "run 380,200 tackle pass holder pass second"},
    {"long shot", "run 330,30 goal"},
    {"one on one", "through striker run 480,20 goal"},
    {"one-two", "pass striker pass half run 430,-30 goal"},
    {"free kick", "run 350,60 foul freekick goal"},
    {"penalty", "run 440,5 foul penalty goal"},
    {"offside", "offside striker"},
    {"rebound", "run 380,-20 parry loose 510,90 their striker goal"},
    {"saved", "run 380,20 save run 510,-20 lob striker"},
    {"saved one on one", "through striker run 470,30 save run 510,20 lob striker"},
    {"post", "run 390,40 post loose 470,-130 their stopper lob wing"},
    {"wide", "run 360,40 wide"},
    {"blocked", "run 370,20 block lob half pass second"},
    {"free kick wide", "run 350,60 foul freekick wide"},
    {"free kick saved", "run 360,50 foul freekick save"},
    {"intercepted", "lose striker pass second pass wing"},
    {"tackled", "run 330,-30 tackle pass half pass second"},
    {"foul", "run 260,20 foul"},
};

struct Play {
    // Both must be spelled exactly like a key of parts, since AllPlays looks them up with at(),
    // which throws std::out_of_range for an unknown word. They also appear unchanged in the title,
    // as in "up the flank, header".
    const char *build, *ending;
    // The fragments hold the same places for either flank. This flag is only handed on with the
    // script, so a row for the right flank still uses positive y for the wing's side.
    bool left;
};
constexpr bool left = true, right = false;
// clang-format off
// Kick-offs, from 3 goals, from 14 everything else, the great chances first. The opening clip stands before the home list.
const std::vector<Play> home{
    {"kick-off short", "wide", left},
    {"kick-off", "throw-in", left}, {"kick-off short", "intercepted", left}, {"kick-off long", "claimed", right},
    {"up the flank", "header", left}, {"triangle", "tap-in", right}, {"through the middle", "long shot", left},
    {"patience", "one on one", right}, {"counter wide", "tap-in", right}, {"switch", "far post", left}, {"direct", "free kick", left},
    {"target man", "cut inside", right}, {"ball won", "rebound", left}, {"quick", "corner goal", left}, {"direct", "penalty", right},
    {"patience", "saved", left}, {"lay-off", "saved one on one", left}, {"counter", "post", right}, {"up the flank", "headed wide", right},
    {"direct", "free kick saved", right}, {"up the flank", "claimed", right}, {"patience", "wide", right}, {"switch", "corner won", right},
    {"up the flank", "offside", left}, {"up the flank", "winger stopped", left}, {"through the middle", "tackled", right},
    {"target man", "throw-in", left}, {"ball won", "blocked", right}, {"counter wide", "cleared", left}, {"patience", "intercepted", left},
    {"through the middle", "foul", left}, {"quick", "corner claimed", left}, {"counter", "wide", right}, {"switch", "claimed", left},
    {"lay-off", "free kick wide", right}, {"triangle", "corner won", right}, {"ball won", "saved", left},
    {"target man", "over the line", right}, {"counter", "offside", right}, {"patience", "blocked", left},
};
// There is no opening clip here, so the first row is already away0. Otherwise the bands match the
// home list: 0 to 2 are kick-offs, 3 to 13 end in a goal, and from 14 on nothing does. A new row
// has to go into the band that fits its ending, because the goal mark comes from the index and not
// from the script.
const std::vector<Play> away{
    {"kick-off short", "tackled", right}, {"kick-off", "winger stopped", right}, {"kick-off long", "corner won", left},
    {"switch", "header", right}, {"up the flank", "cut back", left}, {"patience", "long shot", right}, {"lay-off", "one on one", left},
    {"through the middle", "one-two", left}, {"triangle", "far post", right}, {"through the middle", "free kick", right},
    {"up the flank", "cut inside", left}, {"patience", "rebound", right}, {"quick", "corner goal", right}, {"direct", "penalty", left},
    {"through the middle", "saved", right}, {"up the flank", "claimed", left}, {"lay-off", "wide", left}, {"triangle", "headed wide", left},
    {"lay-off", "post", right}, {"patience", "offside", right}, {"target man", "corner won", right}, {"through the middle", "blocked", left},
    {"switch", "throw-in", left}, {"direct", "free kick saved", right}, {"switch", "cleared", left},
};
// clang-format on

}  // namespace

std::vector<Clip> AllPlays() {
    std::vector<Clip> clips;
    // Home has to come first: the away numbers are found by subtracting the size of the home list
    // from the clips made so far, and main starts its list of situations with the first clip.
    for (const auto* list : {&home, &away})
        for (const auto& [build, ending, flank] : *list) {
            // Counted before the clip is added. The first home play gets 0 - 1 = -1 and the second
            // 0. With 40 home rows the first away play finds 40 clips and gets 40 - 40 = 0.
            const int index = int(clips.size()) - (list == &home ? 1 : int(home.size()));
            // The script is copied into a std::string because the table holds plain character
            // pointers, which could not be joined with + below. For the first home play the name
            // reads "home-1" and is dropped in favour of "opening".
            const std::string name = (list == &home ? "home" : "away") + std::to_string(index), script = parts.at(build);
            // The values fill Clip by position, so their order must follow its fields. The space
            // between the fragments keeps the last word of the build apart from the first of the
            // ending: "… pass wing" and "run 455,240 …" become "… pass wing run 455,240 …".
            clips.push_back({index < 0 ? "opening" : name, std::string(build) + ", " + ending, script + " " + parts.at(ending), flank,
                             list == &away, index >= 3 && index <= 13});
        }
    return clips;
}
