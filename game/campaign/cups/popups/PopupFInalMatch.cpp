/*
 * Lists the results of one round and, when closed, hands control back to the bracket, which may
 * then open the champion popup.
 */
#include "campaign/cups/popups/PopupFInalMatch.h"

#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/PanelMatchExhibition.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "leagues/fixtures/ScheduleItemNewLeague.h"
#include "shell/sound/SoundMaster.h"
#include "ui/lists/LongList.h"

COMPONENT(PopupFInalMatch, Component, FIELDS(txtRound, resultList, listBox) HANDLERS(Close))

void PopupFInalMatch::SetDataScheduleEndMatch(int mode, int indexRound) {
    constexpr float rowStep = 100, mostRows = 6.6f;
    const std::vector<MatchExhibition> ties = ExhibitionLogic::FixturesOf(mode, indexRound);
    txtRound->SetKey(ExhibitionLogic::roundNames.at(indexRound));
    // The box grows with the rows up to a limit: 2 ties give a height of 200, while 16 stop at
    // 660.
    listBox->rect.SetHeight(rowStep * std::min(static_cast<float>(ties.size()), mostRows));
    resultList->Clear();
    // The function holds its own copy of the ties, so a row can still be filled after this method
    // has returned.
    resultList->Show<ScheduleItemNewLeague>(std::ssize(ties), [ties](ScheduleItemNewLeague& row, int i) {
        const MatchExhibition& tie = ties[i];
        row.SetNameCLubHome(tie.IDHOME);
        row.SetNameClubAway(tie.IDAWAY);
        row.SetScore(tie.SCROEHOME, tie.SCOREAWAY);
        if (tie.IDHOME == 0) row.SetColorMyItem();
    });
    resultList->ScrollToTop();
}

void PopupFInalMatch::Close() {
    SoundMaster::SoundClick();
    // Hidden before the bracket is told, since that call may open the next popup.
    object().SetActive(false);
    PopupExhibition::Instance->panelMatchExhibition->CLickUpdateFinalMatch();
}
