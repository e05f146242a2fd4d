#pragma once
#include <array>
#include <string_view>

// The nations. A nation's index is its flag's number and what is stored for a user; its name is what players' rows hold.
struct NameNational {
    static const std::array<std::string_view, 208> countries;
    // The index of a name, compared exactly; -1 when there is none.
    static int IndexOf(std::string_view name);
};
