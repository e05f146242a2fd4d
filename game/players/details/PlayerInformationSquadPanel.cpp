/*
 * Shows a player's level, stamina, market value and biography. LoadInformation takes the first
 * three from the footballer and its arguments, then looks up the biography by id and hands it to
 * SetInformationData. It also leaves id and isGk behind for code that reaches the panel through
 * Instance.
 */
#include "players/details/PlayerInformationSquadPanel.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/players/InformationRepository.h"
#include "state/common/HomeAsset.h"
#include "state/common/ResourceLoadUtils.h"
#include "transfer/MarketLogic.h"

COMPONENT(PlayerInformationSquadPanel, Component,
          FIELDS(imgNational, tmpCondition, tmpAge, tmpHeight, tmpWeight, tmpLevel, tmpPlayerName, tmpStamina, tmpMarketValue)
              OPTIONAL(tmpPlayerName2))

// "A" to "D" as 0 to 3; 4 for any other grade.
static std::size_t GradeOf(const std::string& condition) {
    // The length is checked first because find would also accept an empty text, at 0, and "BC", at
    // 1. So "C" gives 2, while both of those give npos, which is cut to 4.
    const std::size_t place = condition.size() == 1 ? std::string_view("ABCD").find(condition) : std::string_view::npos;
    return std::min<std::size_t>(place, 4);
}

void PlayerInformationSquadPanel::LoadInformation(const Footballer& footballer, int stamina) {
    id = footballer.ID;
    isGk = footballer.POSITION == "GK";
    tmpLevel->SetText(footballer.LEVEL);
    tmpStamina->SetText(stamina);
    tmpMarketValue->SetText(N0(MarketLogic::GetMarketValue(id, footballer.OVR)));
    SetInformationData(InformationRepository::GetInformationByID(id).value());
}

void PlayerInformationSquadPanel::SetInformationData(const Information& information) {
    tmpPlayerName->SetText(information.NAME);
    if (tmpPlayerName2) tmpPlayerName2->SetText(information.NAME);
    imgNational->SetPicture(ResourceLoadUtils::LoadFlagOf(information.NATIONAL));
    tmpAge->SetText(Texts::Format("{0}yrs", information.AGE));
    tmpHeight->SetText(Texts::Format("{0}cm", information.HEIGHT));
    tmpWeight->SetText(Texts::Format("{0}kg", information.WEIGHT));
    const int grade = static_cast<int>(GradeOf(information.CONDITION));
    // A grade without a picture leaves the previous one standing.
    if (grade < HomeAsset::spConditionPlayers.size()) tmpCondition->SetPicture(HomeAsset::spConditionPlayers.at(grade));
}
