/*
 * Draws one category of strategy and passes taps on to ControlBoardManager, which owns the choice.
 * The manager first assigns the category, then calls ShowChosen whenever the deck's choices are
 * loaded. A tap on the button opens its options; a tap on an option goes to the manager's Choose,
 * which may lock the buttons for a while.
 */
#include "match/board/ControlBoardButton.h"

#include "gameplan/strategy/StrategyConfig.h"
#include "match/board/ControlBoardManager.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "ui/layout/Theme.h"

COMPONENT(ControlBoardButton, Component,
          FIELDS(button, iconImage, optionObject, lockOverlay, options, optionIcons, optionNames, timeRemainText)
              HANDLERS(Click, OnClickControlButton))

// By category and option.
constexpr const char* glyphs[5][2]{{"run", "fast"}, {"swap", "wind"}, {"merge", "wide"}, {"up", "shield"}, {"target", "sword"}};

void ControlBoardButton::SetStateForButtonOnStart(int category) {
    _index = category;
    for (std::size_t i = 0; i < options.size(); i++) {
        optionNames[i]->SetKey(StrategyConfig::axes.at(category).options[i]);
        // Category 1 with option 1 gives "glyph/wind". The table has two columns, so a button
        // can't have more than two options.
        optionIcons[i]->SetPicture(std::string("glyph/") + glyphs[category][i]);
    }
    SetStateOptionObject(false);
}

void ControlBoardButton::ShowChosen(int option) {
    chosen = option;
    // Copies the picture of the option, so SetStateForButtonOnStart must have run first.
    iconImage->SetPicture(OptionIcon(option));
    for (std::size_t i = 0; i < options.size(); i++) {
        const bool isChosen = static_cast<int>(i) == option;
        options[i]->SetLook(isChosen ? "option" : "optionOff");
        const Color color = Theme::ReadColor(isChosen ? "white" : "#7A99C2");
        optionNames[i]->SetColor(color);
        optionIcons[i]->SetColor(color);
    }
}

void ControlBoardButton::SetStateOptionObject(bool open) {
    button->SetLook(open ? "matchOpen" : "matchClosed");
    iconImage->SetColor(Theme::ReadColor(open ? "white" : "#383838"));
    optionObject->SetActive(open);
}

void ControlBoardButton::Click() {
    SoundMaster::SoundClick();
    if (!IsLocked()) ControlBoardManager::Instance->OnClickControlBoardButton(_index);
}

void ControlBoardButton::OnClickControlButton(int option) {
    SoundMaster::SoundClick(UiSound::Back);
    // Choosing the current option again would announce a change that isn't one and lock the board
    // for nothing.
    if (IsLocked() || option == chosen) return;
    // chosen isn't set here; it follows from the deck through ShowChosen.
    ControlBoardManager::Instance->Choose(_index, option);
    Tween::Scale(iconImage, 1, 0.3).From(0.4f).Ease(Ease::OutBack);
}

Routine ControlBoardButton::CountDownUnlockIE() {
    // The overlay is the lock itself, as IsLocked reads nothing else. It counts from 10 to 1, one
    // second each.
    lockOverlay->SetActive(true);
    for (int left = 10; left > 0; left--) {
        timeRemainText->SetText(left);
        co_await Seconds{1};
    }
    lockOverlay->SetActive(false);
}
