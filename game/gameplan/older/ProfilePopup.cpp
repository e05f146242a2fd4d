/*
 * Fills one player's details from the database, and pops a profile card in and out. Opening and
 * closing each leave their last step to the same timer.
 */
#include "gameplan/older/ProfilePopup.h"

#include "data/players/FootballerRepository.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ProfileInformation, Component, FIELDS(tmpName, tmpNumber, avatar))
COMPONENT(ProfilePopup, Component, FIELDS(profile, bg, _name, _number) HANDLERS(TapBGToClose))

void ProfileInformation::SetInformationPlayer(int currentPlayerID) {
    // value() throws for an ID that has no footballer, so callers must pass one that exists.
    const Footballer footballer = FootballerRepository::GetFootballerInDbByID(currentPlayerID).value();
    tmpNumber->SetText(footballer.NUMBER);
    tmpName->SetText(footballer.DISPLAYNAME);
    avatar->SetPicture(ResourceLoadUtils::LoadFootballerImageByNumber(footballer.NUMBER));
}

void ProfilePopup::After(double seconds, Tween::Action action) {
    // One step at most may wait. If the card is reopened within 0.4 s of a close, the close's step
    // would otherwise switch it off while it grows.
    waiting.Cancel();
    waiting = Tween::Sequence(*this).Wait(seconds).Call(std::move(action));
}

void ProfilePopup::ActiveProfile(const std::string& name, const std::string& number) {
    profile->SetActive(true);
    Tween::Scale(profile, 1, 0.5).From(0).Ease(Ease::OutBack);
    After(0.45, [this, name, number] {
        SetName(name);
        SetNumber(number);
        bg->SetActive(true);
    });
}

void ProfilePopup::TapBGToClose() {
    bg->SetActive(false);
    Tween::Scale(profile, 0, 0.5).Ease(Ease::InBack);
    After(0.4, [this] { profile->SetActive(false); });
}
