// Every test case runs in a process of its own, in an empty folder that is gone afterwards.
#define DOCTEST_CONFIG_IMPLEMENT
#include <doctest/doctest.h>
#include <unistd.h>

// The font library keeps what it was asked for; the sanitizer needn't count that as lost.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }

int main(int count, char** arguments) {
    char folder[] = "/tmp/football-test-XXXXXX";
    const std::filesystem::path home = std::filesystem::current_path();
    if (!mkdtemp(folder)) return 1;
    std::filesystem::current_path(folder);
    const int result = doctest::Context(count, arguments).run();
    std::filesystem::current_path(home);
    std::filesystem::remove_all(folder);
    return result;
}
