/*
 * Shows the drawn opponents and starts a match against the chosen one. OnOpenPopup keeps the list,
 * and a kick-off button uses its index to find the user id whose line-up is downloaded. A redraw
 * goes through RankingModeScreen. The stored download routine blocks both buttons while it runs.
 */
#include "ranking/popups/ChooseOpponentPopup.h"

#include "ranking/RankingTexts.h"
#include "ranking/rules/ForeignLineUp.h"
#include "ranking/rules/OpponentDraw.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "ranking/screen/RankingModeScreen.h"
#include "ranking/screen/UserDataElement.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "ui/Touch.h"

COMPONENT(ChooseOpponentPopup, Component,
          FIELDS(listUserSelected, loadingObject, hideResetButton, objectNobody, ticketText, resetsLeftText, costCash)
              HANDLERS(OnResetPopup, OnClickKickOffButton))

void ChooseOpponentPopup::OnOpenPopup(std::vector<DataUser> listDataUser, int countReset) {
    listDataUsers = std::move(listDataUser);
    object().SetActive(true);
    loadingObject->SetActive(false);
    ticketText->SetText(RankingTicketLogic::Label());
    // Slots beyond the list are hidden, so fewer opponents than slots, or none, is fine.
    for (std::size_t i = 0; i < listUserSelected.size(); i++) {
        listUserSelected[i]->object().SetActive(i < listDataUsers.size());
        if (i < listDataUsers.size()) listUserSelected[i]->SetUi(listDataUsers[i], listDataUsers[i].national);
    }
    objectNobody->SetActive(listDataUsers.empty());

    // The price depends on the refreshes left, and 0 is shown as a word. With none left the price
    // is passed as payable without asking, since hideResetButton is switched on then.
    const Price price = Price::Coins(OpponentDraw::PriceOfRedraw(countReset));
    if (price.amount == 0)
        costCash->SetWords(Texts::Find("Free"));
    else
        costCash->SetPrice(price.amount, countReset < 1 || price.CanBePaid());
    hideResetButton->SetActive(countReset < 1);
    resetsLeftText->SetText(Texts::Format("Refreshes left: {0}", countReset));
}

void ChooseOpponentPopup::OnResetPopup() {
    if (download.IsRunning()) return;
    Touches::Swallow();  // a second tap would pay for a set that nobody has seen
    SoundMaster::SoundClick();
    RankingModeScreen::Instance->ResetListOpponent();
}

void ChooseOpponentPopup::OnClickKickOffButton(int indexButton) {
    if (download.IsRunning()) return;
    SoundMaster::SoundClick();
    // The day is checked before the tickets are counted, so the count belongs to the current day.
    RankingTicketLogic::CheckDay();
    if (RankingTicketLogic::Held() < 1) return RankingTexts::ShowNotice("No tickets left. Five new ones come tomorrow.");
    // The id is passed by value, so the routine owns its text across the wait even if the list
    // changes.
    download = DownloadDataOpponent(listDataUsers.at(indexButton).UserId);
}

// Closing the popup ends it.
Routine ChooseOpponentPopup::DownloadDataOpponent(std::string userIdOpponent) {
    loadingObject->SetActive(true);
    auto file = RankingCloud::DownloadRewardDataTask(RankingFolders::FileOf(RankingFolders::challenge, userIdOpponent));
    co_await file;
    loadingObject->SetActive(false);
    // A failed download and an unusable line-up get different notices, and both leave the popup
    // open for another choice.
    if (file.Failed()) co_return RankingTexts::ShowNoConnection();
    const auto lineUp = ForeignLineUp::Read(file.Text());
    if (!lineUp) co_return RankingTexts::ShowNoTeam();
    if (RankingModeScreen::Instance->KickOff(userIdOpponent, *lineUp)) object().SetActive(false);
}
