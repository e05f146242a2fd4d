// choreography FOLDER [SHEET.svg CLIP…]: makes the clips of the live match and checks them. With a sheet it also tells the figures of
// every clip, and draws those that are named. The exit code is 1 when something is wrong with a clip.
//
// Plays.cpp says what the ball does, the director makes a story of it, 22 players act it out, and their ways become tracks.
#include <atomic>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <thread>

#include "Checker.h"
#include "Director.h"
#include "Plays.h"
#include "Sheet.h"

// Rehearses a play until nothing is wrong with it; each time chance changes the places a little.
static void Rehearse(Clip& clip, double length) {
    const double cut = length * seen * second;
    double least = 1e9;
    for (int seed = 1; seed <= (least < Report::oneFault ? 12 : 200) && least > 150; ++seed) {
        double tempo = 1;
        for (int round = 0; round < 6; ++round) {  // the story fills its clip
            const Story story = Direct(clip.script, clip.left, seed, tempo, length);
            tempo = std::clamp(tempo + .008 * (cut - (story.goal >= 0 ? story.goal + 46 : story.told + 29)), .8, 1.8);
        }
        Clip tried = clip;
        tried.story = Direct(clip.script, clip.left, seed, tempo, length);
        Film(tried);
        const double trouble = Check(tried).Trouble();
        if (trouble >= least) continue;
        least = trouble;
        clip = tried;
    }
}

static void RehearseAll(std::vector<Clip>& clips) {
    std::atomic<size_t> next = 0;
    std::vector<std::jthread> threads;
    for (int i = 0; i < 4; ++i)
        threads.emplace_back([&] {
            // Neighbours differ widely in length: else goals would fall in the same minutes of every match.
            for (size_t clip; (clip = next++) < clips.size();) Rehearse(clips[clip], 15.8 + 1.2 * (clip * 5 % 8));
        });
}

static bool AreSound(const std::vector<Clip>& clips, bool tell) {
    bool sound = true;
    for (const Clip& clip : clips) {
        const Report report = Check(clip);
        if (tell)
            std::printf("%-8s %-38s %4.1f s  scorer %2d  notice %d  speed %2.0f  effort %2.0f  room %2.0f\n", clip.name.c_str(),
                        clip.title.c_str(), clip.story.length, clip.story.scorer, clip.story.notice, report.speed, report.effort,
                        report.room);
        for (const std::string& fault : report.faults) std::fprintf(stderr, "%s: %s\n", clip.name.c_str(), fault.c_str());
        sound = sound && report.faults.empty();
    }
    return sound;
}

// The tracks for the animator, and what the rules of a match need to know of each clip.
static bool Save(const std::vector<Clip>& clips, const std::filesystem::path& folder) {
    std::filesystem::create_directories(folder);
    std::ofstream tracks(folder / "pitch.xml"), list(folder / "situations.json");
    tracks << "<Clips start=\"opening\">\n";
    for (const Clip& clip : clips) {
        Write(tracks, clip);
        list << (&clip == &clips[0] ? "{\"clips\": [\n" : ",\n") << "    {\"name\": \"" << clip.name
             << "\", \"length\": " << clip.story.length << ", \"scorer\": " << clip.story.scorer << ", \"notice\": " << clip.story.notice
             << '}';
    }
    tracks << "</Clips>\n";
    list << "\n]}\n";
    return tracks.flush() && list.flush();
}

int main(int count, char** arguments) {
    if (count < 2) return std::fputs("choreography FOLDER [SHEET.svg CLIP...]\n", stderr), 2;
    std::vector<Clip> clips = AllPlays();
    RehearseAll(clips);
    const bool sound = AreSound(clips, count > 2) && Save(clips, arguments[1]);
    if (count > 2) {
        std::erase_if(clips, [&](const Clip& clip) { return std::count(arguments + 3, arguments + count, clip.name) == 0; });
        std::ofstream sheet(arguments[2]);
        DrawSheet(sheet, clips);
    }
    return !sound;
}
