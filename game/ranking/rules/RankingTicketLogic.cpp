#include "ranking/rules/RankingTicketLogic.h"

#include "base/Numbers.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"

namespace {
std::string TicketPath() { return RankingCloud::OwnFile(RankingFolders::tickets); }

DataTicketRankingMode WorkingTickets() {
    return {CompetitionPreferences::GetDateTimeRankingMode(), CompetitionPreferences::GetTicketRankingMode(),
            CompetitionPreferences::GetTotalBuyTicketOneDay()};
}

void SetWorkingTickets(const DataTicketRankingMode& record) {
    constexpr int most = 999;
    CompetitionPreferences::SetDateTimeRankingMode(record.timeData);
    CompetitionPreferences::SetTicketRankingMode(std::clamp(record.totalTicket, 0, most));
    CompetitionPreferences::SetTotalBuyTicketOneDay(std::clamp(record.totalCanBuyOneDay, 0, RankingTicketLogic::purchasesPerDay));
}

void KeepWorkingTickets() { RankingCloud::Keep(TicketPath(), Json::Write(WorkingTickets())); }

// Its `mark` changes the working copy.
Purchase TradeTickets(Offer offer) {
    RankingTicketLogic::CheckDay();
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
    if (file.IsMissing() || !record) {
        KeepWorkingTickets();
        RankingCloud::SaveDataTask(TicketPath());
    }
    return record.has_value();
}

void RankingTicketLogic::CheckDay() {
    const DateTime now = CustomTimeManager::GetCurrentTime();
    const DataTicketRankingMode last = WorkingTickets();
    if (const auto day = DateTime::Parse(last.timeData); day && !CustomTimeManager::IsNewDay(*day)) return;
    SetWorkingTickets({now.ToText(), std::max(last.totalTicket, perDay), purchasesPerDay});
}

Purchase RankingTicketLogic::BuyTickets(int count) {
    return TradeTickets({.price = Price::Gems(count * priceInGems),
                         .inStock = [count] { return count > 0 && count <= PurchasesLeft(); },
                         .mark =
                             [count] {
                                 SetWorkingTickets({WorkingTickets().timeData, Held() + count, PurchasesLeft() - count});
                             }});
}

Purchase RankingTicketLogic::Spend(const std::function<void()>& begin) {
    return TradeTickets({.price = {RewardKind::RankingTickets, 1}, .mark = begin});
}
