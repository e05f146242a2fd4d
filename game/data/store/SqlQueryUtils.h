#pragma once
// Query texts that several repositories share. They only build text; numbers are the only values that come in unquoted.
#include <string>
#include <string_view>
#include <vector>

namespace SqlQueryUtils {
std::string SelectTableWithIds(std::string_view table, std::string_view column, const std::vector<int>& ids);
// Each id becomes a quoted literal, whatever it contains.
std::string SelectTableWithIds(std::string_view table, std::string_view column, const std::vector<std::string>& ids);
std::string Select5PlayerRandom(std::string_view table, const std::vector<int>& teamIds);
std::string SelectOVRByRole(std::string_view column, int id);
// Both bounds are excluded.
std::string GetAllPlayerByOVR(int minOVR, int maxOVR);
std::string GetAllPlayerAgentStandardByOVR(int minOVR, int maxOVR);
std::string GetAllPlayerTransferByOVR(int minOVR, int maxOVR);

// Standings and searches over the match results, which no screen shows.
std::string GetMatchResultWithUnionPoint();
std::string GetAllResultPoint();
std::string GetAllResultGoalPlayer();
std::string GetFootballerEventByTeamId(int id);
std::string GetFootballerIsNotMatchByTeamId(int id);
std::string GetAllOVRPlayer();
std::string GetStaminaPlayer();
std::string GetAllInfomationAdvanceSearchItems();
}  // namespace SqlQueryUtils
