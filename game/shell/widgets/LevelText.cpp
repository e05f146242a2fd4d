#include "shell/widgets/LevelText.h"

#include "base/Texts.h"
#include "ui/Text.h"

COMPONENT(LevelText, Component, FIELDS(level))

void LevelText::OnCreate() {
    Show();
    Texts::onChange.Add(*this, [this] { Show(); });
}

void LevelText::Show() { Find<Text>()->SetText(Texts::Format("Level {0}", level)); }
