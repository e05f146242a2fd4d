/*
 * Shows the user's place and arena, with the promotion and relegation limits taken from
 * ArenaConfig.
 */
#include "ranking/popups/GolobalRankingPopup.h"

#include "ranking/RankingTexts.h"

COMPONENT(GolobalRankingPopup, Component, FIELDS(rankingText, typeRankText, tipsText, relegationText, rankImage))

void GolobalRankingPopup::SetUi(int ranking, int typeRank) {
    object().SetActive(true);
    rankingText->SetText(N0(ranking));
    typeRankText->SetText(RankingTexts::Arena(typeRank));
    rankImage->SetPicture(ArenaConfig::Emblem(typeRank));
    const int target = ArenaConfig::Of(typeRank).promoted;
    // Only the highest arena has -1 here, so typeRank + 1 exists in the other case: arena 2 names
    // the Top 15 and Platinum.
    tipsText->SetText(target == -1 ? Texts::Find("You are top players—keep climbing the ranks!")
                                   : Texts::Format("Reach the Top {0} in the {1} Arena to be promoted to the {2} Arena", target,
                                                   RankingTexts::NameOf(typeRank), RankingTexts::NameOf(typeRank + 1)));
    const int relegated = ArenaConfig::Of(typeRank).firstRelegated;
    // Bronze and Silver relegate nobody and hide this line; Gold shows 21.
    relegationText->object().SetActive(relegated != -1);
    relegationText->SetText(Texts::Format("From place {0} on you go down.", relegated));
}
