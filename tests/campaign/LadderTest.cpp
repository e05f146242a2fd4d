/*
 * Follows the campaign from its first opponent to its last, along with the quests, rewards,
 * coach's remarks and tutorial that hang on it. Progress is made in two ways: results are booked
 * straight into MatchResultManager or set by BeatUpTo, which is quick, or matches are started
 * through the screens, which also tests the popups. CampaignPosition::Now is read again after
 * progress has been made, since it tells the next opponent. Tests that need the screen start on
 * the hub, while those of the bare logic make do with a PlayingClub.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/ladder/LeftDataCampaign.h"
#include "campaign/ladder/MidDataCampaign.h"
#include "campaign/ladder/PopupCampaignController.h"
#include "campaign/ladder/PopupKickOffCampaign.h"
#include "campaign/quests/CampaignQuestItem.h"
#include "campaign/quests/CampaignQuestLogic.h"
#include "campaign/quests/CampaignQuestMidPanel.h"
#include "coach/CoachManagerDataManager.h"
#include "data/tables/CampaignClubs.h"
#include "matchday/prepare/PrepareScreen.h"
#include "onboarding/overlay/TutorialController.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/widgets/ClubLabel.h"
#include "state/common/Locale.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "storage/Storage.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/Played.h"
#include "tests/random/RandomPlayer.h"
#include "ui/Button.h"
#include "ui/Group.h"

namespace {
void StartCampaign() {
    StartOnTheHub();
    PassMatchTutorials();
}

// The short wait lets the screen come up before its Instance is used.
CampaignNewScreen& OpenCampaign() {
    ScreenManager::Instance->Show("CampaignScreen");
    Pass(0.3);
    return *CampaignNewScreen::Instance;
}

std::vector<Ref<ItemMatchCampaign>> Matches() {
    std::vector<Ref<ItemMatchCampaign>> items;
    CampaignNewScreen::Instance->object().FindAll(items);
    return items;
}

// With the six tactics in turn.
void BookWin(int number, int clubId) {
    // The deck is saved before the result is booked, so that the win counts with this tactic; some
    // quests ask for wins with a certain one. The remainder picks it: number 7 gives index 1,
    // which is tactic 2.
    DeckDataMatch deck;
    deck.tactic = std::array{0, 2, 3, 5, 7, 8}[number % 6];
    DeckPrefers::SaveDeckMatch(deck);
    MatchResultManager::AddResult({MatchKind::Campaign, clubId, 2, 0, "S"});
}

// Through the screen: the next match of the current league, up to its kick-off.
void KickOffNext(const CampaignPosition& now) {
    // INDEX counts from 1 and the list from 0, so the opponent with INDEX 1 is the item at 0. This
    // holds only while the screen shows the league of the current position.
    const auto next = Matches().at(now.opponent.INDEX - 1);
    REQUIRE(next->State() == MatchState::Next);
    next->CLickMatch();
    const auto popup = PopupCampaignController::Instance->popupKickOffCampaign;
    // A popup that still showed an earlier opponent would be caught here, before the kick-off is
    // prepared with its data.
    REQUIRE(popup->OpId() == now.opponent.ID);
    PopupCampaignController::Instance->OpenAlalyse(popup->Shown());
}

// All 1,150 opponents; of every so many the popups are opened too.
void WalkTheCampaign(int popupEvery) {
    // Beats one opponent after another, noting where each league begins, and then collects
    // everything that has been earned. The coins are compared with a sum kept alongside, so a
    // reward paid twice or not at all shows up.
    StartCampaign();
    CampaignNewScreen& screen = OpenCampaign();
    std::set<int> beaten;
    std::vector<std::array<int, 3>> opened;
    CampaignPosition now;
    // The position is fetched anew before each round of the loop, and the comma leaves the
    // finished flag as the condition. It is declared outside because the body uses it too.
    for (int number = 0; now = CampaignPosition::Now(), !now.isFinished; number++) {
        // An opponent who comes up a second time ends the test here. Without this a position that
        // doesn't move on would keep the loop running forever.
        REQUIRE(beaten.insert(now.opponent.ID).second);
        if (now.opponent.INDEX == 1) {
            opened.push_back({now.league.ID, now.Type(), now.Chapter()});
            // At the first match of a league its type can't be complete yet, so the claim has to
            // be refused.
            CHECK_FALSE(CampaignLogic::ClaimType(now.Type()));
        }
        // With 97 the screens are used for numbers 0, 97, 194 and so on up to 1067, which is 12
        // times; with 1 for every opponent.
        if (number % popupEvery == 0) {
            screen.ShowChapter(now.Type(), now.Chapter());
            KickOffNext(now);
            Frame::Step(0.02);
        }
        BookWin(number, now.opponent.ID);
    }
    CHECK(beaten.size() == 1150);
    REQUIRE(opened.size() == 55);
    // Each type has 11 leagues, split into chapters of 2, 5 and 4. For i = 13 that is league 14,
    // type 1 and, as 13 % 11 is 2, chapter 1; the last, i = 54, is league 55 in type 4 and chapter
    // 2.
    for (int i = 0; i < 55; i++) CHECK(opened[i] == std::array{i + 1, i / 11, i % 11 < 2 ? 0 : i % 11 < 7 ? 1 : 2});

    screen.ShowChapter(4, 2);
    CHECK(screen.left->ChosenLeague() == 55);
    CHECK(std::ranges::all_of(Matches(), [](const auto& item) { return item->State() == MatchState::Played; }));
    const int before = Coins();
    for (int type = 0; type < 5; type++) {
        // 1,150 opponents over 5 types make 230 each, and BookWin gives every win the rank S.
        CHECK(CampaignLogic::ProgressOf(type).ranksS == 230);
        // Asked before the claim, so it must name the lowest type that still has something to
        // give.
        CHECK(CampaignLogic::TypeWithReward() == type);  // also for the last one
        CHECK(CampaignLogic::ClaimType(type));
        CHECK_FALSE(CampaignLogic::ClaimType(type));
    }
    CHECK(Coins() == before + 250'000);

    // The second number is how many quest steps the chapter has to pay for after a complete
    // campaign.
    for (const auto& [chapter, steps] : {std::pair{1, 121}, {2, 169}, {3, 153}}) {
        const CampaignQuestLogic quests(chapter);
        int claims = 0, owed = Coins();
        // The list is taken once, but a quest with several steps can be claimed again as soon as
        // the step before is paid. Each is therefore claimed until it is refused, and its coins
        // are added for every step.
        for (const CampaignQuest& quest : quests.OpenQuests())
            for (; quests.ClaimQuest(quest.ID); claims++) owed += quest.COIN;
        for (int level = 0; level < 20; level++) {
            // The reward is read before the claim, so the sum doesn't rest on what the claim
            // itself reports.
            owed += quests.GetRewardByLevel(level).cash;
            CHECK(quests.ClaimLevel(level));
            CHECK_FALSE(quests.ClaimLevel(level));
        }
        CHECK(claims == steps);
        CHECK(Coins() == owed);
        CHECK(quests.OpenQuests().empty());
        const auto progress = quests.GetProgress();
        CHECK(std::tuple{progress.claimed, progress.of, quests.HasReward()} == std::tuple{steps, steps, false});
    }
}
}  // namespace

TEST_CASE("Campaign: from the first club to the last, every quest and type is paid once") { WalkTheCampaign(97); }
// Skipped in an ordinary run because it opens the popups for every opponent; doctest runs it with
// its no-skip option.
TEST_CASE("Campaign: the popups of all 1,150 opponents fill" * doctest::skip()) { WalkTheCampaign(1); }

TEST_CASE("Campaign: a save that stands before a beaten club moves on") {
    PlayingClub club;
    BeatUpTo(2, 3);
    // Puts the stored position back to league 1, opponent 19, although everything up to the third
    // opponent of league 2 is beaten. The first one still to beat is then number 4 of league 2.
    CompetitionPreferences::SetLeagueCampaign(1);
    CompetitionPreferences::SetIndexInLeague(19);
    CampaignLogic::PassBeatenOpponents();
    const auto now = CampaignPosition::Now();
    CHECK(std::pair{now.league.ID, now.opponent.INDEX} == std::pair{2, 4});
}

TEST_CASE("Campaign: a quest names the club to beat as the campaign shows it") {
    PlayingClub club;
    const int rival = CampaignClubs::rivals.front();
    const CampaignQuest quest = CampaignQuestRepository::GetCampaignQuestByID(CampaignClubs::QuestOfRival(0, 0)).value();
    // The second round makes the player's own club the same as the rival. The expected name is
    // asked for after the club is saved, so both texts are made under the same conditions.
    for (const int own : {rival + 1, rival}) {
        ProfilePreferences::SaveTeamID(own);
        CHECK(CampaignQuestLogic(1).DescriptionOf(quest) == "Beat " + ClubLabel::NameOf(rival) + " in the Beginner campaign");
    }
}

TEST_CASE("Campaign: a stepped quest comes back, and its experience fills the levels") {
    PlayingClub club;
    Analytics::Use(std::make_unique<SentEvents>());
    const CampaignQuestLogic quests(1);
    // Five wins are enough for two steps of quest 2 but not for a third, while three don't
    // complete the first step of quest 0. What can be claimed is listed first, which is why 2
    // stands before 0.
    CampaignQuestRepository::UpdateCampaignQuestByID(2, 5);
    CampaignQuestRepository::UpdateCampaignQuestByID(0, 3);
    CHECK(quests.OpenQuests()[0].ID == 2);
    CHECK(quests.OpenQuests()[1].ID == 0);
    CHECK_FALSE(quests.ClaimQuest(0));
    CHECK(quests.ClaimQuest(2));
    CHECK(quests.DescriptionOf(quests.OpenQuests()[0]) == "Win 4 matches in this chapter with \"Long ball\"");
    CHECK(quests.ClaimQuest(2));
    CHECK_FALSE(quests.ClaimQuest(2));
    CHECK(quests.GetProgress().claimed == 2);

    CHECK_FALSE(quests.ClaimLevel(0));
    // Experience beyond a level is carried over, here 25. No event has been sent up to this point;
    // the next 100 points bring the first.
    quests.UpLevel(110);
    CHECK(quests.GetItemCampaignQuest().levelChapter == Ints{1, 25});
    CHECK(SentEvents::all.empty());
    quests.UpLevel(100);
    CHECK(SentEvents::Count("CampaignQuest_Claim_Level_1") == 1);
    CHECK(quests.ClaimLevel(1).reward == Reward{.coins = 1000, .mf = 100, .standard = 1});
    // Levels needn't be claimed in order: level 1 has just been paid and level 0 still holds its
    // reward.
    CHECK(quests.HasLevelReward(0, 0));
    CHECK_FALSE(quests.HasLevelReward(1, 19));
    // Experience belongs to one chapter, so chapter 2 has gained nothing.
    CHECK(CampaignQuestLogic(2).LevelsCompleted() == 0);

    // With a target of 0 the quest is complete without any progress, and so it moves to the head
    // of the list.
    Database::Execute("UPDATE CampaignQuest SET TARGET = 0 WHERE ID = 20");
    CHECK(quests.OpenQuests()[0].ID == 20);
}

TEST_CASE("Campaign: once the last club is beaten its ways lead to replays, which then count as new matches") {
    StartCampaign();
    const auto newMatches = [] { return Database::Scalar<int>("SELECT COMPLETED FROM DAILYEVENTMISSION WHERE TYPE = 2"); };
    // While the campaign is still open a replay leaves the counter alone. After the last club is
    // beaten, which itself counts as one, the same call raises it to 2.
    MatchResultManager::AddResult({MatchKind::Replay, 1, 2, 0, "S"});
    CHECK(newMatches() == 0);
    CompetitionPreferences::SetLeagueCampaign(CampaignLogic::lastLeague);
    // Opponents count from 1, so the number of them is also the index of the last.
    CompetitionPreferences::SetIndexInLeague(static_cast<int>(CampaignLogic::OpponentsOf(CampaignLogic::lastLeague).size()));
    BookWin(0, CampaignPosition::Now().opponent.ID);
    CHECK(newMatches() == 1);
    MatchResultManager::AddResult({MatchKind::Replay, 1, 2, 0, "S"});
    CHECK(newMatches() == 2);
    // The results were booked behind the hub's back, so it has to load again before the journey
    // reads it.
    NewHomeScreen::Instance->Load();
    CHECK(PlayJourney("campaign/campaign-complete") == "");
}

TEST_CASE("Campaign: the coach makes four different remarks that suit the chances") {
    // 50 and 51 are the two sides of the border between the low and the high remarks.
    for (const auto& [win, list] : {std::pair{50, CampaignConfig::listCommentWinRateLow}, {51, CampaignConfig::listCommentWinRateHight}}) {
        const std::string comment = CampaignConfig::DrawComment(win);
        // Three line breaks separate four remarks. Four different entries of the list must be
        // found among them, so a remark drawn twice would leave the count short.
        CHECK(std::ranges::count(comment, '\n') == 3);
        CHECK(std::ranges::count_if(list, [&](const char* remark) { return comment.find("- " + Texts::Find(remark)) != comment.npos; }) ==
              4);
    }
}

TEST_CASE("Campaign: the coach makes his remarks in the player's language") {
    StartCampaign();
    for (const int language : {0, 2, 3, 4, 5, 6, 7, 8}) {
        Locale::Choose(language);
        for (const auto& [win, list] :
             {std::pair{50, CampaignConfig::listCommentWinRateLow}, {51, CampaignConfig::listCommentWinRateHight}}) {
            const std::string comment = CampaignConfig::DrawComment(win);
            for (const char* remark : list) {
                // A text equal to its key would mean that the language has no translation. The key
                // itself must then not turn up in the comment either.
                CHECK(Texts::Find(remark) != remark);
                CHECK(comment.find(remark) == comment.npos);
            }
        }
    }
    // Language 1 isn't in the loop and is chosen again here, so that the last one tried doesn't
    // outlast the test.
    Locale::Choose(1);
}

TEST_CASE("Campaign: the chances follow a strategy that was chosen meanwhile") {
    StartCampaign();
    CoachManagerDataManager& coach = *CoachManagerDataManager::Instance;
    coach.MANAGER_STYLE_MODEL_SAVE_LOAD.SelectedType = 1;
    std::vector<int> levels(10);
    // Odd options get level 10 and even ones stay at 0. Turning every strategy choice round then
    // has to change what the coach adds, and with it the chances.
    for (std::size_t option = 1; option < levels.size(); option += 2) levels[option] = 10;
    coach.UpdateListLevelTactic(levels);
    BeatUpTo(2, 12);
    OpenCampaign();
    // Opens each match that isn't locked and joins the chances into one text that can be compared
    // as a whole. The popup still holds what it showed after Back, so it can be closed before it
    // is read.
    const auto shown = [] {
        std::string chances;
        const auto popup = PopupCampaignController::Instance->popupKickOffCampaign;
        for (const auto& match : Matches())
            if (match->State() != MatchState::Locked) {
                match->CLickMatch();
                popup->Back();
                chances += std::to_string(popup->Shown().chances.win) + " ";
            }
        return chances;
    };
    const auto before = shown();
    ScreenManager::Instance->Show("GamePlanScreen");
    Pass(0.5);
    DeckData deck = DeckPrefers::GetDeckData().value();
    for (int& choice : deck.listStrategy) choice = !choice;
    DeckPrefers::SaveDeckData(deck);
    ScreenManager::Instance->HideCurrent();
    Pass(0.5);
    const auto after = shown();
    CHECK(after != before);
    // Opening the campaign afresh must give the same numbers as coming back to it, or one of the
    // two ways would be showing old chances.
    ScreenManager::Instance->HideCurrent();
    Pass(0.5);
    OpenCampaign();
    CHECK(shown() == after);
}

TEST_CASE("Campaign: the tutorial lets go of who comes back without playing") {
    StartOnTheHub();
    TutorialPlayerPrefef::SaveTutorialData({});
    CampaignNewScreen& screen = OpenCampaign();
    Pass(1);
    const auto tutorial = screen.object().FindBelow<TutorialController>();
    CHECK(tutorial->IsActive());
    // Goes as far as the preparation and turns back without a kick-off. The tutorial was active
    // before, so the last check shows that this way out has ended it.
    Matches().front()->CLickMatch();
    PopupCampaignController::Instance->popupKickOffCampaign->GotoPrePare();
    Pass(1);
    PrepareScreen::Instance->Back();
    Pass(1);
    CHECK(ScreenManager::Instance->Current() == &screen);
    CHECK_FALSE(tutorial->IsActive());
}

TEST_CASE("Campaign: the tutorial leads to the second match also with a thumb on the screen") {
    StartOnTheHub();
    TutorialPlayerPrefef::SaveTutorialData({.MatchStep_1 = 1});
    OpenCampaign();
    Pass(1);
    // This touch is begun and not lifted, so the taps of the script arrive while another finger is
    // down.
    Touches::Begin(-1, {-900, -500});
    CHECK(Played("tap \"Play\" in matchList\ntap GotoPrePare\nscreen PrepareScreen") == "");
}

TEST_CASE("Campaign: the tutorial's hole can be sent back to the league's first match") {
    StartCampaign();
    CompetitionPreferences::SetIndexInLeague(3);
    TutorialPlayerPrefef::SaveTutorialData({.MatchStep_1 = 1});
    CampaignNewScreen& screen = OpenCampaign();
    Pass(1);
    const auto cover = screen.object().FindBelow<CutOut>();
    const auto first = screen.object().FindBelow<ItemMatchCampaign>();
    REQUIRE(cover->Target());
    // The position is at the third match, so the hole starts out somewhere else. Without this
    // check the one at the end could pass without anything having moved.
    CHECK_FALSE(cover->Target()->IsBelow(first->object()));
    screen.mid->ChangeTargetOnTutorial();
    Pass(0.1);
    CHECK(cover->Target()->IsBelow(first->object()));
}

TEST_CASE("Campaign: two opponents are beaten, a quest is claimed and a match is skipped") {
    StartCampaign();
    EndMatchesAt({3});
    CHECK(PlayJourney("campaign/campaign") == "");
    CHECK(CampaignLogic::BeatenIn(1) == 2);
    CHECK(CampaignQuestLogic(1).GetProgress().claimed == 1);
}

TEST_CASE("Campaign: the tutorial leads to the first match and home again") {
    StartOnTheHub();
    TutorialPlayerPrefef::SaveTutorialData({});
    EndMatchesAt({2});
    OpenCampaign();
    CHECK(PlayJourney("campaign/campaign-tutorial") == "");
}

TEST_CASE("Campaign: the last club leads on to the prize and to the next campaign") {
    StartCampaign();
    BeatUpTo(11, 19);
    EndMatchesAt({3});
    const int before = Coins();
    CHECK(PlayJourney("campaign/campaign-won") == "");
    // Only a lower bound, as the match played on the way pays coins of its own on top of the
    // prize.
    CHECK(Coins() > before + 30'000);
}

TEST_CASE("Campaign: a completed type is claimed and visited") {
    StartCampaign();
    // League 15 lies in the second type, so the first, leagues 1 to 11, is complete and unclaimed.
    // No match is played here, so the prize is the exact difference.
    BeatUpTo(15, 16);
    const int before = Coins();
    CHECK(PlayJourney("campaign/campaign-types") == "");
    CHECK(Coins() == before + 30'000);
}

TEST_CASE("Campaign: a quest leads to its chapter, in the last campaign that has it open") {
    StartCampaign();
    // Stands in the first league of type 1. Chapter 1 is open there, but chapter 3 is not, so its
    // quest has to lead back to type 0. Quests count chapters from 1 and the screen from 0, hence
    // 3 and the expected 2.
    BeatUpTo(CampaignLogic::leaguesOfType + 1, 3);
    CampaignNewScreen& screen = OpenCampaign();
    Pass(0.5);
    const auto shown = [&] { return std::pair(screen.left->_TypeCampaign(), screen.left->ChapterCampaign()); };
    CHECK(shown() == std::pair(1, 0));
    for (const auto& [chapter, expected] : {std::pair(1, std::pair(1, 0)), {3, {0, 2}}}) {
        PopupCampaignController::Instance->OpenCampaignQuest(chapter);
        Pass(0.5);
        for (const auto& row : AllOf<CampaignQuestItem>(screen.object()))
            if (row->object().FindChild("btnClaim")->Find<Button>()->Label()->GetText() == "Go") {
                row->ClickButton();
                // One press closes the panel and moves the screen, so the remaining rows are left
                // alone.
                break;
            }
        CHECK_FALSE(CampaignQuestMidPanel::Instance->IsActive());
        CHECK(shown() == expected);
    }
}

TEST_CASE("Campaign: the random player finds no fault") {
    const auto enter = [] {
        PassMatchTutorials();
        // Progress is set only while nothing has been beaten, so entering again doesn't undo what
        // the player has done since.
        if (CampaignLogic::BeatenIn(1) == 0) BeatUpTo(14, 3);
        MatchResultManager::CheckCampaignQuest2();
        ScreenManager::Instance->Show("CampaignScreen");
    };
    CHECK(RandomPlayer::Play({.steps = 150, .enter = enter}) == "");
}
