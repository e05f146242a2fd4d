/*
 * Writes one line of a statistics table, and builds the whole table of a match from such lines.
 * Fill adds a row per figure and lets Compare write it. Compare formats the numbers and passes
 * them on to SetSides for the texts and SetShares for the bars.
 */
#include "matchday/result/FigureRow.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "matchday/result/FadingRows.h"
#include "matchday/rules/MatchPoints.h"

COMPONENT(FigureRow, Component, FIELDS(tmpFigure, tmpValue) OPTIONAL(tmpAwayValue, homeShare, awayShare))

namespace {
using Side = MatchRecord::Side;
// Pairs each text key with the field it is read from, through a pointer to member, so one loop
// serves both sides. The order here is the order on screen; a new figure needs just a new line.
constexpr std::pair<const char*, int Side::*> Counts[]{{"Shots", &Side::shots},
                                                       {"Shots on target", &Side::shotsOnTarget},
                                                       {"Fouls", &Side::fouls},
                                                       {"Offsides", &Side::offsides},
                                                       {"Corner kicks", &Side::cornerKicks},
                                                       {"Free kicks", &Side::freeKicks},
                                                       {"Passes", &Side::passes},
                                                       {"Successful passes", &Side::successfulPasses},
                                                       {"Crosses", &Side::crosses},
                                                       {"Interceptions", &Side::interceptions},
                                                       {"Tackles", &Side::tackles},
                                                       {"Saves", &Side::saves}};
}  // namespace

void FigureRow::Fill(FadingRows& list, const MatchRecord& record) {
    list.Clear();
    // Possession stands outside the table because it is the one figure shown as a percentage.
    list.Add<FigureRow>()->Compare("Possession", record.home.possession, record.away.possession, true);
    for (const auto& [key, count] : Counts) list.Add<FigureRow>()->Compare(key, record.home.*count, record.away.*count);
}

// Enough for a row with one value. The away text and the bars are optional in the layout, but the
// methods below use them unchecked, so call those on rows that have them.
void FigureRow::Set(const std::string& key, const std::string& value) {
    tmpFigure->SetKey(key);
    tmpValue->SetText(value);
}

void FigureRow::Compare(const std::string& key, int home, int away, bool isPercent) {
    isPercent ? SetSides(key, Percent(home), Percent(away)) : SetSides(key, N0(home), N0(away));
    SetShares(home, away);
}

void FigureRow::SetSides(const std::string& key, const std::string& home, const std::string& away) {
    Set(key, home);
    tmpAwayValue->SetText(away);
}

void FigureRow::SetShares(int home, int away) {
    // At least 1, so that two zeros give empty bars and no division by zero. 6 against 2 fills
    // 0.75 and 0.25.
    const auto sum = static_cast<float>(std::max(home + away, 1));
    homeShare->SetFill(static_cast<float>(home) / sum);
    awayShare->SetFill(static_cast<float>(away) / sum);
}
