// Chance. Each user has its own named stream, so that one more draw in one feature changes no other:
//     int reward = Random("market").Between(1, 6);
// The run's seed fixes all streams.
#pragma once
#include <cstdint>
#include <string_view>
#include <utility>
#include <vector>

class RandomStream {
public:
    explicit RandomStream(std::uint64_t seed);

    int Between(int lowest, int highest);  // both included; the lowest when highest is below it
    int Below(int count) { return Between(0, count - 1); }
    float Between(float lowest, float highest);
    double Fraction();  // from 0, below 1
    bool Chance(double probability) { return Fraction() < probability; }

    // One of the list, which must not be empty.
    template <class List>
    auto& Pick(List& list) {
        return list.at(Below(static_cast<int>(list.size())));
    }
    template <class T>
    void Shuffle(std::vector<T>& list) {
        for (std::size_t i = list.size(); i > 1; i--) std::swap(list[i - 1], list[Below(static_cast<int>(i))]);
    }

private:
    std::uint32_t Next();
    std::uint64_t state;
};

RandomStream& Random(std::string_view user);
void SetRandomSeed(std::uint64_t seed);  // starts every stream anew; drawn by lot when it is never called
