#include "shell/start/SaveNotice.h"

#include "account/AccountPreferences.h"
#include "base/Guard.h"
#include "data/store/CarryOver.h"
#include "data/store/DamagedFile.h"
#include "data/store/DatabaseManager.h"
#include "data/store/JsonDataManager.h"
#include "data/store/SaveParts.h"
#include "onboarding/FirstRun.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/SaveHealth.h"

COMPONENT(SaveNotice, Component, FIELDS(movedAside, repaired) HANDLERS(Close))

// All or nothing: a start that is interrupted here finds no tables yet, and the next one tries again.
static bool PutBack(const std::filesystem::path& damaged) {
    return Guard("the damaged save", [&] {
        Transaction transaction;
        Database::ReplaceAll(DatabaseManager::ShippedFile());
        const CarryOver progress(damaged);
        progress.Restore();
        const DamagedFile file(damaged);
        const bool hasAllPreferences = file.CopyPreferences("Preference");
        if (!hasAllPreferences) {
            file.CopyPreferences(CarryOver::SecondCopyOf("Preference"));
            file.CopyPreferences("Preference");  // what is left of them is newer
        }
        if (Database::Scalar<int>("SELECT COUNT(*) FROM Footballer") < 11 || !ProfilePreferences::TeamIDKey.Has())
            throw std::runtime_error("no club is left in it");
        if (!hasAllPreferences) ProfilePreferences::SetFirstTime(FirstRun::HasCaptain);
        // Whoever has signed in is asked whether the cloud's game is the better one, in place of losing it to this.
        if (!hasAllPreferences || !progress.isWhole) AccountPreferences::SetCloudChecksum("");
        transaction.Commit();
    });
}

void SaveNotice::OnCreate() {
    static bool hasLooked = false;
    if (std::exchange(hasLooked, true)) return;
    if (SaveParts::AreHalfGone()) SaveHealth::MoveAside();
    const std::filesystem::path damaged = SaveHealth::FileAside();
    if (FirstRun::Reached() == FirstRun::HasCaptain) return CarryOver::StoreSecondCopies();
    if (damaged.empty() || Database::TableExists("Players")) return;
    const bool isRepaired = PutBack(damaged);
    (isRepaired ? repaired : movedAside)->SetActive(true);
    if (!isRepaired) JsonDataManager::MoveAllAside();
}

void SaveNotice::Close() {
    SoundMaster::SoundClick();
    for (const auto& notice : {movedAside, repaired}) notice->SetActive(false);
}
