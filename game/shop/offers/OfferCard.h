// An offer of the store as a ticket: what it holds, how often it can be had, and what it costs.
//
//     card.Show({.name = "Elite pack", .pictures = {"shop/pack-black"}, .contents = {.coins = 10000}, .limit = "1/1"});
//     card.Opens(Price::Gems(500), [] { ... });
#pragma once
#include "shop/offers/OfferLines.h"
#include "state/wallet/Purchase.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardSquadlistScript;
class IButtonToFinanceImpl;

struct OfferLook {
    std::string name{};                   // a key
    std::vector<std::string> pictures{};  // a heap: the first in front, up to four more behind it
    int player = 0;                       // shown in their place
    OfferLines::Note note{};
    Reward contents{};
    std::string bonus{}, limit{};
    bool isSoldOut = false, hasDot = false;
};

class OfferCard : public Component {
public:
    void Show(const OfferLook& look);
    // What a tap on the card or its button does; the button shows the price, or a word.
    void Opens(Price price, std::function<void()> action);
    void Opens(const std::string& key, std::function<void()> action);
    // After Opens: the buttons buy at once, and only the rest of the card opens anything.
    void Sells(const Offer& offer, const std::optional<Offer>& otherWay, const std::function<void(const Purchase&)>& bought);
    void NameButton(const std::string& name) { btnFree->name = name; }  // of a free offer, for a tutorial to point at

    void Tap();
    void TapPrice();

private:
    void ShowPlayer(int id);
    void ShowButton(bool isFree);

    Ref<Text> namePackText, bonusText, limitText;
    Ref<Object> goods, dot, btnFree, btnSoldOut;
    std::vector<Ref<Image>> heap;  // from the back
    Ref<Image> face;               // a small ticket shows a player by this, a large one by his card
    Template playerCard;
    Ref<PlayerCardSquadlistScript> player;
    Ref<OfferLines> lines;
    Ref<IButtonToFinanceImpl> btnPrice, btnOtherPrice;
    std::function<void()> open;
    bool isSoldOut = false, sells = false;
    REFLECTED
};
