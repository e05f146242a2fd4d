/*
 * Tells the user what leaving the match costs, once as a sentence and once as a number beside an
 * icon. Both follow from the kind of match being played and are worked out again each time the
 * component is enabled.
 */
#include "match/plan/QuitWarning.h"

#include "base/Texts.h"
#include "matchday/MatchKind.h"

COMPONENT(QuitWarning, Component, FIELDS(tmpWarning, tmpSubE, imgCost))

static std::string Warning(MatchKind kind, int energy) {
    if (kind == MatchKind::DailyLeague) return Texts::Find("Are you sure want to quit?\nIf you quit, you will lose this match");
    if (kind == MatchKind::Ranking) return Texts::Find("Are you sure want to quit?\nIf you quit, you will lose 1 ticket");
    return energy ? Texts::Format("If you quit, you will lose {0} energies", energy) : Texts::Find("The match will not count.");
}

void QuitWarning::SetTextWarning() {
    const MatchKind kind = MatchSource::Played();
    const bool isTicket = kind == MatchKind::Ranking;
    const int energy = MatchKindConfig::Of(kind).energy, cost = isTicket ? 1 : energy;
    tmpWarning->SetText(Warning(kind, energy));
    // The parent is switched rather than the text, so that everything under it disappears together
    // when the cost is 0.
    tmpSubE->object().Parent()->SetActive(cost > 0);
    // Negated to read as a loss: a ranking match shows -1.
    tmpSubE->SetText(-cost);
    imgCost->SetPicture(isTicket ? "icons/ticket" : "icons/energy");
}
