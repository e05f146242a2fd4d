// A ranking file of the largest size.
#include "tests/fixtures/Leaderboard.h"

#include "shell/screens/ScreenManager.h"
#include "tests/bench/Bench.h"

static const Subject leaderboard("Leaderboard", [] {
    OpenWindow();
    StartWith(0, Play);
    SignInAs("anna");
    LeaderBoardDataModel club = ClubEntry("rival-0000", 1000);
    LeaderBoardPelloran file;
    // The number of entries is the size limit divided by the size of one sample entry, rounded
    // down. The 8 extra bytes per entry leave room for separators and longer ids.
    for (int i = 0; i < static_cast<int>(CloudFiles::largest / (Json::Write(club).size() + 8)); i++) {
        // The remainder is taken before the sum, so the values lie between 1000 and 2999: i = 55
        // gives 2035 % 2000 = 35, thus 1035.
        club.Cs = 1000 + i * 37 % 2000;
        club.IdClub = 1 + i % 230;
        club.IdNation = i % 208;
        file.ListUserDataModel.push_back(club);
    }
    const std::string text = Json::Write(file);
    Print("Size of the file", static_cast<double>(text.size()) / 1024, "KiB");

    LongestFrame("Making and taking the usual ranking", LoadDataFromServerProgress::LoadingLeaderBoard);
    // The ranking of the first measurement is dropped before the large answer is set up.
    LoadDataFromServerProgress::ForgetLeaderboard();
    AnswerFile("RankLeaderboard", [&] { return text; });
    LongestFrame("Taking the largest ranking", LoadDataFromServerProgress::LoadingLeaderBoard);
    Print("  clubs in it", static_cast<double>(DataSeverSaveLoad::LeaderBoardPelloran.ListUserDataModel.size()), "");
    LongestFrame("Opening it", [] { ScreenManager::Instance->ShowScreen("LeaderBoardScreen"); });
});
