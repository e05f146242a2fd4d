/*
 * Shows the next step of the style in use and buys it. SetUi draws the whole panel from
 * StyleLogic::NextStep, and OnUpgradeEvent buys that step, announces a raised node and draws
 * again. The panel keeps no copy of the progress, so what it shows follows the saved model.
 * Closing rebuilds the overview tab beneath before the panel destroys itself.
 */
#include "coach/style/RightUpgradeStrategyPanel.h"

#include "base/Texts.h"
#include "coach/CoachManagerInitData.h"
#include "coach/CoachManagerScreen.h"
#include "coach/TopUiStrategyPanel.h"
#include "coach/style/StyleLogic.h"
#include "gameplan/strategy/StrategyConfig.h"
#include "shell/frames/PriceTag.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Overlay.h"

COMPONENT(RightUpgradeStrategyPanel, Component,
          FIELDS(tree, counters, price, titleTacticUpgrade, styleLevelText, nextText, nextImage, messageNotice, dotManager, leftUi, rightUi)
              HANDLERS(OnUpgradeEvent, OnOpenDetailPanel, OnCloseScreen))

using Step = StyleLogic::Step;

void RightUpgradeStrategyPanel::OnEnable() {
    MoveOnStart();
    SetUi();
}

void RightUpgradeStrategyPanel::MoveOnStart() {
    for (const auto& block : {leftUi, rightUi}) {
        // Read before the tween starts, so the block ends where the layout put it after coming in
        // from an offset of 80.
        const Vec2 place = block->rect().Position();
        Tween::Move(block, place, 0.5).From(place - Vec2{0, 80});
        // The block's accepts is set when the fade has ended, not at its start.
        Tween::Fade(block, 1, 0.5).From(0).Then([block] { block->accepts = true; });
    }
}

void RightUpgradeStrategyPanel::SetUi() {
    const int style = StyleLogic::InUse();
    const Step step = StyleLogic::NextStep();
    const std::vector<int> values = StyleLogic::Values(style), &levels = CoachManagerDataManager::Instance->GetListLevelTactic(style);
    for (int node = 0; node < StyleLogic::nodes; node++) {
        using enum StyleNode::State;
        const auto at = static_cast<std::size_t>(node);
        // Nodes still to be raised in this cycle show the bonus already added, as ShowState prints
        // the value with the bonus in brackets behind it. With a bonus of 5, a waiting node at 40
        // reads "45(+5)". A node at the top level gets nothing added.
        const int toCome = node >= step.node && levels.at(at) < StyleLogic::topNode ? CoachManagerInitData::bonusOfLevel : 0;
        // With step.node 3, nodes 0 to 2 are Upgraded, 3 is UpComing and 4 to 9 are NotUpgraded.
        // For a Level or Top step step.node is 10, so the whole tree counts as Upgraded.
        tree->Node(node).ShowState(node, values.at(at) + toCome, node < step.node ? Upgraded : node == step.node ? UpComing : NotUpgraded);
    }
    tree->ShowLevels(levels);

    titleTacticUpgrade->SetKey(StyleLogic::Name(style));
    styleLevelText->SetText(Texts::Format("Level {0}", StyleLogic::Level(style)));
    const bool isNode = step.kind == Step::Node;
    // Two nodes share an axis: node 7 is axis 3, option 1.
    nextImage->SetPicture(isNode ? StrategyConfig::PictureOf(step.node / 2, step.node % 2) : StyleLogic::PitchPicture(style));
    nextText->SetKey(isNode ? StyleNode::Name(step.node) : step.kind == Step::Level ? "Next level" : "Max Level!");
    messageNotice->SetActive(step.kind == Step::Level);
    price->SetIcon(step.kind == Step::Level ? "icons/coin" : "icons/tactic-book");
    price->SetPrice(step.price.amount, step.CanBePaid());
    // At the top the step still carries a price, so the tag has to be hidden.
    price->object().SetActive(step.kind != Step::Top);
    dotManager->SetActive(step.CanBePaid());
    counters->SetUiTacticBook();
}

void RightUpgradeStrategyPanel::OnUpgradeEvent() {
    SoundMaster::SoundClick();
    // Taken before the purchase, because afterwards NextStep already names the following step and
    // the notice needs the node just raised.
    const Step step = StyleLogic::NextStep();
    if (step.kind == Step::Top) return Overlay::Notice(Texts::Find("Max Level!"));
    // Missing books get their own message; missing coins for a Level step are left to the notice
    // of the purchase.
    if (step.kind == Step::Node && !step.CanBePaid()) return Overlay::Notice(Texts::Find("Not Enough Tactic Book"));
    if (const Purchase purchase = StyleLogic::Upgrade(); !purchase) return Overlay::Notice(purchase.Notice());

    if (step.kind == Step::Node) {
        // Read after the purchase, so this is the raised value.
        const int value = StyleLogic::Values(StyleLogic::InUse()).at(step.node);
        tree->ShowUp(step.node);
        Overlay::Notice(Texts::Format("{0}: {1}", Texts::Find(StyleNode::Name(step.node)), StyleNode::WithBonus(value)));
    }
    SetUi();
}

void RightUpgradeStrategyPanel::OnOpenDetailPanel(int index) {
    SoundMaster::SoundClick();
    CoachManagerScreen::Instance->OnOpenDetailAttributePanel(tree->PositionOf(index), index);
}

void RightUpgradeStrategyPanel::OnCloseScreen() {
    SoundMaster::SoundClick();
    CoachManagerScreen::Instance->OnOpenScreen(CoachManagerScreen::Overview, 0);
    object().Destroy();
}
