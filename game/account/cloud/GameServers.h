// The game servers as the player sees them.
#pragma once
#include "base/Numbers.h"
#include "base/Texts.h"

namespace GameServers {
inline std::string Name(int server) { return Texts::Format("Server {0}", Padded(server, 2)); }
inline std::string FullName(int server) { return Name(server) + " Pelloran"; }
constexpr int DotState(int server) { return server == 4 ? 1 : 0; }
}  // namespace GameServers
