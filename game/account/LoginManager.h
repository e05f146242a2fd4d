#pragma once
#include "account/SignInProviders.h"
#include "account/screens/AccountQuestions.h"
#include "scene/Routine.h"
#include "ui/Text.h"

class ChooseServerPopup;
class SaveLoadDataScreen;
class ServerLabel;
struct CloudCopy;
enum class Transfer;

// Who plays: the login scene's panel of sign-in options, and what has to be ready before the player may go on. However the cloud fails,
// it ends with the tap to play. What it settles with the cloud: LoginSession.cpp.
class LoginManager : public AccountQuestions {
public:
    static inline Ref<LoginManager> Instance;

    // For a player who has chosen before. One who hasn't finds the panel waiting.
    void OpenGameSessionLoggedIn();
    void LoginTemporaryOption();  // as a guest
    void GooglePlayeGameLoginOption() { SignInWith(TypeLogin::PlayGames); }
    void FacebookLoginOption() { SignInWith(TypeLogin::Facebook); }
    void AppleLoginOption();
    void LoginGameCenterOption();  // as a guest whom his phone knows
    void BuiltInLoginOption() { SignInWith(TypeLogin::BuiltIn); }
    void TestLoginAgain();  // the start of the stored user once more, without his provider
    void TurnOnTabToPlayButton();

    void OnOpenServerPopup();
    void ChooseServer(int indexServer);
    void WarningSameServer();

    void OnOpenBanObject(const std::string& userId);
    void OnOpenSomethingWentWrongObject();
    void CopyUserIdToClipBoard();
    void ReplaceUnreadable();

private:
    void OnCreate() override;
    void ShowProgress();
    Routine SignInWith(TypeLogin provider);
    static void AskProvider(TypeLogin provider, const std::function<void()>& success, const std::function<void()>& failure);
    Routine EventLoginSuccess(TypeLogin provider);
    void EventLoginFailed();
    void PlayAsGuest();
    Routine PrepareGuest();

    // Each of these three ends with Finish.
    Routine OpenSession(bool isLookedUp);
    Routine ChangeServer(int server);
    Routine TakeChosenSave(std::shared_ptr<CloudCopy> copy);
    void Finish(bool hasChangedServer);
    Routine OfferAnotherTry();  // on a new device, before another club begins there
    // Each of these tells how it ended in `outcome`.
    // Afterwards the device and that server hold the same game.
    Routine Synchronise(int server, double patience = INFINITY);
    Routine BringUpToDate(std::shared_ptr<CloudCopy> copy, double patience);  // as far as it needs no answer, nor more seconds than these
    Routine AskPlayer(std::shared_ptr<CloudCopy> copy);                       // which game goes on, or whether a new one may begin
    Routine MoveTo(int server, bool tellsCloud);  // that server's game, or a new one, in place of one that is safe on another
    Routine Upload(std::shared_ptr<CloudCopy> replaced);
    Routine OfferNewClub(int server);  // in place of a save that can't be read there. Done: he wants it

    Ref<Object> loginPanel, waitingIndicator, progressArea, tabToPlayButton, buttonDeleteData, loadingPanel;
    Ref<Object> banObject, banQuitButton, banBackButton, somethingWentWrongObject, unreadableSave;
    std::vector<Ref<Object>> providerButtons;  // in the order of TypeLogin
    Ref<Text> userIdText, userIdTextErrors, userIdTextBan, unreadableText;
    Ref<ServerLabel> serverObject;
    Ref<ChooseServerPopup> chooseServerPopup;
    Ref<SaveLoadDataScreen> comparison;
    std::string userIdToTell;  // in the notice that is open
    bool isBusy = false;
    std::optional<Transfer> outcome;  // none: the player has put his choice off
    REFLECTED
};
