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
std::map<std::string, Moment>& Known() {
    static std::map<std::string, Moment> moments;
    return moments;
}

// Those that counted as earlier ones, as they were: each has several, if one wrong date came after the other.
struct MomentsAhead {
    std::map<std::string, std::vector<std::string>> dates;
    RECORD(MomentsAhead, dates)
};
struct Kept {
    PREFERENCE(Ahead, MomentsAhead, "MomentsAhead", {})
};
}  // namespace

// Whoever names a moment first says what it is.
bool StoredMoments::Add(const std::string& name, std::function<std::optional<DateTime>()> read, std::function<void(DateTime)> write,
                        Length length) {
    return Known().emplace(name, Moment{std::move(read), std::move(write), length}).second;
}

bool StoredMoments::Add(const Preference<DateTime>& key, Length length) {
    return Add(
        key.key, [&key] { return std::optional(key.Get()); }, [&key](DateTime moment) { key.Set(moment); }, length);
}

bool StoredMoments::Add(const Preference<std::string>& key, Length length) {
    return Add(
        key.key, [&key] { return DateTime::Parse(key.Get()); }, [&key](DateTime moment) { key.Set(moment.ToText()); }, length);
}

void StoredMoments::CheckAll() {
    OnCheck.Raise();
    for (const PreferenceKey* key : PreferenceKey::All())
        if (key->kind == PreferenceKey::Kind::Date) Add(static_cast<const Preference<DateTime>&>(*key));
    Transaction transaction;
    for (const auto& [name, stored] : Known())
        Guard(name, [&] {
            const auto moment = stored.read();
            if (!moment || moment->Year() == 1) return;
            if (const DateTime checked = Checked(name, *moment, stored.length); checked != *moment) stored.write(checked);
        });
    transaction.Commit();
}

DateTime StoredMoments::Checked(const std::string& name, DateTime moment, Length length) {
    const TimeSpan day = TimeSpan::FromHours(CustomTimeManager::hoursBetweenZones);
    // What has begun may have done so in another time zone. An end that is brought forward comes back to the hour.
    const TimeSpan mostBetweenZones = length && *length > start ? TimeSpan() : day;
    const DateTime now = moment.GetKind() == DateTime::Kind::Local ? DateTime::Now() : CustomTimeManager::GetCurrentTime();
    MomentsAhead ahead = Kept::GetAhead();
    if (const auto kept = ahead.dates.find(name); kept != ahead.dates.end()) {
        const auto come = std::erase_if(kept->second, [&, stored = moment](const std::string& text) {
            const DateTime before(DateTime::Parse(text).value_or(DateTime()).Ticks(), moment.GetKind());
            if (before > now + length.value_or(TimeSpan())) return false;
            if (before - stored > mostBetweenZones) moment = std::max(moment, before);
            return true;
        });
        if (kept->second.empty()) ahead.dates.erase(kept);
        if (come > 0) Kept::SetAhead(ahead);
    }
    if (moment <= now + length.value_or(day)) return moment;
    if (moment - now > length.value_or(TimeSpan()) + mostBetweenZones) {
        ahead.dates[name].push_back(moment.ToText());
        Kept::SetAhead(ahead);
    }
    return length ? now + *length : now.AddDays(-1);
}
