// The career screen's middle: the next campaign, daily and league matches, and how strong each line of the user's team is.
#pragma once
#include "ui/Button.h"
#include "ui/Image.h"
#include "ui/Text.h"

class HomePanel : public Component {
public:
    void LoadData();
    void PlayDailyMatch();

    // The whole mean rating of back, midfield and front players of deck 1, each at his role on the pitch; 0 for an empty line.
    static std::array<int, 3> CaculatorFWMFDF();

private:
    using Stars = std::vector<Ref<Image>>;  // five for each card that shows them

    void ShowCampaign();
    void ShowDailyMatch();
    void ShowLeague();
    void ShowLines();

    std::vector<Ref<Image>> logoMyTeam;
    std::vector<Ref<Text>> tmpTeamName;
    Ref<Text> tmpPlayerName, tmpCampaignProgress, tmpCampaignLeague, tmpCampaignOpponent, tmpLeagueOpponent, tmpDailyOpponent,
        tmpDailyScore;
    Ref<Image> logoCampaignOpponent, logoDailyOpponent, logoLeagueOpponent;
    Stars homeStarsDaily, homeStarsCampaign, homeStarsInformation, homeStarsLeague, awayStarsDaily, awayStarsCampaign, awayStarsLeague;
    Ref<Image> imgDF, imgMF, imgFW;
    std::vector<Ref<Text>> listTxt;  // the same three as numbers
    Ref<Button> btnCampaign, btnDaily, btnLeague;
    Ref<Object> panelLockLeague;
    REFLECTED
};
