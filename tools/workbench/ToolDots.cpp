/*
 * Keeps a table of places by dot and step, fills the current step from the dots on screen and
 * exports the whole table as JSON. Changing the step moves no dots and saves nothing, so Save must
 * come before Up or Down.
 */
#include "ToolDots.h"

#include "storage/Json.h"

COMPONENT(Dot, Image)
COMPONENT(ToolDots, Component, FIELDS(ltPlayers, tmpName, tmpStep) HANDLERS(ResetSteps, Save, Up, Down, ExportFile, ExportFile2))

static constexpr int dots = 23, steps = 25;

void ToolDots::ResetSteps() {
    positions.DictPosition.assign(dots, {std::vector<DotPosition>(steps)});
    ShowStep(0);
}

void ToolDots::ShowStep(int step) {
    _step = std::clamp(step, 0, steps - 1);
    tmpStep->SetText(_step);
}

void ToolDots::Save() {
    for (std::size_t dot = 0; dot < dots; dot++) {
        const Vec2 place = ltPlayers.at(dot)->rect.LocalPosition();
        positions.DictPosition[dot].listPos[_step] = {place.x, place.y};
    }
}

void ToolDots::Export(const std::filesystem::path& to) {
    // Only the last part of the typed name counts: "a/b" gives b.json.
    std::filesystem::create_directories(to);
    Json::Save(to / (std::filesystem::path(tmpName->GetText()).filename().string() + ".json"), positions);
}
