// Where the user chooses his league and club: in the onboarding, and again from his profile. The highlighted club is the chosen one.
// Its host has the button that calls Confirm.
#pragma once
#include "base/Event.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "ui/Layout.h"

class Image;
class ScrollView;
class Text;

class SelectTeamMidPanel : public Component {
public:
    static inline Ref<SelectTeamMidPanel> Instance;

    // Leagues and clubs are named by their place in the lists.
    void SelectLeagueInSelectTeam(int index);  // and scrolls to it
    void CheckLeague(int ID);
    void ChangeTeamSelected(int index);
    void OnOpenSelectTeamInProfileSetting();  // on the stored league and club

    bool IsSelected() const { return currentIndex >= 0; }  // not in a league without clubs
    int GetTeamID() const { return IsSelected() ? teams.at(currentIndex).ID : -1; }
    int GetLeagueID() const { return currentLeague; }
    const League& GetLeague() const { return leagues.at(currentLeague); }

    void Confirm();
    void SelectNewTeam();
    void SwapNewTeam();  // stores club and league, and no more
    void LoadDataStartGame();
    void BackHomeScreen();

private:
    void OnCreate() override;
    void OnStart() override;
    void LoadDataLeague(int index);
    void LoadDataTeamInLeague();

    Template pbLeague, pbTeamInLeague;
    Ref<Object> listLeagues, listTeamInLeague, teamSelectScroll;
    Ref<Image> chosenLogo;
    Ref<Text> chosenName, informationText;
    Event<> eventNextStep;
    std::vector<League> leagues;
    std::vector<Teams> teams;
    int currentLeague = -1, currentIndex = -1;
    REFLECTED
};
