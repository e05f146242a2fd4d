/*
 * Puts one room member on the club row beside it and adds an arrow for the zone his place falls
 * in.
 */
#include "ranking/screen/UserDataElement.h"

#include "ranking/RankingTexts.h"
#include "shell/frames/ClubRow.h"

COMPONENT(UserDataElement, Component, FIELDS(upDownRankImage))

void UserDataElement::SetUi(const DataUser& user, const std::string& userName, bool isOwn) {
    Find<ClubRow>()->Show({.place = user.Ranking,
                           .club = user.idclub,
                           .name = userName,
                           .nation = std::to_string(user.idNation),
                           .figures = {RankingTexts::Strength(user.collectiveStrength), N0(user.Elo)},
                           .isOwn = isOwn});
    // A rank without an arena entry counts as zone 0, which hides the arrow; above 0 it points up,
    // below 0 down.
    const int zone = ArenaConfig::Exists(user.Rank) ? ArenaConfig::Of(user.Rank).ZoneOf(user.Ranking) : 0;
    upDownRankImage->object().SetActive(zone != 0);
    if (zone != 0) upDownRankImage->SetPicture(zone > 0 ? "icons/arrow-up" : "icons/arrow-down");
}
