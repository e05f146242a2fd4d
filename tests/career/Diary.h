// What the career player notes. It is kept beside the save, so that it outlasts a restart and goes with a copy of the folder.
#pragma once
#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "storage/Record.h"

// The club on the evening of a day.
struct Evening {
    int day = 0, level = 0, strength = 0;
    int beaten = 0, opponent = 0;  // clubs of the campaign, and the strength of the next one
    int coins = 0, gems = 0, squad = 0;
    int saveKilobytes = 0, millisecondsToHub = 0;  // of the processor, at the last start
    RECORD(Evening, day, level, strength, beaten, opponent, coins, gems, squad, saveKilobytes, millisecondsToHub)
};

struct Deed {
    std::string what;
    int firstDay = 0, lastDay = 0, amount = 0;
    RECORD(Deed, what, firstDay, lastDay, amount)
};

struct Diary {
    std::vector<Evening> evenings;
    std::vector<Deed> deeds;
    std::vector<std::string> faults;
    std::string results;  // of the campaign's matches, a letter each: W, D or L
    RECORD(Diary, evenings, deeds, faults, results)

    static Diary& Open();  // the one that is being written
    static Diary Read(const std::filesystem::path& save);
    void Write(const std::filesystem::path& save) const;

    int Today() const { return static_cast<int>(evenings.size()) + 1; }
    Deed Of(const std::string& what) const;                    // all 0 if he never did it
    static void Did(const std::string& what, int amount = 1);  // nothing is noted for 0
    static bool HasDone(const std::string& what) { return Open().Of(what).amount > 0; }
    static bool DidToday(const std::string& what) { return Open().Of(what).lastDay == Open().Today(); }
    static void Fault(const std::string& what);  // the same one is noted once
};
