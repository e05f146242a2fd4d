// The two rankings and the details of their clubs, put together from the users' own files.
#include <mutex>

#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/LeaderboardLineUp.h"
#include "backend/Backend.h"
#include "backend/MadeUpManagers.h"
#include "base/Guard.h"
#include "base/time/TimeSpanText.h"
#include "events/quiz/QuizProgress.h"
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

struct GlobalRanking {
    using File = LeaderBoardPelloran;
    static constexpr bool usersLead = false;  // among equals: the made-up managers do
    static const File& MadeUp() { return MadeUpManagers::Leaderboard(); }
    static std::pair<int, int> Figures(const LeaderBoardDataModel& entry) { return {entry.Cs, entry.SquadValue}; }
    // Nobody's entry may make the file too large for all. False for one that isn't to be shown.
    static bool Trim(LeaderBoardDataModel& entry) {
        if (entry.ListIdMain.size() > 11) entry.ListIdMain.resize(11);
        entry.ListControlBoard.assign(6, 0);
        entry.ListResult.clear();
        const auto played = ParseTimeSpan(entry.PlayTime);
        entry.PlayTime = played ? ToText(*played) : "";
        return entry.UserId != Settings::Get("ExcludedLeaderboardUserId");
    }
};

struct QuizRanking {
    using File = LeaderboardMiniGame;
    static constexpr bool usersLead = true;
    // Every sixth plays too. He gets as many answers of ten right on every day.
    static File MadeUp() {
        const int days = std::clamp(QuizCalendar::DayIndex(DateTime::UtcNow()) + 1, 0, QuizCalendar::days);
        File ranking;
        for (std::size_t i = 0; i < MadeUpManagers::All().size(); i += 6) {
            const MadeUpManager& manager = MadeUpManagers::All()[i];
            const int answers = 1 + manager.collectiveStrength % QuizCalendar::questionsADay;
            ranking.ListUserDataModel.push_back({manager.nameUser, manager.UserId, manager.idclub, manager.national, manager.idNation,
                                                 days * answers * QuizProgress::pointsForAnswer});
        }
        return ranking;
    }
    static std::pair<int, int> Figures(const MiniGameLeaderboardDataModel& entry) { return {entry.Point, 0}; }
    static bool Trim(MiniGameLeaderboardDataModel&) { return true; }
};

template <class Ranking>
std::string JoinedRanking(int server, const std::string& folder) {
    typename Ranking::File ranking = Ranking::MadeUp();
    auto& entries = ranking.ListUserDataModel;
    std::remove_reference_t<decltype(entries)> users;
    for (const std::string& id : Backend::List(server, folder))
        Guard("an entry of a ranking", [&] {
            auto entry = UploadedRecord<typename decltype(users)::value_type>(server, folder + "/" + id);
            if (!entry || !CloudPaths::IsId(id)) return;
            entry->UserId = id;  // it is its file's owner's, whatever it says
            entry->NameUser = ForeignLineUp::Name(entry->NameUser);
            entry->NameClub = ForeignLineUp::Name(entry->NameClub);
            if (Ranking::Trim(*entry)) users.push_back(*entry);
        });
    entries.insert(Ranking::usersLead ? entries.begin() : entries.end(), users.begin(), users.end());
    std::ranges::stable_sort(entries, std::greater(), Ranking::Figures);
    entries.resize(std::min(entries.size(), mostRanked));
    return Json::Write(ranking);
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

// Joined again only when an entry was uploaded, and each day.
template <class Ranking>
bool AddRankingFile(const char* path, const char* entries) {
    struct Joined {
        std::pair<std::filesystem::file_time_type, DateTime> time;
        HttpText text;
    };
    return Backend::AddMadeFiles(
        path, [=, rankings = std::map<int, Joined>()](const BackendRequest&, int server, const std::string& rest) mutable {
            if (!rest.empty()) return std::optional<HttpText>();
            static std::mutex oneAtATime;
            const std::lock_guard lock(oneAtATime);
            const std::pair time(Backend::LastChange(server, entries), DateTime::UtcNow().Date());
            if (const auto last = rankings.find(server); last == rankings.end() || last->second.time != time)
                rankings.insert_or_assign(server, Joined{time, JoinedRanking<Ranking>(server, entries)});
            return std::optional(rankings.at(server).text);
        });
}

const bool makesLeaderboards = AddRankingFile<GlobalRanking>(CloudPaths::leaderboard, "Leaderboard") &&
                               AddRankingFile<QuizRanking>(CloudPaths::miniGameLeaderboard, "LeaderboardMiniGame") &&
                               Backend::AddMadeFiles(CloudPaths::clubDetails, ClubDetails);
}  // namespace
