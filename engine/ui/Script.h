// Plays the game as a person would, from a text file with one command on each line.
//
//     tap "Play"              fails if it can't be touched, for instance because a popup covers it
//     back                    the back key
//     drag "A" "B"            type clubName "Lions"       scroll list 0.0        wait 2
//     screen SquadListScreen  waits until that screen is the current one
//     see "Squad"             unseen "Error"              something to be seen, or not
//     is tmpEnergy "30/30"    read tmpEnergy              what the field shows
//     shot hub.png            texts                       the picture; every visible text with its path
//
// A target is found by its whole text, its name, its field or its operation. Of several the one drawn last counts;
// `"Sell" 2` is the second one, `"Sell" in "Lions"` the one inside. Commands wait up to 10 seconds of the game for what
// they need. A line that begins with # is a remark.
#pragma once
#include <deque>
#include <filesystem>
#include <functional>
#include <string>
#include <vector>

#include "base/Geometry.h"
#include "base/Ref.h"

class Object;

class Script {
public:
    explicit Script(const std::filesystem::path& file);
    // Before each frame. False when it is over.
    bool Play();
    const std::string& Failure() const { return failure; }  // the first line that failed, and why

    // The name of the screen that the player sees. The game sets it.
    static inline std::string (*currentScreen)() = nullptr;
    // Where `shot` puts its pictures; without a folder none are drawn.
    static inline std::optional<std::filesystem::path> pictures = "";

private:
    struct Line {
        int number;
        std::string text;
    };
    struct Word {
        std::string text;
        bool quoted;
    };
    // What is left to do for the present line: each step is asked once a frame until it returns an empty text, which
    // means done. Otherwise it tells what it waits for.
    using Step = std::function<std::string()>;

    void Start(const std::string& line);
    void Read(const std::string& line);
    Ref<Object> Find(size_t& at, Object& below) const;
    Ref<Object> Target(size_t at) const;
    std::string Argument(size_t fromEnd) const;
    void Tap(std::function<Ref<Object>()> target);
    Step Touch(std::function<Ref<Object>()> target, std::function<void(Vec2 point)> work) const;

    std::string file, failure;
    std::deque<Line> lines;
    std::vector<Word> words;
    std::deque<Step> steps;
    int number = 0;
    double since = 0;
};
