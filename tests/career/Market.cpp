/*
 * Buys players from the transfer list and from the scout, and answers bids for his own. Both ways
 * of buying share BestOf, which chooses, and Sign, which taps the purchase through and makes sure
 * that the player came. The scout's errand follows the state of the run: it sends him from the
 * shop and looks at the finds once their card is open.
 */
#include "state/session/HubGates.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "transfer/MarketLogic.h"
#include "transfer/cards/CardTransfers.h"
#include "transfer/live/LiveTransferLogic.h"
#include "transfer/offers/BidLogic.h"
#include "transfer/scouting/ScoutRunLogic.h"

using namespace Hands;

// The best whom he can pay, if he promises clearly more than one of his group.
static std::optional<PlayersUse> BestOf(const std::vector<PlayersUse>& forSale, Offer (*offerOf)(const PlayersUse&)) {
    const std::vector<Footballer> starters = Cards::Prospects(SpareCoins() > 200'000 ? 2 : 1);
    for (const PlayersUse& player : forSale) {
        // Both must be of one position group, and the gap must be at least 3: against a starter
        // with promise 70, a player with 73 will do and one with 72 won't.
        const auto isWeaker = [&](const Footballer& starter) {
            return MarketLogic::GroupOf(starter.POSITION) == MarketLogic::GroupOf(player.POSITION) &&
                   Cards::Promise(starter) + 3 <= Cards::Promise(player);
        };
        // The first who fits is returned, so the order of the list decides between several.
        if (offerOf(player).price.amount <= SpareCoins() && std::ranges::any_of(starters, isWeaker)) return player;
    }
    return {};
}

static std::optional<PlayersUse> BestSigning() { return BestOf(LiveTransferLogic::ForSale(), LiveTransferLogic::OfferOf); }

static void Sign(const PlayersUse& player, const char* button, const char* deed) {
    const int squad = Cards::SquadSize();
    TapEntry([&] { return With<CardTransfers>([&](const auto& row) { return row.GetData().ID == player.ID; }); });
    Tap(button);
    Tap("btnOke");
    Wait(0.5);
    Dismiss();
    // The taps alone prove nothing. Only a changed squad size shows that the purchase went
    // through, and only then is it noted.
    if (Cards::SquadSize() == squad) throw Stuck(std::string(deed) + ": the player doesn't come");
    Diary::Did(deed);
}

static void AnswerOffers() {
    Tap("ShowOffers");
    Wait(0.5);
    // The pending bids are read again each time round, and the loop ends when the answers have
    // used them up.
    while (!BidLogic::Pending().empty()) {
        const std::vector<Footballer> spares = Cards::Spares();
        // He sells only a player who is among his spares at this moment, so the spares are worked
        // out anew for each bid.
        const bool sells = std::ranges::count(spares, BidLogic::Pending().front().player, &Footballer::ID) > 0;
        Last("btnAccept");
        Tap(All(sells ? "btnAccept" : "btnReject").front());
        Tap("ClickOke");
        Diary::Did(sells ? "offer accepted" : "offer rejected");
    }
    Back();
}

void Errands::Market() {
    if (!HubGates::IsOpen(HubGates::Transfers)) return;
    Enter("TransferMarketScreen");
    // He spends an advertisement only when nobody on the list is worth buying. The choice is then
    // made again below, on whatever list is there.
    if (!BestSigning() && LiveTransferLogic::AllowsAdvertisement()) {
        Tap("OnClickResetByAdsButton");
        Wait(4);
        Diary::Did("new transfer list");
    }
    if (const auto player = BestSigning()) Sign(*player, "ClickBuy", "signing");
    AnswerOffers();
}

// For a defender from anywhere. The first time he can't wait; later an advertisement brings the scout back by the next visit.
static void SendScout() {
    for (const char* choice : {"DF", "All", "All", "Consider"}) Tap(choice, Last("listChoices")), Wait(0.3);
    Tap("Send the scout");
    Wait(0.5);
    if (ScoutRunLogic::GetState() != ScoutRunLogic::State::Souting) throw Stuck("the scout doesn't leave");
    // The first scout is hurried if the price can be paid. Otherwise the advertisement is tried,
    // and its absence is no fault.
    if (!Diary::HasDone("scout hurried") && ScoutRunLogic::FinishPrice().CanBePaid()) {
        Tap("Finish now");
        Diary::Did("scout hurried");
    } else if (TapIfThere("4 hours sooner")) {
        Dismiss();
    }
    Diary::Did("scout sent");
}

// Of the first finds he signs the best in any case.
static void LookAtFinds() {
    Last("The scout has found these players");
    Wait(0.6);
    const std::vector<PlayersUse> finds = ScoutRunLogic::Finds();
    auto player = BestOf(finds, ScoutRunLogic::OfferOf);
    if (!player && !Diary::HasDone("scout's find") && ScoutRunLogic::OfferOf(finds.front()).price.CanBePaid()) player = finds.front();
    if (player) Sign(*player, "btnBuy", "scout's find");
    if (TapIfThere("New search")) Tap("Confirm");
}

// Every fourth day.
void Errands::MarketScout() {
    using enum ScoutRunLogic::State;
    // The remainder 3 means days 3, 7, 11 and so on. A run that has already left the shop is
    // followed up on any day.
    const bool sends = ScoutRunLogic::GetState() == Shop && Diary::Open().Today() % 4 == 3 && !Diary::DidToday("scout sent");
    if (!HubGates::IsOpen(HubGates::Transfers) || (!sends && ScoutRunLogic::GetState() == Shop)) return;
    Enter("TransferMarketScreen");
    OpenMarketTab("Scouting");
    if (sends) SendScout();
    // The state is read again after sending, so that the finds of a hurried scout can be looked at
    // in the same visit.
    if (ScoutRunLogic::GetState() == OpenCard) LookAtFinds();
}
