/*
 * Holds the balance numbers of chemistry: strength per level and tier, bond per level, and the
 * continent of each nation. Position is the only key in these tables, so a value inserted in the
 * middle shifts the meaning of what follows, and one left out at the end becomes 0 without an
 * error. constinit has them ready before any static initialiser runs, in whatever order the files
 * are set up.
 */
#include "strength/ChemistryConfig.h"

// The row is the level from 0 to 10 and the column the tier reached. A level adds 1 to each tier
// up to level 5 and 2 from there on: four starters give 29 at level 5 and 31 at level 6.
constinit const ChemistryConfig::Buffs ChemistryConfig::ClubBuff{{{12, 24, 46},
                                                                  {13, 25, 47},
                                                                  {14, 26, 48},
                                                                  {15, 27, 49},
                                                                  {16, 28, 50},
                                                                  {17, 29, 51},
                                                                  {19, 31, 53},
                                                                  {21, 33, 55},
                                                                  {23, 35, 57},
                                                                  {25, 37, 59},
                                                                  {27, 39, 61}}};
// Each level adds 2 to all three tiers. Five starters of a nation reach the second tier, so they
// give 28 at level 0 and 48 at level 10.
constinit const ChemistryConfig::Buffs ChemistryConfig::NationalBuff{{{14, 28, 50},
                                                                      {16, 30, 52},
                                                                      {18, 32, 54},
                                                                      {20, 34, 56},
                                                                      {22, 36, 58},
                                                                      {24, 38, 60},
                                                                      {26, 40, 62},
                                                                      {28, 42, 64},
                                                                      {30, 44, 66},
                                                                      {32, 46, 68},
                                                                      {34, 48, 70}}};
// Grows by 2 a level like the nations, from a higher start, but a league needs more starters:
// three for 16 at level 0, nine for 54.
constinit const ChemistryConfig::Buffs ChemistryConfig::LeagueBuff{{{16, 32, 54},
                                                                    {18, 34, 56},
                                                                    {20, 36, 58},
                                                                    {22, 38, 60},
                                                                    {24, 40, 62},
                                                                    {26, 42, 64},
                                                                    {28, 44, 66},
                                                                    {30, 46, 68},
                                                                    {32, 48, 70},
                                                                    {34, 50, 72},
                                                                    {36, 52, 74}}};
// Chosen by the legend id, while the number of starters needed stays that of ordinary clubs. Two
// starters give 20 at level 0, where another club gives 12.
constinit const ChemistryConfig::Buffs ChemistryConfig::ClubLegendBuff{{{20, 40, 60},
                                                                        {22, 42, 62},
                                                                        {24, 44, 64},
                                                                        {26, 46, 66},
                                                                        {28, 48, 68},
                                                                        {30, 50, 70},
                                                                        {32, 52, 72},
                                                                        {34, 54, 74},
                                                                        {36, 56, 76},
                                                                        {38, 58, 78},
                                                                        {40, 60, 80}}};
// Holds the same numbers as the table of the legend club but is read separately, so a change to
// one leaves the other as it is. Three starters are needed here for the first 20.
constinit const ChemistryConfig::Buffs ChemistryConfig::LeagueLegendBuff{{{20, 40, 60},
                                                                          {22, 42, 62},
                                                                          {24, 44, 64},
                                                                          {26, 46, 66},
                                                                          {28, 48, 68},
                                                                          {30, 50, 70},
                                                                          {32, 52, 72},
                                                                          {34, 54, 74},
                                                                          {36, 56, 76},
                                                                          {38, 58, 78},
                                                                          {40, 60, 80}}};

// The index is the level before the upgrade: going from 0 to 1 costs 30, from 9 to 10 costs 420,
// and the whole way 1860.
constinit const ChemistryConfig::Costs ChemistryConfig::ClubResourcesUpgrade{30, 60, 90, 120, 150, 180, 210, 270, 330, 420};
// The whole way from level 0 to 10 costs 3100 bond, against 1860 for an ordinary club.
constinit const ChemistryConfig::Costs ChemistryConfig::ClubLegendResourcesUpgrade{50, 100, 150, 200, 250, 300, 350, 450, 550, 700};
// One list serves all nations, as they have no legend among them.
constinit const ChemistryConfig::Costs ChemistryConfig::NationalResourcesUpgrade{50, 100, 150, 200, 250, 300, 350, 450, 550, 700};
// Read for the legend league too, although its buffs come from a table of their own.
constinit const ChemistryConfig::Costs ChemistryConfig::LeagueResourcesUpgrade{50, 100, 150, 200, 250, 300, 350, 450, 550, 700};

// The index is the nation's id, from 0 to 207, and ChemistryGroups takes the value as the
// drop-down group. Nation 9 holds 5, so it is listed in group 5 and in group 0, which takes all.
// Entry 0 only fills the place of the empty slot.
constinit const std::array<int, 208> ChemistryConfig::listContinent{
    0, 1, 2, 3, 2, 3, 4, 4, 1, 5, 2, 1, 4, 1, 1, 4, 2, 2, 4, 3, 1, 4, 2, 3, 4, 1, 2, 3, 3, 3, 3, 1, 3, 4, 3, 3, 4, 1, 4, 3, 3, 4,
    2, 4, 1, 2, 3, 2, 3, 4, 4, 4, 3, 4, 3, 3, 2, 3, 3, 5, 2, 2, 3, 3, 1, 2, 3, 2, 4, 4, 3, 3, 4, 4, 2, 4, 2, 2, 1, 1, 1, 1, 2, 1,
    2, 4, 1, 1, 1, 3, 5, 1, 1, 1, 2, 1, 3, 3, 3, 2, 2, 2, 3, 3, 1, 1, 3, 2, 5, 3, 3, 4, 5, 2, 2, 1, 2, 3, 3, 1, 3, 5, 1, 2, 5, 4,
    3, 3, 1, 2, 2, 1, 1, 5, 1, 4, 5, 4, 4, 1, 2, 2, 1, 2, 1, 3, 4, 4, 4, 5, 2, 3, 1, 3, 2, 3, 3, 1, 2, 2, 5, 3, 3, 1, 3, 2, 1, 3,
    4, 2, 2, 1, 1, 3, 1, 1, 3, 5, 4, 3, 1, 1, 5, 3, 2, 1, 2, 4, 4, 1, 5, 4, 1, 1, 3, 3, 2, 4, 2, 3, 2, 4, 2, 2, 4, 4, 5, 3};
