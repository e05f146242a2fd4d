// Every place that names the club's strength names the same one, whatever has happened to the club.
#include <doctest/doctest.h>

#include "account/DataSeverSaveLoad.h"
#include "account/StartOver.h"
#include "account/save/CloudSave.h"
#include "campaign/cups/ExhibitionScreen.h"
#include "campaign/cups/ItemMatchExhibition.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "data/missions/MainMissionRepository.h"
#include "events/chapter/EventChapterTicket.h"
#include "events/timeline/ItemEvent.h"
#include "gameplan/screen/GamePlanPanel.h"
#include "leagues/season/rules/MacthDaySeasonLeagueLogic.h"
#include "players/sale/SellLogic.h"
#include "ranking/api/DataUserChallenge.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/training/Trainee.h"
#include "training/ability/AbilityLogic.h"

namespace {

// Hides whatever is open and gives the game half a second to settle, so that the next screen is
// opened afresh and not on top of an older one.
void BackToTheHub() {
    ScreenManager::Instance->HideAll();
    Pass(0.5);
}

// The number that the screen shows at this place.
int On(
    const char* name, const char* label, const std::function<void(Object&)>& open = [](Object&) {}) {
    // Opens the screen by name, lets it build, runs the extra taps that bring up the wanted panel,
    // and reads the first text shown under the label. The waits matter, because the text is read
    // from the live objects and not from the logic behind them.
    const auto screen = ScreenManager::Instance->Show(name);
    Pass(0.5);
    open(screen->object());
    Pass(0.1);
    std::string digits = Shown(label, screen->object()).at(0);
    // Only the digits are kept, so a separator or a word around the number does no harm: "1,234"
    // becomes 1234. A text without digits makes std::stoi throw, which fails the test.
    std::erase_if(digits, [](char c) { return !std::isdigit(static_cast<unsigned char>(c)); });
    BackToTheHub();
    return std::stoi(digits);
}

template <class Item>
void TapAll(Object& screen, void (Item::*tap)()) {
    // Items that are inactive are passed over, since a player couldn't tap them either.
    for (const auto& item : AllOf<Item>(screen))
        if (item->IsActive()) ((*item).*tap)();
}

// Collects the strength from each place under a readable name. The first five ask the logic
// directly, the others go through a screen. Entries in braces are evaluated from top to bottom, so
// the screens open one after another, and each is left before the next.
std::map<std::string, int> Strengths() {
    constexpr const char* board = "txtMyTeamCollectiveStrength";
    std::map<std::string, int> places{
        {"season league", MacthDaySeasonLeagueLogic::SideOfUser().value().Cs},
        {"ranked room", DataUserChallenge::CreateDataUser().collectiveStrength},
        {"ranked line-up", DataUserChallenge::CreateDataUserRankingChallenge().collectiveStrength},
        {"leaderboard", DataSeverSaveLoad::GetLeaderboardToSave().Cs},
        {"cloud save", DataSeverSaveLoad::GetDeckDatatoSave().collectiveStrength},
        {"profile", On("ProfileScreen", "tmpTotalPower")},
        {"daily league", On("LeagueScreen", "txtovrTeam")},
        {"campaign", On("CampaignScreen", board, [](Object& screen) { TapAll(screen, &ItemMatchCampaign::CLickMatch); })},
        {"chapter event", On("EventScreen", board, [](Object& screen) { AllOf<EventChapterTicket>(screen).at(0)->Open(); })},
        {"timeline event", On("EventNewScreen", board, [](Object& screen) { AllOf<ItemEvent>(screen).at(0)->CLickMatch(); })},
    };
    places["cups"] = On("ExhibitionScreen", board, [](Object& screen) {
        ExhibitionScreen::Instance->OpenPanelMatchExhibition(0);
        TapAll(screen, &ItemMatchExhibition::CLickItemKick);
    });
    // The screen before a match shows the match that was chosen last, so one has to be chosen
    // first.
    MatchSource::Choose(MatchKind::Replay, 2);
    places["before a match"] = On("PrepareScreen", "tmpLeftCollectiveStrength");
    return places;
}

// As the finger does it in the game plan.
void ExchangeStarters(std::size_t one, std::size_t other) {
    // The game plan must be on the screen, as its instance is used without a check. Both numbers
    // are places in the list of cards on the pitch, and the card has to be lifted before it can be
    // let go over the other.
    GamePlanPanel& plan = *GamePlanPanel::Instance;
    plan.Lift(*plan.pitch->Cards().at(one));
    plan.LetGo(plan.pitch->Cards().at(other));
}

}  // namespace

TEST_CASE("One club has one strength") {
    StartWith(12);
    PassMatchTutorials();
    Trainee::Hold(500'000, 5'000'000);
    BackToTheHub();

    int before = 0;
    // With changes set, the strength must also differ from that of the last check, which proves
    // that the step had an effect. Without it nothing is said about a change; the places must
    // still agree with each other.
    const auto check = [&](const std::string& after, bool changes) {
        CAPTURE(after);
        BackToTheHub();
        const std::map<std::string, int> places = Strengths();
        const int strength = On("GamePlanScreen", "tmpTotalPower");  // the last, since it rates everybody anew
        for (const auto& [place, named] : places) {
            CAPTURE(place);
            CHECK(named == strength);
        }
        if (changes) CHECK(strength != before);
        before = strength;
    };
    // As before is still 0, this also demands a strength other than 0 at the start.
    check("the start", true);

    ScreenManager::Instance->Show("GamePlanScreen");
    Pass(1.5);
    ExchangeStarters(1, 3);
    ExchangeStarters(2, 4);
    check("an exchange of strikers and defenders", true);

    // Every player gets the same type and a level of 2000 straight in the table, so that the match
    // that follows brings level-ups.
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TYPE = 5, LEVEL = 2000");
    MatchSource::Choose(MatchKind::Replay, 2);
    PlayMatch(2, 0);
    BackToTheHub();
    // The mission must have recorded the new strength by itself, before any screen is opened that
    // might work it out again.
    CHECK(MainMissionRepository::GetMainMissionByID(MainMissions::CollectiveStrength)->COMPLETED ==
          TeamStrengthLogic::CalculatorCollectiveStrength());
    check("level-ups in a match", true);

    const int starter = DeckPrefers::GetDeckData()->ListMain.at(0)->_id;
    Trainee::SetRole(starter, 7);
    ScreenManager::Instance->Show("TrainingScreen", TrainedPlayer::Card(starter));
    Pass(0.5);
    for (int level = 0; level < 5; level++) REQUIRE(AbilityLogic::Train(starter, 100'000) == AbilityLogic::Verdict::LevelUp);
    // The training screen is left by showing another one over it, not through BackToTheHub, so the
    // strength has to follow on this way out as well.
    ScreenManager::Instance->Show("SquadListScreen");
    Pass(0.5);
    check("training that was left by another screen's home button", true);

    // A reserve is neither a starter nor a substitute, so his sale isn't expected to move the
    // strength.
    const int reserve = DeckPrefers::GetDeckData()->ListReserves.at(0)->_id;
    REQUIRE(SellLogic::Sell({TrainedPlayer::Card(reserve)}));
    check("a sale", false);

    // The save is taken before the next match raises the levels, so the club that is restored
    // differs from the one in memory. Anything still remembered from after the match would then
    // show as a place that disagrees.
    const CloudSave save = CloudSave::Gather();
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET LEVEL = 2000");
    MatchSource::Choose(MatchKind::Replay, 2);
    PlayMatch(2, 0);
    save.Restore();
    StartOver::FollowSave();
    // Going through the login scene and back to Home loads the game again on top of the restored
    // data.
    Scenes::Load("LoginScene");
    Pass(1);
    Scenes::Load("Home");
    Pass(1);
    check("a restore from the cloud", false);
}
