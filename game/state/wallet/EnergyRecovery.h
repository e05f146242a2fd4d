// The manager's energy comes back with time, one point every six minutes up to the cap, also while the game is closed.
// There is one state for the whole run: what is stored. Top bars only show it.
#pragma once

class EnergyRecovery {
public:
    static constexpr int period = 360;  // seconds for one point

    static int Cap();
    static int CapAt(int level);  // of the club's Energy building
    // Adds what has come back since the last time. While the clock isn't synchronised nothing is settled.
    static void Settle();
    static void BeginAnew();  // under a higher cap: the seconds toward the next point are dropped
    // Seconds until the energy is full; 0 when nothing more comes, or nobody knows the time.
    static double TimeToFull();

    struct State {
        int energy;
        double gathered;  // seconds toward the next point
        bool operator==(const State&) const = default;
    };
    // The rule: where this state is after so many seconds.
    static State After(State state, int cap, double seconds);
};
