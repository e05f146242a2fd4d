/*
 * Carries values between the members of a save and the device's stores. One list of calls serves
 * three ways: Gather reads a store into the member and mends what doesn't fit, Check throws
 * UnsoundSave, and Apply writes the member back. The calls also note their keys and files, by
 * which RestOfSave.cpp knows what is already taken care of.
 */
#include "account/save/SaveLink.h"

#include "base/Numbers.h"
#include "storage/JsonFromOutside.h"
#include "storage/SavedFiles.h"

bool SoundRange::Holds(const Ints& values) const {
    // An empty list holds.
    return std::ranges::all_of(values, [this](int value) { return Holds(value); });
}

Ints SoundRange::Nearest(Ints values) const {
    for (int& value : values) value = Nearest(value);
    return values;
}

void SaveLink::Require(bool isSound, const std::string& what) {
    if (!isSound) throw UnsoundSave("unsound " + what);
}

void SaveLink::MustFit(std::string& text, const std::string& what) const {
    if ((way != Check && way != Gather) || !Json::IsTooLarge(text)) return;
    Require(way == Gather, what);
    text.clear();
}

// A default isn't written: some keys tell something by being there at all.
void SaveLink::Key(int& member, const Preference<int>& key, SoundRange range) {
    keys.insert(key.key);
    if (way == Gather) member = range.Nearest(key.Get());
    if (way == Check) Require(range.Holds(member), key.key);
    if (way == Apply && member != key.Get()) key.Set(member);
}

void SaveLink::Key(Ints& member, const Preference<Ints>& key, SoundRange range) {
    keys.insert(key.key);
    if (way == Gather) member = range.Nearest(key.Get());
    if (way == Check) Require(range.Holds(member), key.key);
    // Only applying fills up a short list: {4, 2} with the default {0, 0, 1} becomes {4, 2, 1}.
    if (way != Apply) return;
    while (member.size() < key.Default().size()) member.push_back(key.Default()[member.size()]);
    if (member != key.Get()) key.Set(member);
}

void SaveLink::Key(std::string& member, const Preference<DateTime>& key) {
    Text(member, key.key);
    try {
        // The date itself is dropped; the call is made to see whether the text can be read as one.
        if (way != Apply && !member.empty()) DateTime::FromBinary(ToInt64(member));
    } catch (const std::logic_error&) {
        Require(way == Gather, key.key);
        member.clear();
    }
}

void SaveLink::Text(std::string& member, const std::string& key) {
    keys.insert(key);
    if (way == Gather) {
        const PreferenceKey& declared = *PreferenceKey::Find(key);
        member = Preferences::GetText(key, declared.kind == PreferenceKey::Kind::Text ? std::get<std::string>(declared.absent) : "");
    }
    MustFit(member, key);
    if (way == Apply && !member.empty()) Preferences::SetText(key, member);
}

std::string SaveLink::TextOfFile(TypeJsonData file) {
    std::string text;
    bool isIndent = false;
    for (const char sign : SavedFiles::Read(JsonDataManager::NameOf(file)).value_or("")) {
        // Drops line breaks and the spaces that follow them, but keeps spaces within a line.
        isIndent = sign == '\n' || (isIndent && sign == ' ');
        if (!isIndent) text += sign;
    }
    return text;
}

void SaveLink::File(std::string& member, TypeJsonData file) {
    files.insert(file);
    if (way == Gather) member = TextOfFile(file);
    MustFit(member, JsonDataManager::NameOf(file));
    // An empty text leaves the device's file as it is.
    if (way == Apply && !member.empty()) SavedFiles::Write(JsonDataManager::NameOf(file), member);
}
