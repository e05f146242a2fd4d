/*
 * Draws one level of a strip into a column that can be used again for another, so each call sets
 * every part afresh.
 */
#include "passes/shown/PassColumn.h"

#include "base/Texts.h"

COMPONENT(PassColumn, Component, FIELDS(cells, levelText, levelPlate, way, wayFill))

void PassColumn::Show(const PassStrip& strip, int shownIndex) {
    index = shownIndex;
    const int level = strip.firstLevel + index;
    const bool isReached = level <= strip.level;
    levelText->SetText(level == 0 ? Texts::Find("Bonus") : Texts::Format("Lv {0}", level));
    levelText->SetLook(isReached ? "passLevelTextReached" : "passLevelText");
    levelPlate->SetLook(isReached ? "passLevelReached" : "passLevel");
    levelPlate->rect().SetWidth(level == 0 ? 168 : 124);  // a word needs more room than a number
    way->SetActive(level < strip.lastLevel);
    // With the pass at level 5 and 30 of 120 experience, the way is full at level 4, a quarter
    // full at 5 and empty at 6.
    wayFill->SetFill(level == strip.level ? static_cast<float>(strip.exp) / static_cast<float>(strip.expOfLevel) : isReached ? 1 : 0);

    for (int track = 0; track < std::ssize(cells); track++) {
        Object& cell = cells[track]->object();
        cell.SetActive(track < std::ssize(strip.tracks));
        // Cells without a track are hidden and must be skipped, as the strip has no entry for
        // them.
        if (track >= std::ssize(strip.tracks)) continue;
        cell.name = strip.tracks[track].name + std::to_string(level);
        cells[track]->SetUi(strip.At(track, index));
    }
}
