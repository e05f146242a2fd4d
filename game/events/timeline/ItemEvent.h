// One node of a road: a match, shown as a bauble with the opponent's crest, or a gift.
#pragma once
#include "data/events/EventRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class ItemEvent : public Component {
public:
    void Place(Vec2 place, const std::vector<Vec2>& before);  // a string of lights leads here from each place before
    void SetInforItem(const EventNew& itemEvent);
    void SetTypeItem(int type);  // the icon only
    void SetCLick(bool isSelected) { objCLick->SetActive(isSelected); }
    void CLickMatch();

private:
    Ref<Object> objCLick, objLock, objDone, objFXMatch, objFXSide;
    Ref<Image> imgIcon, imgClub;
    Ref<Text> txtIndex;
    std::vector<Ref<Image>> listObjLeftMatch;
    EventNew _itemEvent;
    int idImage = 0;
    REFLECTED
};
