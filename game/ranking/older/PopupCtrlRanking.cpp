/*
 * Shows one of two popups over the ladder, each switched on before it gets its data. The one for
 * the user's first place takes only the place from the caller and reads his club and Elo from what
 * is stored for him. The one for a listed club is filled from the ladder entry alone: its name,
 * strength, starters and substitutes.
 */
#include "ranking/older/PopupCtrlRanking.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "gameplan/PitchHomePanel.h"
#include "gameplan/screen/Pitch.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "state/common/HomeAsset.h"
#include "state/preferences/CompetitionPreferences.h"
#include "ui/lists/LongList.h"

COMPONENT(PopupFirstRanking, Component, FIELDS(txtNameClub, txtElo, txtRank, imgClub))
COMPONENT(PopupInforRanking, Component, FIELDS(txtname, txtCollectiveStrength, imgSpirit, pitch, ltPlayerSub) HANDLERS(DeActiveWithFade))
COMPONENT(PopupCtrlRanking, Component, FIELDS(popupSetRank, popupInforPlayer))

void PopupCtrlRanking::ShowPopupFirst(int place) {
    SoundMaster::SoundClick();
    popupSetRank->object().SetActive(true);
    popupSetRank->SetData(place);
}

void PopupCtrlRanking::ShowPopupInforRank(const Ranking& entry) {
    SoundMaster::SoundClick();
    popupInforPlayer->object().SetActive(true);
    popupInforPlayer->SetData(entry);
}

void PopupFirstRanking::SetData(int place) {
    ClubLabel::Show(ClubLabel::user, imgClub, txtNameClub);
    txtElo->SetText(N0(CompetitionPreferences::GetEloRanking()));
    txtRank->SetText(place);
}

void PopupInforRanking::SetData(const Ranking& entry) {
    txtname->SetText(Texts::Format("{0}'Team", entry.namePlayer));
    txtCollectiveStrength->SetText(N0(entry.collectiveStrength));
    pitch->FillRanking(entry.formation, entry.listMain);
    LoadSub(entry.LisSubs);
}

// Takes the list by value, since it removes the empty places before showing the cards: five
// entries with two of them null give three cards. Without this the lambda would dereference null.
// It keeps its own copy of the list, so the cards don't depend on this parameter.
void PopupInforRanking::LoadSub(DeckPlayers substitutes) {
    std::erase(substitutes, nullptr);
    ltPlayerSub->Show<PlayerFormationScript>(
        std::ssize(substitutes), [substitutes](PlayerFormationScript& card, int k) { card.SetDataRanking(*substitutes.at(k)); });
}

// Turns the spirit value into an index into the spirit pictures; SetData doesn't call it.
void PopupInforRanking::SetImageSpirit(int spirit) {
    imgSpirit->SetPicture(HomeAsset::spTeamSpirit.at(PitchHomePanel::SpiritPicture(static_cast<float>(spirit))));
}
