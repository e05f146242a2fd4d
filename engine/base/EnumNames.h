// The enumerator of a name, for files that say "GAMEPLAN" in place of 14. It knows the values from 0 to 63.
#pragma once
#include <optional>
#include <string_view>
#include <utility>

namespace EnumNames {
// "NAME"; "(Kind)40" where the enumeration has none.
template <auto value>
constexpr std::string_view NameOf() {
    constexpr std::string_view function = __PRETTY_FUNCTION__;  // "… [with auto value = Kind::NAME; …]"
    constexpr std::string_view argument = function.substr(function.find("value = ") + 8);
    constexpr std::string_view name = argument.substr(0, argument.find_first_of(";]"));
    return name.substr(name.rfind(':') + 1);
}

template <class E>
std::optional<E> Find(std::string_view name) {
    std::optional<E> found;
    [&]<int... number>(std::integer_sequence<int, number...>) {
        ((NameOf<static_cast<E>(number)>() == name && (found = static_cast<E>(number), true)) || ...);
    }
    (std::make_integer_sequence<int, 64>());
    return found;
}
}  // namespace EnumNames
