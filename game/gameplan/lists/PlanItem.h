// An entry of the list of formations or of tactics.
#pragma once
#include "ui/Button.h"
#include "ui/Text.h"

class PlanItem : public Component {
public:
    int index = 0;
    int lvLock = 0;  // the manager's level from which on it is open

    void SetData(int newIndex, const std::string& name, const Picture& picture, int level);
    bool IsLocked() const;
    // The list shows one of them, and marks the saved one.
    void Mark(int shown, int saved);
    std::string LockText() const;  // empty when it is open

private:
    Ref<Image> imgIcon;
    Ref<Text> txtName, txtLevel;
    Ref<Object> objChosen, selectArrow, lockObj;
    REFLECTED
};

// The button that confirms a list: yellow when there is something to save.
inline void SetDoneLook(Button& done, bool hasChange) { done.SetLook(hasChange ? "yellow" : "gray"); }
