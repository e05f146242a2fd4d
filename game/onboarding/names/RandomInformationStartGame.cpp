/*
 * Draws names from the list of the stored language and a short name from a list that serves all
 * languages.
 */
#include "onboarding/names/RandomInformationStartGame.h"

#include "base/Random.h"
#include "state/preferences/ProfilePreferences.h"

static std::string Draw(const NameLists& lists, int language) {
    // Languages count from 1 and lists from 0: language 7 reads lists[6], while 0, 9 or a negative
    // number falls back to lists[0].
    const bool hasList = language >= 1 && language <= std::ssize(lists);
    return std::string(Random("names").Pick(lists[hasList ? language - 1 : 0]));
}

std::string RandomUsernameStartGame::RandomName(int currentLangeuage) { return Draw(listAllUsername, currentLangeuage); }
std::string RandomClubName::RandomName(int currentLangeuage) { return Draw(listAllNameClub, currentLangeuage); }

UserInformationStart RandomInformationStartGame::RandomInformation() {
    // Read once, so that both names come from the same language.
    const int language = ProfilePreferences::GetLanguageGame(false);
    return {RandomUsernameStartGame::RandomName(language), RandomClubName::RandomName(language)};
}

std::string RandomInformationStartGame::RandomShortName() {
    // Each has exactly three Latin letters, as NameRules::IsShortNameValid demands.
    static constexpr std::array _abbreviations{"ABC", "DEF", "GHI", "JKL", "MNO", "PQR", "STU", "VWX", "YZA", "BCD",
                                               "EFG", "HIJ", "KLM", "NOP", "QRS", "TUV", "WXY", "ZAB", "CDE", "FGH"};
    return Random("names").Pick(_abbreviations);
}
