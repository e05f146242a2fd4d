/*
 * Keeps tickets, purchases left and their day in preferences, and copies them to the user's cloud
 * file. Load fills the preferences from the file and CheckDay renews them. BuyTickets and Spend
 * both go through TradeTickets, which renews first, keeps the new text as part of the purchase and
 * sends it once that has succeeded.
 */
#include "ranking/rules/RankingTicketLogic.h"

#include "base/Numbers.h"
#include "ranking/rules/RankingClock.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/Dots.h"

namespace {
std::string TicketPath() { return RankingCloud::OwnFile(RankingFolders::tickets); }

DataTicketRankingMode WorkingTickets() {
    return {CompetitionPreferences::GetDateTimeRankingMode(), CompetitionPreferences::GetTicketRankingMode(),
            CompetitionPreferences::GetTotalBuyTicketOneDay()};
}

void SetWorkingTickets(const DataTicketRankingMode& record) {
    constexpr int most = 999;
    CompetitionPreferences::SetDateTimeRankingMode(record.timeData);
    // Whatever a file says ends up in range here: -4 tickets become 0, 5000 become 999.
    CompetitionPreferences::SetTicketRankingMode(std::clamp(record.totalTicket, 0, most));
    CompetitionPreferences::SetTotalBuyTicketOneDay(std::clamp(record.totalCanBuyOneDay, 0, RankingTicketLogic::purchasesPerDay));
}

void KeepWorkingTickets() { RankingCloud::Keep(TicketPath(), Json::Write(WorkingTickets())); }

bool AreRenewed() {
    const auto day = DateTime::Parse(WorkingTickets().timeData);
    // A date that can't be parsed counts as a new day.
    return !day || CustomTimeManager::IsNewDay(*day);
}

// Its `mark` changes the working copy.
Purchase TradeTickets(Offer offer) {
    // Comes before the offer is judged, or purchases used up yesterday would block the first one
    // of today.
    RankingTicketLogic::CheckDay();
    offer.needsDate = true;
    // The caller's change is copied into the capture before `mark` is replaced. The text is kept
    // after the change, so that it holds the new numbers.
    offer.mark = [change = offer.mark] {
        change();
        KeepWorkingTickets();
    };
    const Purchase purchase = Buy(offer);
    if (purchase) RankingCloud::SaveDataTask(TicketPath());
    return purchase;
}
}  // namespace

int RankingTicketLogic::Held() { return CompetitionPreferences::GetTicketRankingMode(); }
int RankingTicketLogic::PurchasesLeft() { return CompetitionPreferences::GetTotalBuyTicketOneDay(); }
std::string RankingTicketLogic::Label() { return N0(Held()) + "/" + N0(perDay); }

RankingFile RankingTicketLogic::Read() { return RankingCloud::DownloadRewardDataTask(TicketPath()); }

bool RankingTicketLogic::Load(const RankingFile& file) {
    const auto record = file.IsMissing() ? DataTicketRankingMode() : file.As<DataTicketRankingMode>();
    if (record) SetWorkingTickets(*record);
    CheckDay();
    // Without a usable record the working copy is written over the file, so a read that got no
    // answer mustn't be passed in. A renewal of a good file isn't sent here; the next trade takes
    // it along.
    if (file.IsMissing() || !record) {
        KeepWorkingTickets();
        RankingCloud::SaveDataTask(TicketPath());
    }
    return record.has_value();
}

void RankingTicketLogic::CheckDay() {
    // Surplus tickets survive: 2 become 5, but 8 stay 8.
    if (AreRenewed()) SetWorkingTickets({CustomTimeManager::GetCurrentTime().ToText(), std::max(Held(), perDay), purchasesPerDay});
}

Purchase RankingTicketLogic::BuyTickets(int count) {
    return TradeTickets({.price = Price::Gems(count * priceInGems),
                         .inStock = [count] { return count > 0 && count <= PurchasesLeft(); },
                         .mark =
                             [count] {
                                 // The day is left as it was. With 3 tickets and 3 purchases left,
                                 // buying 2 gives 5 and 1.
                                 SetWorkingTickets({WorkingTickets().timeData, Held() + count, PurchasesLeft() - count});
                             }});
}

Purchase RankingTicketLogic::Spend(const std::function<void()>& begin) {
    // The ticket is the price of the offer, so Buy takes it, and `begin` runs as its mark.
    return TradeTickets({.price = {RewardKind::RankingTickets, 1}, .mark = begin});
}

static const bool hasTicketDot = Dots::Add("RankingModeScreen", [] {
    const auto now = RankingClock::GetUtc7Time();
    // A renewal that is due counts as tickets in hand, since CheckDay will fill them up.
    return now && RankingClock::CheckLocalTimeZone(*now) && (RankingTicketLogic::Held() > 0 || AreRenewed());
});
