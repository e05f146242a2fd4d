/*
 * Keeps one shared diary in memory, which the static notes write to, and carries a diary to and
 * from JSON beside a save. When no text can be read there, the diary stays empty and its day is 1.
 */
#include "tests/career/Diary.h"

#include <fstream>

#include "base/Assets.h"
#include "storage/Json.h"

Diary& Diary::Open() {
    static Diary diary;
    return diary;
}

Diary Diary::Read(const std::filesystem::path& save) {
    Diary diary;
    if (const auto text = Assets::Read(save / "diary.json")) Json::Fill(diary, *text);
    return diary;
}

void Diary::Write(const std::filesystem::path& save) const { std::ofstream(save / "diary.json") << Json::Write(*this); }

Deed Diary::Of(const std::string& what) const {
    const auto found = std::ranges::find(deeds, what, &Deed::what);
    return found == deeds.end() ? Deed{what} : *found;
}

void Diary::Did(const std::string& what, int amount) {
    if (amount == 0) return;
    Diary& diary = Open();
    auto deed = std::ranges::lower_bound(diary.deeds, what, {}, &Deed::what);
    // The list stays sorted by name, so the search above gives either the deed itself or the place
    // where a new one belongs.
    if (deed == diary.deeds.end() || deed->what != what) deed = diary.deeds.insert(deed, {what, diary.Today()});
    deed->lastDay = diary.Today();
    deed->amount += amount;
}

void Diary::Fault(const std::string& what) {
    Diary& diary = Open();
    if (std::ranges::none_of(diary.faults, [&](const std::string& fault) { return fault.ends_with(what); }))
        diary.faults.push_back("day " + std::to_string(diary.Today()) + ": " + what);
}
