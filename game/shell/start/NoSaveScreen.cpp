/*
 * Checks the state of saving in every frame and, once there is trouble, covers the game with a
 * screen that explains it and offers to quit.
 */
#include "shell/start/NoSaveScreen.h"

#include "scene/Frame.h"
#include "storage/SaveHealth.h"
#include "ui/Layout.h"

COMPONENT(NoSaveScreen, Component, FIELDS(title, advice) HANDLERS(Quit))

using Trouble = SaveHealth::Trouble;

static void StopTheGame() {
    if (SaveHealth::Current() == Trouble::None) return;
    // Built once, at the first trouble; later frames only hide what has become active since.
    static const Ref<Object> screen = Layout::Instantiate("shell/start/NoSaveScreen", &Object::Root());
    // Walks over a copy, so the children may change meanwhile.
    for (const auto& other : std::vector(Object::Root().Children()))
        if (screen != other.get() && other->IsActive()) other->SetActive(false);
}
static const bool watches = Frame::Add(Frame::Stage::Free, StopTheGame);

void NoSaveScreen::OnCreate() {
    // Any other trouble keeps the texts of the layout.
    if (SaveHealth::Current() == Trouble::InUse) {
        title->SetKey("The game is already open");
        advice->SetKey("Carry on in the other window, or close it first.");
    } else if (SaveHealth::Current() == Trouble::Damaged) {
        title->SetKey("Your save is damaged");
        advice->SetKey("Restart the game to recover everything that can still be read.");
    }
}

void NoSaveScreen::Quit() { App::Quit(); }
