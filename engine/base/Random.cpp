/*
 * Keeps one generator per user name, made at the first request from the run's seed and the name. A
 * stream's numbers therefore depend on the seed, the name and its own earlier draws, not on which
 * streams were asked for first.
 */
#include "base/Random.h"

#include <random>

static std::uint64_t Mixed(std::uint64_t value) {
    value += 0x9e3779b97f4a7c15;
    value = (value ^ (value >> 30)) * 0xbf58476d1ce4e5b9;
    value = (value ^ (value >> 27)) * 0x94d049bb133111eb;
    return value ^ (value >> 31);
}

RandomStream::RandomStream(std::uint64_t seed) : state(Mixed(seed)) {}

// A 64-bit congruential generator whose output is permuted, after M. E. O'Neill.
std::uint32_t RandomStream::Next() {
    const std::uint64_t old = state;
    state = old * 6364136223846793005 + 1442695040888963407;
    const auto mixed = static_cast<std::uint32_t>(((old >> 18) ^ old) >> 27);
    return std::rotr(mixed, static_cast<int>(old >> 59));
}

int RandomStream::Between(int lowest, int highest) {
    if (highest <= lowest) return lowest;
    const std::uint64_t count = static_cast<std::uint64_t>(std::int64_t{highest} - lowest) + 1;
    // For 1 to 6 the count is 6 and the remainder 4, so a product whose lower half is 0 to 3 is
    // drawn again.
    const std::uint64_t unfair = (std::uint64_t{1} << 32) % count;  // draws whose share would be larger than the others'
    std::uint64_t product;
    do product = Next() * count;
    while (static_cast<std::uint32_t>(product) < unfair);
    // The upper half of the product is the draw scaled to 0 up to count - 1.
    return static_cast<int>(lowest + static_cast<std::int64_t>(product >> 32));
}

double RandomStream::Fraction() { return Next() * 0x1p-32; }

float RandomStream::Between(float lowest, float highest) {
    // A float holds 24 bits exactly. With all 32, the largest draws would round up to a fraction
    // of 1.
    return lowest + (highest - lowest) * static_cast<float>(Next() >> 8) * 0x1p-24f;
}

static std::optional<std::uint64_t> runSeed;
static std::map<std::string, RandomStream, std::less<>>& Streams() {
    static std::map<std::string, RandomStream, std::less<>> streams;
    return streams;
}
static RandomStream Made(std::string_view user) {
    // The seed must be set by now; both callers see to that.
    std::uint64_t seed = *runSeed;
    for (const char letter : user) seed = Mixed(seed ^ static_cast<unsigned char>(letter));
    return RandomStream(seed);
}

RandomStream& Random(std::string_view user) {
    if (!runSeed) runSeed = std::random_device()();
    const auto found = Streams().find(user);
    return found != Streams().end() ? found->second : Streams().emplace(user, Made(user)).first->second;
}

void SetRandomSeed(std::uint64_t seed) {
    runSeed = seed;
    // Assigned in place, so references that Random handed out earlier stay valid and continue with
    // the new seed.
    for (auto& [user, stream] : Streams()) stream = Made(user);
}
