// The two rankings and the details of their clubs, put together from the users' own files.
#include <mutex>

#include "account/cloud/CloudPaths.h"
#include "account/leaderboard/LeaderboardLineUp.h"
#include "backend/Backend.h"
#include "backend/MadeUpManagers.h"
#include "base/Guard.h"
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

// Where an entry stands, the best first: both figures turned round, then what decides between equals.
using RankingPlace = std::tuple<int, int, int, std::string>;

struct GlobalRanking {
    using File = LeaderBoardPelloran;
    static constexpr int usersAmongEquals = INT_MAX;  // behind the made-up managers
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
    static constexpr int usersAmongEquals = -1;  // before them
    // Every sixth has played too, for up to a week.
    static File MadeUp() {
        File ranking;
        for (std::size_t i = 0; i < MadeUpManagers::All().size(); i += 6) {
            const MadeUpManager& manager = MadeUpManagers::All()[i];
            const int points = 10 * (1 + manager.collectiveStrength % 60);
            ranking.ListUserDataModel.push_back(
                {manager.nameUser, manager.UserId, manager.idclub, manager.national, manager.idNation, points});
        }
        return ranking;
    }
    static std::pair<int, int> Figures(const MiniGameLeaderboardDataModel& entry) { return {entry.Point, 0}; }
    static bool Trim(MiniGameLeaderboardDataModel&) { return true; }
};

// The text of a ranking's file. It is put together once; an entry that comes later takes its place among the others.
template <class Ranking>
class RankingText {
public:
    RankingText() {
        const typename Ranking::File& madeUp = Ranking::MadeUp();
        for (int order = 0; const Entry& entry : madeUp.ListUserDataModel) Add(entry, order++);
    }

    // An entry is its file's owner's, whatever it says.
    void Put(const std::string& id, const std::string& uploaded) {
        if (const auto old = users.extract(id)) lines.erase(old.mapped());
        text.reset();
        auto entry = CloudPaths::IsId(id) ? Json::TryRead<Entry>(uploaded) : std::nullopt;
        if (!entry) return;
        entry->UserId = id;
        entry->NameUser = ForeignLineUp::Name(entry->NameUser);
        entry->NameClub = ForeignLineUp::Name(entry->NameClub);
        if (Ranking::Trim(*entry)) users[id] = Add(*entry, Ranking::usersAmongEquals);
    }

    const HttpText& Get() {
        if (!text) text = Joined();
        return *text;
    }

private:
    using Entry = typename decltype(Ranking::File::ListUserDataModel)::value_type;

    std::string Joined() const {
        static const std::string empty = Json::Write(typename Ranking::File());
        const std::size_t inside = empty.find(']');
        std::string joined = empty.substr(0, inside);
        for (std::size_t count = 0; const auto& [place, line] : lines)
            if (count++ < mostRanked) joined += line + ",";
        if (joined.ends_with(',')) joined.pop_back();
        return joined += empty.substr(inside);
    }

    RankingPlace Add(const Entry& entry, int order) {
        const auto [first, second] = Ranking::Figures(entry);
        return lines.insert_or_assign({~first, ~second, order, entry.UserId}, Json::Write(entry)).first->first;
    }

    std::map<RankingPlace, std::string> lines;
    std::map<std::string, RankingPlace> users;
    std::optional<HttpText> text;  // none when it has to be joined again
};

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

template <class Ranking>
bool AddRankingFile(const char* path, const char* entries) {
    return Backend::AddMadeFiles(
        path, [=, rankings = std::map<int, RankingText<Ranking>>()](const BackendRequest&, int server, const std::string& rest) mutable {
            if (!rest.empty()) return std::optional<HttpText>();
            static std::mutex oneAtATime;
            const std::lock_guard lock(oneAtATime);
            const auto written = Backend::WrittenSince(server, entries);
            if (!written) rankings.erase(server);
            const auto ids = rankings.contains(server) ? *written : Backend::List(server, entries);
            RankingText<Ranking>& ranking = rankings[server];
            for (const std::string& id : ids)
                Guard("an entry of a ranking", [&] { ranking.Put(id, Backend::Read(server, entries + ("/" + id)).value_or("")); });
            return std::optional(ranking.Get());
        });
}

const bool makesLeaderboards = AddRankingFile<GlobalRanking>(CloudPaths::leaderboard, "Leaderboard") &&
                               AddRankingFile<QuizRanking>(CloudPaths::miniGameLeaderboard, "LeaderboardMiniGame") &&
                               Backend::AddMadeFiles(CloudPaths::clubDetails, ClubDetails);
}  // namespace
