// A small synthesiser: everything that sounds in the game is played by these instruments and written as WAV files.
#pragma once
#include <array>
#include <cstdint>
#include <string>
#include <vector>

inline constexpr int Rate = 32000;

// The same numbers on every machine.
class Chance {
public:
    explicit Chance(std::uint32_t seed) : state(seed * 2654435761u + 1) {}
    float Next() {  // -1 to 1
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return static_cast<float>(state) / 2147483648.0f - 1;
    }

private:
    std::uint32_t state;
};

enum class Instrument { Keys, Pad, Bass, Guitar, Mallet, Bell, Lead, Brass, Flute, Choir };
enum class Drum { Kick, Snare, Clap, Hat, OpenHat, Shaker, Rim, Conga, LowConga, Surdo, Crash, Block, Stomp };

struct Note {
    double start = 0, length = 0.5;  // seconds
    double pitch = 60;               // 60 is the middle C, 1 a semitone
    float gain = 0.5f, side = 0;     // -1 left, 1 right
};

class Mix {
public:
    Mix(double seconds, std::uint32_t seed);
    void Play(Instrument instrument, const Note& note);
    void Hit(Drum drum, double start, float gain, float side = 0);

    // Noise through a moving band: crowds, nets, swishes. Pitches in hertz, from the start to the end.
    struct Wind {
        double start = 0, length = 1, from = 800, to = 800, width = 1;
        float gain = 0.3f, side = 0;
        double rise = 0.1, fall = 0.3;
        double flutter = 0;  // how much the strength wanders, 0 to 1
    };
    void Blow(const Wind& wind);
    // A sine that slides from one pitch to another: thumps, chirps, whistles.
    struct Slide {
        double start = 0, length = 0.2, from = 400, to = 400;
        float gain = 0.4f, side = 0;
        double trill = 0;  // times a second that it flutters, as a referee's whistle does
        double fall = 6;   // how fast it dies away
    };
    void Glide(const Slide& slide);
    void Whistle(double start, double length, float gain);
    void Crowd(double start, double length, float gain, double excitement);

    // How much the soft instruments give way to each kick, 0 to 1; the seconds between echoes; how much room there is.
    float pump = 0;
    double echo = 0.3;
    float room = 0.2f;
    float bright = 0.3f;  // how far the treble is lifted

    // Adds the room, brings the whole to the given loudness (LUFS) without clipping, and fades what is left at the end.
    void Finish(double loudness);
    void Save(const std::string& file) const;
    double Loudness() const;
    double Peak() const;

private:
    struct Bus {
        std::vector<float> left, right;
        void Resize(std::size_t size) { left.resize(size), right.resize(size); }
    };
    template <class Wave>
    void Render(const Note& note, double release, float wet, float echoed, bool soft, Wave&& wave);
    void AddRoom();
    void AddEcho();

    Bus front, behind, toRoom, toEcho;  // behind: what gives way to the kick
    std::vector<float> duck;
    Chance chance;
};
