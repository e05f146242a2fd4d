// Tickets, coins and gems. It loads the tickets when the screen opens.
#pragma once
#include "scene/Routine.h"
#include "ui/Text.h"

class TopUiRankingMode : public Component {
public:
    // Tickets may be bought and spent. If not yet, the player is told so, and a load that failed is tried again.
    bool CheckLoaded();
    void LoadTickets();  // unless they are here, or on their way

private:
    void OnCreate() override;
    void OnStart() override { LoadTickets(); }
    Routine DownloadDataTicket();
    void SetUi();
    void OnClickTicket();

    Ref<Text> gemText, coinText, ticketRankingText;
    Routine download;
    bool isLoaded = false;
    REFLECTED
};
