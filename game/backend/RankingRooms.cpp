/*
 * Keeps the rooms of one server: who sits where, what matches have won, and what midnights, weeks
 * and seasons do to it. The constructor reads the state and catches up with the clock. The other
 * methods work on that copy and gather texts in `changed`, and nothing reaches the disk before
 * Store. The state is read and written whole, so between the constructor and Store only one object
 * may be changing a server's rooms. A match needs KickOff before Book. Made-up rivals are worked
 * out for each table; only what users' matches did to them is stored.
 */
#include "backend/RankingRooms.h"

#include <ranges>

#include "backend/Backend.h"
#include "backend/MadeUpManagers.h"
#include "base/Random.h"
#include "ranking/rules/ArenaConfig.h"
#include "ranking/rules/RankingClock.h"
#include "storage/Json.h"

namespace {
constexpr const char* roomsFile = "RankingMode/Rooms.json";
std::string HistoryFile(const std::string& userId) { return RankingFolders::FileOf("RankingMode/History/", userId); }
std::string KickOffFile(const std::string& userId) { return RankingFolders::FileOf("RankingMode/KickOff/", userId); }

// The made-up managers of an arena as they stand at a time. It isn't stored: the room's seed and the week decide it all. At each arena
// reset a manager may have played a match; the keenest play so often that the last promotion place ends the week near 25.
std::vector<DataUser> RivalsAt(int arena, std::uint64_t seed, DateTime time) {
    constexpr int resetsInAWeek = 70;
    constexpr double wins = 0.55, losses = 0.25, goal = 25;
    const DateTime week = RankingClock::WeekStart(time);
    int resets = 0;
    for (DateTime reset = week.AddMinutes(10); reset <= time; reset = reset + RankingClock::GetCountdownToNextEvent(reset)) resets++;

    std::vector<DataUser> rivals;
    for (const MadeUpManager& manager : MadeUpManagers::All())
        if (manager.arena == arena) Fields::Copy(manager, rivals.emplace_back());
    RandomStream random(seed * 1'000'003 + static_cast<std::uint64_t>(week.Ticks() / TimeSpan::day));
    random.Shuffle(rivals);

    const ArenaConfig& config = ArenaConfig::Of(arena);
    const int below = config.roomSize - (config.promoted > 0 ? config.promoted : config.firstRelegated);
    for (std::size_t i = 0; i < rivals.size(); i++) {
        // The share of resets at which he plays; it grows along the shuffled list. A match brings
        // 3 * 0.55 - 0.25 = 1.4 on average, so at i + 1 == below it is 25 / 1.4 / 70, about 0.26:
        // some 18 matches and 25 points a week.
        const double keenness = goal * static_cast<double>(i + 1) / below / (3 * wins - losses) / resetsInAWeek;
        for (int reset = 0; reset < resetsInAWeek; reset++) {
            // Drawn for resets still to come too, or the rivals after him would get other numbers
            // as the week goes on.
            const double luck = random.Fraction() / keenness;  // above 1 he didn't play
            if (reset < resets) rivals[i].Elo = std::max(0, rivals[i].Elo + (luck < wins ? 3 : luck < wins + losses ? -1 : 0));
        }
    }
    return rivals;
}
}  // namespace

// `stored` is the text from before FollowClock, so what the clock settles counts as a change.
RankingRooms::RankingRooms(int number)
    : server(number),
      now(RankingClock::FromUtc(DateTime::UtcNow())),
      state(Backend::ReadRecord<State>(server, roomsFile)),
      stored(Json::Write(state)) {
    FollowClock();
}

// This machine's clock may have been ahead for a while, or be slow now.
void RankingRooms::FollowClock() {
    constexpr int daysThatMatter = 70;  // by then whoever stays away has sunk as far as he can, and has had a season's reward
    constexpr std::int64_t longestLeap = 14 * TimeSpan::day;
    const DateTime today = now.Date();
    if (state.settledDay > today.Ticks()) {
        // With last week's rooms at hand the week is undone. Otherwise the day is only remembered:
        // settled up to the 20th and now on the 12th, dayAhead becomes the 20th, and the 13th to
        // the 19th are settled as usual.
        if (state.dayOfLastWeek > 0 && state.dayOfLastWeek <= today.Ticks())
            GoBackToLastWeek();
        else
            state.dayAhead = std::max(state.dayAhead, std::exchange(state.settledDay, today.Ticks()));
    } else if (state.dayAhead > 0 && state.dayAhead <= today.Ticks()) {
        // The remembered day has come. It was settled before the clock went back, so it is
        // skipped.
        state.settledDay = std::max(state.settledDay, std::exchange(state.dayAhead, 0));
    } else if (state.dayAhead > 0 && today.Ticks() - state.settledDay > longestLeap) {
        state.settledDay = today.Ticks();  // from one wrong date to the next
    }
    const DateTime week = RankingClock::WeekStart(today);
    const bool endsWeek = week.Ticks() > state.settledDay;
    // Copied before Settle moves anybody, so that GoBackToLastWeek can bring it back. In a new
    // state settledDay is 0, which counts as no last week.
    if (endsWeek) {
        state.dayOfLastWeek = state.settledDay;
        state.roomsOfLastWeek = state.rooms;
    }
    // Settle moves settledDay on itself, so each missed midnight within the limit comes once and
    // in order.
    const DateTime first = std::max(DateTime(state.settledDay).AddDays(1), today.AddDays(-daysThatMatter));
    for (DateTime midnight = first; midnight <= today; midnight = midnight.AddDays(1)) Settle(midnight);

    // The clock was slow when it went back from this week.
    const DateTime left(state.dayOfNextWeek);
    // Only after Settle, which has set the Elo to 0 for the new week. The remembered Elo fits only
    // if the day it was left on lies between this week's start and today.
    if (!endsWeek || left > today || left < week) return;
    for (Room& room : state.rooms)
        for (DataUser& user : room.users)
            if (state.eloOfNextWeek.contains(user.UserId)) user.Elo = state.eloOfNextWeek.at(user.UserId);
}

// That week hasn't ended yet. What was won since counts for it, once, and again for its own week.
void RankingRooms::GoBackToLastWeek() {
    const std::int64_t week = RankingClock::WeekStart(DateTime(state.settledDay)).Ticks();
    const std::int64_t left = std::exchange(state.dayOfNextWeek, state.settledDay);
    // What is remembered of another week must not be subtracted below.
    if (left < week || left >= week + 7 * TimeSpan::day) state.eloOfNextWeek.clear();
    const std::vector<Room> early = std::exchange(state.rooms, std::exchange(state.roomsOfLastWeek, {}));
    // Days up to here have had their rewards, and Settle will come through them again.
    state.paidDay = std::max(state.paidDay, std::exchange(state.settledDay, std::exchange(state.dayOfLastWeek, 0)));
    for (const Room& room : early)
        for (const DataUser& user : room.users) {
            Room* own = RoomOf(user.UserId);
            // He joined after last week's rooms were copied.
            if (!own) own = &Seat(user, 0);
            // His move is undone, so its notice is emptied, which reads as none.
            if (own->arena != room.arena) changed[RankingFolders::FileOf(RankingFolders::notice, user.UserId)] = "";
            int& elo = std::ranges::find(own->users, user.UserId, &DataUser::UserId)->Elo;
            // Only what is new since the last time back is added. With 9 then and 12 now he gets
            // 21, and 12 is remembered; if he returns with 15, only 3 more are added.
            elo = std::max(0, elo + user.Elo - std::exchange(state.eloOfNextWeek[user.UserId], user.Elo));
        }
}

// True also if only other files have changed. The new text becomes `stored`, so asking again adds
// nothing.
bool RankingRooms::HasChanged() {
    if (std::string text = Json::Write(state); text != stored) changed[roomsFile] = stored = std::move(text);
    return !changed.empty();
}

// One Write for everything, so rewards and the settledDay that says they were given get stored
// together.
void RankingRooms::Store() {
    if (HasChanged()) Backend::Write(server, std::exchange(changed, {}));
}

bool RankingRooms::IsResetTime() const { return now >= RankingClock::SeasonEnd(now.Date()); }

// Null if he has no seat. The pointer holds only until Seat adds a room or the rooms are
// exchanged.
RankingRooms::Room* RankingRooms::RoomOf(const std::string& userId) {
    for (Room& room : state.rooms)
        if (std::ranges::count(room.users, userId, &DataUser::UserId)) return &room;
    return nullptr;
}

// The caller makes sure that he sits nowhere else. Emptied rooms stay in the list, so its size + 1
// is a number that no room has yet.
RankingRooms::Room& RankingRooms::Seat(DataUser user, int arena) {
    auto room = std::ranges::find_if(
        state.rooms, [&](const Room& one) { return one.arena == arena && std::ssize(one.users) < ArenaConfig::Of(arena).roomSize; });
    if (room == state.rooms.end()) room = state.rooms.insert(room, {arena, static_cast<int>(state.rooms.size()) + 1, {}, {}});
    user.Elo = 0;
    room->users.push_back(std::move(user));
    return *room;
}

std::string RankingRooms::Join(const DataUser& user) {
    Room* room = RoomOf(user.UserId);
    if (!room) return Seat(user, 0).Path();
    DataUser& seated = *std::ranges::find(room->users, user.UserId, &DataUser::UserId);
    // The exchange comes first and returns the old record, whose Elo goes into the new one: a user
    // can't bring his own.
    seated.Elo = std::exchange(seated, user).Elo;
    return room->Path();
}

// Last week's rooms too, or a clock that goes back would seat him again.
void RankingRooms::Leave(const std::string& userId) {
    for (std::vector<Room>* rooms : {&state.rooms, &state.roomsOfLastWeek})
        for (Room& room : *rooms) std::erase_if(room.users, [&](const DataUser& user) { return user.UserId == userId; });
}

RoomTable RankingRooms::Standings(const Room& room, DateTime time) const {
    std::vector<DataUser> members = room.users;
    const std::vector<DataUser> rivals = RivalsAt(room.arena, static_cast<std::uint64_t>(room.number * 10 + server), time);
    // Users take the seats of the least keen rivals, who come first: with three users the first
    // three are left out.
    for (DataUser rival : rivals | std::views::drop(members.size())) {
        if (room.rivalsChange.contains(rival.UserId)) rival.Elo = std::max(0, rival.Elo + room.rivalsChange.at(rival.UserId));
        members.push_back(std::move(rival));
    }
    for (DataUser& member : members) {
        member.Rank = room.arena;
        member.PathSave = room.Path();
    }
    return RoomTable(std::move(members));
}

RoomTable RankingRooms::Table(const std::string& userId) {
    const Room* room = RoomOf(userId);
    if (!room) throw HttpRefusal(HttpRefusal::Forbidden, "he is in no room");
    return Standings(*room, now);
}

// What this object has changed but not stored yet goes before what is on the disk.
template <class T>
T RankingRooms::Recorded(const std::string& path) const {
    return changed.contains(path) ? *Json::Read<T>(changed.at(path)) : Backend::ReadRecord<T>(server, path);
}

HistoryRankingMode RankingRooms::History(const std::string& userId) const { return Recorded<HistoryRankingMode>(HistoryFile(userId)); }

std::vector<std::string> RankingRooms::Opponents(const std::string& userId) const {
    return Recorded<std::vector<std::string>>(KickOffFile(userId));
}

void RankingRooms::KickOff(const std::string& userId, const std::string& opponentId) {
    constexpr std::size_t remembered = 10;  // some are never played to their end
    const Room* room = RoomOf(userId);
    if (!room || userId == opponentId) return;
    // A made-up manager of the user's table may have given his seat to a newcomer by now.
    const MadeUpManager* madeUp = MadeUpManagers::Find(opponentId);
    if (madeUp ? madeUp->arena != room->arena : RoomOf(opponentId) != room) return;
    // The latest comes first and is listed once; beyond ten the oldest drops out.
    std::vector<std::string> opponents = Opponents(userId);
    std::erase(opponents, opponentId);
    opponents.insert(opponents.begin(), opponentId);
    opponents.resize(std::min(opponents.size(), remembered));
    changed[KickOffFile(userId)] = Json::Write(opponents);
}

void RankingRooms::Book(const DataResultMatch& home, const DataResultMatch& away) {
    constexpr std::size_t remembered = 50;
    Room* const ownRoom = RoomOf(home.HomeId);
    if (!ownRoom) throw HttpRefusal(HttpRefusal::Forbidden, "he is in no room");
    std::vector<std::string> opponents = Opponents(home.HomeId);
    // A kick-off is used up by one match. It is looked for before the history, so a rematch with
    // the same score counts if it was kicked off again.
    if (std::erase(opponents, home.AwayId) == 0) {
        // The booked change may be smaller than the one sent, as a loss at Elo 0 is booked as 0,
        // so it is left out of the comparison.
        const auto isSame = [&](DataResultMatch booked) {
            booked.EloChange = home.EloChange;
            return booked == home;
        };
        if (std::ranges::any_of(History(home.HomeId).listResult, isSame)) return;  // a request that has come twice counts once
        throw HttpRefusal(HttpRefusal::Forbidden, "they haven't kicked off");
    }
    changed[KickOffFile(home.HomeId)] = Json::Write(opponents);
    for (DataResultMatch side : {home, away}) {
        const std::string& id = side.IsHome ? side.HomeId : side.AwayId;
        Room* room = RoomOf(id);
        if (!room) {
            // He has no record of his own here, so Standings adds the change to the rival of that
            // id.
            ownRoom->rivalsChange[id] += side.EloChange;
            continue;
        }
        const auto user = std::ranges::find(room->users, id, &DataUser::UserId);
        // Elo never falls below 0, and the history shows what he really lost.
        side.EloChange = std::max(side.EloChange, -user->Elo);
        user->Elo += side.EloChange;
        HistoryRankingMode history = History(id);
        history.listResult.insert(history.listResult.begin(), side);
        history.listResult.resize(std::min(history.listResult.size(), remembered));
        changed[HistoryFile(id)] = Json::Write(history);
    }
}

void RankingRooms::Settle(DateTime midnight) {
    using namespace RankingFolders;
    // A second before midnight still belongs to the week that ends; at midnight the rivals would
    // have begun the next one.
    const DateTime eve = midnight.AddSeconds(-1);
    const bool endsSeason = RankingClock::SeasonEnd(eve.Date()) < midnight, endsWeek = RankingClock::WeekStart(midnight) == midnight;
    state.settledDay = midnight.Ticks();
    if (!endsSeason && !endsWeek && midnight != now.Date()) return;  // a later day's reward takes the place of this one's

    const int day = static_cast<int>(midnight.Ticks() / TimeSpan::day);
    // True for days that come again after the clock went back. A paidDay later than now holds
    // nothing back.
    const bool isPaid = midnight.Ticks() <= state.paidDay && state.paidDay <= now.Ticks();
    std::vector<std::pair<DataUser, int>> movers;  // with their new arena
    for (Room& room : state.rooms) {
        // A copy, so setting Elo to 0 below doesn't shift the places of those who follow.
        const RoomTable table = Standings(room, eve);
        for (DataUser& user : room.users) {
            const int place = table.PositionOf(user.UserId) + 1, step = ArenaConfig::Of(room.arena).ZoneOf(place);
            const std::string reward = Json::Write(RewardDataServer{0, room.arena, place, day});
            if (!isPaid) changed[FileOf(dailyReward, user.UserId)] = reward;
            if (endsSeason && !isPaid) changed[FileOf(seasonalReward, user.UserId)] = reward;
            if (!endsWeek) continue;
            user.Elo = 0;
            if (step == 0) continue;
            changed[FileOf(notice, user.UserId)] = Json::Write(PromoteRankNotice{room.arena + step, step, 0});
            movers.emplace_back(user, room.arena + step);
        }
        if (endsWeek) room.rivalsChange.clear();
    }
    // Only now, as Seat may add to the rooms walked above, and a mover could be met again in his
    // new room. He leaves the old room first, so that RoomOf can't find two.
    for (const auto& [user, arena] : movers) {
        std::erase_if(RoomOf(user.UserId)->users, [&](const DataUser& one) { return one.UserId == user.UserId; });
        Seat(user, arena);
    }
}
