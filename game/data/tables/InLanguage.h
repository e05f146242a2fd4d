// The text of a row that has a column for each language, by the language's stored number.
//
//     tmpMission->SetText(InLanguage(row, ProfilePreferences::GetLanguageGame()));
#pragma once
#include <array>
#include <string>

template <class Row>
const std::string& InLanguage(const Row& row, int language) {
    static constexpr std::array columns{&Row::ARABIC,  &Row::ENGLISH,    &Row::FRENCH, &Row::PORTUGUES, &Row::SPAINISH,
                                        &Row::TURKISH, &Row::VIETNAMESE, &Row::JAPAN,  &Row::KOREA};
    if constexpr (requires { row.CHINESE; }) {  // two that the settings don't offer
        if (language == 9) return row.CHINESE;
        if (language == 10) return row.BRAZIL;
    }
    return language >= 0 && language < std::ssize(columns) ? row.*columns[language] : row.ENGLISH;
}
