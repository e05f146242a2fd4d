// A slot for one card, which must be of its club, and in the grid of its nation too. The card becomes its second child.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class CardPlayerEvent;

class TargetCardEvent : public Component {
public:
    int club = -1, country = -1;

    void SetUiAndValue(int clubId);  // shows the club
    void SetValue(int team, int nation);
    Ref<CardPlayerEvent> Card() const;
    bool CheckHasChild() const { return object().ChildCount() > 1; }
    void SetImageTarget(bool isOffered);
    void SetNamePlayerText();

    // Both show the verdict.
    bool CheckValueSelectPlayer();
    bool CheckValue();

private:
    bool ShowVerdict(bool isRight);

    Ref<Image> backgroundImage, verdictMark, targetImage, clubImage;
    Ref<Text> nameClubText, namePlayerText;
    REFLECTED
};
