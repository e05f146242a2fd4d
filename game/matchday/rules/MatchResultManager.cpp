/*
 * Books a finished match into progress, quests, missions and statistics. AddResult reads the match
 * deck, updates the winning streak and branches by kind of match: campaign, daily match, cup,
 * league or event each have their own path. The counts of tactic and formation follow for every
 * kind, and the missions for wins come last. It is called within the transaction of
 * MatchLogicManager, so an exception in here undoes the stored parts of the booking. The campaign
 * path also moves the user on to the next club or league and recounts the chapter quests.
 */
#include "matchday/rules/MatchResultManager.h"

#include "campaign/CampaignConfig.h"
#include "campaign/ladder/CampaignPosition.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/MatchExhibitionRepository.h"
#include "data/competitions/QuestChapter.h"
#include "data/competitions/TeamRepository.h"
#include "data/events/EventReponsitory.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/tables/CampaignClubs.h"
#include "events/timeline/TimelineLogic.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "matchday/rules/MatchPoints.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "services/Services.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/FormationPreferConfig.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/PlayerPreferFireBaseConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "training/tactics/TacticTraining.h"

namespace {
using Progress = PlayerPreferConfigNew;

// CupFinal is a round index counted from 0: rounds 0 to 4 are those of 32, 16, 8, 4 and 2 teams.
constexpr int LastLeague = 55, CupFinal = 4, CupModes = 5;

// Gives -1 for a value that isn't in the list, which callers test or Covers refuses.
template <class List>
int IndexIn(const List& list, int value) {
    const auto found = std::ranges::find(list, value);
    return found == list.end() ? -1 : static_cast<int>(found - list.begin());
}
template <class List>
bool Covers(const List& list, int index) {
    // The size is compared as a signed number, so a negative index is refused instead of turning
    // into a huge one.
    return index >= 0 && index < std::ssize(list);
}

void CountMain(MainMissions::Id id, int value) { MainMissionRepository::UpdateListMissionsByType(id, value); }
void CountQuest(int id, int value) { CampaignQuestRepository::UpdateCampaignQuestByID(id, value); }
void Report(const std::string& event) { Analytics::Get().Send(event); }

// The rivals' ids repeat in each campaign, shifted by its offset. With an offset of 100, club 107
// is looked up as rival 7. The first campaign that fits gives the quest; a club that fits none has
// no quest.
std::optional<int> QuestOfClub(int clubId) {
    for (int campaign = 0; campaign < std::ssize(CampaignClubs::offsets); campaign++)
        if (const int rival = IndexIn(CampaignClubs::rivals, clubId - CampaignClubs::offsets[campaign]); rival >= 0)
            return CampaignClubs::QuestOfRival(rival, campaign);
    return std::nullopt;
}

// The best win is kept. A first win against a club that has its row already adds no second one.
void KeepCampaignWin(const BookedResult& result, int leagueId, int chapter) {
    // Tuples compare from left to right: rank first, then goal difference, then goals scored. With
    // rank A, 3:1 beats 2:0 on goals and 2:0 beats 3:2 on difference, but an S at 1:0 beats them
    // all.
    const auto worth = [](const std::string& rank, int scored, int conceded) {
        return std::tuple(MatchPoints::OrderOf(rank), scored - conceded, scored);
    };
    // An equal win changes nothing, as only a better one replaces the row. A replay can improve a
    // row but doesn't create one.
    if (const auto stored = CampaignResultRepository::GetCampaignResultByOpponentID(result.clubId)) {
        if (worth(result.rank, result.myScore, result.opponentScore) > worth(stored->RANKED, stored->MYSCORE, stored->OPPONENTSCORE))
            CampaignResultRepository::UpdateResult(result.clubId, result.rank, result.myScore, result.opponentScore);
    } else if (result.kind == MatchKind::Campaign) {
        CampaignResultRepository::AddDataToTable(CampaignResultRepository::ResultCount(), chapter, leagueId, result.clubId, result.rank,
                                                 result.myScore, result.opponentScore);
    }
}

// Kept for analytics: the first leagues' results.
void CountInLeague(const BookedResult& result, int leagueId) {
    using Counters = PlayerPreferFireBaseConfig;
    // League 1 is entry 0. Wins in leagues after the third aren't counted, and neither is a draw;
    // defeats are counted for league 1 alone.
    const std::array won{&Counters::NumberWinLeague1Key, &Counters::NumberWinLeague2Key, &Counters::NumberWinLeague3Key};
    if (const int place = leagueId - 1; result.IsWin() && Covers(won, place)) won[place]->Set(won[place]->Get() + 1);
    if (result.myScore < result.opponentScore && leagueId == 1) Counters::SetNumberLoseLeague1(Counters::GetNumberLoseLeague1() + 1);
}

// Serves first plays and replays alike. Both can improve the stored win and count for quests, but
// a first play alone moves the campaign on. Without a club row, nothing but the mission counts at
// the end is done.
void BookCampaign(const BookedResult& result, int tactic) {
    const bool isFirstPlay = result.kind == MatchKind::Campaign;
    if (const auto club = TeamRepository::GetTeamInDbByIndex(result.clubId)) {
        const int league = club->LEAGUEID;
        // Stored chapters count from 1, while QuestChapter::all is indexed from 0.
        const int chapter = LeagueRepository::GetLeagueInDbById(league).value_or(League()).CHAPTER - 1;
        const std::string event = "Progress_" + std::to_string(league) + "_" + std::to_string(club->INDEX);
        CountInLeague(result, league);
        if (result.IsWin()) {
            // Must come before CheckCampaignQuest2, which adds up the stored wins and would
            // otherwise miss this one.
            KeepCampaignWin(result, league, chapter);
            if (isFirstPlay) {
                MatchResultManager::NextMatch(league, club->INDEX);
                CountMain(MainMissions::ClubsOfLeague, club->INDEX);
            }
            Report(event + "_Campaign_Win");
            MatchResultManager::CheckCampaignQuest(chapter, tactic, result.clubId);
            MatchResultManager::CheckCampaignQuest2();
        }
        // Sent for wins, draws and defeats, so a won match reports two events.
        Report(event + "_Total_Match");
    }
    if (CampaignPosition::CountsAsNew(result.kind))
        DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::CampaignMatches, 1);
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::CampaignMatches, 1);
}

void CheckingExhibition(int round, int mode, bool isQuick) {
    constexpr std::array rounds{"32", "16", "8", "4", "2"};
    constexpr std::array modes{"Easy", "Normal", "Hard", "Tough", "Insane"};
    // A round or mode without a name sends nothing. Round 0 in mode 0 gives Win_R32_Easy, and a
    // quick match has a blank before the mode.
    if (Covers(rounds, round) && Covers(modes, mode)) Report(std::string("Win_R") + rounds[round] + (isQuick ? "_ " : "_") + modes[mode]);
}

// Opens quick play for the mode just won, then sets the cup to the next mode at its first round.
// After the fifth mode the stored mode is 5, one past the last.
void WinCup(int mode) {
    using enum StarPassMissionEnum;
    // The stored list may be shorter than the mode asks for; then it is left alone.
    if (Ints unlocked = Progress::GetListUnlockQuickExhibition(); mode < CupModes && Covers(unlocked, mode)) {
        unlocked[mode] = 1;
        Progress::SaveUnlockQuickExhibition(unlocked);
    }
    Progress::SetLeagueExhibition(mode + 1);
    Progress::SetIndexMatchExhibition(0);
    // Once the mission has reached 5, further cups aren't counted for it.
    if (Progress::GetIncreaseMission().at(MainMissions::CupsWon) < CupModes) CountMain(MainMissions::CupsWon, mode + 1);
    constexpr std::array passMissions{ExhibitionEasy, ExhibitionNormal, ExhibitionHard};
    // The pass has missions for the first three modes; the harder two pass by here.
    if (Covers(passMissions, mode)) StarPassMissionClaimLogic::UpdateExhibitionMission(passMissions[mode]);
}

void BookLeague(const BookedResult& result) {
    // The league match is found by the id in the home cache, not by the club in the result.
    CheckNewDayLeague::BookScore(LocalCachingHome::IdLeagueMatch, result.myScore, result.opponentScore);
}

// Only the first win counts.
void WinChapterEvent(const BookedResult& result) {
    const auto match = EventReponsitory::GetEventMatchByOpponentID(result.clubId);
    // A match with status 1 is left as it is: neither its score nor the count of event matches
    // changes.
    if (!match || match->STATUS == 1) return;
    EventReponsitory::UpdateScore(result.clubId, result.myScore, result.opponentScore);
    CompetitionPreferences::SetEventMatch(CompetitionPreferences::GetEventMatch() + 1);
}

void CountTrainedTactic(int tactic) {
    Ints matches = CompetitionPreferences::GetNumberMatchAllTactical();
    // The deck and the training number the tactics differently, so the deck's index is translated
    // first. The match counts if that tactic is in a training slot at present.
    const int kind = IndexIn(TacticTraining::deckIndexes, tactic);
    if (kind >= 0 && IndexIn(PlayerPreferBuildingConfig::GetDataSlotTrainingTactic(), kind) >= 0) matches.at(kind)++;
    CompetitionPreferences::SetNumberMatchAllTacticall(matches);
}

void CountFormation(int formation) {
    Ints matches = FormationPreferConfig::GetFormationStatics();
    // A formation beyond the list makes at() throw, which fails the whole booking.
    matches.at(formation)++;
    FormationPreferConfig::SetListFormationStatics(matches);
    FormationPreferConfig::SetFormationLast(formation);
}
}  // namespace

void MatchResultManager::AddResult(const BookedResult& result) {
    const bool win = result.IsWin();
    const int streak = ProfilePreferences::GetWinningStreakKey();
    const DeckDataMatch deck = DeckPrefers::GetDeckMatch().value_or(DeckDataMatch());
    // Wins take the streak from 0 to 1, 2 and 3; the next win sets it back to 0, as does any match
    // that isn't won.
    ProfilePreferences::SetWinningStreakKey(win && streak != 3 ? streak + 1 : 0);
    // Stands before the test for a win, since the points of an S can be reached in a draw or
    // defeat too.
    if (result.rank == "S") CountMain(MainMissions::RanksS, 1);
    switch (result.kind) {
        case MatchKind::Daily:
            if (win) DailyMatchLogic::BookWin(result.myScore, result.opponentScore, MatchPoints::OrderOf(result.rank));
            break;
        case MatchKind::Replay:
        // Shares the campaign's path; BookCampaign tells the two apart by the kind.
        case MatchKind::Campaign:
            BookCampaign(result, deck.tactic);
            break;
        case MatchKind::Cup:
            // Without a win, the cup keeps its round and the tie its stored score.
            if (win) WinCupRound(result.clubId, result.myScore, result.opponentScore);
            break;
        case MatchKind::DailyLeague:
            BookLeague(result);
            break;
        case MatchKind::ChapterEvent:
            if (win) WinChapterEvent(result);
            break;
        case MatchKind::TimelineEvent:
            TimelineLogic::BookMatch(result.clubId, win);
            break;
        case MatchKind::Ranking:  // kept by the server, and sent there by the mode's screen
            break;
    }
    // Done for every kind and every result, so it must stay ahead of the early return for matches
    // not won.
    CountTrainedTactic(deck.tactic);
    CountFormation(deck.formation);
    if (!win) return;
    CountMain(MainMissions::MatchesWon, 1);
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);
}

// Places in a league count from 1. In a league of 20, winning at 19 leads to 20, and winning at 20
// leads to place 1 of the next league.
void MatchResultManager::NextMatch(int leagueId, int index) {
    if (index < std::ssize(TeamRepository::GetListTeamsByLeague(leagueId))) return CompetitionPreferences::SetIndexInLeague(index + 1);
    // Comes before the stop at the last league, so finishing league 55 still counts for its quest
    // and chapter, though the position stays.
    CheckMissionEndChapter(leagueId + 1);
    if (leagueId == LastLeague) return;
    CompetitionPreferences::SetIndexInLeague(1);
    CompetitionPreferences::SetLeagueCampaign(leagueId + 1);
}

void MatchResultManager::CheckMissionEndChapter(int leagueNew) {
    // leagueNew is the league just entered, so the finished one is a number lower and its entry
    // another lower: finishing league 1 passes 2 and counts entry 0.
    if (Covers(CampaignClubs::leagueQuests, leagueNew - 2)) CountQuest(CampaignClubs::leagueQuests[leagueNew - 2], 1);
    // Also beyond the chapter's end: the step before may have been claimed late.
    const int step = Progress::GetIncreaseMission().at(MainMissions::ChaptersFinished);
    const auto& chapterEnds = CampaignConfig::leaguesAfterChapters;
    // At most one chapter is counted in a call. If two ends have been passed, the second waits for
    // the next finished league.
    if (Covers(chapterEnds, step) && leagueNew >= chapterEnds[step]) CountMain(MainMissions::ChaptersFinished, 1);
}

// Counts the win for the quest of the tactic that was played and for the quest of the beaten club.
// Either is skipped if there is none.
void MatchResultManager::CheckCampaignQuest(int chapter, int tactic, int clubId) {
    if (const int kind = IndexIn(TacticTraining::deckIndexes, tactic); kind >= 0 && Covers(QuestChapter::all, chapter))
        CountQuest(QuestChapter::all[chapter].firstStepped + 2 + kind, 1);
    if (const auto quest = QuestOfClub(clubId)) CountQuest(*quest, 1);
}

// Hands over fresh totals of all chapters instead of adding this match, so a replay doesn't count
// a club twice.
void MatchResultManager::CheckCampaignQuest2() {
    for (int chapter = 0; chapter < std::ssize(QuestChapter::all); chapter++) {
        const std::vector<CampaignResult> wins = CampaignResultRepository::GetListCampaignResultsByChapter(chapter);
        int goals = 0;
        // Each row holds the win that was kept for the club, so these are the goals of the kept
        // wins, not of all matches played.
        for (const CampaignResult& win : wins) goals += win.MYSCORE;
        const int first = QuestChapter::all[chapter].firstStepped;
        CountQuest(first, static_cast<int>(wins.size()));
        CountQuest(first + 1, goals);
        // Offsets 0, 1 and 8 are the wins, the goals and the wins with rank S. The tactic quests
        // start at offset 2.
        CountQuest(first + 8, static_cast<int>(std::ranges::count(wins, "S", &CampaignResult::RANKED)));
    }
}

void MatchResultManager::WinCupRound(int clubId, int myScore, int opponentScore, bool isQuick) {
    // Both are read before WinCup or the next round overwrites them, because the report must name
    // the round that was won.
    const int mode = Progress::GetLeagueExhibition(), round = Progress::GetIndexMatchExhibition();
    CheckingExhibition(round, mode, isQuick);
    // The final ends the mode, and an earlier round leads to the next. A round beyond the final
    // changes no progress.
    if (round == CupFinal)
        WinCup(mode);
    else if (round < CupFinal)
        Progress::SetIndexMatchExhibition(round + 1);
    // The user is id 0 and the home side in these ties. If the tie has no row, the progress above
    // still stands and just the score isn't kept.
    auto tie = MatchExhibitionRepository::GetMatchByIDHomeAndIdAway(0, clubId);
    if (!tie) return;
    tie->SCROEHOME = myScore;
    tie->SCOREAWAY = opponentScore;
    MatchExhibitionRepository::UpdateMatchExhibition(*tie);
}
