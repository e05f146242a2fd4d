// A mission of either star pass as its row shows it.
#pragma once
#include <string>

struct PassMission {
    enum State { Finished, Open, Ready };
    int id = 0;
    std::string name;  // a key: "{0}" alone is the target, "{0}" with "{1}" the progress and the target
    int progress = 0, target = 1, exp = 0;
    State state = Open;
    std::string screen;  // where it is advanced; empty if nowhere
};
