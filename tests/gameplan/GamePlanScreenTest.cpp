/*
 * Works the game plan screen with drags, popups and journeys, and compares what it draws with the
 * saved deck. The small helpers read both sides, and CheckLineUp holds them against each other
 * after a change. A case sets up its club before it opens the screen, then lets time pass until
 * cards and popups have come to rest, because a drag that starts too early isn't taken. Screen,
 * deck, caches and database are shared by the steps of a case, so their order matters.
 */
#include <doctest/doctest.h>
#include <sys/wait.h>
#include <unistd.h>

#include "base/Numbers.h"
#include "base/Random.h"
#include "data/missions/MissionRows.h"
#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/deck/LineUpLogic.h"
#include "gameplan/older/PlainPick.h"
#include "gameplan/screen/AutoPickController.h"
#include "gameplan/screen/DeckPlan.h"
#include "gameplan/screen/InformationPopup.h"
#include "gameplan/screen/PopUpController.h"
#include "gameplan/screen/ReservePopupCtrler.h"
#include "gameplan/screen/RolePopupCtrl.h"
#include "gameplan/screen/SingleDeckInstruction.h"
#include "media/Window.h"
#include "onboarding/FirstRun.h"
#include "onboarding/overlay/TutorialController.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "storage/File.h"
#include "storage/Json.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/GamePlan.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/Squad.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Canvas.h"
#include "ui/lists/ScrollView.h"

namespace {

// Reads the store afresh on each call. Players taken from an earlier result don't follow later
// changes, and without a stored deck value() throws.
DeckData Saved() { return DeckPrefers::GetDeckData(1).value(); }
// The pitch's own list and not a copy. Take a copy, as ChangeAtRandom does, where the cards of one
// moment are needed.
const std::vector<Pitch::Card>& Starters() { return GamePlanPanel::Instance->pitch->Cards(); }
Vec2 PlaceOf(const Pitch::Card& card) { return card->rect().WorldPosition(); }
Ref<Object> Part(const char* name) { return GamePlanScreen::Instance->object().FindChild(name); }

template <class Panel>
std::vector<Pitch::Card> CardsIn() {
    std::vector<Pitch::Card> cards;
    GamePlanScreen::Instance->FindBelow<Panel>()->object().FindAll(cards);
    return cards;
}

// Reads all the steps and writes them back, so that the other lessons keep their state. 0 is a
// lesson still to be played, 1 a finished one.
void SetLessons(int first, int second) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.GamePlanStep_1 = first;
    steps.GamePlanStep_2 = second;
    TutorialPlayerPrefef::SaveTutorialData(steps);
}

// Eleven different players with their slots' ratings, as the pitch shows them; roles with starters; the hub's strength.
void CheckLineUp() {
    const DeckData deck = Saved();
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
    REQUIRE(deck.ListMain.size() == 11);
    std::set<int> ids;
    for (std::size_t i = 0; i < slots.size(); i++) {
        const PlayerFormation& player = *deck.ListMain[i];
        ids.insert(player._id);
        REQUIRE(player.roleInPitch == slots[i]._role);
        REQUIRE(player._attribute == player.GetCurrentAttribute());
        REQUIRE(Starters()[i]->_playerFormation->_id == player._id);
        REQUIRE(TextOf(Starters()[i]->object(), "tmpOvr") == std::to_string(player._attribute));
    }
    REQUIRE(deck.ListRole.size() == 5);
    // This has to come before the substitutes are added: the set still holds the eleven alone, so
    // a role held by somebody on the bench fails.
    for (const auto& holder : deck.ListRole) REQUIRE(ids.contains(holder->_id));
    for (const auto& card : GamePlanPanel::Instance->Bench()) ids.insert(card->_playerFormation->_id);
    for (const auto& player : deck.ListSub) ids.insert(player->_id);
    // Eleven starters and twelve substitutes. The bench's cards and the saved substitutes go into
    // the same set, so a player in two places makes it smaller, and a card that differs from the
    // save makes it larger.
    REQUIRE(ids.size() == 23);
    REQUIRE_FALSE(GamePlanPanel::Instance->IsDragging());
    REQUIRE(TextOf(*Part("summary"), "tmpTotalPower") == N0(TeamStrengthLogic::CalculatorCollectiveStrength()));
}

void ChangeAtRandom(int changes) {
    StartWith(6);
    OpenGamePlan();
    const auto popups = PopUpController::Instance;
    const auto plan = popups->Find<DeckPlan>();
    plan->SaveFormation(0);  // a first deck has no roles of slots yet
    // The fixed seed gives the same changes on each run, so the captured i is enough to find a
    // failing one again.
    RandomStream random(7);
    std::set<std::string> lineUps;
    for (int i = 0; i < changes; i++) {
        std::vector<Pitch::Card> from = Starters(), to = Starters();
        for (auto* cards : {&from, &to}) std::ranges::copy(GamePlanPanel::Instance->Bench(), std::back_inserter(*cards));
        const int kind = random.Below(10);
        if (kind == 0) {
            popups->ShowFormationPopup();
            // A preview that isn't saved has to be gone when the popup closes, since CheckLineUp
            // compares the cards with the saved deck.
            plan->Preview(random.Below(28));
            if (random.Chance(0.5)) plan->SaveFormation(random.Below(28));
            plan->ClosePopup();
        } else if (kind == 1) {
            AutoPickController::Instance->FullAuto();
            random.Chance(0.5) ? AutoPickController::Instance->SaveTeamPick() : AutoPickController::Instance->ResetTeamPick();
        } else {
            // Kind 2 drags a reserve to the pitch or bench, kind 3 a starter to a role. The other
            // kinds that get here drag between pitch and bench. A popup needs its second to come
            // in before its cards can be carried.
            if (kind == 2) popups->ShowReservePopup();
            if (kind == 3) popups->FindBelow<PanelUnSub>()->Open(PanelUnSub::Roles);
            if (kind <= 3) Pass(1);
            if (kind == 2) from = CardsIn<ReservePopupCtrler>();
            // The comma puts both assignments under the one condition.
            if (kind == 3) from = Starters(), to = CardsIn<RolePopupCtrl>();
            const Vec2 target = PlaceOf(random.Pick(to));
            const std::string before = Json::Write(Saved());
            Carry(*random.Pick(from), target);
            REQUIRE(GamePlanPanel::Instance->IsDragging());
            // About one drag in four is cancelled, and then the saved deck must be the same to the
            // letter.
            if (random.Chance(0.25)) {
                Touches::Cancel();
                REQUIRE(Json::Write(Saved()) == before);
            } else
                LetGoAt(target);
            if (kind == 3) popups->FindBelow<PanelUnSub>()->Open(PanelUnSub::Substitutes);
        }
        for (int frame = 0; frame < (kind == 3 ? 10 : 4); frame++) Frame::Step(0.1);
        CAPTURE(i);
        CheckLineUp();
        lineUps.insert(Json::Write(Saved()));
    }
    // Guards against a run in which the drags quietly do nothing. Of 30 changes, at least 11 must
    // have left a line-up not seen before.
    CHECK(std::ssize(lineUps) > changes / 3);
}

}  // namespace

TEST_CASE("Game plan: everything is changed by hand, and is there after a kill") {
    // The first run is played in a child process. Nothing it holds in memory reaches the parent,
    // which therefore sees only what was written to storage.
    if (fork() == 0) {
        StartWith(3);
        ProfilePreferences::StorePlayerLevel({10, 0});
        const std::string nation = InformationRepository::GetInformationByID(Saved().ListMain[0]->_id)->NATIONAL;
        PlayerPreferConfigNew::SetNationalChemistryUse({PlayerInfoLogic::GetNational(nation), 0, 0, 0});
        constexpr int commander = 15;  // a team role with all three effects
        Database::Execute("UPDATE FootballerTeamRole SET TEAMROLEID = ?", commander);
        ScreenManager::Instance->Show("GamePlanScreen");
        File::Replace("failure.txt", PlayJourney("gameplan/game-plan"));
        File::Replace("deck.json", Json::Write(Saved()));
        // Ends the child at once, without destructors or exit handlers, so nothing can be saved on
        // the way out. It also keeps the child from running the remaining tests.
        _exit(0);
    }
    wait(nullptr);
    // A child that died before it wrote its result leaves no file, and the fallback text makes
    // this fail.
    REQUIRE(Assets::Read("failure.txt").value_or("the first run didn't end") == "");
    Scenes::Load("LoginScene");
    REQUIRE(PlayJourney("gameplan/game-plan-again") == "");
    CHECK(Json::Write(Saved()) == Assets::Read("deck.json").value());
    CHECK(Saved().tacticIndex == 3);
    CHECK(Saved().listStrategy == Ints{0, 0, 1, 0, 1});
    CHECK(CompetitionPreferences::GetTeamPlayStyle() == Ints{-1, 1, -1, -1, -1, -1, -1, 2});
}

TEST_CASE("Game plan: random changes always leave a whole line-up") { ChangeAtRandom(30); }
TEST_CASE("Game plan: thousands of random changes" * doctest::skip()) { ChangeAtRandom(2000); }

TEST_CASE("Game plan: the comparison tells what a swap would do") {
    StartWith(0);
    ScreenManager::Instance->Show("GamePlanScreen");
    Pass(0.6);
    Carry(*Starters()[1], {0, 0});
    CHECK_FALSE(GamePlanPanel::Instance->IsDragging());  // the screen is still coming in
    LetGoAt({0, 0});
    Pass(1);

    // Copies of the players, because the cards will show others after the drop.
    const PlayerFormation striker = *Starters()[1]->_playerFormation, back = *Starters()[3]->_playerFormation;
    const Vec2 target = PlaceOf(Starters()[3]);
    Carry(*Starters()[1], target);
    // The striker is rated for the place he is held over, not for his own, and the difference is
    // taken against the man who stands there.
    const int there = LineUpLogic::RatingAt(striker._id, back._role);
    CHECK(TextOf(*Part("rowOvr"), "tmpLeft") == std::to_string(there));
    CHECK(TextOf(*Part("rowOvr"), "tmpDifference") == std::to_string(there - back._attribute));
    const auto attackingOf = [](const PlayerFormation& player) { return AbilityRepository::GetAbilityInDbByIndex(player._id)->ATTACKING; };
    // The "+" below is written by hand, which is right only while the striker attacks better.
    REQUIRE(attackingOf(striker) > attackingOf(back));
    CHECK(TextOf(*Part("rowsAbility"), "tmpDifference") == "+" + std::to_string(attackingOf(striker) - attackingOf(back)));
    CHECK(PlayJourney("gameplan/game-plan-dragging") == "");
    const std::string promised = TextOf(*Part("rowTeam"), "tmpRight");

    // Away from every card there is nobody to compare with: his own rating returns and the team's
    // new strength disappears.
    Touches::Move(0, {-900, 500});
    Pass(0.1);
    CHECK(TextOf(*Part("rowOvr"), "tmpLeft") == std::to_string(striker._attribute));
    CHECK(TextOf(*Part("rowTeam"), "tmpRight") == "");
    LetGoAt(target);
    CHECK(Saved().ListMain[3]->_id == striker._id);
    CHECK(TextOf(*Part("summary"), "tmpTotalPower") == promised);

    // A starter and a substitute bring the same, whichever of them is carried.
    const Pitch::Card starter = Starters()[2], substitute = GamePlanPanel::Instance->Bench()[0];
    std::set<std::string> differences;
    for (const auto& [from, to] : {std::pair{starter, substitute}, {substitute, starter}}) {
        Pass(1);
        Carry(*from, PlaceOf(to));
        differences.insert(TextOf(*Part("rowOvr"), "tmpDifference") + " " + TextOf(*Part("rowsAbility"), "tmpDifference"));
        // Without the cancel the second direction would start from a changed line-up.
        Touches::Cancel();
    }
    CHECK(differences.size() == 1);
    // Two empty comparisons would also be equal, and this rules them out.
    CHECK_FALSE(differences.contains(" "));
}

TEST_CASE("Game plan: a pick counts once when it is kept, and not at all when the screen is left") {
    StartWith(2);
    OpenGamePlan();
    // The strength of the line-up being worked on. CalculatorCollectiveStrength tells that of the
    // kept one, and the two differ between a pick and its saving or reset.
    const auto laidOut = [] { return TeamStrengthLogic::TotalsOf(LineUpLogic::Working()).strength; };
    const int strength = laidOut();
    AutoPickController::Instance->FullAuto();
    REQUIRE(laidOut() != strength);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == strength);
    GamePlanPanel::Instance->ClickTransform();
    REQUIRE(Starters().at(0)->object().FindChild("objCondition")->IsActive());
    const int stamina = AbilityRepository::GetAbilityInDbByIndex(Starters().at(0)->_playerFormation->_id).value().STAMINA;
    CHECK(Starters().at(0)->object().FindChild("sliderStamina")->Find<Image>()->Fill() == doctest::Approx(stamina / 100.0));
    AutoPickController::Instance->ResetTeamPick();
    CHECK_FALSE(Starters().at(0)->object().FindChild("objCondition")->IsActive());  // it told those of the pick

    AutoPickController::Instance->FullAuto();
    // Leaves with the pick neither kept nor reset. The working line-up has to fall back to the old
    // one by itself.
    GamePlanScreen::Instance->Back();
    Pass(1);
    CHECK(laidOut() == strength);

    OpenGamePlan();
    // A target of 5 leaves room, so that a second count for the second save would show as 2.
    Database::Execute("UPDATE DailyMission SET TARGET = 5, STATUS = 0, COMPLETED = 0, TYPE = 4");
    AutoPickController::Instance->FullAuto();
    AutoPickController::Instance->SaveTeamPick();
    AutoPickController::Instance->SaveTeamPick();
    CHECK(Database::Query<DailyMission>("SELECT * FROM DailyMission").at(0).COMPLETED == 1);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == laidOut());
    CheckLineUp();
}

TEST_CASE("Game plan: reserves come in batches, and a second card of a starter stays among them") {
    StartWith(40);
    // The same player as the first starter, added again as a card of his own, is the one to be
    // looked for among the reserves.
    const PlayersUse twin = PlayerRepository::GetPlayerByIdx(Saved().ListMain[0]->_id).value();
    FootballerRepository::AddPlayerToFootballerTable(twin, 1, false);
    OpenGamePlan();
    PopUpController::Instance->ShowReservePopup();
    Pass(1);
    CHECK(CardsIn<ReservePopupCtrler>().size() == 30);
    // The list begins with 30 cards. Moving it to 0 and waiting brings further ones, twice here,
    // so that the second card is among them.
    Part("listCardType1")->Find<ScrollView>()->SetPosition(0);
    Pass(0.5);
    Part("listCardType1")->Find<ScrollView>()->SetPosition(0);
    Pass(0.5);

    const auto cards = CardsIn<ReservePopupCtrler>();
    const auto second = std::ranges::find(cards, twin.DISPLAYNAME, [](const auto& card) { return card->_playerFormation->_displayName; });
    REQUIRE(second != cards.end());
    for (const auto& card : {*second, cards[0]}) {
        Part("listCardType1")->Find<ScrollView>()->ScrollTo(card->object());
        Pass(0.4);
        Carry(*card, {-900, 500});
        // The second card of a man who already plays can't be lifted, while another reserve can.
        // Otherwise he could stand on the pitch twice.
        CHECK(GamePlanPanel::Instance->IsDragging() == (card != *second));
        LetGoAt({-900, 500});
    }
}

TEST_CASE("Game plan: in no formation does a card cover another, on phone and tablet") {
    StartWith(0);
    OpenGamePlan();
    // What a card takes with name, slot's label and badge.
    for (const auto& [height, room] : {std::pair{720, Vec2{164, 226}}, {540, Vec2{164, 198}}}) {
        Window::Resize(960, height);
        Pass(0.1);
        for (int formation = 0; formation < std::ssize(FormationConfig::names); formation++) {
            // Draws the formation without saving it, so the deck is the same for each round and
            // both window sizes.
            GamePlanPanel::Instance->pitch->FillPlayerDontSave(formation);
            Pass(0.3);
            CAPTURE(FormationConfig::names[formation]);
            for (const auto& card : Starters())
                for (const auto& other : Starters()) {
                    // Two cards are clear of each other as soon as one direction has room enough.
                    // At a height of 720, 100 across and 230 up is enough because of the 226; 100
                    // and 210 is not, though it would be at 540.
                    const Vec2 away = PlaceOf(card) - PlaceOf(other);
                    CHECK((card == other || std::abs(away.x) >= room.x || std::abs(away.y) >= room.y));
                }
            // Pictures are taken only if SHOTS names a folder.
            if (const char* folder = std::getenv("SHOTS"))
                Canvas::Shot(std::filesystem::path(folder) /
                             ("formation-" + std::to_string(height) + "-" + std::to_string(formation) + ".png"));
        }
    }
}

TEST_CASE("Game plan: another user's line-up is shown as far as it goes") {
    StartWith(0);
    OpenGamePlan();
    // Only two of eleven places are given. The first player is not from this squad, so his rating
    // must come from the entry itself; the second is null and leaves an empty card.
    GamePlanPanel::Instance->pitch->FillRanking(99, {Squad::Player(987654, 81), nullptr});
    CHECK(TextOf(Starters()[0]->object(), "tmpOvr") == "81");
    CHECK(Starters()[1]->object().tag == PlayerFormationScript::emptyTag);
}

TEST_CASE("Game plan: two lessons, each until it was finished") {
    StartWith(1);
    SetLessons(0, 0);
    // The captain is confirmed before the strength is read, so a gain measured from it is due to
    // the lesson and not to his arrival.
    const int captain = FirstRun::ConfirmCaptain(FirstRun::captains[2]), strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    ScreenManager::Instance->Show("GamePlanScreen");
    REQUIRE(PlayJourney("gameplan/game-plan-lessons") == "");
    CHECK(Saved().ListRole[0]->_id == captain);
    // He plays once, and in his own position.
    CHECK(std::ranges::count_if(Saved().ListMain,
                                [&](const auto& player) { return player->_id == captain && player->roleInPitch == player->_role; }) == 1);
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() > strength);
    CHECK(TutorialPlayerPrefef::GetTutorialData().GamePlanStep_1 == 1);

    SetLessons(1, 0);
    ScreenManager::Instance->Show("GamePlanScreen");
    REQUIRE(PlayJourney("gameplan/game-plan-lessons-2") == "");
    OpenGamePlan();
    // With both lessons finished neither may open again. The inner brackets are needed because
    // doctest can't take an || apart.
    CHECK_FALSE((Part("firstTutorial")->IsActive() || Part("secondTutorial")->IsActive()));
}

// Each drag of the lesson ends beside the marked card, or somewhere else on the canvas.
static void PlaySwapLesson(int drags, std::optional<Vec2> elsewhere) {
    StartWith(1);
    const int captain = FirstRun::ConfirmCaptain(FirstRun::captains[0]), strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    SetLessons(0, 0);
    ScreenManager::Instance->Show("GamePlanScreen");
    Pass(2);
    const auto lesson = Part("firstTutorial")->Find<TutorialController>();
    for (int part = 0; part < 2; part++) lesson->Next();
    const auto card = [](const char* name) { return GamePlanScreen::Instance->object().FindChild(name)->Find<PlayerFormationScript>(); };
    // Without another place given, the drag ends 150 above the marked starter: near him, but not
    // on him.
    const Vec2 end = elsewhere.value_or(PlaceOf(card("lessonStarter")) + Vec2{0, 150});
    for (int drag = 1; drag <= drags; drag++) {
        Pass(0.5);
        // A drag that led nowhere takes the lesson back to part 2, from where the next round opens
        // the reserves again.
        REQUIRE(lesson->CurrentIndex() == 2);
        PopUpController::Instance->ShowReservePopup();
        lesson->Next();
        Pass(1);
        Carry(*card("lessonCaptain"), end);
        LetGoAt(end);
    }
    Pass(0.5);
    // Part 4 follows the swap, whether the player or the coach made it.
    CHECK(lesson->CurrentIndex() == 4);
    CHECK(std::ranges::count(Saved().ListMain, captain, [](const auto& player) { return player->_id; }) == 1);
    // What he gives as a player and as the captain is told as one gain.
    const std::string gain = GamePlanScreen::Instance->object().FindChild("popupAnimCS")->FindChild("txtCsAdd")->Find<Text>()->GetText();
    CHECK(gain == "+" + std::to_string(TeamStrengthLogic::CalculatorCollectiveStrength() - strength));
}

TEST_CASE("Game plan: the lesson of the swap takes a drag that is nearly right") { PlaySwapLesson(1, {}); }
TEST_CASE("Game plan: after three drags that led nowhere the coach does the lesson's swap") { PlaySwapLesson(3, Vec2{-900, 0}); }

TEST_CASE("Game plan: no popup opens under the lesson of the swap, which is left out when the captain plays") {
    StartWith(1);
    // Starts the lesson afresh and passes its first two parts. It then stands at 2 if the captain
    // has to be brought on, and at 4 if that is left out.
    const auto begin = [] {
        SetLessons(0, 0);
        ScreenManager::Instance->Show("GamePlanScreen");
        Pass(2);
        const auto lesson = Part("firstTutorial")->Find<TutorialController>();
        for (int part = 0; part < 2; part++) lesson->Next();
        Pass(0.5);
        return lesson;
    };
    CHECK(begin()->CurrentIndex() == 4);  // nobody to bring on
    GamePlanScreen::Instance->Back();
    Pass(1);

    FirstRun::ConfirmCaptain(FirstRun::captains[0]);
    const auto lesson = begin();
    const auto popups = PopUpController::Instance;
    CHECK(lesson->CurrentIndex() == 2);
    popups->ShowReservePopup();
    lesson->Next();
    Pass(0.5);
    popups->UpdateGamePlanPitch();  // as when his card is lifted
    popups->ShowFormationPopup();
    // Dragging is still allowed, so the formation popup stayed shut and the lesson's card can be
    // carried.
    CHECK(popups->AllowsDrag());
    Pass(0.1);
    CHECK(lesson->CurrentIndex() == 2);  // he was let go
}

TEST_CASE("Game plan, older: the pitch shows the home cache, whose reserves are read afresh") {
    StartWith(3);
    OpenGamePlan();
    // A reference to the cache itself: the swap changes what the pitch is filled from, but not the
    // saved deck. That is why card 1 shows the saved player 2 below.
    DeckPlayers& starters = LocalCachingHome::ListMainFootballer;
    std::swap(starters[1], starters[2]);
    LocalCachingHome::ListReverseFootballer.clear();
    PlainPick::FillDeck1Ver2DontUpdateEvent(*GamePlanPanel::Instance->pitch);
    CHECK(Starters()[1]->_playerFormation->_id == Saved().ListMain[2]->_id);
    // The list was emptied above, so its players can only have been read again: all footballers
    // less the 11 starters and 12 substitutes.
    CHECK(LocalCachingHome::ListReverseFootballer.size() == FootballerRepository::GetListFootballer().size() - 23);
}

TEST_CASE("Game plan: the random player finds no fault") {
    // The fixed seed makes the 120 steps repeatable. An empty text means that no fault was met.
    CHECK(RandomPlayer::Play({.seed = 2, .steps = 120, .enter = [] { ScreenManager::Instance->Show("GamePlanScreen"); }}) == "");
}
