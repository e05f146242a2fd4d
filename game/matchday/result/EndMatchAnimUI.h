// The entrance of the record: clubs and score, the statistics, the goals, and last the button to go on.
#pragma once
#include "motion/Tween.h"
#include "scene/Routine.h"
#include "ui/Group.h"

class FadingRows;

class EndMatchAnimUI : public Component {
public:
    void ShowUI();
    void SkipUI();

private:
    Routine Chain();
    void FadeIn(const Ref<Group>& element, Vec2 from, double fadeTime);  // to its place in the layout
    std::vector<Ref<Group>> Elements() const;

    Ref<Group> leftTeam, rightTeam, score, records, goalsLeft, goalsRight, btnContinue;
    Ref<Object> btnSkip;
    Routine chain;
    std::vector<Tween> tweens;
    REFLECTED
};
