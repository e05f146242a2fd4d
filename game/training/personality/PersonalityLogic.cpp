/*
 * Reads and writes the personality picks that a role row keeps as text, a pair of digits for each
 * star: 10 is left, 01 is right. Digits brings the text to full length first, and the other
 * methods work on that form. Stars are picked in order: OpenStar finds the first one free, and
 * Write accepts no other.
 */
#include "training/personality/PersonalityLogic.h"

#include "data/players/TeamRoleRepository.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "storage/Storage.h"
#include "training/TrainedPlayer.h"

// Two digits for each star. A stored text may be shorter, or hold anything.
static std::string Digits(const FootballerTeamRole& row) {
    // Starts as all zeros, so missing places and characters other than 1 read as not picked.
    std::string digits(2 * PersonalityLogic::picks, '0');
    for (std::size_t i = 0; i < std::min(digits.size(), row.POINT.size()); i++)
        if (row.POINT[i] == '1') digits[i] = '1';
    return digits;
}

// Stars count from 1: star 3 has its pair at index 4.
static std::size_t PairOf(int star) { return static_cast<std::size_t>(2 * (star - 1)); }

PersonalityLogic::Side PersonalityLogic::Picked(const FootballerTeamRole& row, int star) {
    const std::string pair = Digits(row).substr(PairOf(star), 2);
    // A pair of 11 is neither side, so it counts as not picked.
    return pair == "10" ? Side::Left : pair == "01" ? Side::Right : Side::None;
}

int PersonalityLogic::PickCount(const FootballerTeamRole& row) { return static_cast<int>(std::ranges::count(Digits(row), '1')); }

int PersonalityLogic::OpenStar(const FootballerTeamRole& row) {
    // Looks no further than the stars he has; 0 means that there is nothing to pick now.
    for (int star = 1; star <= std::min(row.TYPE, picks); star++)
        if (Picked(row, star) == Side::None) return star;
    return 0;
}

FootballerTeamRole PersonalityLogic::With(FootballerTeamRole row, Pick pick) {
    row.POINT = Digits(row).replace(PairOf(pick.star), 2, pick.side == Side::Left ? "10" : "01");
    // The old team role belonged to the former picks, so it is dropped even if no new one is
    // found.
    row.TEAMROLEID = 0;
    if (pick.star < 2) return row;
    // The pairs of this star and the one before it: for star 3, four digits from index 2.
    const std::string lastTwo = row.POINT.substr(PairOf(pick.star - 1), 4);
    if (const auto role = TeamRoleRepository::GetListTeamRolesByTypeAndPersonality(pick.star, lastTwo)) row.TEAMROLEID = role->ID;
    return row;
}

std::array<int, 3> PersonalityLogic::Effects(const TeamRole& role) {
    std::array effects{10, 1, 2};  // for each level
    for (std::size_t i = 0; i < effects.size(); i++) {
        const char digit = i < role.EFFECT.size() ? role.EFFECT[i] : '0';
        // The digits 0 to 2 multiply as they are and anything else counts as 3, so 213 gives 20, 1
        // and 6. A missing digit gives 0.
        effects[i] *= digit >= '0' && digit <= '2' ? digit - '0' : 3;
    }
    return effects;
}

bool PersonalityLogic::Write(int footballerId, Pick pick) {
    const FootballerTeamRole row = TrainedPlayer::Role(footballerId);
    // The test for star 0 is needed because OpenStar gives 0 when nothing is open, and the two
    // would match.
    if (pick.side == Side::None || pick.star == 0 || pick.star != OpenStar(row)) return false;
    // The pick and the mission progress are written in one transaction, so that they are kept
    // together.
    Transaction transaction;
    FootballerTeamRoleRepository::UpdateFootballerTeamRole(With(row, pick));
    StarPassMissionClaimLogic::UpdateUpgradeTeamRoleMission();
    transaction.Commit();
    return true;
}
