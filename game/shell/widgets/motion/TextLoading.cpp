/*
 * Adds a dot to the loading text every 0.65 seconds, up to three, then starts again with none.
 */
#include "shell/widgets/motion/TextLoading.h"

#include "scene/Frame.h"
#include "state/common/Locale.h"

COMPONENT(TextLoading, Component, FIELDS(tmpLoading))

void TextLoading::OnStart() { Show(); }

void TextLoading::OnUpdate() {
    constexpr double step = 0.65;
    _timeCount += Frame::Delta();
    if (_timeCount < step) return;
    // The rest is carried over, so the pace holds: 0.70 leaves 0.05.
    _timeCount -= step;
    dots = (dots + 1) % 4;
    Show();
}

void TextLoading::Show() { tmpLoading->SetText(LocalizeCtrl::GetLocalizedString("Loading") + std::string(dots, '.')); }
