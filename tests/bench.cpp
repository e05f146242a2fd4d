// Prints how long the things take that a player waits for.
#include <cstdio>
#include <fstream>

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
#include "media/Picture.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "scene/Object.h"
#include "state/DeckPrefers.h"
#include "state/LocalCachingHome.h"
#include "state/PlayerPreferConfigNew.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"
#include "ui/Canvas.h"
#include "ui/Layout.h"
#include "ui/LayoutGroup.h"

void MeasureScreens();  // tests/bench/Screens.cpp

namespace {

// The mean of as many runs as fit into a fifth of a second.
template <class Work>
void Measure(const char* what, const Work& work) {
    using Time = std::chrono::steady_clock;
    work();
    const auto start = Time::now();
    int runs = 0;
    std::chrono::duration<double, std::micro> passed{};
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
    deck.ListMain = LocalCachingHome::ListMainFootballer = TeamStrengthLogic::GetMain(FormationLogic::GetDefaultFormation(), squad);
    deck.ListSub = LocalCachingHome::ListSubFootballer = TeamStrengthLogic::GetSub(squad);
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
    std::vector<AbilityUse> rows;
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list) rows.push_back(abilities.GetAbilityInDbByIndex(player->_id).value());
    Measure("  the rules alone", [&] {
        StyleSums sums{};
        for (const AbilityUse& row : rows) {
            const StyleSums values = TeamStrengthLogic::Tactical1Player(TeamStrengthLogic::CalculatorTactical(row, 6));
            for (std::size_t i = 0; i < sums.size(); i++) sums[i] += values[i];
        }
        return TeamStrengthLogic::GetCollectiveStrength(TeamStrengthLogic::TotalOvr16Player(),
                                                        static_cast<float>(TeamStrengthLogic::GetTacticFit(3, Zeros(6), sums)));
    });
    Measure("Strength of a club with its automatic line-up", [&] { TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(club); });
}

// A card of 40 widgets: a third each of pictures, shapes and texts.
std::string CardLayout() {
    std::string xml = R"(<Object width="244" height="342">)";
    for (int i = 0; i < 13; i++) {
        const std::string at = "left=\"" + std::to_string(i % 4 * 60) + "\" top=\"" + std::to_string(i / 4 * 80) + "\" width=\"56\" ";
        xml += "<Image " + at + R"(class="cell" height="70"/>)";
        xml += "<Image " + at + R"(picture="TEAM/)" + std::to_string(i) + R"(" height="40"/>)";
        xml += "<Text " + at + R"(class="small ink" height="100" text="L)" + std::to_string(i) + R"("/>)";
    }
    return xml + "</Object>";
}

// A list of 200 cards; a screen of 1,000 widgets, all in sight.
void MeasureScreens() {
    const auto start = std::chrono::steady_clock::now();
    const auto passed = [&] { return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count(); };
    Window::Open({1920, 1080, true});
    Window::Draw([](Painter& painter) { Canvas::Draw(painter, Object::Root()); });
    std::printf("%-50s %10.1f ms\n", "The window's first, empty picture", passed());

    const auto folder = std::filesystem::temp_directory_path() / "football-bench";
    std::filesystem::create_directories(folder);
    std::ofstream(folder / "card.xml") << CardLayout();
    std::ofstream(folder / "grid.xml") << R"(<Grid columns="20" gap="4" cell="244 342"/>)";
    const auto grid = Layout::Instantiate((folder / "grid.xml").string(), &Object::Root());
    const auto fill = [&](int cards) {
        grid->DestroyChildren();
        for (int i = 0; i < cards; i++) Layout::Instantiate((folder / "card.xml").string(), grid.Get());
    };
    const auto draw = [] { Window::Draw([](Painter& painter) { Canvas::Draw(painter, Object::Root()); }); };
    const auto show = [&] {
        fill(200);
        Frame::Step(0.001);
    };
    const double before = passed();
    show();
    std::printf("%-50s %10.1f ms\n", "200 cards of 40 widgets: the first time", passed() - before);
    Measure("  made and placed", show);
    Measure("  drawn, with 28 of them in sight", draw);
    grid->rect.SetScale(0.38f);
    fill(25);
    Frame::Step(0.001);
    for (int i = 0; i < 20; i++) draw(), Pictures::Finish();
    float gap = 4;
    Measure("1,000 widgets in sight: placed", [&] {
        grid->Find<LayoutGroup>()->SetGap({gap = 9 - gap, 4});
        Frame::Step(0.001);
    });
    Measure("  drawn", draw);
    std::filesystem::remove_all(folder);

    std::ifstream status("/proc/self/status");
    for (std::string line; std::getline(status, line);)
        if (line.starts_with("VmHWM")) std::printf("Most memory so far: %s\n", line.substr(6).c_str());
}

}  // namespace

int main() {
    MeasureScreens();
    const std::filesystem::path copy = std::filesystem::temp_directory_path() / "football-bench.db";
    std::filesystem::copy_file(Assets::Folder().parent_path() / "made/game.db", copy, std::filesystem::copy_options::overwrite_existing);
    Database::Open(copy);
    MeasureStrength();
    MeasureScreens();
    Storage::Commit();
    std::filesystem::remove(copy);
}
