// The ladder's list and its rows.
#pragma once
#include "base/Geometry.h"
#include "ranking/older/LadderRecords.h"
#include "scene/Component.h"

class LongList;
class PlayerFormationScript;

class RankingItem : public Component {
public:
    using CardSlots = std::vector<Ref<PlayerFormationScript>>;

    void SetData(int place, const Ranking& entry);
    void SetDataMyTeam(int place, const Ranking& entry);  // without place and Elo until he has played a whole day
    void CickInfor();
    static Color ColorOfPlace(int place);

    // A line-up of the row's own: eleven starters and five substitutes, with the levels and ratings of all sixteen.
    void ConvertListIntByPlayer(const std::vector<int>& mainIds, const std::vector<int>& subIds, const std::vector<int>& levels,
                                const std::vector<int>& ratings);
    // The best substitute first: the row's, or the user's.
    void LoadSub(const CardSlots& slots) const;
    static void LoadMySub(const CardSlots& slots);

    DeckPlayers listMain, listSubs;

private:
    void Show(int place, const Ranking& entry, const std::string& look, Color color);
    Ranking _inforTeam;
    REFLECTED
};

class PopupRanking : public Component {
public:
    static constexpr int NumberOfRank = 100;
    // Takes the list as it is stored, and gives the user's position in it by Elo, from 0.
    int LoadData(std::vector<Ranking> stored);

private:
    Ref<LongList> rows;
    Ref<RankingItem> myTeam;
    REFLECTED
};
