// The ranking screen's set of three opponents, and the kick-off against one of them.
#include "matchday/MatchKind.h"
#include "ranking/RankingTexts.h"
#include "ranking/popups/ChooseOpponentPopup.h"
#include "ranking/rules/OpponentDraw.h"
#include "ranking/rules/RankingClock.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "ranking/screen/RankingModeScreen.h"
#include "ranking/screen/TopUiRankingMode.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"

static std::string OpponentsPath() { return RankingCloud::OwnFile(RankingFolders::opponents); }
// Both draws pass this position beside the table.
static int OwnPosition(const RoomTable& table) { return table.PositionOf(ProfilePreferences::GetUserIdPlayer()); }

// Draws afresh from the current table, with no earlier set handed in; DownloadOpponentData and the
// reset use the same rules with and without a stored set.
DataOpponent RankingModeScreen::DrawOpponents() const {
    return OpponentDraw::Find3Opponent(_dataAllUserInOneTable, OwnPosition(_dataAllUserInOneTable));
}

// A damaged file counts as a set whose opponents have all left.
Routine RankingModeScreen::DownloadOpponentData() {
    auto file = RankingCloud::DownloadRewardDataTask(OpponentsPath());
    co_await file;
    // The routine ends with _dataOpponent still empty, so the next tap that asks for opponents
    // starts another download.
    if (file.Failed()) co_return RankingTexts::ShowNoConnection();
    const DataOpponent stored = file.As<DataOpponent>().value_or(DataOpponent());
    // A missing file means a first visit and gets a fresh draw; otherwise the stored set goes into
    // the draw with the current table. Either result is saved at once.
    SaveOpponentData(file.IsMissing() ? DrawOpponents()
                                      : OpponentDraw::Find3Opponent(_dataAllUserInOneTable, OwnPosition(_dataAllUserInOneTable), stored));
}

void RankingModeScreen::SaveOpponentData(const DataOpponent& dataOpponent) {
    // SaveDataTask is given only the path, so the new content has to be kept under it first.
    _dataOpponent = dataOpponent;
    RankingCloud::Keep(OpponentsPath(), Json::Write(dataOpponent));
    RankingCloud::SaveDataTask(OpponentsPath());
}

void RankingModeScreen::OnOpenChooseOpponentPopup() {
    SoundMaster::SoundClick();
    if (!topUiRankingMode->CheckLoaded()) return;  // they wait for the clock too
    using namespace RankingClock;
    // value() throws on an empty clock, so this must stay behind CheckLoaded, which passes only
    // after the server's time was known.
    if (const DateTime now = GetUtc7Time().value(); !CheckLocalTimeZone(now))
        return Overlay::Notice(
            Texts::Format("Ranked matches are played from {0} to {1}.", OnPlayersClock(Opening(now)), OnPlayersClock(DayEnd(now))));
    if (_dataOpponent && !loadingMarker->IsActive()) return ShowOpponents();
    RankingTexts::ShowNotice("Loading Opponents...");
    // IsDone keeps repeated taps from starting a second download beside a running one. A finished
    // download without a set has failed and is tried again.
    if (!_dataOpponent && opponentDownload.IsDone()) opponentDownload = DownloadOpponentData();
}

void RankingModeScreen::ShowOpponents() {
    chooseOpponentPopup->OnOpenPopup(OpponentDraw::Offered(_dataAllUserInOneTable, *_dataOpponent), _dataOpponent->resetCount);
}

void RankingModeScreen::ResetListOpponent() {
    const int left = _dataOpponent.value().resetCount;
    // While the last set is still being saved, no further reset is taken, so two quick taps can't
    // pay twice over one unfinished save.
    if (RankingCloud::IsBeingSaved(OpponentsPath())) return RankingTexts::ShowNotice("On Refreshing...");
    if (left < 1) return RankingTexts::ShowNotice("You have used up 3 resets!");
    DataOpponent drawn = DrawOpponents();
    // With 3 resets left the new set carries 2, while the price below is still worked out from the
    // old count of 3.
    drawn.resetCount = left - 1;
    // This stands before Buy, so an empty draw costs neither coins nor a reset.
    if (drawn.IdOpponent1.empty()) return RankingTexts::ShowNotice("Nobody else is in your room yet.");

    // The set in memory and the cloud copy change only after both refusal checks below, so a
    // refused purchase leaves the shown opponents and their count as they were.
    const Purchase redraw = Buy({.price = Price::Coins(OpponentDraw::PriceOfRedraw(left)),
                                 .mark = [&] { RankingCloud::Keep(OpponentsPath(), Json::Write(drawn)); }});
    if (redraw.refusal == Purchase::Refusal::TooDear) return RankingTexts::ShowNotice("Not enough cash!");
    if (!redraw) return Overlay::Notice(redraw.Notice());
    SaveOpponentData(drawn);
    ShowOpponents();
    RankingTexts::ShowNotice("Success Reset!");
}

bool RankingModeScreen::KickOff(const std::string& idOpponent, const DeckDataRanking& lineUp) {
    // The line-up is saved by the callback handed to Spend. Without a ticket the method returns
    // false before the opponent, the set or the match source is touched.
    if (const Purchase ticket = RankingTicketLogic::Spend([&] { DeckPrefers::SaveDeckDataRanking(lineUp); }); !ticket) {
        Overlay::Notice(ticket.Notice());
        return false;
    }
    kickedOffAgainst = idOpponent;
    // Each kick-off replaces the whole set, and the reset count starts again from what the draw
    // gives rather than carrying on.
    SaveOpponentData(DrawOpponents());
    MatchSource::Open(MatchKind::Ranking);
    return true;
}
