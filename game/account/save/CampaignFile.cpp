// "Campaign.json": the campaign with its quests, the daily league and the cups.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/RankLeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"

namespace {
// Ties a chapter's number to its member in the record and to the getter of its stored progress, so
// that one loop can serve all three chapters.
struct ChapterOfQuests {
    int number;
    ItemCampaignQuest DataCampaign::*member;
    ItemCampaignQuest (*get)();
};
using Competitions = CompetitionPreferences;
const ChapterOfQuests chaptersOfQuests[] = {{1, &DataCampaign::itemCampaignQuestChapter1, Competitions::GetIncreaseCampaignQuestChapter1},
                                            {2, &DataCampaign::itemCampaignQuestChapter2, Competitions::GetIncreaseCampaignQuestChapter2},
                                            {3, &DataCampaign::itemCampaignQuestChapter3, Competitions::GetIncreaseCampaignQuestChapter3}};

// What a row of competitions names. The user is club 0, and so is a slot that is not filled yet, or -1.
class Clubs {
public:
    bool Have(const CampaignResult& result) const { return Has(result.OPPONENTID); }
    bool Have(const NewLeague& fixture) const { return Has(fixture.IDHOME) && Has(fixture.IDAWAY); }
    bool Have(const NewExhibition& entrant) const { return Has(entrant.TEAMID); }
    bool HaveAll(const auto& rows) const {
        return std::ranges::all_of(rows, [this](const auto& row) { return Have(row); });
    }

private:
    // 0 and -1 pass without a search. The binary search needs ascending ids, which the query's
    // ORDER BY provides.
    bool Has(int id) const { return id == 0 || id == -1 || std::ranges::binary_search(ids, id); }
    // Read once for each Clubs object, so checking many rows costs a single query. Clubs added
    // later are not seen.
    Ints ids = Database::Column<int>("SELECT ID FROM Teams ORDER BY ID");
};

void CheckCampaignRows(const DataCampaign& campaign) {
    // The league comes first, because the opponents are counted by its ID. A failed Require has to
    // end the check, or the next line would read an empty optional.
    const auto league = LeagueRepository::GetLeagueInDbById(campaign.leagueCampaignID);
    SaveLink::Require(league && league->TYPE > 0, "league");
    const int opponents = static_cast<int>(TeamRepository::GetListTeamsByLeague(league->ID).size());
    // The place counts from 1: in a league of ten clubs 1 to 10 are sound, 0 and 11 are not.
    SaveLink::Require(SoundRange{1, opponents}.Holds(campaign.opponentIndex), "opponent");

    const Clubs clubs;
    SaveLink::Require(clubs.HaveAll(campaign.listCampainResult), "result");
    const auto& fixtures = campaign.dataNewLeague.listNewLeague;
    // No fixtures at all is sound and means that there is no draw to restore. A list that is too
    // short is not; a longer one passes and is cut by SetCamPaingn.
    SaveLink::Require(fixtures.empty() || fixtures.size() >= CheckNewDayLeague::fixtures, "daily league");
    SaveLink::Require(clubs.HaveAll(fixtures), "fixture");
    SaveLink::Require(clubs.HaveAll(campaign.DataNewExhibition.listNewExhibition), "cup");
}

// Without its fixtures or entrants a competition is drawn anew.
void DropUnsoundRows(DataCampaign& campaign) {
    // Applies the same tests to clubs and fixtures as CheckCampaignRows, but mends instead of
    // refusing, so that a gathered save passes them. Results go one by one, while a single bad
    // fixture or entrant empties its whole list.
    const Clubs clubs;
    std::erase_if(campaign.listCampainResult, [&](const CampaignResult& result) { return !clubs.Have(result); });
    auto& fixtures = campaign.dataNewLeague.listNewLeague;
    if (fixtures.size() < CheckNewDayLeague::fixtures || !clubs.HaveAll(fixtures)) fixtures.clear();
    auto& entrants = campaign.DataNewExhibition.listNewExhibition;
    if (!clubs.HaveAll(entrants)) entrants.clear();
}
}  // namespace

void SaveLink::All(DataCampaign& campaign) {
    // The rows are checked before any key.
    if (way == Check) CheckCampaignRows(campaign);
    Key(campaign.leagueCampaignID, Competitions::LeagueCampaignKey);
    Key(campaign.opponentIndex, Competitions::IndexInLeagueKey);
    Key(campaign.rewardTypeCampaign, Competitions::ListRewardTypeCampaignKey);
    for (const ChapterOfQuests& chapter : chaptersOfQuests) {
        ItemCampaignQuest& quests = campaign.*chapter.member;
        // A chapter's progress is one JSON text under one key, such as
        // "IncreaseCampaignQuestChapter2". It doesn't go through Key, so the key is entered by
        // hand and each way is handled here.
        const std::string key = "IncreaseCampaignQuestChapter" + std::to_string(chapter.number);
        keys.insert(key);
        if (way == Gather) {
            // This replaces the whole member, so lists put into it earlier would be lost.
            // GetCampaigntoSave therefore fills in the claims and targets afterwards.
            quests = chapter.get();
            quests.inCreaseChapter = SoundRange().Nearest(quests.inCreaseChapter);
            quests.levelChapter = SoundRange().Nearest(quests.levelChapter);
        }
        if (way == Check) Require(SoundRange().Holds(quests.inCreaseChapter) && SoundRange().Holds(quests.levelChapter), "quests");
        if (way == Apply) Preferences::SetText(key, Json::Write(quests));
    }

    DataNewLeague& league = campaign.dataNewLeague;
    Key(league.KickedLeague, Competitions::KickedLeagueKey);
    Key(league.ClaimedLeague, Competitions::ClaimedLeagueKey);
    Key(league.IDInLeague, Competitions::IDInLeagueKey, {0, CheckNewDayLeague::fixtures});
    // One day past the last match day is allowed as well.
    Key(league.MatchDayInLeague, Competitions::MatchDayInLeagueKey, {1, CheckNewDayLeague::matchDays + 1});
    Key(league.EndMatchResultMatch, Competitions::EndMatchResultMatchKey, {-1, 1});
    Key(league.numberExponentLeague, Competitions::NumberExponentLeagueKey, {0, CheckNewDayLeague::lastTier});
    Key(league.LeagueDay, DatetimePreferConfig::LeagueDayKey);

    ::DataNewExhibition& cups = campaign.DataNewExhibition;
    Key(cups.IndexMatchExhibition, PlayerPreferConfigNew::IndexMatchExhibitionKey, {0, 5});
    Key(cups.LeagueExhibition, PlayerPreferConfigNew::LeagueExhibitionKey, {0, 5});
    Key(cups.IndexRewardExhibition, PlayerPreferConfigNew::IndexRewardExhibitionKey);
    Key(cups.TimeExhibition, PlayerPreferConfigNew::TimeExhibitionKey);
}

// The same campaign with the daily league and the cups set back to defaults. Their lists are then
// empty, and SetCamPaingn leaves the tables of both alone.
DataCampaign DataSeverSaveLoad::GetCampaigntoSave1() {
    DataCampaign campaign = GetCampaigntoSave();
    campaign.dataNewLeague = {};
    campaign.DataNewExhibition = {};
    return campaign;
}

DataCampaign DataSeverSaveLoad::GetCampaigntoSave() {
    CampaignLogic::PassBeatenOpponents();  // mends a place that doesn't exist
    // First the values kept under keys, then the rows of the tables; the other order would lose
    // the chapters' lists.
    auto campaign = SaveLink::Gathered<DataCampaign>();
    // The claims are stored without league ids. SetCamPaingn matches them by position, so
    // GetListLeagues must return the leagues in the same order both times.
    for (const League& league : LeagueRepository::GetListLeagues()) campaign.listClaimLeague.push_back(league.CLAIM);
    campaign.listCampainResult = CampaignResultRepository::GetListCampaignResults();
    for (const ChapterOfQuests& chapter : chaptersOfQuests) {
        (campaign.*chapter.member).claimChapter = CampaignQuestRepository::GetListClaimChapter(chapter.number);
        (campaign.*chapter.member).targetChapter = CampaignQuestRepository::GetListTargetChapter(chapter.number);
    }
    campaign.dataNewLeague.listNewLeague = NewLeagueReporitory::GetAllLeague();
    campaign.DataNewExhibition.listNewExhibition = NewExhibitionRepository::GetAllExhibition();
    // Has to come last, when all rows are in the record.
    DropUnsoundRows(campaign);
    return campaign;
}

// Takes a copy, because All needs a record it may change and the fixtures are cut below.
void SetDataAfterLoad::SetCamPaingn(DataCampaign campaign) {
    SaveLink(SaveLink::Apply).All(campaign);
    const std::vector<League> leagues = LeagueRepository::GetListLeagues();
    // The save may know fewer or more leagues than the game. With 11 leagues and 9 claims the
    // first nine are set and the other two stay as they are; surplus claims are ignored.
    for (std::size_t i = 0; i < std::min(leagues.size(), campaign.listClaimLeague.size()); ++i)
        LeagueRepository::UpdateTableList(leagues[i].ID, campaign.listClaimLeague[i]);
    CampaignResultRepository::SetTableDataNew(campaign.listCampainResult);
    CampaignQuestRepository::UpdateListMissionsForSaveLoadData();

    if (auto& fixtures = campaign.dataNewLeague.listNewLeague; !fixtures.empty()) {
        // Cuts what a longer list has beyond the fixtures of one league.
        fixtures.resize(CheckNewDayLeague::fixtures);
        NewLeagueReporitory::SetTableData(fixtures);
        RankLeagueRepository::AddNew10Team();
        // Comes after the fixtures and the teams have been written.
        CheckNewDayLeague::UpdateRank();
    }
    if (const auto& entrants = campaign.DataNewExhibition.listNewExhibition; !entrants.empty())
        NewExhibitionRepository::SetDataAfterLoadExhibition(entrants);
}

// Numbers type and chapter from 0 to 8, three chapters for each type: type 2 with chapter 3 gives
// 3 + 3 - 1 = 5. A type other than 1 and 2 starts at 6. A chapter outside 1 to 3 gives 0, like
// type 1 with chapter 1. An unknown league id makes value() throw.
int SetDataAfterLoad::GetMissionChapter(int leagueId) {
    const League league = LeagueRepository::GetLeagueInDbById(leagueId).value();
    if (league.CHAPTER < 1 || league.CHAPTER > 3) return 0;
    return (league.TYPE == 1 ? 0 : league.TYPE == 2 ? 3 : 6) + league.CHAPTER - 1;
}

// Leagues 1 and 2 form chapter 1, leagues 3 to 7 chapter 2, and the rest chapter 3. Match 100 lies
// in league 3 and so in chapter 2.
int SetDataAfterLoad::GetChapter(int match) {
    const int league = GetLeagueID(match);
    return league >= 8 ? 3 : league >= 3 ? 2 : 1;
}

int SetDataAfterLoad::GetLeagueID(int match) {
    // Each number is the first match after a league, with matches counted from 0. Match 19 is
    // still in league 1; for match 20 the first greater end is 72, at index 1, which gives league
    // 2.
    static constexpr std::array ends{20, 72, 138, 210, 330, 450, 590, 750, 930, 1130, 1350};
    // From 1350 on the answer is league 1 again. Without that case the search would run to the end
    // and give a league 12.
    return match >= ends.back() ? 1 : static_cast<int>(std::ranges::upper_bound(ends, match) - ends.begin()) + 1;
}

std::vector<int> SetDataAfterLoad::GetOpponentId(int count) {
    // INDEX is a keyword of SQL, hence the quotes. A negative count becomes 0 and gives an empty
    // list, as a database such as SQLite takes a negative LIMIT for none.
    return Database::Column<int>("SELECT ID FROM Teams WHERE LEAGUEID >= 1 ORDER BY LEAGUEID, \"INDEX\" LIMIT ?", std::max(count, 0));
}
