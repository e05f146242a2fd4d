/*
 * Turns a pairing into the analysis popup. SetData shows the popup and passes the pairing to the
 * board, then has the ground's effects, the chances and the advice filled in by one helper each.
 * The chances are taken from the pairing as they are, so they must be worked out before it is
 * handed over.
 */
#include "campaign/kickoff/PopupAlalyse.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "campaign/kickoff/MatchBoard.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PopupAlalyse, Component,
          FIELDS(board, txtMyTeamName, txtOpponentTeamName, txtComment, txtRecommendTactic, txtRecommendFormation, listTxtInforWeather,
                 listTxtAffectWeather, listtextWinDrawRate, listIconInforWheather, listImgRateWinLose))

void PopupAlalyse::SetData(const Pairing& pairing) {
    object().SetActive(true);
    board->Show(pairing);
    txtMyTeamName->SetText(Texts::Format("{0} (You)", ProfilePreferences::GetTeamName()));
    txtOpponentTeamName->SetText(ClubLabel::NameOf(pairing.opponent.ID));
    SetAffectWeather(pairing.opponent);
    SetWinRate(pairing.chances);
    txtComment->SetText(CampaignConfig::DrawComment(pairing.chances.win));
    SetTextRecomment(pairing.opponent);
}

void PopupAlalyse::SetAffectWeather(const Teams& opponent) {
    const GroundConditions ground(opponent);
    // The condition is also the index into the three lists of widgets, so their order in the
    // layout must follow that of the conditions.
    for (const auto condition : GroundConditions::all) {
        listIconInforWheather.at(condition)->SetPicture(ground.Icon(condition));
        listTxtInforWeather.at(condition)->SetText(Texts::Format("{0}:", ground.Name(condition)));
        const std::string effect = ground.EffectOf(condition).shown;
        listTxtAffectWeather.at(condition)->SetText(effect);
        // The colour goes by the first character of the shown text: "+5%" would be green, and a
        // text without a plus is red.
        listTxtAffectWeather.at(condition)->SetColor(effect.starts_with('+') ? Color{166, 255, 107} : Color{255, 107, 107});
    }
}

void PopupAlalyse::SetWinRate(const WinEstimate& listWDL) {
    // The order must match the three texts: win, draw, loss.
    const std::array percents{listWDL.win, listWDL.draw, listWDL.loss};
    for (std::size_t i = 0; i < percents.size(); i++) listtextWinDrawRate.at(i)->SetText(Percent(percents[i]));
    // Only win and loss have a bar, at 0 and 1. The fill is a fraction, so 45 percent becomes
    // 0.45.
    listImgRateWinLose.at(0)->SetFill(static_cast<float>(listWDL.win) / 100);
    listImgRateWinLose.at(1)->SetFill(static_cast<float>(listWDL.loss) / 100);
}

static std::string Lines(const std::vector<std::string>& keys) {
    std::string text;
    for (const std::string& key : keys) text += (text.empty() ? "" : "\n") + Texts::Find(key);
    return text;
}

void PopupAlalyse::SetTextRecomment(const Teams& opponent) {
    // Of the ground's conditions only the weather decides the advice.
    const auto& [tactics, formations] = CampaignConfig::RecommendedIn(GroundConditions(opponent).Kind(GroundConditions::Weather));
    txtRecommendTactic->SetText(Lines(tactics));
    txtRecommendFormation->SetText(Lines(formations));
}
