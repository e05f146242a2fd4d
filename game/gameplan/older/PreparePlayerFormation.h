// Pieces of the older screen before a match.
#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Image.h"
#include "ui/Text.h"

// A compact card whose frame tells the rating.
class PreparePlayerFormation : public Component {
public:
    void SetData(const PlayerFormation& player);

private:
    Ref<Text> lblName, lblAtt;
    Ref<Image> imgPlayer, imgOvr;
    std::vector<Picture> ltImgOvr;  // up to 65, up to 75, above
    REFLECTED
};

// A deck's button, switched on or off.
class DeckItemAutoPick : public Component {
public:
    void ActiveImgDeck() { Find<Image>()->SetPicture(imgDefault); }
    void DeActiveImgDeck() { Find<Image>()->SetPicture(imgDeActive); }

private:
    Picture imgDefault, imgDeActive;
    REFLECTED
};
