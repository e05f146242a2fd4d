/*
 * Shows one opponent with its state, and passes a tap on to the cup screen above it. SetData1 must
 * come first: until then the item counts as locked and ignores taps. The panel fills its items
 * with fixed opponents instead of stored ones.
 */
#include "campaign/older/ExhibitionMatchItem.h"

#include "campaign/older/CupListScreen.h"
#include "data/competitions/TeamRepository.h"
#include "matchday/MatchKind.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(ExhibitionMatchItem, Component, FIELDS(tmpTeamName, imgTeam, locked, done) HANDLERS(CLickBtnMatch))
COMPONENT(ExhibitionPanel, Component, FIELDS(listMatch))

void ExhibitionMatchItem::SetData1(int teamId, int status) {
    statusmatch = status;
    _team = TeamRepository::GetTeamInDbByIndex(teamId).value();
    ClubLabel::Show(teamId, imgTeam, tmpTeamName);
    SetImgDefault();
    locked->SetActive(status == Locked);
    done->SetActive(status == Played);
}

void ExhibitionMatchItem::CLickBtnMatch() {
    if (statusmatch == Locked) return;
    SoundMaster::SoundClick();
    // A played match is shown without an item to kick off, so the screen turns to its score.
    object().FindAbove<CupListScreen>()->ShowMatch(_team, statusmatch == Next ? this : nullptr);
    // Has to follow ShowMatch, which resets the look of all items.
    Find<Image>()->SetLook("rungChosen");
}

void ExhibitionMatchItem::GoToPrepare() const {
    SoundMaster::SoundClick();
    MatchSource::Open(MatchKind::Cup, _team.ID);
}

void ExhibitionPanel::CheckNewDay() {
    static constexpr std::array _listTeamExhibition{215, 217, 222};
    // Only the first opponent can be played; at() throws if the panel has more than three items.
    for (std::size_t i = 0; i < listMatch.size(); i++)
        listMatch[i]->SetData1(_listTeamExhibition.at(i), i == 0 ? ExhibitionMatchItem::Next : ExhibitionMatchItem::Locked);
}
