/*
 * Shows one chapter as a ticket, with its wins counted from the event's total, and leads on from
 * it. An open chapter goes to its page, a closed one to a notice that repeats the condition on the
 * cover.
 */
#include "events/chapter/EventChapterTicket.h"

#include "base/Texts.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/PopupEventCtrl.h"
#include "shell/frames/CountBar.h"
#include "shell/frames/LockCover.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/Dot.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(EventChapterTicket, Component, FIELDS(txtTitle, imgFinalist, wins, btnOpen, cover, dot) HANDLERS(Open))

using namespace ChapterEventLogic;

std::string EventChapterTicket::Condition(int chapter) { return Texts::Format("Win all matches of chapter {0} first", chapter - 1); }

void EventChapterTicket::Show(int number) {
    chapter = number;
    // Wins are counted over the whole event: 14 of them show as 10, 4 and 0 in the three chapters.
    const int won = std::clamp(Wins() - FirstPosition(chapter), 0, matchesPerChapter);
    txtTitle->SetText(Texts::Format("Chapter {0}", chapter));
    // The position just before the next chapter is this one's last match: 9 for chapter 1.
    imgFinalist->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ClubLabel::AsRival(MatchAt(FirstPosition(chapter + 1) - 1).OPPONENID)));
    wins->Set(won, matchesPerChapter);
    won < matchesPerChapter ? btnOpen->SwitchToYellow() : btnOpen->SwitchToBlue();
    btnOpen->Label()->SetKey(won < matchesPerChapter ? "Play" : "Results");
    btnOpen->object().SetActive(IsChapterOpen(chapter));
    dot->Ask("EventChapter" + std::to_string(chapter));
    cover->SetCondition(IsChapterOpen(chapter) ? "" : Condition(chapter));
}

void EventChapterTicket::Open() {
    const auto popups = object().FindAbove<PopupEventCtrl>();
    // Both calls count chapters from 0 and add the 1 again themselves.
    IsChapterOpen(chapter) ? popups->ShowChapter(chapter - 1) : popups->ActiveListComplete(chapter - 1);
}
