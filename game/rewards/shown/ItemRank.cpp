/*
 * Fills a reward cell and remembers what a tap on it needs. SetReward stores the kind, the route
 * and the player's id together, and ShowInfo later chooses by them between the player's popup, the
 * resource bubble and nothing. SetMatchReward changes only the picture and the count.
 */
#include "rewards/shown/ItemRank.h"

#include "base/Numbers.h"
#include "base/Split.h"
#include "data/players/PlayerRepository.h"
#include "players/details/PlayerInfoPopup.h"
#include "rewards/shown/PopupInfoXp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ItemRank, Component, FIELDS(imgReward, tmpCount) OPTIONAL(objReceived) HANDLERS(ShowInfo))

static std::string CountText(const std::string& count) {
    if (count.empty()) return {};
    std::string_view digits = Trimmed(count);
    if (digits.starts_with('+')) digits.remove_prefix(1);
    int number = 0;
    // "+1500" becomes "x1,500". Text that isn't a number gets the x as well, so "20-40" becomes
    // "x20-40".
    return "x" + (ReadNumber(digits, number) ? N0(number) : count);
}

void ItemRank::SetReward(RewardKind type, const std::string& cnt, int k) {
    imgReward->SetPicture(RewardIcon(type));
    tmpCount->SetText(CountText(cnt));
    _type = type;
    route = k;
    // Cleared so that a reused cell doesn't open the player it showed before.
    playerId = 0;
}

void ItemRank::SetReward(RewardKind type, int cnt, int k) {
    if (type != RewardKind::Player) return SetReward(type, std::to_string(cnt), k);
    // Sets the general icon and an empty count first, which is what remains if the player isn't
    // found.
    SetReward(type, "", k);
    const auto player = PlayerRepository::GetPlayerWithID(cnt);
    if (!player) return;
    playerId = cnt;
    if (const Picture head = Picture::Load("HEAD/" + player->IMAGEID)) imgReward->SetPicture(head);
    tmpCount->SetText(player->POSITION + " " + std::to_string(player->OVR));
}

void ItemRank::SetMatchReward(int type, int cnt) {
    imgReward->SetPicture(RewardIcon(RewardKinds::OfMatchCode(type)));
    tmpCount->SetText("x" + N0(cnt));
}

void ItemRank::SetReceived(bool on) {
    if (objReceived) objReceived->SetActive(on);
}

void ItemRank::ShowInfo() {
    // The route is checked before the player, so noRoute silences a player's cell too.
    if (route < explains || route > explainsSilently) return;
    if (playerId) return PlayerInfoPopup::ShowReward(playerId);
    if (route != explainsSilently) SoundMaster::SoundClick();
    PopupInfoXp::ShowAt(_type, object());
}
