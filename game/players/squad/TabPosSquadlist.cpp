#include "players/squad/TabPosSquadlist.h"

#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"
#include "training/TrainingLogic.h"

COMPONENT(TabPosSquadlist, Component, FIELDS(imageBtnTab) HANDLERS(CLickTab))

void TabPosSquadlist::CLickTab(int k) {
    SoundMaster::SoundClick(2);
    for (std::size_t i = 0; i < imageBtnTab.size(); i++) {
        const bool isChosen = static_cast<int>(i) == k;
        imageBtnTab[i]->SetLook(isChosen ? "tabChosen" : "tab");
        imageBtnTab[i]->Label()->SetLook(isChosen ? "tabChosenLabel" : "tabLabel");
    }
    CardList& list = *SquadListScreen::Instance->listCardType1;
    if (k == 0) return list.SetFilter({});
    // The tabs after the first are in the order of the position groups.
    list.SetFilter([group = k - 1](const PlayerCardSquadlistScript& card) {
        const int* const found = TrainingLogic::typeXp.find(card.Position());
        return found && *found == group;
    });
}
