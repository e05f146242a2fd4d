/*
 * Shows a notice about a version and one about a missing network, independently of each other. The
 * first waits until the cloud is ready, sends the game's version and shows the answer's texts. The
 * second only switches its object by the device's state.
 */
#include "account/screens/LoginNotices.h"

#include "account/DataSeverSaveLoad.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "services/Device.h"
#include "shell/widgets/WebPage.h"
#include "state/common/AppVersion.h"

COMPONENT(CheckVersionOnOpenGame, Component, FIELDS(checkPanel, titleText, informationText) HANDLERS(OpenStorePage))
COMPONENT(InternetCheckingManager, Component, FIELDS(notInternetObject))

Routine CheckVersionOnOpenGame::WaitFirebaseReady() {
    while (!DataSeverSaveLoad::Instance || !DataSeverSaveLoad::Instance->isFirebaseReady) co_await NextFrame{};
    auto answer = RequestServerFirebase::DownloadFileAsync("getVersion", "version", AppVersion);
    co_await answer;
    const auto response = RecordOfAnswer<ResponseData>(answer.Body());
    // The panel opens only on success; any other answer ends the check without a word to the user.
    if (!response.success) co_return;
    Log::Info("Version: " + response.version);
    Log::Info("File Content: " + response.fileContent);
    checkPanel->SetActive(true);
    titleText->SetText(response.fileContent);
    informationText->SetText(response.version + "\n" + response.informationUpdate);
}

void CheckVersionOnOpenGame::OpenStorePage() { WebPage::Open("storePage"); }

void InternetCheckingManager::CheckingInternet() { notInternetObject->SetActive(!Device::IsOnline()); }

void InternetCheckingManager::OnFocus(bool gained) {
    // Losing the focus changes nothing; the network is checked again on return.
    if (gained) CheckingInternet();
}
