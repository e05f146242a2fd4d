/*
 * Finds screen names that lead nowhere by comparing the names in layout files and in source text
 * with the keys of ScreenManager::layouts. One check walks the node tree of the layouts, the other
 * scans source files as plain text. Both end with a minimum count, so that a search which finds
 * nothing can't pass.
 */
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "shell/screens/ScreenManager.h"
#include "storage/File.h"
#include "ui/Layout.h"
#include "ui/layout/LayoutFile.h"

static int CheckButtons(const LayoutNode& node, const std::map<std::string, std::string>& screens) {
    int buttons = 0;
    if (!node.components.empty() && node.components[0]->name == "ScreenButton")
        for (const auto& attribute : node.attributes) {
            if (attribute.field->name != std::string_view("screen")) continue;
            buttons++;
            if (!screens.contains(attribute.text)) FAIL_CHECK(node.Where() << "there is no screen " << attribute.text);
        }
    for (const auto& child : node.children) buttons += CheckButtons(*child, screens);
    return buttons;
}

TEST_CASE("Each button of a layout that opens a screen names one that there is") {
    const auto screens = ScreenManager::layouts();
    int buttons = 0;
    for (const std::string& path : Layout::All()) buttons += CheckButtons(*LayoutFile::Get(path).root, screens);
    CHECK(buttons > 30);
}

TEST_CASE("Each screen that the code asks for by its name is there") {
    constexpr std::string_view ending = "Screen\"";
    const auto screens = ScreenManager::layouts();
    int names = 0;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(canonical(Assets::Folder()).parent_path() / "game")) {
        const std::string file = entry.path();
        if (!entry.is_regular_file() || file.find("/older/") != file.npos) continue;
        const std::string text = File::Read(file);
        for (std::size_t at = 0; (at = text.find(ending, at)) != text.npos; at += ending.size()) {
            // Walks back over letters and digits to the start of the name. The ending found
            // includes the closing quote, which the - 1 below leaves out, so "MailBoxScreen" in
            // quotes gives MailBoxScreen.
            std::size_t begin = at;
            while (std::isalnum(static_cast<unsigned char>(text[begin - 1]))) begin--;
            const std::string name = text.substr(begin, at + ending.size() - 1 - begin);
            names++;
            // BaseScreen is the class the screens derive from and has no layout, so it is let
            // through.
            if (!screens.contains(name) && name != "BaseScreen") FAIL_CHECK(file << ": there is no screen " << name);
        }
    }
    CHECK(names > 50);
}
