/*
 * Draws each clip as a row of six small pitches in one SVG picture. DrawSheet writes the frame and
 * sizes it by the number of clips; Draw picks the six ticks and adds players, ball and captions
 * from the finished tracks and story, so clips must be filmed first.
 */
#include "Sheet.h"

#include "Tactics.h"

static void Draw(std::ostream& out, const Clip& clip, int row) {
    for (int k = 0, before = -1, t; k < 6; ++k, before = t) {
        // Multiplied before dividing, so the last picture falls exactly on the cut.
        t = k * clip.story.cut / 5;
        // A picture within two seconds of the goal moves onto it: with cut 200 and goal 154, tick
        // 160 becomes 154.
        if (clip.goal && std::abs(t - clip.story.goal) < 20) t = clip.story.goal;
        const auto dot = [&](int i, double radius, const char* color) {
            const auto x = [&](int s) { return int(clip.tracks[i].At(s).x); };
            // SVG counts y downwards, the pitch upwards.
            const auto y = [&](int s) { return -int(clip.tracks[i].At(s).y); };
            out << "<polyline stroke='" << color << "' stroke-opacity='.5' stroke-width='" << radius / 2 << "' points='";
            for (int s = std::max(0, t - 10); s <= t; ++s) out << x(s) << ',' << y(s) << ' ';
            out << "'/><circle cx='" << x(t) << "' cy='" << y(t) << "' r='" << radius << "' fill='" << color << "'/>\n";
        };
        out << "<g transform='translate(" << k * 1290 + 645 << ' ' << row * 710 + 355 << ")' fill='none' stroke-width='5'>"
            << "<rect x='-635' y='-345' width='1270' height='690' rx='24' fill='#2F9556'/><path stroke='#8CC8A0' d='M-602-318H602V318H-602Z"
            << "M0-318V318M-602-168h186v336h-186M602-168h-186v336h186M-602-50h-24v100h24M602-50h24v100h-24'/>\n";
        for (int i = 0; i < 22; ++i) dot(i, 24, i == 0 ? "#EF4F3A" : i < 11 ? "#FFD23F" : i == 11 ? "#9257D8" : "#1B2A41");
        // Drawn last, so the ball lies on top; at 100 per cent its radius is 14.
        dot(Ball, .14 * clip.tracks[Size].At(t).x, "#fff");
        out << "<text x='-590' y='-265' font-size='52' fill='#fff'>" << t / second << (k ? "" : " " + clip.title);
        // Each event shows up once, in the first picture at or after it; before starts at -1 to
        // include tick 0.
        for (const Event& event : clip.story.events)
            if (event.at > before && event.at <= t && event.call != "SoundPass" && event.player < 0) out << ' ' << event.call;
        out << "</text></g>\n";
    }
}

void DrawSheet(std::ostream& out, const std::vector<Clip>& clips) {
    out << "<svg xmlns='http://www.w3.org/2000/svg' font-family='sans-serif' viewBox='0 0 7740 " << clips.size() * 710 << "'>\n";
    for (size_t row = 0; row < clips.size(); ++row) Draw(out, clips[row], int(row));
    out << "</svg>\n";
}
