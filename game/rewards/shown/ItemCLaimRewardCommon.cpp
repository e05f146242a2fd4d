#include "rewards/shown/ItemCLaimRewardCommon.h"

#include "base/Numbers.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/common/HomeAsset.h"

COMPONENT(ItemCLaimRewardCommon, Component, FIELDS(imgReward, txtNumberReward, playerCardPitchHome))

static constexpr int player = 9;

struct RewardKind {
    const char* label;
    int icon;  // of HomeAsset::spReward
};
static constexpr RewardKind kinds[] = {{" EXP GK x", 0},
                                       {" EXP DF x", 1},
                                       {" EXP MF x", 2},
                                       {" EXP FW x", 3},
                                       {" Cash x", 4},
                                       {" Gold x", 7},
                                       {" Energy x", 9},
                                       {" Progress Point x", 10},
                                       {" XP x", 5},
                                       {"", 8},
                                       {" Standard Contact x", 11},
                                       {" Silver Contact x", 12},
                                       {" Gold Contact x", 13},
                                       {" Platinum Contact x", 14},
                                       {" Exp Side Quest x", 15},
                                       {" Exp Star Pass x", 18},
                                       {" Winter Point x", 19},
                                       {" Winter Exchange x", 20},
                                       {" Tactic Books x", 21},
                                       {" Bond x", 22},
                                       {" Ticket x", 23},
                                       {" Exp Star Pass x", 24}};

Routine ItemCLaimRewardCommon::Leave() {
    co_await Seconds{1};
    object().Destroy();
}

void ItemCLaimRewardCommon::SetData(int type, int numberReward) {
    if (type == player) return SetDataIdPlayer(numberReward);
    Leave();
    const bool isKnown = type >= 0 && type < std::ssize(kinds);
    imgReward->SetPicture(HomeAsset::spReward.at(isKnown ? kinds[type].icon : type));
    if (isKnown) txtNumberReward->SetText(kinds[type].label + N0(numberReward));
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
