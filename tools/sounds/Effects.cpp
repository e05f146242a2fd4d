/*
 * Builds the list of short interface and match sounds, pairing a name with a function that renders
 * the sound when called. The renders share one frame: make a Mix of a fixed length, set its room
 * where wanted, add notes, glides, noise or drum hits, and call Finish last with the loudness.
 * Notes and Whistles return a finished Mix and are wrapped in lambdas, while Sound takes a lambda
 * that fills the Mix and does the framing itself. Times are seconds from the start of the sound,
 * and the lengths leave a little time after the last event for it to ring out.
 */
#include "Music.h"

namespace {

// Interface sounds are soft and short: they are heard hundreds of times a day.
Mix Notes(Instrument instrument, std::initializer_list<Note> notes, double seconds, double loudness, float room = 0.2f) {
    // The second argument is the seed, as in Ground. It is fixed here, so all sounds made by Notes
    // share it.
    Mix mix(seconds, 5);
    mix.room = room;
    for (const Note& note : notes) mix.Play(instrument, note);
    // Finish comes after the last note, because it works on the whole mix and not on what is added
    // later.
    mix.Finish(loudness);
    return mix;
}

// Takes pairs of start and length in seconds. The blows share one strength, so signals differ in
// rhythm alone.
Mix Whistles(std::initializer_list<std::pair<double, double>> blows, double seconds) {
    Mix mix(seconds, 9);
    mix.room = 0.35f;
    for (const auto& [start, length] : blows) mix.Whistle(start, length, 0.5f);
    mix.Finish(-19);
    return mix;
}

// Play is any callable that takes a Mix by reference and fills it. It is called through a const
// copy, so a lambda given here can't be mutable.
template <class Play>
Work Sound(std::string name, double seconds, double loudness, Play play) {
    // Captured by value, since the function is called after Sound has returned and its parameters
    // are gone.
    return {std::move(name), [=] {
                Mix mix(seconds, 17);
                play(mix);
                mix.Finish(loudness);
                return mix;
            }};
}

// A ball that is kicked: a thump and a slap of leather.
void Kick(Mix& mix, double start, float gain, double depth) {
    // Depth multiplies both ends of the glide, so a larger value gives a higher thump: 1.3 runs
    // from 338 to 110.5, 0.7 from 182 to 59.5. The harder contacts below therefore pass smaller
    // values.
    mix.Glide({.start = start, .length = 0.09, .from = 260 * depth, .to = 85 * depth, .gain = gain, .fall = 22});
    // The slap ignores depth and follows gain alone, at four fifths of the thump. Rise and fall
    // add up to 0.047, just inside the length of 0.05.
    mix.Blow({.start = start, .length = 0.05, .from = 1900, .to = 900, .width = 1.4, .gain = gain * 0.8f, .rise = 0.002, .fall = 0.045});
}

}  // namespace

std::vector<Work> Effects() {
    using enum Instrument;
    return {
        // ---- interface
        {"ui/back",
         [] {
             // The fields of a note are start, length, pitch, gain and side. Pitch counts
             // semitones with 60 for C4, so 76 to 69 falls a fifth from E5 to A4.
             return Notes(Mallet, {{0, 0.1, 76, 0.4f}, {0.055, 0.1, 69, 0.4f}}, 0.4, -25);
         }},
        {"ui/select",
         [] {
             // Rises a fifth, 72 to 79, where going back falls by one.
             return Notes(Mallet, {{0, 0.1, 72, 0.4f}, {0.06, 0.15, 79, 0.45f}}, 0.5, -23);
         }},
        {"ui/tab",
         [] {
             return Notes(Mallet, {{0, 0.08, 81, 0.4f}}, 0.25, -26);
         }},
        Sound("ui/click", 0.16, -25,
              [](Mix& mix) {
                  mix.room = 0.05f;
                  mix.Glide({.length = 0.05, .from = 980, .to = 620, .gain = 0.5f, .fall = 45});
                  mix.Hit(Drum::Rim, 0, 0.12f);
              }),
        Sound("ui/pick_up", 0.3, -25, [](Mix& mix) { mix.Glide({.length = 0.09, .from = 330, .to = 720, .gain = 0.5f, .fall = 18}); }),
        Sound("ui/drop", 0.35, -23,
              [](Mix& mix) {
                  mix.Glide({.length = 0.08, .from = 420, .to = 150, .gain = 0.6f, .fall = 20});
                  mix.Blow({.length = 0.05, .from = 1500, .to = 700, .gain = 0.2f, .rise = 0.003, .fall = 0.04});
              }),
        {"ui/reward",
         [] {
             // A G major chord upwards, G5 B5 D6 G6. The notes overlap, and the last ends at 0.82,
             // which leaves the rest of the 1.5 seconds to ring.
             return Notes(Bell, {{0, 0.2, 79, 0.4f}, {0.07, 0.2, 83, 0.4f, -0.3f}, {0.14, 0.5, 86, 0.45f, 0.3f}, {0.22, 0.6, 91, 0.3f}},
                          1.5, -20, 0.3f);
         }},
        Sound(
            "ui/big_reward", 2.6, -18,
            [](Mix& mix) {
                mix.room = 0.3f;
                // Climbs 72, 76, 79, 84, 88 in steps of 0.09 seconds. The remainder of i by 3
                // moves the notes left, middle, right, left, middle.
                for (int i = 0; i < 5; ++i)
                    mix.Play(Bell, {0.09 * i, 0.4, 72.0 + std::array{0, 4, 7, 12, 16}.at(i), 0.35f, 0.3f * static_cast<float>(i % 3 - 1)});
                // 0.45 is five steps of 0.09, so the chord lands just where a sixth bell would.
                // The crash and the kick use the same time and must move with it.
                for (double note : {60, 64, 67, 72}) mix.Play(Brass, {0.45, 0.9, note, 0.3f});
                mix.Hit(Drum::Crash, 0.45, 0.3f);
                mix.Hit(Drum::Kick, 0.45, 0.5f);
                mix.Blow({.length = 0.5, .from = 1500, .to = 7000, .gain = 0.12f, .rise = 0.45, .fall = 0.05});
            }),
        Sound("ui/upgrade", 1.1, -21,
              [](Mix& mix) {
                  // Three strokes 0.16 seconds apart, with the block moving from left to right.
                  // The closing note at 0.5 comes about where a fourth stroke would fall.
                  for (int i = 0; i < 3; ++i) {
                      mix.Hit(Drum::Block, 0.16 * i, 0.4f, 0.3f * static_cast<float>(i - 1));
                      mix.Hit(Drum::Conga, 0.16 * i, 0.3f);
                  }
                  mix.Play(Mallet, {0.5, 0.3, 79, 0.4f});
              }),
        Sound("ui/upgrade_done", 1.9, -19,
              [](Mix& mix) {
                  mix.room = 0.3f;
                  // An open chord on G leads into the full C major chord at 0.2, so the sound ends
                  // as a resolved cadence.
                  for (double note : {55, 62, 67}) mix.Play(Brass, {0, 0.16, note, 0.3f});
                  for (double note : {60, 64, 67, 72}) mix.Play(Brass, {0.2, 0.6, note, 0.3f});
                  mix.Play(Bell, {0.2, 0.8, 84, 0.35f});
              }),
        Sound("ui/camera", 0.6, -21,
              [](Mix& mix) {
                  mix.Hit(Drum::Rim, 0, 0.4f);
                  mix.Blow({.start = 0.01, .length = 0.05, .from = 4200, .to = 3000, .gain = 0.4f, .rise = 0.002, .fall = 0.04});
                  mix.Hit(Drum::Rim, 0.09, 0.3f);
                  mix.Blow({.start = 0.1, .length = 0.3, .from = 2600, .to = 5200, .gain = 0.06f, .rise = 0.02, .fall = 0.26});
              }),
        Sound("ui/training", 1.4, -21,
              [](Mix& mix) {
                  mix.Blow({.length = 0.6, .from = 500, .to = 3600, .gain = 0.2f, .rise = 0.5, .fall = 0.1});
                  // Pitches run 67, 69, 71, 74, 76, 79 while the gain grows from 0.25 to 0.4. The
                  // last starts at 0.5, ahead of the bell at 0.62.
                  for (int i = 0; i < 6; ++i)
                      mix.Play(Mallet, {0.1 * i, 0.15, 67.0 + std::array{0, 2, 4, 7, 9, 12}.at(i), 0.25f + 0.03f * static_cast<float>(i)});
                  mix.Play(Bell, {0.62, 0.5, 86, 0.35f});
              }),
        Sound("ui/card_reveal", 1.6, -20,
              [](Mix& mix) {
                  mix.room = 0.3f;
                  // Rise and fall fill the whole 0.28, so the swell breaks off as the kick and the
                  // first bell come in at 0.27.
                  mix.Blow({.length = 0.28, .from = 700, .to = 4200, .gain = 0.35f, .rise = 0.24, .fall = 0.04});
                  mix.Hit(Drum::Kick, 0.27, 0.4f);
                  // The start is worked out from the pitch, so wider intervals wait longer: 74 at
                  // 0.27, 78 at 0.294, 81 at 0.312, 86 at 0.342.
                  for (double note : {74, 78, 81, 86}) mix.Play(Bell, {0.27 + (note - 74) * 0.006, 0.6, note, 0.3f});
              }),
        Sound("ui/card_press", 0.2, -25,
              [](Mix& mix) { mix.Blow({.length = 0.09, .from = 1200, .to = 700, .gain = 0.4f, .rise = 0.01, .fall = 0.07}); }),
        Sound("ui/card_release", 0.25, -25,
              [](Mix& mix) { mix.Blow({.length = 0.13, .from = 900, .to = 2300, .gain = 0.4f, .rise = 0.03, .fall = 0.09}); }),
        {"ui/quiz_step",
         [] {
             return Notes(Mallet, {{0, 0.1, 67, 0.4f}, {0.08, 0.1, 74, 0.4f}, {0.16, 0.2, 71, 0.4f}}, 0.6, -22);
         }},
        {"ui/wrong",
         [] {
             // Both notes are doubled a semitone higher at a lower gain, 58 with 59 and 53 with
             // 54, which makes them rub.
             return Notes(Brass, {{0, 0.16, 58, 0.35f}, {0, 0.16, 59, 0.2f}, {0.2, 0.4, 53, 0.4f}, {0.2, 0.4, 54, 0.2f}}, 1.0, -22, 0.1f);
         }},
        {"ui/right",
         [] {
             return Notes(Bell, {{0, 0.15, 79, 0.4f}, {0.1, 0.5, 84, 0.5f}, {0.1, 0.5, 88, 0.3f}}, 1.2, -20, 0.25f);
         }},

        // ---- match
        {"match/kick_off",
         [] {
             return Whistles({{0, 0.75}}, 1.3);
         }},
        {"match/full_time",
         [] {
             // Two short blows and a long one. The last ends at 1.95, so a longer one needs a
             // longer mix too.
             return Whistles({{0, 0.28}, {0.42, 0.28}, {0.85, 1.1}}, 2.5);
         }},
        {"match/half_time",
         [] {
             return Whistles({{0, 0.3}, {0.45, 0.95}}, 1.9);
         }},
        {"match/whistle",
         [] {
             return Whistles({{0, 0.24}}, 0.7);
         }},
        Sound("match/touch", 0.25, -24, [](Mix& mix) { Kick(mix, 0, 0.3f, 1.3); }),
        Sound("match/pass", 0.35, -22,
              [](Mix& mix) {
                  Kick(mix, 0, 0.45f, 1.1);
                  mix.Blow({.start = 0.03, .length = 0.25, .from = 900, .to = 1500, .gain = 0.05f, .rise = 0.05, .fall = 0.18});
              }),
        Sound("match/shot", 0.8, -19,
              [](Mix& mix) {
                  Kick(mix, 0, 0.8f, 0.85);
                  mix.Blow({.start = 0.02, .length = 0.45, .from = 1900, .to = 700, .gain = 0.16f, .rise = 0.03, .fall = 0.4});
              }),
        Sound("match/tackle", 0.6, -20,
              [](Mix& mix) {
                  // The slide starts first, and the ball is hit at 0.16 while the noise still
                  // sounds.
                  mix.Blow({.length = 0.3, .from = 2600, .to = 900, .gain = 0.3f, .rise = 0.05, .fall = 0.2});
                  Kick(mix, 0.16, 0.6f, 0.8);
              }),
        Sound("match/collide", 0.6, -20,
              [](Mix& mix) {
                  mix.Hit(Drum::Stomp, 0, 0.6f);
                  Kick(mix, 0.02, 0.5f, 0.7);
                  mix.Hit(Drum::LowConga, 0.05, 0.2f);
              }),
        Sound("match/goal", 4.6, -17,
              [](Mix& mix) {
                  mix.room = 0.35f;
                  Kick(mix, 0, 0.6f, 0.85);
                  mix.Blow({.start = 0.1, .length = 0.35, .from = 5200, .to = 2600, .gain = 0.25f, .rise = 0.02, .fall = 0.3});  // the net
                  mix.Crowd(0.15, 4.3, 0.5f, 1);
                  // Steps of 1.7 semitones, from 62 to 75.6, miss the scale on purpose of sounding
                  // like many voices and not a chord. Starts are spread over 0.25 to 0.4, and
                  // sides over -0.5 to 0.5.
                  for (int i = 0; i < 9; ++i)
                      mix.Play(Choir, {0.25 + 0.05 * (i % 4), 1.6, 62.0 + 1.7 * i, 0.12f, 0.25f * static_cast<float>(i % 5 - 2)});
                  for (double note : {60, 67, 72, 76}) mix.Play(Brass, {0.5, 1.1, note, 0.16f});
                  mix.Hit(Drum::Crash, 0.5, 0.25f);
              }),
        Sound("match/no_goal", 2.2, -20,
              [](Mix& mix) {  // "ooh"
                  mix.room = 0.35f;
                  // Four bands of noise slide down together, from 560, 896, 1232 and 1568 to 360,
                  // 576, 792 and 1008. They share one ratio, so the colour of the vowel stays
                  // while it sinks. Higher bands are quieter, and they alternate left and right.
                  for (int i = 0; i < 4; ++i)
                      mix.Blow({.length = 1.9,
                                .from = 560 * (1 + 0.6 * i),
                                .to = 360 * (1 + 0.6 * i),
                                .width = 0.6,
                                .gain = 0.35f / static_cast<float>(1 + i),
                                .side = i % 2 ? 0.5f : -0.5f,
                                .rise = 0.3,
                                .fall = 1.3});
                  // Voices fall from 61 to 54.5 and enter 0.04 seconds apart, under the sliding
                  // noise.
                  for (int i = 0; i < 6; ++i) mix.Play(Choir, {0.04 * i, 0.7, 61.0 - 1.3 * i, 0.1f, 0.3f * static_cast<float>(i % 3 - 1)});
              }),
        Sound("match/foul", 1.7, -20,
              [](Mix& mix) {
                  mix.room = 0.35f;
                  mix.Hit(Drum::Stomp, 0, 0.4f);
                  mix.Whistle(0.18, 0.4, 0.4f);
                  mix.Crowd(0.3, 1.3, 0.22f, 0.1);
              }),
        Sound("match/free_kick", 1.5, -20,
              [](Mix& mix) {
                  mix.room = 0.3f;
                  mix.Whistle(0, 0.3, 0.35f);
                  // The whistle ends at 0.3, and the pause until 0.62 is the run-up. The noise of
                  // the flight follows 0.04 later.
                  Kick(mix, 0.62, 0.8f, 0.85);
                  mix.Blow({.start = 0.66, .length = 0.6, .from = 1700, .to = 800, .gain = 0.14f, .rise = 0.05, .fall = 0.5});
              }),
        Sound("match/match_end", 4.2, -18,
              [](Mix& mix) {  // a short fanfare
                  mix.room = 0.32f;
                  const auto chord = [&](double start, double length, std::initializer_list<double> notes) {
                      for (double note : notes) mix.Play(Brass, {start, length, note, 0.25f});
                  };
                  // The beat is 0.52 seconds: C on the first, two quick repeats at its half and
                  // three quarters, then F, G and a long C on the next three.
                  chord(0, 0.2, {60, 64, 67}), chord(0.26, 0.1, {60, 64, 67}), chord(0.39, 0.1, {60, 64, 67}),
                      chord(0.52, 0.45, {60, 65, 69}), chord(1.04, 0.45, {62, 67, 71}), chord(1.56, 1.6, {60, 64, 67, 72, 76});
                  // The drum marks the four beats on which the fanfare's main chords start, so
                  // these times must match the ones above.
                  for (double start : {0.0, 0.52, 1.04, 1.56}) mix.Hit(Drum::Surdo, start, 0.5f);
                  mix.Hit(Drum::Crash, 1.56, 0.3f);
                  mix.Crowd(0.2, 3.9, 0.12f, 0.6);
              }),
    };
}
