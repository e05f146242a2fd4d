/*
 * Turns a position tab into a filter for the squad list. Tab 0 passes an empty filter, which shows
 * all; tab k keeps group k - 1, so tab 1 is group 0.
 */
#include "players/squad/TabPosSquadlist.h"

#include "data/tables/TrainingLogic.h"
#include "players/squad/SquadListScreen.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(TabPosSquadlist, Component, HANDLERS(CLickTab))

void TabPosSquadlist::CLickTab(int k) {
    SoundMaster::SoundClick(UiSound::Tab);
    Find<TabStrip>()->Select(k);
    // The tabs after the first are in the order of the position groups.
    const auto isOfGroup = [group = k - 1](const PlayerCardSquadlistScript& card) {
        // A position missing from the table belongs to no group and shows up under the first tab
        // alone.
        const int* const found = TrainingLogic::typeXp.find(card.Position());
        return found && *found == group;
    };
    SquadListScreen::Instance->ShowOnly(k == 0 ? CardList::Filter() : isOfGroup);
}
