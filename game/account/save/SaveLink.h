// Ties the members of a save's records to the places where the device keeps them. Each tie is written once, and serves all ways:
//
//     void SaveLink::All(StoreData& store) { Key(store.FreePack, OfferKeys::FreePack); … }
//
//     SaveLink(SaveLink::Gather).All(store);
#pragma once
#include <climits>
#include <set>

#include "account/save/SaveRecords.h"
#include "data/store/JsonDataManager.h"

// A save that mustn't become a game.
struct UnsoundSave : std::runtime_error {
    using std::runtime_error::runtime_error;
};

struct SoundRange {
    int least = 0, most = INT_MAX;
    bool Holds(int value) const { return value >= least && value <= most; }
    bool Holds(const Ints& values) const;
    int Nearest(int value) const { return std::clamp(value, least, most); }
    Ints Nearest(Ints values) const;
};

class SaveLink {
public:
    enum Way {
        Gather,  // from the device into the record; in place of what makes no sense there comes the default, or the nearest sound number
        Check,   // raises UnsoundSave or JsonError for a member that makes no sense
        Apply,   // from the record onto the device; an empty text leaves what is there
        Names    // only notes which keys and files are tied
    };
    explicit SaveLink(Way direction) : way(direction) {}

    void All(DataBuilding& buildings);
    void All(DataCampaign& campaign);
    void All(FirebaseDeckData& deck);
    void All(DataFormation& information);
    void All(IncreaseMissionMain& missions);
    void All(StoreData& store);
    void All(RestOfSave& rest);
    void All(BattlePassData& pass);
    void All(EventZavoData& event);

    template <class Record>
    static Record Gathered() {
        Record record;
        SaveLink(Gather).All(record);
        return record;
    }
    static void Require(bool isSound, const std::string& what);

    // What some member carries.
    static const SaveLink& OfAllFiles();
    std::set<std::string> keys;
    std::set<TypeJsonData> files;

    // A JSON file of the device without its line breaks; empty if there is none.
    static std::string TextOfFile(TypeJsonData file);

private:
    static constexpr SoundRange anyNumber{INT_MIN, INT_MAX};

    void Key(int& member, const Preference<int>& key, SoundRange range = {});
    void Key(Ints& member, const Preference<Ints>& key, SoundRange range = {});
    void Key(std::string& member, const Preference<std::string>& key) { Text(member, key.key); }
    void Key(std::string& member, const Preference<DateTime>& key);
    // Members that hold a record as JSON text.
    template <class Record>
    void Key(std::string& member, const Preference<Record>& key) {
        Text(member, key.key);
        MustRead<Record>(member);
    }
    template <class Record>
    void File(std::string& member, TypeJsonData file) {
        File(member, file);
        MustRead<Record>(member);
    }

    void Text(std::string& member, const std::string& key);
    void File(std::string& member, TypeJsonData file);
    // Json::IsTooLarge passes over what the texts of a file hold.
    void MustFit(std::string& text, const std::string& what) const;
    template <class Record>
    void MustRead(std::string& text) const {
        if (way != Check && way != Gather) return;
        try {
            Json::Read<Record>(text);
        } catch (const JsonError&) {
            if (way == Check) throw;
            text.clear();
        }
    }

    Way way;
};
