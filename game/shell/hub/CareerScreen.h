// The career at a glance: the next match of each competition, and how strong the user's lines are.
#pragma once
#include "shell/screens/BaseScreen.h"
#include "ui/Image.h"

class HomePanel;
class HomeTopPanel;

class CareerScreen : public BaseScreen {
public:
    static inline Ref<CareerScreen> Instance;
    void LoadData();  // the top bar and the panel
    bool Reload() override;
    void Back();
    void BackToHome();

private:
    void OnStart() override;
    Ref<HomeTopPanel> topPanel;
    Ref<HomePanel> midPanel;
    Ref<Object> matchTutorial;        // until the first matches were played
    std::vector<Picture> bgCampaign;  // one of them, by chance
    Ref<Image> imgBgCampaign;
    REFLECTED
};
