/*
 * Turns a contract kind into display text: a title looked up through Texts, the advertised rates,
 * and the rating range of its best players. Titles start from the table in Of; the range is read
 * from the sorted banner pool instead.
 */
#include "scouting/screen/GachaTexts.h"

#include "base/Figures.h"
#include "base/Texts.h"
#include "scouting/data/GachaDataManager.h"

const GachaTexts& GachaTexts::Of(ContactTypeEnum kind) {
    static constexpr std::array<double, 4> gold{0, 0.852, 0.12, 0.028};
    // The enum's value is the index, so these rows must keep the enum's order; at() throws for a
    // value past the last row.
    static constexpr std::array<GachaTexts, 6> all{{{"Standard Contact", {0.6876, 0.268, 0.0394, 0.005}},
                                                    {"Silver Contact", {0, 0.9585, 0.03, 0.0072}},
                                                    {"Gold Contact", gold},
                                                    {"Banner Monthly Scout", gold},
                                                    {"Legend All-star Scout 1", gold},
                                                    {"Legend All-star Scout 2", gold}}};
    return all.at(static_cast<std::size_t>(kind));
}

std::string GachaTexts::Title(ContactTypeEnum kind, int typeToday) {
    static constexpr const char* listNameSilver[]{"Forward", "Guardians", "Midfielder", "Fullbacks", "Wingers"};
    // Silver on day 3 becomes "Banner Midfielder Scout"; a day outside 1 to 5 falls back to the
    // table's title.
    if (kind != ContactTypeEnum::Silver_Contact || typeToday < 1 || typeToday > 5) return Texts::Find(Of(kind).title);
    return Texts::Find(std::string("Banner ") + listNameSilver[typeToday - 1] + " Scout");
}

std::string GachaTexts::SuperStarRange(ContactTypeEnum kind) {
    const PlayerPool players = GachaDataManager::SortedBanner(kind);
    // Needs the pool sorted best first, so that the lower rating is printed before the higher.
    return players.empty() ? "83-85" : std::to_string(players.back().OVR) + "-" + std::to_string(players.front().OVR);
}

std::string GachaTexts::Percent(double rate) { return ShortPercent(rate * 100); }
