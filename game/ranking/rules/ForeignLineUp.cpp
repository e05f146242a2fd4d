/*
 * Turns the text of another user's line-up into a deck whose numbers have been checked, or into
 * nothing. Read goes through fixed steps: parse, swap the ids of duplicated cards, check, tidy the
 * names. The swap has to come before the check, which looks each player up in the catalogue by his
 * id. RoomTable uses the same tidying for its own rows.
 */
#include "ranking/rules/ForeignLineUp.h"

#include "base/Utf8.h"
#include "data/lineup/ERole.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/FootballerRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "data/tables/FormationConfig.h"
#include "storage/JsonFromOutside.h"

namespace {
constexpr int foreignFigureLimit = 999;  // far above any rating, level or spirit, and far below what overflows a sum

bool LiesWithin(int value, int least, int most) { return value >= least && value <= most; }

// The null test stands first, as the others read through the pointer. roleInPitch may be -1, _role
// may not.
bool CanTakeThePitch(const std::shared_ptr<PlayerFormation>& player) {
    return player && LiesWithin(player->_role, ERole::GK, ERole::CF) && LiesWithin(player->roleInPitch, -1, ERole::CF) &&
           LiesWithin(player->condition, 0, 4) && LiesWithin(player->type, 1, 7) && LiesWithin(player->_attribute, 1, foreignFigureLimit) &&
           LiesWithin(player->level, 0, foreignFigureLimit) && PlayerRepository::GetPlayerWithID(player->_id);
}
}  // namespace

void ForeignLineUp::CheckDataRankingAgain(DeckDataRanking& deck) {
    // The lists hold shared pointers, so the players themselves change although the lists are
    // const here. Null entries are passed over and left for IsPlayable to refuse.
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list)
            if (player && player->_id > FootballerRepository::LastCatalogueId) player->_id = player->idOrigin;
}

bool ForeignLineUp::IsPlayable(const DeckDataRanking& deck) {
    constexpr std::size_t eleven = 11, longestBench = 12;
    return IsFormation(deck.formation) && deck.ListMain.size() == eleven && deck.ListSub.size() <= longestBench &&
           LiesWithin(deck.spirit, 0, foreignFigureLimit) && LiesWithin(deck.collectiveStrength, 0, 100 * foreignFigureLimit) &&
           std::ranges::all_of(deck.ListMain, CanTakeThePitch) && std::ranges::all_of(deck.ListSub, CanTakeThePitch);
}

std::optional<DeckDataRanking> ForeignLineUp::Read(const std::string& text) {
    auto deck = Json::TryRead<DeckDataRanking>(text);
    if (deck) CheckDataRankingAgain(*deck);
    if (!deck || !IsPlayable(*deck)) return std::nullopt;
    for (std::string* name : {&deck->nameUser, &deck->national}) *name = Name(*name);
    // No null test is needed: IsPlayable has refused a deck with an empty entry by now.
    for (const DeckPlayers* list : {&deck->ListMain, &deck->ListSub})
        for (const auto& player : *list)
            for (std::string* name : {&player->_name, &player->_displayName, &player->_position}) *name = Name(*name);
    return deck;
}

// The size becomes an int before 1 is taken off, so an empty table would give the range 0 to -1,
// which nothing fits.
bool ForeignLineUp::IsFormation(int formation) { return LiesWithin(formation, 0, static_cast<int>(FormationConfig::names.size()) - 1); }

std::shared_ptr<PlayerFormation> ForeignLineUp::Player(int catalogueId) {
    const auto row = PlayerRepository::GetPlayerWithID(catalogueId);
    if (!row) return nullptr;
    auto player = PlayerFormationAdapter::ConvertToPlayerFormation(*row, true);
    const auto role = TeamRoleRepository::GetTeamRoleInDbByIndex(row->TEAMROLEID);
    player->roleID = row->TEAMROLEID;
    // Without a role row the star rank is 1, the least that CanTakeThePitch accepts.
    player->type = role ? role->TYPE : 1;
    return player;
}

std::string ForeignLineUp::Name(std::string text) {
    constexpr std::size_t longest = 30;
    // Tabs and line breaks go. The cast matters where char is signed: the bytes of accented
    // letters would be negative there and be erased too.
    std::erase_if(text, [](char sign) { return static_cast<unsigned char>(sign) < ' '; });
    return CutToUtf16(text, longest);
}
