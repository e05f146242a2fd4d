// Tickets for gems, on an <ExchangePanel>.
#pragma once
#include "ui/Text.h"

// Enter through OnOpenPanel: it reads the day's remaining purchases and sets the slider's limits
// afresh each time.
class BuyTicketPanel : public Component {
public:
    void OnOpenPanel();

private:
    void OnValueSliderChange(int amount);
    void OnClickConfirmButton();

    Ref<class ItemRank> ticketBuy;
    Ref<Text> currentTicketExchangeText, dailyPurchaseLimitText;
    REFLECTED
};
