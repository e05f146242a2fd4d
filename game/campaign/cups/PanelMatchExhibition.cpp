/*
 * Shows the bracket of one cup, one view at a time. The chosen mode and view are kept in two
 * fields, and ShowRound is where the view changes: it fills the cards, then brings the tabs and
 * the dots into line. After a won match the screen asks for the results popup, and its closing
 * comes back to CLickUpdateFinalMatch, which draws the view again and may go on to the champion.
 */
#include "campaign/cups/PanelMatchExhibition.h"

#include "base/Texts.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/ItemMatchPair.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "ui/layout/LayoutGroup.h"
#include "ui/lists/ScrollView.h"

COMPONENT(PanelMatchExhibition, Component,
          FIELDS(pbMatchPair, objRound32168, objContainer, matchPairFinal, listImgButtonRound, listObjLockButtonRound, listObjDotNotice)
              HANDLERS(ClickOpenRound, ClickOpenPopupReward))

using Cups = ExhibitionLogic;

void PanelMatchExhibition::SetDataTypeLeagueExhibition(int i) {
    _modeLeague = i;
    // The final has no view of its own, so round 4 opens view 3, while round 1 opens 1. A
    // completed cup needs its own case, because the current round then belongs to another cup.
    ShowRound(Cups::IsCompleted(i) ? Cups::semiFinal : std::min(Cups::CurrentRound(), Cups::semiFinal));
}

void PanelMatchExhibition::ClickOpenRound(int i) {
    static constexpr std::array before{"Please complete Round of 32 first", "Please complete Round of 16 first",
                                       "Please complete Quarter-Final first"};
    SoundMaster::SoundClick();
    // Round 0 of an open cup is reached from the start, so i is at least 1 when a text is looked
    // up; the three texts serve rounds 1 to 3.
    if (!Cups::IsReached(_modeLeague, i))
        Overlay::Notice(Texts::Find(before.at(i - 1)));
    else if (i != _indexSchedule)
        ShowRound(i);
}

void PanelMatchExhibition::ShowRound(int indexSchedule) {
    _indexSchedule = indexSchedule;
    const bool isLastView = indexSchedule == Cups::semiFinal;
    objRound32168->object().SetActive(!isLastView);
    matchPairFinal->object().SetActive(isLastView);
    if (isLastView)
        matchPairFinal->SetDataItemMatchPair(_modeLeague);
    else
        SetDataMatchSchedule(indexSchedule);
    SetUiButtonRound();
    CheckDotNoticeReward();
}

void PanelMatchExhibition::SetDataMatchSchedule(int indexSchedule) {
    const std::vector<MatchExhibition> ties = Cups::FixturesOf(_modeLeague, indexSchedule);
    // The cards of the previous round have to go first, or the new ones would be added to them.
    objContainer->object().DestroyChildren();
    // Rounds of 16 and 8 ties take two columns, the 4 quarter-finals take one.
    objContainer->SetColumns(ties.size() > 4 ? 2 : 1);
    // Testing i + 1 keeps an empty list out of the loop and leaves a tie without a partner
    // undrawn. 16 ties make 8 cards.
    for (std::size_t i = 0; i + 1 < ties.size(); i += 2)
        pbMatchPair.Make<ItemMatchPair>(&objContainer->object())->SetDataItemMatchPair(ties[i], ties[i + 1]);
    objRound32168->ScrollToStart();
}

void PanelMatchExhibition::SetUiButtonRound() {
    for (int round = 0; const auto& tab : listImgButtonRound) {
        const bool isOpen = Cups::IsReached(_modeLeague, round);
        tab->SetLook(round == _indexSchedule ? "tabChosen" : isOpen ? "tab" : "tabLocked");
        // The increment belongs in this last use, since the look above still needs the number of
        // this tab.
        listObjLockButtonRound.at(round++)->SetActive(!isOpen);
    }
}

void PanelMatchExhibition::CheckDotNoticeReward() {
    for (const auto& dot : listObjDotNotice) dot->SetActive(Cups::CanClaim(_modeLeague));
}

void PanelMatchExhibition::ClickOpenPopupReward() {
    SoundMaster::SoundClick();
    PopupExhibition::Instance->OpenPopupFinalReward(_modeLeague);
}

void PanelMatchExhibition::ShowPopupFinalMatch() {
    // Progress has already moved on when this runs: with round 2 now current, the results are
    // those of round 1. After the final it has moved to the next cup, so the round is named
    // directly.
    PopupExhibition::Instance->ShowPopupFinalMatch(_modeLeague, Cups::IsCompleted(_modeLeague) ? Cups::final : Cups::CurrentRound() - 1);
}

void PanelMatchExhibition::CLickUpdateFinalMatch() {
    ShowRound(_indexSchedule);
    // Winning the final of mode 1 makes 2 the current mode, which opens the champion popup. After
    // an earlier round the current mode is still 1.
    if (Cups::CurrentMode() == _modeLeague + 1) PopupExhibition::Instance->OpenPopupChampion(_modeLeague);
}
