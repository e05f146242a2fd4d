/*
 * Runs eleven kinds of reward claim from one shared list and compares what the wallet gained. The
 * first case builds the rules without a scene, takes the sum of an undisturbed run, then kills a
 * run at one claim after another and checks that claiming again from the saved files ends at the
 * same sum. The other two cases start on the hub with the same prepared state, one for a scripted
 * journey, one for random play. The storage is shared, so the first case closes it before its
 * files are copied or replaced.
 */
#include "data/store/JsonDataManager.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/giftcode/GiftCodeLogic.h"
#include "rewards/mailbox/MailLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/older/FifteenDaysLogic.h"
#include "rewards/older/SevenSlotsLogic.h"
#include "rewards/online/OnlineRewardLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "storage/Storage.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/GameData.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/random/RandomPlayer.h"
#include "tests/storage/KillTest.h"

namespace {
const DateTime today(2024, 5, 20, 10);

// The rules without a scene.
struct Club {
    Ref<Object> root = Object::Create("club", &Object::Root());
    Club() {
        root->Add<DatabaseManager>();
        root->Add<LocalCachingHome>();
        DailyRewardDataManager::Instance->InitDataAfterLoadTime();
    }
    // The objects are destroyed before the storage is closed. Only after this may the save's files
    // be copied or replaced.
    void Close() const {
        root->Destroy();
        Storage::Close();
    }
};

// Needs an open storage and a DailyRewardDataManager that is already there, as it writes through
// both.
void MakeEverythingClaimable() {
    MailLogic::Post("League Reward ", "Congratulations, this is the reward you get after completing League (TOP 3)",
                    {.coins = 77, .bond = 3});
    RewardPreferences::SetPointDailyMission(20);
    RewardPreferences::SetTimeOnlineReward(1250);
    DailyRewardDataManager::SaveDataAfterClaim({{1, 1, 0, 1, 1, 0, 0, 1}, {0, 1, 0, 0, 0}, 5, 0});
    DailyRewardDataManager::Instance->InitDataAfterLoadTime();
}

// One claim of each kind, with the end of a frame after each.
constexpr int kinds = 11;
// A claim's place in the list is the kind that the hook receives. The hook runs before its claim,
// so a kill that begins there can meet the claim or the commit after it. Results are ignored: on a
// second run, a claim that was already paid just adds nothing.
void ClaimEverything(const std::function<void(int kind)>& before = {}) {
    GiftCodeModelDownload codes;
    Json::Fill(codes, Assets::Read(Assets::Folder() / "gift-codes.json").value());
    const std::function<void()> claims[kinds] = {[] { MissionLogic::Claim(MissionKind::Main, 21); },
                                                 [] { MissionLogic::Claim(MissionKind::Daily, 0); },
                                                 [] { MissionLogic::ClaimChest(0); },
                                                 [] { MailLogic::Claim(MailLogic::List().at(0).ID); },
                                                 [] { DailyRewardDataManager::Instance->ClaimToday(); },
                                                 [] { DailyRewardDataManager::Instance->ClaimMilestone(0); },
                                                 [] { SevenDaysLogic::Claim(0); },
                                                 [] { OnlineRewardLogic::Claim(2); },
                                                 [&] { GiftCodeLogic::Redeem(codes, "KICKOFF"); },
                                                 [] { FifteenDaysLogic::ClaimAll(); },
                                                 [] { SevenSlotsLogic::Claim(); }};
    for (int kind = 0; kind < kinds; kind++) {
        if (before) before(kind);
        claims[kind]();
        Storage::CommitFrame();
    }
}
}  // namespace

TEST_CASE("Claims: after a kill each is marked and paid, or neither") {
    WakeAt(today);
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    Object::Create("calendar", &Object::Root())->Add<DailyRewardDataManager>();
    // The club's constructor calls DailyRewardDataManager::Instance, so the calendar must be made
    // before it. Both managers above sit beside the club's root and not below it, so they outlive
    // each Close.
    const Club first;
    Object::Create("clock", &Object::Root())->Add<CustomTimeManager>();
    Pass(0.2);
    MakeEverythingClaimable();
    // The baseline is taken once, before any claim. Each later sum is measured against it, which
    // works because every run starts from the same saved files.
    const Gains gains;
    first.Close();
    // The path is made absolute because the killed run sets the folder to "." later on. The copy
    // lies beside the save, not in it, so clearing the save doesn't touch it.
    const std::filesystem::path save = std::filesystem::canonical(Storage::Folder()), copy = save.string() + "-before";
    std::filesystem::copy(save, copy);
    // The old files must go first, since copy without options fails on a file that exists. Only a
    // flat folder is handled: copy without options leaves subfolders out.
    const auto restore = [&] {
        for (const auto& file : std::filesystem::directory_iterator(save)) std::filesystem::remove(file);
        std::filesystem::copy(copy, save);
    };

    // Claiming again pays just what the kill left unpaid, so the sum is always that of an undisturbed run.
    const auto finish = [&] {
        const Club club;
        ClaimEverything();
        // The wallet is read while the club is still open; after Close there is no storage to read
        // it from.
        const Reward sum = gains.Amounts();
        club.Close();
        restore();
        return sum;
    };
    const Reward whole = finish();
    // At least 9937 coins must have come in. If the claims paid nothing, all the comparisons below
    // would hold without proving anything.
    REQUIRE(whole.coins >= 1000 + 100 + 77 + 5000 + 1500 + 2000 + 210 + 50);
    for (int aimedAt = 0; aimedAt < kinds; aimedAt++)
        KillAndCheck(
            1, 8,
            [&](const std::function<void()>& begin) {
                Storage::SetFolder(".");
                const Club club;
                ClaimEverything([&](int kind) {
                    if (kind == aimedAt) begin();
                });
            },
            [&] { CHECK(finish() == whole); });
    std::filesystem::remove_all(copy);
}

TEST_CASE("Claims: a day's round through all rewards") {
    WakeAt(today);
    StartOnTheHub();
    // One value goes to both the cached level and the stored one, so the two can't differ during
    // the journey.
    ProfilePreferences::SetPlayerLevel(LocalCachingHome::PlayerLevel = {6, 0}, false);
    MakeEverythingClaimable();
    const DailyRewardDayData entry = DailyRewardDataManager::Instance->CURRENT_DAY_REWARD();
    // Pins the day's amount before the journey, so a changed calendar shows here and not just as a
    // wrong total.
    REQUIRE(entry.Quantity == "500");
    ScreenManager::Instance->HideAll();
    const Gains gains;
    CHECK(PlayJourney("rewards/daily-rewards") == "");
    CHECK(gains.Amounts().coins == 100 + 500 + 5000 + 500 + 77 + 2000);
}

TEST_CASE("Claims: the random player finds no fault on their screens") {
    // The counter is static and runs on over the calls: the sixth visit opens MissionScreen again,
    // as 5 % 5 is 0. The state is refilled on each visit, so that a screen emptied earlier has
    // something to claim again.
    const auto enter = [] {
        static constexpr std::array screens{"MissionScreen", "DailyRewardScreen", "Reward7DaysScreen", "OnlineRewardScreen",
                                            "MailBoxScreen"};
        static std::size_t visits = 0;
        MakeEverythingClaimable();
        ScreenManager::Instance->Show(screens[visits++ % screens.size()]);
    };
    CHECK(RandomPlayer::Play({.steps = 150, .enter = enter}) == "");
}
