/*
 * Reports a ranked match: the result, the user's arena and Elo, the change, and whether the
 * booking was stored.
 */
#include "ranking/popups/NotificationChangeEloPopup.h"

#include "ranking/RankingTexts.h"

COMPONENT(NotificationChangeEloPopup, Component,
          FIELDS(noticeText, currentEloText, changeEloText, nameRankText, iconRankImage, notBookedText))

void NotificationChangeEloPopup::SetUi(int eloChange, int eloBefore, const DataUser& user, const HttpAnswer& booking) {
    constexpr Color loss{0xff, 0x66, 0x66}, win{0x85, 0xff, 0x51}, plain{0xff, 0xff, 0xff};
    object().SetActive(true);
    iconRankImage->SetPicture(ArenaConfig::Emblem(user.Rank));
    nameRankText->SetText(RankingTexts::NameOf(user.Rank));
    currentEloText->SetText(Texts::Format("{0} Elo", N0(user.Elo)));
    noticeText->SetKey(eloChange < 0 ? "Defeated" : eloChange > 0 ? "Victory" : "Draw");
    noticeText->SetColor(eloChange < 0 ? loss : plain);
    // A loss is cut to the larger of the old and the present Elo: a change of -4 with 2 before and
    // 0 now shows -2.
    const int counted = std::max(eloChange, -std::max(eloBefore, user.Elo));  // nobody falls below 0
    changeEloText->SetText(RankingTexts::EloChange(counted));
    changeEloText->SetColor(counted < 0 ? loss : win);
    // Status codes 400 to 499 mean that the server refused the result; other failures leave it
    // open whether it was counted.
    const bool isRefused = booking.Status() / 100 == 4;
    notBookedText->object().SetActive(!CloudFiles::IsStored(booking));
    notBookedText->SetKey(isRefused ? "This result wasn't accepted." : "This result may not have been counted.");
}
