#pragma once
#include "data/competitions/CompetitionRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ButtonSwitch;

// A side quest: its goal, its progress, its rewards and its button.
class CampaignQuestItem : public Component {
public:
    void SetDataItem(const CampaignQuest& shown);
    void ClickButton();

private:
    void ShowMissionItem();
    void Claim();
    void HideItem();
    void GoTo();

    Ref<Text> tmpMission, tmpCoin, tmpExpUser, tmpExpCampaignQuest, tmpStatus;
    Ref<Image> imgStatus;
    Ref<ButtonSwitch> btnClaim;
    CampaignQuest quest;
    bool isLeaving = false;
    REFLECTED
};
