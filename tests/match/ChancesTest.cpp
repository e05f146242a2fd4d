// The chances that are told before a match, beside the matches that are played then, by clubs of a career: of its 10th, 30th and 60th day.
#include <doctest/doctest.h>

#include "base/Assets.h"
#include "base/Random.h"
#include "campaign/kickoff/Forecast.h"
#include "coach/CoachManagerDataManager.h"
#include "data/store/JsonDataManager.h"
#include "state/session/LocalCachingMatch.h"
#include "storage/File.h"
#include "storage/Json.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/match/KeptClub.h"
#include "tests/match/PlayedOut.h"

namespace {

struct CoachedClub : PlayingClub {
    CoachedClub() {
        const Ref<Object> coach = Object::Create("coach", &Object::Root());
        coach->Add<JsonDataManager>();
        coach->Add<CoachManagerDataManager>();
        CoachManagerDataManager::Instance->InitDataManager();
    }
};

std::filesystem::path KeptClubs() { return std::filesystem::canonical(Assets::Folder()).parent_path() / "tests/match/clubs.txt"; }

// Line-ups that stay as they are lose their strength evenly through each half, so that a match day can be played many times.
struct SameDay : BareStage {
    using Half = std::array<LiveStrength::Pair, 2>;  // at its beginning and its end
    using Halves = std::array<Half, 2>;
    static Halves Draw(RandomStream& chance) {
        const ClubsStage day(chance);
        const auto at = [&](int minute, bool secondHalf) { return day.strength.At({minute, secondHalf}); };
        return {Half{at(0, false), at(45, false)}, Half{at(45, true), at(90, true)}};
    }
    SameDay(RandomStream& chance, const Halves& halves) : BareStage(chance), halves(halves) {}
    std::pair<int, int> Strengths() override {
        const auto& [from, to] = halves.at(clock.IsSecondHalf());
        const int played = clock.Now().Minute() - (clock.IsSecondHalf() ? 45 : 0);
        const auto now = [&](int first, int last) { return first + (last - first) * played / 45; };
        return {now(from.first, to.first), now(from.second, to.second)};
    }
    const Halves& halves;
};

struct Rival {
    MatchKind kind;
    int club, lead;
};

// A few of all that the campaign and the cups may bring, and the winter event's.
std::vector<Rival> SomeRivals() {
    Forecast forecast;
    std::vector<Rival> rivals;
    const auto add = [&](MatchKind kind, const char* query) {
        for (const int club : Database::Column<int>(query)) rivals.push_back({kind, club, forecast.LeadOver(kind, club)});
    };
    add(MatchKind::Campaign, "SELECT ID FROM Teams WHERE LEAGUEID BETWEEN 1 AND 55 AND ID % 11 = 0");
    add(MatchKind::Cup, "SELECT ID FROM Teams WHERE LEAGUEID BETWEEN 1 AND 55 AND ID % 11 = 1");
    add(MatchKind::TimelineEvent, "SELECT TEAMID FROM EventNew WHERE ISMATCH = 1");
    return rivals;
}

// Against those over whom the club is said to have about this lead.
void CheckChances(std::vector<Rival> rivals, int lead, int days) {
    constexpr int matchesEach = 12;
    RandomStream chance(7);
    std::ranges::sort(rivals, {}, [&](const Rival& rival) { return std::abs(rival.lead - lead); });
    rivals.resize(10);

    std::array<double, 3> played{}, told{};  // won, drawn, lost, in percent
    const double share = 100.0 / (days * matchesEach);
    for (int day = 0; day < days; day++) {
        const Rival& rival = rivals.at(day % rivals.size());
        MatchSource::Choose(rival.kind, rival.club);
        const SameDay::Halves halves = SameDay::Draw(chance);
        const auto [win, draw, loss] = CampaignConfig::GetListWinRate(rival.lead);
        for (int match = 0; match < matchesEach; match++) {
            SameDay(chance, halves).PlayOut(0.1);
            const auto [scored, conceded] = LocalCachingMatch::scoreMatch;
            played[scored > conceded ? 0 : scored == conceded ? 1 : 2] += share;
            for (std::size_t i = 0; i < told.size(); i++) told[i] += share * std::array{win, draw, loss}[i] / 100;
        }
    }
    MESSAGE("a lead of ", lead, ": played ", played[0], " / ", played[1], " / ", played[2], ", told ", told[0], " / ", told[1], " / ",
            told[2]);
    for (std::size_t i = 0; i < told.size(); i++) CHECK(std::abs(played[i] - told[i]) < 10);
}

void CheckKeptClubs(const std::vector<int>& leads, int days) {
    const CoachedClub club;
    std::istringstream lines(File::Read(KeptClubs()));
    for (std::string line; std::getline(lines, line);) {
        const auto kept = Json::Read<KeptClub>(line);
        kept->TakeOver();
        CHECK(TeamStrengthLogic::CalculatorCollectiveStrength() == kept->strength);
        const std::vector<Rival> rivals = SomeRivals();
        for (const int lead : leads) CheckChances(rivals, lead, days);
    }
}

}  // namespace

TEST_CASE("Chances: what is told before a match lies within ten points of what a career's clubs play") {
    CheckKeptClubs({-120, 0, 120}, 20);
}

TEST_CASE("Chances: at every lead" * doctest::skip()) {
    CheckKeptClubs({-300, -250, -200, -150, -100, -50, 0, 50, 100, 150, 200, 250, 300}, 100);
}

// Notes an evening of a career's long run as one more line: FOLDER=/tmp/career/day-30 build/play/tests -ns -tc='Chances: a club is kept'
TEST_CASE("Chances: a club is kept" * doctest::skip()) {
    std::filesystem::copy(std::getenv("FOLDER"), "save", std::filesystem::copy_options::recursive);
    Storage::SetFolder("save");
    const CoachedClub club;
    File::Replace(KeptClubs(), File::Read(KeptClubs()) + Json::Write(KeptClub::Now()) + "\n");
}
