/*
 * Plays the winter event, the quiz and the chapter event, each as an errand that returns before
 * its first tap if the level, today's notes or the event itself give no reason to go. What is open
 * is asked of the event's own logic, while all that changes it goes through taps on the screen.
 * The notes in the diary keep an errand from running twice on a day, and they also steer what he
 * buys.
 */
#include "base/time/DateTime.h"
#include "data/events/EventRows.h"
#include "data/players/FootballerRepository.h"
#include "data/tables/FormationConfig.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/quiz/QuizProgress.h"
#include "events/quiz/questions/TargetCardEvent.h"
#include "events/timeline/EventNewMatchConfig.h"
#include "events/timeline/TimelineLogic.h"
#include "gameplan/TacticConfig.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"

using namespace Hands;

// After a first purchase he saves for one of the event's players.
static bool SavesForEventPlayer() { return Diary::HasDone("event shop") && !Diary::HasDone("event player"); }

// First come the free packs, of which either may be missing, then the offers of three tabs. It
// begins on the event's screen and goes back to it at the end.
static void VisitEventShop() {
    Tap("Gifts");
    for (const char* pack : {"Claim_Free_Pack", "Claim_Daily_Free_Pack"}) {
        if (!TapIfThere(pack)) continue;
        Wait(0.5);
        TapIfThere("OnClickButtonPurchase");
        Dismiss();
    }
    Tap("Exchange");
    for (const std::string_view tab : {"Players", "Contracts", "Resources"}) {
        Tap(tab);
        for (const Thing& offer : All("price")) {
            const int before = Held(RewardKind::WinterExchange);
            // Players need 8000 held. Other offers need 1500, but also 8000 while he saves: with
            // 5000 he buys a contract before his first purchase, and none after it until he has an
            // event player.
            if (before < (tab == "Players" || SavesForEventPlayer() ? 8000 : 1500) || !TryTap(offer)) continue;
            Wait(0.5);
            if (!TapIfThere("OnClickConfirmButton")) continue;
            Dismiss();
            // Only a fall in what he holds counts as a purchase. If the confirm button is still
            // there, its popup must be closed, or it would lie over the next offer.
            if (Held(RewardKind::WinterExchange) < before) Diary::Did(tab == "Players" ? "event player" : "event shop");
            if (Find("OnClickConfirmButton")) Back();
        }
    }
    Back();
}

// He changes formation or tactic for a match, or fields the best of his squad who will do.
static void MeetCondition(const EventNewMatchConfig::Condition& condition) {
    Enter("GamePlanScreen");
    if (condition.kind == condition.Formation) {
        ChangePlan("Formation", FormationConfig::names.at(condition.values.front()));
    } else if (condition.kind == condition.Tactic) {
        ChangePlan("Tactic", TacticConfig::Find(condition.values.front())->name);
    } else {
        std::vector<Footballer> fitting = FootballerRepository::GetListFootballer();
        // Of the whole squad only the cards that meet the condition stay. If none does, the plan
        // is left as it is, and the caller finds the match still refused and passes over it.
        std::erase_if(fitting, [&](const Footballer& card) { return !EventNewMatchConfig::IsMetBy(condition, card.ID); });
        if (!fitting.empty()) Cards::Field(std::ranges::max(fitting, {}, &Footballer::OVR));
    }
    LeaveFor("EventNewScreen");
}

// The status is asked anew at each node, so a node that becomes current through the one before it
// is still taken in the same walk.
static void WalkRoads(TimelineLogic::Phase phase) {
    using namespace TimelineLogic;
    for (const EventNew& node : NodesOf(phase)) {
        if (StatusOf(node) != NodeStatus::Current) continue;
        // The refusal is asked twice, because a new plan can lift the first one. Any other
        // refusal, or a condition still unmet, skips the node.
        if (node.ISMATCH && CanKickOff(node) == Refusal::Condition) MeetCondition(*EventNewMatchConfig::Find(node));
        if (node.ISMATCH && CanKickOff(node) != Refusal::None) continue;
        Tap("node" + std::to_string(node.ID));
        if (node.ISMATCH) {
            Tap("GotoPrePare");
            PlayMatch();
        } else {
            Tap("claimGift");
            Dismiss();
        }
    }
    // The final prize needs a finished phase and is taken once.
    if (!IsFinished(phase) || IsFinalClaimed(phase)) return;
    Tap("btnClaimReward");
    Dismiss();
    Diary::Did(phase == Christmas ? "Christmas final" : "New Year final");
}

void Errands::WinterEvent() {
    if (ManagerLevel() < eventLevel || Diary::DidToday("winter event") || DateTime::Now().Hour() < 18) return;
    Enter("EventNewScreen");
    // Noted before the taps that can throw, so that a visit that breaks off isn't begun again on
    // the same day.
    Diary::Did("winter event");
    Tap("OpenCampaignQuest");
    Wait(0.5);
    Diary::Did("event quest", TapEach("Claim", Last("rootDailyMissions")));
    Back();
    VisitEventShop();
    Tap("Christmas");
    WalkRoads(TimelineLogic::Christmas);
    if (TimelineLogic::IsNewYearLocked()) return;
    Tap("New Year");
    WalkRoads(TimelineLogic::NewYear);
}

// He is no expert: he takes the first answer, or puts the cards down in their order.
static void AnswerQuestion() {
    Wait(1);
    if (const std::vector<Thing> answers = All("OnOpenPopupGuessNation"); !answers.empty()) {
        Tap(answers.front());
        Tap("OnValidateAnswer");
    } else {
        // The targets are found by their component, the cards by number: card0 goes to the first
        // target, card1 to the second, and so on.
        const std::vector<Thing> targets = All([](Object& object) { return bool(object.Find<TargetCardEvent>()); });
        for (std::size_t i = 0; i < targets.size(); i++) Drag(Last("card" + std::to_string(i)), targets[i]);
        Tap("Submit");
    }
    Tap("nextQuestionButton");
    Diary::Did("quiz question");
}

void Errands::Quiz() {
    if (ManagerLevel() < eventLevel || !QuizCalendar::HasQuestions(DateTime::Now()) || Diary::DidToday("quiz question")) return;
    Enter("EventNewScreen");
    Enter("AOnOpenMiniGame", "MiniGameScreen");
    const auto isAsked = [] { return !All("OnOpenPopupGuessNation").empty() || !All("card0").empty(); };
    for (int tries = 0; !isAsked() && tries < 3; tries++) Tap("START"), Wait(1);  // a new kind of question is explained first
    while (!QuizProgress::Stored().value().IsDone()) AnswerQuestion();
    Wait(1);
    if (!QuizProgress::HasClaimable(*QuizProgress::Stored())) return;
    Tap("rewardsButton");
    // This waits until the steps are there. All doesn't wait, and at() would throw on an empty
    // list.
    Last("listItemRewardPoints");
    for (int step = 0; step < MiniGameEventDataModel::steps; step++) {
        // The progress is read again for each step, since the claim before it may have changed it.
        if (QuizProgress::StateOf(*QuizProgress::Stored(), step) != QuizProgress::StepState::Claimable) continue;
        Tap(All("listItemRewardPoints").at(step));
        Tap("Claim");
        Diary::Did("quiz reward");
    }
}

void Errands::ChapterEvent() {
    using namespace ChapterEventLogic;
    if (ManagerLevel() < eventLevel || Wins() == chapters * matchesPerChapter || Diary::DidToday("chapter event")) return;
    Enter("EventNewScreen");
    Enter("Chapter event", "EventScreen");
    Diary::Did("chapter event");
    // Whole division gives the chapter he is in: if a chapter had 5 matches, 7 wins would give 7 /
    // 5 + 1 = 2.
    const int chapter = Wins() / matchesPerChapter + 1;
    Tap("Play");
    for (int i = 0; i < matchesPerChapter; i++) {
        // The same i counts positions within the chapter for the logic and entries on the screen,
        // so both must keep the same order.
        if (!CanKickOff(FirstPosition(chapter) + i) || Held(RewardKind::Energy) < 5) continue;
        Tap(All("match").at(i));
        Tap("GoToPrepare");
        if (PlayMatch() != Played::Won) break;
        Tap(All("match").at(i));
        Tap("ClickReward");
        Tap("ClaimRewardMatch");
        Dismiss();
        if (!Find("ClickReward")) Back();
    }
    // Claims are looked for twice, on the chapter's own screen and on the one that Back leads to.
    TapEach("Claim");
    Back();
    TapEach("Claim");
}
