/*
 * Presents the outcome of a match: the header for win or loss, points and rank, rewards and the
 * coach's progress. RunReward fills each part from one MatchOutcome, starting the ranked and
 * reward animations on the way, and finally starts a timer. The timer first offers the skip button
 * and later calls SkipAnim itself, so the page settles without a tap.
 */
#include "matchday/result/EndMatchReward.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/cups/CheckNewDayExhibition.h"
#include "matchday/result/CoachDivisionPanel.h"
#include "matchday/result/FadingRows.h"
#include "matchday/result/PopupBreakdownPoint.h"
#include "matchday/result/RankedRewards.h"
#include "matchday/rules/MatchLogicManager.h"
#include "rewards/shown/ItemRank.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/RewardKinds.h"
#include "ui/Group.h"

COMPONENT(EndMatchReward, Component,
          FIELDS(objWinGame, objLoseGame, objVictory, objTut, objNoReward, btnSkip, tmpHeader, txtLose, rankText, nameClubText, clubImage,
                 rankedPanel, itemRandom, coachPanel, popupInfo) HANDLERS(ShowBreakdown))

static const char* WhyNoReward(const MatchOutcome& outcome) {
    // The unsaved match comes first, since it explains the lack of rewards whatever the score was.
    // After that, at least one offered reward means that a win was missing.
    if (!outcome.isBooked) return "This match could not be saved.";
    const bool hadRewards = std::ranges::count(outcome.reward.offered, true) > 0;
    return hadRewards ? "Only a win earns this match's rewards." : "Ranked matches count for your Elo.";
}

void EndMatchReward::RunReward(const MatchOutcome& outcome) {
    SetPanelWinLoseGame(outcome);
    clubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    nameClubText->SetText(ProfilePreferences::GetTeamName());
    SetRankLine(outcome);
    rankedPanel->StarAnim(outcome.points.CalculatorMatchTier(), outcome.result.IsWin());
    popupInfo->CalTier(outcome.points);
    SetUiReward(outcome.reward);
    // The reason is set even when there are rewards; SetUiReward has already decided whether it is
    // visible.
    objNoReward->Find<Text>()->SetKey(WhyNoReward(outcome));
    // An unsaved match hides the coach's panel. Show still fills it, unseen.
    coachPanel->object().SetActive(outcome.isBooked);
    coachPanel->Show(outcome.coach);
    // Started last, when there are animations for SkipAnim to finish. Keeping the routine in a
    // member lets SkipAnim stop it.
    skipOffer = OfferSkip();
}

// A beginner isn't told off: he gets the friendly header and a hint.
void EndMatchReward::SetPanelWinLoseGame(const MatchOutcome& outcome) {
    const bool win = outcome.result.IsWin();
    // A beginner who doesn't win gets objWinGame and objTut together, but neither objLoseGame nor
    // objVictory.
    objWinGame->SetActive(win || outcome.wasInTutorial);
    objLoseGame->SetActive(!win && !outcome.wasInTutorial);
    objTut->SetActive(!win && outcome.wasInTutorial);
    objVictory->SetActive(win);
    const BookedResult& result = outcome.result;
    const bool isDrawn = result.myScore == result.opponentScore;
    // A cup tie that wasn't won is played again unless IsDue() says that new cups are due.
    const bool isReplayed = result.kind == MatchKind::Cup && !CheckNewDayExhibition::IsDue();  // new cups would begin first
    if (isDrawn)
        txtLose->SetKey(isReplayed ? "A draw: the tie is replayed." : "Draw");
    else
        txtLose->SetKey(isReplayed ? "The tie is replayed." : "Not this time");
    tmpHeader->SetKey(win ? "Victory!" : "Full time");
}

void EndMatchReward::SetRankLine(const MatchOutcome& outcome) {
    constexpr std::array colors{"", "#93f998", "#4aceff", "#ffe74a"};
    const std::string& letter = outcome.result.rank;
    const std::string rank = letter.empty() ? Texts::Find("No rank") : Texts::Format("Rank {0}", letter);
    // A match that wasn't won takes the first entry whatever its letter. For a win OrderOf picks
    // the colour and must stay within 0 to 3, or at() throws.
    const std::string color = colors.at(outcome.result.IsWin() ? MatchPoints::OrderOf(letter) : 0);
    rankText->SetText(
        Texts::Format("Match Point: {0} - {1}", N0(outcome.points.CalculatorMatchTier()), "<color=" + color + ">" + rank + "</color>"));
}

void EndMatchReward::SetUiReward(const MatchReward& reward) {
    // Without this a second call would add its slots to the earlier ones.
    itemRandom->Clear();
    for (int kind = 0; kind < MatchReward::Codes; kind++) {
        // The index is the reward's code as well as its place in amounts, so empty kinds are
        // skipped, not removed.
        if (reward.amounts[kind] == 0) continue;
        Object& slot = itemRandom->Add<Group>()->object();
        slot.FindBelow<ItemRank>()->SetReward(RewardKinds::OfMatchCode(kind), reward.amounts[kind]);
        // A negative typeRank marks nothing. With typeRank 1, the slot of code 1 is marked and so
        // are those from TacticBooks upwards.
        const bool isFirstWin = reward.typeRank >= 0 && (kind == reward.typeRank || kind >= MatchReward::TacticBooks);
        slot.FindChild("firstWin")->SetActive(isFirstWin);
    }
    // True when all amounts are 0, which is when the loop added no slot.
    objNoReward->SetActive(std::ranges::count(reward.amounts, 0) == MatchReward::Codes);
    itemRandom->RunAnim();
}

// The button appears after 0.5 seconds, and 1.5 seconds later the animations are finished anyway.
Routine EndMatchReward::OfferSkip() {
    co_await Seconds{0.5};
    btnSkip->SetActive(true);
    co_await Seconds{1.5};
    SkipAnim();
}

void EndMatchReward::SkipAnim() {
    rankedPanel->SkipAnim();
    itemRandom->SkipAnim();
    btnSkip->SetActive(false);
    // Stops the timer after an early skip, so that it doesn't bring the button back or skip again.
    skipOffer.Stop();
}

void EndMatchReward::ShowBreakdown() { popupInfo->ShowPopup(); }
