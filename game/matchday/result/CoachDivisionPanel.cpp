/*
 * Shows the coach's progress from one finished step of CoachDivision: his division and the next,
 * what is still asked of him, the tomes of a new level and the experience bar. Everything is
 * derived from the step and the level table, and nothing is kept between calls.
 */
#include "matchday/result/CoachDivisionPanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/club/ExpManagerRepository.h"

COMPONENT(CoachDivisionPanel, Component,
          FIELDS(caption, promoted, objTomes, txtTomes, currentLevelText, increaseExpText, currentExpText, currentDivisionNameText,
                 nextDivisionNameText, expSliderNotIncrease, expSliderIncrease, currentDivisionImage, nextDivisionImage, nextDivision))

static void ShowDivision(int division, Text& name, Image& badge) {
    name.SetKey(CoachDivision::GetDivisionNameString(division));
    // Divisions count from 1 but the pictures from 0, so division 3 uses "divisions/2".
    badge.SetPicture("divisions/" + std::to_string(division - 1));
}

void CoachDivisionPanel::Show(const CoachDivision::Step& step) {
    // Capped at the last division, so at the top next equals the current one. isAtTop relies on
    // this to hide the parts about the next division.
    const int next = std::min(step.division + 1, CoachDivision::Last);
    ShowDivision(step.division, *currentDivisionNameText, *currentDivisionImage);
    ShowDivision(next, *nextDivisionNameText, *nextDivisionImage);
    caption->SetActive(!step.isPromoted);
    promoted->SetActive(step.isPromoted);
    const bool isAtTop = step.division == next;
    for (const auto& part : nextDivision) part->SetActive(!isAtTop);
    const auto [wins, level] = CoachDivision::GetConditionToNextDivisionManager(next);
    // One condition is shown at a time, the level before the wins. If level 10 and 5 wins are
    // asked, a coach at level 8 reads "Lv 8/10", and at level 10 with 3 wins "Wins 3/5".
    currentLevelText->SetText(isAtTop              ? Texts::Format("Lv {0}", step.level)
                              : step.level < level ? Texts::Format("Lv {0}/{1}", step.level, level)
                                                   : Texts::Format("Wins {0}/{1}", step.wins, wins));
    // Only a new level leaves him with less than the match has given.
    const auto reached = ExpManagerRepository::GetExpCoachManagerByLevel(step.level);
    // No row for the level, or no new level, means 0 tomes, and the object beside the level is
    // then hidden.
    const int tomes = reached && step.exp < CoachDivision::ExpOfMatch ? reached->TOME : 0;
    objTomes->SetActive(tomes > 0);
    txtTomes->SetText("+" + std::to_string(tomes));
    increaseExpText->SetText(step.need > 0 ? "+" + std::to_string(CoachDivision::ExpOfMatch) : "");
    currentExpText->SetText(step.need > 0 ? N0(step.exp) + "/" + N0(step.need) : "");
    // A need of 0 gives a full bar and avoids dividing by zero. Otherwise, with a need of 200, 50
    // before and 150 now fill the two bars to 0.25 and 0.75.
    const auto share = [&](int exp) { return step.need > 0 ? static_cast<float>(exp) / static_cast<float>(step.need) : 1; };
    expSliderNotIncrease->SetFill(share(step.expBefore));
    expSliderIncrease->SetFill(share(step.exp));
}
