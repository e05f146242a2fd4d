// The campaign as maps of leagues, which a large enough stadium opens. No button leads here; its layout is ChapterMapScreen.
#pragma once
#include "shell/screens/BaseScreen.h"

class PopupKickOff;
class TypeCampaign;

// A type's tab.
class TypeCampaignItem : public Component {
public:
    void SetInfo(bool unlock, int num, bool isChosen);
    void GotoTypeMap();

private:
    Ref<Object> locked;
    int _typeNumber = 0;
    REFLECTED
};

class CampaignScreen : public BaseScreen {
public:
    static inline Ref<CampaignScreen> Instance;

    void OpenTypeCampaign(int index);
    void OpenKickOff(int leagueId);
    void ClosePopup();
    static void ShowNeedUpgrade(int level);
    static void ActiveListComplete();
    static void PaintTab(const Component& tab, bool isOpen, bool isChosen);

private:
    void OnStart() override;

    std::vector<Ref<TypeCampaignItem>> typeItems;
    Ref<TypeCampaign> typeMap;
    Ref<PopupKickOff> popupKickOff;
    REFLECTED
};
