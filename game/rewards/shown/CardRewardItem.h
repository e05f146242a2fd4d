#pragma once
#include "players/cards/PlayerCardSquadlistScript.h"
#include "state/wallet/RewardKinds.h"

// A reward on the screens that reveal cards.
class CardRewardItem : public Component {
public:
    // Kinds: cash, gold, experience of goalkeepers, defenders, midfielders and forwards, manager experience. Another one changes nothing.
    void SetData(int idx, int count);
    void SetData(RewardKind kind, int count);
    static std::string FormatNumber(int number);  // 1234567 is "1,234,567"
    void TweeningIn();
    Ref<Object> AnimObj;

private:
    Ref<Text> tmpCountCoinOrGem, tmpCountCoinOrGemTitle;
    Ref<Image> imgRewardCoinOrGem;
    REFLECTED
};

// A player there.
class CardItemRewardPlayer : public Component {
public:
    void SetData(const PlayersUse& playersUse) { pbPlayer->SetCardInfo(playersUse); }
    Ref<Object> AnimObj;
    Ref<PlayerCardSquadlistScript> pbPlayer;

private:
    REFLECTED
};
