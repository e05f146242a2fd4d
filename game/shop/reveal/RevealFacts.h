// The tiles around a big card, and the ribbon with the player's name.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

struct PlayersUse;

class RevealFacts : public Component {
public:
    void SetPlayer(const PlayersUse& player);  // nothing shows yet
    Routine Tease();                           // nation, position and club, one by one, while the card is still closed
    void ShowAll();
    void SetColor(int id);  // of the tiles' texts: 1 purple, 2 blue, 3 grey, else gold

private:
    void ShowTile(std::size_t index);

    std::vector<Ref<Object>> tiles;  // in the order that they are teased
    Ref<Object> ribbon;
    Ref<Image> imgNation, imgClub;
    Ref<Text> tmpName, tmpRole, txtNation, txtClub, txtStamila;
    std::vector<Ref<Text>> listTxtTitle;
    REFLECTED
};
