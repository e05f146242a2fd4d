/*
 * Takes him through the league, the daily match, the cups and the campaign. Except for the season
 * league, the matches played out here go through PlayMatch, which uses up the day's allowance and
 * throws Tired when it is gone, leaving the errand wherever it stands. Its result tells a refused
 * start from a match that wasn't won, and each errand decides whether a refusal is a fault or just
 * a note. Energy and progress are asked again between matches, since each match may change them.
 */
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "leagues/season/rules/SeasonClock.h"
#include "match/live/MatchTimer.h"
#include "matchday/MatchKind.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/session/LocalCachingMatch.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"

using namespace Hands;

static bool HasEnergyFor(MatchKind kind) { return Held(RewardKind::Energy) >= MatchKindConfig::Of(kind).energy; }

// In his fourth week he leaves the prizes of league and cups lying, and they come by mail.
static bool ForgetsPrizes() { return Diary::Open().Today() > 20 && Diary::Open().Today() <= 28; }

static void Substitute() {
    Tap("Subs");
    Wait(0.5);
    // Counted from 0, this drags the fifth player on the bench onto the eleventh on the pitch.
    // at() throws if there are fewer.
    Drag(All("PlayerPitch", Last("bench")).at(4), All("PlayerPitch", Last("objRoot")).at(10));
    Tap("Save");
    Diary::Did("substitution");
}

// Must be called when the screen before the match is coming or already there. A match that is then
// refused has still used up one of matchesLeft.
Played PlayMatch() {
    if (matchesLeft == 0) throw Tired();
    matchesLeft--;
    Expect("PrepareScreen");
    if (!Find("confirmButton")) Tap("btnKickOff");
    if (!WaitUntil([] { return bool(Find("confirmButton")); }, 1)) return Played::Refused;
    Tap("confirmButton");
    if (!WaitUntil([] { return IsOn("MatchScreen"); }, 4)) return Played::Refused;
    Tap("Confirm");
    Tap("Ready");
    Tap("btnSpeedUp");
    // The match must run past minute 30 before he substitutes and skips, which also shows that its
    // clock moves.
    if (!WaitUntil([] { return MatchTimer::GetTimeMin() > 30; }, 120)) throw Stuck("the match stands still");
    if (!Diary::DidToday("substitution")) Substitute();
    Tap("btnSkip");
    Tap("Skip match");
    Last("endMatch");
    // The score is copied here, before the taps that leave the match screen.
    const auto [own, theirs] = LocalCachingMatch::scoreMatch;
    // What follows the match varies, so he skips or dismisses whatever comes until the screen
    // changes.
    while (IsOn("MatchScreen"))
        if (!TapIfThere("Skip")) Dismiss();
    Wait(0.5);
    Dismiss();
    return own > theirs ? Played::Won : Played::NotWon;
}

void Errands::SeasonLeague() {
    const TimeSpan time = DateTime::Now().TimeOfDay();
    if (time < SeasonClock::opensAt || time > SeasonClock::opensAt + SeasonClock::window) return;
    Enter("SeasonLeagueScreen");
    Tap("Play");
    Tap("Confirm");
    if (WaitUntil([] { return bool(Find("Continue")); })) Diary::Did("season league match");
}

void Errands::DailyLeague() {
    if (ManagerLevel() < 15 || Diary::DidToday("daily league match")) return;
    Enter("CareerScreen");
    Enter("btnLeague", "LeagueScreen");
    // The button is the count: the loop ends once it is gray, dead or gone.
    while (Invites(Find("btnKickOff"))) {
        Tap("btnKickOff");
        if (PlayMatch() == Played::Refused) throw Stuck("the league's match doesn't begin");
    }
    if (All("dot:LeagueRewards").empty() || ForgetsPrizes()) return;
    Tap("ActiveRewards");
    Diary::Did("daily league reward", TapEach("Claim"));
}

void Errands::DailyMatch() {
    // The note of a refusal keeps him from trying the same match again on later visits that day.
    if (DailyMatchLogic::Today().Played || !HasEnergyFor(MatchKind::Daily) || Diary::DidToday("daily match refused")) return;
    Enter("CareerScreen");
    Enter("PlayDailyMatch", "PrepareScreen");
    if (PlayMatch() == Played::Refused) Diary::Did("daily match refused");
}

void Errands::Cups() {
    using Cups = ExhibitionLogic;
    const auto wantsTie = [] {
        if (!Cups::IsDrawn() || Cups::CurrentMode() == Cups::modes || !HasEnergyFor(MatchKind::Cup)) return false;
        // He dares a tie against a club less than 50 stronger: with a strength of 1000 he meets
        // one of 1049, but not one of 1050.
        return Cups::StrengthOf(Cups::FixturesOf(Cups::CurrentMode(), Cups::CurrentRound()).at(0).IDAWAY) < TeamStrength() + 50;
    };
    // One look a day is enough, unless a tie is waiting that he wants to play.
    if (Diary::DidToday("look at the cups") && !wantsTie()) return;
    Enter("CareerScreen");
    Enter("ExhibitionScreen");
    Diary::Did("look at the cups");
    if (!wantsTie()) return;
    const int mode = Cups::CurrentMode();
    Tap(Cups::modeNames.at(mode));
    // He stays with one cup until it is over, he no longer wants the next tie, or two matches
    // weren't won. Quick matches don't count towards those two.
    for (int lost = 0; Cups::CurrentMode() == mode && wantsTie() && lost < 2;) {
        TapIfThere("Next round");
        Tap("CLickItemKick");
        if (Cups::OffersQuickMatch(mode, Cups::CurrentRound())) {
            Tap("Quick Match");
            Wait(1);
            Dismiss();
            Diary::Did("cup quick match");
        } else {
            Tap("GotoPrePare");
            lost += PlayMatch() != Played::Won;
        }
    }
    if (Cups::CanClaim(mode) && !ForgetsPrizes()) Diary::Did("cup " + std::to_string(mode + 1), TapEach("Claim"));
}

static void TapOpponent(MatchState state) {
    // Looked up at each use, because going home and back builds the list anew.
    const auto ticket = [&] { return With<ItemMatchCampaign>([&](const auto& item) { return item.State() == state; }); };
    if (!ticket()) {  // a league that he has just finished is still shown
        GoHome();
        Enter("btnPlay", "CampaignScreen");
    }
    if (!ticket()) throw Stuck("the campaign shows no such opponent");
    Tap(ticket()->Find<ItemMatchCampaign>()->Card());
}

// He goes on until he has failed twice, and spends the rest of his energy on quick matches against the club that he beat last.
void Errands::Campaign() {
    if (!HasEnergyFor(MatchKind::Campaign)) return;
    Enter("btnPlay", "CampaignScreen");
    const auto canReplay = [] { return CompetitionPreferences::GetIndexInLeague() > 1; };
    // Two failures stop him only if there is a beaten club to replay. Without one he goes on while
    // his energy lasts.
    for (int failed = 0; HasEnergyFor(MatchKind::Campaign) && !CampaignLogic::IsFinished() && (failed < 2 || !canReplay());) {
        TapOpponent(MatchState::Next);
        Tap("GotoPrePare");
        const Played played = PlayMatch();
        if (played == Played::Refused) throw Stuck("the campaign's match doesn't begin");
        failed += played != Played::Won;
        if (!IsOn("CampaignScreen")) return;    // the coach has led him home
        if (!All("CLickItem").empty()) Back();  // the last club of a type has led him to its prize, which he fetches later
    }
    // Whole division leaves the rest of the energy unspent: if a replay cost 5, then 23 would give
    // 4 matches.
    const int matches = Held(RewardKind::Energy) / MatchKindConfig::Of(MatchKind::Replay).energy;
    if (matches == 0 || !canReplay()) return;
    TapOpponent(MatchState::Played);
    Tap("OnOpenSkipConfirmation");
    // The choice starts at one match, so 4 matches need 3 taps.
    for (int chosen = 1; chosen < matches; chosen++) Tap("OnPlus");
    Tap("Confirm");
    Wait(1);
    Diary::Did("quick match", matches);
}
