#include "match/live/ClockFace.h"

#include "ui/Text.h"

COMPONENT(ClockFace, Component, FIELDS(pbCell, pbSign))

void ClockFace::Show(std::string_view time) {
    while (cells.size() < time.size()) cells.push_back({pbCell.Instantiate(&object()), {}, {}});
    for (std::size_t i = 0; i < time.size(); i++) {
        Cell& cell = cells[i];
        Ref<Object>& sign = cell.signs[time[i]];
        if (!sign) {
            sign = pbSign.Instantiate(cell.object.Get());
            sign->Find<Text>()->SetText(std::string(1, time[i]));
        }
        if (cell.shown && cell.shown != sign) cell.shown->SetActive(false);
        cell.shown = sign;
        sign->SetActive(true);
    }
}
