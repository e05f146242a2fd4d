// How the ground moves: it is dragged and zoomed, and always fills the window.
#pragma once
#include "motion/Tween.h"
#include "ui/Touch.h"
#include "ui/Widget.h"

class GroundView : public Widget, public TouchHandler {
public:
    GroundView() { touch = true; }
    static constexpr float minScale = 1, maxScale = 5;
    Event<float> onZoom;

    float Scale() const { return rect().Scale().x; }
    void ZoomTo(float scale, Vec2 around);  // that point of the canvas stays where it is
    void CentreOn(Vec2 place);              // a place of the ground

private:
    void Draw(Painter& painter) override;
    void OnUpdate() override;
    void OnTap(const Touch&) override { onTap.Raise(); }
    bool TakesDrag() override { return true; }
    void OnBeginDrag(const Touch&) override { glide.Cancel(); }
    void OnDrag(const Touch& touch) override;
    bool OnWheel(Vec2 turned) override;
    Vec2 Filling(Vec2 position) const;  // the nearest one that shows nothing beside the ground

    Event<> onTap;  // beside all buildings
    Tween glide;
    REFLECTED
};

// Two fingers zoom the view on its object: at a steady rate, for as long as they part or close.
class PinchToZoom : public Component {
public:
    bool IsPinched() const { return isPinched; }  // until the last finger has gone, which then taps nothing

private:
    void OnUpdate() override;
    float _scaleRate = 3;        // a second
    std::optional<float> _temp;  // the fingers' last distance
    bool isPinched = false;
    REFLECTED
};

// Its children drift sideways, each at its own speed, and all turn round at the same time.
class AnimCloud : public Component {
    void OnStart() override;
    void OnUpdate() override;

    struct Cloud {
        Ref<Object> object;
        float start, speed;
    };
    std::vector<Cloud> listCloud;
    float minSpeed = 2, maxSpeed = 5, switchInterval = 25, minX = -869, maxX = 869;
    double time = 0;
    REFLECTED
};
