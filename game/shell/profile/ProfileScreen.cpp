#include "shell/profile/ProfileScreen.h"

#include "gameplan/IAnimationUxImpl.h"
#include "motion/Tween.h"
#include "onboarding/SelectTeamMidPanel.h"
#include "services/Device.h"
#include "services/Settings.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/profile/EditText.h"
#include "shell/profile/PitchProfile.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/StrengthStars.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(ProfileScreen, BaseScreen,
          FIELDS(BotUI, infoProfile, editProfile, btn, delay, playerName, teamName, tmpLevel, tmpExp, tmpTotalPower, tmpComment,
                 teamLogoEdit, imgFlagNation, myStars, editTexts, pitchProfile, _topPanel, selectTeamMidPanel) OPTIONAL(ltAnimUX, fadeTime)
              HANDLERS(EditProfile, BackToHome, Home, Share, GoToSelectTeam))

void ProfileScreen::OnCreate() { _topPanel->LoadData(); }

void ProfileScreen::OnStart() {
    LoadProfile();
    LoadPlayByFormation();
    WaitForBegin();
    PlayAnimUX();
}

void ProfileScreen::LoadProfile() {
    isEdit = false;
    const int level = LocalCachingHome::PlayerLevel.at(0), exp = LocalCachingHome::PlayerLevel.at(1);
    tmpLevel->SetText("Lv." + std::to_string(level));
    tmpExp->SetText(std::to_string(exp) + "/" + std::to_string(LocalCachingHome::Exp.at(static_cast<std::size_t>(level))) + " XP");
    teamLogoEdit->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    imgFlagNation->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(ProfilePreferences::GetNationFlag())));

    const std::string texts[] = {ProfilePreferences::GetTeamName(), ProfilePreferences::GetPlayerName(),
                                 ProfilePreferences::GetCommentProfile()};
    const Ref<Text> labels[] = {teamName, playerName, tmpComment};
    for (std::size_t i = 0; i < std::size(texts); i++) {
        labels[i]->SetText(texts[i]);
        editTexts.at(i)->SetText(texts[i]);
        editTexts[i]->_textProfile = labels[i];
    }

    const int strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    tmpTotalPower->SetText(strength);
    StrengthStars::Show(myStars, strength);
}

void ProfileScreen::LoadPlayByFormation() { pitchProfile->LoadPlayByFormation(LocalCachingHome::FormationPicked); }

void ProfileScreen::PlayAnimUX() {
    for (const auto& element : ltAnimUX) element->PlayAnimation();
}

// ---- Panels.

void ProfileScreen::Slide(const Ref<Group>& panel, std::optional<float> from, float to, bool leaves) {
    panel->object().SetActive(true);
    if (from) panel->rect().SetLocalPosition({panel->rect().LocalPosition().x, *from});
    Tween::Fade(panel, 1, fadeTime).From(0);
    Tween::MoveY(panel, to, fadeTime).Ease(Ease::OutCubic).Then([panel, leaves] { panel->object().SetActive(!leaves); });
}

Routine ProfileScreen::WaitForBegin() {
    delay->SetActive(true);
    BotUp(BotUI);
    Down(infoProfile);
    co_await Seconds{0.8};
    delay->SetActive(false);
}

Routine ProfileScreen::WaitForShowEdit() {
    delay->SetActive(true);
    BotDown(btn);
    Up(infoProfile);
    co_await Seconds{0.5};
    Down(editProfile);
    delay->SetActive(false);
}

Routine ProfileScreen::WaitForHideEdit() {
    delay->SetActive(true);
    Up(editProfile);
    co_await Seconds{0.5};
    Down(infoProfile);
    BotUp(btn);
    delay->SetActive(false);
}

// ---- Buttons.

void ProfileScreen::EditProfile() {
    isEdit = true;
    SoundMaster::SoundClick(3);
    WaitForShowEdit();
}

void ProfileScreen::BackToHome() {
    SoundMaster::SoundClick(0);
    if (!std::exchange(isEdit, false)) {
        ScreenManager::Instance->HideCurrent();
        if (NewHomeScreen::Instance) NewHomeScreen::Instance->LoadData();  // the club may have a new name
        return;
    }
    for (const auto& text : editTexts) text->ResetTextInfo();
    WaitForHideEdit();
}

void ProfileScreen::Home() {
    SoundMaster::SoundClick(0);
    ScreenManager::Instance->HideAll();
}

void ProfileScreen::Share() { Device::OpenPage(Settings::Get("sharePage")); }

void ProfileScreen::GoToSelectTeam() {
    SoundMaster::SoundClick(3);
    selectTeamMidPanel->object().SetActive(true);
    selectTeamMidPanel->OnOpenSelectTeamInProfileSetting();
}
