// What the chosen point of the event gives: a day's player and resources, or the special player and his conditions.
#pragma once
#include "ui/Group.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class PlayerCardPitchHome;
class PlayerCardSquadlistScript;
class PlayerInfoPopup;
struct Reward7DayDataElement;

class Reward7DayInitItem : public Component {
public:
    void InitPoster();  // the special player, who is always on show
    void InitOnClickButton(int index);
    void AnimFadeInShowUp();

private:
    void InitRewardElementResource(const Reward7DayDataElement& day);
    void InitRewardExtra();
    void OnClickCard();
    void OnClickCardPlayerExtra();
    void ShowPlayer(int id);

    Ref<Group> view;
    Ref<Object> cardHolder, parentResource, parentHolderExtraReward, receivedStamp;
    Ref<PlayerCardPitchHome> playerCard;
    Ref<PlayerCardSquadlistScript> playerCardRewardExtra;
    Ref<PlayerInfoPopup> playerInfoPopup;
    std::vector<Ref<Text>> listConditionTexts;
    Template tile;
    REFLECTED
};
