// Prints how long the things take that a player waits for.
#include <time.h>

#include <cstdio>

#include "base/Assets.h"
#include "data/AbilityRepository.h"
#include "data/FootballerTeamRoleRepository.h"
#include "data/InformationRepository.h"
#include "data/PlayerFormationAdapter.h"
#include "data/PlayerRepository.h"
#include "data/PositionAttributeRepository.h"
#include "data/TeamRepository.h"
#include "data/TeamRoleRepository.h"
#include "gameplan/FormationLogic.h"
#include "media/Window.h"
#include "players/SquadListScreen.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "shell/ScreenManager.h"
#include "shell/hub/NewHomeScreen.h"
#include "state/DeckPrefers.h"
#include "state/LocalCachingHome.h"
#include "state/PlayerPreferConfigNew.h"
#include "storage/Preferences.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/StartedGame.h"

namespace {

// The mean of as many runs as fit into a fifth of a second.
template <class Work>
void Measure(const char* what, const Work& work) {
    using Time = std::chrono::steady_clock;
    // One run goes ahead untimed, so that what is only done the first time doesn't raise the mean.
    work();
    const auto start = Time::now();
    int runs = 0;
    std::chrono::duration<double, std::micro> passed{};
    // The clock is read after each run, so at least one is counted and the division below has no
    // zero. Work of 300 ms runs once here and is printed as 300,000 µs.
    do {
        work();
        runs++;
        passed = Time::now() - start;
    } while (passed.count() < 200'000);
    std::printf("%-50s %10.1f µs\n", what, passed.count() / runs);
}

// One line-up's strength, with all chemistry slots in use. The rules alone work on rows that were read before.
void MeasureStrength() {
    AbilityRepository abilities;
    FootballerTeamRoleRepository roles;
    InformationRepository information;
    PlayerRepository players;
    PositionAttributeRepository ratings;
    TeamRepository teams;
    TeamRoleRepository teamRoles;
    for (BaseRepository* repository :
         std::initializer_list<BaseRepository*>{&abilities, &roles, &information, &players, &ratings, &teams, &teamRoles})
        repository->init();

    const Teams club = teams.GetTeamInDbByIndex(190).value();
    const DeckPlayers squad =
        PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(players.GetListPlayerByTeamId(club.ID), true);
    DeckData deck;
    // The line-up goes both into the deck that is saved and into LocalCachingHome. The strength
    // functions measured below without arguments can only find it in such shared state, so all of
    // this has to be set before the first of them runs.
    deck.ListMain = LocalCachingHome::ListMainFootballer = TeamStrengthLogic::GetMain(FormationLogic::GetDefaultFormation(), squad);
    deck.ListSub = LocalCachingHome::ListSubFootballer = TeamStrengthLogic::GetSub(squad);
    // The first of the main players stands for the roles, so the main list must not be empty.
    deck.ListRole = {deck.ListMain[0]};
    DeckPrefers::SaveDeckData(deck);
    PlayerPreferConfigNew::SetClubChemistryUse({club.ID, 1, 2, 3, 4});
    PlayerPreferConfigNew::SetNationalChemistryUse({196, 24, 61, 165});
    PlayerPreferConfigNew::SetLeagueChemistryUse({club.LEAGUEID, 1, 2});

    Measure("One player: catalogue row", [&] { players.GetPlayerUseWithID(3457); });
    Measure("  biography", [&] { information.GetInformationByID(3457); });
    Measure("  skills", [&] { abilities.GetAbilityInDbByIndex(3457); });
    Measure("  ratings", [&] { ratings.GetPositionAttributeByID(3457); });
    Measure("Strength of deck 1", [] { TeamStrengthLogic::CalculatorCollectiveStrength(); });
    Measure("  its chemistry", [] { TeamStrengthLogic::GetValueBuffChemistry(); });
    Measure("  its styles", [] { TeamStrengthLogic::TotalTacticalPlayers(); });
    Measure("  reading the saved deck", [] { DeckPrefers::GetDeckData(); });
    // One row for each player of both lists is fetched here, outside the measured work, so that
    // the last figure holds no reading of abilities.
    std::vector<AbilityUse> rows;
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list) rows.push_back(abilities.GetAbilityInDbByIndex(player->_id).value());
    Measure("  the rules alone", [&] {
        StyleSums sums{};
        for (const AbilityUse& row : rows) {
            const StyleSums values = TeamStrengthLogic::Tactical1Player(TeamStrengthLogic::CalculatorTactical(row, 6));
            // Styles are added up place by place over all the players, and the fit is then worked
            // out from the team's sums.
            for (std::size_t i = 0; i < sums.size(); i++) sums[i] += values[i];
        }
        return TeamStrengthLogic::GetCollectiveStrength(TeamStrengthLogic::TotalOvr16Player(),
                                                        static_cast<float>(TeamStrengthLogic::GetTacticFit(3, Zeros(6), sums)));
    });
    Measure("Strength of a club with its automatic line-up", [&] { TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(club); });
}

void MeasureStorage() {
    Measure("All tables put back as they were shipped", [] {
        Database::ReplaceAll(Assets::Folder().parent_path() / "made/game.db");
        // The commit is part of the measured work, so the figure includes what it costs to store
        // the change.
        Storage::CommitFrame();
    });
    Measure("A frame that changed a row and a preference", [] {
        // Both values grow by one in each run, so every commit has a real change to store. Writing
        // the same value again could measure less.
        Database::Execute("UPDATE Information SET AGE = AGE + 1 WHERE ID = 1");
        Preferences::SetInt("Football_Coin", Preferences::GetInt("Football_Coin") + 1);
        Storage::CommitFrame();
    });
}

// The hub's whole data: badges, line-up, next opponent, market, missions. Then the frame that shows it.
void MeasureHub() {
    Scenes::Load("LoginScene");
    Pass(1);
    // The measures below call NewHomeScreen::Instance directly, so the Home scene has to be loaded
    // and running first.
    Scenes::Load("Home");
    Pass(2);
    Measure("One hub refresh", [] { NewHomeScreen::Instance->LoadData(); });
    // This repeats the refresh and adds a frame. The frame's own share is the difference: 900 µs
    // above and 1,500 µs here would make it 600.
    Measure("  with its frame", [] {
        NewHomeScreen::Instance->LoadData();
        Frame::Step(1 / 60.0);
    });
}

// What the main thread does in the frames after an action. Nothing is drawn: without a graphics card that is the driver's work.
template <class Work>
void MeasureFrames(const char* what, const Work& work) {
    const auto now = [] {
        timespec time;
        // This clock counts only the processor time of the calling thread. Waiting and the work of
        // other threads don't appear in it. 2,500,000 ns become 2.5 ms.
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
        return static_cast<double>(time.tv_sec) * 1e3 + static_cast<double>(time.tv_nsec) / 1e6;
    };
    const double start = now();
    work();
    // Both start from the reading taken before the action: if that takes 4 ms and the first frame
    // 3, the first value compared is 7.
    double longest = 0, before = start;
    for (int frame = 0; frame < 30; frame++) {
        Frame::Step(1 / 60.0);
        const double after = now();
        longest = std::max(longest, after - before);  // the first frame counts with the action itself
        before = after;
    }
    // After the loop `before` holds the last reading, so `before - start` is the action and all 30
    // frames together.
    std::printf("%-50s %10.1f ms in the longest of 30 frames, %.1f ms in all\n", what, longest, before - start);
}

void MeasureSquadList() {
    // The measures before this one run without a window, so it is opened here, ahead of the game's
    // start.
    Window::Open({.headless = true});
    StartWith(180);
    // An empty action gives the cost of the frames alone, to compare the others with.
    MeasureFrames("The hub at rest", [] {});
    MeasureFrames("Opening the squad list with 200 players", [] { ScreenManager::Instance->Show("SquadListScreen"); });
    // Taken only after the frames that followed Show, when the screen is there. The steps below
    // build on each other and have to keep their order.
    const auto& screen = SquadListScreen::Instance;
    MeasureFrames("  the next cards", [&] { screen->listCardType1->Find<ScrollView>()->SetPosition(0); });
    // The same call again on purpose: each jump to position 0 is measured as a request for the
    // next batch.
    MeasureFrames("  the next cards", [&] { screen->listCardType1->Find<ScrollView>()->SetPosition(0); });
    // Changes from the cards to the rows, which is why the last measure scrolls the second list.
    MeasureFrames("  as rows", [&] { screen->ClickType(); });
    MeasureFrames("  the next rows", [&] { screen->listCardType2->Find<ScrollView>()->SetPosition(0); });
}

}  // namespace

int main() {
    const std::filesystem::path save = std::filesystem::temp_directory_path() / "football-bench";
    // A run that was broken off may have left its save here, and its data would change the
    // figures.
    std::filesystem::remove_all(save);
    Storage::SetFolder(save);
    // The storage comes first and puts the shipped tables in place, from which the later measures
    // read.
    MeasureStorage();
    MeasureStrength();
    MeasureHub();
    MeasureSquadList();
    // The storage is closed before its folder is deleted, so that no file in it is still in use.
    Storage::Close();
    std::filesystem::remove_all(save);
}
