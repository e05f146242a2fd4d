#include "shell/widgets/SpeedUpNotcePopup.h"

#include "base/Texts.h"
#include "base/Utf8.h"
#include "motion/Tween.h"

COMPONENT(SpeedUpNotcePopup, Component, FIELDS(tmpNotice, objBox, objNotice) HANDLERS(OnClickSpeedUpButton))

double SpeedUpNotcePopup::TimeToRead() const {
    constexpr double least = 1, begin = 0.6, letter = 0.05;  // seconds
    const std::string text = tmpNotice->GetText();
    // A Japanese or Korean letter takes as long as two others. In UTF-8 they begin with E3 to ED.
    const auto wide = std::ranges::count_if(text, [](char byte) { return byte >= '\xE3' && byte <= '\xED'; });
    return std::max(least, begin + letter * static_cast<double>(Utf16Length(text) + wide));
}

void SpeedUpNotcePopup::Open(const std::string& description) {
    StopRoutines();  // or it would leave with the one before
    object().SetActive(true);
    SetDefault();  // the one before may have been dismissed while it faded
    tmpNotice->SetText(Texts::Has(description) ? Texts::Find(description) : description);
}

void SpeedUpNotcePopup::OnClickSpeedUpButton(const std::string& description) {
    Open(description);
    Show();
}

void SpeedUpNotcePopup::OnClickShowScale(const std::string& description) {
    Open(description);
    Rise();
}

void SpeedUpNotcePopup::SetDefault() {
    objBox->SetOpacity(1);
    objNotice->SetOpacity(1);
}

Routine SpeedUpNotcePopup::Show() {
    co_await Seconds{TimeToRead()};
    SetDefault();  // a rising notice may have been fading
    object().SetActive(false);
}

Routine SpeedUpNotcePopup::Rise() {
    objBox->rect().SetLocalPosition({0, -200});
    objBox->rect().SetScale(0.8f);
    Tween::Move(objBox, {0, 100}, 1);
    Tween::Scale(objBox, 1, 0.8);
    co_await Seconds{TimeToRead() - 0.2};
    Tween::Fade(objBox, 0, 0.1);
    co_await Seconds{0.15};
    SetDefault();
    object().SetActive(false);
}
