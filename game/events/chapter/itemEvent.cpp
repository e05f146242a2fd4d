#include "events/chapter/itemEvent.h"

#include "base/Texts.h"
#include "events/chapter/ChapEvent.h"
#include "events/chapter/ChapterEventLogic.h"
#include "shell/widgets/Overlay.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(itemEvent, Component, FIELDS(imgCLub, txtNumber, objLock, objDone, objDot, arrowClick) HANDLERS(Click))

using namespace ChapterEventLogic;

void itemEvent::SetData(int matchPosition, bool isSelected) {
    position = matchPosition;
    const EventMatch match = MatchAt(position);
    const int number = position % matchesPerChapter + 1;
    imgCLub->SetPicture(ResourceLoadUtils::LoadTeamImageByID(match.OPPONENID));
    number == matchesPerChapter ? txtNumber->SetKey("Final") : txtNumber->SetText(number);
    objLock->SetActive(!IsOpen(position));
    objDone->SetActive(IsOpen(position) && match.STATUS != 0);
    objDot->SetActive(match.CLAIM == 0);
    arrowClick->SetActive(isSelected);
}

void itemEvent::Click() {
    if (!IsOpen(position)) return Overlay::Notice(Texts::Find("Win the open matches, and two more open on the next day."));
    object().FindAbove<ChapEvent>()->ClickListButton(position % matchesPerChapter);
}
