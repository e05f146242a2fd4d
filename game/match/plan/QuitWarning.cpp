#include "match/plan/QuitWarning.h"

#include "base/Texts.h"
#include "events/timeline/TimelineLogic.h"
#include "matchday/MatchKind.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(QuitWarning, Component, FIELDS(tmpWarning, tmpSubE, imgCost))

static std::string Warning(MatchKind kind, int cost) {
    if (kind == MatchKind::DailyLeague) return Texts::Find("Are you sure want to quit?\nIf you quit, you will lose this match");
    if (kind == MatchKind::Ranking) return Texts::Find("Are you sure want to quit?\nIf you quit, you will lose 1 ticket");
    if (cost == 0) return Texts::Find("The match will not count.");
    return Texts::Format(
        kind == MatchKind::TimelineEvent ? "If you leave, you will lose {0} winter points." : "If you quit, you will lose {0} energies",
        cost);
}

void QuitWarning::SetTextWarning() {
    const MatchKind kind = MatchSource::Played();
    const bool isTicket = kind == MatchKind::Ranking, isEvent = kind == MatchKind::TimelineEvent;
    const int cost = isTicket ? 1 : isEvent ? TimelineLogic::CostOfLoss(LocalCachingMatch::otherTeamId) : MatchKindConfig::Of(kind).energy;
    tmpWarning->SetText(Warning(kind, cost));
    tmpSubE->object().Parent()->SetActive(cost > 0);
    tmpSubE->SetText(-cost);
    imgCost->SetPicture(isTicket ? "icons/ticket" : isEvent ? "icons/winter-point" : "icons/energy");
}
