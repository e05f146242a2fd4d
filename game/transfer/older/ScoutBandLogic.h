// Another way to draw a scout's finds: from one of three bands of ratings, by chances for each rating.
#pragma once
#include "transfer/scouting/ScoutDrawLogic.h"

struct ScoutBandLogic {
    enum Range { From70to74, From75to80, From81to85 };

    static int BandOf(float spirit);  // in wider steps than a run's
    static const std::array<int, 9>& NumberPlayerforOVrBaseonSpirit(float spirit) {
        return ScoutDrawLogic::NumberPlayerforOVr(BandOf(spirit));
    }
    static std::vector<PlayersUse> GetPlayer(int minOvr, int maxOvr);  // of the pool, as trained; both bounds included

    // For a draw from 0 to 100. Any pack but 0 has the better chances; the top rating gets what the others leave.
    static int GetOvrRandom(Range range, int band, int idxPack, float draw);
    // Each slot has six attempts.
    static std::vector<PlayersUse> GetListPlayerRange(Range range, int band, int idxPack, int numberPlayer,
                                                      const ScoutDrawLogic::Positions& positions);

    // The hour of the first call, and of the last one.
    static void Load();
    static void Save();
};
