/*
 * Keeps a registry of named moments, each with its own reader, writer and permitted lead, and
 * pulls back those that lie too far ahead. Owners register through Add, often while static
 * variables are initialised; CheckAll then adds the date preferences and rewrites what fails the
 * check, all in one transaction.
 */
#include "state/clock/StoredMoments.h"

#include "base/Guard.h"
#include "state/clock/CustomTimeManager.h"
#include "storage/Storage.h"

namespace {
struct Moment {
    std::function<std::optional<DateTime>()> read;
    std::function<void(DateTime)> write;
    StoredMoments::Length length;
};
// A local static, so the map exists even when another file's static initialiser calls Add first.
std::map<std::string, Moment>& Known() {
    static std::map<std::string, Moment> moments;
    return moments;
}

// With a length of 5 days, a moment 9 days ahead becomes now plus 5 days; without a length it
// becomes now minus one day.
DateTime Checked(DateTime moment, StoredMoments::Length length) {
    const DateTime now = moment.GetKind() == DateTime::Kind::Local ? DateTime::Now() : CustomTimeManager::GetCurrentTime();
    if (moment <= now + length.value_or(TimeSpan::FromHours(CustomTimeManager::hoursBetweenZones))) return moment;
    return length ? now + *length : now.AddDays(-1);
}
}  // namespace

// Whoever names a moment first says what it is.
bool StoredMoments::Add(const std::string& name, std::function<std::optional<DateTime>()> read, std::function<void(DateTime)> write,
                        Length length) {
    return Known().emplace(name, Moment{std::move(read), std::move(write), length}).second;
}

bool StoredMoments::Add(const Preference<DateTime>& key, Length length) {
    // The lambdas hold the key by reference, so it must live as long as the registry.
    return Add(
        key.key, [&key] { return std::optional(key.Get()); }, [&key](DateTime moment) { key.Set(moment); }, length);
}

bool StoredMoments::Add(const Preference<std::string>& key, Length length) {
    return Add(
        key.key, [&key] { return DateTime::Parse(key.Get()); }, [&key](DateTime moment) { key.Set(moment.ToText()); }, length);
}

void StoredMoments::CheckAll() {
    // Names already taken are refused by emplace, so a length given by an owner earlier wins over
    // the default here.
    for (const PreferenceKey* key : PreferenceKey::All())
        if (key->kind == PreferenceKey::Kind::Date) Add(static_cast<const Preference<DateTime>&>(*key));
    Transaction transaction;
    for (const auto& [name, stored] : Known())
        Guard(name, [&] {
            const auto moment = stored.read();
            if (!moment || moment->Year() == 1) return;
            if (const DateTime checked = Checked(*moment, stored.length); checked != *moment) stored.write(checked);
        });
    transaction.Commit();
}
