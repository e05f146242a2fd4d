/*
 * Leads from the contract through breaking news and press conference to the newspaper. Each
 * handler switches off the part before its own, so they have to be called in that order. The ways
 * on from contract, news and newspaper appear after timeToRead seconds, while the conference keeps
 * its own pace in Media. Logos and names are read again whenever the screen is enabled.
 */
#include "onboarding/contract/ContractScreen.h"

#include "account/LoadingTapToNextScreen.h"
#include "base/Guard.h"
#include "onboarding/contract/Press.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(BreakingNews, Component, FIELDS(tmpInfo, tmpText, btnContinue))
COMPONENT(ContractScreen, BaseScreen,
          FIELDS(objContract, objContinue, objBreakingNew, objMedia, objNewspaper, objectFinish, imgLogo, managerName, clubName, firstText,
                 secondText, thirdText) HANDLERS(NextToBreakingNew, NextToMedia, OpenContractEvent, EndConferenceEvent))

static constexpr double timeToRead = 2;

void BreakingNews::SetInfo() {
    tmpInfo->SetText(Press::NewsHeadline());
    tmpText->SetText(Press::Appointment() + "\n\n" + Press::Deal());
    // Not awaited: the texts are there at once, and just the button is held back.
    Wait();
}

Routine BreakingNews::Wait() {
    btnContinue->SetActive(false);
    co_await Seconds{timeToRead};
    btnContinue->SetActive(true);
}

void ContractScreen::OnEnable() {
    // Logo, manager and club each appear in several places, so these are lists, and every entry
    // gets the same value.
    for (const auto& logo : imgLogo) logo->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    for (const auto& name : managerName) name->SetText(ProfilePreferences::GetPlayerName());
    for (const auto& name : clubName) name->SetText(ProfilePreferences::GetTeamName());
    SetTextInNewspaper();
    WaitTime();
}

void ContractScreen::SetTextInNewspaper() {
    firstText->SetText(Press::Appointment());
    secondText->SetText(Press::Deal());
    thirdText->SetText(Press::PaperHeadline());
}

// Nobody has to sign.
Routine ContractScreen::WaitTime() {
    objContinue->SetActive(false);
    co_await Seconds{timeToRead};
    objContinue->SetActive(true);
}

void ContractScreen::NextToBreakingNew() {
    SoundMaster::SoundClick();
    objContract->SetActive(false);
    objBreakingNew->object().SetActive(true);
    // Called as the news appears, so its two seconds start now and not with the screen.
    objBreakingNew->SetInfo();
}

void ContractScreen::NextToMedia() {
    Analytics::Get().Send("Press_Conference");
    SoundMaster::SoundClick();
    // The conference goes without music until LeaveOnlyMusic starts it again. Instance can be
    // null, here as there.
    if (SoundMaster::Instance) SoundMaster::Instance->StopMusic();
    objBreakingNew->object().SetActive(false);
    objMedia->SetActive(true);
}

// Used on leaving the conference and again on leaving the screen: stops the running clips and
// resumes the current music. Without a SoundMaster it does nothing.
static void LeaveOnlyMusic() {
    if (!SoundMaster::Instance) return;
    SoundMaster::Instance->StopAllClip(false);
    SoundMaster::Instance->PlayCurrentMusic();
}

void ContractScreen::OpenContractEvent() {
    LeaveOnlyMusic();
    objMedia->SetActive(false);
    objNewspaper->SetActive(true);
    CountDownActiveFinishObject();
}

Routine ContractScreen::CountDownActiveFinishObject() {
    co_await Seconds{timeToRead};
    // Nothing here switches this object off, so it must start out hidden for the wait to have an
    // effect.
    objectFinish->SetActive(true);
}

void ContractScreen::EndConferenceEvent() {
    // The deck is prepared before the loading screen opens and this one hides.
    Guard("deck", [] { LocalCachingHome::Instance->PrepareData(); });
    Overlay::Get<LoadingTapToNextScreen>("account/LoadingTapToNextScreen")->OnOpenLoadinScreen();
    // Comes before the two clicks, since stopping all clips after them could cut them short.
    LeaveOnlyMusic();
    SoundMaster::SoundClick();
    SoundMaster::SoundClick(UiSound::Select);
    HideScreen();
}
