/*
 * Plays the entrance of the match record as a timed chain of slides and fades, and can cut it
 * short at any point. ShowUI hides the elements and starts Chain, which adds its tweens to a
 * shared list. SkipUI finishes those tweens and shows the rest, and Chain ends by calling it too,
 * so both ways lead to the same final state.
 */
#include "matchday/result/EndMatchAnimUI.h"

#include "matchday/result/FadingRows.h"

COMPONENT(EndMatchAnimUI, Component, FIELDS(leftTeam, rightTeam, score, records, goalsLeft, goalsRight, btnContinue, btnSkip))

static constexpr float Way = 120;

// The skip button is left out, as it is switched on and off and not faded.
std::vector<Ref<Group>> EndMatchAnimUI::Elements() const {
    return {leftTeam, rightTeam, score, records, goalsLeft, goalsRight, btnContinue};
}

void EndMatchAnimUI::ShowUI() {
    for (const auto& element : Elements()) element->SetOpacity(0);
    btnSkip->SetActive(true);
    chain = Chain();
}

Routine EndMatchAnimUI::Chain() {
    co_await Seconds{0.5};
    FadeIn(leftTeam, {-Way, 0}, 0.75);
    FadeIn(rightTeam, {Way, 0}, 0.75);
    FadeIn(score, {0, Way}, 0.5);
    co_await Seconds{0.5};
    FadeIn(records, {0, -Way}, 0.75);
    // The rows have an opacity of their own, so fading in the group around them isn't enough. The
    // list must be filled by now, 1 second after ShowUI.
    records->Find<FadingRows>()->RunAnim();
    co_await Seconds{1.5};
    FadeIn(goalsLeft, {-Way, 0}, 0.75);
    FadeIn(goalsRight, {Way, 0}, 0.75);
    for (const auto& list : {goalsLeft, goalsRight}) list->Find<FadingRows>()->RunAnim();
    co_await Seconds{1.5};
    FadeIn(btnContinue, {0, -Way}, 0.75);
    co_await Seconds{0.5};
    SkipUI();
}

// The current position is taken as the goal, so the element must be at rest in its place. A left
// club placed at x 200 starts at 80 and slides right.
void EndMatchAnimUI::FadeIn(const Ref<Group>& element, Vec2 from, double fadeTime) {
    const Vec2 place = element->rect().Position();
    tweens.push_back(Tween::Move(element, place, fadeTime).From(place + from).Ease(Ease::OutCubic));
    tweens.push_back(Tween::Fade(element, 1, fadeTime));
}

void EndMatchAnimUI::SkipUI() {
    // The list is emptied before the tweens are completed, so a second call finds none to
    // complete. Completing them also puts half-moved elements in their places.
    for (const Tween& tween : std::exchange(tweens, {})) tween.Complete();
    // Needed for elements whose turn hadn't come and that have no tween yet.
    for (const auto& element : Elements()) element->SetOpacity(1);
    for (const auto& list : {records, goalsLeft, goalsRight}) list->Find<FadingRows>()->SkipAnim();
    btnSkip->SetActive(false);
    chain.Stop();
}
