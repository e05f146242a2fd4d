/*
 * Draws both clubs, their strengths and the ground from a pairing. Show writes the whole board,
 * and ShowWin may then replace the score and the status.
 */
#include "campaign/kickoff/MatchBoard.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "data/competitions/LeagueRepository.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(MatchBoard, ScoreFace,
          FIELDS(txtLeagueName, txtStatus, txtMyTeamName, txtMyTeamCollectiveStrength, txtOpponentTeamName, txtOpponentCollectiveStrength,
                 imgMyTeam, imgOpponentTeam, imgBGWeather))

void MatchBoard::Show(const Pairing& pairing) {
    const GroundConditions ground(pairing.opponent);
    imgBGWeather->SetPicture(ground.Stadium(pairing.idImage));
    // This comes before the cup's branch, which replaces the text with the round but keeps the
    // colour chosen here.
    SetTextStatus(*txtStatus, pairing.result);
    if (pairing.cup) {
        txtLeagueName->SetKey(pairing.cup);
        txtStatus->SetKey(pairing.round);
    } else {
        // A league that isn't found falls back to the name of a blank one.
        txtLeagueName->SetKey(LeagueRepository::GetLeagueInDbById(pairing.opponent.LEAGUEID).value_or(League()).NAME);
    }
    if (pairing.result)
        SetScore(pairing.result->MYSCORE, pairing.result->OPPONENTSCORE);
    else
        SetVS();
    ClubLabel::Show(ClubLabel::user, imgMyTeam, txtMyTeamName);
    ClubLabel::Show(pairing.opponent.ID, imgOpponentTeam, txtOpponentTeamName);
    txtMyTeamCollectiveStrength->SetText(N0(pairing.myStrength));
    txtOpponentCollectiveStrength->SetText(N0(pairing.opponentStrength));
}

void MatchBoard::ShowWin(int goals, int against) {
    // Show writes the same score and status, so a call before it would be overwritten.
    SetScore(goals, against);
    txtStatus->SetKey("Victory!");
}

void MatchBoard::SetTextStatus(Text& status, const std::optional<CampaignResult>& result) {
    status.SetText(result ? Texts::Format("Current Rank: {0}", result->RANKED) : Texts::Find("Next Match"));
    // White stands for no win yet, gold for S and green for A; any other rank is grey.
    status.SetColor(!result                 ? Color{255, 255, 255}
                    : result->RANKED == "S" ? Color{255, 226, 83}
                    : result->RANKED == "A" ? Color{143, 189, 152}
                                            : Color{159, 162, 168});
}
