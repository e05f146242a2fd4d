// Invented names that fit a nation.
#pragma once
#include <map>
#include <set>

#include "Sources.h"
#include "base/Random.h"

struct Name {
    std::string full, card;
};

class Names {
public:
    explicit Names(const std::filesystem::path& sources);
    // Never the same full name twice. Adds what the card shows to cards, whose names it avoids as long as there are others.
    Name Make(const std::string& nation, std::set<std::string>& cards);
    void Take(const std::string& full) { taken.insert(full); }

    // How often a club abroad signs a player of this nation; 0 for one that has no team of its own.
    int Weight(const std::string& nation) const;
    const std::vector<std::string>& Nations() const { return nations; }

private:
    struct Pool {
        std::vector<std::string> first, given, givenEnd, start, end, family, single, singleEnd;
        bool isFamilyFirst = false;
        std::string card;
    };
    struct Nation {
        std::vector<std::string> pools;
        int weight;
    };
    Name Try(const Pool& pool);

    RandomStream& random = Random("names");
    std::map<std::string, Pool> pools;
    std::map<std::string, Nation> byNation;
    std::vector<std::string> nations;  // in the order of the file
    std::set<std::string> taken;
};
