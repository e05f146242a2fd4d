/*
 * Shows one opponent on a league's road and opens the kick-off popup for it. SetInfoMatch sets the
 * look by state and builds the pairing, ShowChances adds the forecast to it, and a tap hands over
 * that same pairing. The popup thus shows the ground and the chances that belong to this item.
 */
#include "campaign/ladder/ItemMatchCampaign.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "campaign/kickoff/Forecast.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "leagues/fixtures/ScoreFace.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(ItemMatchCampaign, Component,
          FIELDS(card, objLock, kicked, objArrow, objClicked, btnPlay, imgBg, imgBar, imgTeam, imgWin, imgLoss, imgRank, txtIndex, txtName,
                 txtStrength, txtScore, txtRank) HANDLERS(CLickMatch))

void ItemMatchCampaign::SetInfoMatch(MatchState open, const Teams& awayTeam, int myStrength, std::optional<CampaignResult> result) {
    const int strength = CampaignLogic::StrengthOf(awayTeam);
    const bool isLocked = open == MatchState::Locked, isNext = open == MatchState::Next;
    state = open;
    // Replaces the whole pairing, so the chances go back to zero until ShowChances runs. The
    // result is moved in, and must be read from the pairing from here on.
    pairing = {awayTeam, myStrength, strength, Random("ground picture").Below(Pairing::grounds), std::move(result)};

    SetCLick(false);
    objLock->SetActive(isLocked);
    objArrow->SetActive(isNext);
    btnPlay->object().SetActive(isNext);
    imgBar->object().SetActive(true);
    imgBar->SetLook(open == MatchState::Played ? "roadBehind" : "roadAhead");
    imgBg->SetColor(isLocked ? Color{128, 156, 146} : Color{});
    txtIndex->SetText(std::to_string(awayTeam.LEAGUEID) + "." + std::to_string(awayTeam.INDEX));
    txtIndex->SetColor(isLocked ? Color{148, 155, 159} : Color{});
    imgTeam->SetOpacity(isLocked ? 0.45f : 1);
    ClubLabel::Show(awayTeam.ID, imgTeam, txtName);
    txtStrength->SetText(N0(strength));
    // The parent holds the win bar, so a locked match hides it with whatever else lies in there.
    imgWin->object().Parent()->SetActive(!isLocked);

    // A match counts as kicked only with a stored result to show.
    kicked->SetActive(open == MatchState::Played && pairing.result);
    if (const auto& best = pairing.result) {
        txtScore->SetText(PairText(best->MYSCORE, best->OPPONENTSCORE));
        txtRank->SetText(best->RANKED);
        // Any rank other than S and A gets the pin of B.
        imgRank->SetLook(best->RANKED == "S" ? "rankPinS" : best->RANKED == "A" ? "rankPinA" : "rankPinB");
    }
}

void ItemMatchCampaign::ShowChances(Forecast& forecast) {
    // The forecast goes by a campaign match even where the item is a replay. The fills below take
    // fractions, so a win chance of 60 gives 0.6.
    pairing.chances = forecast.Against(MatchKind::Campaign, pairing.opponent.ID);
    imgWin->SetFill(static_cast<float>(pairing.chances.win) / 100);
    imgLoss->SetFill(static_cast<float>(pairing.chances.loss) / 100);
}

void ItemMatchCampaign::OfferReplay() {
    // Undoes what SetInfoMatch chose for a played match, so it has to be called after it.
    kicked->SetActive(false);
    btnPlay->object().SetActive(true);
    btnPlay->Label()->SetKey("Replay");
}

void ItemMatchCampaign::CLickMatch() {
    if (state == MatchState::Locked) return;
    SoundMaster::SoundClick();
    CampaignNewScreen::Instance->mid->OnClickItemMatch(*this);
    // The flag is true only for the next opponent; as locked items have returned above, false
    // means a played one.
    PopupCampaignController::Instance->OpenKickOffCampaign(pairing, state == MatchState::Next);
}
