/*
 * Spends what the player has earned on his club: buildings, the training house, tactics, the coach
 * and chemistry. The helpers choose from the game's state without touching anything, and the
 * errands then carry the choice out by taps. Where a tap must start something, the state is read
 * again and Stuck is thrown if nothing has changed. Buildings and Tactics go through the building
 * screen and need the hub's Club gate open, while Coach and Chemistries share the coach's screen.
 */
#include <ranges>

#include "buildings/BuildingLogic.h"
#include "buildings/camps/Camp.h"
#include "buildings/ground/BuildingItem.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "buildings/tactics/TacticSlots.h"
#include "coach/negotiation/NegotiateLogic.h"
#include "coach/style/StyleLogic.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/LineUpIds.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/Chemistry.h"
#include "strength/ChemistryGroups.h"
#include "strength/ChemistryManagement.h"
#include "strength/ItemChooseChemistry.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "training/tactics/TacticTraining.h"

using namespace Hands;

// A building opens in one of two ways, and `page` serves both. Without tabs it is the name of the
// button to tap; with tabs it is turned into the label of the tab, "Enter" or "Upgrade". The waits
// let the screen settle before it is read.
static void OpenBuilding(int id, const char* page) {
    Tap(With<BuildingItem>([id](const BuildingItem& item) { return item.type == id; }));
    Wait(0.5);
    if (All("btnEnterTab").empty())
        Tap(page);
    else  // it opened where something waits
        Tap(page == std::string_view("OpenEnter") ? "Enter" : "Upgrade", Last("lBtnCLick"));
    Wait(0.3);
}

// Goes back as many times as it takes, since OpenBuilding may have left him at different depths.
// The next building can be tapped only when these pages are gone.
static void ClosePages() {
    while (!All("btnEnterTab").empty() || Find("OpenInfo") || Find("Info")) Back();
}

// The cheapest upgrade, weighed by how much he thinks of the building.
static std::optional<int> NextBuilding() {
    using T = TypeBuilding;
    static const std::map<int, int> worth{{T::Stadium, 4},
                                          {T::Energy, 4},
                                          {T::EntertaimentCenter, 3},
                                          {T::TrainingHouse, 3},
                                          {T::Management, 1},
                                          {T::GoalkeeperMaterialCenter, 1},
                                          {T::DefenderMaterialCenter, 1},
                                          {T::MidfielderMaterialCenter, 1},
                                          {T::FowardMaterialCenter, 1}};
    std::optional<int> best;
    // The price is divided by the worth: a Stadium at 4000 counts as 1000, so a Management at 900
    // comes first, and at 1100 it would wait. A building that is added to the choice needs an
    // entry in `worth`.
    const auto dearness = [](int id) { return BuildingLogic::PriceOf(id).amount / worth.at(id); };
    for (const int id : worth | std::views::keys) {
        // No other building may pass the Stadium. At Stadium level 3 one of level 2 may rise, but
        // one of level 3 must wait.
        const bool isAllowed = id == T::Stadium || BuildingLogic::Level(id) < BuildingLogic::Level(T::Stadium);
        if (isAllowed && BuildingLogic::StatusOf(id) == BuildingLogic::Status::Free && (!best || dearness(id) < dearness(*best))) best = id;
    }
    // If he can't pay for the best one he takes none, not the next best, and so saves up for it.
    return best && BuildingLogic::PriceOf(*best).amount <= Held(RewardKind::Coins) ? best : std::nullopt;
}

static void FillTrainingHouse() {
    // The first candidate who is also a starter, or 0 if there is none. It is asked again for
    // every slot, as the candidates may change once somebody trains.
    const auto pupil = [] {
        const std::vector<Footballer> starters = Cards::Starters();
        for (const Footballer& player : TrainingHouseLogic::Candidates())
            if (std::ranges::count(starters, player.ID, &Footballer::ID)) return player.ID;
        return 0;
    };
    if (Diary::DidToday("training house") || !pupil()) return;
    OpenBuilding(TypeBuilding::TrainingHouse, "OpenEnter");
    Tap("btnPlayers");
    Wait(0.3);
    // Never more than the slots on the screen, or the `at` below would throw.
    const auto slots = std::min<std::ptrdiff_t>(TrainingHouseLogic::OpenSlots(), std::ssize(All("ClickSLot")));
    while (std::ssize(TrainingHouseLogic::Running()) < slots && pupil()) {
        // The number of those in training is the index of the next free slot, which holds as long
        // as the slots fill from the front. If the number doesn't grow after the taps he stops
        // with Stuck, for the loop would otherwise try the same slot forever.
        const std::size_t slot = TrainingHouseLogic::Running().size();
        Tap(All("ClickSLot").at(slot));
        Cards::TapCard(pupil());
        Tap("CLickSelect");
        Tap("ClickTraining");
        if (TrainingHouseLogic::Running().size() == slot) throw Stuck("nobody begins to train");
        Diary::Did("training house");
    }
    Back();
    ClosePages();
}

void Errands::Buildings() {
    if (!HubGates::IsOpen(HubGates::Club)) return;
    Enter("tileClub", "BuildingScreen");
    Wait(1);
    for (const Thing& bubble : All("ClaimRewardOut")) {
        // A bubble that can't be tapped is passed over and not noted, so it doesn't stop the
        // errand.
        if (!TryTap(bubble)) continue;
        Wait(0.5);
        TapIfThere("CLickCLose");
        Diary::Did("camp");
    }
    // At most one upgrade is begun at each visit. The choice was made from the state, so an
    // upgrade that doesn't run afterwards means that the screen and the state disagree.
    if (const auto id = NextBuilding()) {
        OpenBuilding(*id, "objBtnUpgrade");
        Tap("StartUpgradeBuilding");
        if (BuildingLogic::StatusOf(*id) != BuildingLogic::Status::Running) throw Stuck("the upgrade doesn't begin");
        Diary::Did("building");
        ClosePages();
    }
    if (QuickEarn::CanBeTaken(QuickEarn::Free)) {
        OpenBuilding(TypeBuilding::EntertaimentCenter, "OpenEnter");
        Tap("btnQuick");
        Tap("ClickBtnQuickAds");
        Tap("CLickCLose");
        Diary::Did("quick earn");
        ClosePages();
    }
    FillTrainingHouse();
}

// The order matters: an empty slot has no tactic to ask about, so it is ruled out before readiness
// and price are read.
static bool CanRaiseTacticIn(int slot) {
    const int tactic = TacticSlots::TacticIn(slot);
    return tactic != TacticSlots::none && TacticSlots::IsReady(tactic) && TacticSlots::PriceOf(tactic).amount <= SpareCoins();
}

// An empty one, or else that of the best-trained tactic which doesn't wait for its next level.
static std::optional<int> SlotToUse() {
    // The first empty slot wins at once. With levels 3, 5 and 4, where the 5 is ready for its next
    // level, the slot with the 4 is chosen. If all are ready there is none. The loop stops at the
    // first closed slot, so the open ones must come first.
    std::optional<int> best;
    const auto levelIn = [](int slot) { return TacticTraining::Level(TacticSlots::TacticIn(slot)); };
    for (int slot = 0; slot < TacticSlots::count && TacticSlots::IsOpen(slot); slot++) {
        if (TacticSlots::TacticIn(slot) == TacticSlots::none) return slot;
        if (!TacticSlots::IsReady(TacticSlots::TacticIn(slot)) && (!best || levelIn(slot) > levelIn(*best))) best = slot;
    }
    return best;
}

static void TapSlot(int slot) { Tap(All("txtSlot").at(slot)); }

// He pays for the levels that are due, and gives a slot to the tactic that his team plays.
void Errands::Tactics() {
    const int played = TrainingIdOf(DeckPrefers::GetDeckData().value().tacticIndex);
    const auto slots = std::views::iota(0, TacticSlots::count);
    // He goes only if the played tactic can be started or some level can be paid for.
    if (!HubGates::IsOpen(HubGates::Club) || (!TacticSlots::CanBeStarted(played) && std::ranges::none_of(slots, CanRaiseTacticIn))) return;
    Enter("tileClub", "BuildingScreen");
    Wait(1);
    OpenBuilding(TypeBuilding::TrainingHouse, "OpenEnter");
    for (const int slot : slots) {
        if (!CanRaiseTacticIn(slot)) continue;
        TapSlot(slot);
        Tap("ClickUpgrade");
        Dismiss();
        Diary::Did("level of " + TacticTraining::GetTextNameTeamRole(TacticSlots::TacticIn(slot)));
    }
    // Asked after the levels are paid, because SlotToUse passes over a slot that is still ready,
    // and a raise may have changed that.
    const auto slot = SlotToUse();
    if (!slot || !TacticSlots::CanBeStarted(played)) return;
    TapSlot(*slot);
    // Both taps belong to the `if`: a slot in use must be stopped, and that confirmed, before it
    // takes another tactic.
    if (TacticSlots::TacticIn(*slot) != TacticSlots::none) Tap("CLickStopTraining"), Tap("StopTraining");
    Tap(TacticTraining::GetTextNameTeamRole(played));
    Tap("ClickTraining");
    Tap("Training");
    if (TacticSlots::TacticIn(*slot) != played) throw Stuck("the tactic's training doesn't begin");
}

void Errands::Coach() {
    // A Node needs only CanBePaid, while the other steps must also fit into the coins that he can
    // spare. It is a lambda because every tap changes the next step and what is left to pay with.
    const auto canRaiseStyle = [] {
        const StyleLogic::Step step = StyleLogic::NextStep();
        return step.CanBePaid() && (step.kind == StyleLogic::Step::Node || step.price.amount <= SpareCoins());
    };
    using enum NegotiatePositionEnum;
    // The group with the lowest level, and of equals the first in this order, so the four rise
    // evenly. With levels 2, 1, 1 and 3 the midfielders are next.
    const auto group = std::ranges::min({Fw, Mf, Df, Gk}, {}, NegotiateLogic::Level);
    const bool canNegotiate =
        NegotiateLogic::Level(group) < NegotiateLogic::topLevel && NegotiateLogic::Cost(group) <= FinancePreferConfig::GetTome();
    if (!canRaiseStyle() && !canNegotiate) return;
    Enter("CoachManagerScreen");
    if (canNegotiate) {
        Tap("Negotiation");
        // The labels stand in the order of the enum, whose values are taken to begin at 1 with the
        // forwards.
        Tap(std::array{"Forward", "Midfielder", "Defender", "Goalkeeper"}.at(static_cast<std::size_t>(group) - 1));
        Tap("OnClickChooseOptionButton");
        Tap("OnUpgradeNegotiate");
        Diary::Did("negotiation level");
    }
    Tap("Overview");
    if (canRaiseStyle()) Tap("OnOpenUpgradeScreen");
    // The cap of 40 taps ends the loop even if a tap changes nothing.
    for (int taps = 0; canRaiseStyle() && taps < 40; taps++) {
        Tap("OnUpgradeEvent");
        Diary::Did("coach's style");
    }
}

// The club, nation or league of most of his starters among those that aren't chosen yet.
static std::pair<int, int> CommonestOf(int type) {
    // Every member starts at 0, so groups without a starter are in the map too, and one that isn't
    // a member is never counted. If 5 starters share a chosen club, 3 another and 2 a third, the
    // answer is the second with 3. At least one group must be left unchosen, since the result of
    // max_element is dereferenced.
    std::map<int, int> counts;
    for (const int group : ChemistryGroups::Members(type)) counts[group] = 0;
    for (const Footballer& player : Cards::Starters()) {
        const int club = PlayerRepository::GetPlayerByIdx(player.ID).value().TEAMID;
        const int nation = PlayerInfoLogic::GetNational(InformationRepository::GetInformationByID(player.ID).value().NATIONAL);
        const int league = TeamRepository::ClubOrBlank(club).LEAGUEID;
        const int group = type == Chemistry::Club ? club : type == Chemistry::National ? nation : league;
        if (group != 0 && counts.contains(group)) counts[group]++;
    }
    for (const int chosen : Chemistry::GetChosen(type)) counts.erase(chosen);
    return *std::ranges::max_element(counts, {}, [](const auto& entry) { return entry.second; });
}

// Opens the management screen only if he isn't on the coach's screen yet, so it can be called
// several times in one visit. Callers must therefore come back to the management screen before the
// next call.
static void ChooseChemistry(int type, int id) {
    if (!IsOn("CoachManagerScreen")) {
        Enter("CoachManagerScreen");
        Tap("Chemistry");
        Tap("OnOpenManagementScreen");
    }
    Tap(std::array{"Club", "Nation", "League"}.at(type));
    Tap(With<ItemManagement>([id](const auto& item) { return item.ID() == id; }));
}

void Errands::Chemistries() {
    // Bond is spent as the loop goes, so leagues have the first call on it and clubs the last.
    for (const int type : {Chemistry::League, Chemistry::National, Chemistry::Club}) {
        const std::vector<int> counts = Chemistry::Count(type, IdsOf(LocalCachingHome::ListMainFootballer));
        const auto weakest = std::ranges::min_element(counts);
        // With counts of 4, 1 and 3 and a first need of 2, a new group of 3 players replaces the
        // one with 1. It must have more players, not as many, or two equal groups could change
        // places at each visit.
        if (const auto [id, players] = CommonestOf(type); players > *weakest && players >= Chemistry::GetNeeded(type).front()) {
            ChooseChemistry(type, id);
            Tap("CLickSelect");
            // The popup is taken to list the chosen ones in the order of `counts`, so the index of
            // the weakest finds its button.
            Tap(All("ClickItem", Last("popupSwitchChemistry")).at(weakest - counts.begin()));
            Tap("CLickSwitch");
            Diary::Did("chemistry chosen");
        }
        // The chosen ones are read after the switch, so a newcomer can rise in the same visit. The
        // bond is asked for each of them anew, as the one before may have spent it.
        for (const int id : Chemistry::GetChosen(type)) {
            if (!Chemistry::CanUpgrade(type, id, Held(RewardKind::Bond))) continue;
            ChooseChemistry(type, id);
            Tap("CLickUpgrade");
            Tap("ClickUpgrade");
            Back();
            Diary::Did("chemistry level");
        }
    }
}
