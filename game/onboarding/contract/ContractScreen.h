// The end of the onboarding: the contract is signed, the news breaks, the press asks, the paper prints. It stores nothing.
#pragma once
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"
#include "ui/Text.h"

class BreakingNews : public Component {
public:
    void SetInfo();

private:
    Routine Wait();
    Ref<Text> tmpInfo, tmpText;
    Ref<Object> btnContinue;
    REFLECTED
};

class ContractScreen : public BaseScreen {
public:
    static inline Ref<ContractScreen> Instance;
    void NextToBreakingNew();
    void NextToMedia();
    void OpenContractEvent();  // the newspaper
    void EndConferenceEvent();

private:
    void OnEnable() override;
    void SetTextInNewspaper();
    Routine WaitTime();
    Routine CountDownActiveFinishObject();

    Ref<Object> objContract, objContinue, objMedia, objNewspaper, objectFinish;
    Ref<BreakingNews> objBreakingNew;
    std::vector<Ref<Image>> imgLogo;
    std::vector<Ref<Text>> managerName, clubName;
    Ref<Text> firstText, secondText, thirdText;
    REFLECTED
};
