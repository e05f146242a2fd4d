// The steps of the random player, in the process that plays. A fault is thrown.
#pragma once
#include <fstream>
#include <map>

#include "base/Random.h"
#include "tests/random/Controls.h"
#include "tests/random/RandomPlayer.h"

class Walk {
public:
    // In the folder he keeps "steps.txt" and "tally.txt", and the time in "save/time.txt": all are true whenever the process ends.
    // He reads the game's log in its "log.txt".
    Walk(const RandomPlayer::Plan& plan, const std::filesystem::path& folder);
    void Run();
    void Note(const std::string& line) { diary << line << std::endl; }

private:
    struct Spot {
        Control control;
        Vec2 point;
    };
    void Step();
    void GoHome();
    std::optional<Spot> Choose(bool isLeaving);
    void Tap(const Spot& spot);
    void Drag(const Spot& spot);
    bool FollowHand();
    void Carry(Vec2 from, Vec2 to, bool isLost);
    void Type();
    void PutAway();
    void MeetTrouble();
    void JumpIntoWinter();
    void BeginRoughly();
    void SetOnline(bool isOnline);
    void CheckLog();
    void AwaitKill();
    void Frames(int count, double seconds = 0.1);
    void Tell(const std::string& what);
    void Count(const std::string& what) { tally << "1 " << what << '\n'; }

    const RandomPlayer::Plan& plan;
    RandomStream random;
    const std::filesystem::path timeFile;
    std::ofstream diary, tally, time;
    std::ifstream log;
    bool wasOffline = false;
    bool isCalm = false;      // until the kill: the clock seldom jumps, so that he sees one day through
    bool isThorough = false;  // until he goes home: he stays long where he is, and likes yellow buttons
    std::map<std::string, std::map<const LayoutNode*, int>> tries;  // by screen; copies of one template count as one control
    int step = 0, stepOfKill = 0;
};
