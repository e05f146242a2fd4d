/*
 * Base of the tappable chemistry slots: SetUiItem stores what the slot holds and draws it, and
 * derived slots override it and ClickItem to react differently.
 */
#pragma once
#include "ui/Image.h"

// A slot for a chemistry, on the chemistry tab.
class ItemChooseChemistry : public Component {
public:
    virtual void SetUiItem(int type, int id, int index);
    virtual void ClickItem();
    int Type() const { return _type; }
    int ID() const { return _id; }
    int Index() const { return _index; }

protected:
    void Show(int id);
    int _type = 0, _id = 0, _index = 0;

private:
    void ShowFacts();

    Ref<Image> imgBG, imgChem;
    Ref<Object> objDefault, objDotUpgrade, objFacts;
    Ref<class Text> txtName, txtLevel;
    Ref<class CountBar> starters;
    REFLECTED
};
