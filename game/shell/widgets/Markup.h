// For texts with markup="true".
#pragma once
#include <string>

// Both strings go in unchanged, so colorHexString brings its own #.
inline std::string GetStringInColor(const std::string& colorHexString, const std::string& valueString) {
    return "<color=" + colorHexString + ">" + valueString + "</color>";
}
