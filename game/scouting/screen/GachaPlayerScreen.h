// Scouting: one player or ten for contract tickets, or one for an advertisement.
#pragma once
#include "scene/Routine.h"
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"
#include "shell/screens/BaseScreen.h"

class ExchangeGoldToContactPanel;
class TutorialController;
class UiGachaMainPanel;
class UpUiGachaPanel;

class GachaPlayerScreen : public BaseScreen {
public:
    static inline Ref<GachaPlayerScreen> Instance;
    static inline int currentGachaIndex = 0;  // the tab that it opens on the next time; then it is the first again

    ContactTypeEnum CURRENT_CONTACT_CHOSEN = ContactTypeEnum::Standard_Contact;
    PoolPlayerSilverContact POOL_PLAYER_SILVER_CONTACT;  // of the day on which the screen was opened

    void OnScoutX1() { Scout(CURRENT_CONTACT_CHOSEN, 1); }
    void OnScoutX10() { Scout(CURRENT_CONTACT_CHOSEN, 10); }
    void Scout(ContactTypeEnum kind, int players);  // or offers the tickets that are missing
    void OnClickScoutAdsButton();
    void ResetTopUi();
    static void ShowNotice(const std::string& notice);

private:
    void OnCreate() override;
    void OnStart() override;
    bool Reload() override;
    void OnUncovered() override { Refresh(); }
    void Refresh();
    void LoadDay(int tab);
    Routine CoverWhileAdRuns();
    void OnCompletedTutorialGacha();

    Ref<UpUiGachaPanel> upUiGachaPanel;
    Ref<UiGachaMainPanel> uiGachaMainPanel;
    Ref<ExchangeGoldToContactPanel> exchangeGoldToContactPanel;
    Ref<TutorialController> tutorialController;
    Ref<Object> adCover;
    REFLECTED
};
