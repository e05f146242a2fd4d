// Records where 22 players and the ball stand in 25 steps of a situation, and writes it as JSON.
#pragma once
#include "storage/Record.h"
#include "ui/Image.h"
#include "ui/InputField.h"
#include "ui/Text.h"
#include "ui/Touch.h"

struct DotPosition {
    float x = 0, y = 0;
    RECORD(DotPosition, x, y)
};
// One dot's places, indexed by step.
struct PositionDotObject {
    std::vector<DotPosition> listPos;
    RECORD(PositionDotObject, listPos)
};
// Indexed by dot in the order of ltPlayers: DictPosition[22].listPos[0] is the last dot at the
// first step.
struct DictPositionParse {
    std::vector<PositionDotObject> DictPosition;
    RECORD(DictPositionParse, DictPosition)
};

// Follows the finger.
class Dot : public Image, public TouchHandler {
public:
    Dot() { touch = true; }
    bool TakesDrag() override { return true; }
    void OnDrag(const Touch& touch) override { rect().SetWorldPosition(touch.position); }
    REFLECTED
};

class ToolDots : public Component {
public:
    // Static, so that main can set it before the layout creates the component.
    static inline std::filesystem::path folder;
    void ResetSteps();
    void Save();
    // ShowStep clamps: Up at step 24 stays there, as does Down at 0.
    void Up() { ShowStep(_step + 1); }
    void Down() { ShowStep(_step - 1); }
    void ExportFile() { Export(folder / "Game1"); }
    void ExportFile2() { Export(folder); }

private:
    // Sizes the table, which Save indexes without a bounds check.
    void OnCreate() override { ResetSteps(); }
    void ShowStep(int step);
    void Export(const std::filesystem::path& to);

    // Needs at least 23 entries, as Save's at() throws on a shorter list.
    std::vector<Ref<Object>> ltPlayers;
    Ref<InputField> tmpName;
    Ref<Text> tmpStep;
    DictPositionParse positions;
    int _step = 0;
    REFLECTED
};
