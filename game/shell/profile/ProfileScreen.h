// The manager's card: names, level, club, strength and the first eleven; names and comment can be rewritten.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class EditText;
class IAnimationUxImpl;
class PitchProfile;
class SelectTeamMidPanel;

class ProfileScreen : public BaseScreen {
public:
    static inline Ref<ProfileScreen> Instance;

    void LoadProfile();
    void LoadPlayByFormation();
    void OnUncovered() override { LoadPlayByFormation(); }

    void EditProfile();
    void BackToHome();  // out of the editing first
    void Home();
    void Share();
    void GoToSelectTeam();

private:
    void OnStart() override;
    void PlayAnimUX();

    Ref<Object> editProfile, changeClub;
    Ref<Text> playerName, teamName, tmpLevel, tmpExp, tmpTotalPower, tmpComment;
    Ref<Image> teamLogoEdit, imgFlagNation;
    std::vector<Ref<Image>> myStars;
    std::vector<Ref<EditText>> editTexts;  // club, manager, comment
    std::vector<Ref<IAnimationUxImpl>> ltAnimUX;
    Ref<PitchProfile> pitchProfile;
    Ref<SelectTeamMidPanel> selectTeamMidPanel;
    REFLECTED
};
