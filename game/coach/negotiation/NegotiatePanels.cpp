/*
 * Shows the negotiating levels and sells the next one. MiddleNegotiatePanel holds the tabs and
 * passes the chosen position to NegotiateManagerPanel, which first shows the plain level and on
 * request the offer with its price. A purchase starts in OnUpgradeNegotiate, so that after the
 * inner panel has done its part the tab labels and the tome counter follow. The levels themselves
 * are read afresh from NegotiateLogic.
 */
#include "coach/negotiation/NegotiatePanels.h"

#include "base/Texts.h"
#include "coach/CoachManagerScreen.h"
#include "coach/negotiation/NegotiateLogic.h"
#include "shell/frames/CountBar.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"
#include "state/wallet/FinancePreferConfig.h"
#include "ui/Button.h"

COMPONENT(NegotiateManagerPanel, Component,
          FIELDS(namePositionChosenText, currentLevelText, nextLevelText, positionImage, levelText, levelBar, listNextLevel,
                 chooseOptionButton, upgradeButton) HANDLERS(OnClickChooseOptionButton))
COMPONENT(MiddleNegotiatePanel, Component,
          FIELDS(listButtonSelect, listLevelPostitionText, negotiateManagerPanel) HANDLERS(OnSelectButton, OnUpgradeNegotiate))

static NegotiatePositionEnum PositionAt(int tab) { return static_cast<NegotiatePositionEnum>(tab + 1); }

void NegotiateManagerPanel::SetUiOnOpen(NegotiatePositionEnum positionEnum) {
    static constexpr std::array names{"Forward", "Midfielder", "Defender", "Goalkeeper"};
    static constexpr std::array icons{"icons/xp-forward", "icons/xp-midfielder", "icons/xp-defender", "icons/xp-keeper"};
    _currentEnum = positionEnum;
    namePositionChosenText->SetKey(names.at(static_cast<std::size_t>(positionEnum) - 1));
    positionImage->SetPicture(icons.at(static_cast<std::size_t>(positionEnum) - 1));

    // At the top next stays equal to level: 10 gives min(11, 10) = 10. That equality is what turns
    // the button into "Max Level" and stops it from answering.
    const int level = NegotiateLogic::Level(positionEnum), next = std::min(level + 1, NegotiateLogic::topLevel);
    currentLevelText->SetText(Texts::Format("Lv {0}", level));
    nextLevelText->SetText(Texts::Format("Lv {0}", next));
    levelText->SetText(level);
    levelBar->Set(level, NegotiateLogic::topLevel);
    chooseOptionButton->Label()->SetKey(next > level ? "Next level" : "Max Level");
    chooseOptionButton->SetResponsive(next > level);
    // Back to the plain view, so an offer opened for another position or an earlier level never
    // stays on show.
    ShowOffer(false);
}

void NegotiateManagerPanel::ShowOffer(bool isShown) {
    for (const auto& part : listNextLevel) part->SetActive(isShown);
    chooseOptionButton->object().SetActive(!isShown);
    upgradeButton->object().SetActive(isShown);
}

void NegotiateManagerPanel::OnClickChooseOptionButton() {
    SoundMaster::SoundClick();
    // Cost throws at the top level; SetUiOnOpen has made this button unresponsive there.
    const int cost = NegotiateLogic::Cost(_currentEnum);
    ShowOffer(true);
    upgradeButton->SetPrice(cost, FinancePreferConfig::GetTome() >= cost);
}

void NegotiateManagerPanel::OnClickUpgradeButton() {
    SoundMaster::SoundClick();
    if (!NegotiateLogic::Upgrade(_currentEnum)) return Overlay::Notice(Texts::Find("You don't have enough resources to upgrade!"));
    // Reads the new level and closes the offer; a further level has to be asked for again.
    SetUiOnOpen(_currentEnum);
}

void MiddleNegotiatePanel::OnOpenPanel() {
    listButtonSelect->Select(0);
    SetUi();
    negotiateManagerPanel->SetUiOnOpen(NegotiatePositionEnum::Fw);
}

void MiddleNegotiatePanel::SetUi() {
    // Labels must stand in the order of the positions, since label 0 takes position 1. A fifth
    // label would make the level lookup throw.
    for (int tab = 0; const auto& label : listLevelPostitionText)
        label->SetText(Texts::Format("Lv {0}", NegotiateLogic::Level(PositionAt(tab++))));
}

void MiddleNegotiatePanel::OnSelectButton(int tab) {
    SoundMaster::SoundClick();
    negotiateManagerPanel->SetUiOnOpen(PositionAt(tab));
}

void MiddleNegotiatePanel::OnUpgradeNegotiate() {
    negotiateManagerPanel->OnClickUpgradeButton();
    // Also runs after a refused upgrade, when it writes the same figures again.
    SetUi();
    CoachManagerScreen::Instance->SetTopUiTome();
}
