// Tools for those who make the game's data:
//     workbench faces SAVE NATIONS    gives the players of a save their portraits
//     workbench dots FOLDER           records the players' places in a situation; the key P takes a picture
//     workbench formation FILE FOLDER writes a formation from the cards that a layout like formation.xml places
#include <iostream>

#include "FormationToolManager.h"
#include "RandomFace.h"
#include "ToolDots.h"
#include "app/Input.h"
#include "base/process/Threads.h"
#include "data/store/DatabaseManager.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "storage/Storage.h"
#include "ui/Layout.h"

int main(int count, char** arguments) try {
    const Threads::Scope threads;
    const std::vector<std::string> words(arguments + 1, arguments + count);
    if (words.size() == 3 && words[0] == "faces") {
        Storage::SetFolder(words[1]);
        Object::Create("data", &Object::Root())->Add<DatabaseManager>();
        RandomFace::Assign(words[2]);
        Storage::Close();
        return 0;
    }
    if (words.size() == 3 && words[0] == "formation") {
        const auto tool = FindOn<FormationToolManager>(*Layout::Instantiate(words[1], &Object::Root()));
        std::cout << tool->Write(words[2]).string() << "\n";
        return 0;
    }
    if (words.size() != 2 || words[0] != "dots")
        throw std::runtime_error("usage: workbench faces SAVE NATIONS | dots FOLDER | formation FILE FOLDER");
    ToolDots::folder = words[1];
    Window::Open({});
    Layout::Instantiate(WORKBENCH "/dots.xml", &Object::Root());
    while (!App::IsQuitting()) {
        Input::Take();
        Frame::Step(1 / 60.0);
    }
    return 0;
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
