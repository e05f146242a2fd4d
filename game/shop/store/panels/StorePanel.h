// What a tab of the store shows.
#pragma once
#include "ui/Layout.h"

class OfferCard;

class StorePanel : public Component {
public:
    virtual void Refresh() {}  // whenever its tab is opened, and after every purchase
    REFLECTED
};

// A panel of offer cards.
class OfferShelf : public StorePanel {
protected:
    OfferCard& Card(int index);  // made when it is first asked for
    void KeepCards(int count);   // shows the first so many, and hides the rest

private:
    Ref<Object> shelf;
    Template card;
    REFLECTED
};
