/*
 * Invents players' names from pools of name parts. The constructor reads the pools, marks real
 * names as taken, then ties each nation to its pools and a weight, which it can check only once
 * the pools are there. Make picks one of a nation's pools, lets Try build a candidate and drops it
 * if it clashes. The taken full names grow with each call, so results depend on the order of
 * calls.
 */
#include "Names.h"

#include "data/tables/NameNational.h"

namespace {
std::vector<std::string> Parts(const Section& section, std::string_view key) {
    std::vector<std::string> parts = section.Words(key);
    for (std::string& part : parts) Replace(part, "_", " ");
    return parts;
}

// "Carr" and "ridge" make "Carridge".
std::string Join(const std::vector<std::string>& starts, const std::vector<std::string>& ends, RandomStream& random) {
    // A copy, because its last letter may go. Neither list may hold an empty part.
    std::string start = random.Pick(starts);
    const std::string& end = random.Pick(ends);
    if (start.back() == end.front()) start.pop_back();
    return start + end;
}

// Counts UTF-8 characters by leaving out the continuation bytes: "José" has 5 bytes but 4 letters.
std::size_t Letters(const std::string& text) {
    return static_cast<std::size_t>(std::ranges::count_if(text, [](char c) { return (static_cast<unsigned char>(c) & 0xC0) != 0x80; }));
}
}  // namespace

Names::Names(const std::filesystem::path& sources) {
    for (const Section& section : ReadSections(sources / "names.txt")) {
        Pool pool;
        pool.first = Parts(section, "first");
        pool.given = Parts(section, "given");
        pool.givenEnd = Parts(section, "given-end");
        pool.start = Parts(section, "start");
        pool.end = Parts(section, "end");
        pool.family = Parts(section, "family");
        pool.single = Parts(section, "single");
        pool.singleEnd = Parts(section, "single-end");
        pool.isFamilyFirst = section.Text("order", "") == "family";
        pool.card = section.Text("card", "family");
        if (pool.first.empty() && pool.given.empty()) section.Fail("no given names");
        if (pool.start.empty() && pool.family.empty()) section.Fail("no family names");
        pools[section.name] = std::move(pool);
    }
    for (const Section& section : ReadSections(sources / "real-names.txt"))
        for (const auto& [pool, text] : section.entries)
            for (const std::string& name : Split(text, ',')) Take(name);
    for (const Section& section : ReadSections(sources / "nations.txt"))
        for (const auto& [nation, text] : section.entries) {
            if (NameNational::IndexOf(nation) < 1) section.Fail("the game knows no nation \"" + nation + "\"");
            std::vector<std::string> words = Split(text, ' ');
            // The last word is the weight, those before it are pools: "north south 12" gives two
            // pools and weight 12.
            const int weight = section.ToNumber(words.back());
            words.pop_back();
            for (const std::string& pool : words)
                if (!pools.contains(pool)) section.Fail("names.txt has no pool \"" + pool + "\" for " + nation);
            byNation[nation] = {std::move(words), weight};
            nations.push_back(nation);
        }
}

int Names::Weight(const std::string& nation) const { return byNation.at(nation).weight; }

Name Names::Try(const Pool& pool) {
    if (!pool.single.empty() && random.Chance(0.35)) {
        const std::string name = Join(pool.single, pool.singleEnd, random);
        return {name, name};
    }
    // If a pool has both kinds, joined given names win over listed ones, but listed family names
    // win over joined ones.
    std::string given = pool.given.empty() ? random.Pick(pool.first) : Join(pool.given, pool.givenEnd, random);
    std::string family = pool.family.empty() ? Join(pool.start, pool.end, random) : random.Pick(pool.family);
    std::string full = pool.isFamilyFirst ? family + " " + given : given + " " + family;
    // With "full", 15 letters still fit; a name of 16 falls back to the family name.
    std::string card = pool.card == "given" ? given : pool.card == "full" && Letters(full) <= 15 ? full : family;
    return {std::move(full), std::move(card)};
}

Name Names::Make(const std::string& nation, std::set<std::string>& cards) {
    const std::vector<std::string>& choices = byNation.at(nation).pools;
    for (int attempt = 0; attempt < 200; attempt++) {
        Name name = Try(pools.at(random.Pick(choices)));
        // After 100 attempts the card's name may repeat, the full name still may not. The card is
        // tested first, so a candidate refused for it isn't entered in taken and stays free for
        // another club.
        if ((attempt < 100 && cards.contains(name.card)) || !taken.insert(name.full).second) continue;
        cards.insert(name.card);
        return name;
    }
    throw std::runtime_error("names.txt has too few names for " + nation);
}
