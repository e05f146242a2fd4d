// Names for whoever can't think of any, in the player's language.
#pragma once
#include <array>
#include <string>
#include <string_view>

struct UserInformationStart {
    std::string username, clubName;
};

using NameLists = std::array<std::array<std::string_view, 15>, 8>;  // by language, from English on

// A language without a list gets the English one.
struct RandomUsernameStartGame {
    static const NameLists listAllUsername;
    static std::string RandomName(int currentLangeuage);
};
struct RandomClubName {
    static const NameLists listAllNameClub;
    static std::string RandomName(int currentLangeuage);
};

struct RandomInformationStartGame {
    static UserInformationStart RandomInformation();
    static std::string RandomShortName();
};
