/*
 * Draws the two options of a star and answers clicks on them. Show stores the status and paints
 * everything from it and the marked side, so what Click does depends on the last Show. A picked or
 * locked star only leads to an explanation; on an open one the side is marked and handed to the
 * panel above, and nothing is stored here.
 */
#include "training/personality/PersonalityItem.h"

#include "shell/sound/SoundMaster.h"
#include "state/common/HomeAsset.h"
#include "training/PopupTraining.h"
#include "training/personality/PersonalityConfig.h"
#include "training/personality/PersonalityPanelTraining.h"
#include "ui/layout/Theme.h"

COMPONENT(PersonalityItem, Component,
          FIELDS(imgStar, txtStar, options, logos, labels, hints) OPTIONAL(starRequest) HANDLERS(ClickLeft, ClickRight))

using Side = PersonalityLogic::Side;

void PersonalityItem::Show(Status status, Side marked) {
    isStatus = status;
    imgStar->SetPicture(HomeAsset::stars.at(status == Picked ? 2 : 0));
    txtStar->SetText(starRequest);
    txtStar->SetColor(Theme::ReadColor(status == Picked ? "ink" : "paper"));
    // Open with no side marked: both options are lit and both hints show. Once a side is marked
    // the other is dimmed, and a locked star, which has no mark, is dimmed on both sides.
    const bool isWaiting = status == Open && marked == Side::None;
    for (std::size_t i = 0; i < options.size(); i++) {
        const PersonalityLogic::Pick pick{starRequest, i == 0 ? Side::Left : Side::Right};
        const bool isMarked = pick.side == marked, isLit = isMarked || isWaiting;
        options[i]->SetLook(isMarked ? "trainingOptionChosen" : "trainingOption");
        hints.at(i)->SetActive(isWaiting);
        logos.at(i)->SetPicture(PersonalityConfig::Logo(pick.Option()));
        logos.at(i)->SetOpacity(isLit ? 1 : 0.4f);
        labels.at(i)->SetKey(PersonalityConfig::Name(pick.Option()));
        labels.at(i)->SetColor(isLit ? Color{255, 255, 255} : Color{144, 144, 148});
    }
}

void PersonalityItem::Click(Side side) {
    if (isStatus == Picked) return PopupTraining::Instance->OpenNotEnough(TrainingNotice::PickedAlready);
    if (isStatus == Locked) return object().FindAbove<PersonalityPanelTraining>()->TellWhyLocked(starRequest);
    SoundMaster::SoundClick();
    // Shown as Open again, not Picked, so a click on the other side can still move the mark.
    Show(Open, side);
    object().FindAbove<PersonalityPanelTraining>()->CheckTeamRoleAfterChoose({starRequest, side});
}
