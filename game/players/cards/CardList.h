// A long list of player cards, which can be filtered. Card i shows entry i.
//
//     <ScrollView component="CardList" field="list" CardList.batch="15" CardList.near="0.1">
//         <Grid columns="5" gap="20 24" field="container"/>
//         <Template field="item"><Include src="players/cards/ListCard" click="..."/></Template>
//     </ScrollView>
//
//     list->fill = [this](PlayerCardSquadlistScript& card, int i) { card.SetCardInfoSquadlist(footballers[i], i, IsInLineUp(i)); };
//     list->Show(footballers.size());
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "ui/lists/LongList.h"

class CardList : public LongList {
public:
    using Filter = std::function<bool(const PlayerCardSquadlistScript&)>;
    std::function<void(PlayerCardSquadlistScript& card, int index)> fill;

    // The source has so many entries now. An empty list gets its first batch, unless it shall wait for it.
    void Show(int count, bool makesFirst = true);
    void SetFilter(Filter filter);  // for later batches too; none shows all

    std::vector<Ref<PlayerCardSquadlistScript>> Cards() const { return Items<PlayerCardSquadlistScript>(); }
    Ref<PlayerCardSquadlistScript> CardOf(int footballerId) const;

private:
    void ApplyFilter(const PlayerCardSquadlistScript& card, int index);

    Filter isShown;
    REFLECTED
};
