/*
 * Turns a notice number into a text key, gives it to the texts in tmpNotice and restarts the
 * popup. Negative numbers, from -1 for Start to -4 for FullTime, come with the match cues,
 * positive ones from a clip's TypeNotice.
 */
#include "match/live/NoticePopup.h"

#include "base/ConstantMap.h"

COMPONENT(NoticePopup, Component, FIELDS(tmpNotice) HANDLERS(Close))

constexpr ConstantMap<int, const char*, 10> notices{{{{NoticePopup::Start, "Start"},
                                                      {NoticePopup::HalfTime, "Halftime"},
                                                      {NoticePopup::SecondHalf, "2nd Start"},
                                                      {NoticePopup::FullTime, "Full time"},
                                                      {NoticePopup::Foul, "Foul committed"},
                                                      {2, "Side-line"},
                                                      {NoticePopup::CornerKick, "Corner-kick"},
                                                      {NoticePopup::Offside, "Off-side"},
                                                      {5, "End-line"},
                                                      {6, "GK saves the ball"}}}};

void NoticePopup::SetData(int idx) {
    if (const auto* key = notices.find(idx))
        for (const auto& text : tmpNotice) text->SetKey(*key);
    ShowPopup();
}

// Also called directly by the goal card, which keeps whatever words its own popup already holds.
void NoticePopup::ShowPopup() {
    Close();  // every showing begins its clip anew
    object().SetActive(true);
}
