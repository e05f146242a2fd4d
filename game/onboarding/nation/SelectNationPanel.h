// The list of all nations. Only its confirmation stores the one that is picked.
#pragma once
#include "base/Event.h"
#include "onboarding/ButtonSelect.h"

class Image;
class LongList;

// A row of it.
class NationComponent : public Component {
public:
    void SetUi(int index);
    int Index = 0;

private:
    Ref<Image> nationImage;
    Ref<Text> nameNationText;
    REFLECTED
};

class SelectNationPanel : public Component {
public:
    void InitAfterStart(int indexCountry);  // picks it, and brings it into view
    void ClickNation(Ref<NationComponent> nationComponent);
    void SelectNationCompleted();
    void BackToProfile();
    void BackHomeScreen();

private:
    void Pick(int index);

    Ref<LongList> scrollRectNation;
    Event<> onCompleted;
    int _nationIndex = 0;
    REFLECTED
};
