// The bar at the top of most screens: energy, coins and gems; on the hub also the club. Screens include shell/topbar/TopBar and call
// LoadData when they open.
#pragma once
#include "motion/Tween.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CountBar;

class HomeTopPanel : public Component {
public:
    static inline Ref<HomeTopPanel> Instance;

    void LoadData();
    void UpdateFinance();
    void CountUpCoins(int more);  // which are in the wallet already, and fly there now
    void LoadTeamInfo();
    void LoadEnergy();
    void UpdateEnergy() { LoadEnergy(); }
    void UpdateExp();
    void UpdateTeamName();
    void GotoStoreCoin();  // where the store gives coins
    void GotoStoreGem();

    // For developers.
    void UpLv(int n);
    void Add10000GemAndCoin();
    void AddXp();

private:
    void OnCreate() override;
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;
    void OnPause(bool paused) override;
    void SetEnergy();
    void SetTimeRecovery(int seconds);

    bool showsClub = false;  // set in the layout
    Ref<Object> club, pills, objTime;
    Ref<Image> imgTeamLogo;
    Ref<CountBar> expBar;
    Ref<Text> tmpTeamName, tmpLevel, tmpExp, tmpCoinBudget, tmpGemBudget, tmpEnergy, tmpTime;
    Tween coinCounter;
    bool isLoaded = false;
    REFLECTED
};
