/*
 * Shows the player being trained and hands him to the panel of the chosen tab. Opening a tab goes
 * through Open, which switches the panels and then calls ReLoadData. His row is read again on each
 * reload or refresh, so between them only the ID in _footballer matters.
 */
#include "training/LeftPanelTraining.h"

#include "data/players/InformationRepository.h"
#include "players/cards/PortraitFrame.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "training/RankStars.h"
#include "training/TrainedPlayer.h"
#include "training/ability/MidPanelTraining.h"
#include "training/personality/PersonalityPanelTraining.h"
#include "training/rankup/RankUpPanelTraining.h"
#include "training/tactics/TacticalPanelTraining.h"

COMPONENT(LeftPanelTraining, Component,
          FIELDS(txtNamePlayer, txtOvrPlayer, txtROlePlayer, imgNation, imgFacePlayer, imgBack, imgFront, stars, tabs, objRightPanel,
                 midLevelPanel, rankUpPanelTraining, personalityPanelTraining, tacticalPanelTraining) HANDLERS(CLickButton))

enum Tab { AbilityTab, RankUpTab, PersonalityTab, TacticsTab };

void LeftPanelTraining::SetDataFirst(const Footballer& footballer) {
    _footballer = footballer;
    Open(AbilityTab);
}

void LeftPanelTraining::CLickButton(int tab) {
    SoundMaster::SoundClick(UiSound::Tab);
    Open(tab);
}

// Hiding a panel, also the one that opens again, ends what it was playing.
void LeftPanelTraining::Open(int tab) {
    // Selected first, because ReLoadData asks the tabs which panel to fill.
    tabs->Select(tab);
    for (const auto& panel : objRightPanel->Children()) panel->SetActive(false);
    // The tab number is also the child's index, so enum Tab, the strip and these children must
    // keep one order.
    objRightPanel->Child(tab)->SetActive(true);
    ReLoadData();
}

void LeftPanelTraining::ReLoadData() {
    // Training may have changed his row since the last read. This throws if he is no longer in the
    // squad.
    _footballer = TrainedPlayer::Card(_footballer.ID);
    ShowPlayer();
    switch (tabs->Chosen()) {
        case AbilityTab:
            return midLevelPanel->SetInfoCard(_footballer);
        case RankUpTab:
            return rankUpPanelTraining->SetInfoCard(_footballer);
        case PersonalityTab:
            return personalityPanelTraining->SetInforData(_footballer);
        case TacticsTab:
            return tacticalPanelTraining->SetDataInfor(_footballer);
    }
}

void LeftPanelTraining::Refresh() {
    _footballer = TrainedPlayer::Card(_footballer.ID);
    ShowPlayer();
    // The ability panel has a Refresh of its own, while the tactics panel is simply filled again.
    // On the other two tabs only the portrait is renewed.
    if (tabs->Chosen() == AbilityTab) midLevelPanel->Refresh(_footballer);
    if (tabs->Chosen() == TacticsTab) tacticalPanelTraining->SetDataInfor(_footballer);
}

void LeftPanelTraining::ShowPlayer() {
    txtNamePlayer->SetText(_footballer.DISPLAYNAME);
    txtOvrPlayer->SetText(_footballer.OVR);
    txtROlePlayer->SetText(_footballer.POSITION);
    imgFacePlayer->SetPicture(ResourceLoadUtils::LoadPlayersImageID(_footballer.IMAGEID));
    // Without an information row the flag is looked up from a default one, and the rest of the
    // portrait still appears.
    const Information information = InformationRepository::GetInformationByID(_footballer.ID).value_or(Information());
    imgNation->SetPicture(ResourceLoadUtils::LoadFlagOf(information.NATIONAL));

    const int star = TrainedPlayer::Star(_footballer.ID);
    stars->Set(star);
    ShowPortraitFrame(star, *imgBack, *imgFront, {txtOvrPlayer, txtROlePlayer});
}
