// One account on two phones that are taken in turn, killed at any moment, and now and then replaced by new ones. Whatever happens, nobody
// loses, mixes or doubles a club unasked.
#include "tests/account/Devices.h"
#include "tests/storage/KillTest.h"

namespace {
struct PhoneInTurn {
    const char* folder;
    int club = 0;        // a number that no other state of a club has: its coins
    int wentOnFrom = 0;  // the cloud's club; -1 if he has to choose
    bool isNew = true;
};

// One run of the game, until it is killed. It leaves a file for each step that it has taken.
void RunOn(const PhoneInTurn& phone, void (SaveLoadDataScreen::*answer)(), int next, const auto& begin) {
    if (phone.isNew) std::filesystem::remove_all(phone.folder);
    std::filesystem::create_directories(phone.folder);
    Storage::SetFolder(phone.folder);
    if (phone.isNew) {
        OpenPreparedSave(Pass);
        SignInAs("anna");
        FinancePreferConfig::StoreCoins(phone.club);
        ProfilePreferences::SetFirstTime(0);
        AccountPreferences::SetCloudChecksum("");
    }
    begin();
    StartAgain();
    if (const auto question = Comparison()) {
        File::Replace("asked", "");
        (question.Get()->*answer)();
        Settle();
    }
    File::Replace("settled", "");
    ProfilePreferences::SetFirstTime(3);
    FinancePreferConfig::StoreCoins(next);
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = ?", next % 30);
    Pass(5);
}

void TakeTurns(int runs) {
    Settings::Set("cloudFolder", std::filesystem::absolute("cloud"));
    PhoneInTurn phones[] = {{"phone"}, {"tablet"}};
    std::array answers{&SaveLoadDataScreen::ClosePopup, &SaveLoadDataScreen::Saved, &SaveLoadDataScreen::Loaded};
    int cloud = 0;
    auto& random = Random("phones");
    for (int next = 1001; next <= 1000 + runs; next++) {
        PhoneInTurn& phone = phones[random.Below(2)];
        if (phone.isNew || random.Chance(0.1)) phone = {phone.folder, 7, cloud == 0 ? 0 : -1, true};
        const auto answer = random.Pick(answers);
        for (const char* step : {"asked", "settled"}) std::filesystem::remove(step);
        KillAndCheck(
            1, 4000, [&](const auto& begin) { RunOn(phone, answer, next, begin); }, [] {});

        Storage::SetFolder(phone.folder);
        const int club = FinancePreferConfig::LoadCoinBuget();
        const std::string save =
            Backend::Read(1, CloudPaths::UserFolder(ProfilePreferences::GetUserIdPlayer()) + "Information.json").value_or("");
        const int inCloud = save.empty() ? 0 : std::stoi(save.substr(save.find("\"coin\":") + 7));
        CAPTURE(next);
        CAPTURE(phone.folder);
        const bool wasAsked = std::filesystem::exists("asked"), isSettled = std::filesystem::exists("settled");
        const bool saves = wasAsked && answer == &SaveLoadDataScreen::Saved, loads = wasAsked && answer == &SaveLoadDataScreen::Loaded;
        if (!phone.isNew) {
            CHECK((club == phone.club || club == next || (loads && club == cloud)));
            CHECK(Database::Scalar<int>("SELECT MIN(LEVEL) FROM PlayerBuilding") == club % 30);
            CHECK(wasAsked <= (phone.wentOnFrom != cloud));
        }
        CHECK((inCloud == cloud || (inCloud == phone.club && (saves || phone.wentOnFrom == cloud))));
        if (isSettled && !phone.isNew && !wasAsked) CHECK(inCloud == phone.club);
        Storage::Close();

        if (wasAsked) phone.wentOnFrom = -1;
        if (inCloud == phone.club)
            phone.wentOnFrom = inCloud;
        else if ((phone.isNew || loads) && club != phone.club)
            phone.wentOnFrom = cloud;
        phone.isNew = phone.isNew && !isSettled;
        phone.club = club;
        cloud = inCloud;
    }
}
}  // namespace

TEST_CASE("Account: two phones in turn, killed at any moment, keep their clubs") { TakeTurns(8); }
TEST_CASE("Account: two phones in turn for many runs" * doctest::skip()) { TakeTurns(300); }
