// Everything about one player. All screens share the layout players/details/PlayerInfoPopup; each has a copy and fills it with its own
// operation:
//
//     <Include src="players/details/PlayerInfoPopup" field="playerInfoPopup" active="false"/>
//
// Buttons that only make sense in the squad list, and the market's buy button, show themselves there alone. The market gives the latter
// its work: PlayerInfoPopup.onBuy="Buy". The cross closes with ClickBack2, unless the host says how: PlayerInfoPopup.onClose="ClickExit".
// A host that includes players/details/ComparePopup gets the Compare button with PlayerInfoPopup.onCompare.
#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "players/details/AttributeOverviewPanel.h"
#include "players/details/PlayerInformationSquadPanel.h"
#include "players/details/PlayerTacticalPanel.h"
#include "players/details/PositionAttributePanel.h"
#include "players/details/TeamRolePanel.h"

class PlayerInfoPopup : public Component {
public:
    static void ShowReward(int player);  // over whichever screen offers him, which needs no copy for it

    void SetDataFootballer(int ind, bool activeDot);  // by his place in the squad list
    // A card of the squad, by its id.
    void SetDataFootballer2(int ind) { SetDataFootballer4(ind); }
    void SetDataFootballer4(int ind);
    // A player of the catalogue, as he comes: on the market, in a pack, and as a reward.
    void SetDataFootballer3(int ind, const std::string& price);
    void SetDataFootballer5(int ind) { SetDataFootballer6(ind); }
    void SetDataFootballer6(int ind);

    void Down();  // to the previous one of the squad list
    void Up();
    void Close();
    void ClickBack();
    void ClickBack2();
    void ClickExit();
    void FadeOut(Ref<Object> popup);
    void BackToHome();
    void GoToTraining();
    void ClickBuy() { onBuy.Raise(); }
    void OpenPopupCompare();

private:
    void Begin(const Footballer& footballer, const AbilityUse& skills, bool isSquadList = false);
    void ShowSquadCard(const Footballer& footballer, int ind, bool isSquadList);
    void Browse(int step);

    Ref<Object> dotTraining, btnBuy, btnCompare;
    std::vector<Ref<Object>> onlyInSquadList;
    Ref<PlayerInformationSquadPanel> playerInformationPanel;
    Ref<PlayerTacticalPanel> playerTacticalPanel;
    Ref<PositionAttributePanel> playerPositionAttributePanel;
    Ref<TeamRolePanel> teamRolePanel;
    Ref<AttributeOverviewPanel> attributeOverviewPanel;
    Ref<PlayerCardSquadlistScript> cardPlayerMain;
    Ref<Text> tmpBuy;
    Event<> onBuy, onClose, onCompare;

    Tactical _playerTactical;
    int _currentFootballer = 0;
    Footballer _currentFb;
    REFLECTED
};
