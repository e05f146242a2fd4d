/*
 * Runs the daily league on stored state: the match day, the number of fixtures that count, and the
 * flags for kicked off and claimed. CheckNewDay advances the day by the calendar, KickOff and
 * BookScore record the user's matches, and each of them ends in UpdateRank, which counts the table
 * from the fixtures. When the results day is over, SetNewLeagueAfterEnd mails an unclaimed reward,
 * resets the state and draws the next league. The user's club has id 0 throughout.
 */
#include "leagues/daily/CheckNewDayLeague.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Saturate.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/RankLeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "rewards/mailbox/MailLogic.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/DatedRecords.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/Dots.h"
#include "storage/Storage.h"

using Stored = CompetitionPreferences;

// Clamped because GetRewardLeague uses the tier as an index into its seven lists.
static int Tier() { return std::clamp(Stored::GetNumberExponentLeague(), 0, CheckNewDayLeague::lastTier); }

// How far the fixtures count on that match day: through the days before, and what was played of this one.
static int PlayedOn(int matchDay) {
    // On day 3 with one match played this makes 3 * 2 + 1 = 7 rounds, so 35 fixtures count. Missed
    // rounds of earlier days are included.
    int rounds = CheckNewDayLeague::roundsOfDay * (matchDay - 1);
    for (const int id : NewLeagueReporitory::GetListIDforDay(matchDay)) rounds += NewLeagueReporitory::GetMatchForPlayer(id)->KICKED == 1;
    return CheckNewDayLeague::fixturesOfRound * rounds;
}

void CheckNewDayLeague::CheckNewDay() {
    if (Stored::GetKickedLeague() != 1) return;
    const DateTime now = CustomTimeManager::GetCurrentTime(), last = DatetimePreferConfig::GetLeagueDay();
    if (now <= last.Date()) return;
    // A date that can't be read stands in year 1, which says nothing.
    const int passed = last.Year() == 1 ? 0 : (now - last.Date()).Days();
    const int day = Stored::GetMatchDayInLeague() + passed;

    Transaction transaction;
    // Day 7 is for the results, so the next league starts from day 8 on: on day 5, two days passed
    // lead to the results and three to a new league.
    if (passed > 0 && day - 1 > matchDays) {
        SetNewLeagueAfterEnd();
    } else if (passed > 0) {
        Stored::SetMatchDayInLeague(day);
        Stored::SetIDInLeague(PlayedOn(day));
    }
    // This also replaces a date that couldn't be read, so that later calls can count days from it.
    if (now.Date() != last.Date()) DatetimePreferConfig::SetLeagueDay(now);
    UpdateRank();
    transaction.Commit();
}

std::optional<DateTime> CheckNewDayLeague::NextLeagueAt() {
    const int day = Stored::GetMatchDayInLeague();
    if (day < matchDays || !IsDecided() || Stored::GetKickedLeague() != 1) return {};
    // CheckNewDay starts the next league at day 8, which is two midnights after day 6 and one
    // after day 7.
    return DatetimePreferConfig::GetLeagueDay().Date().AddDays(day == matchDays ? 2 : 1);
}

void CheckNewDayLeague::KickOff(int fixtureId) {
    Transaction transaction;
    if (auto fixture = NewLeagueReporitory::GetMatchForPlayer(fixtureId)) {
        fixture->KICKED = 1;
        NewLeagueReporitory::UpdateScore(*fixture);
    }
    // One kick-off lets all five fixtures of its round count, so the other clubs' drawn results
    // enter the table together with the user's match.
    Stored::SetIDInLeague(SaturatedSum(Stored::GetIDInLeague(), fixturesOfRound));
    if (Stored::GetKickedLeague() == 0) {
        Stored::SetKickedLeague(1);
        // The first kick-off sets the date from which CheckNewDay counts the days.
        DatetimePreferConfig::SetLeagueDay(CustomTimeManager::GetCurrentTime());
    }
    UpdateRank();
    transaction.Commit();
}

void CheckNewDayLeague::BookScore(int fixtureId, int ownGoals, int rivalGoals) {
    auto fixture = NewLeagueReporitory::GetMatchForPlayer(fixtureId);
    if (!fixture) return;
    // The user may be on either side, so the goals are swapped for an away match: a 2:1 win away
    // is stored as 1:2.
    const bool isAway = fixture->IDAWAY == 0;
    fixture->RESULTHOME = isAway ? rivalGoals : ownGoals;
    fixture->RESULTAWAY = isAway ? ownGoals : rivalGoals;
    fixture->KICKED = 1;
    NewLeagueReporitory::UpdateScore(*fixture);
    UpdateRank();
}

void CheckNewDayLeague::UpdateRank() {
    const int bound = SaturatedSum(Stored::GetIDInLeague(), 1);
    for (const NewLeague& member : NewLeagueReporitory::GetAllTeam()) {
        const int club = member.IDHOME;
        RankLeague row{club, 0, 0, 0, 0, 0, 0};
        for (const NewLeague& match : NewLeagueReporitory::GetMatchIDToMatchday(club, bound)) {
            const int lead = match.IDAWAY == club ? match.RESULTAWAY - match.RESULTHOME : match.RESULTHOME - match.RESULTAWAY;
            row.P++;
            (lead > 0 ? row.W : lead == 0 ? row.D : row.L)++;
            row.GD += lead;
        }
        row.PTS = 3 * row.W + row.D;
        RankLeagueRepository::UpdateRank(row);
    }
}

std::vector<RankLeague> CheckNewDayLeague::Standings() {
    std::vector<RankLeague> rows = RankLeagueRepository::GetAll();
    // Points and goal difference are negated to sort downwards while the id sorts upwards, which
    // puts the user's 0 first in a tie.
    std::ranges::sort(rows, {}, [](const RankLeague& row) { return std::tuple(-row.PTS, -row.GD, row.ID); });
    return rows;
}

int CheckNewDayLeague::RankOfUser() {
    const std::vector<RankLeague> rows = Standings();
    // If ten rows lack the user, find returns the end and the rank would be 11; the limit keeps it
    // at 10.
    return std::min(static_cast<int>(std::ranges::find(rows, 0, &RankLeague::ID) - rows.begin()) + 1, clubs);
}

int CheckNewDayLeague::StrengthOf(const Teams& club) {
    return ToInt32(club.COEFFICIENTCSLEA * static_cast<float>(club.COLLECTIVESTRENGTH));
}

RewardLeagueItem CheckNewDayLeague::GetRewardLeague(int rank) {
    using Config = LeagueLogicConfig;
    // One list for each tier from 0 to 6; the last two tiers share theirs.
    static constexpr std::array byTier{&Config::rewardList,  &Config::rewardList1, &Config::rewardList2, &Config::rewardList3,
                                       &Config::rewardList4, &Config::rewardList5, &Config::rewardList5};
    return byTier.at(Tier())->at(rank);
}

Reward CheckNewDayLeague::RewardOf(const RewardLeagueItem& item) {
    Reward reward{.standard = item.standardticket, .silver = item.silverticket, .gold = item.goldticket};
    return reward += Reward::Of(RewardKind::AllExp, item.expTrain);
}

bool CheckNewDayLeague::IsDecided() { return Stored::GetIDInLeague() == fixtures; }
bool CheckNewDayLeague::CanClaim() { return IsDecided() && Stored::GetClaimedLeague() == 0; }

std::optional<Reward> CheckNewDayLeague::Claim(int rank) {
    // The rank passed in must still be the user's, so a caller with outdated standings is paid
    // nothing.
    if (!CanClaim() || rank != RankOfUser()) return {};
    const Reward reward = RewardOf(GetRewardLeague(rank - 1));
    // The claimed flag and the payment belong to one transaction, so that neither is stored
    // without the other.
    Transaction transaction;
    Stored::SetClaimLeague(1);
    reward.Pay();
    transaction.Commit();
    return reward;
}

void CheckNewDayLeague::SetNewLeagueAfterEnd() {
    Transaction transaction;
    // Must come first: it needs the old league's fixtures, table and tier, which the steps below
    // replace.
    CheckClaimReward();
    Stored::SetClaimLeague(0);
    Stored::SetKickedLeague(0);
    Stored::SetIDInLeague(0);
    Stored::SetMatchDayInLeague(1);
    Stored::SetEndMatchResultMatch(0);
    SetNewLeague();
    RankLeagueRepository::AddNew10Team();
    transaction.Commit();
}

void CheckNewDayLeague::CheckClaimReward() {
    if (Stored::GetClaimedLeague() == 1) return;
    // Lets all 90 fixtures count before the rank is read, so matches the user never started enter
    // with their drawn result, a defeat.
    Stored::SetIDInLeague(fixtures);
    UpdateRank();
    AddRewardMailBox(RankOfUser());
    Stored::SetClaimLeague(1);
}

void CheckNewDayLeague::AddRewardMailBox(int rankcurrent) {
    MailLogic::Post("League Reward ",
                    "Congratulations, this is the reward you get after completing League (TOP " + std::to_string(rankcurrent) + ")",
                    RewardOf(GetRewardLeague(rankcurrent - 1)));
}

void CheckNewDayLeague::SetNewLeague() {
    const int tier = std::min(Tier() + 1, lastTier);
    Stored::SetNumberExponentLeague(tier);
    std::vector<int> bySlot = TeamRepository::FindTeamInLeague();
    // The tier no longer rises here, so the clubs are shuffled into other slots from one league to
    // the next.
    if (tier == lastTier) Random("daily league").Shuffle(bySlot);
    // Inserted after the shuffle, so that the user keeps slot 0.
    bySlot.insert(bySlot.begin(), 0);
    NewLeagueReporitory::SetNewKICKED();
    for (int slot = 0; slot < std::ssize(bySlot); slot++) NewLeagueReporitory::SetNewID(tier, slot, bySlot[slot]);
    // Must follow the new tier and the new clubs, as the draw reads both.
    SetRandomResultAll();
}

void CheckNewDayLeague::MakeRoomFor(int ownClub) {
    std::vector<int> playing;
    // The list goes to StandInFor along with the club that has to leave.
    for (const NewLeague& club : NewLeagueReporitory::GetAllTeam()) playing.push_back(club.IDHOME);
    Transaction transaction;
    NewLeagueReporitory::ReplaceClub(ownClub, LeagueLogicConfig::StandInFor(ownClub, playing));
    RankLeagueRepository::AddNew10Team();
    UpdateRank();
    DatedRecords::Forget();
    transaction.Commit();
}

void CheckNewDayLeague::SetRandomResultAll() {
    enum Outcome { Draw, HomeWin, AwayWin };
    const int tier = Tier();
    // Chooses the column that holds the outcomes for this tier; tier 0 uses the same one as tiers
    // 5 and 6.
    const auto preset = tier == 1 || tier == 2   ? &NewLeague::RESULTMATCH23
                        : tier == 3 || tier == 4 ? &NewLeague::RESULTMATCH34
                                                 : &NewLeague::RESULTMATCH5;
    RandomStream& random = Random("daily league");
    for (NewLeague& match : NewLeagueReporitory::GetAllLeague()) {
        // Whoever leaves or misses a match has lost it.
        const int outcome = match.IDHOME == 0 ? AwayWin : match.IDAWAY == 0 ? HomeWin : match.*preset;
        // The higher score starts at 1 so that a lower one exists. With 3 and 1, a home win is 3:1
        // and an away win 1:3; a draw takes 3 for both.
        const int more = random.Between(1, 5), fewer = outcome == Draw ? more : random.Below(more);
        match.RESULTHOME = outcome == HomeWin ? more : fewer;
        match.RESULTAWAY = outcome == HomeWin ? fewer : more;
        NewLeagueReporitory::UpdateScore(match);
    }
}

// The variable exists so that the dot is registered during static initialisation; CanClaim decides
// whether it is due.
static const bool hasLeagueDot = Dots::Add("CareerScreen/LeagueScreen/LeagueRewards", CheckNewDayLeague::CanClaim);
