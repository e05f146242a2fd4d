// Plays the game as a person would, from a text file with one command on each line.
//
//     tap "Play"              fails if it can't be touched, for instance because a popup covers it
//     back                    the back key
//     drag "A" "B"            type clubName "Lions"       scroll list 0.0        wait 2
//     screen SquadListScreen  waits until that screen is the current one
//     see "Squad"             unseen "Error"              something to be seen, or not
//     is tmpEnergy "30/30"    read tmpEnergy              what the field shows
//     shot hub.png            texts                       the picture; every visible text with its path
//     film sale 5             the next five frames as sale1.png and so on
//
// `shot` also fails on what the Proofreader finds. A target is found by its whole text in English, whatever the language,
// its name, its field or its operation. Of several the one drawn last counts;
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
#include "ui/script/Proofreader.h"

class Object;

class Script {
public:
    explicit Script(const std::filesystem::path& file);
    // Gives the journey one of the languages and a phone or a tablet, and draws no pictures. The environment may say otherwise:
    // JOURNEY_LANGUAGE=ar, JOURNEY_SIZE=2048x1536, SHOTS=/folder/for/pictures.
    void TakeTurn();
    // Only what the environment says. A test takes it before it sets its game up, so that this too is written and laid out so.
    static void TakeChosenTurn();
    // Before each frame. False when it is over.
    bool Play();
    const std::string& Failure() const { return failure; }  // the first line that failed, and why

    // The name of the screen that the player sees. The game sets it.
    static inline std::string (*currentScreen)() = nullptr;
    // Shows the game in the language of that code. The game sets it.
    static inline void (*speak)(std::string_view code) = nullptr;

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
    void Draw(const std::string& name) const;
    void ListPicture(const std::string& name) const;
    std::string Shoot(const std::string& name);
    void Read(const std::string& line);
    Ref<Object> Find(size_t& at, Object& below) const;
    Ref<Object> Target(size_t at) const;
    std::string Argument(size_t fromEnd) const;
    void Tap(std::function<Ref<Object>()> target);
    Step Touch(std::function<Ref<Object>()> target, std::function<void(Vec2 point)> work) const;

    std::string file, failure, misprints;
    std::optional<std::filesystem::path> pictures = "";  // their folder
    Proofreader proofreader;
    std::deque<Line> lines;
    std::vector<Word> words;
    std::deque<Step> steps;
    int number = 0;
    double since = 0;
};
