// Try the ranking mode's cloud functions by hand. Only debug builds show it: football --layout ranking/ApiRankingMode
// The answers stand on the panel, not in the log. The back end refuses what is asked in another user's name.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "state/session/DeckRecords.h"
#include "ui/InputField.h"
#include "ui/Text.h"

class ApiRankingMode : public Component {
public:
    void CallApi() { GetUserIdTest("tester@example.com"); }
    void SaveTest();  // makes what was typed the game's user and server
    void DownloadFile() { DownloadDataAllUser(); }
    void DownloadDataAllUser();
    void DeleteDataUser(const std::string& pathDelete, int server);
    void GetUserIdTest(const std::string& email);
    void CheckOrJoinRoom(const std::string& id, int elo);
    void SaveDataUserRankingChallenge(const std::string& id);

    static DataUser CreateDataUser(int elo, const std::string& id);  // `elo` only raises his strength
    static DeckDataRanking CreateDataUserRankingChallenge();

private:
    // For the typed user.
    void OnJoin() { CheckOrJoinRoom(userId->GetText(), 0); }
    void OnSaveChallenge() { SaveDataUserRankingChallenge(userId->GetText()); }
    void OnDeleteTickets();
    void Send(const char* function, const std::string& value, const std::string& key = "DataSummary");

    Ref<InputField> userId, indexServer;
    Ref<Text> replyText;
    REFLECTED
};
