/*
 * Shows a player's personality picks and the team role they lead to, and keeps one tentative pick
 * in `waiting` until it is confirmed. SetInforData fills the tab from the stored row and empties
 * `waiting`; CheckTeamRoleAfterChoose sets it and previews the result. CLickTraining then hands
 * that pick to the confirmation popup, and Training writes it and fills the tab again. Nothing is
 * stored before Training.
 */
#include "training/personality/PersonalityPanelTraining.h"

#include "base/Texts.h"
#include "data/players/TeamRoleRepository.h"
#include "shell/sound/SoundMaster.h"
#include "shell/sound/Vibrator.h"
#include "shell/widgets/ButtonSwitch.h"
#include "training/PopupTraining.h"
#include "training/RankStars.h"
#include "training/TrainedPlayer.h"
#include "training/personality/PersonalityItem.h"
#include "training/personality/PopupConfirmUpgrade.h"

COMPONENT(PersonalityPanelTraining, Component,
          FIELDS(txtStarRemain, starsLeft, txtCashBonus, txtConditionBonus, txtTeamSprBonus, txtTeamRoleName, stars, listPersonalityItems,
                 btnUpgrade) HANDLERS(CLickTraining, Training))

void PersonalityPanelTraining::SetInforData(const Footballer& footballer) {
    _footballer = footballer;
    waiting.reset();
    const FootballerTeamRole row = TrainedPlayer::Role(footballer.ID);
    const int picked = PersonalityLogic::PickCount(row), open = PersonalityLogic::OpenStar(row);
    // Stars beyond the fifth give no pick, so seven stars with three picks made leave min(7, 5) -
    // 3 = 2. The outer max keeps the number from going below zero.
    txtStarRemain->SetText(std::max(std::min(row.TYPE, PersonalityLogic::picks) - picked, 0));
    starsLeft->SetActive(picked < PersonalityLogic::picks);
    stars->Set(row.TYPE);
    SetTextTeamRoleAfterChoose(row.TEAMROLEID);
    for (const auto& item : listPersonalityItems) {
        const int star = item->starRequest;
        // The open star must be tested first, because the next condition would take it too. With
        // four stars and star 3 open, items 1 and 2 are done, 3 is active, and 4 and 5 stay
        // locked. With no pick open, every star he has counts as done.
        if (star == open)
            item->SetDataIsActive();
        else if (star <= (open != 0 ? open : row.TYPE))
            item->SetDataDone(PersonalityLogic::Picked(row, star));
        else
            item->SetDataNotActive();
    }
    // Gray matches the emptied `waiting`; CheckTeamRoleAfterChoose turns it green.
    btnUpgrade->SwitchToGray();
    btnUpgrade->object().SetActive(picked != PersonalityLogic::picks);
}

void PersonalityPanelTraining::SetTextTeamRoleAfterChoose(int roleId) {
    // An id without a team role gives a default one, so the texts are still filled.
    const TeamRole role = TeamRoleRepository::GetTeamRoleInDbByIndex(roleId).value_or(TeamRole());
    const auto [cash, condition, spirit] = PersonalityLogic::Effects(role);
    txtTeamRoleName->SetKey(role.TEAMROLE);
    txtCashBonus->SetText(Texts::Format("+{0}% bonus", cash));
    txtConditionBonus->SetText(Texts::Format("+{0} {0?player|players}", condition));
    txtTeamSprBonus->SetText(Texts::Format("+{0} points", spirit));
}

void PersonalityPanelTraining::CheckTeamRoleAfterChoose(PersonalityLogic::Pick pick) {
    waiting = pick;
    stars->Set(pick.star);
    // With gets the row by value, so the preview leaves the stored row as it is.
    SetTextTeamRoleAfterChoose(PersonalityLogic::With(TrainedPlayer::Role(_footballer.ID), pick).TEAMROLEID);
    btnUpgrade->SwitchToGreen();
}

// A star that he has is locked only by an earlier pick.
void PersonalityPanelTraining::TellWhyLocked(int star) const {
    const bool hasStar = TrainedPlayer::Star(_footballer.ID) >= star;
    PopupTraining::Instance->OpenNotEnough(hasStar ? TrainingNotice::NoPick : TrainingNotice::StarForPick, star);
}

void PersonalityPanelTraining::CLickTraining() {
    SoundMaster::SoundClick();
    PopupTraining& popups = *PopupTraining::Instance;
    if (!waiting) return popups.OpenNotEnough(TrainingNotice::NoPick);
    popups.ShowPopupConfirmUpgrade();
    // The popup wants the place among the ten, counted from 0: star 3 gives 4 for left and 5 for
    // right.
    popups.popupConfirmUpgrade->SetData(_footballer, waiting->Option());
}

void PersonalityPanelTraining::Training() {
    PopupTraining::ClosePopup();
    // Write checks the pick against the stored row again. After a success the refill empties
    // `waiting`, so another call stops here.
    if (!waiting || !PersonalityLogic::Write(_footballer.ID, *waiting)) return;
    SetInforData(_footballer);
    PopupTraining::Instance->OpenNotEnough(TrainingNotice::PersonalityDone);
    Vibrator::Vibrate(100);
}
