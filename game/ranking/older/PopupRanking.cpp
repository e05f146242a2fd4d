/*
 * Shows the stored ladder sorted by Elo, with the user's row apart from the list. PopupRanking
 * splits the user off the stored list, brings him up to date, and puts him back at the place his
 * Elo earns. RankingItem draws both kinds of row through one private method and keeps the entry,
 * so that a click can open its line-up. It can also hold a line-up of its own and put the best
 * substitutes on cards.
 */
#include "ranking/older/PopupRanking.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "gameplan/cards/PlayerFormationScript.h"
#include "ranking/older/PopupCtrlRanking.h"
#include "shell/frames/ClubRow.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "ui/lists/LongList.h"

COMPONENT(RankingItem, Component, HANDLERS(CickInfor))
COMPONENT(PopupRanking, Component, FIELDS(rows, myTeam))

int PopupRanking::LoadData(std::vector<Ranking> stored) {
    // The last one is the user as he was when the list was built.
    const bool isEmpty = stored.empty();
    Ranking own = isEmpty ? Ranking() : stored.back();
    if (!isEmpty) stored.pop_back();
    // Elo, name and club may have changed since the list was stored, so the current ones replace
    // them. The line-up and strength stay as stored.
    own.elo = CompetitionPreferences::GetEloRanking();
    own.namePlayer = ProfilePreferences::GetPlayerName();
    own.nameClub = ProfilePreferences::GetTeamName();
    own.idClub = ProfilePreferences::LoadTeamIDPrefers();
    own.idFlag = ProfilePreferences::GetNationFlag();
    // `stored` now holds the user too. With others at 1500, 1200 and 1200 and the user at 1200,
    // the position is 3 and his row shows place 4.
    const int position = PlaceOnLadder(stored, own);

    // From an empty list even the user just inserted is dropped, so he appears in his own row
    // alone. The position was found before the cut to 100 and can lie beyond it.
    stored.resize(isEmpty ? 0 : std::min<std::size_t>(stored.size(), NumberOfRank));
    rows->Show<RankingItem>(std::ssize(stored), [stored](RankingItem& row, int i) { row.SetData(i + 1, stored.at(i)); });
    myTeam->SetDataMyTeam(position + 1, own);
    return position;
}

Color RankingItem::ColorOfPlace(int place) {
    constexpr std::array<Color, 4> colors{{{255, 228, 118}, {201, 234, 255}, {230, 161, 131}, {227, 227, 227}}};
    // Places 1 to 3 use the first three colours; all others, 0 included, use the fourth.
    return colors[place >= 1 && place <= 3 ? place - 1 : 3];
}

void RankingItem::SetData(int place, const Ranking& entry) {
    Show(place, entry, place <= 3 ? "ladderRow" + std::to_string(place) : "ladderRow", ColorOfPlace(place));
}

void RankingItem::SetDataMyTeam(int place, const Ranking& entry) {
    // Place 0 makes Show put the unknown text in place of the Elo as well.
    Show(CompetitionPreferences::GetFistRankingElo() == 1 ? place : 0, entry, "ladderRowOwn", Color());
}

void RankingItem::Show(int place, const Ranking& entry, const std::string& look, Color color) {
    _inforTeam = entry;
    const std::string unknown = Texts::Find("N/A");
    Find<ClubRow>()->Show({.place = place,
                           .club = entry.idClub,
                           .name = entry.namePlayer,
                           .nation = std::to_string(entry.idFlag),
                           .figures = {entry.nameClub, place > 0 ? N0(entry.elo) : unknown},
                           .look = look,
                           .unplaced = unknown});
    std::vector<Ref<Text>> texts;
    object().FindAll(texts);
    // One colour for every text found in the row, whichever figure it shows.
    for (const auto& text : texts) text->SetColor(color);
}

void RankingItem::CickInfor() {
    // An entry without starters has no line-up to show, as with the user's row when the stored
    // list was empty.
    if (!_inforTeam.listMain.empty()) PopupCtrlRanking::Instance->ShowPopupInforRank(_inforTeam);
}

// `levels` and `ratings` run through all sixteen, while `subIds` starts again at 0: the player at
// 11 takes subIds[0], levels[11] and ratings[11]. Shorter lists throw. Players are added to those
// the row already has.
void RankingItem::ConvertListIntByPlayer(const std::vector<int>& mainIds, const std::vector<int>& subIds, const std::vector<int>& levels,
                                         const std::vector<int>& ratings) {
    constexpr std::size_t starters = 11, all = 16;
    for (std::size_t k = 0; k < all; k++) {
        const auto player = std::make_shared<PlayerFormation>();
        player->_id = k < starters ? mainIds.at(k) : subIds.at(k - starters);
        player->_attribute = ratings.at(k);
        player->level = levels.at(k);
        (k < starters ? listMain : listSubs).push_back(player);
    }
}

// Sorts a copy, so the caller's order stays. Equal ratings keep their order, and the list is cut
// to `most` but never lengthened.
static DeckPlayers BestRated(DeckPlayers players, std::size_t most) {
    std::ranges::stable_sort(players, std::greater(), [](const auto& player) { return player->_attribute; });
    players.resize(std::min(players.size(), most));
    return players;
}

void RankingItem::LoadSub(const CardSlots& slots) const {
    // Five substitutes and three slots show the best three. With more slots than substitutes, the
    // remaining cards are left as they were.
    for (std::size_t k = 0; const auto& player : BestRated(listSubs, slots.size())) slots[k++]->SetDataRanking(*player);
}

void RankingItem::LoadMySub(const CardSlots& slots) {
    const auto deck = DeckPrefers::GetDeckData(1);
    // Without a deck the cards stay untouched.
    if (!deck) return;
    for (std::size_t k = 0; const auto& player : BestRated(deck->ListSub, slots.size())) slots[k++]->SetData(player, player->_role);
}
