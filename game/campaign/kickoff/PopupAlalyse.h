// The analysis of a match: what the ground does, the chances, and the coach's advice. Campaign and cups show the same.
//
//     <Include src="campaign/kickoff/Analysis" field="analysis"/>        analysis->SetData(kickOff->Shown());
#pragma once
#include "campaign/kickoff/Pairing.h"
#include "ui/Image.h"
#include "ui/Text.h"

class MatchBoard;

class PopupAlalyse : public Component {
public:
    void SetData(const Pairing& pairing);  // and shows it

private:
    void SetAffectWeather(const Teams& opponent);
    void SetWinRate(const WinEstimate& listWDL);
    void SetTextRecomment(const Teams& opponent);

    Ref<MatchBoard> board;
    Ref<Text> txtMyTeamName, txtOpponentTeamName, txtComment, txtRecommendTactic, txtRecommendFormation;
    std::vector<Ref<Text>> listTxtInforWeather, listTxtAffectWeather, listtextWinDrawRate;
    std::vector<Ref<Image>> listIconInforWheather, listImgRateWinLose;
    REFLECTED
};
