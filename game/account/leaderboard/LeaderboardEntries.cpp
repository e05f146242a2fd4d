// The user's entries of the two rankings, and their way up.
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/SharedFile.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "events/quiz/QuizProgress.h"
#include "services/Settings.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/TacticalPlayerObject.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/OwnStrength.h"

template <class Entry>
static Entry EntryOfUser() {
    Entry entry;
    entry.NameUser = ProfilePreferences::GetPlayerName();
    entry.UserId = ProfilePreferences::GetUserIdPlayer();
    entry.IdClub = ProfilePreferences::LoadTeamIDPrefers();
    entry.NameClub = ProfilePreferences::GetTeamName();
    entry.IdNation = ProfilePreferences::GetNationFlag();
    return entry;
}

static int WorkingRating(int id) {
    const auto row = PlayerRepository::instance->GetPlayerByIdx(id);
    return row ? row->OVR : 0;
}

// Attack, defence, creativity and stamina, as the game plan stored them.
static std::vector<int> StoredTacticalValues() {
    TacticalPlayerObject stored;
    try {
        Json::Fill(stored, CompetitionPreferences::GetListTacticalValue());
    } catch (const JsonError&) {
        stored = {};
    }
    stored.ListTactical.resize(4);
    return stored.ListTactical;
}

LeaderBoardDataModel DataSeverSaveLoad::GetLeaderboardToSave() {
    auto entry = EntryOfUser<LeaderBoardDataModel>();
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    entry.IdFormation = deck.formationIndex;
    entry.IdHighestPlayer = entry.OvrHighestPlayer = -1;
    for (const auto& starter : deck.ListMain) {
        const int id = CatalogueIdOf(*starter), rating = WorkingRating(id);
        entry.ListIdMain.push_back(id);
        entry.SquadValue += FinancePreferConfig::GetPriceIntPlayerByOvr(rating);
        if (rating <= entry.OvrHighestPlayer) continue;
        entry.IdHighestPlayer = id;
        entry.OvrHighestPlayer = rating;
        // The card's own stars: the one that it copies may be sold.
        const auto role = FootballerTeamRoleRepository::Instance->GetFootballerTeamRoleByID(starter->_id);
        entry.TypeHighestPlayer = role ? role->TYPE : 0;
    }
    for (const auto& substitute : deck.ListSub)
        entry.SquadValue += FinancePreferConfig::GetPriceIntPlayerByOvr(WorkingRating(CatalogueIdOf(*substitute)));

    entry.Cs = OwnStrength();
    const std::vector<int> values = StoredTacticalValues();
    std::tie(entry.Atk, entry.Def, entry.Cre, entry.Sta) = std::tuple(values[0], values[1], values[2], values[3]);
    entry.PlayTime = ProfilePreferences::GetTotalTimePlay();
    return entry;
}

MiniGameLeaderboardDataModel DataSeverSaveLoad::GetMiniGameUserDataRank() {
    auto entry = EntryOfUser<MiniGameLeaderboardDataModel>();
    entry.Point = QuizProgress::Points();
    return entry;
}

static void PutEntry(const std::string& path, const std::string& text, const char* success) {
    if (SharedFile::Server() == 0) return;
    RequestServerFirebase::WriteFiles(SharedFile::Server(), {{path, text}}).Then([success](const HttpAnswer& answer) {
        if (CloudFiles::IsStored(answer)) Log::Info(success);
    });
}

void PrepareAndPushDataToServer::UploadLeaderboardFile() {
    const LeaderBoardDataModel& entry = DataSeverSaveLoad::UserDataModelLeaderboard;
    const auto isKnown = [](int id) { return PlayerRepository::instance->GetPlayerWithID(id).has_value(); };
    if (!std::ranges::all_of(entry.ListIdMain, isKnown) || entry.UserId == Settings::Get("ExcludedLeaderboardUserId")) return;
    PutEntry(CloudPaths::LeaderboardEntry(entry.UserId), Json::Write(entry), "Upload leaderboard success");
}

void PrepareAndPushDataToServer::UploadLeaderboardMiniGameFile() {
    const MiniGameLeaderboardDataModel entry = DataSeverSaveLoad::GetMiniGameUserDataRank();
    PutEntry(CloudPaths::MiniGameEntry(entry.UserId), Json::Write(entry), "Upload leaderboard Mini Game success");
}
