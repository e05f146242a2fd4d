// Opens and closes the popups of the market. Several may lie on each other; a tap on the dark beside them closes the topmost.
#pragma once
#include "data/players/PlayerRows.h"
#include "state/wallet/Purchase.h"
#include "ui/Layout.h"

// A player who can be bought. The popups keep their own copy: whom they show is signed, for the price that they show.
struct Deal {
    PlayersUse player;
    Offer offer;
    std::function<void()> bought;  // it only shows
};

class PopupAcceptOffer;
class PopupScoutingBuyed;

class PopupTransferMarketCtrler : public Component {
public:
    static inline Ref<PopupTransferMarketCtrler> Instance;

    void ShowPlayerFormation(Deal wanted);                   // his details, with the way to buy him
    void ShowPlayerFormation2(const PlayersUse& playerUse);  // without a price
    void SHowPopupConfirm(Deal wanted);
    void ClickBuy() { SHowPopupConfirm(deal); }  // from the details
    void CloseDeal();                            // details, comparison and confirmation
    void TweeningInBuyedPopup(const PlayersUse& player);
    void TweeningIn();  // tells that the price can't be paid

    void ShowAgentProbabilityPopup(int idx);
    void ActiveTransferPackage();
    void ShowOffers();
    void ShowDiscard();                 // asks before the scout's finds are let go
    void ShowPopup(Ref<Object> popup);  // one of those that need no filling

    // The two questions about an offer, to be filled by the caller.
    PopupAcceptOffer& TweeningOfferPopup();
    PopupAcceptOffer& TweeningRejectPopup();
    void TweeningNegotiate(int id);  // he can't be sold, for he is in the game plan

    void ClickToBgToClose();

private:
    void OnCreate() override;

    std::vector<Ref<Object>> PopupActive;  // all of them, the topmost last
    Template BG;
    Ref<class PlayerInfoPopup> PlayerPopup;
    Ref<PopupAcceptOffer> popConfirmPlayer, popupOffer, popupReject;
    Ref<PopupScoutingBuyed> popupBuyedScouting, popupNegotiateInGamePlan;
    Ref<class PopupAgentProbability> popupAgentProbability;
    Ref<Object> popupBuyAnnoucement, popupPack, popupOffers, popupDiscard, objPopupCompare;
    Deal deal;
    REFLECTED
};
