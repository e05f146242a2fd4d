#pragma once
#include "ui/Layout.h"

class Rehearsed;

// The match clock changes in every frame. So it is a row of cells that keep each sign they have shown, and no text is set twice.
class ClockFace : public Component {
public:
    void Show(std::string_view time);

private:
    void OnStart() override;
    Ref<Object> MakeSign(char sign, Object& cell) const;

    struct Cell {
        Ref<Object> object, shown;
        std::map<char, Ref<Object>> signs;
    };
    Template pbCell, pbSign;
    Ref<Rehearsed> digits;  // unseen: they keep the textures that the cells share
    std::vector<Cell> cells;
    REFLECTED
};
