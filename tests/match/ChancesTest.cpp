// The chances that are told before a match, beside the matches that are played then.
#include <doctest/doctest.h>

#include "base/Random.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/kickoff/Pairing.h"
#include "campaign/ladder/CampaignLogic.h"
#include "coach/CoachManagerDataManager.h"
#include "data/events/EventNewReporitory.h"
#include "data/store/JsonDataManager.h"
#include "events/timeline/TimelineLogic.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/match/PlayedOut.h"

namespace {

struct GrowingClub : PlayingClub {
    GrowingClub() {
        const Ref<Object> coach = Object::Create("coach", &Object::Root());
        coach->Add<JsonDataManager>();
        coach->Add<CoachManagerDataManager>();
        CoachManagerDataManager::Instance->InitDataManager();
    }
    // Every player by so much, and the coach with them.
    void Grow(int growth) {
        std::vector<int> nodes = CoachManagerDataManager::Instance->GetListLevelTactic(1);
        for (int& node : nodes) node += growth / 7;
        CoachManagerDataManager::Instance->UpdateListLevelTactic(nodes);
        const auto raise = [&](const char* table, std::string_view column) {
            const std::string name = Database::Quoted(std::string(column));
            Database::Execute("UPDATE " + std::string(table) + " SET " + name + " = " + name + " + ?", growth);
        };
        for (const std::string_view role : RoleNames) raise("PositionAttributeUse", role);
        for (const char* group : {"ATTACKING", "TECHNICAL", "DEFENDING", "CREATIVITY", "STAMINA"}) raise("AbilityUse", group);
    }
};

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

Pairing PairingOf(MatchKind kind, const Teams& club, int mine) {
    if (kind == MatchKind::Cup) return {club, mine, ExhibitionLogic::StrengthOf(club.ID), 0, {}, club.COEFFICIENTTPEX};
    if (kind == MatchKind::TimelineEvent)
        return {club, mine, TimelineLogic::StrengthOf(club), 0, {}, EventNewReporitory::GetEventNewByIDTaem(club.ID)->COEFFICIENTTP};
    return {club, mine, CampaignLogic::StrengthOf(club), 0, {}, club.COEFFICIENTTP};
}

// All but the winter event may meet anybody.
std::vector<Teams> OpponentsIn(MatchKind kind) {
    return Database::Query<Teams>(kind == MatchKind::TimelineEvent
                                      ? "SELECT * FROM Teams WHERE ID IN (SELECT TEAMID FROM EventNew WHERE ISMATCH = 1)"
                                      : "SELECT * FROM Teams WHERE LEAGUEID BETWEEN 1 AND 55");
}

// Against clubs whose strength is shown so far below the user's.
void CheckChances(MatchKind kind, int gap, int days) {
    constexpr int matchesEach = 12;
    RandomStream chance(7);
    const int mine = TeamStrengthLogic::CalculatorCollectiveStrength();
    std::vector<Pairing> pairings;
    for (const Teams& club : OpponentsIn(kind)) pairings.push_back(PairingOf(kind, club, mine));
    std::ranges::sort(pairings, {}, [&](const Pairing& pairing) { return std::abs(mine - pairing.opponentStrength - gap); });
    pairings.resize(kind == MatchKind::TimelineEvent ? 12 : 60);  // a single club may be better than it is shown
    chance.Shuffle(pairings);

    std::array<double, 3> played{}, told{};  // won, drawn, lost, in percent
    const double share = 100.0 / (days * matchesEach);
    for (int day = 0; day < days; day++) {
        const Pairing& pairing = pairings.at(day % pairings.size());
        MatchSource::Choose(kind, pairing.opponent.ID);
        const SameDay::Halves halves = SameDay::Draw(chance);
        const auto [win, draw, loss] = pairing.Chances();
        for (int match = 0; match < matchesEach; match++) {
            SameDay(chance, halves).PlayOut(0.1);
            const auto [scored, conceded] = LocalCachingMatch::scoreMatch;
            played[scored > conceded ? 0 : scored == conceded ? 1 : 2] += share;
            for (std::size_t i = 0; i < told.size(); i++) told[i] += share * std::array{win, draw, loss}[i] / 100;
        }
    }
    MESSAGE(mine, " with a gap of ", gap, ": played ", played[0], " / ", played[1], " / ", played[2], ", told ", told[0], " / ", told[1],
            " / ", told[2]);
    for (std::size_t i = 0; i < told.size(); i++) CHECK(std::abs(played[i] - told[i]) < 10);
}

}  // namespace

TEST_CASE("Chances: what is told before a match lies within ten points of what is played") {
    GrowingClub club;
    club.Grow(21);
    for (const int gap : {-300, -100, 0, 200}) CheckChances(MatchKind::Campaign, gap, 25);
    CheckChances(MatchKind::TimelineEvent, -300, 25);
}

TEST_CASE("Chances: at every gap, in the campaign, the cups and the winter event, for weak and strong clubs" * doctest::skip()) {
    GrowingClub club;
    for (const int growth : {7, 14, 14}) {
        club.Grow(growth);
        for (const MatchKind kind : {MatchKind::Campaign, MatchKind::Cup, MatchKind::TimelineEvent})
            for (const int gap : {-800, -500, -400, -300, -200, -150, -100, -50, 0, 50, 100, 150, 200, 300}) CheckChances(kind, gap, 50);
    }
}
