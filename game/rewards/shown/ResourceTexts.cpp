/*
 * Keeps a table with one row for each explained resource and builds its texts on request. The rows
 * hold the texts before they are looked up; Of finds the row, passes its title, description and
 * sources through Texts::Find, and joins the sources into one list. A kind without a row, such as
 * PassExp, gives no result, and callers use that to tell whether there is anything to explain.
 */
#include "rewards/shown/ResourceTexts.h"

#include "base/Texts.h"

namespace {
using enum RewardKind;
using Sources = std::vector<const char*>;

// These lists must stand above the table: its rows copy them while it is built, and the globals of
// one file are initialised from top to bottom.
const Sources cashSource{"World Campaign", "Daily Match", "Chapter Mission", "Transfers", "Event"};
const Sources expUpgradeSource{"World Campaign", "Chapter Mission", "Star Pass", "Event"};
const Sources contactSource{"Gold Exchange", "Chapter Mission", "Daily Mission"};
const Sources silverSource{"Gold Exchange", "Daily Mission", "Login calendar"};
// The wording is what Texts::Find is asked for, so changing even one letter here changes the
// lookup.
constexpr const char* currency = "The basic currency that is used upgrade and contract player";
constexpr const char* ticket = "Resource is used to get player and rewards in Scout Resource used for limited-time scout banner.";

// Sources may be empty, as for AllExp and ManagerExp; the bubble then hides that part.
struct Row {
    RewardKind kind;
    const char *title, *description;
    Sources sources;
};
// The descriptions of training experience name the positions that it is for.
const Row rows[] = {
    {GK, "GK EXP", "GK", expUpgradeSource},
    {DF, "DF EXP", "LB, RB, CB", expUpgradeSource},
    {MF, "MF EXP", "DMF, LMF, RMF, CMF, AMF", expUpgradeSource},
    {FW, "FW EXP", "LWF, RWF, SS, CF", expUpgradeSource},
    {AllExp, "EXP", "All position", {}},
    {Coins, "Cash", currency, cashSource},
    {ManagerExp, "Exp", "The basic currency that is used to upgrade level Coach", {}},
    {Gems, "Gems", currency, {"Store", "Star Pass"}},
    {Standard, "The Standard Ticket Contact", ticket, contactSource},
    {Silver, "The Silver Ticket Contact", ticket, silverSource},
    {Gold, "The Gold Ticket Contact", ticket, {"Gold Exchange"}},
    {Platinum,
     "The Platimum Ticket Contact",
     "Resource is used to get players and rewards in Scout Resource used for limited-time scout banner.",
     {"Event"}},
    {RandomCoins, "The basic currency",
     "Random within a certain range\nResource to upgrade Player, Building, Tactical Level Up.\nCash can be used to get players in the "
     "Transfers.",
     cashSource},
    {RandomExp, "All Exp Random", "The Material that is used to upgrade Player. Random within a certain range.", expUpgradeSource},
    {ChapterExp, "Chapter Exp", "The basic currency that is used to increase Progress Level.", {"World Campaign"}},
    {WinterPoints,
     "Winter Point",
     "Materials can be obtained during the Event period, used to play Timeline Event.",
     {"Daily Challange", "Daily Quest", "Event Shop"}},
    {WinterExchange,
     "Winter Exchange",
     "Materials can be obtained during the event period, used to exchange rewards.",
     {"Timeline Challange", "Daily Challange", "Event Shop"}},
    {TacticBooks, "Tactic Book", "Resource is used to upgrade Manager's Attribute Style.", {"World Campaign"}},
    {StarPoints, "Star Point", "the material that is used to finish Daily Progress .", {"Daily Mission"}},
    {Bond, "Bond", "Resource is used to upgrade Chemistry Level.", {"World Campaign"}},
    {RankingTickets, "Ticket Ranking", "Resource that is used to play Ranking.", {"Ranking"}},
    {Energy, "Energy", "Resource that is used to play match!", {"Video Ads", "Online Reward", "Mission"}},
};
}  // namespace

// Serves as the start of each training description, and alone where the bubble has no texts for a
// kind.
std::string ResourceTexts::AboutTraining() { return Texts::Find("The Material that is used to upgrade player position:"); }

std::optional<ResourceTexts> ResourceTexts::Of(RewardKind kind) {
    // The first row with the kind is taken. Each kind has one row, so the order of the rows
    // doesn't matter.
    const auto row = std::ranges::find(rows, kind, &Row::kind);
    if (row == std::end(rows)) return {};
    ResourceTexts texts{Texts::Find(row->title), Texts::Find(row->description), {}};
    // Training rows hold only positions, so the sentence is put in front: for DF it ends in
    // "player position: LB, RB, CB". The comparison relies on the order of the enum, and a
    // described kind placed before FW would get the sentence too.
    if (kind <= FW || kind == AllExp) texts.description = AboutTraining() + " " + texts.description;
    // Each source takes a line of its own, and the break goes before every one but the first, so
    // no empty line is left at the end. Gems gives "- Store" and below it "- Star Pass".
    for (const char* source : row->sources) texts.sources += (texts.sources.empty() ? "- " : "\n- ") + Texts::Find(source);
    return texts;
}
