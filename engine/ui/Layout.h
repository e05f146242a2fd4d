// Layout files: XML under assets/layouts/, named by their path without extension.
//
//     <ScreenFrame component="OnlineRewardScreen" title="Online rewards">
//         <Text class="heading" key="Played today" left="16" top="4" width="468" height="72"/>
//         <Text class="score" field="txtTimeCurrentOnline" left="16" top="540" width="468" height="130"/>
//         <Column field="objContainer" gap="17" left="532">
//             <Include src="rewards/shown/RewardCell" width="140" height="114"/>
//         </Column>
//         <Template field="pbItemReward" src="rewards/online/OnlineTier"/>
//     </ScreenFrame>
//
// An element is an object with the widget that it is named after; Screen, Popup and Object show nothing, and the first
// two catch all touches. Its attributes:
//   name, tag, layer, active="false"    of the object
//   component, field, class             the code on it, the fields that hold it (the first also names it), its looks in the theme
//   Class.x, on.x, and fields of the widget (each widget's source file lists them); an event's field holds calls:
//                                       click="Op; Op(3); Op(true); Op('a,b'); Op(this); Op(#name); Class.Op"
//   placement, in canvas units, y down from the parent's upper left corner:
//     left, top, right, bottom          distance of an edge from the parent's same edge
//     width, height                     "content" makes it as large as what it shows
//     center="x y"                      its middle, measured from the parent's middle
//     anchors="left top right bottom"   the part of the parent that all this refers to, as shares: "0 0 1 1" is all of it
//     pivot="x y"                       "0 0" is its upper left corner
//   With one edge and no size it reaches the opposite edge; with nothing said it fills the parent.
//   scale                               it is drawn so much larger, around its pivot; rows and columns don't make room for that
// A tablet's canvas is 360 higher than a phone's. Whatever reaches from top to bottom grows by itself; for the rest:
//   height="96 ~ 128"                   any measure or field of the widget, also in a class: on a phone ~ on a tablet
//   stretch="128 768"                   the band of its inside that takes the 360, or as much as a third number says. What stands
//                                       below moves down; what reaches into it grows, and so on inside; what is 140 high or less,
//                                       scaled or included keeps its size. What is centred or hangs on the bottom stays there.
// An element may also be named after a frame of assets/frames/: see LayoutFrames.h.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "scene/Component.h"

class Widget;
struct LayoutNode;

// Something a layout can make copies of: a file, or an element inside a file that was marked so.
class Template {
public:
    Template() = default;
    static Template Load(std::string_view path);  // a missing one reads as none
    explicit operator bool() const { return !path.empty(); }
    // The parent's new last child, with the template's own placement. Its create and enable hooks have run, unless the
    // parent is hidden.
    Ref<Object> Instantiate(Object* parent) const;
    template <class T>
    Ref<T> Make(Object* parent) const {
        return FindOn<T>(*Instantiate(parent));
    }

private:
    friend void BindField(Template& field, const Binding& binding);
    std::string path;
    mutable const LayoutNode* node = nullptr;  // read when it is first needed
};
void BindField(Template& field, const Binding& binding);
template <>
inline constexpr FieldShape shapeOf<Template> = FieldShape::Template;
template <>
inline constexpr FieldShape shapeOf<std::vector<Template>> = FieldShape::Template;

namespace Layout {
// A path that ends in ".xml" is a file anywhere. What is wrong in a file is logged with its line; the rest works.
Ref<Object> Instantiate(std::string_view path, Object* parent);
bool Exists(std::string_view path);
// Every layout there is.
std::vector<std::string> All();
// Builds it once for trial, without any hook, and returns all that is wrong, with file and line.
std::vector<std::string> Check(std::string_view path);

// What the layout says of an element, for those who look for it: is it bound to this field, does a tap call this operation?
bool HasField(const Widget& widget, std::string_view field);
bool HasOperation(const Widget& widget, std::string_view operation);
}  // namespace Layout
