/*
 * Writes the user's standing and keeps the countdowns beside it running. SetUi fills in the
 * figures from one record, while every update goes through SetTimeEnd, which reads the clock once
 * and hands that same time to the promotion, play button, season and arena texts. Until the clock
 * has a time, those parts are left alone.
 */
#include "ranking/screen/RightUiRankingMode.h"

#include "base/Numbers.h"
#include "ranking/RankingTexts.h"
#include "ranking/rules/RankingClock.h"
#include "shell/widgets/Countdown.h"

COMPONENT(RightUiRankingMode, Component,
          FIELDS(rankingText, nameUserText, csText, eloText, nameRankText, timePromoteText, timeEndSeasonText, timeArenaReset, rankImage,
                 btnPlay))

void RightUiRankingMode::SetUi(const DataUser& dataUser) {
    rankingText->SetText(N0(dataUser.Ranking));
    nameUserText->SetText(dataUser.national);
    csText->SetText(RankingTexts::Strength(dataUser.collectiveStrength));
    eloText->SetText(N0(dataUser.Elo));
    rankImage->SetPicture(ArenaConfig::Emblem(dataUser.Rank));
    nameRankText->SetText(RankingTexts::Arena(dataUser.Rank));
    SetTimeEnd();
}

void RightUiRankingMode::SetTimeEnd() {
    using namespace RankingClock;
    const auto now = GetUtc7Time();
    if (!now) return;  // the layout's dashes stay
    SetTimeUntilNextTuesday(*now);
    SetPlay(*now);
    timeEndSeasonText->SetText(Countdown::TextOf(SeasonEnd(*now) - *now, "{d}D {h}H"));
    timeArenaReset->SetText(Countdown::TextOf(GetCountdownToNextEvent(*now), "{h}h {m}m"));
}

// Closed, it still takes taps: they are told the hours.
void RightUiRankingMode::SetPlay(DateTime now) {
    const bool open = RankingClock::CheckLocalTimeZone(now);
    // isOpen starts empty and so differs from both values, which makes the first call set the
    // colour. Later calls switch only on a change, while the label is written every time because
    // its countdown moves.
    if (isOpen != open) open ? btnPlay->SwitchToYellow() : btnPlay->SwitchToGray();
    isOpen = open;
    if (open)
        btnPlay->Label()->SetKey("Play");
    else
        btnPlay->Label()->SetText(Texts::Format("Opens in {0}", Countdown::TextOf(RankingClock::Opening(now) - now)));
}

void RightUiRankingMode::SetTimeUntilNextTuesday(DateTime now) {
    using namespace RankingClock;
    // During the promotion itself the word takes the place of the countdown.
    timePromoteText->SetText(IsPromoting(now) ? Texts::Find("Promoting...") : Countdown::TextOf(NextPromotion(now) - now, "{d}D {h}H"));
}
