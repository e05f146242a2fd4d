/*
 * Fills three popups from StyleLogic and the coach's data when they are opened. The detail bubble
 * always reads the style in use, while the stats popup and the formation panel take the style they
 * are given. None of them writes to the model.
 */
#include "coach/style/StylePopups.h"

#include "coach/style/StyleLogic.h"
#include "gameplan/strategy/StrategyConfig.h"
#include "media/Window.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(DetailAtributePopup, Component, FIELDS(holder, titleText, nodes) HANDLERS(OnClosePanel))
COMPONENT(DetailStatsPopup, Component, FIELDS(pitchImage, formationText, nameTacticText, tree))
COMPONENT(SelectTypeManagerPanel, Component, FIELDS(listButtonType, formationImage, nameFormationText, tree) HANDLERS(OnSelectButton))

void DetailAtributePopup::SetUiOnOpen(Vec2 newPos, int index) {
    object().SetActive(true);
    // How far the bubble's centre may lie from the middle, with a margin of 48. On a canvas 1000
    // wide a bubble of 400 may move from -252 to 252. The bubble must leave at least 96 free each
    // way, since clamp needs a lower bound no higher than the upper.
    const Vec2 room = (Window::Canvas() - holder->rect.Size()) * 0.5f - Vec2{48, 48};
    holder->rect.SetWorldPosition({std::clamp(newPos.x, -room.x, room.x), std::clamp(newPos.y, -room.y, room.y)});
    titleText->SetKey(StrategyConfig::axes.at(index).name);
    const std::vector<int> values = StyleLogic::Values(StyleLogic::InUse());
    // Pair 3 starts at node 6, so its two entries show nodes 6 and 7.
    for (int node = 2 * index; const auto& shown : nodes) {
        shown->Show(node, values.at(node));
        node++;
    }
}

void DetailAtributePopup::OnClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}

void DetailStatsPopup::OnOpenUi(int type) {
    object().SetActive(true);
    pitchImage->SetPicture(StyleLogic::PitchPicture(type));
    formationText->SetText(StyleLogic::Formation(type));
    nameTacticText->SetKey(StyleLogic::Name(type));
    const std::vector<int> values = StyleLogic::Values(type);
    for (int node = 0; node < StyleLogic::nodes; node++) tree->Node(node).ShowShare(node, values.at(node));
}

void SelectTypeManagerPanel::OnOpenPanel() {
    object().SetActive(true);
    listButtonType->Select(0);
    // Tab 0 stands for style 1.
    Show(1);
}

void SelectTypeManagerPanel::OnSelectButton(int tab) {
    SoundMaster::SoundClick();
    Show(tab + 1);
}

void SelectTypeManagerPanel::Show(int style) {
    nameFormationText->SetText(StyleLogic::Formation(style));
    formationImage->SetPicture(StyleLogic::PitchPicture(style));
    // Taken from the style's list and not from StyleLogic::Values, so raised nodes do not count
    // here.
    tree->ShowValues(CoachManagerDataManager::GetListTacticValue(style));
}
