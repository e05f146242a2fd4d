/*
 * Plays training through its screens and widgets, for the most part from a hub that StartOnTheHub
 * has brought up. The data are prepared first, then Open shows the training screen on a tab, and
 * the case calls the handlers, taps, or plays a whole journey. Pass lets time go by between these,
 * which matters where a second press arrives while the first is still being shown. Results are
 * read both from the texts on the page and from what was stored.
 */
#include <doctest/doctest.h>

#include "data/missions/MainMissionRepository.h"
#include "data/tables/TrainingLogic.h"
#include "players/sale/SellLogic.h"
#include "players/squad/SquadSort.h"
#include "shell/screens/ScreenManager.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/OnTheHub.h"
#include "tests/random/RandomPlayer.h"
#include "tests/training/Trainee.h"
#include "training/LeftPanelTraining.h"
#include "training/PopupTraining.h"
#include "training/TrainingScreen.h"
#include "training/ability/AbilityLogic.h"
#include "training/ability/MidPanelTraining.h"
#include "training/older/PopupCompleted.h"
#include "training/older/TrainingConfirmPopup.h"
#include "training/older/TrainingLevelPanel.h"
#include "training/personality/PersonalityPanelTraining.h"
#include "training/rankup/CardMaterial.h"
#include "training/rankup/RankUpPanelTraining.h"
#include "training/tactics/TacticalTrainingitem.h"

namespace {
using namespace Trainee;

// The card is read at this moment, so a level set later needs TrainingScreen::LoadData to show.
// Tab 0 is ability, 1 rank-up and 2 personality.
void Open(int id, int tab = 0) {
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.TrainingStep_1 = 1;
    TutorialPlayerPrefef::SaveTutorialData(steps);
    ScreenManager::Instance->Show("TrainingScreen", TrainedPlayer::Card(id));
    Pass(0.5);
    TrainingScreen::Instance->leftPanelTraining->CLickButton(tab);
}

Object& Part(const std::string& name) { return *TrainingScreen::Instance->object().FindChild(name); }
using ::TextOf;
std::string TextOf(const std::string& name) { return TextOf(TrainingScreen::Instance->object(), name); }
// A hidden toast counts as no notice, whatever text it still holds.
std::string Notice() {
    const auto toast = Overlay::Get("shell/widgets/Toast");
    return toast->IsActive() ? TextOf(*toast, "tmpNotice") : "";
}
void Rename(int id, const char* name) { Database::Execute("UPDATE Footballer SET DISPLAYNAME = ? WHERE ID = ?", name, id); }
}  // namespace

TEST_CASE("Training: from the squad through all four tabs and back") {
    StartOnTheHub();
    // A starter, by far the best of the squad, two levels short of his cap, and a copy of him.
    const int id = SquadSort::SavedLineUpIds().at(10);
    Copy(id, 1);
    Rename(id, "Pupil");
    const int master = Add("CF", 7);
    Rename(master, "Master");
    SetRole(master, 7, 0, "1001100110");
    Database::Execute("UPDATE Footballer SET POSITION = 'LMF' WHERE ID = ?", id);
    Database::Execute("UPDATE PositionAttributeUse SET LMFS = 0 WHERE ID = ?", id);
    AbilityUse ability = TrainedPlayer::Ability(id);
    for (int column = 1; column < 32; column++) Fields::Set(ability, column, std::int64_t{82});
    AbilityRepository::UpdateAbility(ability);
    Hold(10000, 100000);
    while (TrainedPlayer::Card(id).LEVEL < 13) AbilityLogic::Train(id, 1000);
    // Sets known amounts after the preparation. The two levels left before the cap of 15 cost 230
    // and 240 experience, which makes the 2300 and 2400 coins checked below.
    Hold(600, 10000);
    const int onTheHub = TeamStrengthLogic::CalculatorCollectiveStrength();
    REQUIRE(PlayJourney("players/training") == "");
    CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() > onTheHub);
    CHECK(Coins() == 10000 - 2300 - 2400);
    // The first pick is right and the second left. A second pick needs two stars, so the journey
    // must have used the copy for a rank-up.
    CHECK(TrainedPlayer::Role(id).POINT == "0110000000");
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::TrainedPlayers)->COMPLETED == 1);
    CHECK(PlayJourney("players/training-game-plan") == "");
}

TEST_CASE("Training: a copy in the line-up has to leave it before it is used up") {
    StartOnTheHub();
    // The player trained is a copy outside the line-up, which leaves three more copies and the
    // starter himself as possible cards.
    const int starter = SquadSort::SavedLineUpIds().at(0), id = Copy(starter, 4).at(0);
    Rename(starter, "Starter");
    SetRole(id, 5, 0, "1001100110");
    Open(id);
    CHECK(PlayJourney("players/training-material") == "");
    CHECK(IsThere(starter));
}

TEST_CASE("Training: who is sold in a squad list above makes room for another, and a gained level counts at once") {
    StartOnTheHub();
    const int stays = FootballerRepository::GetListFootballer().at(0).ID, id = Add("CB");
    Hold(10'000, 100'000);
    SetLevel(id, 9);
    Open(id);
    REQUIRE(AbilityLogic::Train(id, 10'000) == AbilityLogic::Verdict::LevelUp);
    CHECK(MainMissionRepository::GetMainMissionByID(11)->COMPLETED == 1);

    // The squad list lies above the training screen, whose player is sold meanwhile. Once the list
    // is hidden, the page below has to show somebody who is still there.
    const auto squad = ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    REQUIRE(SellLogic::Sell({TrainedPlayer::Card(id)}));
    squad->HideScreen();
    Pass(0.5);
    CHECK(TrainingScreen::Instance->_footballer.ID == stays);
    CHECK(TextOf("txtNamePlayer") == TrainedPlayer::Card(stays).DISPLAYNAME);
}

TEST_CASE("Training: nothing on the ability tab answers while a level is shown") {
    StartOnTheHub();
    const int id = Add("CB");
    SetLevel(id, 14);
    Hold(1000, 10000);
    Open(id);
    MidPanelTraining& tab = *MidPanelTraining::Instance;
    // Only the first Max and the first Training may count: level 14 becomes 15 for 240 experience.
    // The other calls come while that level is being shown and must not take coins, bank a point
    // or start another level.
    for (int round = 0; round < 3; round++) {
        tab.ClickAddMaxlevel();
        tab.Training();
        tab.Training();
        tab.ClickCLearAll();
        tab.ButtonClickAdd();
        tab.Training();
        Pass(0.2);
    }
    // doctest runs the whole case again for each subcase, so both start at level 14 and both end
    // with the checks at the bottom.
    SUBCASE("until its result opens") {
        Pass(0.6);
        CHECK(Part("popupUpgradeComplete").IsActive());
    }
    SUBCASE("or until the tab opens again") {
        // Opening the tab again ends the wait. Max is answered now, but one star goes no further
        // than level 15, so nothing is selected and the price stays 0.
        TrainingScreen::Instance->leftPanelTraining->CLickButton(0);
        tab.ClickAddMaxlevel();
        CHECK(Notice() == "You need to rank him up to 2 stars");
        CHECK(TextOf("tmpPrice") == "0");
    }
    CHECK(TrainedPlayer::Card(id).LEVEL == 15);
    CHECK(TrainedPlayer::Role(id).LEVEL == 0);
    CHECK(Coins() == 10000 - 2400);
    CHECK(TextOf("txtOvrPlayer") == std::to_string(TrainedPlayer::Card(id).OVR));
}

TEST_CASE("Training: the page names the star that lets a player go on, however far beyond his limit he stands") {
    StartOnTheHub();
    const int id = Add("CB", 4);
    Open(id);
    const auto hintAt = [id](int level) {
        SetLevel(id, level);
        TrainingScreen::LoadData(TrainedPlayer::Card(id));
        return TextOf("txtHint");
    };
    CHECK(hintAt(100) == Texts::Find("He has learnt all there is to learn."));
    // Four stars reach level 60, five 80 and six 90. A four-star player at 85 is therefore told 6,
    // the first star with a limit beyond his level, and not 5.
    for (const auto& [level, star] : {std::pair(60, 5), {85, 6}, {95, 7}})
        CHECK(hintAt(level) == NoticeText(TrainingNotice::StarForLevel, star));
    CHECK(LookAt("training-star") == "");
}

TEST_CASE("Training: a double tap on Max doesn't clear the selection again") {
    StartOnTheHub();
    const int id = Add("CB");
    Hold(1000, 10000);
    Open(id);
    const auto& max = Part("listObjClearandAdd").rect;  // its twin stands in the same place
    // After the first tap Clear stands where Max was, so a quick second tap would empty the
    // selection. It has to be ignored; half a second later the same tap does clear.
    for (int tap = 0; tap < 2; tap++) Swipe(max.World().Apply(max.Bounds().Center()));
    CHECK(TextOf("txtExpAdd") == "+" + std::to_string(TrainingLogic::GetXpMissing(0, 0)));
    Pass(0.5);
    Swipe(max.World().Apply(max.Bounds().Center()));
    CHECK(TextOf("txtExpAdd") == "");
}

TEST_CASE("Training: the selection stays within the pool and the level") {
    StartOnTheHub();
    const int id = Add("CB", 7), top = Add("CB", 7);
    SetLevel(id, 3);
    SetLevel(top, 100);
    Hold(30, 400);
    Open(id);
    MidPanelTraining& tab = *MidPanelTraining::Instance;

    tab.ButtonHold(true);
    // Sixty steps make one second, in which a held button gives 9 points.
    for (int frame = 0; frame < 60; frame++) Frame::Step(1 / 60.0);
    tab.ButtonUp();
    tab.ButtonClickAdd();  // the end of a hold is no tap
    CHECK(TextOf("txtExpAdd") == "+9");
    // Level 3 needs more than the pool holds, so Max stops at 30 points for 300 coins, and one
    // more point is refused for lack of experience.
    tab.ClickAddMaxlevel();
    tab.ButtonClickAdd();
    CHECK(TextOf("tmpPrice") == "300");
    CHECK(Notice() == "You don't have enough DF EXP");

    // The 30 points were selected with 400 coins at hand. The press has to look at the coins
    // again, as 299 is one short of the price.
    Hold(30, 299);  // spent in the store meanwhile
    tab.Training();
    CHECK(Notice() == "You don't have enough coins");

    TrainingScreen::LoadData(TrainedPlayer::Card(top));
    tab.ClickAddMaxlevel();
    tab.Training();
    CHECK(Notice() == "This player is at his maximum level");
    CHECK(Coins() == 299);
}

TEST_CASE("Training: a rank-up takes each card once and gives one star") {
    StartOnTheHub();
    const int id = Add("CB", 2);
    const int byHand = Copy(id, 1).at(0);
    Open(id, 1);
    RankUpPanelTraining& tab = *RankUpPanelTraining::Instance;
    // The only copy goes into the second slot by hand. Auto-fill finds no other for the first and
    // must not use this one twice, so the set stays incomplete at 0%.
    Part("objContainerCard").Child(1)->Find<CardMaterial>()->SetDatAddPlayer(TrainedPlayer::Card(byHand));
    tab.CLickAutoFill();
    CHECK(TextOf("TxtRateSuccess") == "0%");

    Copy(id, 6);
    // Four quick rounds may give only one rank-up. It takes two of the seven copies and leaves
    // five; another would take three more and lead to four stars.
    for (int round = 0; round < 4; round++) {
        tab.CLickAutoFill();
        tab.Training();
        Pass(0.2);
    }
    CHECK(TrainedPlayer::Star(id) == 3);
    CHECK_FALSE(IsThere(byHand));
    Pass(0.4);
    CHECK(tab.UnplacedCopies().size() == 5);
    CHECK(Part("objContainerCard").ChildCount() == 3);
}

TEST_CASE("Training: a rank-up uses up the least trained card, and asks before a trained one goes") {
    StartOnTheHub();
    const int id = Add("CB", 5);
    const std::vector<int> copies = Copy(id, 3);
    const int trained = copies[0], begun = copies[1], fresh = copies[2];
    Hold(10'000, 100'000);
    REQUIRE(AbilityLogic::Train(trained, 10'000) == AbilityLogic::Verdict::LevelUp);
    REQUIRE(AbilityLogic::Train(begun, 1) == AbilityLogic::Verdict::Banked);
    Open(id, 1);
    RankUpPanelTraining& tab = *RankUpPanelTraining::Instance;
    const auto slot = [](int place) { return Part("objContainerCard").Child(place)->Find<CardMaterial>(); };
    // Slots fill from the least trained card up: nothing gathered, then one point banked, then a
    // whole level.
    tab.CLickAutoFill();
    CHECK(std::array{slot(0)->GetIdCardFillDone(), slot(1)->GetIdCardFillDone(), slot(2)->GetIdCardFillDone()} ==
          std::array{fresh, begun, trained});
    tab.Training();
    CHECK((Part("popupConfirmRankUp").IsActive() && IsThere(trained) && IsThere(fresh)));
    CHECK(LookAt("rank-up-question") == "");
    // The second call must do no harm once the cards are gone. The star isn't checked, because
    // three cards at five stars have a rate of only 48 and are used up either way.
    for (int tap = 0; tap < 2; tap++) tab.UseUp();
    CHECK_FALSE((Part("popupConfirmRankUp").IsActive() || IsThere(trained) || IsThere(fresh)));
}

TEST_CASE("Training: a second confirmation changes no personality") {
    StartOnTheHub();
    const int id = Add("CB");
    SetRole(id, 4, 0, "1001000000");
    Open(id, 2);
    PersonalityPanelTraining& tab = *PersonalityPanelTraining::Instance;
    tab.CheckTeamRoleAfterChoose({3, PersonalityLogic::Side::Left});
    CHECK(TextOf("txtTeamRoleName") == "Guardian");
    CHECK(TextOf("txtConditionBonus") == "+2 players");
    tab.CLickTraining();
    // The first confirmation writes the third pick and the second must leave it alone. Four stars
    // less three picks give the 1 that remains.
    tab.Training();
    tab.Training();
    CHECK(TrainedPlayer::Role(id).POINT == "1001100000");
    CHECK(TrainedPlayer::Role(id).TEAMROLEID == 7);
    CHECK(TextOf("txtStarRemain") == "1");
}

TEST_CASE("Training: a tactic to choose is covered while it is trained and at its top") {
    ProfilePreferences::StorePlayerLevel({20, 0});
    // Tactic 0 is at level 2 and tactic 1 at 10, and both stand in a training slot. For tactic 1
    // the top level wins over the training, so its cover says "Max level". The number after the
    // plus is the level.
    CompetitionPreferences::SetLevelAllTactical({2, 10, 0, 0, 0, 0});
    PlayerPreferBuildingConfig::SetDataSlotTrainingTactic({0, 1, -1, -1});
    const auto entry = Template::Load("training/tactics/TacticEntry").Make<TacticalTrainingitem>(&Object::Root());
    for (const auto& [id, bonus, cover] : {std::tuple{0, "63+2", "Training"}, {1, "63+10", "Max level"}, {2, "63+0", ""}}) {
        entry->orderTactical = id;
        entry->SetDataChoose(63);
        CHECK(TextOf(entry->object(), "txtBonus") == bonus);
        CHECK((entry->object().FindChild("objLock")->IsActive() ? TextOf(entry->object(), "txtLock") : "") == cover);
    }
}

TEST_CASE("Training: the older popups show what they are given") {
    StartOnTheHub();
    const int id = Add("CF");
    TrainingDataCache cache{TrainedPlayer::Card(id), TrainedPlayer::Ability(id), TrainedPlayer::Ability(id), {4, 9}, 3};
    // These changes stay in the cache, so the popup gets known gaps, such as 96 to 100 for
    // GKCATCHING, while the stored player keeps his skills.
    cache.PreviewAbilityUse.ATTACKING += 2;
    cache.OriginAbilityUse.GKCATCHING = 96;
    cache.PreviewAbilityUse.GKCATCHING = 100;
    cache.PreviewAbilityUse.GKPARRYING += 5;
    Template::Load("training/older/PopupCompleted").Make<PopupCompleted>(&Object::Root())->SetData("Curve");
    Template::Load("training/older/TrainingConfirmPopup").Make<TrainingConfirmPopup>(&Object::Root())->LoadData(cache, 91);
    Template::Load("training/older/TrainingLevelPanel").Make<TrainingLevelPanel>(&Object::Root())->SetLevelTraining(11);
    CHECK(PlayJourney("players/training-older") == "");

    const auto row = Template::Load("players/notices/TrainedAbility").Make<TrainingAbility>(&Object::Root());
    row->SetAbility(3, "SHOT POWER", 7);
    // The name in capitals is brought to the form of its text key, and the 7 passed in is shown as
    // 8 after the training.
    CHECK(row->tmpAbility->Key() == "Shot power");
    CHECK(row->tmpAfter->GetText() == "8");
}

TEST_CASE("Training: the random player finds no fault") {
    const auto enter = [] {
        const int id = SquadSort::SavedLineUpIds().at(0);
        // Two copies give the rank-up tab something to use up.
        Copy(id, 2);
        ScreenManager::Instance->Show("TrainingScreen", TrainedPlayer::Card(id));
    };
    CHECK(RandomPlayer::Play({.seed = 2, .steps = 200, .enter = enter}) == "");
}
