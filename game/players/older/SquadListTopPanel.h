#pragma once
#include "shell/widgets/TopPanel.h"

// The bar of the squad's earlier screens.
class SquadListTopPanel : public TopPanel {
    void OnStart() override { LoadData(); }
    REFLECTED
};
