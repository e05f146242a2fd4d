#include "match/plan/QuitWarning.h"

#include "base/Texts.h"
#include "matchday/MatchKind.h"

COMPONENT(QuitWarning, Component, FIELDS(tmpWarning, tmpSubE))

void QuitWarning::SetTextWarning() {
    const MatchKind kind = MatchSource::Played();
    const int energy = kind == MatchKind::Replay ? 8 : 5;
    tmpSubE->object().Parent()->SetActive(kind != MatchKind::DailyLeague);
    tmpSubE->SetText(-energy);
    tmpWarning->SetText(kind == MatchKind::DailyLeague ? Texts::Find("If you quit, you will lose this match")
                                                       : Texts::Format("If you quit, you will lose {0} energies", energy));
}
