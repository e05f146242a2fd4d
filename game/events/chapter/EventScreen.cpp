/*
 * Fills the event's first page whenever it is enabled or a match is booked, and passes the news on
 * to the chapter page if that is open.
 */
#include "events/chapter/EventScreen.h"

#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/EventChapterTicket.h"
#include "events/chapter/ItemRewardEvent.h"
#include "events/chapter/PopupEventCtrl.h"
#include "matchday/rules/MatchLogicManager.h"

COMPONENT(EventScreen, BaseScreen, FIELDS(listitemChap, listRewardsPack))

// A match may be left by a shortcut, which reloads nothing below it.
void EventScreen::OnCreate() {
    MatchLogicManager::OnBooked.Add(*this, [this](const BookedResult&) { Reload(); });
}

bool EventScreen::Reload() {
    // Comes first, because the tickets and packs below read the counters it updates.
    ChapterEventLogic::CheckDayEvent();
    for (int i = 0; i < ChapterEventLogic::chapters; i++) {
        listitemChap.at(i)->Show(i + 1);
        listRewardsPack.at(i)->SetData(i);
    }
    Find<PopupEventCtrl>()->UpdateAfterMatch();
    return true;
}

// Reload would choose the default match again; this only redraws.
void EventScreen::OnUncovered() { Find<PopupEventCtrl>()->FollowLineUp(); }
