// What a match of the winter event asks of the line-up. A CONDITION that its phase's list lacks asks for nothing.
#pragma once
#include <string>
#include <vector>

struct EventNew;

struct EventNewMatchConfig {
    struct Condition {
        enum Kind { Formation, Tactic, Nation, League, Rating } kind;
        const char* text;
        std::vector<int> values{};  // any of them will do
        const char* nation = "";
    };
    static const std::vector<Condition> ListConditionChrismas, ListConditionNewYear;

    static const Condition* Find(const EventNew& node);
    static std::string GetTextCondition(const EventNew& node);      // a key of the language table
    static bool IsMetBy(const Condition& condition, int playerId);  // of a nation, a league or a rating
    static bool CheckCondition(const EventNew& node);               // by the saved deck, and by its eleven starters
};
