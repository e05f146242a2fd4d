#pragma once
#include "account/screens/AccountQuestions.h"
#include "account/screens/SaveLoadDataScreen.h"
#include "scene/Routine.h"

class ChooseServerPopup;
class ServerLabel;

// The account page of the settings, with its popups. Whatever replaces the game is left to the login scene, where no screen shows the old
// one any more.
class AccountSetting : public AccountQuestions {
public:
    static inline Event<> onSaved;  // to the cloud

    void LoginAgain();
    void CheckIsLogin();  // the cloud is offered to a user whose sign-in holds, the sign-in to all others
    void CopyId();
    void ClickPanelSave() { Compare(SaveLoadDataScreen::Choice::Save); }
    void CLickPanelLoad() { Compare(SaveLoadDataScreen::Choice::Load); }

    void OnOpenServerPopup();
    void RequestServerFirebaseAsync();  // changes to the server that was chosen

    void DeleteAndInitializeData();
    void Quit() { App::Quit(); }
    Routine QuitAfterDelay(double delay);
    void SetScoutingOpenPlayer(bool check);  // the waiting cover, which goes by itself

private:
    void OnStart() override;
    Routine Compare(SaveLoadDataScreen::Choice offered);
    Routine WaitTimeLoading(double timer);
    void Load2(std::shared_ptr<CloudCopy> copy);

    Ref<Text> txtUserID, nameTypeLogin;
    Ref<Image> iconLoginImage;
    Ref<Object> settingsPopup, rowUserId, guestHint, cloudButtons, btnLoginAgain, loading, confirmQuitGamePopup;
    Ref<ServerLabel> serverObject;
    Ref<ChooseServerPopup> chooseServerPopup;
    Ref<SaveLoadDataScreen> comparison;
    int chosenServer = 0;
    REFLECTED
};
