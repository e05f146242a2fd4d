/*
 * Shows one entry with its picture, name, level and lock. The lock is worked out from the player's
 * level at each call and not stored, so a new Mark brings the look up to date.
 */
#include "gameplan/lists/PlanItem.h"

#include "base/Texts.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PlanItem, Component, FIELDS(imgIcon, txtName, txtLevel, objChosen, selectArrow, lockObj))

void PlanItem::SetData(int newIndex, const std::string& name, const Picture& picture, int level) {
    index = newIndex;
    lvLock = level;
    txtName->SetText(name);
    txtLevel->SetText(Texts::Format("Lv {0}", level));
    imgIcon->SetPicture(picture);
}

// The level itself already opens the entry: with lvLock 10, level 9 is locked and level 10 isn't.
bool PlanItem::IsLocked() const { return ProfilePreferences::GetPlayerLevel().at(0) < lvLock; }

std::string PlanItem::LockText() const { return IsLocked() ? Texts::Format("Unlock at Level {0}", lvLock) : ""; }

void PlanItem::Mark(int shown, int saved) {
    const bool isLocked = IsLocked();
    objChosen->SetActive(index == shown);
    selectArrow->SetActive(index == saved);
    lockObj->SetActive(isLocked);
    imgIcon->SetOpacity(isLocked ? 0.4f : 1);
    txtName->SetOpacity(isLocked ? 0.6f : 1);
}
