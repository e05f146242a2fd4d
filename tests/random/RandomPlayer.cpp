#include "tests/random/RandomPlayer.h"

#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include "base/Assets.h"
#include "base/Split.h"
#include "media/Window.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/fixtures/StartedGame.h"
#include "tests/random/Walk.h"
#include "ui/Canvas.h"

namespace {

void StartRich() {
    StartWith(12);
    TutorialPlayerPrefef::SaveTutorialData({1, 1, 1, 1, 1, 1, 3, 1, 3, 1, 2});
    ProfilePreferences::StorePlayerLevel({30, 0});
    ProfilePreferences::StoreEnergy(500);
    ProfilePreferences::SetTrainingXp(Ints(4, 500'000));
    using Wallet = FinancePreferConfig;
    Wallet::StoreCoins(5'000'000);
    Wallet::StoreGems(100'000);
    for (const auto store : {Wallet::SetStandardContact, Wallet::SetSilverContact, Wallet::StoreGoldContact, Wallet::SetPlatinumContact})
        store(30);
    for (const auto store : {Wallet::SetTacticBook, Wallet::SetBondChemistry, Wallet::SetWinterExchange}) store(5000);
    Scenes::Load("Home");
    Pass(1);
}

[[noreturn]] void PlayHere(const RandomPlayer::Plan& plan, const std::filesystem::path& folder) {
    const rlim_t seconds = 60 + static_cast<rlim_t>(plan.steps);  // only an endless loop needs so many
    const rlimit limit{seconds, seconds};
    setrlimit(RLIMIT_CPU, &limit);
    Walk walk(plan, folder / "steps.txt");
    int result = 0;
    try {
        Storage::SetFolder(folder);
        SetRandomSeed(static_cast<std::uint64_t>(plan.seed));
        Clock::SetZone("+00:00");
        Clock::Set(DateTime(2024, 5, 1, 10, 0, 0).AddDays((plan.seed - 1) * 47 % 366));  // events have their seasons
        Window::Open({1920, plan.seed % 3 == 0 ? 1440 : 1080, true});
        plan.isRich ? StartRich() : Scenes::Load("LoginScene");
        walk.Run();
    } catch (const std::exception& fault) {
        walk.Note(std::string("FAULT: ") + fault.what());
        const auto picture = Assets::Folder().parent_path() / ("random-player-" + std::to_string(plan.seed) + ".png");
        if (plan.takesPicture && Canvas::Shot(picture)) walk.Note("What he saw: " + picture.string());
        result = 1;
    }
    std::fflush(nullptr);
    _exit(result);
}

}  // namespace

std::string RandomPlayer::Play(const Plan& plan) {
    const std::filesystem::path folder = std::filesystem::absolute("random-player");
    std::filesystem::remove_all(folder);
    std::filesystem::create_directory(folder);
    std::fflush(nullptr);
    const pid_t child = fork();
    if (child == 0) PlayHere(plan, folder);
    int status = -1;
    waitpid(child, &status, 0);
    if (status == 0) return "";

    const std::string diary = Assets::Read(folder / "steps.txt").value_or("");
    const std::vector<std::string> lines = Split(diary, '\n');
    std::string report = "Seed " + std::to_string(plan.seed) + ", " + (plan.isRich ? "rich" : "new") + " save. The last steps:\n";
    for (std::size_t i = lines.size() - std::min<std::size_t>(lines.size(), 25); i < lines.size(); i++) report += "  " + lines[i] + "\n";
    if (diary.find("FAULT: ") == std::string::npos) report += "  FAULT: the game crashed or hung; a sanitizer's report stands above\n";
    return report;
}
