// The user's entries of the two rankings, and their way up.
#include "account/AccountPreferences.h"
#include "account/PrepareAndPushDataToServer.h"
#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/LeaderboardLineUp.h"
#include "account/leaderboard/SharedFile.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "events/quiz/QuizProgress.h"
#include "services/Settings.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/TacticalPlayerObject.h"
#include "strength/TeamStrengthLogic.h"

// Works for both rankings as long as their entry types share these five field names; the rest is
// filled in by the callers.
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

// A deck's records may be older than the rows. The stars are the card's own: the one that it copies may be sold.
static void ReadRatingsAndStars(const DeckPlayers& cards) {
    // The list is const but its cards are not: the new values are written into the records it
    // points to, where Describe reads them later. A card without a row or role keeps what it had.
    // The rating is looked up by the catalogue's id, the role by the card's own.
    for (const auto& card : cards) {
        const auto row = PlayerRepository::GetPlayerByIdx(LeaderboardLineUp::CatalogueId(*card));
        const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(card->_id);
        if (row) card->_attribute = row->OVR;
        if (role) card->type = role->TYPE;
    }
}

// Attack, defence, creativity and stamina, as the game plan stored them.
static std::vector<int> StoredTacticalValues() {
    TacticalPlayerObject stored;
    try {
        Json::Fill(stored, CompetitionPreferences::GetListTacticalValue());
    } catch (const JsonError&) {
        // Reading may have filled part of the record before it failed, so it starts again from the
        // defaults.
        stored = {};
    }
    // Callers index 0 to 3 without a check. A stored list of 70, 65 becomes 70, 65, 0, 0, and a
    // longer one loses its tail.
    stored.ListTactical.resize(4);
    return stored.ListTactical;
}

// Builds the entry from the present state of the save at each call. The ratings have to be
// refreshed before Describe, which picks the best starter and adds up the squad's value from them.
// Without a first deck, value() throws, and LoadingLeaderBoard has lowered its flag by then so
// that it can try again.
LeaderBoardDataModel DataSeverSaveLoad::GetLeaderboardToSave() {
    auto entry = EntryOfUser<LeaderBoardDataModel>();
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    entry.IdFormation = deck.formationIndex;
    ReadRatingsAndStars(deck.ListMain);
    ReadRatingsAndStars(deck.ListSub);
    LeaderboardLineUp::Describe(deck.ListMain, deck.ListSub, entry);
    entry.Cs = TeamStrengthLogic::CalculatorCollectiveStrength();
    const std::vector<int> values = StoredTacticalValues();
    std::tie(entry.Atk, entry.Def, entry.Cre, entry.Sta) = std::tuple(values[0], values[1], values[2], values[3]);
    entry.PlayTime = ProfilePreferences::GetTotalTimePlay();
    return entry;
}

MiniGameLeaderboardDataModel DataSeverSaveLoad::GetMiniGameUserDataRank() {
    auto entry = EntryOfUser<MiniGameLeaderboardDataModel>();
    entry.Point = QuizProgress::PointsAt(CustomTimeManager::GetCurrentTime());
    return entry;
}

// Until he says which of two games goes on, this one mustn't take the other's place.
static bool IsTheUsersGame() { return ProfilePreferences::GetCurrentIndexServer() != 0 && !AccountPreferences::GetCloudChecksum().empty(); }

// Sends the entry that the last download left behind and doesn't build a new one, so changes to
// the line-up since then aren't in it. One unknown starter holds back the whole entry.
void PrepareAndPushDataToServer::UploadLeaderboardFile() {
    if (!IsTheUsersGame()) return;
    const LeaderBoardDataModel& entry = DataSeverSaveLoad::UserDataModelLeaderboard;
    const auto isKnown = [](int id) { return PlayerRepository::GetPlayerWithID(id).has_value(); };
    if (!std::ranges::all_of(entry.ListIdMain, isKnown) || entry.UserId == Settings::Get("ExcludedLeaderboardUserId")) return;
    SharedFile::Upload(CloudPaths::LeaderboardEntry(entry.UserId), Json::Write(entry), "Upload leaderboard success");
}

void PrepareAndPushDataToServer::UploadLeaderboardMiniGameFile() {
    // When a game's upload ends here, PrepareAndPushingData has already stored the server and the
    // checksum, so the test passes. After the verdict Ask the checksum is blank and nothing goes
    // out.
    if (!IsTheUsersGame()) return;
    // Built at the moment of sending, unlike the global entry, because the points depend on the
    // current time.
    const MiniGameLeaderboardDataModel entry = DataSeverSaveLoad::GetMiniGameUserDataRank();
    SharedFile::Upload(CloudPaths::MiniGameEntry(entry.UserId), Json::Write(entry), "Upload leaderboard Mini Game success");
}
