// A banner for the hub with the stars of the first three starter packs. Each leads to his pack.
#pragma once
#include "ui/Layout.h"

class PopupBannerStarter : public Component {
public:
    void CLickOpenPackStater(int idxPack);

private:
    void OnStart() override;

    std::vector<Ref<class PlayerCardSquadlistScript>> stars;
    REFLECTED
};
