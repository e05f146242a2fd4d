// One club of the leaderboard on a pitch. What its entry holds shows at once; cards, tactic and campaign when its file has come.
#pragma once
#include "ranking/leaderboard/LeaderBoardElementRanking.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class PlayerFormationScript;
struct DetailDataLeaderboard;
struct PlayerFormationFirebase;

class HolderCardLeaderboard : public Component {
public:
    void SetUiCompletedDownload(const PlayerFormationFirebase& trained, const std::shared_ptr<PlayerFormation>& playerFormation);

private:
    Ref<PlayerFormationScript> playerFormationScript;
    Ref<Object> loading;
    REFLECTED
};

class DetailInformationPlayerLeaderboard : public Component {
public:
    void SetUi(const LeaderBoardElementRanking& dataElement);
    void ClickAvatar();  // the fifth tap shows the owner's id
    void OnCloseScreen();

    static std::string MaskString(const std::string& input);  // all but the first five characters
    static std::string GetNameTactics(int tactics);
    void SetNameCampaign(int indexLeague, int leagueCampaign);  // "Beginner-Brazil 3/20"; empty for an unknown league

private:
    void LoadPlayByFormation(int formationIndex);
    void TestLoadDetail(const std::string& userId);
    void ShowDetail(const DetailDataLeaderboard& detail);

    Ref<Object> pitch, notLoaded;
    Template holder;
    Ref<Image> iconClubImage;
    Ref<Text> nameClubText, csText, taticText, formationText, campaignText, playTimeText, userIdText;
    std::vector<Ref<HolderCardLeaderboard>> listCard;
    DeckPlayers currentPlayerList;
    int clickCount = 0;
    REFLECTED
};
