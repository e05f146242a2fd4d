/*
 * Puts the cups through their whole life: the drawing of a bracket, the passing of winners from
 * round to round, the end of a period, rewards by hand and by mail, and play through the screens.
 * The tests set the stored progress directly through Stored, then ask Cups or the open screen what
 * has become of it. Most of them begin with StartCups, which opens the hub and gets the tutorials
 * out of the way. Screens need a moment of game time, so Pass comes between showing one and
 * reading it.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "campaign/cups/CheckNewDayExhibition.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/ExhibitionScreen.h"
#include "campaign/cups/ItemMatchExhibition.h"
#include "data/tables/ExhibitionConfig.h"
#include "shell/hub/CareerScreen.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/Played.h"
#include "tests/random/RandomPlayer.h"

namespace {
using Cups = ExhibitionLogic;
using Stored = PlayerPreferConfigNew;
// In seconds, 432,000 of them, as Frame::Step takes them; long enough to carry the clock past the
// end of the period.
constexpr double fiveDays = 5 * 24 * 3600;

void StartCups() {
    StartOnTheHub();
    PassMatchTutorials();
}

// Every tie pairs two different values, and its loser is the one who goes out in that round.
bool IsSound(std::vector<int> entrants) {
    // Five halvings must leave exactly one value, so only a list of 32 can pass. In round 1 the
    // pairs 6-1 and 1-2 send 6 and 2 on, and in round 2 the 2 goes out against 6. A pair of equal
    // values has the round as its winner too and is turned down. An odd count makes at() throw.
    for (int round = 1; round <= 5; round++) {
        std::vector<int> winners;
        for (std::size_t i = 0; i < entrants.size(); i += 2) {
            const auto [loser, winner] = std::minmax(entrants[i], entrants.at(i + 1));
            if (loser != round || winner == round) return false;
            winners.push_back(winner);
        }
        entrants = winners;
    }
    return entrants == std::vector{6};
}
}  // namespace

TEST_CASE("Cups: all 240 layouts of a bracket hold") {
    std::set<std::vector<int>> layouts;
    // The two shuffles are random, so they are repeated until every order has surely come up, and
    // the set drops the repeats. The block 1, 2 has 2 orders and 1, 1, 2, 3 has 6 without
    // neighbouring ones, which makes 12 beginnings; 240 layouts then mean 20 combinations of the
    // two tables.
    for (int draw = 0; draw < 200; draw++) {
        std::vector<int> first{6, 1};
        for (const Ints& block : {Ints{1, 2}, Ints{1, 1, 2, 3}})
            std::ranges::copy(ExhibitionConfig::ShuffleListWithoutAdjacentDuplicates(block), std::back_inserter(first));
        for (const auto& second : ExhibitionConfig::listRandom815)
            for (const auto& half : ExhibitionConfig::listRandom1632) {
                std::vector<int> all = first;
                all.insert(all.end(), second.begin(), second.end());
                all.insert(all.end(), half.begin(), half.end());
                layouts.insert(all);
            }
    }
    CHECK(layouts.size() == 240);
    CHECK(std::ranges::all_of(layouts, IsSound));
}

TEST_CASE("Cups: each round is made of the winners of the one before") {
    StartCups();
    for (int mode = 0; mode < Cups::modes; mode++)
        for (int round = 1; round <= Cups::final; round++) {
            Ints winners, entrants;
            // Winners are gathered in the order of their ties and entrants as home, then away.
            // Equal lists therefore also prove that the winners of neighbouring ties meet, not
            // just that the right clubs went through.
            for (const MatchExhibition& tie : Cups::FixturesOf(mode, round - 1)) winners.push_back(Cups::WinnerOf(tie));
            for (const MatchExhibition& tie : Cups::FixturesOf(mode, round)) entrants.insert(entrants.end(), {tie.IDHOME, tie.IDAWAY});
            CHECK(entrants == winners);
            // The shift binds tighter than the comparison: round 1 has 16 entrants, round 2 has 8.
            CHECK(entrants.size() == 32u >> round);
            CHECK(entrants.at(0) == 0);
        }
}

TEST_CASE("Cups: a period ends while their screen is open, and what wasn't claimed comes by mail") {
    StartCups();
    const std::size_t mails = MailBoxRepository::GetAll().size();
    const DateTime end = Stored::GetTimeExhibition();
    // With mode 2 as the current one, modes 0 and 1 are won. The first is claimed by hand below,
    // so only the reward of mode 1 is left for the mail, and the claim of the unfinished mode 2 is
    // refused.
    Stored::SetLeagueExhibition(2);
    Stored::SetIndexMatchExhibition(1);
    Stored::SaveUnlockQuickExhibition({1, 1, 0, 0, 0, 0});
    CHECK(Cups::Claim(0).reward == Reward{.gk = 100, .df = 100, .mf = 100, .fw = 100, .standard = 1, .silver = 1});
    CHECK_FALSE(Cups::Claim(0));
    CHECK_FALSE(Cups::Claim(2));
    ScreenManager::Instance->Show("ExhibitionScreen");
    Pass(0.5);
    ExhibitionScreen::Instance->OpenPanelMatchExhibition(2);
    CHECK(Stored::GetTimeExhibition() == end);

    // Not under a tie that is about to be played.
    MatchSource::Open(MatchKind::Cup, Cups::FixturesOf(2, 1).at(0).IDAWAY);
    // The period runs out while PrepareScreen is open. Even a reload of the hub must leave the
    // mode at 2 until that screen is hidden; otherwise the tie about to be played would belong to
    // a cup that has been reset.
    Frame::Step(fiveDays);
    ScreenManager::Instance->GetScreenByName("NewHomeScreen")->Reload();
    Pass(1);
    CHECK(Cups::CurrentMode() == 2);
    ScreenManager::Instance->Hide("PrepareScreen");
    Pass(1);
    CHECK(Stored::GetTimeExhibition() > end);
    // The new period starts progress and claims afresh, but the unlocked quick matches are kept.
    CHECK(std::pair{Cups::CurrentMode(), Cups::CurrentRound()} == std::pair{0, 0});
    CHECK_FALSE(Cups::IsClaimed(0));
    CHECK(Cups::IsQuickUnlocked(1));
    CHECK_FALSE(ExhibitionScreen::Instance->object().FindChild("objRound32168")->IsActiveInTree());
    const std::vector<MailBox> box = MailBoxRepository::GetAll();
    REQUIRE(box.size() == mails + 1);
    // The highest ID is the newest mail. The REQUIRE before it makes sure the box isn't empty, as
    // the maximum of an empty range is undefined.
    const MailBox mail = std::ranges::max(box, {}, &MailBox::ID);
    CHECK(std::tuple{mail.NAME, mail.EXP, mail.TICKET} == std::tuple{"Exhibition Reward ", "150,150,150,150", "2,2,0"});
    CHECK(mail.INFOR.ends_with("(NORMAL MODE)"));
}

TEST_CASE("Cups: a tie that runs over midnight counts, and the day begins right after it") {
    StartCups();
    EndMatchesAt({3});
    const DateTime today = DatetimePreferConfig::GetMissionDay().Date();
    CHECK(Played("tap \"Career\"\ntap \"Exhibition\"\ntap \"Easy Mode\"\ntap CLickItemKick\nwait 0.6\ntap GotoPrePare\n"
                 "tap confirmButton\nsee \"Continue\"") == "");
    // A full day passes between the final whistle and the taps on Continue. The mission day has to
    // wait for those taps and then move on by exactly one.
    Frame::Step(24 * 3600);
    CHECK(DatetimePreferConfig::GetMissionDay().Date() == today);
    CHECK(Played("tap \"Continue\"\ntap \"Continue\"\ntap \"Continue\"\nsee \"Round of 32\" in popupFinalMatch") == "");
    CHECK(Cups::CurrentRound() == 1);
    CHECK(DatetimePreferConfig::GetMissionDay().Date() == today.AddDays(1));
}

TEST_CASE("Cups: every cup's mail is in the language table") {
    StartCups();
    for (int mode = 0; mode < Cups::modes; mode++) {
        CheckNewDayExhibition::AddRewardMailBox(mode);
        const MailBox mail = std::ranges::max(MailBoxRepository::GetAll(), {}, &MailBox::ID);
        // The inner brackets are needed because doctest can't take an expression with && apart.
        CHECK((Texts::Has(mail.NAME) && Texts::Has(mail.INFOR)));
    }
}

TEST_CASE("Cups: the career's dot is lit while a reward waits") {
    StartCups();
    ScreenManager::Instance->Show("CareerScreen");
    Pass(0.5);
    const auto dot = CareerScreen::Instance->object().FindChild("dot:ExhibitionScreen");
    CHECK_FALSE(dot->IsActive());
    ScreenManager::Instance->Show("ExhibitionScreen");
    Pass(0.5);
    // Progress changes while the career screen is covered, so its dot can light up only on the
    // return. The claim further down happens with the screen in view and must put the dot out
    // without any change of screen.
    Stored::SetLeagueExhibition(1);
    ScreenManager::Instance->HideCurrent();
    Pass(0.5);
    CHECK(dot->IsActive());
    REQUIRE(Cups::Claim(0));
    Pass(0.1);
    CHECK_FALSE(dot->IsActive());
}

TEST_CASE("Cups: a long name ends before the tie's button") {
    StartCups();
    ScreenManager::Instance->Show("ExhibitionScreen");
    Pass(0.5);
    ExhibitionScreen::Instance->OpenPanelMatchExhibition(0);
    Pass(0.5);
    std::vector<Ref<ItemMatchExhibition>> ties;
    ExhibitionScreen::Instance->object().FindAll(ties);
    // Only one part of the row matters here: the first tie whose button is active, because
    // elsewhere there is no button for a name to run into.
    const auto next = std::ranges::find_if(ties, [](const auto& tie) { return tie->object().FindChild("objKick")->IsActive(); });
    REQUIRE(next != ties.end());
    // Gives the world x of a part's edge, with side 0 for the one at its corner and 1 for the
    // opposite one. World coordinates make parts with different parents comparable.
    const auto across = [&](const char* part, float side) {
        const Rectangle& rect = (*next)->object().FindChild(part)->rect;
        return rect.World().Apply(rect.Bounds().corner + rect.Bounds().size * side).x;
    };
    CHECK(across("listTxtTeam", 1) <= across("objKick", 0));
}

TEST_CASE("Cups: from the round of 32 to the champion, with a quick match and a defeat on the way") {
    StartCups();
    Analytics::Use(std::make_unique<SentEvents>());
    ProfilePreferences::SetEnergy(60, true);
    Stored::SaveUnlockQuickExhibition({1, 0, 0, 0, 0, 0});
    EndMatchesAt({3, 3, 0, 2});
    CHECK(PlayJourney("campaign/cups") == "");
    CHECK(Cups::CurrentMode() == 1);
    CHECK(Cups::IsClaimed(0));
    // The space before Easy belongs to the event's name, and the next line makes sure that the
    // spelling without it isn't sent.
    CHECK(SentEvents::Count("Win_R8_ Easy") == 1);
    CHECK(SentEvents::Count("Win_R8_Easy") == 0);
}

TEST_CASE("Cups: the random player finds no fault") {
    const auto enter = [] {
        PassMatchTutorials();
        Stored::SaveUnlockQuickExhibition({1, 1, 1, 0, 0, 0});
        Stored::SetLeagueExhibition(1);
        ScreenManager::Instance->Show("ExhibitionScreen");
    };
    CHECK(RandomPlayer::Play({.steps = 150, .enter = enter}) == "");
}
