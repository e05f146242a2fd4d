/*
 * Renders the longer pieces: songs from written patterns, and crowd ambience. A Player walks
 * through one Track on a grid of sixteenth steps, four bars or 64 steps to a part, and turns chord
 * names, step strings and melody text into notes on a single Mix. Ground fills 64 seconds with
 * noise, voices, stamps and singing, and reads its songs in the same melody notation. Chords and
 * melodies are parsed while rendering, so a misspelt chord or a wrong number of bars throws when
 * the piece is rendered and not when Music builds the list.
 */
#include "Music.h"

#include <algorithm>
#include <cmath>
#include <sstream>
#include <stdexcept>
#include <string_view>

namespace {

// A drum's sixteen steps in each bar: X loud, x plain, o soft. The letter says in which parts it plays.
struct Beat {
    // PlayPart looks this letter up in the part's layers. Beats may share a letter and then come
    // and go together, as kick and snare do under k in Golden_Hour. It must not be one of p, c, a,
    // b, m, n, f or !, which already have a meaning there.
    char layer;
    Drum drum;
    // Read through Bar::Step, which wraps round at its end, so it must not be empty.
    std::string_view steps;
    // The gain of a plain x. PlayBeat takes 1.25 of it for X and half of it for o, so 0.2 gives
    // 0.25, 0.2 and 0.1.
    float gain, side = 0;
};

// Four bars. Layers: p pad, c chords, a broken chords, b bass, m melody, n the melody an octave higher by the second voice,
// ! a cymbal at the start, f a fill at the end, and the drums' letters.
struct Part {
    // Letters are only searched for, so their order has no effect.
    std::string_view layers;
    // Exactly four words, or PlayPart throws. In "Fmaj7 Em7,A7 Dm7 Cm7,F7" the second and fourth
    // bars change chord after eight steps.
    std::string chords;  // a bar each; "," parts a bar
    // Exactly 32 words, or PlayMelody throws. It may stay empty where the layers hold neither m
    // nor n, because then it isn't read.
    std::string melody;  // eight steps a bar: a note, - held, . silent
};

// The string views point at literals in Tracks, so nothing here owns that text. A track built from
// temporary strings would leave them dangling.
struct Track {
    // Its length also seeds the mix, so a new name of another length gives another seed.
    std::string_view name;
    // Quarter notes a minute. A quarter has four steps, so a step lasts 60 / 4 / tempo seconds,
    // which is the 15 / tempo used below.
    double tempo;
    double swing;  // how late every second sixteenth comes, in steps
    float pump, room, bright;
    Instrument chords;
    std::string_view chordSteps;  // sixteen or thirty-two; x struck, - held
    Instrument broken;
    // Characters that aren't digits are silent. A number beyond the chord's notes carries on an
    // octave higher.
    std::string_view brokenSteps;  // 0 to 7: which note of the chord, upwards
    // PlayBass indexes it directly without wrapping, so unlike the other patterns it needs sixteen
    // characters. A dash holds the note before it.
    std::string_view bassSteps;    // 1 root, 3 third, 5 fifth, 8 octave
    Instrument melody, second;
    std::vector<Beat> beats;
    std::vector<Part> parts;
};

// Gives semitones above C without the octave: "Bb4" is 11 - 1 = 10, "C#5" is 1. What follows the
// letter and its sign is ignored, so chord names work too. A letter outside A to G, or an empty
// name, throws from at().
int NoteAt(std::string_view name) {
    constexpr std::array<int, 7> white{9, 11, 0, 2, 4, 5, 7};
    return white.at(name.at(0) - 'A') + (name.size() > 1 && name[1] == '#') - (name.size() > 1 && name[1] == 'b');
}

struct Chord {
    // Semitones above C, without an octave. Near picks the octave when the note is played.
    int root;
    std::vector<int> notes;  // above the root
};

// Splits off the root with its sign and looks up the rest. "F#m7" has two letters of root, which
// NoteAt reads as 6, and the kind "m7" with the notes 0, 3, 7 and 10.
Chord ReadChord(std::string_view name) {
    const std::size_t letters = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
    // The second note is the third of the chord, or the fourth in "sus", and PlayBass relies on
    // that place. The ninths and the thirteenth leave out the fifth and so stay at four notes.
    static const std::vector<std::pair<std::string_view, std::vector<int>>> kinds{
        {"", {0, 4, 7}},        {"m", {0, 3, 7}},         {"7", {0, 4, 7, 10}},   {"maj7", {0, 4, 7, 11}}, {"m7", {0, 3, 7, 10}},
        {"9", {0, 4, 10, 14}},  {"maj9", {0, 4, 11, 14}}, {"m9", {0, 3, 10, 14}}, {"6", {0, 4, 7, 9}},     {"m6", {0, 3, 7, 9}},
        {"13", {0, 4, 10, 21}}, {"sus", {0, 5, 7}},       {"add9", {0, 4, 7, 14}}};
    // The whole remainder must match, so "m" can't catch "maj7" and the order of the table doesn't
    // matter.
    for (const auto& [kind, notes] : kinds)
        if (kind == name.substr(letters)) return {NoteAt(name), notes};
    throw std::runtime_error("no chord " + std::string(name));
}

// The note of that class at or above a lowest one: chords follow each other with small steps.
int Near(int note, int lowest) { return lowest + ((note - lowest) % 12 + 12) % 12; }

// Drops empty words, so doubled blanks do no harm, and a lone "|", so bar lines can be written
// into a melody without being counted as steps. Empty text gives no words.
std::vector<std::string> Words(const std::string& text, char between = ' ') {
    std::vector<std::string> words;
    std::istringstream in(text);
    for (std::string word; std::getline(in, word, between);)
        if (!word.empty() && word != "|") words.push_back(word);
    return words;
}

// Counts the struck step and the dashes after it: at the start of "x-----x---" it gives 6. It
// stops at the end of the pattern, so a held note doesn't run on into the next bar's pattern.
std::size_t Held(std::string_view steps, std::size_t from) {
    std::size_t end = from + 1;
    while (end < steps.size() && steps[end] == '-') ++end;
    return end - from;
}

// Renders one track once. It keeps a reference to the track, which must outlive it, and Play moves
// the mix out, so a second render needs a new Player.
class Player {
public:
    // The mix's length is worked out from step, so step has to be initialised first. Golden_Hour
    // has 7 parts of 64 steps at 15 / 92 seconds, about 73 seconds, and 4 more for the last chord
    // to fade.
    explicit Player(const Track& track)
        : track(track),
          step(15 / track.tempo),
          mix(static_cast<double>(track.parts.size()) * 64 * step + 4, static_cast<std::uint32_t>(track.name.size())) {
        mix.pump = track.pump;
        mix.room = track.room;
        mix.bright = track.bright;
        // Three steps, a dotted eighth, so the repeats fall on the grid at any tempo.
        mix.echo = 3 * step;
    }

    // Plays the parts one after the other and closes with a chord. The mix is finished after that
    // and handed over.
    Mix Play() {
        for (std::size_t i = 0; i < track.parts.size(); ++i) PlayPart(track.parts[i], i * 64);
        // The first chord of the first bar, even where that bar has several. A track needs at
        // least one part for this.
        const Chord last = ReadChord(Words(Words(track.parts.front().chords).front(), ',').front());
        const std::size_t end = track.parts.size() * 64;  // the first chord once more, left to ring
        // The ending uses Time and not Human, so chord, bass and kick strike together. Its 2.4
        // seconds fit into the 4 added in the constructor.
        for (int note : last.notes) mix.Play(track.chords, {.start = Time(end), .length = 2.4, .pitch = Pitch(last, note), .gain = 0.26f});
        mix.Play(Instrument::Bass, {.start = Time(end), .length = 1.8, .pitch = static_cast<double>(Near(last.root, 31)), .gain = 0.42f});
        mix.Hit(Drum::Kick, Time(end), 0.5f);
        mix.Finish(-17);
        // The mix is a member, so a plain return would copy it. The move leaves this Player
        // without a usable mix.
        return std::move(mix);
    }

private:
    // Turns a step counted from the start of the song into seconds. Odd steps are the late ones:
    // at tempo 92 and swing 0.22 they come about 0.036 seconds after their place. Parts and bars
    // start on even steps, so the parity holds within a bar as well.
    double Time(std::size_t at) { return static_cast<double>(at) * step + (at % 2 ? track.swing * step : 0); }
    // People are never exactly in time.
    double Human(std::size_t at) { return std::max(0.0, Time(at) + 0.004 * chance.Next()); }
    // Next runs from -1 to 1, as Ground also assumes, so the gain varies by a tenth either way.
    // Human draws from the same chance, so an added call changes the values that later notes get.
    float Touch(float gain) { return gain * (1 + 0.1f * chance.Next()); }
    // Folds the notes of a chord into 55 to 66, whatever its root. Fmaj7 becomes 65, 57, 60, 64
    // and Em7 becomes 64, 55, 59, 62, so the voices move by a step or two. The result isn't in
    // rising order.
    static double Pitch(const Chord& chord, int note) { return Near(chord.root + note, 55); }

    // What the players of the layers share about one bar. Step shifts a pattern by 16 for each
    // bar, so one of 32 steps gives its first half to bars 0 and 2 and its second half to bars 1
    // and 3.
    struct Bar {
        // The first step is counted from the start of the song, as Time expects, while the number
        // restarts with each part.
        std::size_t number, first;  // in its part, and its first step
        std::vector<Chord> chords;

        // The number of chords must not be zero and should divide 16. Three chords would give 5
        // steps each, and At would throw on step 15.
        std::size_t Share() const { return 16 / chords.size(); }
        // With two chords the steps 0 to 7 get the first and 8 to 15 the second.
        const Chord& At(std::size_t i) const { return chords.at(i / Share()); }
        // Its step `i` in a pattern that may be longer than a bar, or shorter.
        char Step(std::string_view steps, std::size_t i) const { return steps[(i + number * 16) % steps.size()]; }
    };

    // Checks the chords, then plays bar by bar the layers that the part names. Start is the part's
    // first step in the song.
    void PlayPart(const Part& part, std::size_t start) {
        const auto has = [&](char layer) { return part.layers.find(layer) != part.layers.npos; };
        const std::vector<std::string> bars = Words(part.chords);
        if (bars.size() != 4) throw std::runtime_error(std::string(track.name) + ": four bars, not " + part.chords);
        if (has('!')) mix.Hit(Drum::Crash, Time(start), 0.3f, 0.3f);
        for (std::size_t number = 0; number < 4; ++number) {
            Bar bar{number, start + number * 16, {}};
            for (const std::string& name : Words(bars[number], ',')) bar.chords.push_back(ReadChord(name));
            // The fill belongs to the last of the four bars and leads into the next part.
            const bool fill = has('f') && number == 3;
            for (const Beat& beat : track.beats)
                if (has(beat.layer)) PlayBeat(beat, bar, fill);
            if (fill) PlayFill(bar);
            if (has('p')) PlayPad(bar);
            if (has('c')) PlayChords(bar);
            if (has('a')) PlayBroken(bar);
            if (has('b')) PlayBass(bar);
        }
        // Called once for the part and not for each bar, because a melody note may be held over a
        // bar line. Both voices go into one call so that they share their timing.
        if (has('m') || has('n')) PlayMelody(part, start, has('m'), has('n'));
    }

    void PlayBeat(const Beat& beat, const Bar& bar, bool fill) {
        // In a bar with a fill the drums other than the kick stop after step 11, which leaves the
        // last four steps to PlayFill.
        for (std::size_t i = 0; i < (fill && beat.drum != Drum::Kick ? 12 : 16); ++i)
            if (const char c = bar.Step(beat.steps, i); c != '.')
                mix.Hit(beat.drum, Human(bar.first + i), Touch(beat.gain * (c == 'X' ? 1.25f : c == 'o' ? 0.5f : 1)), beat.side);
    }

    void PlayFill(const Bar& bar) {
        // Two snares and two low congas, growing from 0.25 to 0.37. They take their exact time and
        // not a human one, to keep the run tight.
        for (std::size_t i : {12, 13, 14, 15})
            mix.Hit(i < 14 ? Drum::Snare : Drum::LowConga, Time(bar.first + i), 0.25f + 0.04f * static_cast<float>(i - 12));
    }

    void PlayPad(const Bar& bar) {
        // A chord sounds for its whole share of the bar, so the second of two starts at step 8 and
        // lasts 8 steps. Its notes alternate between left and right to make the pad wide.
        for (std::size_t i = 0; i < bar.chords.size(); ++i)
            for (std::size_t n = 0; n < bar.chords[i].notes.size(); ++n)
                mix.Play(Instrument::Pad, {.start = Time(bar.first + i * bar.Share()),
                                           .length = static_cast<double>(bar.Share()) * step,
                                           .pitch = Pitch(bar.chords[i], bar.chords[i].notes[n]),
                                           .gain = 0.17f,
                                           .side = n % 2 ? 0.6f : -0.6f});
    }

    void PlayChords(const Bar& bar) {
        // A pattern of 16 starts at 0 in each bar, one of 32 alternately at 0 and 16. The length
        // has to be a multiple of 16, since sixteen characters are read below.
        const std::string_view steps = track.chordSteps.substr(bar.number * 16 % track.chordSteps.size(), 16);
        for (std::size_t i = 0; i < 16; ++i) {
            if (steps[i] != 'x') continue;
            // Drawn once for the chord. A draw for each note would blur the even roll, which
            // spreads four notes over 0.024 seconds.
            const double begin = Human(bar.first + i);
            // The chord at the moment of the strike. It stays for as long as the strike is held,
            // even past a change within the bar.
            const Chord& chord = bar.At(i);
            for (std::size_t n = 0; n < chord.notes.size(); ++n)  // a hand rolls over the notes a little
                mix.Play(track.chords, {.start = begin + 0.008 * static_cast<double>(n),
                                        .length = static_cast<double>(Held(steps, i)) * step * 0.95,
                                        .pitch = Pitch(chord, chord.notes[n]),
                                        .gain = Touch(0.14f),
                                        .side = -0.45f});
        }
    }

    void PlayBroken(const Bar& bar) {
        for (std::size_t i = 0; i < 16; ++i) {
            const char c = bar.Step(track.brokenSteps, i);
            if (c < '0' || c > '9') continue;
            std::vector<double> notes;
            for (int note : bar.At(i).notes) notes.push_back(Pitch(bar.At(i), note));
            // Pitch folds the notes out of order, so they are sorted for the digits to count
            // upwards.
            std::sort(notes.begin(), notes.end());
            const auto n = static_cast<std::size_t>(c - '0');
            // A D chord sorts to 57, 62, 66. Digit 4 is then the second note an octave up, 62 + 12
            // = 74. At 1.8 steps long, a note still sounds when the next step begins.
            mix.Play(track.broken, {.start = Human(bar.first + i),
                                    .length = step * 1.8,
                                    .pitch = notes[n % notes.size()] + 12 * static_cast<double>(n / notes.size()),
                                    .gain = Touch(0.16f),
                                    .side = 0.5f});
        }
    }

    void PlayBass(const Bar& bar) {
        for (std::size_t i = 0; i < 16; ++i) {
            const char c = track.bassSteps[i];
            if (c == '.' || c == '-') continue;
            const Chord& chord = bar.At(i);
            // The third comes from the chord, so it is 3 semitones in minor and 4 in major. The
            // fifth and octave are fixed, and any other character means the root.
            const int above = c == '3' ? chord.notes[1] : c == '5' ? 7 : c == '8' ? 12 : 0;
            // The root lies between 31 and 42, so even with the octave added the bass stays below
            // 55, where the chords begin.
            mix.Play(Instrument::Bass, {.start = Human(bar.first + i),
                                        .length = static_cast<double>(Held(track.bassSteps, i)) * step * 0.9,
                                        .pitch = static_cast<double>(Near(chord.root, 31) + above),
                                        .gain = Touch(0.34f)});
        }
    }

    // A word lasts two steps, so 32 words fill the 64 steps of a part. First and second say which
    // of the two voices play.
    void PlayMelody(const Part& part, std::size_t start, bool first, bool second) {
        const std::vector<std::string> notes = Words(part.melody);
        if (notes.size() != 32)
            throw std::runtime_error(std::string(track.name) + ": 32 steps, not " + std::to_string(notes.size()) + " in " + part.melody);
        for (std::size_t i = 0; i < notes.size(); ++i) {
            // A dash was already counted by the note before it, and a dot is silence.
            if (notes[i] == "." || notes[i] == "-") continue;
            std::size_t end = i + 1;
            while (end < notes.size() && notes[end] == "-") ++end;
            // The steps i * 2 are even, so swing doesn't delay the melody. The octave is the last
            // character, one digit: A4 is 9 + 12 * 5 = 69 and C#5 is 1 + 12 * 6 = 73. The factor
            // 0.92 leaves a small gap before the next note.
            const Note note{.start = Human(start + i * 2),
                            .length = static_cast<double>(end - i) * 2 * step * 0.92,
                            .pitch = static_cast<double>(NoteAt(notes[i]) + 12 * (notes[i].back() - '0' + 1)),
                            .gain = Touch(0.42f),
                            .side = 0.08f};
            if (first) mix.Play(track.melody, note);
            // Built from the finished note, so it keeps the same start and length and draws no new
            // chance. It sounds at half the gain, an octave up and to the left.
            if (second)
                mix.Play(track.second,
                         {.start = note.start, .length = note.length, .pitch = note.pitch + 12, .gain = note.gain * 0.5f, .side = -0.3f});
        }
    }

    const Track& track;
    // Seconds for one sixteenth. It has to stay declared above the mix, because members are
    // initialised in this order.
    double step;
    Mix mix;
    // A fixed seed, so a new Player starts with the same small deviations.
    Chance chance{7};
};

// The songs as data. To add one, give the bass pattern 16 characters, the chord pattern 16 or 32,
// and the parts four bars each, with 32 melody words where m or n is set.
const std::vector<Track>& Tracks() {
    // Static, because Music keeps references to single tracks in the functions it returns, and
    // those run after this call.
    static const std::vector<Track> tracks{
        {.name = "Golden_Hour",
         .tempo = 92,
         .swing = 0.22,
         .pump = 0.35f,
         .room = 0.22f,
         .bright = 1.3f,
         .chords = Instrument::Keys,
         .chordSteps = "x-----x---x-----x-----x-----x---",
         .broken = Instrument::Bell,
         .brokenSteps = "0...2...3...1...",
         .bassSteps = "1-----1-..5-8-..",
         .melody = Instrument::Flute,
         .second = Instrument::Bell,
         .beats = {{'k', Drum::Kick, "x......x..x.....", 0.75f},
                   {'k', Drum::Snare, "....x.......x..o", 0.42f},
                   {'h', Drum::Hat, "x.o.x.o.x.o.x.oo", 0.2f, 0.3f},
                   {'s', Drum::Shaker, "o.x.o.x.o.x.o.x.", 0.2f, -0.4f}},
         .parts = {{"pcs", "Fmaj7 Em7,A7 Dm7 Cm7,F7", ""},
                   {"cbkhm", "Fmaj7 Em7,A7 Dm7 Cm7,F7", "A4 - C5 - E5 - D5 C5 D5 - B4 - C#5 - - . F5 - E5 D5 - A4 - - Bb4 - C5 - A4 - - ."},
                   {"cbkhsmf", "Fmaj7 Em7,A7 Dm7 Cm7,F7",
                    "C5 - E5 - G5 - E5 C5 D5 - - B4 C#5 - E5 - F5 - D5 - A4 - C5 - Bb4 - G4 - A4 - - ."},
                   {"pcbkhsm!", "Bbmaj7 Am7 Gm7 C9", "D5 - F5 - A5 - G5 F5 E5 - - C5 - - . . D5 - F5 - G5 - F5 D5 E5 - - D5 C5 - - ."},
                   {"pacs", "Bbmaj7 Am7 Gm7 C9", ""},
                   {"cbkhsmn!", "Fmaj7 Em7,A7 Dm7 Cm7,F7",
                    "A4 - C5 - E5 - D5 C5 D5 - B4 - C#5 - - . F5 - E5 D5 - A4 - - Bb4 - C5 - A4 - - ."},
                   {"pcbkhsamf", "Bbmaj7 Am7 Gm7 C9", "D5 - F5 - A5 - G5 F5 E5 - - C5 - - . . D5 - F5 - G5 - F5 D5 E5 - - D5 C5 - - ."}}},
        {.name = "Floodlights",
         .tempo = 114,
         .swing = 0.08,
         .pump = 0.45f,
         .room = 0.14f,
         .bright = 0.4f,
         .chords = Instrument::Guitar,
         .chordSteps = "..x.x..x..x.x.x.",
         .broken = Instrument::Keys,
         .brokenSteps = "..2...3...2.4...",
         .bassSteps = "1.8.1.81..8.5.81",
         .melody = Instrument::Lead,
         .second = Instrument::Bell,
         .beats = {{'k', Drum::Kick, "x...x...x...x...", 0.75f},
                   {'s', Drum::Clap, "....x.......x...", 0.42f},
                   {'h', Drum::OpenHat, "..x...x...x...x.", 0.18f, 0.25f},
                   {'h', Drum::Hat, "x..ox..ox..ox..o", 0.15f, -0.25f},
                   {'g', Drum::Conga, "...x..x....x..x.", 0.2f, 0.5f}},
         .parts = {{"ckh", "Am7 D9 Fmaj7 E7", ""},
                   {"cbkshm!", "Am7 D9 Fmaj7 E7", "A4 . C5 D5 . E5 - . D5 . C5 . A4 - F#4 . A4 . C5 D5 . E5 - G5 E5 - D5 . B4 - - ."},
                   {"cbkshgmf", "Am7 D9 Fmaj7 E7", "E5 . E5 G5 . A5 - . F#5 . E5 . D5 - C5 . C5 . D5 E5 . G5 - E5 D5 - B4 . G#4 - - ."},
                   {"pcbkshgm!", "Fmaj7 G Em7 Am7", "C5 - - E5 - - F5 - D5 - - G5 - - - . B4 - - D5 - - E5 - C5 - - A4 - - - ."},
                   {"pcbkshgmf", "Fmaj7 G Em7 E7", "A5 - - G5 - - F5 - G5 - - D5 - - - . E5 - - D5 - - B4 - E5 - D5 - B4 - G#4 ."},
                   {"pagb", "Am7 D9 Fmaj7 E7", ""},
                   {"cbkshgmn!", "Am7 D9 Fmaj7 E7", "A4 . C5 D5 . E5 - . D5 . C5 . A4 - F#4 . A4 . C5 D5 . E5 - G5 E5 - D5 . B4 - - ."},
                   {"pcbkshgmn", "Fmaj7 G Em7 E7", "C5 - - E5 - - F5 - D5 - - G5 - - - . B4 - - D5 - - E5 - E5 - D5 - B4 - G#4 ."}}},
        {.name = "Beach_Pitch",
         .tempo = 100,
         .swing = 0.1,
         .pump = 0,
         .room = 0.24f,
         .bright = 0.4f,
         .chords = Instrument::Guitar,
         .chordSteps = "x--x--x---x--x--..x--x----x-x---",
         .broken = Instrument::Mallet,
         .brokenSteps = "0.2.3.2.4.2.3.2.",
         .bassSteps = "1-----5-1-----5-",
         .melody = Instrument::Flute,
         .second = Instrument::Mallet,
         .beats = {{'s', Drum::Shaker, "X.oxX.oxX.oxX.ox", 0.2f, 0.4f},
                   {'k', Drum::Surdo, "o.......X.......", 0.5f},
                   {'k', Drum::Kick, "x.....x.x.....x.", 0.35f},
                   {'r', Drum::Rim, "x..x..x...x..x..", 0.24f, -0.35f},
                   {'g', Drum::Conga, "..x...xx..x...x.", 0.24f, 0.5f},
                   {'g', Drum::LowConga, "....x.......x..x", 0.26f, 0.35f}},
         .parts = {{"cs", "Dm9 G13 Cmaj9 A7", ""},
                   {"cbksrm", "Dm9 G13 Cmaj9 A7", "F4 - A4 - E5 - - D5 B4 - - A4 B4 - - . G4 - B4 - D5 - - C5 C#5 - - B4 A4 - - ."},
                   {"cbksrgm", "Dm9 G13 Cmaj9 A7", "F5 - E5 D5 - A4 - - E5 - D5 B4 - G4 - - D5 - C5 B4 - G4 - E4 G4 - - A4 C#5 - E5 -"},
                   {"pcbksrgm", "Fmaj7 Fm6 Em7 A7", "A4 - C5 - E5 - C5 - Ab4 - C5 - D5 - C5 - G4 - B4 - D5 - B4 - A4 - - - C#5 - - ."},
                   {"cabsg", "Dm9 G13 Cmaj9 A7", ""},
                   {"cbksrgmn", "Dm9 G13 Cmaj9 A7", "F4 - A4 - E5 - - D5 B4 - - A4 B4 - - . G4 - B4 - D5 - - C5 C#5 - - B4 A4 - - ."},
                   {"pcbksrgm", "Fmaj7 Fm6 Em7 G13", "A4 - C5 - E5 - C5 - Ab4 - C5 - D5 - C5 - G4 - B4 - D5 - B4 - E5 - D5 - B4 - - ."}}},
        {.name = "Away_Day",
         .tempo = 118,
         .swing = 0,
         .pump = 0.3f,
         .room = 0.22f,
         .bright = 0.4f,
         .chords = Instrument::Guitar,
         .chordSteps = "x---x-x---x-x-x-",
         .broken = Instrument::Guitar,
         .brokenSteps = "0.2.3.2.4.3.2.3.",
         .bassSteps = "1-1-1-1-1-1-1-5-",
         .melody = Instrument::Lead,
         .second = Instrument::Bell,
         .beats = {{'k', Drum::Kick, "x.....x.x.....x.", 0.7f},
                   {'k', Drum::Snare, "....x.......x...", 0.45f},
                   {'h', Drum::Hat, "x.x.x.x.x.x.x.x.", 0.18f, 0.3f},
                   {'s', Drum::Shaker, "x.xxx.xxx.xxx.xx", 0.14f, -0.4f},
                   {'t', Drum::Stomp, "x...............", 0.4f}},
         .parts = {{"at", "D A Bm7 G", ""},
                   {"abkm", "D A Bm7 G", "F#5 - - E5 D5 - A4 - C#5 - - D5 E5 - - . D5 - - C#5 B4 - F#4 - G4 - A4 - B4 - D5 -"},
                   {"acbkhmf", "D A Bm7 G", "F#5 - A5 - F#5 - E5 D5 E5 - - - C#5 - A4 - D5 - F#5 - D5 - C#5 B4 B4 - - - A4 - - ."},
                   {"pcbkhsm!", "G A F#m7 Bm7", "B4 - D5 - G5 - F#5 - E5 - - C#5 - - A4 - A4 - C#5 - F#5 - E5 - D5 - - - B4 - - ."},
                   {"pcbkhsmf", "G A D D", "B4 - D5 - G5 - F#5 - E5 - - C#5 - - E5 - F#5 - - - - - E5 - D5 - - - - - - ."},
                   {"apt", "Bm7 G D A", ""},
                   {"acbkhsmn!", "D A Bm7 G", "F#5 - - E5 D5 - A4 - C#5 - - D5 E5 - - . D5 - - C#5 B4 - F#4 - G4 - A4 - B4 - D5 -"},
                   {"pacbkhsmn", "G A D D", "B4 - D5 - G5 - F#5 - E5 - - C#5 - - E5 - F#5 - - - - - E5 - D5 - - - - - - ."}}},
        {.name = "Night_Bus",
         .tempo = 88,
         .swing = 0,
         .pump = 0.55f,
         .room = 0.34f,
         .bright = 1.3f,
         .chords = Instrument::Keys,
         .chordSteps = "x---------x-----",
         .broken = Instrument::Mallet,
         .brokenSteps = "0.1.2.3.4.3.2.1.",
         .bassSteps = "1-.1..1-1-.1..5-",
         .melody = Instrument::Lead,
         .second = Instrument::Flute,
         .beats = {{'k', Drum::Kick, "x.......x.x.....", 0.75f},
                   {'k', Drum::Clap, "....x.......x...", 0.36f},
                   {'h', Drum::Hat, "..x...x...x...xo", 0.2f, 0.3f},
                   {'s', Drum::Shaker, "oxoxoxoxoxoxoxox", 0.13f, -0.5f}},
         .parts = {{"pa", "Cmaj7 D Em7 Bm7", ""},
                   {"pabkm", "Cmaj7 D Em7 Bm7", "E5 - - - G5 - F#5 - D5 - - - - - A4 - B4 - - - D5 - E5 - D5 - - - B4 - - -"},
                   {"pabkhm", "Cmaj7 D Em7 Bm7", "G5 - - - B5 - A5 - F#5 - - - - - E5 D5 E5 - - - G5 - - - F#5 - - - D5 - - -"},
                   {"pcbkhsm!", "Am7 Em7 Cmaj7 D", "C5 - E5 - G5 - - - B4 - - - G4 - - - E5 - G5 - B5 - - - A5 - - F#5 - - - ."},
                   {"pcas", "Am7 Em7 Cmaj7 D", ""},
                   {"pabkhsmn!", "Cmaj7 D Em7 Bm7", "E5 - - - G5 - F#5 - D5 - - - - - A4 - B4 - - - D5 - E5 - D5 - - - B4 - - -"}}},
        {.name = "Cup_Fever",
         .tempo = 126,
         .swing = 0,
         .pump = 0.3f,
         .room = 0.2f,
         .bright = 1.2f,
         .chords = Instrument::Brass,
         .chordSteps = "x--x--x-........x--x--x---x-x---",
         .broken = Instrument::Keys,
         .brokenSteps = "0.2.3.2.0.2.3.2.",
         .bassSteps = "1-1-1-1-1-1-5-8-",
         .melody = Instrument::Brass,
         .second = Instrument::Bell,
         .beats = {{'k', Drum::Kick, "x...x...x...x...", 0.75f},
                   {'k', Drum::Clap, "....x.......x...", 0.45f},
                   {'h', Drum::OpenHat, "..x...x...x...x.", 0.16f, 0.3f},
                   {'t', Drum::Stomp, "x...x...x.x.x...", 0.42f},
                   {'t', Drum::Clap, "......x.......x.", 0.3f, -0.4f},
                   {'g', Drum::LowConga, "x..x..x.x..x..xx", 0.22f, 0.5f}},
         .parts = {{"tp", "G D Em C", ""},
                   {"bktm", "G D Em C", "B4 - B4 C5 D5 - B4 - A4 - A4 B4 A4 - F#4 - G4 - G4 A4 B4 - G4 - E4 - G4 - C5 - B4 A4"},
                   {"pbkhgmf", "G D Em C", "B4 - B4 C5 D5 - G5 - F#5 - E5 - D5 - A4 - B4 - B4 C5 B4 - G4 - G4 - A4 - G4 - - ."},
                   {"cpbkhgn!", "C D Bm Em", "E5 - - D5 C5 - G4 - F#5 - - E5 D5 - A4 - D5 - - B4 F#4 - - - E5 - D5 - B4 - - ."},
                   {"cpbkhgnf", "C D G G", "E5 - - D5 C5 - G4 - F#5 - - E5 D5 - F#5 - G5 - - - - - D5 - B4 - - - - - - ."},
                   {"tap", "Em C G D", ""},
                   {"pbkhgtmn!", "G D Em C", "B4 - B4 C5 D5 - B4 - A4 - A4 B4 A4 - F#4 - G4 - G4 A4 B4 - G4 - E4 - G4 - C5 - B4 A4"},
                   {"cpbkhgtmn", "C D G G", "E5 - - D5 C5 - G4 - F#5 - - E5 D5 - F#5 - G5 - - - - - D5 - G4 - - - - - - ."}}},
        {.name = "Quick_Thinking",
         .tempo = 132,
         .swing = 0.12,
         .pump = 0,
         .room = 0.18f,
         .bright = 0.4f,
         .chords = Instrument::Guitar,
         .chordSteps = "....x.......x...",
         .broken = Instrument::Mallet,
         .brokenSteps = "0...2...4...2...",
         .bassSteps = "1-......5-......",
         .melody = Instrument::Mallet,
         .second = Instrument::Bell,
         .beats = {{'t', Drum::Block, "x...o...x...o...", 0.2f, 0.4f},
                   {'k', Drum::Kick, "x.......x.......", 0.5f},
                   {'k', Drum::Rim, "....x.......x.x.", 0.24f, -0.3f},
                   {'s', Drum::Shaker, "..x...x...x...x.", 0.2f, 0.4f}},
         .parts = {{"ta", "C6 A7 Dm7 G7", ""},
                   {"tcbm", "C6 A7 Dm7 G7", "E5 . G5 . C6 . G5 . E5 . C#5 . A4 . . . F5 . A5 . D6 . A5 . B4 . D5 . G5 . . ."},
                   {"tcbksm", "C6 A7 Dm7 G7", "G5 G5 . E5 G5 . C6 . A5 . G5 . E5 . C#5 . D5 D5 . F5 A5 . D6 . B5 . A5 . G5 . . ."},
                   {"tcbksma", "Fmaj7 Fm6 C6 A7", "A5 . C6 . A5 . F5 . Ab5 . C6 . Ab5 . F5 . G5 . E5 . C5 . E5 . G5 . E5 . C#5 . A4 ."},
                   {"tcbksa", "Dm7 G7 C6 G7", ""},
                   {"tcbksmn", "C6 A7 Dm7 G7", "E5 . G5 . C6 . G5 . E5 . C#5 . A4 . . . F5 . A5 . D6 . A5 . B4 . D5 . G5 . . ."},
                   {"tcbksmna", "Fmaj7 Fm6 C6 G7", "A5 . C6 . A5 . F5 . Ab5 . C6 . Ab5 . F5 . G5 . E5 . C5 . E5 . D5 . B4 . G4 . . ."}}},
    };
    return tracks;
}

// A full ground during play: the crowd swells and rests, sings, stamps and claps.
Mix Ground(std::uint32_t seed, double tempo, const std::vector<std::string>& songs, std::string_view stamps, std::string_view claps) {
    // At tempo 96 a step is 0.15625 seconds and a bar 2.5. The length is fixed, so the tempo
    // decides how many bars fit.
    const double step = 15 / tempo, bar = 16 * step, length = 64;
    Mix mix(length, seed);
    mix.room = 0.4f;
    Chance chance(seed);
    // Three bands of steady noise, left, right and middle, make the bed. From and to are equal so
    // that they don't slide, and their different flutter keeps them from moving as one.
    mix.Blow(
        {.length = length, .from = 420, .to = 420, .width = 1.1, .gain = 0.17f, .side = -0.4f, .rise = 1.5, .fall = 2, .flutter = 0.5});
    mix.Blow({.length = length, .from = 760, .to = 760, .width = 1.1, .gain = 0.14f, .side = 0.4f, .rise = 1.5, .fall = 2, .flutter = 0.6});
    mix.Blow({.length = length, .from = 1700, .to = 1700, .width = 1.2, .gain = 0.05f, .rise = 1.5, .fall = 2, .flutter = 0.7});
    // The swells come 5 to 13 seconds apart. None starts in the last 8 seconds, so with a length
    // of 4.5 they are over well before the end.
    for (double at = 5; at < length - 8; at += 9 + 4 * chance.Next()) mix.Crowd(at, 4.5, 0.16f, 0.4);
    // Maps Next, from -1 to 1, onto the range given: a draw of 0 gives the middle, so any(46, 63)
    // is 54.5.
    const auto any = [&](double from, double to) { return from + (to - from) * (chance.Next() + 1) / 2; };
    // Starts stop a second before the end, and no voice lasts longer than 0.4, so none is cut off.
    // Pitches fall between the semitones, as speech does.
    for (int i = 0; i < 260; ++i)  // thousands who talk
        mix.Play(Instrument::Choir,
                 {.start = any(0, length - 1), .length = any(0.1, 0.4), .pitch = any(46, 63), .gain = 0.07f, .side = chance.Next()});
    for (int i = 0; i < 60; ++i) {  // and single ones who shout
        // Kept in a variable because the shout rises to 1.25 times the very pitch it began with.
        const double pitch = any(380, 800);
        mix.Blow({.start = any(0, length - 1),
                  .length = 0.5,
                  .from = pitch,
                  .to = pitch * 1.25,
                  .width = 0.25,
                  .gain = 0.08f,
                  .side = 0.9f * chance.Next(),
                  .rise = 0.1,
                  .fall = 0.3});
    }
    // Four seconds are kept free at the end. At tempo 96 this gives 60 / 2.5 = 24 bars, and the
    // loop leaves out bar 0 so that the noise can rise first.
    const auto bars = static_cast<int>((length - 4) / bar);
    for (int i = 1; i < bars; ++i) {
        const double begin = i * bar;
        // Counts in groups of four bars and rests in the third of each three: bars 8 to 11, then
        // 20 to 23.
        if (i / 4 % 3 != 2)  // they rest now and then
            for (std::size_t k = 0; k < 16; ++k) {
                if (stamps[k] == 'x') mix.Hit(Drum::Stomp, begin + static_cast<double>(k) * step, 0.3f, -0.2f);
                // Four claps for one written, scattered 0.002 to 0.038 seconds after the beat and
                // across the sides, so that they sound like many hands.
                if (claps[k] == 'x')
                    for (int hands = 0; hands < 4; ++hands)
                        mix.Hit(Drum::Clap, begin + static_cast<double>(k) * step + 0.02 + 0.018 * chance.Next(), 0.09f,
                                0.8f * chance.Next());
            }
        // Songs take the second half of each eight bars: the first is sung in bars 4 to 7, the
        // second in 12 to 15, the third in 20 to 23. Later bars have no singing once the songs run
        // out.
        if (i % 8 < 4 || i / 8 >= static_cast<int>(songs.size())) continue;
        const std::vector<std::string> notes = Words(songs[i / 8]);
        for (std::size_t k = 0; k < 8; ++k) {
            // The place of this bar's word within the whole song. Bar 5 is the song's second bar
            // and reads words 8 to 15.
            const std::size_t at = static_cast<std::size_t>(i % 4) * 8 + k;
            // The first access is checked, so a song with too few words throws here before the
            // unchecked ones are reached.
            if (notes.at(at) == "." || notes[at] == "-") continue;
            std::size_t end = at + 1;
            while (end < notes.size() && notes[end] == "-") ++end;
            // Sung in two octaves, the lower one louder and to the left: G4 gives 55 at 0.5 and 67
            // at 0.32.
            for (int octave : {-12, 0})
                mix.Play(Instrument::Choir, {.start = begin + static_cast<double>(k) * 2 * step,
                                             .length = static_cast<double>(end - at) * 2 * step * 0.85,
                                             .pitch = static_cast<double>(NoteAt(notes[at]) + 12 * (notes[at].back() - '0' + 1) + octave),
                                             .gain = octave ? 0.5f : 0.32f,
                                             .side = octave ? -0.3f : 0.4f});
        }
    }
    mix.Finish(-19);
    return mix;
}

}  // namespace

// Lists the songs in the order of Tracks and then the two grounds. Rendering waits until a work's
// function is called.
std::vector<Work> Music() {
    std::vector<Work> works;
    // The captured reference points into the static vector and not at the loop variable, so it
    // stays valid after this function returns. A new Player is made for each call, as Play can be
    // used once.
    for (const Track& track : Tracks()) works.push_back({"music/" + std::string(track.name), [&track] { return Player(track).Play(); }});
    works.push_back({"music/Home_End", [] {
                         // The two last strings are stamps and claps, sixteen steps each and read
                         // without wrapping. Here the claps on step 8 answer the stamps on 0 and
                         // 4.
                         return Ground(11, 96,
                                       {"G4 - G4 A4 B4 - G4 - A4 - A4 B4 A4 - - . G4 - G4 A4 B4 - D5 - B4 - A4 - G4 - - .",
                                        "D5 - B4 - G4 - - - E5 - D5 - B4 - - - D5 - B4 - G4 - A4 - B4 - A4 - G4 - - .",
                                        "G4 - G4 A4 B4 - G4 - A4 - A4 B4 A4 - - . G4 - G4 A4 B4 - D5 - B4 - A4 - G4 - - ."},
                                       "x...x...........", "........x.......");
                     }});
    works.push_back({"music/Under_the_Lights", [] {
                         // Another seed scatters the voices differently. At this tempo a bar is
                         // about 2.14 seconds, so more bars fit into the same 64 seconds.
                         return Ground(23, 112,
                                       {"A4 - - C5 - - A4 - G4 - - A4 - - - . A4 - - C5 - - D5 - C5 - A4 - G4 - - .",
                                        "C5 - C5 - D5 - C5 - A4 - - - G4 - - - C5 - C5 - D5 - E5 - D5 - - - C5 - - .",
                                        "A4 - - C5 - - A4 - G4 - - A4 - - - . A4 - - C5 - - D5 - C5 - A4 - G4 - - ."},
                                       "x.....x.........", "....x...x.x.x...");
                     }});
    return works;
}
