// The six files of a cloud save. A member that a file lacks keeps its default; one that isn't known here is ignored.
#pragma once
#include "data/lineup/LineUp.h"
#include "data/missions/MissionRows.h"
#include "leagues/daily/DataNewLeague.h"
#include "state/preferences/ItemCampaignQuest.h"
#include "storage/Preference.h"
#include "storage/PreferenceValues.h"

// ---- "Building.json"

struct buildingItem {
    int id = 0, level = 0;
    RECORD(buildingItem, id, level)
};

struct DataBuilding {
    std::vector<buildingItem> listBuilding;
    RECORD(DataBuilding, listBuilding)
};

// ---- "Campaign.json"

using CampaignResultData = CampaignResult;
using ItemNewExhibition = NewExhibition;

struct DataNewExhibition {
    int IndexMatchExhibition = 0, LeagueExhibition = 0;
    Ints IndexRewardExhibition = Zeros(5);
    std::string TimeExhibition;  // dates are texts, as they are stored
    std::vector<ItemNewExhibition> listNewExhibition;
    RECORD(DataNewExhibition, IndexMatchExhibition, LeagueExhibition, IndexRewardExhibition, TimeExhibition, listNewExhibition)
};

struct DataCampaign {
    int leagueCampaignID = 0, opponentIndex = 0;
    std::vector<CampaignResultData> listCampainResult;
    Ints listClaimLeague;  // in the order of the table
    ItemCampaignQuest itemCampaignQuestChapter1, itemCampaignQuestChapter2, itemCampaignQuestChapter3;
    Ints rewardTypeCampaign = Zeros(5);
    DataNewLeague dataNewLeague;
    ::DataNewExhibition DataNewExhibition;
    RECORD(DataCampaign, leagueCampaignID, opponentIndex, listCampainResult, listClaimLeague, itemCampaignQuestChapter1,
           itemCampaignQuestChapter2, itemCampaignQuestChapter3, rewardTypeCampaign, dataNewLeague, DataNewExhibition)
};

// ---- "DeckData.json"

struct BattlePassData {
    Ints battlePassLevel, battlePassItemStateFree, battlePassItemStatePremium;
    std::string battlePassTimeReset;
    int battlePassDayCount = 30;
    RECORD(BattlePassData, battlePassLevel, battlePassItemStateFree, battlePassItemStatePremium, battlePassTimeReset, battlePassDayCount)
};

// The chapter event. The four lists have an entry for each of its matches.
struct EventZavoData {
    Ints listMyScore, listOpponendScore, listStatus, listClaim;
    int EventMatch = 0, DayEventMatch = 0;
    Ints RewardEvent;
    std::string eventDay;
    RECORD(EventZavoData, listMyScore, listOpponendScore, listStatus, listClaim, EventMatch, DayEventMatch, RewardEvent, eventDay)
};

struct PassMissionProgress {
    int ID = 0, Progress = 0;
    std::string ListStateClaim;
    RECORD(PassMissionProgress, ID, Progress, ListStateClaim)
};

// What the user has earned beside the members of the six files.
struct RestOfSave {
    BattlePassData dataBattlePass;
    EventZavoData dataEvent;
    // The rows of trained cards, each beginning with its id: a level from the training house brings other gains than a replayed one.
    std::vector<Ints> abilities;
    std::vector<Ints> experience;  // inside the present training level: a card and its points
    std::vector<MailBox> mails;
    std::vector<PassMissionProgress> passMissions;  // of the second star pass
    Ints eventQuests;                               // their progress
    std::vector<Exhibition> ListExhibitionData;     // the older cups
    int upgrade = -1;                               // the building that is being upgraded
    Ints roles, strategy;                           // of the game plan: the cards with a role, and the five choices
    PreferenceValues preferences;                   // all that have no member, except the device's own
    RECORD(RestOfSave, dataBattlePass, dataEvent, abilities, experience, mails, passMissions, eventQuests, ListExhibitionData, upgrade,
           roles, strategy, preferences)
};

// The whole squad, each card once, and the state of many features. Their texts hold JSON of their own.
struct FirebaseDeckData {
    DeckPlayers ListMain, ListSub, listResever;  // the first in slot order
    int spirit = 0, collectiveStrength = 0, eloRank = 0, tactics = 0, formation = 0;
    std::string name, national;  // of the manager and of the club
    int idclub = 0, fistRankingElo = 0, numberRank = 0, idFlagNation = 0;
    Ints levelAllTactical, numberMatchAllTactical;
    int reward7DaysSpecial = 0;
    std::string dateTimeLogin7DaysSpecial, playTime, historyDailyLogin, historyGacha, historyStarPass, missionStarPass;
    std::string dailyLoginStarPass, weeklyStarPass, weeklyMonthlyPackStore, videoAds, giftCodeReceive;
    int tutorialHomeIndex = 0, isFirstTime = 0, isTutorial = 0, tutorialMatch = 0;
    std::string trackingCurrencyCash;  // always empty
    int hasLevelUp = 0, previousLevel = 0;
    std::string tutorialNewProgress, managerStyle, reward7DaysExtra, unlockExhibitionQuick;
    std::optional<RestOfSave> rest;
    RECORD(FirebaseDeckData, ListMain, ListSub, listResever, spirit, collectiveStrength, eloRank, tactics, formation, name, national,
           idclub, fistRankingElo, numberRank, idFlagNation, levelAllTactical, numberMatchAllTactical, reward7DaysSpecial,
           dateTimeLogin7DaysSpecial, playTime, historyDailyLogin, historyGacha, historyStarPass, missionStarPass, dailyLoginStarPass,
           weeklyStarPass, weeklyMonthlyPackStore, videoAds, giftCodeReceive, tutorialHomeIndex, isFirstTime, isTutorial, tutorialMatch,
           trackingCurrencyCash, hasLevelUp, previousLevel, tutorialNewProgress, managerStyle, reward7DaysExtra, unlockExhibitionQuick,
           rest)

    DeckPlayers Squad() const;  // starters, substitutes, reserves
};

// ---- "Information.json"

// The timeline event.
struct DataEventNew {
    int numberWinterPoint = 0, numberWinterExchange = 0;
    int ChrismasMAIN = 1, ChrismasSIDE1 = 0, ChrismasSIDE2 = 0, NewYearMAIN1 = 1, NewYearMAIN2 = 1, NewYearSIDE = 0;
    Ints LimitPlayer_Event = IntsOf(1, 1), LimitResource_Event = IntsOf(50, 50, 50, 50, 50), LimitContact_Event = IntsOf(30, 20, 10);
    Ints LimitFree_Event = IntsOf(1, 3, 1), LimitWinterPoint_Exchange_Event = IntsOf(10, 20);
    Ints ClaimRewardEndMatch = Zeros(2), ClaimDaillyQuest = Zeros(6);
    RECORD(DataEventNew, numberWinterPoint, numberWinterExchange, ChrismasMAIN, ChrismasSIDE1, ChrismasSIDE2, NewYearMAIN1, NewYearMAIN2,
           NewYearSIDE, LimitPlayer_Event, LimitResource_Event, LimitContact_Event, LimitFree_Event, LimitWinterPoint_Exchange_Event,
           ClaimRewardEndMatch, ClaimDaillyQuest)
};

struct DataFormation {
    int gem = 0, coin = 0, gk = 0, df = 0, mf = 0, fw = 0, level = 0, expPlayer = 0;
    int standardContact = 0, silverContact = 0, goldContact = 0, platinumContact = 0, energy = 30;
    DataEventNew itemEvenNew;
    int tacticsBook = 0, bond = 0;
    Ints ClubChemistry = Zeros(231), NationalChemistry = Zeros(208), LeagueChemistry = Zeros(212);
    Ints ClubChemistryUse = Zeros(5), NationalChemistryUse = Zeros(4), LeagueChemistryUse = Zeros(3);
    int isFirstTimeChemistry = 0;  // 0: its campaign was played before matches paid bond
    RECORD(DataFormation, gem, coin, gk, df, mf, fw, level, expPlayer, standardContact, silverContact, goldContact, platinumContact, energy,
           itemEvenNew, tacticsBook, bond, ClubChemistry, NationalChemistry, LeagueChemistry, ClubChemistryUse, NationalChemistryUse,
           LeagueChemistryUse, isFirstTimeChemistry)
};

// ---- "Mission.json"

struct IncreaseMissionMain {
    Ints listValueIncrease;               // the step that each main mission has reached
    Ints arrayValueComplete = Zeros(25);  // and its progress
    Ints arrayCompleteDaily = Zeros(12), arrayClaimDaily = Zeros(12);
    int pointCurrent = 0;
    Ints rewwarDaily = Zeros(5);
    RECORD(IncreaseMissionMain, listValueIncrease, arrayValueComplete, arrayCompleteDaily, arrayClaimDaily, pointCurrent, rewwarDaily)
};

// ---- "Store.json"

struct StoreData {
    int FreePack = 0;
    Ints listClaimreward = Zeros(46), listClaimreward0 = Zeros(39), listClaimreward1 = Zeros(39), listClaimreward2 = Zeros(39);
    Ints listClaimreward3 = Zeros(39), listClaimreward4 = Zeros(39);
    std::string TimeClaimMonthlyPass1, TimeClaimMonthlyPass2;
    Ints OnlineRewardClaim = Zeros(6);
    int TimeOnlineReward = 0;
    // The features' JSON files that have no member, by name. They are here because a large squad needs the room of its own file.
    std::map<std::string, std::string> files;
    // The checksum of all six. They are read one by one, and another device may upload meanwhile.
    std::string seal;
    RECORD(StoreData, FreePack, listClaimreward, listClaimreward0, listClaimreward1, listClaimreward2, listClaimreward3, listClaimreward4,
           TimeClaimMonthlyPass1, TimeClaimMonthlyPass2, OnlineRewardClaim, TimeOnlineReward, files, seal)
};
