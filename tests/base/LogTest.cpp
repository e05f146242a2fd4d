/*
 * Logs once before and once after KeepIn names the folder: the old log must move to log.last.txt,
 * and the early warning must still reach log.txt.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "base/Log.h"
#include "storage/File.h"

TEST_CASE("A run's log lies beside the save, and the last one's beside it") {
    std::ofstream("log.txt") << "of the last run\n";
    Log::Warning("no folder yet");
    Log::KeepIn(".");
    Log::Info("100%s");
    CHECK(File::Read("log.last.txt") == "of the last run\n");
    const std::string log = File::Read("log.txt");
    CHECK(log.find("Z warning: no folder yet\n") != log.npos);
    CHECK(log.ends_with("Z 100%s\n"));
}
