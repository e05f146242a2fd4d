// Files in the cloud, by folder and name: "server1/users/12/Store.json". They are reached through the functions "readFile", "fileSize"
// and "writeFiles": at the address of the setting "files", or, without one, where all functions are.
#pragma once
#include "services/Http.h"

namespace CloudFiles {
using Files = std::map<std::string, std::string>;  // contents by name
constexpr std::size_t largest = 2 << 20;           // a larger one is neither read nor written: room for 5,000 players

// The answer's body is the file.
HttpAnswer Read(const std::string& name, double limit);
// The answer's body is the number of its bytes.
HttpAnswer Size(const std::string& name, double limit);
// It has said that there is no such file. Any other failure tells nothing about that.
inline bool IsMissing(const HttpAnswer& answer) { return answer.Status() == HttpRefusal::NotFound; }

// All of them are stored, or none.
HttpAnswer Write(const Files& files, double limit);
// Only the cloud's own word counts: a login page of some network answers with success, too.
constexpr const char* stored = R"({"stored":true})";
inline bool IsStored(const HttpAnswer& answer) { return answer.Body() == stored; }
}  // namespace CloudFiles
