// What the random player has done, counted over many runs: a file that each of them adds to, also side by side.
#pragma once
#include <filesystem>
#include <map>
#include <string>

struct LayoutNode;

class Tally {
public:
    // What is counted besides plain words such as "taps" and "kills".
    static std::string Opening(const std::string& screen) { return "opened " + screen; }
    static std::string TapOn(const std::string& screen) { return "on " + screen; }
    static std::string TapOn(const LayoutNode& control);

    // Each line is a number, a space and what it counts. No file counts nothing.
    explicit Tally(const std::filesystem::path& file);
    void AddTo(const std::filesystem::path& file) const;
    long Of(const std::string& what) const;

    // The totals; every screen that a button can open, with how often he came and tapped; the buttons that he never tapped.
    std::string Report() const;

private:
    std::map<std::string, long> counts;
};
