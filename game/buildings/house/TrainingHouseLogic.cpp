/*
 * Keeps the running trainings as one saved record and gives the gain when their time is up. The
 * record holds seconds left and the moment of writing; Running turns them back into UTC ends, and
 * Store does the reverse. Start, Cancel and Settle each read the whole list, change it and write
 * it back, so the order of the entries is the order of the slots. Settle is the step that pays
 * out, while the dot only tells that something is due.
 */
#include "buildings/house/TrainingHouseLogic.h"

#include "base/Guard.h"
#include "buildings/BuildingLogic.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/tables/TrainingLogic.h"
#include "state/clock/StoredMoments.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/session/ClubEvents.h"
#include "state/session/Dots.h"
#include "storage/Storage.h"

using Training = TrainingHouseLogic::Training;

namespace {

// The record holds what was left of each training at the moment it was written.
DateTime MomentOf(const DataTrainingHouse& data) {
    // Without a readable date the moment is now, so the seconds left count from each reading until
    // a record with a date is stored.
    const auto written = DateTime::Parse(data.timeDateQuit.value_or(""));
    return written ? written->ToUtc() : DateTime::UtcNow();
}

// The date is read back from its own text, so the moment subtracted here is the one Running will
// add to. With 3600 seconds left at 09:00, the end comes back as 10:00. A training already over is
// stored with negative seconds and stays due.
void Store(const std::vector<Training>& running) {
    DataTrainingHouse data{.listTrainingSlot = {}, .timeDateQuit = DateTime::Now().ToText()};
    const DateTime now = MomentOf(data);
    for (const auto& [idPlayer, end] : running) data.listTrainingSlot.push_back({idPlayer, static_cast<float>((end - now).TotalSeconds())});
    PlayerPreferBuildingConfig::SetDataTrainingHouse(data);
}

// It goes by the device's clock.
const bool isKnown = StoredMoments::Add(
    "dataTrainingHouse",
    []() -> std::optional<DateTime> {
        const auto written = DateTime::Parse(PlayerPreferBuildingConfig::GetDataTrainingHouse().timeDateQuit.value_or(""));
        // The ticks are kept and only marked as local time; no conversion takes place.
        return written ? std::optional(DateTime(written->Ticks(), DateTime::Kind::Local)) : std::nullopt;
    },
    [](DateTime written) {
        DataTrainingHouse data = PlayerPreferBuildingConfig::GetDataTrainingHouse();
        // Only the date is replaced. The seconds left stay, so every end moves by as much as the
        // date does.
        data.timeDateQuit = written.ToText();
        PlayerPreferBuildingConfig::SetDataTrainingHouse(data);
    },
    StoredMoments::start);

bool CanRise(const Footballer& footballer) { return footballer.LEVEL < TrainingLogic::topLevel; }
bool Holds(const std::vector<Training>& running, int idPlayer) { return std::ranges::count(running, idPlayer, &Training::idPlayer) > 0; }

}  // namespace

int TrainingHouseLogic::OpenSlots() { return OpenSlots(BuildingLogic::Level(TypeBuilding::TrainingHouse)); }

std::vector<Training> TrainingHouseLogic::Running() {
    const DataTrainingHouse data = PlayerPreferBuildingConfig::GetDataTrainingHouse();
    const DateTime written = MomentOf(data);
    std::vector<Training> running;
    for (const auto& [idPlayer, left] : data.listTrainingSlot) running.push_back({idPlayer, written.AddSeconds(left)});
    return running;
}

std::vector<Footballer> TrainingHouseLogic::Candidates() {
    const std::vector<Training> running = Running();
    std::vector<Footballer> squad = FootballerRepository::GetListFootballer();
    // Those at the top level and those already in a slot are left out. The stable sort then keeps
    // players of equal OVR in the squad's order.
    std::erase_if(squad, [&](const Footballer& footballer) { return !CanRise(footballer) || Holds(running, footballer.ID); });
    std::ranges::stable_sort(squad, std::greater(), &Footballer::OVR);
    return squad;
}

// The level picks the column by going round the cycle: if it had five entries, level 7 would take
// entry 2. Goalkeepers have a cycle of their own.
int TrainingHouseLogic::TrainedColumn(const Footballer& footballer) {
    const auto& cycle = footballer.POSITION == "GK" ? TrainingLogic::DictTrainingLevelGk : TrainingLogic::DictTrainingLevel;
    return cycle[static_cast<std::size_t>(footballer.LEVEL) % cycle.size()];
}

void TrainingHouseLogic::Start(int idPlayer, int place) {
    std::vector<Training> running = Running();
    const auto footballer = FootballerRepository::GetFootballerInDbByID(idPlayer);
    // A player who is unknown, at the top level or already training changes nothing, and neither
    // does a start with all open slots taken.
    if (!footballer || !CanRise(*footballer) || Holds(running, idPlayer) || std::ssize(running) >= OpenSlots()) return;
    // In whole seconds, which the record keeps exactly: an end that moved with each save would miss its countdown's.
    const DateTime now = DateTime::UtcNow(), end = now + (length - TimeSpan{now.Ticks() % TimeSpan::second});
    // A place beyond the end is brought back to it: place 5 with two running puts the player
    // third. Only the upper end is limited, so place must not be negative.
    running.insert(running.begin() + std::min<std::ptrdiff_t>(place, std::ssize(running)), {idPlayer, end});
    Store(running);
}

void TrainingHouseLogic::Cancel(int idPlayer) {
    std::vector<Training> running = Running();
    // The record is written only if he was training, so this can be called for any player who
    // leaves.
    if (std::erase_if(running, [&](const Training& training) { return training.idPlayer == idPlayer; }) > 0) Store(running);
}
static const Subscription ends = ClubEvents::OnPlayerLeft.Add(TrainingHouseLogic::Cancel);

static const bool hasTrainedDot = Dots::Add("BuildingScreen/TrainingHouse/TrainedPlayers", [] {
    return std::ranges::any_of(TrainingHouseLogic::Running(), [](const Training& training) { return training.end <= DateTime::UtcNow(); });
});

// Entries are dropped without a gain if the player is gone or can't rise, even before their time.
// Each gain is committed in a transaction of its own inside the outer one. The predicate has
// effects, which works because erase_if calls it once for each entry.
void TrainingHouseLogic::Settle() {
    std::vector<Training> running = Running();
    Transaction transaction;
    std::erase_if(running, [](const Training& training) {
        const auto footballer = FootballerRepository::GetFootballerInDbByID(training.idPlayer);
        if (!footballer || !CanRise(*footballer)) return true;
        if (training.end > DateTime::UtcNow()) return false;
        Guard("training house", [&] {
            Transaction gain;
            AbilityRepository::UpdateAbility(*footballer, TrainedColumn(*footballer));
            gain.Commit();
        });
        return true;
    });
    // Written even if nobody was removed; the date and the seconds left are then renewed together.
    Store(running);
    transaction.Commit();
}
