// Writes the records of a cloud save onto the device. They have passed CloudSave::RevertDataFromString; CloudSave::Restore keeps their
// order.
#pragma once
#include "account/save/SaveRecords.h"

struct SetDataAfterLoad {
    static void SetCBuilding(const DataBuilding& buildings);  // no upgrade runs afterwards
    static void SetCamPaingn(DataCampaign campaign);
    // Duplicate cards get new ids. The line-up is as it was, or picked anew if that can't be. Gives the new ids by the old ones.
    static std::map<int, int> SetDeckDataPlayer(FirebaseDeckData deck);
    static void SetInformation(DataFormation information);
    static void SetMissionMain(IncreaseMissionMain missions);
    static void SetStore(StoreData store);
    static void RenumberCards(const std::map<int, int>& ids);  // wherever else the save names a card

    static void SetRest(RestOfSave rest);
    static void SetBattlePassData(BattlePassData pass);
    static void SetEvent(EventZavoData event);

    static void SetTutorialProgress();  // all lessons are done for whoever has finished the first tutorial
    static void CheckAddMailBond();     // the bond of all opponents passed so far comes by mail, in place of the wallet's

    // The steps that main missions have reached, as far as the game tells.
    static int GetMissionChapter(int leagueId);
    static int GetIncreaseLevel();
    static void UpdateMainMission();

    // Where the campaign stands at a match of that number, and its first opponents.
    static int GetChapter(int match);
    static int GetLeagueID(int match);
    static std::vector<int> GetOpponentId(int count);
};
