/*
 * Puts the manager's and club's names into translated sentences. A name passes through AsTyped
 * first and Coloured second. The other way round, the colour tag's own "<" would be broken up and
 * shown as text.
 */
#include "onboarding/contract/Press.h"

#include "base/Texts.h"
#include "state/preferences/ProfilePreferences.h"

namespace Press {

// An unseen joiner keeps "<" from opening a tag, and the two marks keep an Arabic name from turning an English sentence round.
static std::string AsTyped(const std::string& name) {
    // Opens an isolate that takes its direction from the name itself. The mark added at the end
    // closes it.
    std::string shown = "\u2068";
    // Going byte by byte is fine in UTF-8, where "<" never occurs inside a longer character.
    for (const char c : name) shown += c == '<' ? "<\u2060" : std::string(1, c);
    return shown + "\u2069";
}

static std::string Manager() { return AsTyped(ProfilePreferences::GetPlayerName()); }
static std::string Club() { return AsTyped(ProfilePreferences::GetTeamName()); }
static std::string Coloured(const std::string& name) { return "<color=#3c5fa6>" + name + "</color>"; }

std::string Appointment() {
    return Texts::Format("{0} have confirmed the appointment of {1} as the club's new manager, revealing his first stint to Thursday.",
                         Coloured(Club()), Coloured(Manager()));
}

std::string Deal() {
    return Texts::Format("{0} has signed a three years deal and will be presented in a press conference on today!", Coloured(Manager()));
}

std::string NewsHeadline() { return Texts::Format("Mr. {0} officially unveiled as new {1} manager", Manager(), Club()); }
// Just the sentence is in capitals, while the names keep the letters they were typed with.
std::string PaperHeadline() { return Texts::Format("{0} OFFICIALLY UNVEILED AS NEW {1} MANAGER", Coloured(Manager()), Coloured(Club())); }

}  // namespace Press
