// A small card of one player of the squad, which pops in and goes at a tap beside it.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ProfileInformation : public Component {
public:
    static inline Ref<ProfileInformation> Instance;
    void SetInformationPlayer(int currentPlayerID);

private:
    Ref<Text> tmpName, tmpNumber;
    Ref<Image> avatar;
    REFLECTED
};

class ProfilePopup : public Component {
public:
    static inline Ref<ProfilePopup> Instance;
    void ActiveProfile(const std::string& name, const std::string& number);
    void TapBGToClose();
    void SetName(const std::string& name) { _name->SetText(name); }
    void SetNumber(const std::string& number) { _number->SetText(number); }

private:
    void After(double seconds, Tween::Action action);
    Ref<Object> profile, bg;
    Ref<Text> _name, _number;
    Tween waiting;
    REFLECTED
};
