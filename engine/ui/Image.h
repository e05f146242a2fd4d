// A picture, or a shape of the theme, or both: the shape lies below.
//
//     <Image picture="TEAM/12" width="96" height="99"/>
//     <Image class="bar" amount="0.4"/>
#pragma once
#include <string_view>

#include "media/Painter.h"
#include "media/Picture.h"
#include "ui/Widget.h"

// How a picture gets into a rectangle of other proportions. Top covers it like Cover, but is cropped at its foot alone.
enum class Fit : uint8_t { Inside, Fill, Cover, Top };
void BindField(Fit& field, const Binding& binding);
void BindField(FillWay& field, const Binding& binding);
void BindField(Picture& field, const Binding& binding);  // a path; an unknown one is an error

class Image : public Widget, protected ShapeStyle {
public:
    void SetPicture(const Picture& value);
    void SetPicture(std::string_view path) { SetPicture(Picture::Load(path)); }
    const Picture& GetPicture() const { return picture; }
    void SetColor(::Color value);  // a tint: white shows everything as it is
    ::Color Color() const { return color; }
    void SetOpacity(float value) { SetColor(WithOpacity(color, value)); }
    float Opacity() const { return float(color.a) / 255; }
    void SetFill(float value);  // the part that is shown, 0 to 1
    float Fill() const { return amount; }
    void SetNaturalSize();
    // The look of another class of the theme. What the class says of other things, like sizes, is left out.
    void SetLook(std::string_view themeClass);
    bool FillsWindow() const;  // it bleeds all over its parent, and nothing shines through
    void CopyLook(const Image& other);
    const ShapeStyle& Style() const { return *this; }

    void Draw(Painter& painter) override;
    std::optional<Vec2> ContentSize(float width) override;

protected:
    std::string label;  // the class of the text that belongs on it
    void DrawAs(Painter& painter, const ShapeStyle& style, float sink);

private:
    REFLECTED
    Picture picture;
    ::Color color;
    float amount = 1, slice = 0;
    FillWay way = FillWay::Right;
    Fit fit = Fit::Inside;
};
