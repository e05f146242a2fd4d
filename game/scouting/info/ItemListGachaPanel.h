// The page of players: a contract's top class, each with his share of it, and the rates of the classes below.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "scouting/data/GachaPools.h"
#include "ui/Text.h"
#include "ui/lists/LongList.h"

class PlayerCardPitchHome;

class PlayerGachaRateInformationElement : public Component {
public:
    void SetUi(const PlayersUse& playersUse, double rate);

private:
    Ref<PlayerCardPitchHome> playerCardPitchHome;
    Ref<Text> namePlayerText, ratePlayerText;
    REFLECTED
};

class ItemListGachaPanel : public Component {
public:
    void InitUi(ContactTypeEnum kind, const PoolPlayerSilverContact& today);

private:
    Ref<LongList> gachaListPlayerScrollRect;
    Ref<Text> nameTypePlayerText, rateTypePlayerText, detailRateStarPlayerText, detailRateProPlayerText, detailRateNormalPlayerText;
    REFLECTED
};
