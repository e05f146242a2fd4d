// The cups: the choice of a mode, and in its place the bracket of the chosen one.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Text.h"

class HomeTopPanel;
class LifeCountForLiveExhibition;
class PanelMainChooseExhibition;
class PanelMatchExhibition;

class ExhibitionScreen : public BaseScreen {
public:
    static inline Ref<ExhibitionScreen> Instance;
    int myteamStrength = 0;
    bool IsWinMatch = false;  // a tie was won in a played match, and its round's results are still to be shown

    void LoadMain();
    void OpenPanelMatchExhibition(int mode);
    bool Reload() override;
    void Back();  // from a bracket to the modes first

private:
    void OnCreate() override;
    void OnStart() override;
    void OnUpdate() override;
    void BeginPeriod();

    Ref<HomeTopPanel> topPanel;
    Ref<Text> txtTitle;
    Ref<PanelMainChooseExhibition> panelMainChooseExhibition;
    Ref<PanelMatchExhibition> panelMatchExhibition;
    Ref<LifeCountForLiveExhibition> lifeCount;
    bool hasFailed = false;  // to begin a period; then it waits for the next visit
    REFLECTED
};
