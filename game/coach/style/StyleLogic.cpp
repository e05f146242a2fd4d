/*
 * Holds the rules by which a style grows. NextStep derives the one possible step from the saved
 * levels, with no separate marker of progress, and Upgrade pays for that step and raises what it
 * names. The levels and the style in use live in the model of CoachManagerDataManager, so its
 * Instance must exist for everything but NextStep, which copes without it.
 */
#include "coach/style/StyleLogic.h"

#include "coach/CoachManagerInitData.h"
#include "services/Services.h"
#include "state/session/Dots.h"

namespace {

struct Words {
    const char *name, *formation, *event;
};
const Words& WordsOf(int style) {
    static constexpr std::array<Words, 5> words{{{"Tiki-Taka", "4-1-2-3", "TikiTaka"},
                                                 {"Build-Up Play", "3-5-2", "BuildUpPlay"},
                                                 {"Gegenpressing", "4-3-3", "Gegenpressing"},
                                                 {"Attacking Full-Backs", "4-3-3", "AttackingFullBacks"},
                                                 {"Counter Attack", "4-1-2-1-2", "CounterAttack"}}};
    // Styles run from 1 to 5; any other number throws, 0 included.
    return words.at(style - 1);
}

ManagerStyleModelSaveLoad& Model() { return CoachManagerDataManager::Instance->MANAGER_STYLE_MODEL_SAVE_LOAD; }

}  // namespace

std::string StyleLogic::Name(int style) { return WordsOf(style).name; }
std::string StyleLogic::Formation(int style) { return WordsOf(style).formation; }
std::vector<int> StyleLogic::Values(int style) { return CoachManagerDataManager::Instance->GetValues(style); }
int StyleLogic::Level(int style) { return Model().ListLevelTactics.at(style - 1); }
int StyleLogic::InUse() { return Model().SelectedType; }

void StyleLogic::Use(int style) {
    // Looked up first, so an unknown style throws before anything is changed or saved.
    const std::string event = WordsOf(style).event;
    Model().SelectedType = style;
    CoachManagerDataManager::Instance->SaveCoachManagerData();
    Analytics::Get().Send("Manager_Select_" + event);
}

StyleLogic::Step StyleLogic::NextStep(const CoachManagerDataManager::Style& style) {
    // The style's level picks the row of costs, the node picks the entry in it.
    const auto& costs = CoachManagerInitData::dictionaryCost.at(style.level);
    const auto books = [&](int node) { return Price{RewardKind::TacticBooks, costs.at(node)}; };
    const int first = style.tactics.at(0);
    // Nodes are raised in order, so the first one that differs from node 0 is next in the cycle.
    // Levels 3, 3, 2, 2 and so on give node 2.
    const auto behind = std::ranges::find_if(style.tactics, [&](int level) { return level != first; });
    if (const int node = static_cast<int>(behind - style.tactics.begin()); node < nodes) return {Step::Node, node, books(node)};
    // Must come before the level test: at style level 9 with the nodes at 10, that test would
    // match too and offer a level beyond topLevel.
    if (first == topNode) return {Step::Top, nodes, books(nodes - 1)};
    // The nodes are one ahead of the style, so the cycle is done and the style follows. From level
    // 3 that costs 3 * 5000 + 10000 = 25000 coins.
    if (first == style.level + 1) return {Step::Level, nodes, Price::Coins(style.level * 5000 + 10000)};
    // The nodes are level with each other but not ahead of the style: a new cycle starts at node
    // 0.
    return {Step::Node, 0, books(0)};
}

StyleLogic::Step StyleLogic::NextStep() {
    const auto& coach = CoachManagerDataManager::Instance;
    const auto style = coach ? coach->GetChosenStyle() : std::nullopt;
    // A default Step is Top and cannot be paid, so callers need no check of their own for a coach
    // who is not loaded.
    return style ? NextStep(*style) : Step{};
}

Purchase StyleLogic::Upgrade() {
    CoachManagerDataManager& coach = *CoachManagerDataManager::Instance;
    const Step step = NextStep();
    const int style = InUse();
    const auto raise = [&] {
        if (step.kind == Step::Level) {
            Model().ListLevelTactics.at(style - 1)++;
            return coach.SaveCoachManagerData();
        }
        std::vector<int> levels = coach.GetListLevelTactic(style);
        levels.at(step.node)++;
        coach.UpdateListLevelTactic(std::move(levels));
    };
    // Copied before Buy, because raise changes the model in place; if the purchase fails, the copy
    // puts the old levels back.
    const ManagerStyleModelSaveLoad before = Model();
    const Purchase purchase = Buy({.price = step.price, .inStock = [&] { return step.kind != Step::Top; }, .mark = raise});
    if (!purchase) Model() = before;
    // Level is already the new one here, and just even levels are reported: 3 to 4 is sent, 4 to 5
    // is not.
    if (purchase && step.kind == Step::Level && Level(style) % 2 == 0)
        Analytics::Get().Send(std::string("Manager_Upgrade_") + WordsOf(style).event + "_Level_" + std::to_string(Level(style)));
    return purchase;
}

static const bool hasStyleDot = Dots::Add("CoachManagerScreen/CoachStyle", [] { return StyleLogic::NextStep().CanBePaid(); });
