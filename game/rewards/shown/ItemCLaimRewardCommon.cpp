#include "rewards/shown/ItemCLaimRewardCommon.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/common/HomeAsset.h"
#include "state/wallet/RewardKinds.h"

COMPONENT(ItemCLaimRewardCommon, Component, FIELDS(imgReward, txtNumberReward, playerCardPitchHome))

static constexpr int player = 9;

static constexpr int secondPassLook = 21, secondPassPicture = 24;
static constexpr const char* labels[] = {" EXP GK x",
                                         " EXP DF x",
                                         " EXP MF x",
                                         " EXP FW x",
                                         " Cash x",
                                         " Gold x",
                                         " Energy x",
                                         " Progress Point x",
                                         " XP x",
                                         "",
                                         " Standard Contact x",
                                         " Silver Contact x",
                                         " Gold Contact x",
                                         " Platinum Contact x",
                                         " Exp Side Quest x",
                                         " Exp Star Pass x",
                                         " Winter Point x",
                                         " Winter Exchange x",
                                         " Tactic Books x",
                                         " Bond x",
                                         " Ticket x",
                                         " Exp Star Pass x"};

static int PictureOf(int type) {
    return type == secondPassLook ? secondPassPicture : RewardKinds::PictureSlot(RewardKinds::OfAnimationSlot(type));
}

Routine ItemCLaimRewardCommon::Leave() {
    co_await Seconds{1};
    object().Destroy();
}

void ItemCLaimRewardCommon::SetData(int type, int numberReward) {
    if (type == player) return SetDataIdPlayer(numberReward);
    Leave();
    const bool isKnown = type >= 0 && type < std::ssize(labels);
    imgReward->SetPicture(HomeAsset::spReward.at(isKnown ? PictureOf(type) : type));
    if (isKnown) txtNumberReward->SetText(labels[type] + N0(numberReward));
}

void ItemCLaimRewardCommon::SetDataIdPlayer(int idPlayer) {
    const auto found = PlayerRepository::instance->GetPlayerWithID(idPlayer);
    if (!found) return object().Destroy();
    Leave();
    imgReward->object().SetActive(false);
    playerCardPitchHome->object().SetActive(true);
    playerCardPitchHome->SetDataPlayerEventReward(*found);
    playerCardPitchHome->object().FindChild("tmpNamePlayer")->SetActive(false);  // the text says it
    txtNumberReward->SetText(found->DISPLAYNAME + " " + std::to_string(found->OVR));
}
