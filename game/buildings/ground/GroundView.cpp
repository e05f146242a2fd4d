/*
 * Moves the ground by drag, wheel, pinch and glide, and lets clouds drift over it. Positions set
 * by a drag, a zoom or CentreOn go through Filling, which keeps the edges of the ground outside
 * the window. PinchToZoom reads the touches itself in every frame and acts on the view through
 * ZoomTo.
 */
#include "buildings/ground/GroundView.h"

#include "base/Random.h"
#include "media/Painter.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Sight.h"

COMPONENT(GroundView, Widget, OPTIONAL(onTap))
COMPONENT(PinchToZoom, Component, OPTIONAL(_scaleRate))
COMPONENT(AnimCloud, Component, OPTIONAL(minSpeed, maxSpeed, switchInterval, minX, maxX))

static float Length(Vec2 way) { return std::hypot(way.x, way.y); }

// On a wide screen the ground goes on beside the canvas.
void GroundView::Draw(Painter& painter) { painter.ClipToWindow(); }

// The window may have another size by now.
void GroundView::OnUpdate() {
    if (const Vec2 position = Filling(rect().Position()); position != rect().Position()) rect().SetPosition(position);
}

// Half of what the scaled ground has beyond the window is the way it may go to each side. A ground
// 2000 wide in a window of 1200 may stand from -400 to 400. If it is smaller than the window, it
// is centred.
Vec2 GroundView::Filling(Vec2 position) const {
    const Vec2 spare = (rect().Size() * Scale() - Window::Visible().size) * 0.5f;
    const auto within = [](float value, float most) { return most > 0 ? std::clamp(value, -most, most) : 0; };
    return {within(position.x, spare.x), within(position.y, spare.y)};
}

void GroundView::OnDrag(const Touch& touch) {
    // With two fingers down each drag counts half, so that two moving together don't carry the
    // ground twice as far.
    const float share = 1 / static_cast<float>(std::max<std::size_t>(Touches::All().size(), 1));
    rect().SetPosition(Filling(rect().Position() + touch.moved * share));
}

bool GroundView::OnWheel(Vec2 turned) {
    // The exponential makes equal turns up and down cancel out, within the limits of the scale.
    ZoomTo(Scale() * std::exp(turned.y / 800), {});
    return true;
}

void GroundView::ZoomTo(float scale, Vec2 around) {
    scale = std::clamp(scale, minScale, maxScale);
    if (scale == Scale()) return;
    // A glide's target was worked out for the old scale.
    glide.Cancel();
    // Zooming from 1 to 2 around x = 100 takes a position of 0 to -100: the distance to the fixed
    // point doubles.
    const Vec2 position = around + (rect().Position() - around) * (scale / Scale());
    rect().SetScale(scale);
    rect().SetPosition(Filling(position));
    onZoom.Raise(scale);
}

void GroundView::CentreOn(Vec2 place) {
    constexpr float near = 100, unitsPerSecond = 1250;
    // The place is negated because the ground moves against it, and scaled because it is given in
    // the ground's own units.
    const Vec2 target = Filling(place * -Scale());
    const float distance = Length(target - rect().Position());
    glide.Cancel();
    if (distance <= near) return rect().SetPosition(target);
    // The speed is steady, so 500 units take 0.4 seconds.
    glide = Tween::Move(*this, target, distance / unitsPerSecond);
}

void PinchToZoom::OnUpdate() {
    const std::vector<Touch>& touches = Touches::All();
    if (touches.empty()) isPinched = false;
    const auto isOnGround = [this](const Touch& touch) {
        const auto hit = Touches::HitTest(touch.position);
        return hit && hit->IsBelow(object());
    };
    // Both fingers must begin on the ground, but may leave it once the pinch runs. Any other
    // number of fingers forgets the distance, so the next pinch starts without a jump.
    if (touches.size() != 2 || (!_temp && !std::ranges::all_of(touches, isOnGround))) return _temp.reset();

    isPinched = true;
    // In the first frame last equals distance, and nothing is zoomed.
    const float distance = Length(touches[0].position - touches[1].position), last = _temp.value_or(distance);
    _temp = distance;
    if (distance == last) return;
    const auto view = Find<GroundView>();
    const float step = static_cast<float>(Frame::Delta()) * (distance > last ? _scaleRate : -_scaleRate);
    view->ZoomTo(view->Scale() + step, (touches[0].position + touches[1].position) * 0.5f);
}

void AnimCloud::OnStart() {
    RandomStream& chance = Random("clouds");
    for (const auto& cloud : object().Children()) {
        const float direction = chance.Chance(0.5) ? 1 : -1, speed = chance.Between(minSpeed, maxSpeed);
        listCloud.push_back({*cloud, chance.Between(minX, maxX), direction * speed});
    }
}

// By whole units, so that the screen isn't drawn in every frame.
void AnimCloud::OnUpdate() {
    if (Sight::IsDimmed(object())) return;
    time += Frame::Delta();
    // Rises and falls evenly between 0 and switchInterval. With 25 it is 0 at the start, 25 after
    // 25 seconds, 10 after 40 and 0 again after 50.
    const float outward = switchInterval - std::abs(static_cast<float>(std::fmod(time, 2 * switchInterval)) - switchInterval);
    for (const Cloud& cloud : listCloud) {
        const Vec2 now = cloud.object->rect.Position(), next{std::round(cloud.start + cloud.speed * outward), now.y};
        if (next != now) cloud.object->rect.SetPosition(next);
    }
}
