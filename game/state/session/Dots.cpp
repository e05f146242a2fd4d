/*
 * Keeps a list of rules, each with the steps of its way, and answers for a step by asking the
 * rules whose way contains it. Nothing is cached here: a rule runs anew at each question.
 */
#include "state/session/Dots.h"

#include "base/Guard.h"
#include "base/Split.h"
#include "storage/SaveChanges.h"

namespace {
struct Told {
    std::string name;
    std::vector<std::string> steps;
    Dots::Rule rule;
    Dots::End end;

    bool LeadsThrough(std::string_view step) const { return std::ranges::find(steps, step) != steps.end(); }
    bool Waits() const {
        bool waits = false;
        // The answer stays false unless the rule runs to its end.
        Guard(name, [&] { waits = rule(); });
        return waits;
    }
};
std::vector<Told>& All() {
    // Built on first use, so Add can be called from static initialisers in other files, whatever
    // their order.
    static std::vector<Told> all;
    return all;
}
int asked = 0;
}  // namespace

bool Dots::Add(const std::string& way, Rule rule, End end) {
    All().push_back({"dot of " + way, Split(way, '/'), std::move(rule), std::move(end)});
    return true;
}

bool Dots::IsLit(std::string_view step) {
    return std::ranges::any_of(All(), [&](const Told& told) { return told.LeadsThrough(step) && told.Waits(); });
}

std::optional<DateTime> Dots::LostBefore(DateTime time, std::string_view step) {
    std::optional<DateTime> first;
    for (const Told& told : All()) {
        const auto end = told.end && told.LeadsThrough(step) ? told.end() : std::nullopt;
        // The rule is asked last, only for an end earlier than the best so far.
        if (end && *end < first.value_or(time) && told.Waits()) first = end;
    }
    return first;
}

void Dots::AskAgain() { asked++; }
int Dots::Asked() { return asked + SaveChanges::count; }
