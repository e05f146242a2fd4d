// A burst of small pictures or paper bits that fly out of the object's middle.
//
//     <Particles count="40" seconds="1.5" speed="900" gravity="-900" size="18" colors="sun|tomato|paper"/>
//
// It starts with every showing, unless starts="false". With loop="true" it goes on until it is hidden.
#pragma once
#include "media/Picture.h"
#include "ui/Widget.h"

class Particles : public Widget {
public:
    void Start();
    bool IsFlying() const { return !bits.empty(); }
    void Draw(Painter& painter) override;

protected:
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;

private:
    REFLECTED
    struct Bit {
        double born;
        Vec2 speed;
        float size, turn;
        Color color;
    };
    void Launch(double born);
    bool IsOver(const Bit& bit) const;

    Picture picture;            // none: paper bits
    std::vector<Color> colors;  // tints, drawn by lot
    int count = 24;
    float seconds = 1, speed = 600, gravity = -600, size = 20;
    float direction = 90, spread = 360;  // degrees, anticlockwise from the right
    bool starts = true, loop = false;
    double next = 0;  // when the next bit of an endless burst flies; 0 = none
    std::vector<Bit> bits;
};
