/*
 * Holds counts under text keys and compares them with the layouts to show what has been missed.
 * The keys are the link: the walk writes them with Opening and TapOn, and Report builds the same
 * ones from the layout files to look them up, so a change to a key's form must reach both sides.
 * Their prefixes also keep them out of the plain totals.
 */
#include "tests/random/Tally.h"

#include <fstream>
#include <iomanip>
#include <sstream>

#include "ui/Layout.h"
#include "ui/layout/LayoutFile.h"

namespace {

bool IsA(const LayoutNode& node, std::string_view kind) {
    return std::ranges::any_of(node.components, [wanted = Kind::Find(kind)](const Kind* own) { return own->Is(*wanted); });
}

// Buttons with the same key count as one kind: emplace keeps the first and drops the rest, so five
// equal rows in a file make one entry.
void CollectButtons(const LayoutNode& node, std::map<std::string, const LayoutNode*>& buttons) {
    if (IsA(node, "Button")) buttons.emplace(Tally::TapOn(node), &node);
    for (const auto& child : node.children) CollectButtons(*child, buttons);
}

// The first that exists wins: a "screen" attribute, the first handler's first call, the first
// bound field, the name. The result is part of the key, so another order would no longer match
// older tally files.
std::string Purpose(const LayoutNode& button) {
    for (const auto& attribute : button.attributes)
        if (attribute.field->name == std::string_view("screen")) return attribute.text;
    if (!button.handlers.empty() && !button.handlers[0].calls.empty()) return button.handlers[0].calls[0].operation;
    return button.bound.empty() ? button.name : button.bound[0].field->name;
}

}  // namespace

std::string Tally::TapOn(const LayoutNode& control) {
    return control.included ? TapOn(*control.included) : "at " + *control.file + " " + Purpose(control);
}

Tally::Tally(const std::filesystem::path& file) {
    std::ifstream lines(file);
    long count = 0;
    // ignore() drops the space, and the rest of the line is the key, spaces included. Repeated
    // keys add up: "3 taps" and "4 taps" from two runs give 7.
    for (std::string what; lines >> count && lines.ignore() && std::getline(lines, what);) counts[what] += count;
}

void Tally::AddTo(const std::filesystem::path& file) const {
    std::string lines;
    for (const auto& [what, count] : counts) lines += std::to_string(count) + " " + what + "\n";
    std::ofstream(file, std::ios::app) << lines;  // in one piece
}

long Tally::Of(const std::string& what) const {
    const auto found = counts.find(what);
    return found == counts.end() ? 0 : found->second;
}

std::string Tally::Report() const {
    std::ostringstream totals, screens, missed;
    for (const auto& [what, count] : counts)
        if (!what.starts_with("opened ") && !what.starts_with("on ") && !what.starts_with("at "))
            totals << std::setw(9) << count << " " << what << "\n";

    std::size_t screenCount = 0, reached = 0, buttonCount = 0, tapped = 0;
    for (const std::string& path : Layout::All()) {
        const LayoutFile& file = LayoutFile::Get(path);
        if (!file.root || path.find("/older/") != std::string::npos) continue;  // no button leads to those
        // Without a slash, npos + 1 wraps to 0 and the whole path is the name.
        if (const std::string name = path.substr(path.rfind('/') + 1); IsA(*file.root, "BaseScreen")) {
            screens << std::setw(9) << Of(Opening(name)) << std::setw(9) << Of(TapOn(name)) << " " << name << "\n";
            screenCount++;
            reached += Of(Opening(name)) > 0;
        }
        std::map<std::string, const LayoutNode*> buttons;
        CollectButtons(*file.root, buttons);
        for (const auto& inside : file.templates) CollectButtons(*inside, buttons);
        std::string never;
        for (const auto& [what, button] : buttons) Of(what) > 0 ? void(tapped++) : void(never += " " + Purpose(*button));
        buttonCount += buttons.size();
        if (!never.empty()) missed << "  " << path << ":" << never << "\n";
    }
    totals << "\nHe reached " << reached << " of " << screenCount << " screens:\n   opened     taps\n" << screens.str();
    totals << "\nHe tapped " << tapped << " of " << buttonCount << " kinds of button. Never:\n" << missed.str();
    return totals.str();
}
