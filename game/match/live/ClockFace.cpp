/*
 * Shows the time as a row of cells, one for each character, and switches ready-made signs on and
 * off instead of setting text. Signs are made on first use and kept per cell, so after a while a
 * change costs only two calls of SetActive.
 */
#include "match/live/ClockFace.h"

#include "match/live/Rehearsed.h"
#include "ui/Text.h"

COMPONENT(ClockFace, Component, FIELDS(pbCell, pbSign, digits))

void ClockFace::OnStart() {
    // Makes all ten digits ahead of time, so none is drawn for the first time during play.
    for (char digit = '0'; digit <= '9'; digit++) MakeSign(digit, *pbCell.Instantiate(&digits->object()));
    digits->Rehearse();
}

Ref<Object> ClockFace::MakeSign(char sign, Object& cell) const {
    const Ref<Object> made = pbSign.Instantiate(&cell);
    made->Find<Text>()->SetText(std::string(1, sign));
    return made;
}

void ClockFace::Show(std::string_view time) {
    while (cells.size() < time.size()) cells.push_back({pbCell.Instantiate(&object()), {}, {}});
    for (std::size_t i = 0; i < time.size(); i++) {
        Cell& cell = cells[i];
        // The lookup adds an empty entry for a new sign, which the next line fills.
        Ref<Object>& sign = cell.signs[time[i]];
        if (!sign) sign = MakeSign(time[i], *cell.object);
        // A sign that stays the same isn't switched off in between.
        if (cell.shown && cell.shown != sign) cell.shown->SetActive(false);
        cell.shown = sign;
        sign->SetActive(true);
    }
}
