#pragma once
#include "campaign/kickoff/Pairing.h"
#include "campaign/ladder/CampaignLogic.h"
#include "ui/Button.h"
#include "ui/Image.h"
#include "ui/Text.h"

class Forecast;

// One opponent on a league's road.
class ItemMatchCampaign : public Component {
public:
    // Draws its picture of the ground anew.
    void SetInfoMatch(MatchState open, const Teams& awayTeam, int myStrength, std::optional<CampaignResult> result);
    void ShowChances(Forecast& forecast);
    void SetOffBar() { imgBar->object().SetActive(false); }
    void OfferReplay();  // for the last club of all, where the road ends
    void SetCLick(bool isChosen) { objClicked->SetActive(isChosen); }
    void CLickMatch();
    MatchState State() const { return state; }
    Object& Card() const { return *card; }

private:
    Ref<Object> card, objLock, kicked, objArrow, objClicked;
    Ref<Button> btnPlay;
    Ref<Image> imgBg, imgBar, imgTeam, imgWin, imgLoss, imgRank;
    Ref<Text> txtIndex, txtName, txtStrength, txtScore, txtRank;
    Pairing pairing;
    MatchState state = MatchState::Locked;
    REFLECTED
};
