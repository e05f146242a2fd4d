// A match is a string of situations. Each is one clip of the pitch, from the list of the side that attacks; the gap between the two
// strengths decides whose it is, and how likely a goal.
#pragma once
#include "storage/Record.h"

class RandomStream;

struct SituationClip {
    std::string name;
    float length = 0;
    int scorer = 0, notice = 0;
    RECORD(SituationClip, name, length, scorer, notice)
};

struct Situation {
    enum List { Home, Away };  // the dots that begin on the left, and those on the right
    int Type = Home;
    int Id = 0;  // in its list: three kick-offs, eleven goals, then all the rest
    float Time = 0;
    int IsScore = 0;  // the scorer's dot
    int TypeNotice = 0;

    bool IsGoal() const { return Id >= 3 && Id <= 13; }
    const std::string& ClipName() const;
};

struct Situations {
    // What the build made; throws when that isn't there.
    static const std::vector<SituationClip>& ListOf(int type);
    static Situation Opening();  // plays the animator's first state

    static Situation KickOff(bool home, RandomStream& chance);
    // An even gap favours the user.
    static Situation Draw(int user, int opponent, bool userHasHomeList, RandomStream& chance);

    static const std::array<int, 6>& GetListCs(int diff);  // the highest roll out of 100 for each level
    // For a roll from 1 to 100. Levels 0 to 2 go to the favoured side, 3 to 5 to the other.
    static int GetSituation(int diff, int roll);
};
