#pragma once
#include <array>
#include <string_view>

// Positions on the pitch. The names are also the codes that players' rows hold and the columns of their position ratings.
namespace Roles {
enum ERole : int { GK, LB, CB, RB, DMF, CMF, LMF, AMF, RMF, LWF, RWF, SS, CF };
}
using Roles::ERole;

inline constexpr std::array<std::string_view, 13> RoleNames{"GK",  "LB",  "CB",  "RB",  "DMF", "CMF", "LMF",
                                                            "AMF", "RMF", "LWF", "RWF", "SS",  "CF"};

// Empty for a number that is no position, such as -1 for "not on the pitch".
constexpr std::string_view RoleName(int role) {
    return role >= 0 && role < static_cast<int>(RoleNames.size()) ? RoleNames[role] : std::string_view();
}

// GK for a text that names no position.
constexpr ERole RoleOf(std::string_view name) {
    for (std::size_t i = 0; i < RoleNames.size(); i++)
        if (RoleNames[i] == name) return static_cast<ERole>(i);
    return ERole::GK;
}
