// A club of level 20 in the ranking mode, and the back end as a test wants it.
#pragma once
#include <doctest/doctest.h>

#include <fstream>

#include "backend/Backend.h"
#include "backend/RankingRooms.h"
#include "ranking/api/RankingCloud.h"
#include "ranking/rules/EloGainLogic.h"
#include "ranking/rules/RankingTicketLogic.h"
#include "ranking/screen/RankingModeScreen.h"
#include "shell/screens/ScreenManager.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/fixtures/Played.h"
#include "tests/fixtures/SignedIn.h"
#include "ui/script/Script.h"

inline void SetUtc7(DateTime time) { Clock::Set(DateTime(time.AddHours(-7).Ticks(), DateTime::Kind::Utc)); }

inline std::string StartRanked() {
    StartOnTheHub();
    TutorialPlayerPrefef::SaveTutorialData({1, 1, 1, 1, 1, 1, 3, 1, 3, 1, 2});
    ProfilePreferences::SetPlayerLevel({20, 0}, false);
    FinancePreferConfig::SetCoinBudget(6000, false);
    FinancePreferConfig::SetGemBudget(100, false);
    return SignInAs("anna");
}

// Afresh, if it is open.
inline void OpenRanking() {
    if (RankingModeScreen::Instance) ScreenManager::Instance->HideAll();
    ScreenManager::Instance->ShowScreen("RankingModeScreen");
    Pass(1);
}

inline std::string CloudText(const char* folder) { return Backend::Read(1, RankingCloud::OwnFile(folder)).value_or(""); }
inline void PutInCloud(const char* folder, const std::string& text) { Backend::Write(1, {{RankingCloud::OwnFile(folder), text}}); }

// Joins him, and books so many wins against the top of his table.
inline void WinInRoom(const std::string& id, int wins) {
    RankingRooms rooms(1);
    DataUser user;
    user.UserId = id;
    rooms.Join(user);
    const RoomTable table = rooms.Table(id);
    const auto [home, away] = EloGainLogic::ResultsOf(id, table.Rows().at(table.PositionOf(id) == 0 ? 1 : 0).UserId, 2, 0);
    for (int i = 0; i < wins; i++) {
        rooms.KickOff(id, home.AwayId);
        rooms.Book(home, away);
    }
    rooms.Store();
}

// While it lives, requests of that function whose value holds `part` get another answer; without one they fail.
class Outage {
public:
    Outage(std::string name, std::string part = "", std::optional<std::string> answer = {})
        : function(std::move(name)), real(HttpFunction::Find(function)) {
        HttpFunction::Add(function, [this, part, answer](const HttpParameters& parameters) -> HttpText {
            if (parameters.at("DataSummary").find(part) == std::string::npos) return real(parameters);
            hits++;
            return answer.value();
        });
    }
    Outage(const Outage&) = delete;
    ~Outage() { HttpFunction::Add(function, real); }
    int hits = 0;

private:
    std::string function;
    HttpFunction::Handler real;
};
