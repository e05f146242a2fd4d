/*
 * Throws out short-lived bits, all at once or as a steady stream, and draws them. A bit keeps only
 * its values at birth; Draw computes place, turn and fading from its age, so nothing is added up
 * from frame to frame. In a loop, next is the time of the coming launch, and 0 means that no
 * stream runs.
 */
#include "motion/Particles.h"

#include "base/Random.h"
#include "media/Painter.h"
#include "scene/Frame.h"
#include "scene/Sight.h"
#include "ui/Image.h"

COMPONENT(Particles, Widget, OPTIONAL(picture, colors, count, seconds, speed, gravity, size, direction, spread, starts, loop))

void Particles::Start() {
    if (loop)
        next = Frame::Now();
    else
        for (int i = 0; i < count; ++i) Launch(Frame::Now());
    Sight::Changed(*this);
}

void Particles::OnEnable() {
    if (starts) Start();
}
void Particles::OnDisable() {
    next = 0;
    bits.clear();
}

void Particles::Launch(double born) {
    RandomStream& random = Random("particles");
    // Degrees, spread evenly about the direction: 90 with a spread of 60 gives 60 to 120.
    const float angle = (direction + random.Between(-spread / 2, spread / 2)) * 3.14159265f / 180,
                fast = speed * random.Between(0.4f, 1.0f);
    bits.push_back({born, Vec2{std::cos(angle), std::sin(angle)} * fast, size * random.Between(0.6f, 1.0f), random.Between(-9.0f, 9.0f),
                    colors.empty() ? Color{} : random.Pick(colors)});
}

bool Particles::IsOver(const Bit& bit) const { return Frame::Now() >= bit.born + seconds; }

void Particles::OnUpdate() {
    // Pushed ahead on each update while dimmed, so no bits are added and those in flight run out.
    if (next != 0 && Sight::IsDimmed(object())) next = Frame::Now() + seconds / 2;
    if (bits.empty() && (next == 0 || next > Frame::Now())) return;
    // A count of 20 over 2 s launches one every 0.1 s. Each is born at its due time, so a slow
    // frame doesn't bunch them. A count of 0 would divide by zero.
    if (next != 0 && count > 0)
        for (; next <= Frame::Now(); next += seconds / static_cast<float>(count)) Launch(next);
    std::erase_if(bits, [&](const Bit& bit) { return IsOver(bit); });
    Sight::Changed(*this);
}

void Particles::Draw(Painter& painter) {
    for (const Bit& bit : bits) {
        // rest falls from 1 to 0. Times 3 and clamped, it fades a bit in its last third only: at a
        // sixth left, the opacity is half.
        const float age = static_cast<float>(Frame::Now() - bit.born), rest = 1 - age / seconds, turn = bit.turn * age;
        const Vec2 at = bit.speed * age + Vec2{0, gravity * age * age / 2};
        const Color color = WithOpacity(bit.color, std::clamp(rest * 3, 0.0f, 1.0f) * static_cast<float>(bit.color.a) / 255);
        painter.Save();
        const float cosine = std::cos(turn), sine = std::sin(turn), flat = picture ? 1 : std::cos(turn * 1.7f);  // paper tumbles
        painter.Transform({cosine, -sine * flat, sine, cosine * flat, at.x, at.y});
        const float half = bit.size / 2;
        if (picture)
            painter.Draw(picture, {{-half, -half}, {bit.size, bit.size}}, color);
        else {
            const Corner corners[] = {
                {{-half, -half / 2}, color}, {{half, -half / 2}, color}, {{half, half / 2}, color}, {{-half, half / 2}, color}};
            const int indices[] = {0, 1, 2, 0, 2, 3};
            painter.Triangles(corners, indices);
        }
        painter.Restore();
    }
}
