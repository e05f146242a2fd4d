// A second device, which the game itself runs on, and what has arrived there.
#pragma once
#include <filesystem>
#include <map>
#include <string>

// All that the player owns or has claimed, read without the cloud save's own code.
std::map<std::string, std::string> Possessions();
void CheckPossessions(const std::string& folder, const std::map<std::string, std::string>& expected);

// The game itself, on the device of that folder. Gives its log.
std::string PlayOnDevice(const std::string& folder, const std::string& script, const std::string& time = "2024-05-01T10:00:00Z");

// A copy of that save goes up over HTTP and comes down on an empty device, at the time in its "time.txt".
void CheckCloudCarries(const std::filesystem::path& save);
