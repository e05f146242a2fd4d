// The game servers to choose from, and the user's clubs on them.
#pragma once
#include "account/cloud/CloudRecords.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class ChooseServerUiButton : public Component {
public:
    void Show(int server, bool isChosen);

private:
    Ref<Text> nameButtonText;
    Ref<Image> dot;
    Ref<Object> chosenMarker;
    REFLECTED
};

class UserSummaryInforServerElement : public Component {
public:
    void SetElementInformation(const DataUserSummaryInOneServer& dataUser);

private:
    Ref<Image> clubImage;
    Ref<Text> levelText, nameUserText, nameServerText;
    REFLECTED
};

class ChooseServerPopup : public Component {
public:
    // After it was switched on. The opener hides it again when another server was chosen.
    void OnOpenPopup(std::function<void(int)> callBackEvent, std::function<void()> sameServerEvent, int indexServer);
    void ChooseServer(int indexServer);           // marks it, and tells the opener a moment later
    void ChooseServerOnSetting(int indexServer);  // tells him at once
    void OnClosePanel();

private:
    void Mark(int chosen);
    Routine InitListRecently();
    Routine CountDownAction(int indexValue);

    std::vector<Ref<ChooseServerUiButton>> listButton;
    Template row;
    Ref<Object> contentParent;
    bool isOnSetting = false;
    bool _chooseServer = false;  // a change is pending: taps do nothing
    int _currentServer = -1;
    std::function<void(int)> _callBackEvent;
    std::function<void()> _sameServerEvent;
    REFLECTED
};
