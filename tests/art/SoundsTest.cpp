/*
 * Loads the game's music and its short effects by name and checks how long each one lasts. The
 * length matters because it decides whether a sound counts as a track.
 */
#include <doctest/doctest.h>

#include "media/Sound.h"

TEST_CASE("every sound of the game is made and tracks last about a minute") {
    for (std::string_view track : {"Golden_Hour", "Floodlights", "Beach_Pitch", "Away_Day", "Night_Bus", "Cup_Fever", "Quick_Thinking",
                                   "Home_End", "Under_the_Lights"}) {
        const Sound sound = Sound::Load("music/" + std::string(track));
        REQUIRE_MESSAGE(sound, track);
        // The bounds are wide, more than 40 and less than 90 seconds, so a track may be changed
        // without touching the test, but an empty or cut one fails.
        CHECK_MESSAGE((sound.Length() > 40 && sound.Length() < 90), track);
    }
    for (std::string_view name :
         {"ui/back",         "ui/select",    "ui/tab",          "ui/click",       "ui/pick_up",     "ui/drop",         "ui/reward",
          "ui/big_reward",   "ui/upgrade",   "ui/upgrade_done", "ui/camera",      "ui/training",    "ui/card_reveal",  "ui/card_press",
          "ui/card_release", "ui/quiz_step", "ui/wrong",        "ui/right",       "match/kick_off", "match/full_time", "match/touch",
          "match/pass",      "match/goal",   "match/no_goal",   "match/tackle",   "match/shot",     "match/collide",   "match/half_time",
          "match/whistle",   "match/foul",   "match/free_kick", "match/match_end"}) {
        const Sound sound = Sound::Load(name);
        // A name that gives no sound ends the test here, before its length is asked for.
        REQUIRE_MESSAGE(sound, name);
        CHECK_MESSAGE(sound.Length() < 5, name);  // longer ones count as tracks
    }
}
