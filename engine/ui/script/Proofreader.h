// Finds what a person would see wrong on the screen, without drawing it: a text that is cut off or runs over its plate, ends in "..."
// without being a name, is smaller than 26 units, lies on another or isn't in the player's language; a button without room for a finger.
#pragma once
#include <string>
#include <vector>

class Proofreader {
public:
    struct Fault {
        std::string text;
        bool mayPass;  // it may be something on its way to its place or size
    };
    // What code has written until now was written in another language: nobody minds that.
    void ExcuseWritten();
    std::vector<Fault> Read() const;

private:
    std::set<std::string> excused;
};
