/*
 * Drives the leaderboard screen with ranking files made up by the cases and reads the texts back
 * from its rows and panels. OpenLeaderboardOf puts such a file behind the download, fetches it and
 * shows the screen, so a case begins with the list made from its own clubs. Details are fetched
 * separately when a club is opened, which is why these cases let time pass between opening and
 * looking. The last cases feed in damaged entries and count on an error log that stays empty.
 */
#include <doctest/doctest.h>

#include "base/Log.h"
#include "base/Random.h"
#include "ranking/RankingTexts.h"
#include "ranking/leaderboard/DetailInformationPlayerLeaderboard.h"
#include "ranking/leaderboard/LeaderBoardRankPanel.h"
#include "ranking/leaderboard/LeaderBoardScreen.h"
#include "shell/screens/ScreenManager.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/Leaderboard.h"
#include "tests/fixtures/OnScreen.h"
#include "ui/lists/LongList.h"

namespace {
using ClubDetail = DetailInformationPlayerLeaderboard;

// The file is turned into text at once and the handler keeps that text, so a temporary may be
// passed in and later changes to it don't reach the download. A screen still open from an earlier
// call is hidden first, so that showing it starts again with the new list.
LeaderBoardScreen& OpenLeaderboardOf(const LeaderBoardPelloran& file) {
    AnswerFile("RankLeaderboard", [text = Json::Write(file)] { return text; });
    REQUIRE(DownloadLeaderboard());
    if (LeaderBoardScreen::Instance) LeaderBoardScreen::Instance->HideScreen();
    ScreenManager::Instance->ShowScreen("LeaderBoardScreen");
    Pass(0.4);
    return *LeaderBoardScreen::Instance;
}
}  // namespace

TEST_CASE("Leaderboard: list, comparison and squad are played through") {
    StartOnTheHub();
    ProfilePreferences::SetPlayerName("Alex");
    ProfilePreferences::SetNationFlag(1);
    ProfilePreferences::SetTotalTimePlay("1.02:05:00");
    LeaderBoardDataModel neighbour = ClubEntry("Zahra", 9876, 1234567);
    neighbour.PlayTime = "00:59:00";
    neighbour.IdClub = 33;
    PutEntry(neighbour);
    SignInAs("anna");
    CHECK(PlayJourney("ranking/leaderboard-clubs") == "");
}

TEST_CASE("Leaderboard: a hundred rows at most, the country's places count from 1, and the own row keeps its global place") {
    StartOnTheHub();
    SignInAs("anna");
    ProfilePreferences::SetNationFlag(7);
    LeaderBoardPelloran file{std::vector(498, ClubEntry("rival", 9000))};
    // i is tested before it is raised, so the clubs at 50, 150, 250, 350 and 450 get nation 7:
    // five of 498, all with the same strength.
    for (int i = 0; auto& club : file.ListUserDataModel) club.IdNation = i++ % 100 == 50 ? 7 : 8;

    LeaderBoardScreen& screen = OpenLeaderboardOf(file);
    const auto list = screen.FindBelow<LongList>();
    CHECK(list->Count() == 100);
    // The list goes on growing after a look at the comparison.
    screen.OnOpenComparePanel(screen.LIST_LEADER_BOARD_RANKING()[0]);
    Pass(0.1);
    // The user comes behind the 498 rivals. His place is known although the list itself ends at
    // 100 rows.
    CHECK(TextOf(*screen.object().FindChild("homeElement"), "rankText") == "499");
    screen.OnCloseComparePanel();
    list->ScrollTo(30);
    // Rows count from 0 and places from 1.
    CHECK(TextOf(*list->Items<Object>().at(30), "placeText") == "31");

    screen.FindBelow<LeaderBoardRankPanel>()->OnClickFilterButton(1);
    // Five clubs of nation 7 and the user. In this list he has place 6 and no button to compare
    // himself with himself, while his own row below still shows 499.
    REQUIRE(list->Count() == 6);
    CHECK(TextOf(*list->Items<Object>()[5], "placeText") == "6");
    CHECK(list->Items<Object>()[4]->FindChild("compareButton")->IsActive());
    CHECK_FALSE(list->Items<Object>()[5]->FindChild("compareButton")->IsActive());
    CHECK(TextOf(*screen.object().FindChild("userElement"), "placeText") == "499");

    // With 499 rivals the user would be 500th, and from there on dashes stand in for the place.
    file.ListUserDataModel.push_back(ClubEntry("one-more", 9000));
    CHECK(TextOf(*OpenLeaderboardOf(file).object().FindChild("userElement"), "placeText") == "--");
}

TEST_CASE("Leaderboard: the texts of a club") {
    StartOnTheHub();
    // Days go into the hours, 24 + 2 = 26, and seconds are cut, so 59 minutes and 59.9 seconds
    // stay 59 minutes. A text that is no time span shows as loading.
    for (const auto& [stored, shown] : std::map<std::string, std::string>{
             {"1.02:05:00", "26h 5m"}, {"00:59:59.9000000", "0h 59m"}, {"", "Loading..."}, {"5 hours", "Loading..."}}) {
        LeaderBoardElementRanking club;
        club._playTime = stored;
        CHECK(club.PlayTimeText() == shown);
    }
    CHECK(RankingTexts::Strength(0) == Texts::Find("Loading..."));
    // The first five characters stay and each one after them becomes a star, so a name of five is
    // shown whole.
    CHECK(ClubDetail::MaskString("abc") + ClubDetail::MaskString("12345") + ClubDetail::MaskString("abcdefgh") == "abc12345abcde***");
    CHECK(ClubDetail::GetNameTactics(8) == "Counter-attack");
    // Numbers without a tactic give an empty text. Joined together they are empty just when each
    // one is.
    CHECK(ClubDetail::GetNameTactics(4) + ClubDetail::GetNameTactics(-1) + ClubDetail::GetNameTactics(9) == "");
    const Ref<Object> detail = Layout::Instantiate("ranking/leaderboard/ClubDetail", &Object::Root());
    const auto campaign = [&](int league, int place) {
        detail->Find<ClubDetail>()->SetNameCampaign(league, place);
        return TextOf(*detail, "campaignText");
    };
    // The place counts from 1 and the matches shown from 0, so place 4 reads 3/. INT_MIN must end
    // at 0 without overflowing when 1 is taken off. Leagues past the last one give no text at all.
    CHECK(campaign(3, 4).starts_with("Beginner-Spain 2nd 3/"));
    CHECK(campaign(12, 1).starts_with("Amateur-Brazil 0/"));
    CHECK(campaign(23, INT_MIN).starts_with("Challenger-Brazil 0/"));
    CHECK(campaign(45, 1).starts_with("Legend-"));
    CHECK(campaign(56, 1) + campaign(999, 1) == "");
}

TEST_CASE("Leaderboard: an unknown starter leaves his own slot empty, and details that come too late go nowhere") {
    StartOnTheHub();
    SignInAs("anna");
    LeaderBoardDataModel club = ClubEntry("rival", 9000);
    DetailAllLeaderboard file;
    // Inserting at the front turns the order round, so the details fit the starters by id and not
    // by position.
    for (const int id : club.ListIdMain) file.dataDetail.listMain.insert(file.dataDetail.listMain.begin(), {id, 3, 80, 1});
    // 9999 is no known player. It is put in after the details were made, so they still name the
    // real first starter.
    club.ListIdMain[0] = 9999;
    AnswerFile("DetailLeaderboard/rival.json", [&] { return Json::Write(file); });
    LeaderBoardScreen& screen = OpenLeaderboardOf({{club}});

    // The first answer is still on its way when the details are closed and opened again, so it
    // arrives for a view that is gone. It must neither fill the new view too early nor cause an
    // error.
    screen.OnOpenDetailScreen(screen.LIST_LEADER_BOARD_RANKING()[0]);
    screen.FindBelow<ClubDetail>()->OnCloseScreen();
    screen.OnOpenDetailScreen(screen.LIST_LEADER_BOARD_RANKING()[0]);
    CHECK(Shown("lblName", screen.object()).empty());
    Pass(0.1);
    const Ref<Object> pitch = screen.FindBelow<ClubDetail>()->object().FindChild("pitch");
    CHECK(Shown("lblName", *pitch).size() == 10);
    // The first starter's slot stays empty and the second keeps his own; closing the gap would
    // show ten players in the wrong positions.
    CHECK(Shown("lblName", *pitch->Child(1)).empty());
    CHECK(Shown("lblName", *pitch->Child(2)).at(0) == PlayerRepository::GetPlayerWithID(club.ListIdMain[1])->DISPLAYNAME);
    CHECK(Log::FirstError() == "");
}

// Every number, text and list of an entry and its details may be anything.
static void PlayDamagedClubs(int count) {
    StartOnTheHub();
    SignInAs("anna");
    // The seed is fixed, so a failing run can be repeated with the same damage.
    RandomStream lot(5);
    const std::array numbers{INT_MIN, -1, 0, 1, 8, 28, 208, 7412, 10001, INT_MAX};
    const std::array<std::string, 6> texts{"", "../x", "<color=red>\n", std::string(3000, 'w'), std::string(1, '\0'), "10675199.02:48:05"};
    // Goes through the record's own description, so a field added later is damaged too. Just whole
    // numbers and texts are touched, each with a chance of 0.3; lists have to be damaged by the
    // caller.
    const auto damage = [&](auto& record) {
        for (const RecordField& field : record.Description().fields) {
            if (!lot.Chance(0.3)) continue;
            if (field.type->kind == FieldType::Kind::Integer) Fields::Set(&field, &record, std::int64_t{lot.Pick(numbers)});
            if (field.type->kind == FieldType::Kind::Text) Fields::Set(&field, &record, lot.Pick(texts));
        }
    };
    const LeaderBoardDataModel sound = ClubEntry("rival", 9000);
    AnswerFile("DetailLeaderboard", [&] {
        DetailAllLeaderboard file;
        damage(file.dataDetail);
        for (const int id : sound.ListIdMain) damage(file.dataDetail.listMain.emplace_back(PlayerFormationFirebase{id, 3, 80, 1}));
        const std::string text = Json::Write(file);
        // One answer in five or so is cut off at some point, as if the transfer had broken down,
        // and no longer reads as JSON.
        return lot.Chance(0.2) ? text.substr(0, lot.Below(std::ssize(text))) : text;
    });

    for (int done = 0; done < count; done += 40) {
        LeaderBoardPelloran file{std::vector(40, sound)};
        for (auto& club : file.ListUserDataModel) {
            damage(club);
            // The line-up may come out shorter or longer than eleven; places added by the resize
            // hold id 1. Then about a tenth of the ids are swapped for extreme ones.
            if (lot.Chance(0.3)) club.ListIdMain.resize(lot.Below(30), 1);
            for (int& id : club.ListIdMain) id = lot.Chance(0.1) ? lot.Pick(numbers) : id;
        }
        LeaderBoardScreen& screen = OpenLeaderboardOf(file);
        // Scrolling to the last of the 40 makes the list go through all the damaged rows and not
        // just those at the top.
        screen.FindBelow<LongList>()->ScrollTo(39);
        for (const auto& club : screen.LIST_LEADER_BOARD_RANKING()) {
            screen.OnOpenComparePanel(club);
            screen.OnOpenDetailScreen(club);
            Pass(0.04);
            screen.FindBelow<ClubDetail>()->OnCloseScreen();
        }
    }
    CHECK(Log::FirstError() == "");
}

TEST_CASE("Leaderboard: damaged clubs are listed, compared and looked at") { PlayDamagedClubs(40); }
// Takes 1000 / 40 = 25 rounds, so it is left out unless doctest is run with --no-skip.
TEST_CASE("Leaderboard: a thousand damaged clubs" * doctest::skip()) { PlayDamagedClubs(1000); }
