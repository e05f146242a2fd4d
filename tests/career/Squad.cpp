/*
 * Looks after the squad: rates the cards, ranks them up, trains them, merges and sells the
 * surplus, and sets the line-up. Prospects picks the cards worth keeping by what they can become,
 * and Spares is what the reserves hold besides them. Ranking up and training turn to the prospects
 * first, while clearing out touches spares only. Cards are held here as copies, so after taps that
 * change a player his card, role or star is read again by ID.
 */
#include <ranges>

#include "buildings/BuildingLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "data/club/BuildingRepository.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/QuestChapter.h"
#include "data/players/TeamRoleRepository.h"
#include "data/tables/FormationConfig.h"
#include "data/tables/TrainingLogic.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/cards/PlayerFormationScript.h"
#include "gameplan/lists/PlanItem.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/merge/MergeLogic.h"
#include "players/sale/SellLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/HubGates.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "training/TrainedPlayer.h"
#include "training/personality/PersonalityLogic.h"
#include "training/rankup/RankUpLogic.h"
#include "training/tactics/TacticTraining.h"

using namespace Hands;
using namespace Cards;

static std::vector<Footballer> CardsOf(const DeckPlayers& players) {
    std::vector<Footballer> cards;
    for (const auto& player : players) cards.push_back(TrainedPlayer::Card(player->_id));
    return cards;
}

std::vector<Footballer> Cards::Starters() { return CardsOf(DeckPrefers::GetDeckData().value().ListMain); }

// The weakest come first, and equals keep the deck's order. Spares passes this order on, and
// ClearOut sells from its front, so a change here changes who is sold.
std::vector<Footballer> Cards::Reserves() {
    std::vector<Footballer> cards = CardsOf(DeckPrefers::GetDeckData().value().ListReserves);
    std::ranges::stable_sort(cards, {}, &Footballer::OVR);
    return cards;
}

// Each five levels that are missing to the star's cap count as one point of rating, and a
// remainder is dropped. A card of rating 70 at level 12 with a cap of 30 has 18 levels to go and
// comes to 73. A level above the cap takes nothing away.
static int Trained(int rating, int level, int star) { return rating + std::max(TrainingLogic::GetLevelCap(star) - level, 0) / 5; }
int Cards::Promise(const Footballer& card) { return Trained(card.OVR, card.LEVEL, TrainedPlayer::Star(card.ID)); }
// A player who isn't in the squad has no level yet, so he is rated from level 0, with the type of
// his team role as star. A role that isn't in the table throws.
int Cards::Promise(const PlayersUse& player) {
    return Trained(player.OVR, 0, TeamRoleRepository::GetTeamRoleInDbByIndex(player.TEAMROLEID).value().TYPE);
}

// Takes the cards from the highest promise down while their group has places. An eleven has 1, 4,
// 4 and 2 places, so two elevens give at most 2, 8, 8 and 4, which is 22 cards. Fewer come back
// when a group lacks players.
std::vector<Footballer> Cards::Prospects(int elevens) {
    std::multimap<int, Footballer, std::greater<>> squad;
    for (const Footballer& card : FootballerRepository::GetListFootballer()) squad.emplace(Promise(card), card);
    std::array places{1 * elevens, 4 * elevens, 4 * elevens, 2 * elevens};
    std::vector<Footballer> prospects;
    for (const Footballer& card : squad | std::views::values) {
        const bool isCopy = std::ranges::count(prospects, card.IDORIGIN, &Footballer::IDORIGIN) > 0;
        // The copy is ruled out before the places are counted, so it uses none up. In a full group
        // the count goes on below zero, which leaves the test false.
        if (!isCopy && places.at(GroupOf(card))-- > 0) prospects.push_back(card);
    }
    return prospects;
}

int Cards::SquadSize() { return static_cast<int>(FootballerRepository::GetListIDInTeam().size()); }
// The same number picks the places in Prospects and, cast to RewardKind, the training points in
// CanGainLevel. The table's values must therefore suit both.
int Cards::GroupOf(const Footballer& player) { return TrainingLogic::typeXp.at(player.POSITION); }

void Cards::TapCard(int id) {
    TapEntry([id] { return With<PlayerCardSquadlistScript>([id](const auto& card) { return card._Footballer().ID == id; }); });
}

// The topmost list may not have made his card yet, while the squad's list below it has.
static void TapCardOf(const char* list, int id) {
    TapEntry([&]() -> Thing {
        for (const Thing& button : All(list))
            if (const auto card = button->FindAbove<PlayerCardSquadlistScript>(); card && card->_Footballer().ID == id) return button;
        // An empty thing means that no button of this list leads to his card at the moment.
        return {};
    });
}

static void OpenTrainingOf(int id) {
    // With the training screen open the player is changed there; otherwise the way leads through
    // the squad list, whose tile must be within reach.
    if (IsOn("TrainingScreen")) {
        Tap("changePlayer");
        return TapCardOf("CLickCardChangeTraining", id);
    }
    Enter("tileSquad", "SquadListScreen");
    TapCard(id);
    Enter("CLickTraining", "TrainingScreen");
}

// The search is limited to the last right panel, so a "Train" elsewhere on the screen isn't taken
// for it.
static void TapTrain() { Tap("Train", Last("objRightPanel")); }

// The star counts from 1 and the buttons from 0, so star 3 takes the button at 2. An odd ID takes
// the left one and an even ID the right one, which makes the choice the same for a card every
// time.
static void PickPersonality(int id, int star) {
    Tap("Personality");
    Tap(All(id % 2 ? "ClickLeft" : "ClickRight").at(star - 1));
    Tap("btnUpgrade");
    Tap("Confirm");
    Dismiss();
    Diary::Did("personality");
}

void Errands::RankUps() {
    if (!HubGates::IsOpen(HubGates::SquadList)) return;
    std::vector<Footballer> players = Prospects(2);
    const std::size_t prospects = players.size();
    // The reserves follow with the strongest first. One of them may be a prospect too and then
    // comes up twice, which does no more than check him again.
    for (const Footballer& reserve : Reserves() | std::views::reverse) players.push_back(reserve);
    for (std::size_t i = 0; i < players.size(); i++) {
        const int id = players[i].ID;
        const bool isProspect = i < prospects;
        // The list was made before the first rank-up, and a card in it may have been used up as a
        // copy since. Reserves are also passed over once any rank-up is noted for today, be it a
        // prospect's or a reserve's.
        if (!FootballerRepository::IsFootballerIDExist(id) || (!isProspect && Diary::DidToday("rank-up"))) continue;
        const int star = TrainedPlayer::Star(id);
        // Only copies that could also be sold are counted; one that isn't free doesn't fill a
        // slot.
        const auto copies =
            std::ranges::count_if(RankUpLogic::CopiesOf(players[i]), [](const auto& copy) { return SellLogic::AreFree({copy}); });
        // A star without slots can't be ranked up, and without the first test zero copies would be
        // enough for it.
        if (RankUpLogic::SlotCount(star) > 0 && copies >= RankUpLogic::SlotCount(star)) {
            OpenTrainingOf(id);
            Tap("Rank up");
            Tap("btnAutoFill");
            TapTrain();
            Wait(0.5);
            // This question doesn't come up every time, so its absence is no failure.
            TapIfThere("UseUp");
            Wait(1);
            Diary::Did("rank-up");
        }
        // The star was read before the rank-up. For a reserve a higher one now means that he was
        // just ranked up, and only then does he get a personality.
        const bool isWorthIt = isProspect || TrainedPlayer::Star(id) > star;
        // Goes on from one open star to the next until the role has none left, which is 0.
        while (const int open = isWorthIt ? PersonalityLogic::OpenStar(TrainedPlayer::Role(id)) : 0) {
            OpenTrainingOf(id);
            PickPersonality(id, open);
            // If the same star is still open after the choice, the loop would go round for ever.
            if (PersonalityLogic::OpenStar(TrainedPlayer::Role(id)) == open) throw Stuck("the personality isn't taken");
        }
    }
}

std::vector<Footballer> Cards::Spares() {
    const std::vector<Footballer> prospects = Prospects(2);
    std::vector<Footballer> spares = Reserves();
    // Compares by origin and not by ID, so the copies of a prospect aren't spare either and stay
    // for his rank-up. Removing cards keeps the weakest first.
    std::erase_if(spares, [&](const Footballer& card) { return std::ranges::count(prospects, card.IDORIGIN, &Footballer::IDORIGIN) > 0; });
    return spares;
}

// Once a day four spare cards become one, and the weakest go until forty places are free and no more than sixty taken.
void Errands::ClearOut() {
    if (!HubGates::IsOpen(HubGates::SquadList)) return;
    const auto tooMany = [] {
        const int places = BuildingRepository::GetBuildingByID(BuildingLogic::Level(TypeBuilding::Management)).MANAGEMENT;
        // Gives how many cards are over the limit. With 80 places the limit is 40, so 47 cards are
        // 7 too many; with 120 places it is 60 and not 80. Zero or less means that nobody has to
        // go.
        return SquadSize() - std::min(places - 40, 60);
    };
    std::vector<Footballer> material = Spares();
    // The upper bound belongs to the "78 - 84" range tapped below: a stronger card wouldn't be in
    // that list.
    std::erase_if(material, [](const Footballer& card) { return card.OVR < MergeLogic::GetLowestCard(3) || card.OVR > 84; });
    // From 31 cards on, four becoming one leaves at least 28.
    const bool merges = std::ssize(material) >= MergeLogic::cards && SquadSize() > 30 && !Diary::DidToday("merge");
    if (!merges && tooMany() <= 0) return;
    Enter("tileSquad", "SquadListScreen");
    if (merges) {
        Tap("OpenMergePopup");
        Tap("78 - 84");
        // The material has its weakest first, so the reversed view puts in the strongest of it.
        for (const Footballer& card : material | std::views::reverse | std::views::take(MergeLogic::cards)) TapCardOf("Click", card.ID);
        Tap("HideobjConfirm");
        Tap("ComfirmCombine");
        Tap("Continue");
        Tap("CloseMergePopup");
        Diary::Did("merge");
    }
    // Squad and spares are counted again after each sale. Without spares the loop ends, even if
    // the squad is still too large.
    while (tooMany() > 0 && !Spares().empty()) {
        const int before = SquadSize();
        // After a first batch the selling list may still be open, and then "Sell" needn't be
        // tapped again.
        if (!Find("btnConfirm")) Tap("Sell");
        for (const Footballer& card : Spares() | std::views::take(SellLogic::mostAtOnce)) TapCardOf("ClickToCard", card.ID);
        Tap("btnConfirm");
        Tap("DoRelease");
        Tap("Continue");
        if (SquadSize() == before) throw Stuck("nobody was sold");
        Diary::Did("sale", before - SquadSize());
    }
}

// He must be below the cap of his star, and both the points of his group and the coins must cover
// the whole rest of the level. The coins are the spare ones, so training doesn't touch what is put
// aside for a pass.
static bool CanGainLevel(const Footballer& player) {
    const FootballerTeamRole role = TrainedPlayer::Role(player.ID);
    const int missing = TrainingLogic::GetXpMissing(player.LEVEL, role.LEVEL);
    return player.LEVEL < TrainingLogic::GetLevelCap(role.TYPE) && missing <= Held(static_cast<RewardKind>(GroupOf(player))) &&
           missing * TrainingLogic::coinsPerPoint <= SpareCoins();
}

// The lowest level first, five levels at a time; the second eleven only while he is well off.
void Errands::Training() {
    if (!HubGates::IsOpen(HubGates::SquadList)) return;
    for (;;) {
        std::vector<Footballer> pupils = Prospects(SpareCoins() > 60'000 ? 2 : 1);
        std::erase_if(pupils, std::not_fn(CanGainLevel));
        // While the squad is new to him, and then every four weeks, he follows its dot, whomever that means.
        if (pupils.empty() && (!Diary::HasDone("put out: SquadListScreen") || Diary::Open().Today() % 28 == 0)) {
            pupils = FootballerRepository::GetListFootballer();
            std::erase_if(pupils, std::not_fn(CanGainLevel));
        }
        if (pupils.empty()) return;
        // Among equal levels the first is taken, which in the list of prospects is the one with
        // the most promise.
        const Footballer pupil = std::ranges::min(pupils, {}, &Footballer::LEVEL);
        OpenTrainingOf(pupil.ID);
        // The pupil is a copy from before the training, so the bound stays put: from level 12 the
        // rounds run from 12 to 16. Whether he can gain another level is asked of his present
        // card.
        for (int level = pupil.LEVEL; level < pupil.LEVEL + 5 && CanGainLevel(TrainedPlayer::Card(pupil.ID)); level++) {
            Tap("ClickAddMaxlevel");
            TapTrain();
            Tap("Continue");
            // Without this check a training without effect would be noted as a level and repeated.
            if (TrainedPlayer::Card(pupil.ID).LEVEL == level) throw Stuck("the training gives no level");
            Diary::Did("training level");
        }
    }
}

void ChangePlan(const char* list, std::string_view choice) {
    Wait(1.5);
    Tap(list);
    Wait(0.5);
    TapEntry([&] { return With<PlanItem>([&](PlanItem& item) { return !All(choice, item.object()).empty(); }); });
    Tap("Done");
    Wait(1);
}

void Cards::Field(const Footballer& player) {
    const auto cardOf = [](int id) {
        return With<PlayerFormationScript>([id](const auto& card) { return card._playerFormation && card._playerFormation->_id == id; });
    };
    // False sorts before true, so starters of the player's own group come first, and among them
    // the lowest rating. For a player of group 1, a starter of group 1 with 66 gives way before
    // one of group 2 with 60.
    const auto claim = [&](const Footballer& starter) { return std::pair(GroupOf(starter) != GroupOf(player), starter.OVR); };
    const int replaced = std::ranges::min(Starters(), {}, claim).ID;
    Wait(1.5);
    // A card that isn't to be found yet is looked for behind the "Reserves" button.
    if (!cardOf(player.ID)) Tap("Reserves"), Wait(1);
    Reveal([&] { return cardOf(player.ID); });
    Drag(cardOf(player.ID), cardOf(replaced));
    Wait(1);
    Diary::Did("player fielded by hand");
}

// The training ID is the place of the index in the deck's list. An index that isn't in it gives
// the list's size, one past the last ID.
int TrainingIdOf(int tacticIndex) {
    return static_cast<int>(std::ranges::find(TacticTraining::deckIndexes, tacticIndex) - TacticTraining::deckIndexes.begin());
}

// In his first week the one that he knows. Then one that a side quest of his chapter asks for, or else the least trained.
static const TacticConfig::Tactic& TacticToPlay() {
    if (Diary::Open().Today() <= 7) return TacticConfig::all.front();
    const auto urgency = [](const TacticConfig::Tactic& tactic) {
        const int id = TrainingIdOf(tactic.index);
        // The quests of a chapter lie in the order of the training IDs: with a first one of 100,
        // tactic 3 is asked for by quest 105. A quest that doesn't exist throws at value().
        const int quest = QuestChapter::all.at(CampaignPosition::Now().Chapter()).firstStepped + 2 + id;
        const bool isAsked = CampaignQuestRepository::GetCampaignQuestByID(quest).value().CLAIM == 0;
        // The greatest tuple wins: first a tactic that his level allows, then one that is asked
        // for, then the least trained, as the level is negated. Of two that differ only in
        // training levels 1 and 3, -1 beats -3. Equal ones go to the first in the table.
        return std::tuple(tactic.level <= ManagerLevel(), isAsked, -TacticTraining::Level(id));
    };
    return *std::ranges::max_element(TacticConfig::all, {}, urgency);
}

// Whatever a match may have asked of him, he goes back to his own formation.
void Errands::LineUp() {
    Enter("tileGamePlan", "GamePlanScreen");
    const DeckData deck = DeckPrefers::GetDeckData().value();
    // Formation and tactic are opened only if they differ, and before the auto-pick, so that it
    // works on the final plan.
    if (deck.formationIndex != 0) ChangePlan("Formation", FormationConfig::names.front());
    if (deck.tacticIndex != TacticToPlay().index) ChangePlan("Tactic", TacticToPlay().name);
    Wait(1.5);
    Tap("btnAutoPick");
    Tap("FullAuto");
    Tap("SaveTeamPick");
    Diary::Did("auto-pick");
}
