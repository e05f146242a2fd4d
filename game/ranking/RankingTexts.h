// What the ranking mode and the leaderboard say in several places, in the player's language.
#pragma once
#include "base/Numbers.h"
#include "base/Texts.h"
#include "ranking/rules/ArenaConfig.h"
#include "shell/widgets/Overlay.h"

namespace RankingTexts {
inline std::string NameOf(int arena) { return Texts::Find(ArenaConfig::Of(arena).name); }
inline std::string Arena(int arena) { return Texts::Format("{0} Arena", NameOf(arena)); }
inline std::string Strength(int strength) { return strength < 1 ? Texts::Find("Loading...") : N0(strength); }
inline std::string EloChange(int change) { return Texts::Format(change < 0 ? "{0} Elo" : "+{0} Elo", change); }

inline void ShowNotice(const std::string& key) { Overlay::Notice(Texts::Find(key)); }
inline void ShowNoConnection() { ShowNotice("No connection. Try again later."); }
inline void ShowNoTeam() { ShowNotice("This club has no team ready. Choose another opponent."); }
}  // namespace RankingTexts
