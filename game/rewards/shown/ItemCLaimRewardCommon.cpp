/*
 * Shows one collected reward and then destroys its own object. SetData handles amounts and passes
 * type 9 on to SetDataIdPlayer, where the number is an id. Either way Leave is started once as a
 * timer that runs beside the rest of the method. The type picks both the label and, through
 * PictureOf, the picture.
 */
#include "rewards/shown/ItemCLaimRewardCommon.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/common/HomeAsset.h"
#include "state/wallet/RewardKinds.h"

COMPONENT(ItemCLaimRewardCommon, Component, FIELDS(imgReward, txtNumberReward, playerCardPitchHome))

static constexpr int player = 9;

// Type 21 uses picture 24 directly, without going through a reward kind. Its label is the same as
// that of type 15.
static constexpr int secondPassLook = 21, secondPassPicture = 24;
// The position in this list is the type, from 0 to 21. Entry 9 is empty because players get their
// text elsewhere, but it has to stay so that the contracts begin at 10.
static constexpr const char* labels[] = {" EXP GK x{0}",
                                         " EXP DF x{0}",
                                         " EXP MF x{0}",
                                         " EXP FW x{0}",
                                         " Cash x{0}",
                                         " Gold x{0}",
                                         " Energy x{0}",
                                         " Progress Point x{0}",
                                         " XP x{0}",
                                         "",
                                         " Standard Contact x{0}",
                                         " Silver Contact x{0}",
                                         " Gold Contact x{0}",
                                         " Platinum Contact x{0}",
                                         " Exp Side Quest x{0}",
                                         " Exp Star Pass x{0}",
                                         " Winter Point x{0}",
                                         " Winter Exchange x{0}",
                                         " Tactic Books x{0}",
                                         " Bond x{0}",
                                         " Ticket x{0}",
                                         " Exp Star Pass x{0}"};

static int PictureOf(int type) {
    return type == secondPassLook ? secondPassPicture : RewardKinds::PictureSlot(RewardKinds::OfAnimationSlot(type));
}

Routine ItemCLaimRewardCommon::Leave() {
    // The callers don't wait for this, so the item is filled at once and removed a second later.
    co_await Seconds{1};
    object().Destroy();
}

void ItemCLaimRewardCommon::SetData(int type, int numberReward) {
    if (type == player) return SetDataIdPlayer(numberReward);
    Leave();
    const bool isKnown = type >= 0 && type < std::ssize(labels);
    // A type without a label, such as 22, is used as the index of the picture itself, and the text
    // stays as it was.
    imgReward->SetPicture(HomeAsset::spReward.at(isKnown ? PictureOf(type) : type));
    if (isKnown) txtNumberReward->SetText(Texts::Format(labels[type], N0(numberReward)));
}

void ItemCLaimRewardCommon::SetDataIdPlayer(int idPlayer) {
    const auto found = PlayerRepository::GetPlayerWithID(idPlayer);
    // An unknown player removes the item at once, before the timer has started.
    if (!found) return object().Destroy();
    Leave();
    // The card takes the place of the icon, so only one of the two is visible.
    imgReward->object().SetActive(false);
    playerCardPitchHome->object().SetActive(true);
    playerCardPitchHome->SetDataPlayerEventReward(*found);
    playerCardPitchHome->object().FindChild("tmpNamePlayer")->SetActive(false);  // the text says it
    txtNumberReward->SetText(found->DISPLAYNAME + " " + std::to_string(found->OVR));
}
