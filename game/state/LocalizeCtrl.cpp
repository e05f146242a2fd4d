/*
 * Selects the text language at start, once the texts have loaded, and animates the loading label.
 */
#include "state/LocalizeCtrl.h"

#include "scene/Frame.h"
#include "state/PlayerPreferConfig.h"

COMPONENT(Locale, Component, HANDLERS(SetLocale))
COMPONENT(TextLoading, Component, FIELDS(tmpLoading))

int Locale::Position(int id) {
    // Indexed by the stored language id: id 3 gives 5, id 7 gives 3, and id 11 gives -1.
    static constexpr int positions[] = {0, 1, 2, 5, 6, 7, 8, 3, 4, 9, 10};
    return id >= 0 && id < static_cast<int>(std::size(positions)) ? positions[id] : -1;
}

void Locale::OnStart() {
    current = PlayerPreferConfig::GetLanguageGame(true);
    SetLocale(current);
}

Routine Locale::SetLocale(int id) {
    while (!Texts::IsReady()) co_await Seconds{0.01};
    Texts::Select(Position(id));
}

void TextLoading::OnStart() { tmpLoading->SetText("Loading"); }
void TextLoading::OnUpdate() {
    _timeCount += static_cast<float>(Frame::Delta());
    if (_timeCount < 0.65f) return;
    // Subtracting keeps the surplus: at 0.70 s, 0.05 s counts towards the next step, so slow
    // frames don't stretch the rhythm.
    _timeCount -= 0.65f;
    const std::string& text = tmpLoading->GetText();
    tmpLoading->SetText(text == "Loading..." ? "Loading" : text + ".");
}
