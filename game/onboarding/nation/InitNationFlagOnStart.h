// The flag that the player manages under. It is guessed for him, from his network address or else his device, until he has chosen.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class SelectNationPanel;

class InitNationFlagOnStart : public Component {
public:
    void SetImageButtonCountry();  // guesses again
    bool IsAsking() const { return asking.IsRunning(); }
    void SetNationSpriteButton(int indexCountry);
    void OnOpenNationPanel();
    void ConfirmNation();  // the stored one stays, whatever answer is still on its way

private:
    void OnCreate() override;
    Routine GetCountryFromGeoPlugin(std::string address);
    void Suggest(int indexCountry);

    Ref<SelectNationPanel> selectNationPanel;
    Ref<Image> imageFlagButton;
    Ref<Text> nameNation;
    Routine asking;
    bool isConfirmed = false;
    REFLECTED
};
