/*
 * Builds sounds sample by sample and writes them as a stereo WAV file. Play, Hit, Blow and Glide
 * each hand Render a small function that gives the next sample, and Render adds the result to a
 * dry bus and to the sends for room and echo. A kick also writes into duck how far the soft bus
 * has to give way. Finish then folds everything into front, which is the one bus that Loudness,
 * Peak and Save read, so it belongs after the last note and before Save. The voices draw from one
 * shared chance, so adding or reordering notes can change the noise in later ones.
 */
#include "Synth.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <numbers>
#include <stdexcept>

namespace {

constexpr float Tau = 2 * std::numbers::pi_v<float>;

// A sine by turns instead of radians, from a table.
float Sine(float turns) {
    // The 4097th value closes the circle, so that table[i + 1] exists for i = 4095.
    static const std::vector<float> table = [] {
        std::vector<float> values(4097);
        for (std::size_t i = 0; i < values.size(); ++i) values[i] = std::sin(static_cast<float>(i) * Tau / 4096);
        return values;
    }();
    // Whole turns drop out, so callers can let a phase grow without wrapping it: 1.25 and -0.75
    // both give 1024, the top of the wave.
    const float at = (turns - std::floor(turns)) * 4096;
    const auto i = static_cast<std::size_t>(at);
    return table[i] + (table[i + 1] - table[i]) * (at - static_cast<float>(i));
}

// Pitch 69 is 440 Hz and 12 more doubles it; 60 gives 440 * 2^(-0.75), about 261.6.
float Hertz(double pitch) { return static_cast<float>(440 * std::pow(2, (pitch - 69) / 12)); }

// A saw without the harsh overtones that a plain ramp has.
struct Saw {
    // In turns, from 0 to 1. A step is hertz / Rate, and it must stay below 1 because Next takes
    // off just one turn.
    float phase = 0;
    float Next(float step) {
        phase += step;
        if (phase >= 1) phase -= 1;
        float value = 2 * phase - 1;
        // Within one step on either side of the jump a curve is taken off, so the wave passes
        // through 0 instead of leaping from 1 to -1: at phase 0 the ramp gives -1, the correction
        // is -1, and the result is 0.
        if (phase < step) {
            const float t = phase / step;
            value -= t + t - t * t - 1;
        } else if (phase > 1 - step) {
            const float t = (phase - 1) / step;
            value -= t * t + t + t + 1;
        }
        return value;
    }
};

// Two-pole filter that stays stable while its pitch moves.
struct Filter {
    // The first four follow from Set; s1 and s2 are the memory of the filter, and Set leaves them
    // alone so that the pitch can move in mid-note without a click. Before the first Set, g is 0
    // and Low gives 0.
    float g = 0, k = 1, a1 = 0, a2 = 0, s1 = 0, s2 = 0, band = 0;
    void Set(float hertz, float resonance) {
        // The tangent runs off to infinity at half the sample rate, so the pitch is held to 14400
        // Hz at most. High notes in the voices below rely on this when they ask for a multiple of
        // their pitch.
        g = std::tan(Tau / 2 * std::clamp(hertz, 20.0f, Rate * 0.45f) / Rate);
        k = 1 / resonance;
        a1 = 1 / (1 + g * (g + k));
        a2 = g * a1;
    }
    // Moves the filter on by one sample and leaves the band in a field for Band and High, which
    // both call this. Use just one of the three per sample on the same filter, or its memory
    // advances twice.
    float Low(float in) {
        const float high = in - s2, v1 = a1 * s1 + a2 * high, v2 = s2 + g * v1;
        s1 = 2 * v1 - s1;
        s2 = 2 * v2 - s2;
        band = v1;
        return v2;
    }
    // Times k, a tone right at the set pitch keeps its level whatever the resonance is.
    float Band(float in) { return Low(in), band * k; }
    float High(float in) {
        const float low = Low(in);
        return in - k * band - low;
    }
};

// Rises in a line, then falls towards its level.
float Envelope(float t, float attack, float decay, float sustain) {
    if (t < attack) return t / attack;
    // At t = attack this gives exactly 1, so it joins the rise without a step. With a decay of 0.3
    // and a level of 0.75, it has come down to about 0.84 after 0.3 s.
    return sustain + (1 - sustain) * std::exp(-(t - attack) / decay);
}

}  // namespace

// The length is fixed here: Render cuts off whatever would sound past the end. A duck of 1 means
// that nothing gives way.
Mix::Mix(double seconds, std::uint32_t seed) : chance(seed) {
    const auto size = static_cast<std::size_t>(seconds * Rate);
    for (Bus* bus : {&front, &behind, &toRoom, &toEcho}) bus->Resize(size);
    duck.assign(size, 1);
}

// Calls wave once per sample, in order, with the seconds since the note began. The waves depend on
// that, since they move their own phases, filters and delay lines on at each call and can't be
// asked for a moment out of turn.
template <class Wave>
void Mix::Render(const Note& note, double release, float wet, float echoed, bool soft, Wave&& wave) {
    const std::size_t first = static_cast<std::size_t>(std::max(0.0, note.start) * Rate);
    const auto held = static_cast<std::size_t>(note.length * Rate);
    // The tail lasts five times the release, when e^-5, less than 1%, is left. A note that starts
    // beyond the end gets last < first and plays nothing.
    const std::size_t last = std::min(front.left.size(), first + held + static_cast<std::size_t>(release * 5 * Rate));
    // The squares of both sides add up to the same power wherever the note sits; in the middle
    // each gets 0.707. A side outside -1 to 1 would give the root of a negative number.
    const float left = note.gain * std::sqrt(0.5f * (1 - note.side)), right = note.gain * std::sqrt(0.5f * (1 + note.side));
    // Per sample, so that the level falls to 1/e, about 0.37, after release seconds.
    const float fade = std::exp(-1 / static_cast<float>(release * Rate));
    Bus& bus = soft ? behind : front;
    float level = 1;
    for (std::size_t i = first; i < last; ++i) {
        if (i - first >= held) level *= fade;
        const float value = wave(static_cast<float>(i - first) / Rate) * level;
        bus.left[i] += value * left;
        bus.right[i] += value * right;
        // The sends are taken here, before Finish applies duck, so the room and echo of a soft
        // instrument don't give way to the kick.
        toRoom.left[i] += value * left * wet;
        toRoom.right[i] += value * right * wet;
        toEcho.left[i] += value * left * echoed;
        toEcho.right[i] += value * right * echoed;
    }
}

void Mix::Play(Instrument instrument, const Note& note) {
    const float hertz = Hertz(note.pitch), step = hertz / Rate;
    float phase = 0;
    switch (instrument) {
        case Instrument::Keys: {  // an electric piano: a soft fundamental and a short bright tine
            // A harder touch sounds brighter as well as louder, because bite sets how far the wave
            // bends its own phase below.
            const float bite = 0.5f + note.gain;
            Render(note, 0.12, 0.35f, 0.12f, true, [&](float t) {
                phase += step;
                const float body = Sine(phase + 0.16f * bite * std::exp(-t * 3) * Sine(phase));
                // The tine is seven times the pitch and fades with 14 against 1.1, so it colours
                // just the first moments.
                return 0.62f * std::exp(-t * 1.1f) * (body + 0.12f * std::exp(-t * 14) * Sine(phase * 7));
            });
            break;
        }
        case Instrument::Pad: {
            std::array<Saw, 4> saws;
            // Random phases from 0 to 1 keep the four saws from starting in step, which would
            // sound like one loud saw.
            for (Saw& saw : saws) saw.phase = 0.5f + 0.5f * chance.Next();
            Filter filter;
            filter.Set(std::min(2400.0f, hertz * 3.2f), 0.7f);
            // Slightly out of tune with each other, so they drift and beat: at 440 Hz they spread
            // from about 437.6 to 442.3 Hz.
            const std::array<float, 4> tune{0.9945f, 0.9982f, 1.0021f, 1.0052f};
            Render(note, 0.35, 0.6f, 0, true, [&](float t) {
                float sum = 0;
                for (std::size_t i = 0; i < saws.size(); ++i) sum += saws[i].Next(step * tune[i]);
                return 0.22f * filter.Low(sum) * std::min(1.0f, t / 0.35f);
            });
            break;
        }
        case Instrument::Bass: {
            Saw saw;
            Filter filter;
            int count = 0;
            Render(note, 0.03, 0.02f, 0, true, [&](float t) {
                // The tangent in Set is costly, so the filter moves once per 32 samples, or 1 ms.
                // The first call has count 0, which sets it before its first use. For 55 Hz it
                // opens at about 648 Hz and closes towards 263 Hz.
                if (count++ % 32 == 0) filter.Set(180 + hertz * (1.5f + 7 * std::exp(-t * 9)), 0.9f);
                phase += step;
                // The rise over 2.5 ms avoids a click at the start.
                return std::min(1.0f, t * 400) * (0.75f * Sine(phase) + 0.4f * filter.Low(saw.Next(step))) *
                       (0.55f + 0.45f * std::exp(-t * 4));
            });
            break;
        }
        case Instrument::Guitar: {  // a plucked string: noise that circles in a delay line and loses its edge
            // One trip round the loop has to last one period, and the averaging below already
            // delays by half a sample. At 440 Hz that leaves 72.23: 72 cells, and 0.23 for the
            // all-pass that tune controls. With whole cells alone, high notes would be audibly out
            // of tune.
            const float period = Rate / hertz - 0.5f;
            const auto size = static_cast<std::size_t>(period);
            const float part = period - static_cast<float>(size), tune = (1 - part) / (1 + part);
            std::vector<float> string(size);
            // Drawn aside near its end, with the scratch of the nail; without a resting part, which would never die away.
            float mean = 0, smooth = 0;
            for (std::size_t i = 0; i < size; ++i) {
                const float x = static_cast<float>(i) / static_cast<float>(size);
                // Half-way smoothing takes the sharpest hiss off the noise before it enters the
                // string.
                smooth += 0.5f * (chance.Next() - smooth);
                string[i] = (x < 0.12f ? x / 0.12f : (1 - x) / 0.88f) + 0.9f * smooth;
                mean += string[i] / static_cast<float>(size);
            }
            for (float& value : string) value -= mean;
            std::size_t at = 0;
            float before = 0, in = 0, out = 0;
            // What one trip leaves. High notes make more trips a second, so each costs less: at
            // 440 Hz about 0.9984 and at 110 Hz about 0.9949, which leaves roughly half after a
            // second in both cases. The averaging takes more from the overtones.
            const float keep = 1 - 1.1f / static_cast<float>(hertz * 1.4f + 60);
            Render(note, 0.06, 0.35f, 0.15f, false, [&](float) {
                const float now = string[at];
                const float damped = keep * 0.5f * (now + before);
                before = now;
                // On the right, out and in still hold the values of the previous sample, so in may
                // change only after this line.
                out = tune * (damped - out) + in;
                in = damped;
                string[at] = out;
                at = at + 1 == size ? 0 : at + 1;
                return 1.3f * now;
            });
            break;
        }
        case Instrument::Mallet:
            Render(note, 0.15, 0.3f, 0.1f, false, [&](float t) {
                phase += step;
                // The overtones aren't whole multiples of the pitch, as in a struck bar, and the
                // higher they are the sooner they die.
                return 1.1f * (std::exp(-t * 7) * Sine(phase) + 0.3f * std::exp(-t * 22) * Sine(phase * 3.93f) +
                               0.12f * std::exp(-t * 45) * Sine(phase * 9.2f));
            });
            break;
        case Instrument::Bell:
            Render(note, 0.5, 0.6f, 0.25f, false, [&](float t) {
                phase += step;
                // Bending the phase at 3.5 times the pitch gives overtones between the whole
                // multiples, which sounds like metal; the bend fades faster than the tone.
                return 0.72f * std::exp(-t * 2.6f) * Sine(phase + 0.24f * std::exp(-t * 4) * Sine(phase * 3.5f));
            });
            break;
        case Instrument::Lead: {
            Saw one, two;
            Filter filter;
            filter.Set(std::min(5200.0f, 900 + hertz * 2.2f), 0.8f);
            Render(note, 0.08, 0.35f, 0.3f, false, [&](float t) {
                // A vibrato of 5.3 Hz that takes a third of a second to reach its full 0.4%. It
                // changes the step and not the phase, so the wave stays unbroken.
                const float wobble = 1 + 0.004f * std::min(1.0f, t * 3) * Sine(t * 5.3f);
                phase += step * wobble;
                return std::min(1.0f, t / 0.012f) *
                       (0.45f * filter.Low(one.Next(step * wobble) + two.Next(step * wobble * 1.004f)) + 0.5f * Sine(phase)) *
                       (0.7f + 0.3f * std::exp(-t * 5));
            });
            break;
        }
        case Instrument::Brass: {
            std::array<Saw, 3> saws;
            Filter filter;
            int count = 0;
            const std::array<float, 3> tune{0.996f, 1, 1.0045f};
            Render(note, 0.07, 0.4f, 0.08f, false, [&](float t) {
                // The brightness follows the attack: for 220 Hz the filter goes from 570 up to
                // 1560 Hz in 0.05 s, then settles towards 1065 Hz.
                if (count++ % 32 == 0) filter.Set(350 + hertz * (1 + 4.5f * Envelope(t, 0.05f, 0.25f, 0.5f)), 0.9f);
                float sum = 0;
                for (std::size_t i = 0; i < saws.size(); ++i) sum += saws[i].Next(step * tune[i]);
                return 0.33f * filter.Low(sum) * Envelope(t, 0.03f, 0.3f, 0.75f);
            });
            break;
        }
        case Instrument::Flute: {
            Filter breath;
            // The breath is noise in a band an octave above the note. Its share starts at 0.25 and
            // sinks to 0.05, so the start of the note has a puff.
            breath.Set(hertz * 2, 3);
            Render(note, 0.07, 0.5f, 0.25f, false, [&](float t) {
                phase += step * (1 + 0.005f * std::min(1.0f, t * 2.5f) * Sine(t * 5));
                return std::min(1.0f, t / 0.05f) * (0.42f * Sine(phase) + 0.1f * Sine(phase * 2) + 0.05f * Sine(phase * 3) +
                                                    (0.05f + 0.2f * std::exp(-t * 25)) * breath.Band(chance.Next()));
            });
            break;
        }
        case Instrument::Choir: {  // a few people far away who sing "oh"
            std::array<Saw, 5> singers;
            std::array<float, 5> tune{}, late{};
            for (std::size_t i = 0; i < singers.size(); ++i) {
                // Each singer gets a phase, a pitch up to 1.2% off and a delay of 0 to 0.08 s, so
                // that five saws don't merge into one voice.
                singers[i].phase = 0.5f + 0.5f * chance.Next();
                tune[i] = 1 + 0.012f * chance.Next();
                late[i] = 0.04f + 0.04f * chance.Next();
            }
            // These bands stay put whatever the note is, as the resonances of a mouth do for one
            // vowel. Both hear the same sum, but each needs its own memory.
            Filter low, high;
            low.Set(480, 2.5f);
            high.Set(850, 3);
            Render(note, 0.16, 0.9f, 0, false, [&](float t) {
                float sum = 0;
                for (std::size_t i = 0; i < singers.size(); ++i)
                    sum += singers[i].Next(step * tune[i] * (1 + 0.006f * Sine(t * (4.4f + static_cast<float>(i) * 0.3f)))) *
                           std::clamp((t - late[i]) * 12, 0.0f, 1.0f);
                return 0.3f * (low.Band(sum) + 0.6f * high.Band(sum));
            });
            break;
        }
    }
}

void Mix::Hit(Drum drum, double start, float gain, float side) {
    // All drums share this: a short release, no echo, and the front bus, so that they don't give
    // way to the kick themselves.
    const auto strike = [&](double length, float wet, auto&& wave) {
        Render({.start = start, .length = length, .gain = gain, .side = side}, 0.01, wet, 0, false, wave);
    };
    Filter filter, second;
    float phase = 0, last = 0;
    // Moves the shared phase on by one sample and returns it, so call it once per sample. The
    // pitch falls from one value towards the other: the kick starts at 190 Hz and is near 100 Hz
    // after 1/32 s.
    const auto drop = [&](float t, float from, float to, float speed) { return phase += (to + (from - to) * std::exp(-t * speed)) / Rate; };
    switch (drum) {
        case Drum::Kick: {
            strike(0.35, 0.03f, [&](float t) {
                return 0.95f * std::exp(-t * 9) * Sine(drop(t, 190, 48, 32)) + 0.25f * std::exp(-t * 300) * chance.Next();
            });
            const auto first = static_cast<std::size_t>(start * Rate);
            // The soft bus drops to 0 at the kick and comes back over a third of a second, to
            // about 0.98 at its end. The minimum keeps the lower value where two kicks overlap.
            for (std::size_t i = first; i < std::min(duck.size(), first + Rate / 3); ++i)
                duck[i] = std::min(duck[i], 1 - std::exp(-static_cast<float>(i - first) / (Rate * 0.09f)));
            break;
        }
        case Drum::Snare:
            filter.Set(1500, 0.7f);
            strike(0.25, 0.3f, [&](float t) {
                return 0.55f * std::exp(-t * 17) * filter.High(chance.Next()) + 0.5f * std::exp(-t * 26) * Sine(drop(t, 260, 185, 40));
            });
            break;
        case Drum::Clap:
            filter.Set(1250, 1.6f);
            strike(0.3, 0.45f, [&](float t) {
                // The remainder restarts the burst at 0, 11 and 22 ms, like hands that don't quite
                // meet; a fourth at 30 ms dies away more slowly as the tail.
                const float burst = t < 0.03f ? std::exp(-std::fmod(t, 0.011f) * 260) : std::exp(-(t - 0.03f) * 20);
                return 2.2f * burst * filter.Band(chance.Next());
            });
            break;
        case Drum::Hat:
        case Drum::OpenHat: {
            filter.Set(8200, 0.8f);
            const float speed = drum == Drum::Hat ? 70 : 13;
            strike(drum == Drum::Hat ? 0.06 : 0.25, 0.05f,
                   [&](float t) { return 0.75f * std::exp(-t * speed) * filter.High(chance.Next()); });
            break;
        }
        case Drum::Shaker:
            filter.Set(6200, 1.2f);
            strike(0.1, 0.1f, [&](float t) { return 1.3f * std::min(1.0f, t / 0.02f) * std::exp(-t * 38) * filter.Band(chance.Next()); });
            break;
        case Drum::Rim:
            // Sine counts in turns, so t * 1720 is a tone of 1720 Hz.
            strike(0.08, 0.25f, [&](float t) { return 0.6f * std::exp(-t * 75) * (Sine(t * 1720) + 0.6f * Sine(t * 930)); });
            break;
        case Drum::Conga:
        case Drum::LowConga: {
            const float pitch = drum == Drum::Conga ? 330 : 215;
            strike(0.3, 0.25f, [&](float t) {
                return 0.75f * std::exp(-t * 14) * Sine(drop(t, pitch * 1.25f, pitch, 60)) + 0.12f * std::exp(-t * 120) * chance.Next();
            });
            break;
        }
        case Drum::Surdo:
            strike(0.6, 0.2f, [&](float t) { return std::exp(-t * 6) * Sine(drop(t, 105, 68, 25)); });
            break;
        case Drum::Crash:
            filter.Set(5200, 0.6f);
            strike(1.6, 0.3f, [&](float t) { return 0.4f * std::exp(-t * 2.6f) * filter.High(chance.Next()); });
            break;
        case Drum::Block:
            strike(0.1, 0.25f, [&](float t) { return 0.6f * std::exp(-t * 48) * (Sine(t * 1180) + 0.35f * Sine(t * 2410)); });
            break;
        case Drum::Stomp:  // many feet on a stand
            filter.Set(240, 0.8f);
            strike(0.5, 0.7f, [&](float t) {
                // Smoothed once here and again by the filter, the noise becomes a dull rumble
                // without hiss.
                last += 0.3f * (chance.Next() - last);
                return 1.1f * std::exp(-t * 10) * Sine(drop(t, 120, 55, 20)) + 2.2f * std::exp(-t * 13) * filter.Low(last);
            });
            break;
    }
}

void Mix::Blow(const Wind& wind) {
    Filter filter, again;
    int count = 0;
    float drift = 0, target = 0;
    const auto length = static_cast<float>(wind.length), rise = static_cast<float>(wind.rise), fall = static_cast<float>(wind.fall);
    Render({.start = wind.start, .length = wind.length, .gain = wind.gain, .side = wind.side}, 0.01, 0.35f, 0, false, [&](float t) {
        // The band moves once per 64 samples, or 2 ms, beginning with the first.
        if (count++ % 64 == 0) {
            // Moves by ratio, as the ear hears pitch: half-way from 400 to 1600 is 800. This needs
            // pitches above 0.
            const float pitch = static_cast<float>(wind.from * std::pow(wind.to / wind.from, t / length));
            filter.Set(pitch, static_cast<float>(1 / wind.width));
            again.Set(pitch, static_cast<float>(1 / wind.width));
            // count has already gone up, so the test is for 1 and is met at the first sample and
            // then once per 4096, or 0.128 s. That works because 4096 is a multiple of 64; drift
            // then creeps towards the new target.
            if (count % 4096 == 1) target = chance.Next();
            drift += 0.02f * (target - drift);
        }
        // Whichever is lowest wins, so a short wind can start to fall before it is fully up. Past
        // its length the strength is 0, and the tail that Render adds stays silent.
        const float strength = std::min({1.0f, t / rise, std::max(0.0f, (length - t) / fall)});
        return 2.5f * strength * (1 + static_cast<float>(wind.flutter) * drift) * again.Band(filter.Band(chance.Next()));
    });
}

void Mix::Glide(const Slide& slide) {
    float phase = 0;
    const auto length = static_cast<float>(slide.length), trill = static_cast<float>(slide.trill);
    Render({.start = slide.start, .length = slide.length, .gain = slide.gain, .side = slide.side}, 0.01, 0.25f, 0, false, [&](float t) {
        // The pitch stays at its goal during the tail that Render adds.
        const float bend = static_cast<float>(slide.from * std::pow(slide.to / slide.from, std::min(1.0f, t / length)));
        phase += bend / Rate;
        // Swings the strength between 0.3 and 1.
        const float flutter = trill > 0 ? 0.65f + 0.35f * Sine(t * trill) : 1;
        return std::min(1.0f, t / 0.004f) * std::exp(-t * static_cast<float>(slide.fall)) * flutter * Sine(phase);
    });
}

void Mix::Whistle(double start, double length, float gain) {
    Filter breath;
    breath.Set(2900, 5);
    float one = 0, two = 0;
    Render({.start = start, .length = length, .gain = gain}, 0.02, 0.5f, 0.1f, false, [&](float t) {
        // The pea shakes pitch and strength together, 38 times a second, and the pitch starts 5%
        // low. The two tones are 230 Hz apart, which gives the rough beat.
        const float pea = Sine(t * 38), bend = 1 - 0.05f * std::exp(-t * 60);
        one += 2780 * bend * (1 + 0.012f * pea) / Rate;
        two += 3010 * bend * (1 + 0.012f * pea) / Rate;
        return std::min(1.0f, t / 0.015f) * (0.75f + 0.25f * pea) *
               (0.4f * Sine(one) + 0.3f * Sine(two) + 0.25f * breath.Band(chance.Next()));
    });
}

void Mix::Crowd(double start, double length, float gain, double excitement) {
    for (int i = 0; i < 6; ++i) {
        // Six winds, each 1.55 times higher than the last: 330, 512, 793, 1229, 1905 and 2952 Hz
        // without excitement. Full excitement lifts them by a quarter and makes them swell three
        // times as fast.
        const double pitch = 330 * std::pow(1.55, i) * (1 + 0.25 * excitement);
        Blow({.start = start,
              .length = length,
              .from = pitch,
              .to = pitch * (1 + 0.1 * excitement),
              .width = 0.9,
              .gain = gain * (i < 3 ? 0.8f : 0.35f),
              .side = i % 2 ? 0.5f : -0.5f,
              .rise = 0.25 * length / (1 + 2 * excitement),
              .fall = 0.45 * length,
              .flutter = 0.8});
    }
}

void Mix::AddEcho() {
    const auto delay = static_cast<std::size_t>(echo * Rate);
    float smoothLeft = 0, smoothRight = 0;
    // Runs forwards, since each step reads what an earlier one has put back into toEcho. A sound
    // thus returns on the other side, then on its own at 0.42 of that, and so on, duller each time
    // through the smoothing.
    for (std::size_t i = delay; i < front.left.size(); ++i) {  // the sides take turns
        smoothLeft += 0.45f * (toEcho.right[i - delay] - smoothLeft);
        smoothRight += 0.45f * (toEcho.left[i - delay] - smoothRight);
        toEcho.left[i] += 0.42f * smoothLeft;
        toEcho.right[i] += 0.42f * smoothRight;
        front.left[i] += smoothLeft;
        front.right[i] += smoothRight;
        // The echoes go into the room too, so this has to run before AddRoom.
        toRoom.left[i] += 0.3f * smoothLeft;
        toRoom.right[i] += 0.3f * smoothRight;
    }
}

void Mix::AddRoom() {
    constexpr std::array<std::size_t, 6> combs{1117, 1187, 1277, 1361, 1423, 1493};
    constexpr std::array<std::size_t, 2> passes{403, 131};
    // Six loops side by side make the long tail, then two all-passes in a row blur it. The right
    // side has 23 more cells in each line, so the two tails differ and the room sounds wide.
    const auto side = [&](const std::vector<float>& in, std::vector<float>& out, std::size_t spread) {
        struct Line {
            std::vector<float> delay;
            std::size_t at = 0;
            float smooth = 0;
        };
        std::vector<Line> lines, diffusers;
        for (std::size_t size : combs) lines.push_back({std::vector<float>(size * 6 / 5 + spread)});
        for (std::size_t size : passes) diffusers.push_back({std::vector<float>(size + spread)});
        for (std::size_t i = 0; i < in.size(); ++i) {
            float sum = 0;
            for (Line& line : lines) {
                // The cell holds what was written one full round ago, so it has to be read before
                // it is overwritten.
                float& cell = line.delay[line.at];
                sum += cell;
                line.smooth += 0.65f * (cell - line.smooth);
                // The feedback must stay below 1 or the tail would grow. The smoothing before it
                // makes the treble die first, as in a real room.
                cell = in[i] + 0.84f * line.smooth;
                if (++line.at == line.delay.size()) line.at = 0;
            }
            for (Line& line : diffusers) {
                float& cell = line.delay[line.at];
                const float held = cell;
                // An all-pass: it smears the sound in time but leaves the strength of each pitch
                // as it was.
                cell = sum + 0.5f * held;
                sum = held - 0.5f * cell;
                if (++line.at == line.delay.size()) line.at = 0;
            }
            out[i] += room * 0.3f * sum;
        }
    };
    side(toRoom.left, front.left, 0);
    side(toRoom.right, front.right, 23);
}

double Mix::Loudness() const {
    // Weighted as ears do, in steps of 0.1 s over 0.4 s; what is far quieter than the rest doesn't count.
    std::vector<double> power(front.left.size() / (Rate / 10) + 1);
    for (const auto* side : {&front.left, &front.right}) {
        Filter floor, bright;
        floor.Set(60, 0.6f);
        // Adding 0.58 of the treble raises it to 1.58 times, about 4 dB.
        bright.Set(1600, 0.7f);
        for (std::size_t i = 0; i < side->size(); ++i) {
            const float value = floor.High((*side)[i]), heard = value + 0.58f * bright.High(value);
            // Both sides add into the same step, divided by its 3200 samples to give a mean.
            power[i / (Rate / 10)] += static_cast<double>(heard) * heard / (Rate / 10.0);
        }
    }
    std::vector<double> blocks;
    for (std::size_t i = 0; i < power.size(); ++i) {
        double sum = 0;
        for (std::size_t k = i; k < std::min(power.size(), i + 4); ++k) sum += power[k] / 4;
        blocks.push_back(sum);
    }
    // There is at least one block even without samples, so there is a largest one to point to.
    const double loudest = *std::max_element(blocks.begin(), blocks.end());
    double sum = 0, count = 0;
    for (double block : blocks)
        if (block > loudest * 0.05) sum += block, ++count;
    // In silence no block is above the limit, so this gives -120 instead of dividing by 0.
    // Otherwise the blocks within about 13 dB of the loudest are averaged.
    return count > 0 ? -0.691 + 10 * std::log10(sum / count + 1e-12) : -120;
}

double Mix::Peak() const {
    float peak = 0;
    for (const auto* side : {&front.left, &front.right})
        for (float value : *side) peak = std::max(peak, std::abs(value));
    return peak;
}

// Works on front in place and reads pump, echo, room and bright, so set those first and call this
// once: a second call would add the soft bus and the effects again.
void Mix::Finish(double loudness) {
    for (std::size_t i = 0; i < front.left.size(); ++i) {
        // With a pump of 0.6 and a duck of 0.5 the soft bus plays at 0.7.
        const float level = 1 - pump * (1 - duck[i]);
        front.left[i] += behind.left[i] * level;
        front.right[i] += behind.right[i] * level;
    }
    AddEcho();
    AddRoom();
    for (auto* side : {&front.left, &front.right}) {
        Filter air;
        air.Set(2600, 0.6f);
        for (float& value : *side) value += bright * air.High(value);
    }
    // The last 1/20 s, or the whole if that is shorter, counted back from the final sample, which
    // becomes 0.
    const std::size_t fade = std::min<std::size_t>(front.left.size(), Rate / 20);
    for (std::size_t i = 0; i < fade; ++i)
        for (auto* side : {&front.left, &front.right}) (*side)[side->size() - 1 - i] *= static_cast<float>(i) / static_cast<float>(fade);
    // The soft limit lowers loud parts a little, so the level is set in a few steps.
    for (int round = 0; round < 3; ++round) {
        // From decibels to a factor: measured at -20 with a goal of -14, it is about 2.
        const auto gain = static_cast<float>(std::pow(10, (loudness - Loudness()) / 20));
        for (auto* side : {&front.left, &front.right})
            for (float& value : *side) {
                value *= gain;
                const float size = std::abs(value);
                // Up to 0.6 nothing changes; above that the curve starts with the same slope and
                // flattens towards 0.9, so 1.2 becomes about 0.89.
                if (size > 0.6f) value = std::copysign(0.6f + 0.3f * std::tanh((size - 0.6f) / 0.3f), value);
            }
    }
}

void Mix::Save(const std::string& file) const {
    std::ofstream out(file, std::ios::binary);
    // Writes the lowest byte first, as WAV wants, whatever the machine does.
    const auto number = [&](std::uint32_t value, int bytes) {
        for (int i = 0; i < bytes; ++i) out.put(static_cast<char>(value >> (8 * i)));
    };
    // Four bytes for each moment: two sides of 16 bits.
    const auto size = static_cast<std::uint32_t>(front.left.size() * 4);
    out << "RIFF";
    // Counts what follows this field: the samples and 36 bytes of header.
    number(size + 36, 4);
    out << "WAVEfmt ";
    number(16, 4), number(1, 2), number(2, 2), number(Rate, 4), number(Rate * 4, 4), number(4, 2), number(16, 2);
    out << "data";
    number(size, 4);
    std::vector<std::int16_t> samples;
    samples.reserve(front.left.size() * 2);
    // Left and right take turns. The clamp comes before the conversion, because a value beyond 1
    // wouldn't fit in 16 bits.
    for (std::size_t i = 0; i < front.left.size(); ++i)
        for (float value : {front.left[i], front.right[i]})
            samples.push_back(static_cast<std::int16_t>(std::lround(std::clamp(value, -1.0f, 1.0f) * 32767)));
    // Copies the samples as they lie in memory, so this relies on a machine that stores the low
    // byte first.
    out.write(reinterpret_cast<const char*>(samples.data()), size);
    // A stream stays failed once something goes wrong, so this one test also catches a file that
    // didn't open and earlier writes.
    if (!out.flush()) throw std::runtime_error("can't write " + file);
}
