/*
 * Keeps the strategy board in step with the match deck and queues the announcements of both sides.
 * A choice is written to the deck, whose change event reloads the choices, values and tactic
 * cached here and redraws the buttons. Each side has a Strip: AddNewNotification fills its queue,
 * and one StartNotify routine empties it into whichever elements are free. The rival's
 * announcements are drawn at random and touch no deck.
 */
#include "match/board/ControlBoardManager.h"

#include "base/Random.h"
#include "match/board/ControlBoardButton.h"
#include "match/board/ControlBoardSlider.h"
#include "match/board/TacticalElementInMatch.h"
#include "match/rules/MatchDeck.h"
#include "match/rules/MatchSides.h"
#include "services/Services.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "strength/TeamStyles.h"

COMPONENT(ControlBoardManager, Component,
          FIELDS(listControlBoardButtons, listTactical, listTacticalOther, sliderControlObject, panelCloseAll)
              HANDLERS(SetNotActiveAllControlBoard, ChangeAreaAttackButtonStateTutorial))

constexpr std::array events{"InMatch_Change_Attack_Style", "InMatch_Change_Build_Up", "InMatch_Change_Area_Attack",
                            "InMatch_Change_Defensive_Style", "InMatch_Change_Pressure"};
// The place of an event is its category, so the order must match that of the buttons and of
// StrategyConfig::axes.
constexpr int categories = events.size(), rivalValue = 5;

void ControlBoardManager::OnCreate() {
    // Comes before ShowChoices, because ShowChosen copies an icon that is set here.
    for (int i = 0; i < categories; i++) listControlBoardButtons.at(i)->SetStateForButtonOnStart(i);
    ShowChoices();
    MatchDeck::OnChange.Add(*this, [this] { ShowChoices(); });
}

void ControlBoardManager::ShowChoices() {
    const DeckDataMatch deck = MatchDeck::Get();
    choices = deck.ListTactical;
    values = deck.ListValueStrategy;
    tactic = deck.tactic;
    for (std::size_t i = 0; i < listControlBoardButtons.size(); i++) listControlBoardButtons[i]->ShowChosen(choices.at(i));
}

Routine ControlBoardManager::ShowOnStartGame() {
    // The strength lights up first; the pause keeps the choices from appearing at the same moment.
    SetCsState();
    co_await Seconds{0.8};
    for (int i = 0; i < categories; i++) {
        const int option = choices.at(i);
        AddNewNotification(true, {i, option, ValueOf(i, option)});
        // The rival's option is a coin toss, and its value is always rivalValue, not a measured
        // one.
        AddNewNotification(false, {i, Random("rival").Below(2), rivalValue});
    }
}

void ControlBoardManager::ShowRandomEffectOther() {
    RandomStream& chance = Random("rival");
    // Category 4 stands in the list twice, so it comes up more often and can even be announced
    // twice in one go. Category 1 is never drawn.
    std::vector<int> candidates{0, 2, 3, 4, 4};
    chance.Shuffle(candidates);
    candidates.resize(static_cast<std::size_t>(chance.Between(1, 2)));
    for (const int category : candidates) AddNewNotification(false, {category, chance.Below(2), rivalValue});
}

void ControlBoardManager::SetCsState() {
    listTactical.front()->SetUiCs();
    listTacticalOther.front()->SetUiCs();
}

// The sign mirrors the pressing line, since the user now defends the other goal.
void ControlBoardManager::ChangeEnds() { sliderControlObject->haft *= -1; }

void ControlBoardManager::OnClickControlBoardButton(int category) {
    // Otherwise the timer of an earlier choice would shut the options that are being opened now.
    closing.Stop();
    SetNotActiveAllControlBoard();
    listControlBoardButtons.at(category)->SetStateOptionObject(true);
    panelCloseAll->SetActive(true);
}

void ControlBoardManager::SetNotActiveAllControlBoard() {
    for (const auto& button : listControlBoardButtons) button->SetStateOptionObject(false);
    panelCloseAll->SetActive(false);
}

Routine ControlBoardManager::CloseSoon() {
    co_await Seconds{1};
    SetNotActiveAllControlBoard();
}

void ControlBoardManager::ChangeAreaAttackButtonStateTutorial(bool state) { listControlBoardButtons.at(2)->SetResponsive(state); }

void ControlBoardManager::Choose(int category, int option) {
    MatchDeck::Change([&](DeckDataMatch& deck) { deck.ListTactical.at(category) = option; });
    Analytics::Get().Send(events.at(category));
    AddNewNotification(true, {category, option, ValueOf(category, option)});
    // With two options, 1 - option is the one given up. If it was worth 5, a second announcement
    // shows -5; if it was worth nothing, there is none.
    if (const int lost = ValueOf(category, 1 - option)) AddNewNotification(true, {category, 1 - option, -lost});
    closing.Stop();
    closing = CloseSoon();
    // Until the first tutorial step is stored the buttons don't lock, so the lessons can go on.
    // Later a choice locks all of them, not just its own.
    if (!TutorialPlayerPrefef::GetTutorialData().MatchStep_1) return;
    for (const auto& button : listControlBoardButtons) button->LockButton();
}

int ControlBoardManager::ValueOf(int category, int option) const {
    // Values lie in pairs by category: category 3 with option 1 is node 7.
    const auto node = static_cast<std::size_t>(2 * category + option);
    // An option that doesn't suit the coach's tactic is worth 0, and in a ranking match every
    // option is.
    return TeamStyles::Suits(tactic, node) && !MatchSides::IsRanking() ? values.at(node) : 0;
}

void ControlBoardManager::AddNewNotification(bool isUsers, Announcement announcement) {
    if (MatchSides::IsRanking()) announcement.value.reset();  // no choice counts there
    Strip& strip = isUsers ? own : other;
    strip.waiting.push_back(announcement);
    // A running routine picks up the new entry by itself; a second one would take from the same
    // queue and break the spacing.
    if (!strip.announcing.IsRunning()) strip.announcing = StartNotify(isUsers);
}

Routine ControlBoardManager::StartNotify(bool isUsers) {
    auto& waiting = (isUsers ? own : other).waiting;
    const auto& slots = isUsers ? listTactical : listTacticalOther;
    while (!waiting.empty()) {
        // Starts at the second element, as the first belongs to the strength. If all are still
        // showing, the entry stays in the queue and the search is repeated in the next frame.
        const auto slot = std::find_if(slots.begin() + 1, slots.end(), [](const auto& element) { return element->IsReady(); });
        if (slot == slots.end()) {
            co_await NextFrame{};
            continue;
        }
        const Announcement next = waiting.front();
        waiting.pop_front();
        const ControlBoardButton& button = *listControlBoardButtons.at(next.category);
        (*slot)->SetUi(button.OptionName(next.option), button.OptionIcon(next.option), next.value);
        // Spaces the announcements out; each element stays up longer than this, so several can be
        // seen together.
        co_await Seconds{0.8};
    }
}
