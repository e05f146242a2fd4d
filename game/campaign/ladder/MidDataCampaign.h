#pragma once
#include "campaign/kickoff/Forecast.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "ui/Layout.h"

class ScrollView;
class TutorialController;

// The matches of one league, side by side; and the tutorial that leads through the first three.
class MidDataCampaign : public Component {
public:
    void LoadDataCampaignForLeague(int leagueID);
    void LoadDataCampaignForLeague();  // the same one after a match or for another line-up; the view stays
    void OnClickItemMatch(const ItemMatchCampaign& item);

    void StartTutorial();  // each of the three only while it is due
    void OnKickOff();
    void LeadHome();
    void ChangeTargetOnTutorial();  // the hole goes to the league's first match; for a part's event

private:
    void OnUpdate() override { ShowChances(5); }
    void ShowChances(int most);
    void AdjustMatchItems(std::size_t requiredItems);
    float GetScrollPositionForItem(const Object& item) const;

    Template pbItemMatch;
    Ref<Object> container;
    Ref<ScrollView> matchList;
    Ref<Text> txtLeagueName;
    Ref<TutorialController> tutorialController;
    std::vector<Ref<ItemMatchCampaign>> items;
    std::optional<Forecast> forecast;   // of the line-up that was loaded last
    std::ptrdiff_t withoutChances = 0;  // the first so many items
    int _leagueId = 0;
    int matchesAtKickOff = -1;  // of the tutorial; -1 before its kick-off
    REFLECTED
};
