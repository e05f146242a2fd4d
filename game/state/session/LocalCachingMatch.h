// What the screens of the match side hand each other. Nothing here is saved.
#pragma once
#include "state/session/LocalCachingHome.h"
#include "state/session/ScoreMatch.h"

class LocalCachingMatch : public Component {
public:
    static inline Ref<LocalCachingMatch> Instance;

    struct Goal {
        std::string minute;  // "12'" or "90 + 3'"
        int player = 0;
        bool home = false;
    };
    static inline MatchPlayers listMainFootballer, listSubFootballer, listReservesFootballer, listRoleFootballer;
    static inline int formationPicked = 0, FormationStart = 0;
    static inline MatchPlayers listOpFootballer, listOpSubFootballer;
    static inline bool HomeIsGreater = false;  // the stronger side
    static inline bool IsHome = true;          // the user's side
    static inline int otherTeamId = 0;
    static inline ScoreMatch scoreMatch;
    static inline std::string ranked;  // the grade of the finished match
    static inline int InMatch = 0;     // counts the pages shown; -1 at the end
    static inline std::vector<int>& PlayerLevel = LocalCachingHome::PlayerLevel;
    static inline std::vector<Goal> ListGoals;
    static inline std::map<int, int> ListPlayerGoals;
    static inline int NewMatch = 0;  // LocalCachingHome::PlayNewMatch at kick-off
    REFLECTED
};
