/*
 * Stores the answers of the onboarding and how far the player has come. The Confirm methods build
 * on the Store methods: these only save the values, while the former also move the stored progress
 * on, from Named through HasClub to HasCaptain. Repeated steps are recognised by that progress or
 * by data that already exists, so a later change of name or club doesn't restart the career.
 */
#include "onboarding/FirstRun.h"

#include "base/Log.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/ExhibitionRepository.h"
#include "data/competitions/RankLeagueRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/store/SecondCopy.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "services/Services.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Reward.h"
#include "storage/Storage.h"

// Despite the name of the getter, this is the stored Progress number, not a yes or no.
int FirstRun::Reached() { return ProfilePreferences::IsFirstTime(); }

static void Reach(FirstRun::Progress progress) {
    ProfilePreferences::SetFirstTime(progress);
    Preferences::Flush();
}

// Whoever has won a match has chosen club and captain: only the record of that was lost to damage.
static void RecoverProgress() {
    const bool hasPlayed = !CampaignResultRepository::GetListCampaignResults().empty();
    // Progress is only ever raised here, never lowered.
    if (hasPlayed && FirstRun::Reached() < FirstRun::HasCaptain) Reach(FirstRun::HasCaptain);
}

void FirstRun::SeedNewGame() {
    // The squad itself decides whether a game exists, so a lost flag can't cause a second seeding.
    if (!FootballerRepository::GetListIDInTeam().empty()) return RecoverProgress();
    Transaction transaction;
    FootballerRepository::PickUpOriginal();
    ExhibitionRepository::SetNew9Exhibition();
    RankLeagueRepository::AddNew10Team();
    DeckDataSaveLoad::AutoPickFirstTime();
    PlayerPreferConfigNew::SetIsFirstTimeChemistry(1);  // its matches pay their bond themselves
    transaction.Commit();
}

void FirstRun::StoreNames(const std::string& manager, const std::string& club) {
    ProfilePreferences::SetPlayerName(manager);
    ProfilePreferences::SetTeamName(club);
    Preferences::Flush();
}

void FirstRun::ConfirmNames(const std::string& manager, const std::string& club) {
    StoreNames(manager, club);
    // A later change of names is stored above, but neither moves the progress nor reports the step
    // again.
    if (Reached() > New) return;
    Reach(Named);
    Analytics::Get().Send("Tutorial_Customination");
    Log::Info("SetInformation");
}

void FirstRun::StoreClub(int clubId, int leagueId) {
    ProfilePreferences::SaveTeamID(clubId);
    CheckNewDayLeague::MakeRoomFor(clubId);
    ProfilePreferences::SaveLeagueID(leagueId);
    Preferences::Flush();
}

void FirstRun::ConfirmClub(int clubId, int leagueId) {
    // Read before Reach changes it, because the check after the commit asks where the player stood
    // on entry. At HasClub the career is prepared again, but the progress stays and nothing is
    // reported.
    const int progress = Reached();
    Transaction transaction;
    StoreClub(clubId, leagueId);
    if (progress < HasCaptain) PrepareCareer();
    if (progress == Named) Reach(HasClub);
    transaction.Commit();
    if (progress != Named) return;
    Analytics::Get().Send("Tutorial_Choose_Captain");
    Log::Info("Select step 2");
}

void FirstRun::PrepareCareer() {
    // Whoever has won a match and is here has lost a flag, not his career.
    if (CampaignResultRepository::GetListCampaignResults().empty()) CompetitionPreferences::SetCampaignDefault();
    DatetimePreferConfig::SetMatchDayCurrent(1);
    DatetimePreferConfig::SetFirstSelectTeam(std::to_string(DateTime::Now().ToBinary()));
    DatetimePreferConfig::SetMissionDay(DateTime::Now());
    PlayerBuildingRepository::SetNewData();
    OpenWallet();
}

void FirstRun::OpenWallet() {
    // One surviving key is enough to keep the wallet; starting values are written only when both
    // are missing.
    if (!FinancePreferConfig::CoinsKey.Has() && !FinancePreferConfig::GemsKey.Has()) FinancePreferConfig::SetNewData();
}

int FirstRun::ConfirmCaptain(int playerId) {
    // Looks for any of the captains on offer, not just the chosen one. If the squad has 7653 and
    // 7656 is chosen, nothing is paid and 7653 is returned.
    const auto owned = std::ranges::find_if(captains, [](int id) { return FootballerRepository::IsFootballerIDExist(id); });
    Transaction transaction;
    Reach(HasCaptain);
    if (owned == captains.end()) Reward{.players = {playerId}}.Pay(false);
    transaction.Commit();
    // Comes after the commit, so that the second copy is taken with the captain already stored.
    SecondCopy::Store();
    return owned == captains.end() ? playerId : *owned;
}
