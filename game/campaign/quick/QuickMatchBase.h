// What the quick matches of campaign and cups share. It stands on an object of its screen that is never hidden. Everything is booked
// in the call of the tap; the wait and the result only show it.
#pragma once
#include "campaign/quick/GenerateRewardQuickMatch.h"
#include "scene/Routine.h"
#include "ui/Layout.h"

class SkipConfirmationPopup;

class QuickMatchBase : public Component {
public:
    void OnClickButtonQuickMatch();  // one match
    void OnOpenSkipConfirmation();   // asks how many
    void OnOpenResultPopup(int totalQuick = 1);
    void OnOpenWatchAds();
    void CloseCurrentPopup();
    static void OnInitMessage(const std::string& key);

protected:
    virtual int EnergyOfOne() const = 0;
    virtual std::string Refusal() const = 0;  // a key of the language table; empty if the match on show may be skipped
    virtual QuickReward Skip() = 0;
    // The two differ in which of two refusals is told, and in whether a match can be won again.
    virtual bool AsksForEnergyFirst() const { return false; }
    virtual bool IsRepeatable() const { return false; }
    virtual void OnWaitBegins() {}
    virtual void OnWaitEnds() {}

private:
    bool HasEnergy() const;
    bool Refuses() const;
    Ref<Object> ShowAllScreen(const Template& popup);
    Routine GenerateResultIE(std::vector<QuickReward> listResult);

    Template skipConfirmationPrefabs = Template::Load("campaign/quick/SkipConfirmation");
    Template resultPrefab = Template::Load("campaign/quick/QuickReward");
    Template watchAdsPrefab = Template::Load("shop/ads/RecoveryPopup");
    Template loadingObjectPrefab = Template::Load("shell/screens/Loading");
    Ref<Object> currentPopup, loadingObject;
};
