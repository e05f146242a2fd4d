/*
 * Translates the position of the slider into one of seven pressing steps, then moves the line on
 * the live page and shows the step's name and look. The direction comes from haft, which
 * ControlBoardManager flips when the sides change ends.
 */
#include "match/board/ControlBoardSlider.h"

#include "base/Numbers.h"
#include "match/live/NewInMatchScreen.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ControlBoardSlider, Component, FIELDS(detailText, backgroundFill) HANDLERS(OnUpdateSlider))

struct PressingStep {
    const char *name, *look;
};
constexpr std::array<PressingStep, 7> steps{{{"Parking the Bus", "barDeep"},
                                             {"Defensive Level 2", "barSky"},
                                             {"Defensive Level 1", "barSky"},
                                             {"Balanced", "barLime"},
                                             {"Attacking level 1", "barSun"},
                                             {"Attacking level 2", "barSun"},
                                             {"All-in", "barRed"}}};
constexpr int lineWay = 820;

void ControlBoardSlider::OnUpdateSlider(float value) {
    // The value becomes an index from 0 to 6; anything beyond throws.
    const PressingStep& step = steps.at(value);
    // Spreads the seven steps over lineWay around the middle: 0 gives -410, 1 gives 137 - 410 =
    // -273, 3 gives 0 and 6 gives 410. With haft at -1 the signs turn round.
    NewInMatchScreen::Instance->ShowPressingLine(static_cast<float>(haft * (RoundHalfToEven(value * lineWay / 6) - lineWay / 2)));
    SoundMaster::SoundClick(UiSound::Back);
    backgroundFill->SetLook(step.look);
    detailText->SetKey(step.name);
    Tween::Scale(detailText, 1, 0.2).From(0.85f).Ease(Ease::OutBack);
}
