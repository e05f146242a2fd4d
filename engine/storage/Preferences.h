// The key-value store of the save: each key holds a whole number, a 32-bit float or a text. It lives in memory; Storage writes it.
// Reading a key that is absent, or that holds another kind, gives the default.
#pragma once
#include <string>
#include <vector>

namespace Preferences {
int GetInt(const std::string& key, int absent = 0);
float GetFloat(const std::string& key, float absent = 0);
std::string GetText(const std::string& key, const std::string& absent = {});
void SetInt(const std::string& key, int value);
void SetFloat(const std::string& key, float value);
void SetText(const std::string& key, const std::string& value);

bool Has(const std::string& key);
void Delete(const std::string& key);
void DeleteAll();
// Asks for everything to be on disk at the end of this frame.
void Flush();
}  // namespace Preferences
