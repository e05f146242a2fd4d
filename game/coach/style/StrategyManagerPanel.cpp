/*
 * Lets the player look through the styles and choose one. Changing tabs moves just _selectedType,
 * the style on show; the style in use changes in OnSelectType, through StyleLogic::Use. SetUi
 * compares the two to decide how the select button looks and whether it answers.
 */
#include "coach/style/StrategyManagerPanel.h"

#include "base/Texts.h"
#include "coach/CoachManagerScreen.h"
#include "coach/style/StyleLogic.h"
#include "coach/style/StyleTree.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(StrategyManagerPanel, Component,
          FIELDS(listButton, pitchImage, listLevelText, listNameAttributeText, listValueText, nameTacticText, inUseObject, btnSelect)
              HANDLERS(OnClickButton, OnSelectType, OnOpenStats))

void StrategyManagerPanel::InitUi() {
    for (int style = 1; const auto& label : listLevelText) label->SetText(Texts::Format("Lv {0}", StyleLogic::Level(style++)));
    // Tabs count from 0 and styles from 1.
    listButton->Select(StyleLogic::InUse() - 1);
    SetUi(StyleLogic::InUse());
}

void StrategyManagerPanel::SetUi(int indexChosen) {
    _selectedType = indexChosen;
    const bool isInUse = indexChosen == StyleLogic::InUse();
    inUseObject->SetActive(isInUse);
    btnSelect->Label()->SetKey(isInUse ? "In use" : "Select");
    btnSelect->GetButton()->SetResponsive(!isInUse);
    isInUse ? btnSelect->SwitchToGray() : btnSelect->SwitchToYellow();
    pitchImage->SetPicture(StyleLogic::PitchPicture(indexChosen));
    nameTacticText->SetKey(StyleLogic::Name(indexChosen));

    std::vector<std::pair<int, int>> nodes;
    // The size before the insertion serves as the node's index, so the first value is paired with
    // node 0.
    for (const int value : StyleLogic::Values(indexChosen)) nodes.emplace_back(std::ssize(nodes), value);
    // Strongest first; equal values keep the order of the nodes. Values 40, 45, 45 give nodes 1,
    // 2, 0.
    std::ranges::stable_sort(nodes, std::greater(), &std::pair<int, int>::second);
    // The number of value labels decides how many nodes are listed. There must be as many name
    // labels, and no more rows than nodes, or at() throws.
    for (std::size_t row = 0; row < listValueText.size(); row++) {
        listNameAttributeText.at(row)->SetKey(StyleNode::Name(nodes.at(row).first));
        listValueText[row]->SetText(nodes.at(row).second);
    }
}

void StrategyManagerPanel::OnClickButton(int tab) {
    SoundMaster::SoundClick();
    SetUi(tab + 1);
}

void StrategyManagerPanel::OnSelectType() {
    SoundMaster::SoundClick();
    StyleLogic::Use(_selectedType);
    // Has to follow Use, since SetUi asks which style is in use to turn the button gray.
    SetUi(_selectedType);
    Overlay::Notice(Texts::Find("Successful change"));
}

void StrategyManagerPanel::OnOpenStats() {
    SoundMaster::SoundClick();
    CoachManagerScreen::Instance->OnOpenStatsPanel(_selectedType);
}
