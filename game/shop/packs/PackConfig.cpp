/*
 * Builds the table of player packs once, through small helpers that fill in what packs of a kind
 * share. Other code finds a pack by id and keeps a pointer or reference to it, which stays valid
 * because the tables are static and constant. Each pack points to the stored key that limits or
 * notes it, and Left reads that key according to the pack's stock.
 */
#include "shop/packs/PackConfig.h"

#include "shop/packs/OfferKeys.h"

namespace {
using enum Pack::Stock;
using Keys = OfferKeys;

// One rating serves as both bounds: Rated(70, 5) draws five players rated exactly 70.
PackDraw Rated(int ovr, int count = 1) { return {count, ovr, ovr}; }

Pack Unoffered(int id, Reward reward, std::vector<PackDraw> draws, const Preference<int>& key) {
    return {.id = id, .reward = std::move(reward), .draws = std::move(draws), .key = &key, .stock = Unlimited};
}
Pack OfLeague(int league, const Preference<int>& key) {
    // Leagues 1 to 3 become ids 5 to 7. The pack draws one featured player of the league and five
    // rated 70.
    return Unoffered(4 + league, {.coins = 1000}, {{.league = league}, Rated(70, 5)}, key);
}

Pack StarterPack(int id, const char* name, int gems, Reward reward, const Preference<int>& key) {
    // The draws stay empty, since the players are fixed in the reward.
    return {id, name, "shop/pack-red", Price::Gems(gems), std::move(reward), {}, &key, Starter};
}

Pack Welcome(int id, const char* name, int gems, int coins, int ovr, const Preference<int>& key) {
    // No stock is given, so the default Once applies: the pack is there while its key still holds
    // 1.
    return {id, name, "shop/pack-blue", Price::Gems(gems), {.coins = coins}, {Rated(ovr)}, &key};
}

Pack Bundle(int id, const char* name, const char* picture, int gems, int exp, PackDraw draw, const Preference<int>& key) {
    // There must be exactly one draw here, because its count is also what the pack needs in stock
    // and takes from the key.
    return {id, name, picture, Price::Gems(gems), Reward::Of(RewardKind::AllExp, exp), {draw}, &key, Cards};
}
}  // namespace

// Cards give their number, held at zero or above. Other stocks give 1 while the key has its
// default and 0 afterwards, whether that default is 1, as for Welcome1, or 0, as for ElitePack.
int Pack::Left() const { return stock == Cards ? std::max(key->Get(), 0) : key->Get() == key->Default(); }
int Pack::Limit() const { return stock == Cards ? key->Default() : 1; }

const std::vector<Pack>& PackConfig::All() {
    // The single and the five of a bundle share a key, so both use up the same ten cards. The five
    // must have the id right after the single, as FiveOf relies on it.
    static const std::vector<Pack> packs{
        Unoffered(1, {.coins = 1000, .gems = 50}, {Rated(70, 5), Rated(80)}, Keys::NewPlayerPack),
        Unoffered(2, {.coins = 2000, .gems = 50}, {{1, 80, 82}}, Keys::NormalPack),
        Unoffered(3, {.coins = 3000, .gems = 150}, {{1, 80, 83}}, Keys::PrimePack),
        {elite, "Elite pack", "shop/pack-black", Price::Gems(500), {.coins = 10000}, {{1, 82, 83}}, &Keys::ElitePack},
        OfLeague(1, Keys::EnglishPack),
        OfLeague(2, Keys::FrancePack),
        OfLeague(3, Keys::ItalyPack),
        StarterPack(8, "Starter pack 1", 600, {.coins = 5000, .mf = 250, .players = {7642}}, Keys::QuenzelPack),
        StarterPack(9, "Starter pack 2", 600, {.coins = 5500, .fw = 300, .players = {7644}}, Keys::DovrinPack),
        StarterPack(10, "Starter pack 3", 600, {.coins = 5500, .gk = 300, .players = {7643}}, Keys::RuvelPack),
        Welcome(11, "Welcome pack 1", 100, 20000, 80, Keys::Welcome1),
        Welcome(12, "Welcome pack 2", 150, 30000, 81, Keys::Welcome2),
        Welcome(13, "Welcome pack 3", 200, 40000, 82, Keys::Welcome3),
        Welcome(14, "Welcome pack 4", 250, 45000, 83, Keys::Welcome4),
        Welcome(15, "Welcome pack 5", 300, 50000, 84, Keys::Welcome5),
        Bundle(16, "Bundle 1", "shop/pack-silver", 100, 960, {1, 82, 84, {60, 35, 5}}, Keys::Bundle1),
        Bundle(17, "Bundle 1", "shop/pack-silver", 450, 4800, {5, 82, 84, {60, 35, 5}}, Keys::Bundle1),
        Bundle(18, "Bundle 2", "shop/pack-violet", 150, 880, {1, 83, 84, {0, 80, 20}}, Keys::Bundle2),
        Bundle(19, "Bundle 2", "shop/pack-violet", 700, 4400, {5, 83, 84, {0, 80, 20}}, Keys::Bundle2),
        Bundle(20, "Bundle 3", "shop/pack-gold", 200, 800, {1, 84, 84, {0, 0, 100}}, Keys::Bundle3),
        Bundle(21, "Bundle 3", "shop/pack-gold", 950, 4000, {5, 84, 84, {0, 0, 100}}, Keys::Bundle3),
        StarterPack(54, "Starter pack 4", 800, {.players = {8404, 7998}}, Keys::StarterPack4),
        StarterPack(55, "Starter pack 5", 450, {.players = {8404, 7998, 7642, 7643, 7644}}, Keys::StarterPack5)};
    return packs;
}

const Pack& PackConfig::Free() {
    // It stands outside All, so Find(0) gives nullptr.
    static const Pack pack{0, "Free pack", "shop/pack-green", {}, {.coins = 100}, {Rated(70, 3)}, &Keys::FreePack, Once, false};
    return pack;
}

const Pack* PackConfig::Find(int id) {
    const auto found = std::ranges::find(All(), id, &Pack::id);
    return found == All().end() ? nullptr : &*found;
}

const Pack& PackConfig::Get(int id) {
    if (const Pack* pack = Find(id)) return *pack;
    throw std::out_of_range("no player pack " + std::to_string(id));
}

// Pass the single card's pack: 16 gives 17, but 17 would give the next bundle, 18.
const Pack* PackConfig::FiveOf(const Pack& single) { return single.stock == Cards ? Find(single.id + 1) : nullptr; }
