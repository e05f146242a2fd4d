// make_sounds FOLDER: plays every piece of music and every sound of the game into WAV files.
#include <atomic>
#include <cstdio>
#include <exception>
#include <filesystem>
#include <thread>

#include "Music.h"

int main(int count, char** arguments) {
    if (count < 2) return std::fputs("make_sounds FOLDER\n", stderr), 2;
    const std::filesystem::path folder = arguments[1];
    std::vector<Work> works = Music();
    for (Work& work : Effects()) works.push_back(std::move(work));

    // Shared by the four threads: next++ hands each index to one thread only, so no work is made
    // twice and no lock is needed. A thread ends once its index reaches works.size().
    std::atomic<std::size_t> next = 0;
    std::atomic<bool> failed = false;
    const auto run = [&] {
        // The try sits inside the loop, so a work that throws is reported and its thread goes on
        // with the next one.
        for (std::size_t i; (i = next++) < works.size();) try {
                const std::filesystem::path file = folder / (works[i].name + ".wav");
                // A name with a slash lands in a subfolder; one that exists already is no error.
                std::filesystem::create_directories(file.parent_path());
                const Mix mix = works[i].make();
                mix.Save(file);
                if (count > 2) std::printf("%-26s %6.1f LUFS, peak %.2f\n", works[i].name.c_str(), mix.Loudness(), mix.Peak());
            } catch (const std::exception& error) {
                std::fprintf(stderr, "%s: %s\n", works[i].name.c_str(), error.what());
                failed = true;
            }
    };
    std::vector<std::thread> threads(4);
    for (std::thread& thread : threads) thread = std::thread(run);
    for (std::thread& thread : threads) thread.join();
    // True becomes exit code 1.
    return failed;
}
