// Pictures that screens choose by a number:
//     icon->SetPicture(HomeAsset::spReward.at(4));
#pragma once
#include <initializer_list>
#include <string>
#include <vector>

#include "media/Picture.h"

class PictureList {
public:
    PictureList(std::initializer_list<std::string> paths) : paths(paths) {}
    explicit PictureList(std::vector<std::string> paths) : paths(std::move(paths)) {}
    Picture at(int index) const { return Picture::Load(paths.at(index)); }  // throws past the end
    int size() const { return static_cast<int>(paths.size()); }

private:
    std::vector<std::string> paths;
};

struct HomeAsset {
    static const PictureList roleSprites;                 // by ERole
    static const PictureList stateColorMasteryAttribute;  // gray, red, yellow, green, blue
    static const PictureList spTeamSpirit;                // the lowest first
    static const PictureList spConditionPlayers;          // the letters A to D
    static const PictureList spCondition;                 // the form of a match day as arrows, the best first
    static const PictureList stars;                       // empty, half, full
    static const PictureList formationImages;             // by the formation's index
    static const PictureList spReward;                    // by the kind of reward
    static const PictureList spCardHome;                  // a card on the pitch, behind the face; the lowest rank first
    static const PictureList spFgHome, spFrameHome;       // the same before the face
};
