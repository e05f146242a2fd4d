/*
 * Holds the fixed grants of the campaign pass and turns each into an offer without a price. A tier
 * names its track and row, TrackOf finds the two stored values of that track, and the offer reads
 * and changes them. Claiming sets the row's entry to 1 and raises the level by one. The tables are
 * static, so pointers and references to their entries stay valid.
 */
#include "shop/packs/PassTiers.h"

#include "state/preferences/MarketPreferences.h"

// The tracks must stand in the order of their numbers, with baseTrack first, as the place in the
// array is worked out from the number.
const PassTiers::Track& PassTiers::TrackOf(int track) {
    using Stored = MarketPreferences;
    static const std::array<Track, 6> tracks{{{Stored::ListClaimRewardCampaignPassKey, Stored::LevelCampaignPassKey},
                                              {Stored::ListClaimRewardCampaignPass0Key, Stored::LevelCampaignPass0Key},
                                              {Stored::ListClaimRewardCampaignPass1Key, Stored::LevelCampaignPass1Key},
                                              {Stored::ListClaimRewardCampaignPass2Key, Stored::LevelCampaignPass2Key},
                                              {Stored::ListClaimRewardCampaignPass3Key, Stored::LevelCampaignPass3Key},
                                              {Stored::ListClaimRewardCampaignPass4Key, Stored::LevelCampaignPass4Key}}};
    // Subtracting -1 shifts the numbers up by one: baseTrack becomes place 0 and track 4 becomes
    // place 5. Any other number raises std::out_of_range.
    return tracks.at(track - baseTrack);
}

// PackLogic looks up these ids after the player packs, so they must differ from 1 to 21, 54 and
// 55. The ids don't follow the order of the tracks: track 0 has 47 to 53, while track 1 has 33 to
// 39. Each pair of track and row may occur once, since Find returns the first match. A row must
// also lie within the stored list of claims, where it serves as an index.
const std::vector<PassTier>& PassTiers::All() {
    static const std::vector<PassTier> tiers{
        {22, baseTrack, 1, {.coins = 3250, .mf = 50, .silver = 2, .gold = 1}},
        {23, baseTrack, 5, {.coins = 4875, .mf = 75, .silver = 2, .gold = 1}},
        {24, baseTrack, 9, {.coins = 6500, .mf = 100, .silver = 2, .gold = 1}},
        {25, baseTrack, 13, {.coins = 6500, .mf = 125, .silver = 4, .gold = 2}},
        {26, baseTrack, 17, {.coins = 6500, .mf = 150, .silver = 4, .gold = 2}},
        {27, baseTrack, 21, {.coins = 6500, .mf = 175, .silver = 4, .gold = 2}},
        {28, baseTrack, 25, {.coins = 9000, .mf = 250, .silver = 4, .gold = 2}},
        {29, baseTrack, 29, {.coins = 9000, .fw = 250, .silver = 4, .gold = 2}},
        {30, baseTrack, 33, {.coins = 9000, .fw = 250, .silver = 4, .gold = 2}},
        {31, baseTrack, 37, {.coins = 9000, .gk = 250, .silver = 4, .gold = 2}},
        {32, baseTrack, 41, {.coins = 9000, .df = 250, .silver = 4, .gold = 2}},
        {47, 0, 1, {.coins = 1500, .df = 75, .silver = 2, .gold = 1}},
        {48, 0, 5, {.coins = 1750, .df = 100, .silver = 2, .gold = 2}},
        {49, 0, 9, {.coins = 2500, .df = 125, .silver = 3, .gold = 3}},
        {50, 0, 15, {.coins = 2000, .silver = 3, .gold = 3, .players = {7853}}},
        {51, 0, 21, {.coins = 2750, .df = 175, .silver = 4, .gold = 4}},
        {52, 0, 27, {.coins = 3000, .fw = 200, .silver = 5, .gold = 5}},
        {53, 0, 33, {.coins = 3000, .df = 250, .silver = 5, .gold = 5}},
        {33, 1, 1, {.coins = 2000, .df = 100, .silver = 3, .gold = 2}},
        {34, 1, 5, {.coins = 2500, .df = 150, .silver = 4, .gold = 3}},
        {35, 1, 9, {.coins = 3500, .df = 200, .silver = 5, .gold = 5}},
        {36, 1, 15, {.coins = 3000, .silver = 3, .gold = 3, .players = {7644}}},
        {37, 1, 21, {.coins = 4000, .df = 300, .silver = 7, .gold = 7}},
        {38, 1, 27, {.coins = 5000, .fw = 350, .silver = 9, .gold = 9}},
        {39, 1, 33, {.coins = 5000, .df = 400, .silver = 10, .gold = 10}},
        {40, 2, 1, {.coins = 4000, .df = 150, .silver = 3, .gold = 3}},
        {41, 2, 5, {.coins = 5000, .df = 225, .silver = 4, .gold = 5}},
        {42, 2, 9, {.coins = 7000, .df = 300, .silver = 5, .gold = 7}},
        {43, 2, 15, {.coins = 6000, .silver = 3, .gold = 5, .players = {7642}}},
        {44, 2, 21, {.coins = 8000, .df = 450, .silver = 7, .gold = 11}},
        {45, 2, 27, {.coins = 10000, .fw = 525, .silver = 9, .gold = 13}},
        {46, 2, 33, {.coins = 10000, .df = 600, .silver = 10, .gold = 15}},
        {58, 3, 1, {.coins = 5000, .df = 200, .silver = 3, .gold = 5}},
        {59, 3, 5, {.coins = 5000, .df = 250, .silver = 5, .gold = 7}},
        {60, 3, 9, {.coins = 7000, .df = 300, .silver = 7, .gold = 10}},
        {61, 3, 15, {.coins = 10000, .silver = 5, .gold = 5, .players = {8417}}},
        {62, 3, 21, {.coins = 12000, .df = 450, .silver = 10, .gold = 12}},
        {63, 3, 27, {.coins = 12000, .fw = 600, .silver = 10, .gold = 16}},
        {64, 3, 33, {.coins = 12000, .silver = 10, .gold = 20, .players = {8417}}},
        {65, 4, 1, {.coins = 10000, .df = 200, .silver = 5, .gold = 7}},
        {66, 4, 5, {.coins = 10000, .df = 250, .silver = 5, .gold = 10}},
        {67, 4, 9, {.coins = 10000, .df = 300, .silver = 7, .gold = 13}},
        {68, 4, 15, {.coins = 10000, .silver = 7, .gold = 5, .players = {8416}}},
        {69, 4, 21, {.coins = 12000, .df = 750, .silver = 10, .gold = 15}},
        {70, 4, 27, {.coins = 15000, .fw = 1000, .silver = 15, .gold = 20}},
        {71, 4, 33, {.coins = 20000, .silver = 20, .gold = 25, .players = {8416}}},
    };
    return tiers;
}

// Rows between the offers give nullptr, for example row 2 of track 0, whose first offers are at
// rows 1 and 5.
const PassTier* PassTiers::Find(int track, int row) {
    const auto found = std::ranges::find_if(All(), [&](const PassTier& tier) { return tier.track == track && tier.row == row; });
    return found == All().end() ? nullptr : &*found;
}

Offer PassTiers::OfferOf(const PassTier& tier) {
    const Track& track = TrackOf(tier.track);
    const auto row = static_cast<std::size_t>(tier.row);
    // The claims are read when the mark runs, not when the offer is made, so claims stored in
    // between are kept. Claiming id 48 sets entry 5 of track 0 and takes a level of 3 to 4: the
    // level rises by one, not to the row. A second run would raise it again, so the stock must be
    // tested before each mark.
    const auto mark = [&track, row] {
        Ints claims = track.claims.Get();
        claims.at(row) = 1;
        track.claims.Set(claims);
        track.level.Set(track.level.Get() + 1);
    };
    // The functions hold the static track and a copy of the row, and the reward is copied, so the
    // offer doesn't depend on the tier that was passed in.
    return {.reward = tier.reward, .inStock = [&track, row] { return track.claims.Get().at(row) != 1; }, .mark = mark};
}
