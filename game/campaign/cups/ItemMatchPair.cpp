/*
 * Fills the two kinds of bracket card. A pair card shows two ties and, once their round is played,
 * the winners as the coming tie; the final card shows the last three ties, the champion and the
 * reward. Both leave the ties themselves to ItemMatchExhibition, and both find the panel above
 * them to open the next round or to refresh its reward dots.
 */
#include "campaign/cups/ItemMatchPair.h"

#include "campaign/ClaimBox.h"
#include "campaign/cups/CupRewardCells.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/PanelMatchExhibition.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(ItemMatchPair, Component,
          FIELDS(listItemTeam, listImgTeamMatchResult, listImgDecordFinal, listTxtTeamMatchResult, objTeam, objNoKick, btnNextMode)
              HANDLERS(CLickNextRound))
COMPONENT(ItemMatchPairFinal, Component,
          FIELDS(listItemTeam, listImgDecordFinal, imgTeamMatchResult, imgCup, txtTeamMatchResult, rewards, claimBox)
              HANDLERS(CLickClaimReward))

using Cups = ExhibitionLogic;

static void LightLine(Image& line, bool isPlayed) { line.SetColor(isPlayed ? Color{255, 210, 63} : Color{255, 246, 227, 70}); }

void ItemMatchPair::SetDataItemMatchPair(const MatchExhibition& match1, const MatchExhibition& match2) {
    round = match1.INDEXSCHEDULE;
    // Both ties are of the same round, so the first one answers for the pair.
    const bool isKick = Cups::IsPlayed(match1.MODE, round);
    // The braces copy both ties into a list that lasts as long as the loop, and each card then
    // takes its own copy.
    for (std::size_t i = 0; const MatchExhibition& tie : {match1, match2}) {
        listItemTeam.at(i)->SetDataMatch(tie);
        // Before the round is played the winners' slots are left unfilled, because objTeam hides
        // them below.
        if (isKick) ClubLabel::Show(Cups::WinnerOf(tie), listImgTeamMatchResult.at(i), listTxtTeamMatchResult.at(i));
        i++;
    }
    for (const auto& line : listImgDecordFinal) LightLine(*line, isKick);
    objTeam->SetActive(isKick);
    objNoKick->SetActive(!isKick);
    btnNextMode->SetActive(isKick && match1.IDHOME == ClubLabel::user);  // the winners of the other pairs lead there too
}

// A pair of round 1 opens round 2. A quarter-final pair, round 2, opens 3, the view that the
// semi-finals share with the final.
void ItemMatchPair::CLickNextRound() { object().FindAbove<PanelMatchExhibition>()->ClickOpenRound(round + 1); }

void ItemMatchPairFinal::SetDataItemMatchPair(int cup) {
    mode = cup;
    // Cards 0 and 1 take the semi-finals and card 2 the final, so listItemTeam needs at least as
    // many cards as there are ties.
    for (std::size_t card = 0; const MatchExhibition& tie : Cups::LastFixturesOf(mode)) listItemTeam.at(card++)->SetDataMatch(tie);
    for (std::size_t line = 0; const int round : {Cups::semiFinal, Cups::final})
        LightLine(*listImgDecordFinal.at(line++), Cups::IsPlayed(mode, round));
    imgCup->SetPicture("cups/" + std::to_string(mode));
    imgTeamMatchResult->object().SetActive(Cups::IsCompleted(mode));
    // A cup is completed only by the user's winning it, so the champion is known without reading
    // the score of the final.
    if (Cups::IsCompleted(mode))
        ClubLabel::Show(ClubLabel::user, imgTeamMatchResult, txtTeamMatchResult);
    else
        txtTeamMatchResult->SetText("?");
    SetReward();
}

void ItemMatchPairFinal::SetReward() {
    rewards->SetReward(mode);
    claimBox->Show(Cups::IsCompleted(mode), Cups::IsClaimed(mode));
}

void ItemMatchPairFinal::CLickClaimReward() {
    SoundMaster::SoundClick();
    // The reward is shown only if the purchase went through. The claim box and the dots are
    // refreshed either way, so that they follow the stored state.
    if (const Purchase claim = Cups::Claim(mode)) claim.reward.Show();
    SetReward();
    object().FindAbove<PanelMatchExhibition>()->CheckDotNoticeReward();
}
