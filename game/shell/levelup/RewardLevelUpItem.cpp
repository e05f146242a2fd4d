/*
 * Fills one reward item in one of three looks. The text fields change roles: for an amount
 * tmpFormation holds the number and tmpQuantity is hidden, else tmpQuantity holds the caption and
 * tmpFormation the name.
 */
#include "shell/levelup/RewardLevelUpItem.h"

#include "base/Numbers.h"
#include "gameplan/TacticConfig.h"
#include "state/common/HomeAsset.h"

COMPONENT(RewardLevelUpItem, Component, FIELDS(imgReward, tmpQuantity, tmpFormation, ltImgReward))

void RewardLevelUpItem::SetData(int ltIndex, int ltReward, int quantity, int indexFat, const std::string& nameFormation) {
    const bool isAmount = ltReward == 0;
    const bool isTactic = ltReward == 2;
    imgReward->SetPicture(isAmount   ? ltImgReward.at(ltIndex)
                          : isTactic ? Picture::Load(TacticConfig::PictureOf(indexFat))
                                     : HomeAsset::formationImages.at(indexFat));
    imgReward->SetNaturalSize();
    tmpQuantity->object().SetActive(!isAmount);
    if (!isAmount) rect().SetWidth(260);  // words need more room than an amount
    if (!isAmount) tmpQuantity->SetKey(ltReward == 1 ? "New Formation" : "New Tactic");
    // A tactic's name is set as a key, a formation's as plain text. An amount of 50 reads "x50".
    if (isTactic) return tmpFormation->SetKey(nameFormation);
    tmpFormation->SetText(isAmount ? "x" + N0(quantity) : nameFormation);
}
