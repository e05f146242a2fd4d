// The two rankings and the details of their clubs, put together from the users' own files.
#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/LeaderboardLineUp.h"
#include "backend/Backend.h"
#include "backend/MadeUpManagers.h"
#include "base/time/TimeSpanText.h"
#include "ranking/rules/ForeignLineUp.h"
#include "services/Settings.h"
#include "storage/JsonFromOutside.h"

namespace {
// So many of the longest entries still fit into the largest file that a device reads.
constexpr std::size_t mostRanked = 1000;

// What a user has uploaded; none if it is missing or no such record.
template <class Record>
std::optional<Record> UploadedRecord(int server, const std::string& path) {
    return Json::TryRead<Record>(Backend::Read(server, path).value_or(""));
}

// An entry is its file's owner's, whatever it says.
template <class Entry>
std::vector<Entry> UploadedEntries(int server, const std::string& folder) {
    std::vector<Entry> entries;
    for (const std::string& id : Backend::List(server, folder)) {
        auto entry = CloudPaths::IsId(id) ? UploadedRecord<Entry>(server, folder + "/" + id) : std::nullopt;
        if (!entry) continue;
        entry->UserId = id;
        entry->NameUser = ForeignLineUp::Name(entry->NameUser);
        entry->NameClub = ForeignLineUp::Name(entry->NameClub);
        entries.push_back(std::move(*entry));
    }
    return entries;
}

template <class Ranking>
std::string BestOf(Ranking ranking) {
    if (ranking.ListUserDataModel.size() > mostRanked) ranking.ListUserDataModel.resize(mostRanked);
    return Json::Write(ranking);
}

std::string GlobalRanking(int server) {
    LeaderBoardPelloran ranking = MadeUpManagers::Leaderboard();
    for (LeaderBoardDataModel& entry : UploadedEntries<LeaderBoardDataModel>(server, "Leaderboard")) {
        if (entry.UserId == Settings::Get("ExcludedLeaderboardUserId")) continue;
        // Nobody's entry may make the file too large for all.
        if (entry.ListIdMain.size() > 11) entry.ListIdMain.resize(11);
        entry.ListControlBoard.assign(6, 0);
        entry.ListResult.clear();
        const auto played = ParseTimeSpan(entry.PlayTime);
        entry.PlayTime = played ? ToText(*played) : "";
        ranking.ListUserDataModel.push_back(std::move(entry));
    }
    ranking.Rank();
    return BestOf(std::move(ranking));
}

std::string QuizRanking(int server) {
    LeaderboardMiniGame ranking{UploadedEntries<MiniGameLeaderboardDataModel>(server, "LeaderboardMiniGame")};
    // Every sixth made-up manager has played too, for up to a week.
    for (std::size_t i = 0; i < MadeUpManagers::All().size(); i += 6) {
        const MadeUpManager& manager = MadeUpManagers::All()[i];
        const int points = 10 * (1 + manager.collectiveStrength % 60);
        ranking.ListUserDataModel.push_back({manager.nameUser, manager.UserId, manager.idclub, manager.national, manager.idNation, points});
    }
    std::ranges::stable_sort(ranking.ListUserDataModel, std::greater(), &MiniGameLeaderboardDataModel::Point);
    return BestOf(std::move(ranking));
}

// All that is read of a user's save.
struct PublicSquad {
    DeckPlayers ListMain, ListSub, listResever;
    int tactics = 0;
    RECORD(PublicSquad, ListMain, ListSub, listResever, tactics)
};
struct PublicCampaign {
    int leagueCampaignID = 0, opponentIndex = 0;
    RECORD(PublicCampaign, leagueCampaignID, opponentIndex)
};

PlayerFormationFirebase PublicCard(const PlayerFormation& card) {
    return {LeaderboardLineUp::CatalogueId(card), card.type, card._attribute, card.roleID};
}

std::optional<DetailDataLeaderboard> DetailOfUser(int server, const std::string& id) {
    const auto entry = UploadedRecord<LeaderBoardDataModel>(server, CloudPaths::LeaderboardEntry(id));
    const auto squad = UploadedRecord<PublicSquad>(server, CloudPaths::UserFolder(id) + "DeckData.json");
    const auto campaign = UploadedRecord<PublicCampaign>(server, CloudPaths::UserFolder(id) + "Campaign.json");
    if (!entry || !squad || !campaign) return std::nullopt;

    // His entry may be newer than his save, with starters who sat on the bench then.
    std::map<int, PlayerFormationFirebase> cards;
    for (const DeckPlayers* list : {&squad->ListMain, &squad->ListSub, &squad->listResever})
        for (const auto& card : *list)
            if (card) cards.try_emplace(LeaderboardLineUp::CatalogueId(*card), PublicCard(*card));
    DetailDataLeaderboard detail{id, {}, squad->tactics, campaign->leagueCampaignID, campaign->opponentIndex};
    for (const int starter : entry->ListIdMain)
        if (cards.contains(starter) && detail.listMain.size() < 11) detail.listMain.push_back(cards.at(starter));
    return detail;
}

// The higher his arena, the further he has come in the campaign.
DetailDataLeaderboard DetailOfMadeUp(const MadeUpManager& manager) {
    const DeckDataRanking deck = MadeUpManagers::LineUp(manager.UserId).value();
    DetailDataLeaderboard detail{manager.UserId, {}, deck.tactics, 3 + 4 * manager.arena + manager.idclub % 4, 1 + manager.idclub % 9};
    for (const auto& starter : deck.ListMain) detail.listMain.push_back(PublicCard(*starter));
    return detail;
}

std::optional<std::string> ClubDetails(const BackendRequest&, int server, const std::string& file) {
    const std::string id = file.substr(0, file.find('.'));
    if (file != id + ".json" || !CloudPaths::IsId(id)) return std::nullopt;
    const MadeUpManager* madeUp = MadeUpManagers::Find(id);
    const auto detail = madeUp ? DetailOfMadeUp(*madeUp) : DetailOfUser(server, id);
    return detail ? std::optional(Json::Write(DetailAllLeaderboard{*detail})) : std::nullopt;
}

// It is made anew only when an entry has come since.
bool AddRankingFile(const char* path, const char* entries, std::string (*make)(int server)) {
    struct Made {
        std::optional<std::filesystem::file_time_type> changed;
        std::string text;
    };
    return Backend::AddMadeFiles(path,
                                 [=, made = std::map<int, Made>()](const BackendRequest&, int server, const std::string& rest) mutable {
                                     if (!rest.empty()) return std::optional<std::string>();
                                     const auto changed = Backend::LastChange(server, entries);
                                     Made& last = made[server];
                                     if (!changed || last.changed != changed) last = {changed, make(server)};
                                     return std::optional(last.text);
                                 });
}

const bool makesLeaderboards = AddRankingFile(CloudPaths::leaderboard, "Leaderboard", GlobalRanking) &&
                               AddRankingFile(CloudPaths::miniGameLeaderboard, "LeaderboardMiniGame", QuizRanking) &&
                               Backend::AddMadeFiles(CloudPaths::clubDetails, ClubDetails);
}  // namespace
