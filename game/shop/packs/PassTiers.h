// The offer rows of the campaign pass: fixed grants, each of which raises its track by a level.
#pragma once
#include "state/wallet/Purchase.h"
#include "storage/Preference.h"

struct PassTier {
    int id;     // as a pack
    int track;  // the pass's tab, 0 to 4, or PassTiers::baseTrack
    int row;    // its place in the track's list of claims
    Reward reward;
};

namespace PassTiers {
constexpr int baseTrack = -1;  // no screen shows it
// Where a track is stored.
struct Track {
    const Preference<Ints>& claims;  // by row; 1 is claimed
    const Preference<int>& level;
};
const Track& TrackOf(int track);

const std::vector<PassTier>& All();
const PassTier* Find(int track, int row);  // none for a row that is no offer
// In stock until the row is claimed. It has no price, and doesn't ask whether the row was reached.
Offer OfferOf(const PassTier& tier);
}  // namespace PassTiers
