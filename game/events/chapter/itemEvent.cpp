/*
 * Fills one match button from the stored match and sends a click to the chapter page as an index
 * within the chapter, or to a notice while the match is still locked.
 */
#include "events/chapter/itemEvent.h"

#include "events/chapter/ChapEvent.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/PopupEventCtrl.h"
#include "shell/widgets/ClubLabel.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(itemEvent, Component, FIELDS(imgCLub, txtNumber, objLock, objDone, objDot, arrowClick) HANDLERS(Click))

using namespace ChapterEventLogic;

void itemEvent::SetData(int matchPosition, bool isSelected) {
    position = matchPosition;
    const EventMatch match = MatchAt(position);
    // Positions run from 0 across the chapters, numbers from 1 within one. If a chapter had 10
    // matches, position 12 would be number 3 and position 19 the final.
    const int number = position % matchesPerChapter + 1;
    imgCLub->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ClubLabel::AsRival(match.OPPONENID)));
    number == matchesPerChapter ? txtNumber->SetKey("Final") : txtNumber->SetText(number);
    objLock->SetActive(!IsOpen(position));
    objDone->SetActive(IsOpen(position) && match.STATUS != 0);
    objDot->SetActive(match.CLAIM == 0);
    arrowClick->SetActive(isSelected);
}

void itemEvent::Click() {
    if (!IsOpen(position)) return object().FindAbove<PopupEventCtrl>()->ActiveCompleteMatch();
    object().FindAbove<ChapEvent>()->ClickListButton(position % matchesPerChapter);
}
