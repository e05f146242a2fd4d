/*
 * Lets the user pick a server and reports the pick through two callbacks, one for a new server and
 * one for the current one. OnOpenPopup has to come first, as it sets the callbacks and the current
 * server that ChooseServer relies on. Outside the settings a new pick is marked and reported after
 * a short pause, during which further taps and closing are ignored.
 */
#include "account/screens/ChooseServerPopup.h"

#include <ranges>

#include "account/DataSeverSaveLoad.h"
#include "account/cloud/CloudPaths.h"
#include "account/cloud/GameServers.h"
#include "account/screens/ServerLabel.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ChooseServerUiButton, Component, FIELDS(nameButtonText, dot, chosenMarker))
COMPONENT(UserSummaryInforServerElement, Component, FIELDS(clubImage, levelText, nameUserText, nameServerText))
COMPONENT(ChooseServerPopup, Component, FIELDS(listButton, row, contentParent) OPTIONAL(isOnSetting) HANDLERS(ChooseServer, OnClosePanel))

void ChooseServerUiButton::Show(int server, bool isChosen) {
    nameButtonText->SetText(GameServers::Name(server));
    nameButtonText->SetLook(isChosen ? "serverNameChosen" : "serverName");
    ServerLabel::ColourDot(*dot, server);
    chosenMarker->SetActive(isChosen);
}

void UserSummaryInforServerElement::SetElementInformation(const DataUserSummaryInOneServer& dataUser) {
    clubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(dataUser.IdClub));
    levelText->SetText(Texts::Format("Lv. {0}", dataUser.Level));
    nameUserText->SetText(dataUser.NameUser);
    nameServerText->SetText(GameServers::FullName(dataUser.IdServer));
}

void ChooseServerPopup::OnOpenPopup(std::function<void(int)> callBackEvent, std::function<void()> sameServerEvent, int indexServer) {
    _callBackEvent = std::move(callBackEvent);
    _sameServerEvent = std::move(sameServerEvent);
    _chooseServer = false;
    Mark(_currentServer = indexServer);
    // Rows from an earlier opening go first, or the list would show them twice and reach its limit
    // too soon.
    contentParent->DestroyChildren();
    InitListRecently();
}

void ChooseServerPopup::Mark(int chosen) {
    // Servers count from 1 in the order of the buttons: the first button is server 1, the third is
    // server 3.
    for (int server = 1; const auto& button : listButton) {
        button->Show(server, server == chosen);
        server++;
    }
}

Routine ChooseServerPopup::InitListRecently() {
    while (!DataSeverSaveLoad::Instance->isFinishGetDataSummary) co_await NextFrame{};
    // Runs from the end of the list, so if there are more summaries than servers, the last ones
    // get the rows. Those with an unknown server are passed over and take up no row.
    for (const auto& summary : DataSeverSaveLoad::Instance->DataUserSummaryInAllServers.ListData | std::views::reverse)
        if (CloudPaths::IsServer(summary.IdServer) && contentParent->Children().size() < CloudPaths::servers)
            row.Make<UserSummaryInforServerElement>(contentParent.Get())->SetElementInformation(summary);
}

void ChooseServerPopup::ChooseServer(int indexServer) {
    if (_chooseServer) return;
    if (!isOnSetting) SoundMaster::SoundClick();
    // With server 2 current, a tap on 2 calls the same-server callback at once. A tap on 3 does so
    // with the other callback in the settings, but elsewhere marks 3 and waits.
    if (isOnSetting || indexServer == _currentServer) return ChooseServerOnSetting(indexServer);
    _chooseServer = true;
    Mark(indexServer);
    CountDownAction(indexServer);
}

void ChooseServerPopup::ChooseServerOnSetting(int indexServer) {
    indexServer == _currentServer ? _sameServerEvent() : _callBackEvent(indexServer);
}

Routine ChooseServerPopup::CountDownAction(int indexValue) {
    co_await Seconds{0.15};
    // Cleared before the callback, so the popup answers taps again if the opener leaves it open.
    _chooseServer = false;
    _callBackEvent(indexValue);
}

void ChooseServerPopup::OnClosePanel() {
    // Closing waits as well, or the pending choice would still be reported after the popup had
    // gone.
    if (_chooseServer) return;
    SoundMaster::SoundClick();
    object().SetActive(false);
}
