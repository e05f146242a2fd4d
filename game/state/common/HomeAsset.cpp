/*
 * Builds the picture lists that screens index by number. Each list holds only paths, and a picture
 * is loaded when at() is called, so the order of the entries is what ties a number to its image.
 * The lists are filled during static initialisation, so static initialisers in other files can't
 * rely on them.
 */
#include "state/common/HomeAsset.h"

#include "data/tables/FormationConfig.h"

// A picture's index is the place of its name in FormationConfig::names, so reordering the names
// reorders the pictures with them.
static PictureList Formations() {
    std::vector<std::string> paths;
    for (const std::string_view name : FormationConfig::names) paths.push_back("FORMATION/" + std::string(name));
    return PictureList(paths);
}

// The frames' files count from the highest rank.
static PictureList Ranks(const std::string& frame) {
    std::vector<std::string> paths;
    // Counting down turns the file numbers round: index 0 gets "-6" and index 6 gets "-0", seven
    // paths in all.
    for (int rank = 6; rank >= 0; rank--) paths.push_back("frames/" + frame + "-" + std::to_string(rank));
    return PictureList(paths);
}

// Thirteen entries, 0 to 12. LoadRoleImage passes its role number straight to at(), so an entry
// inserted in the middle would shift the pictures of all later roles.
const PictureList HomeAsset::roleSprites{"positions/GK",  "positions/LB",  "positions/CB",  "positions/RB",  "positions/DMF",
                                         "positions/CMF", "positions/LMF", "positions/AMF", "positions/RMF", "positions/LWF",
                                         "positions/RWF", "positions/SS",  "positions/CF"};
const PictureList HomeAsset::stateColorMasteryAttribute{"plates/mastery-gray", "plates/mastery-red", "plates/mastery-yellow",
                                                        "plates/mastery-green", "plates/mastery-blue"};
const PictureList HomeAsset::spTeamSpirit{"icons/spirit-0", "icons/spirit-1", "icons/spirit-2", "icons/spirit-3"};
const PictureList HomeAsset::spConditionPlayers{"conditions/A", "conditions/B", "conditions/C", "conditions/D"};
const PictureList HomeAsset::spCondition{"conditions/form-0", "conditions/form-1", "conditions/form-2", "conditions/form-3",
                                         "conditions/form-4"};
const PictureList HomeAsset::stars{"stars/empty", "stars/half", "stars/full"};
const PictureList HomeAsset::formationImages = Formations();
// Indices run from 0 to 24, with coin at 4 and gem at 7. A new kind belongs at the end, or the
// numbers after it change their meaning.
const PictureList HomeAsset::spReward{"icons/xp-keeper",       "icons/xp-defender",   "icons/xp-midfielder",
                                      "icons/xp-forward",      "icons/coin",          "icons/xp-manager",
                                      "icons/xp-all",          "icons/gem",           "icons/card",
                                      "icons/energy",          "icons/point",         "icons/contract-standard",
                                      "icons/contract-silver", "icons/contract-gold", "icons/contract-platinum",
                                      "icons/quest",           "icons/gift",          "icons/xp-random",
                                      "icons/pass-xp",         "icons/winter-point",  "icons/winter-exchange",
                                      "icons/tactic-book",     "icons/bond",          "icons/ticket",
                                      "icons/pass-xp-gold"};
const PictureList HomeAsset::spCardHome = Ranks("pitch-back");
const PictureList HomeAsset::spFgHome = Ranks("pitch-front");
// The same seven paths as spFgHome, held in a list of its own.
const PictureList HomeAsset::spFrameHome = Ranks("pitch-front");
