/*
 * Clamps the stars to 1 to 7 and counts frames downwards: 7 stars give frame 0, 1 star gives frame
 * 6.
 */
#include "players/cards/PortraitFrame.h"

#include "ui/layout/Theme.h"

void ShowPortraitFrame(int stars, Image& back, Image& front, std::initializer_list<Ref<Text>> labels) {
    const std::string frame = std::to_string(7 - std::clamp(stars, 1, 7));
    back.SetPicture("frames/portrait-back-" + frame);
    front.SetPicture("frames/portrait-front-" + frame);
    for (const auto& label : labels) label->SetColor(Theme::ReadColor("plate" + frame));
}
