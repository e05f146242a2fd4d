/*
 * Runs frames one by one and sorts them by comparing the counters of pictures and of the window
 * before and after each, and the joined texts of all visible widgets.
 */
#include "tests/tour/Idling.h"

#include "media/Sheets.h"
#include "media/Window.h"
#include "ui/script/Seen.h"

static std::string ShownTexts() {
    std::string texts;
    Seen::EachBelow(Object::Root(), [&](const Object& object) {
        if (const Widget* const widget = Seen::WidgetOf(object)) texts += widget->ShownText();
    });
    return texts;
}

Idling Idling::Watch(int frames, const std::function<void()>& step) {
    Idling idling;
    std::string texts = ShownTexts();
    for (int frame = 0; frame < frames; ++frame) {
        const long painted = Sheets::FrameNumber(), shown = Window::Done().frames;
        step();
        // The texts aren't read here, so a change is credited to the next frame that is put
        // together.
        if (Sheets::FrameNumber() == painted) continue;
        const bool isShown = Window::Done().frames != shown;
        idling.drawn += isShown;
        // The exchange hands back the old texts and has stored the new ones by the time the two
        // are compared.
        if (std::exchange(texts, ShownTexts()) == texts) ++(isShown ? idling.withoutNewText : idling.askedInVain);
    }
    return idling;
}
