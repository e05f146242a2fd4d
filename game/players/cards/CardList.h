// A long list of player cards, made in batches: the next one when the view comes near its end. Card i shows entry i.
//
//     <ScrollView component="CardList" field="list" CardList.batch="15" CardList.near="0.1">
//         <Grid columns="5" gap="20 24" field="container"/>
//         <Template field="card"><Include src="players/cards/ListCard" click="..."/></Template>
//     </ScrollView>
//
//     list->fill = [this](PlayerCardSquadlistScript& card, int i) { card.SetCardInfoSquadlist(footballers[i], i, IsInLineUp(i)); };
//     list->Show(footballers.size());
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "ui/Layout.h"
#include "ui/ScrollView.h"

class CardList : public Component {
public:
    using Filter = std::function<bool(const PlayerCardSquadlistScript&)>;
    std::function<void(PlayerCardSquadlistScript& card, int index)> fill;

    // The source has so many entries now: the cards that are there are filled again, those beyond its end go. An empty list gets its
    // first batch, unless it shall wait for it.
    void Show(int count, bool makesFirst = true);
    void AddBatch();
    void Clear();
    void ScrollToTop();
    void SetFilter(Filter filter);  // for later batches too; none shows all

    const std::vector<Ref<PlayerCardSquadlistScript>>& Cards() const { return cards; }
    Ref<PlayerCardSquadlistScript> CardOf(int footballerId) const;

private:
    void OnUpdate() override;
    void Fill(int index);
    Object& ItemOf(const PlayerCardSquadlistScript& card) const;

    Ref<Object> container;
    Template card;
    int batch = 20;
    float near = 0.2f;  // the position from which on the next batch is made
    std::vector<Ref<PlayerCardSquadlistScript>> cards;
    int count = 0;
    long lastBatch = -1;
    Filter isShown;
    REFLECTED
};
