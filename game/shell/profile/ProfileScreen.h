// The manager's card: names, level, club, strength and the first eleven; names and comment can be rewritten.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class EditText;
class HomeTopPanel;
class IAnimationUxImpl;
class PitchProfile;
class SelectTeamMidPanel;

class ProfileScreen : public BaseScreen {
public:
    static inline Ref<ProfileScreen> Instance;

    void LoadProfile();
    void LoadPlayByFormation();

    void EditProfile();
    void BackToHome();  // out of the editing first
    void Home();
    void Share();
    void GoToSelectTeam();

private:
    void OnCreate() override;
    void OnStart() override;
    void PlayAnimUX();

    // How the panels come and go. What is above or below the screen is hidden.
    void BotUp(const Ref<Group>& panel) { Slide(panel, -680, 80); }
    void BotDown(const Ref<Group>& panel) { Slide(panel, {}, -150); }
    void Up(const Ref<Group>& panel) { Slide(panel, 0, 1000, true); }
    void Down(const Ref<Group>& panel) { Slide(panel, 1000, 0); }
    void Slide(const Ref<Group>& panel, std::optional<float> from, float to, bool leaves = false);
    Routine WaitForBegin();
    Routine WaitForShowEdit();
    Routine WaitForHideEdit();

    Ref<Group> BotUI, infoProfile, editProfile, btn;
    Ref<Object> delay;  // swallows touches while panels move
    Ref<Text> playerName, teamName, tmpLevel, tmpExp, tmpTotalPower, tmpComment;
    Ref<Image> teamLogoEdit, imgFlagNation;
    std::vector<Ref<Image>> myStars;
    std::vector<Ref<EditText>> editTexts;  // club, manager, comment
    std::vector<Ref<IAnimationUxImpl>> ltAnimUX;
    Ref<PitchProfile> pitchProfile;
    Ref<HomeTopPanel> _topPanel;
    Ref<SelectTeamMidPanel> selectTeamMidPanel;
    float fadeTime = 1;
    bool isEdit = false;
    REFLECTED
};
