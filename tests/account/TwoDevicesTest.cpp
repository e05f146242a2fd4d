// A game goes up from one device and comes down on another, over real HTTP.
#include "account/StartOver.h"
#include "account/save/CloudSave.h"
#include "account/save/SetDataAfterLoad.h"
#include "buildings/house/TrainingHouseLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "coach/CoachManagerDataManager.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/ExhibitionRepository.h"
#include "data/competitions/NewExhibitionRepository.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/events/EventReponsitory.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "data/missions/DailyMissionRepository.h"
#include "data/missions/MainMissionRepository.h"
#include "data/missions/StarPassMissionRepository.h"
#include "data/players/AbilityRepository.h"
#include "data/store/JsonDataManager.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/season/rules/SeasonLeagueDataModel.h"
#include "passes/StarPassDataManager.h"
#include "passes/older/StarPassDataManagerNew.h"
#include "rewards/calendar/DailyRewardDataManager.h"
#include "rewards/mailbox/MailLogic.h"
#include "rewards/missions/MissionLogic.h"
#include "scouting/data/GachaDataManager.h"
#include "state/clock/CustomTimeManager.h"
#include "state/clock/DatedRecords.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/DeckPrefers.h"
#include "storage/SavedFiles.h"
#include "tests/account/Devices.h"
#include "tests/account/OtherDevice.h"

namespace {
// The footballer whom the tests hand out: he is paid three times over, goes out with a mail, and
// his display name is looked for in the season's results.
constexpr int star = 7651;

// Every number that the game declares is moved off its default, and every table and file of the user's is written to.
void UseEveryFeature() {
    for (const PreferenceKey* key : PreferenceKey::All()) {
        // The text is matched without its first letter, so keys with "LevelUp" and with "levelUp"
        // are both left alone.
        if (StartOver::IsDevicesOwn(key->key) || key->key.find("evelUp") != std::string::npos) continue;
        if (key->kind == PreferenceKey::Kind::Int) {
            const auto& number = static_cast<const Preference<int>&>(*key);
            number.Set(number.Get() + 1);
        } else if (key->kind == PreferenceKey::Kind::Ints) {
            const auto& list = static_cast<const Preference<Ints>&>(*key);
            Ints numbers = list.Get();
            if (!numbers.empty()) numbers.front()++;
            // An empty list is written back as it is, so its key still gets a stored value.
            list.Set(numbers);
        }
    }
    // This stands after the loop, so that the loop's added one cannot undo it.
    ProfilePreferences::SetTutorial(0);
    MainMissionRepository::UpdateListMissionsID(0);

    // Numbers that nothing but a card has: whatever names one of these must name the same card on the other device.
    Database::Execute("UPDATE sqlite_sequence SET seq = 8765432 WHERE name = 'PlayersUse'");
    // All three cards are the same footballer, so only the ids that Pay returns tell them apart.
    const Ints cards = Reward{.coins = 123456, .gems = 78, .fw = 900, .gold = 3, .bond = 40, .players = {star, star, star}}.Pay();
    AbilityRepository::UpdateAbilityLoad(cards[2], 12, FootballerRepository::GetFootballerInDbByID(star)->POSITION);
    // He is read only now, after the row above was written, because TrainedColumn chooses the
    // column from this record.
    const Footballer trained = FootballerRepository::GetFootballerInDbByID(cards[2]).value();
    AbilityRepository::UpdateAbility(trained, TrainingHouseLogic::TrainedColumn(trained));
    FootballerRepository::RemoveFootballer(cards[1]);  // so the last one gets another id
    Database::Execute("UPDATE FOOTBALLERTEAMROLE SET TYPE = 3 WHERE ID = ?", cards[2]);
    // The level follows from the id, so cards that are mixed up show it. With the ids 8765433 and
    // 8765435 the levels are 33 + 3 = 36 and 35 + 3 = 38.
    for (const int card : {cards[0], cards[2]}) Database::Execute("UPDATE FOOTBALLERTEAMROLE SET LEVEL = ID % 50 + 3 WHERE ID = ?", card);
    PlayerPreferBuildingConfig::SetDataTrainingHouse({{{cards[2], 600}}, std::nullopt});
    Season::HistoryInMatchDay side;
    side.Id = Season::userClub;
    // The removed cards[1] is among the scorers too, so the results also name a card that the user
    // no longer has.
    for (const int card : cards) side.ScoreInformations.push_back({30, card});
    JsonDataManager::Instance->SaveDataJsonFileByType(Season::HistoryInSeasonLeague{{{side}}}, TypeJsonData::LeagueResult);

    DeckData deck = DeckPrefers::GetDeckData().value();
    std::swap(deck.ListMain.at(1), deck.ListSub.at(2));
    // The roles are given after the swap: at(1) is by now the former substitute, and he holds two
    // of the five roles.
    deck.ListRole = {deck.ListMain.at(10), deck.ListMain.at(1), deck.ListMain.at(1), deck.ListMain.at(3), deck.ListMain.at(2)};
    deck.formationIndex = 7;
    deck.tacticIndex = 3;
    deck.listStrategy = {1, 0, 1, 1, 0};
    DeckPrefers::SaveDeckData(deck);

    // In SQLite the second equals sign compares, so UPGRADE becomes 1 for building 4 and 0 for the
    // others. Levels run from 5 to 10; building 4 gets 4 + 5 = 9.
    Database::Execute("UPDATE PlayerBuilding SET LEVEL = ID % 6 + 5, UPGRADE = ID = 4");
    MainMissionRepository::UpdateListMissionsByType(MainMissions::Stadium, 5);  // reached, and none of its rewards taken
    for (const auto mission : {MainMissions::TeamSpirit, MainMissions::Days, MainMissions::WelcomeGift, MainMissions::FirstBudget}) {
        // The progress has to be there before UpdateMission moves the mission on; the stadium
        // mission above stops at this first step.
        MainMissionRepository::UpdateListMissionsByType(mission, 50);
        MainMissionRepository::UpdateMission(mission);
    }
    SetDataAfterLoad::UpdateMainMission();
    DailyMissionRepository::UpdateListMissionsByType(DailyMissions::MatchesWon, 1);
    DailyEventMissionRepository::UpdateListMissionsByType(DailyEventMissions::CampaignMatches, 1);
    StarPassMissionRepository::UpdateProgressMission(2, 3);

    CampaignResultRepository::AddDataToTable(0, 1, 1, 3, "S", 4, 0);
    Database::Execute("UPDATE League SET CLAIM = 1 WHERE ID = 1");
    CampaignQuestRepository::UpdateCampaignQuestByID(CampaignQuestRepository::GetAllCampaignQuests().at(1).ID, 1);
    // The leagues and the exhibition must be set up before their lists are read, because front()
    // of an empty list is undefined.
    CheckNewDayLeague::SetNewLeagueAfterEnd();
    CheckNewDayLeague::KickOff(NewLeagueReporitory::GetListIDforDay(1).front());
    NewExhibitionRepository::SetNewExhibition();
    ExhibitionRepository::UpdateScore(ExhibitionRepository::GetExhibition().front().OPPONENTID, 2, 1);
    EventReponsitory::UpdateScore(EventReponsitory::GetListEventMatches().front().OPPONENID, 3, 0);

    MailLogic::Post("A gift", "For you", {.gems = 5, .players = {star}});
    // A refused claim ends the whole test case here, as later checks would compare a game that
    // lacks the reward.
    REQUIRE(DailyRewardDataManager::Instance->ClaimToday());
    // The points come first, because without a step reached ClaimAll might have nothing to claim
    // and the REQUIRE would fail.
    StarPassDataManager::AddPointToPlayer(700);
    REQUIRE(StarPassDataManager::Instance->ClaimAll());
    StarPassDataManagerNew::Instance->InitDataOnStart();
    GachaDataManager::Instance->TOTAL_CONTACT_USED().GoldContact = {7, 3};
    // The line above changes only the object in memory; this call stores it.
    GachaDataManager::Instance->SaveTotalContactUsedData();
    CoachManagerDataManager::Instance->UpdateListLevelTactic({1, 2, 3});
    // A letter of two bytes and a bar would upset any format that counts bytes as letters or
    // splits text at bars. The last word is also what the logs are searched for.
    ProfilePreferences::SetPlayerName("Zoë | Quux");
}
}  // namespace

// The first device plays and uploads, the folder "tablet" stands for the second one, and both are
// compared by their possessions. Then the first device gets other coins than the cloud, which must
// raise the question, and at last the tablet is the one that is behind.
TEST_CASE("Account: a game goes from one device to another, and the older one asks") {
    const BackendProgram backend;
    OpenPreparedSave(Pass);
    const std::string id = SignInAs("anna");
    Settle();
    UseEveryFeature();
    StartAgain();
    REQUIRE_FALSE(Shows("somethingWentWrongObject"));
    // The possessions are listed after the restart, so they show the game as it is read back from
    // storage.
    const auto played = Possessions();
    // Two empty lists would also be equal, so these two checks make sure that there is something
    // to compare. Results are listed with players' names, since card ids differ between the
    // devices.
    CHECK_FALSE(played.at("in training").empty());
    CHECK(played.at("LeagueResult.json").find(PlayerRepository::GetPlayerWithID(star)->DISPLAYNAME) != std::string::npos);

    std::filesystem::create_directory("tablet");
    // The tablet gets the same backend and the same account as the first device; without either it
    // would find no game to load.
    File::Replace("tablet/settings.txt", backend.setting + "\naccount = anna\n");
    // The script is one command a line. This run signs in and picks up the game, and the next one
    // starts with it.
    std::string log = PlayOnDevice("tablet", "tap \"Sign in\"\nsee \"Server 01 Pelloran\"\nwait 1\n");
    log += PlayOnDevice("tablet", "see \"Tap to play\"\n");  // which uploads
    for (const std::string& secret : {id, SignIn::Get().Token(), std::string("anna"), std::string("Quux")}) {
        CHECK(log.find(secret) == std::string::npos);
        // Only secrets of 64 characters are also looked for in the save file; the two short words
        // are looked for in the log alone.
        if (secret.size() == 64) CHECK(File::Read("tablet/game.bytes").find(secret) == std::string::npos);
    }

    CheckPossessions("tablet", played);

    // What the cloud holds is remembered before the coins change, so that any upload made too
    // early shows as a difference.
    const CloudFiles::Files newer = CloudOf(1);
    FinancePreferConfig::StoreCoins(5);
    // Closing the question comes first and must settle nothing: the next start has to ask again,
    // and REQUIRE stops the test if it does not.
    for (const auto answer : {&SaveLoadDataScreen::ClosePopup, &SaveLoadDataScreen::Saved}) {
        StartAgain();
        REQUIRE(Comparison());
        Pass(1);
        // Time passes with the question open and nothing may go up. In the second turn this also
        // shows that closing it left the cloud alone.
        CHECK(CloudOf(1) == newer);
        (Comparison().Get()->*answer)();
        Settle();
        CHECK(FinancePreferConfig::LoadCoinBuget() == 5);
    }
    // Only the second answer, Saved, has sent the five coins up.
    CHECK(CloudHasCoins(1, 5));
    PlayOnDevice("tablet", "see \"Which game do you want to keep?\"\ntap ConfirmLoad\ntap Loaded\nsee \"Tap to play\"\n");
    // From here on this process reads the tablet's files. The first device has five coins as well,
    // so without this line the next check would prove nothing.
    Storage::SetFolder("tablet");
    CHECK(FinancePreferConfig::LoadCoinBuget() == 5);
}

// A full save is gathered and then stripped of its optional parts. Restore has to fill the gaps
// from the members that remain, and must not leave values of the game that was there before.
TEST_CASE("Account: a save with only the six files' own members comes back too") {
    OpenPreparedSave(Pass);
    UseEveryFeature();
    CloudSave save = CloudSave::Gather();
    CHECK(save.Write()[2].find("IsSelected") == std::string::npos);
    save.dataDeck.rest.reset();
    save.dataDeck.tutorialHomeIndex = 0;
    // The text has a day but no year. In the leap year 2024, 31 + 29 + 31 + 30 = 121 is the 30th
    // of April, the mission day that is checked below.
    save.dataDeck.videoAds = R"({"DayInYear":121})";  // yesterday
    save.dataMission.listValueIncrease.clear();
    save.dataMission.arrayCompleteDaily.assign(12, 0);
    save.dataMission.arrayCompleteDaily[5] = 3;
    save.dataFormation.isFirstTimeChemistry = 0;
    save.dataCampaign.leagueCampaignID = 14;
    save.dataCampaign.opponentIndex = 4;
    save.dataFormation.level = 14;
    Database::Execute("UPDATE DAILYMISSION SET COMPLETED = 2");
    DatedRecords::FollowClock(CustomTimeManager::GetCurrentTime().AddDays(9));
    // If the file had never been written, its absence after the restore would say nothing.
    REQUIRE(SavedFiles::Exists("otherDate.json"));
    CloudSave::RevertDataFromString(save.Write()).Restore();
    CHECK_FALSE(SavedFiles::Exists("otherDate.json"));  // it was of the game before

    CHECK(FinancePreferConfig::LoadCoinBuget() == save.dataFormation.coin);
    CHECK(FinancePreferConfig::GetTome() == 0);  // nothing of the game before is left
    // A zero in the save comes back as no stored key at all, which is not the same as a stored 0.
    CHECK_FALSE(Preferences::Has("TutorialHomeIdx"));
    CHECK(DatetimePreferConfig::GetMissionDay().Date() == DateTime(2024, 4, 30));
    CHECK(Database::Column<int>("SELECT COMPLETED FROM DAILYMISSION ORDER BY ID").at(5) == 5);
    // The save's own list of steps was emptied above, so these numbers must be worked out from its
    // other members.
    const Ints steps = PlayerPreferConfigNew::GetIncreaseMission();
    CHECK(Ints{steps[4], steps[5], steps[7], steps[8], steps[13], steps[14]} == Ints{5, 13, 4, 1, 1, 7});

    const std::vector<MailBox> mails = MailLogic::List();
    // The gift that UseEveryFeature posted is gone, so the one mail left is the one that the
    // restore wrote.
    REQUIRE(mails.size() == 1);
    CHECK(mails[0].NAME == "Bond Reward ");
    // AND binds before OR: this sums the bond of all clubs in the leagues before 14 and of those
    // in league 14 with an index below 4, just where the save was put. The sum waits in the mail,
    // so the balance itself stays 0, and the flag that was 0 is now 1.
    CHECK(mails[0].BOND == Database::Scalar<int>("SELECT SUM(RWBOND) FROM Teams WHERE LEAGUEID < 14 OR LEAGUEID = 14 AND \"INDEX\" < 4"));
    CHECK(FinancePreferConfig::GetBondChemistry() == 0);
    CHECK(PlayerPreferConfigNew::GetIsFirstTimeChemistry() == 1);
}

TEST_CASE("Account: a main mission that was finished and not claimed is finished after a restore") {
    OpenPreparedSave(Pass);
    // The campaign stands in the second league with the first one behind it. The mission must come
    // back neither as still running nor as already claimed.
    CompetitionPreferences::SetLeagueCampaign(2);
    CompetitionPreferences::SetIndexInLeague(2);
    MainMissionRepository::UpdateListMissionsByType(MainMissions::ClubsOfLeague, 1);  // it counts in the next league already
    CloudSave::Gather().Restore();
    CHECK(MissionLogic::Find(MissionKind::Main, MainMissions::ClubsOfLeague)->state == MissionState::Ready);
}

TEST_CASE("Account: a card that has lost a row is left out of the save") {
    OpenPreparedSave(Pass);
    const FirebaseDeckData whole = CloudSave::Gather().dataDeck;
    CHECK(whole.collectiveStrength > 1000);  // also before any screen has laid the deck out
    Database::Execute("DELETE FROM Footballer WHERE ID = ?", whole.ListMain.at(3)->_id);
    // The two cards each lose a row in a different table, and either loss must be enough to leave
    // a card out; hence the squad is smaller by two.
    Database::Execute("DELETE FROM FOOTBALLERTEAMROLE WHERE ID = ?", whole.Squad().back()->_id);
    const CloudSave save = CloudSave::RevertDataFromString(CloudSave::Gather().Write());
    CHECK(save.dataDeck.Squad().size() == whole.Squad().size() - 2);
    save.Restore();  // and the eleven is picked anew
    CHECK(DeckPrefers::GetDeckData()->ListMain.size() == 11);
}

TEST_CASE("Account: a match's number tells its league and chapter") {
    struct Case {
        int match, league, chapter;
    };
    // The cases sit at the borders: 71 is the last match of league 2 and 72 the first of league 3,
    // where chapter 2 begins too. After the last match, 1349, the number 1350 falls back to league
    // 1 and chapter 1.
    for (const Case& c : {Case{0, 1, 1}, {20, 2, 1}, {71, 2, 1}, {72, 3, 2}, {589, 7, 2}, {590, 8, 3}, {1349, 11, 3}, {1350, 1, 1}}) {
        CHECK(SetDataAfterLoad::GetLeagueID(c.match) == c.league);
        CHECK(SetDataAfterLoad::GetChapter(c.match) == c.chapter);
    }
}

TEST_CASE("Account: opponents are counted league by league, and the campaign can be gathered alone") {
    OpenPreparedSave(Pass);
    std::vector<int> ladder;
    for (const int league : {1, 2})
        for (const Teams& club : CampaignLogic::OpponentsOf(league)) ladder.push_back(club.ID);
    // With the last club dropped, the count ends inside league 2, so the list must also be right
    // when a league is only partly played.
    ladder.pop_back();
    CHECK(SetDataAfterLoad::GetOpponentId(static_cast<int>(ladder.size())) == ladder);
    CHECK(SetDataAfterLoad::GetOpponentId(0).empty());

    // With an exhibition set up there is more to gather than the campaign, so the full text must
    // be longer than the campaign's own.
    NewExhibitionRepository::SetNewExhibition();
    CHECK(Json::Write(DataSeverSaveLoad::GetCampaigntoSave1()).size() < Json::Write(DataSeverSaveLoad::GetCampaigntoSave()).size());
}
