/*
 * Reads and writes the tutorial record as raw text. Empty text, whether stored or passed in, is
 * replaced by a default record, so a read can write too.
 */
#include "state/TutorialPlayerPrefef.h"

std::string TutorialPlayerPrefef::GetTutorialString() {
    if (Preferences::GetText(SetTutorialDataKey.key).empty()) SetTutorialData({});
    return Preferences::GetText(SetTutorialDataKey.key);
}

void TutorialPlayerPrefef::SetTutorialString(const std::string& dataString) {
    if (dataString.empty()) return SetTutorialData({});
    Preferences::SetText(SetTutorialDataKey.key, dataString);
}
