// What holds for everything below it: opacity and touches.
#pragma once
#include "media/Styles.h"
#include "ui/Widget.h"

class Group : public Widget {
public:
    void SetOpacity(float value);
    float Opacity() const { return opacity; }
    bool accepts = true;  // touches are answered
    bool blocks = true;   // touches end here instead of reaching what lies below

    void Draw(Painter& painter) override;
    bool IsOpenAt(Vec2) override { return blocks && opacity > 0; }
    bool AnswersTouches() override { return accepts; }

private:
    REFLECTED
    float opacity = 1;
};

// Shows and answers only what lies inside its rectangle, less the insets.
struct Insets {
    float left = 0, top = 0, right = 0, bottom = 0;
    friend bool operator==(const Insets&, const Insets&) = default;
};
void BindField(Insets& field, const Binding& binding);  // "left top right bottom", or one number for all

class Mask : public Widget {
public:
    void SetInsets(const ::Insets& value);
    const ::Insets& Insets() const { return insets; }
    Box Inside() const;

    void Draw(Painter& painter) override;
    bool IsOpenAt(Vec2 point) override;

private:
    REFLECTED
    ::Insets insets;
};

// A cover with a hole over its target. It catches touches around the hole; inside they reach what lies below, unless
// `closed`. With `open` they pass everywhere.
class CutOut : public Widget {
public:
    CutOut() { touch = true; }
    void SetTarget(Ref<Object> value);
    Ref<Object> Target() const { return target; }
    void SetColor(::Color value);
    ::Color Color() const { return color; }
    void SetOpacity(float value) { SetColor(WithOpacity(color, value)); }
    float Opacity() const { return float(color.a) / 255; }
    bool closed = false, open = false;

    void Draw(Painter& painter) override;
    bool IsOpenAt(Vec2 point) override;

private:
    REFLECTED
    Box Hole() const;
    Ref<Object> target;
    ::Color color{6, 35, 29, 217};
    float margin = 0, radius = 0;
};
