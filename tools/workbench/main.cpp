// Tools for those who make the game's data:
//     workbench faces SAVE NATIONS    gives the players of a save their portraits
//     workbench dots FOLDER           records the players' places in a situation
#include <iostream>

#include "RandomFace.h"
#include "ToolDots.h"
#include "app/Input.h"
#include "base/Threads.h"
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
    if (words.size() != 2 || words[0] != "dots") throw std::runtime_error("usage: workbench faces SAVE NATIONS | workbench dots FOLDER");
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
