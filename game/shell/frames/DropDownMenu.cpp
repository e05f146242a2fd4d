/*
 * Runs a drop-down whose option buttons come from the layout or from SetOptions. Each button's
 * listener carries its index, which also identifies the choice in Select and onChange. Opening
 * moves the cover to the root object and places the sheet beside the button; closing brings the
 * cover back.
 */
#include "shell/frames/DropDownMenu.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/SpeedUpNotcePopup.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "ui/Button.h"
#include "ui/Text.h"

COMPONENT(DropDownMenu, Component,
          FIELDS(menuChoice, menuCover, menuSheet, menuOptions, menuOption) OPTIONAL(onChange, chosen) HANDLERS(OpenMenu, CloseMenu))

void DropDownMenu::OnCreate() {
    // SetOptions also sets the flag, so if it ran before this, its buttons don't get a second
    // listener and its choice isn't overwritten.
    if (std::exchange(listens, true)) return;
    for (int option = 0; option < menuOptions->ChildCount(); option++) Listen(option);
    Select(chosen);
}

void DropDownMenu::Listen(int option) {
    FindOn<Button>(*menuOptions->Child(option))->onClick.Add(*this, [this, option] {
        // Selects and closes before raising the event, so listeners find the new value in Chosen()
        // and the menu already shut.
        Select(option);
        CloseMenu();
        onChange.Raise(option);
    });
}

void DropDownMenu::SetOptions(const std::vector<std::string>& keys) {
    listens = true;
    menuOptions->DestroyChildren();
    for (const std::string& key : keys) {
        menuOption.Make<Button>(menuOptions.Get())->Label()->SetKey(key);
        // The new button is the last child, which makes its index ChildCount() - 1; this needs the
        // old children to be gone from the count already.
        Listen(menuOptions->ChildCount() - 1);
    }
    Select(0);
}

void DropDownMenu::Select(int option) {
    chosen = option;
    for (int i = 0; i < menuOptions->ChildCount(); i++) {
        const auto button = FindOn<Button>(*menuOptions->Child(i));
        button->SetLook(i == option ? "tabChosen" : "tab");
        if (i != option) continue;
        // A label with a key hands on the key, not its present words; one without a key can only
        // give its text.
        if (const auto label = button->Label(); label->Key().empty())
            menuChoice->SetText(label->GetText());
        else
            menuChoice->SetKey(label->Key());
    }
}

// The open menu lies above everything, and would cover a part of their words.
template <class Notice>
static void DismissNotices() {
    std::vector<Ref<Notice>> notices;
    Object::Root().FindAll(notices);
    for (const auto& notice : notices) notice->object().SetActive(false);
}

void DropDownMenu::OpenMenu() {
    constexpr float row = 88, padding = 8, gap = 20, narrowest = 320, mostRows = 6.5f;
    SoundMaster::SoundClick();
    DismissNotices<PopupAnimCS>();
    DismissNotices<SpeedUpNotcePopup>();
    menuCover->SetParent(&Object::Root(), false);
    menuCover->SetActive(true);

    const Vec2 own = rect().Size(), middle = rect().WorldPosition(), half = Object::Root().rect.Size() * 0.5f;
    // Three options make the sheet 3 * 88 + 16 = 280 high. Ten are cut to 6.5 rows, 588 high,
    // which leaves half a row in view.
    const Vec2 size{std::max(own.x, narrowest), row * std::min(static_cast<float>(menuOptions->ChildCount()), mostRows) + 2 * padding};
    const float away = own.y / 2 + gap + size.y / 2, sideways = half.x - gap - size.x / 2, upright = half.y - gap - size.y / 2;
    // Goes below the button if the sheet fits there, otherwise above. With a button 80 high, a
    // sheet of 280 and a root of 1080, away is 200 and upright 380: a button at 0 opens down to
    // -200, one at -300 would need -500 and opens up to -100.
    const float y = middle.y - away >= -upright ? middle.y - away : std::min(middle.y + away, upright);
    menuSheet->rect.SetSize(size);
    menuSheet->rect.SetPosition({std::clamp(middle.x, -sideways, sideways), y});
    Tween::Scale(menuSheet, 1, 0.16).From(0.92f).Ease(Ease::OutCubic);
}

void DropDownMenu::CloseMenu() {
    // OnDisable calls this too, so a menu that is already closed must pass without being moved.
    if (!menuCover->IsActive()) return;
    menuCover->SetActive(false);
    menuCover->SetParent(&object(), false);
}
