/*
 * Fills the popup for a won cup and plays its entrance.
 */
#include "campaign/cups/popups/PopupChampionExhibition.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(PopupChampionExhibition, Component, FIELDS(txtMode, txtClub, imgClub, imgCup))

void PopupChampionExhibition::SetData(int i) {
    SoundMaster::SoundClick(UiSound::BigReward);
    txtMode->SetKey(ExhibitionLogic::modeNames.at(i));
    imgCup->SetPicture("cups/" + std::to_string(i));
    ClubLabel::Show(ClubLabel::user, imgClub, txtClub);
    // The sheet grows from 0.4 to full size in half a second and overshoots slightly before it
    // settles. The popup needs a child named sheet.
    Tween::Scale(*object().FindChild("sheet"), 1, 0.5).From(0.4f).Ease(Ease::OutBack);
}
