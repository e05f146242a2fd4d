/*
 * Fills the card from cached session data and ProfilePreferences on start, then plays its
 * animations. LoadProfile also links each EditText to its label, so that a saved text shows on the
 * card without a reload. LoadPlayByFormation draws the eleven and the strength, and runs again
 * when the screen is uncovered. Editing happens in a panel within the screen, which BackToHome
 * closes before it hides the screen itself.
 */
#include "shell/profile/ProfileScreen.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "gameplan/IAnimationUxImpl.h"
#include "onboarding/club/SelectTeamMidPanel.h"
#include "shell/profile/EditText.h"
#include "shell/profile/PitchProfile.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/StrengthStars.h"
#include "shell/widgets/WebPage.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(ProfileScreen, BaseScreen,
          FIELDS(editProfile, playerName, teamName, tmpLevel, tmpExp, tmpTotalPower, tmpComment, teamLogoEdit, imgFlagNation, myStars,
                 editTexts, pitchProfile, changeClub, selectTeamMidPanel) OPTIONAL(ltAnimUX)
              HANDLERS(EditProfile, BackToHome, Home, Share, GoToSelectTeam))

void ProfileScreen::OnStart() {
    LoadProfile();
    LoadPlayByFormation();
    PlayAnimUX();
}

void ProfileScreen::LoadProfile() {
    const int level = LocalCachingHome::PlayerLevel.at(0), exp = LocalCachingHome::PlayerLevel.at(1);
    tmpLevel->SetText(Texts::Format("Lv {0}", level));
    // Exp is indexed by level, and its last entry counts as the top: with 50 entries, level 49
    // gives 50 >= 50 and shows the text, while level 48 still shows Exp.at(48).
    const bool isAtTop = level + 1 >= std::ssize(LocalCachingHome::Exp);
    tmpExp->SetText(isAtTop ? Texts::Find("Highest level") : Texts::Format("EXP: {0}/{1}", N0(exp), N0(LocalCachingHome::Exp.at(level))));
    teamLogoEdit->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    imgFlagNation->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(ProfilePreferences::GetNationFlag())));

    const std::string comment = ProfilePreferences::GetCommentProfile();
    // The default comment is a key for Texts::Find, so it is looked up, while one the player wrote
    // is shown as typed.
    const bool isHisOwn = comment != ProfilePreferences::CommentProfileKey.Default();
    const std::string texts[] = {ProfilePreferences::GetTeamName(), ProfilePreferences::GetPlayerName(),
                                 isHisOwn ? comment : Texts::Find(comment)};
    const Ref<Text> labels[] = {teamName, playerName, tmpComment};
    // The two arrays and editTexts must keep one order. The at() throws if the layout lists fewer
    // than three editors, so the plain index after it is already checked.
    for (std::size_t i = 0; i < std::size(texts); i++) {
        labels[i]->SetText(texts[i]);
        editTexts.at(i)->SetText(texts[i]);
        // SaveTextInfo writes through this reference, so it has to be set before the player can
        // save.
        editTexts[i]->_textProfile = labels[i];
    }
}

void ProfileScreen::LoadPlayByFormation() {
    pitchProfile->LoadPlayByFormation(LocalCachingHome::FormationPicked);
    const int strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    tmpTotalPower->SetText(N0(strength));
    StrengthStars::Show(myStars, strength);
}

void ProfileScreen::PlayAnimUX() {
    for (const auto& element : ltAnimUX) element->PlayAnimation();
}

void ProfileScreen::EditProfile() {
    SoundMaster::SoundClick();
    editProfile->SetActive(true);
}

void ProfileScreen::BackToHome() {
    SoundMaster::SoundClick(UiSound::Back);
    if (!editProfile->IsActive()) {
        ScreenManager::Instance->HideCurrent();
        return;
    }
    // Unsaved input is dropped here, so the panel opens next time with its editors closed.
    for (const auto& text : editTexts) text->ResetTextInfo();
    editProfile->SetActive(false);
}

void ProfileScreen::Home() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideAll();
}

void ProfileScreen::Share() { WebPage::Open("sharePage"); }

void ProfileScreen::GoToSelectTeam() {
    SoundMaster::SoundClick();
    changeClub->SetActive(true);
    selectTeamMidPanel->OnOpenSelectTeamInProfileSetting();
}
