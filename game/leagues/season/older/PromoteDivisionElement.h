#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A row for the history of matches that tells of a promotion. The history places none.
class PromoteDivisionElement : public Component {
public:
    void SetUi(int indexDivision);

private:
    Ref<Image> divisionIconImage;
    Ref<Text> informationPromoteText;
    REFLECTED
};
