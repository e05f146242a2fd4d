/*
 * Reads and writes the tutorial progress as stored text; both getters put a default record in
 * place of empty text first, so the read that follows finds one.
 */
#include "state/preferences/TutorialPlayerPrefef.h"

TutorialModelData TutorialPlayerPrefef::GetTutorialData() {
    GetTutorialString();
    return ReadTutorialData();
}

std::string TutorialPlayerPrefef::GetTutorialString() {
    if (Preferences::GetText(TutorialDataKey.key).empty()) SaveTutorialData({});
    return Preferences::GetText(TutorialDataKey.key);
}

void TutorialPlayerPrefef::SetTutorialString(const std::string& dataString) {
    if (dataString.empty()) return SaveTutorialData({});
    Preferences::SetText(TutorialDataKey.key, dataString);
}
