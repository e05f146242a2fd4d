// What there is to know about a candidate for captain.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class AttributeOverviewPanel;
class PlayerCardPitchHome;

class PlayerInformationTutorial : public Component {
public:
    void SetDownUi(int index);  // a player's id

private:
    void SetStarPlayer(int numberOfStar);

    Ref<PlayerCardPitchHome> playerCardPitchHome;
    Ref<AttributeOverviewPanel> attributeOverviewPanel;
    Ref<Image> positionImage, footStrongerImage, conditionImage;
    std::vector<Picture> listFootStronger, listConditionSprite;  // left and right; A to D
    Ref<Text> informationText, nationText, staminaText, ageText, teamRoleText;
    std::vector<Ref<Object>> listImageStar;
    REFLECTED
};
