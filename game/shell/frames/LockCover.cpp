/*
 * One string decides both the words and the lock's visibility.
 */
#include "shell/frames/LockCover.h"

COMPONENT(LockCover, Component, FIELDS(lockCondition))

void LockCover::SetCondition(const std::string& condition) {
    lockCondition->SetText(condition);
    object().SetActive(!condition.empty());
}
