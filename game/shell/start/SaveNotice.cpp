#include "shell/start/SaveNotice.h"

#include "account/AccountPreferences.h"
#include "base/Guard.h"
#include "data/store/CarryOver.h"
#include "data/store/DamagedFile.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "data/store/SaveParts.h"
#include "data/store/SecondCopy.h"
#include "onboarding/FirstRun.h"
#include "scene/Jobs.h"
#include "shell/sound/SoundMaster.h"
#include "state/clock/ClockEvents.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/SaveHealth.h"
#include "storage/SavedFiles.h"

COMPONENT(SaveNotice, Component, FIELDS(movedAside, repaired) HANDLERS(Close))

// All clubs begin with the same players. Whoever has others, or has played, leads one, whatever is left of his preferences.
static bool HasClub() {
    return Database::Scalar<int>(
        "SELECT EXISTS (SELECT * FROM Footballer WHERE ID NOT IN (SELECT ID FROM Players WHERE TEAMID = -1)) OR "
        "EXISTS (SELECT * FROM CampaignResult)");
}

// A card that is newer than the second copy may have lost its role. Without one no line-up could be made of the squad.
static void ReplaceLostRoles() {
    Database::Execute(
        "INSERT INTO FOOTBALLERTEAMROLE (ID, TEAMROLEID, TYPE, LEVEL, POINT) SELECT card.ID, role.ID, role.TYPE, 0, '0000000000' "
        "FROM PlayersUse AS card JOIN TeamRole AS role ON role.ID = card.TEAMROLEID "
        "WHERE card.ID IN (SELECT ID FROM Footballer) AND card.ID NOT IN (SELECT ID FROM FOOTBALLERTEAMROLE)");
}

// All or nothing: a start that is interrupted here finds no tables yet, and the next one tries again.
static bool PutBack(const std::filesystem::path& damaged) {
    return Guard("the damaged save", [&] {
        Transaction transaction;
        Database::ReplaceAll(DatabaseManager::ShippedFile());
        const DamagedFile file(damaged), second(SecondCopy::Path());
        const CarryOver progress(file, second);
        progress.Restore();
        ReplaceLostRoles();
        const bool hasAllPreferences = file.CopyPreferences("Preference");
        if (!hasAllPreferences) {
            second.CopyPreferences("Preference");
            file.CopyPreferences("Preference");  // what is left of them is newer
        }
        Guard("files on their way", [&] { SavedFiles::TakeWaiting(damaged); });
        const bool isMended = SecondCopy::Mend();
        if (Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") < 11 || (!hasAllPreferences && !HasClub()))
            throw std::runtime_error("no club is left in it");
        if (!hasAllPreferences) ProfilePreferences::SetFirstTime(FirstRun::HasCaptain);
        // Whoever has signed in is asked whether the cloud's game is the better one, in place of losing it to this.
        if (!isMended || !hasAllPreferences || !progress.isWhole) AccountPreferences::SetCloudChecksum("");
        transaction.Commit();
    });
}

// None if it was lost without a trace: one that was moved aside before the last start is an older game.
static std::filesystem::path DamagedSave() {
    const std::filesystem::path damaged = SaveHealth::FileAside(), second = SecondCopy::Path();
    const bool isOlder = !damaged.empty() && exists(second) && last_write_time(damaged) < last_write_time(second);
    return isOlder ? std::filesystem::path() : damaged;
}

// A phone may keep one run for days. What its first day began with was stored by the start.
static const Subscription followsClock = ClockEvents::OnDayRenewed.Add([] {
    static bool isFirstDay = true;
    if (std::exchange(isFirstDay, false) && exists(SecondCopy::Path())) return;
    if (FirstRun::Reached() == FirstRun::HasCaptain) Jobs::Post(SecondCopy::Store);
});

void SaveNotice::OnCreate() {
    static bool hasLooked = false;
    if (std::exchange(hasLooked, true)) return;
    if (SaveParts::AreHalfGone()) SaveHealth::MoveAside();
    if (!SecondCopy::Mend()) AccountPreferences::SetCloudChecksum("");  // the cloud may know more
    if (FirstRun::Reached() == FirstRun::HasCaptain) return SecondCopy::Store();
    const std::filesystem::path damaged = DamagedSave();
    if (Database::TableExists("Players") || (damaged.empty() && !exists(SecondCopy::Path()))) return;
    const bool isRepaired = PutBack(damaged);
    (isRepaired ? repaired : movedAside)->SetActive(true);
    isRepaired ? SecondCopy::Store() : JsonDataManager::MoveAllAside();
}

void SaveNotice::Close() {
    SoundMaster::SoundClick();
    for (const auto& notice : {movedAside, repaired}) notice->SetActive(false);
}
