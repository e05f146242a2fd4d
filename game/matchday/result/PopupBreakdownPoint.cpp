/*
 * Lists the ten terms of the match points with their sum. CalTier fills the rows; ShowPopup and
 * HidePopup click and switch the object, and leave the figures alone.
 */
#include "matchday/result/PopupBreakdownPoint.h"

#include "base/Numbers.h"
#include "matchday/result/FigureRow.h"
#include "matchday/rules/MatchPoints.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PopupBreakdownPoint, Component, FIELDS(terms, pbTerm, tmpTotal) HANDLERS(ShowPopup, HidePopup))

void PopupBreakdownPoint::CalTier(const MatchPoints& points) {
    // Must stand in the order of MatchPoints::terms, since row i takes term i. With more labels
    // than terms, at() would throw.
    constexpr std::array keys{"Match won",         "Goals",   "Shots",         "Corner kicks", "Free kicks",
                              "Successful passes", "Crosses", "Interceptions", "Tackles",      "Saves"};
    terms->DestroyChildren();
    for (std::size_t i = 0; i < keys.size(); i++) pbTerm.Make<FigureRow>(terms.Get())->Set(keys[i], N0(points.terms.at(i)));
    tmpTotal->SetText(N0(points.CalculatorMatchTier()));
}

void PopupBreakdownPoint::ShowPopup() {
    SoundMaster::SoundClick();
    object().SetActive(true);
}

void PopupBreakdownPoint::HidePopup() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
