// What a script knows of languages: it names texts in English, whatever the game speaks.
#pragma once
#include <string>

namespace Wording {
// Is this the English text, or what the language table makes of it? Also with its gaps filled: "Niveau 5" for "Level 5".
bool Means(const std::string& shown, const std::string& english);
// Does a text that code wrote show English which should have been translated?
bool IsUntranslated(const std::string& shown);
}  // namespace Wording
