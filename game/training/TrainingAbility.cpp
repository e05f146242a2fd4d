/*
 * Fills one ability row with its picture, its translated name and the values before and after a
 * level.
 */
#include "training/TrainingAbility.h"

#include "state/common/ResourceLoadUtils.h"

COMPONENT(TrainingAbility, Component, FIELDS(tmpAbility, tmpAfter, anim) OPTIONAL(imgAbility, tmpCurrent))

// Keys are English, so no language's own rules apply.
static std::string InSentenceCase(std::string key) {
    // "SHOT POWER" becomes "Shot power", the form in which SkillWords writes its keys.
    for (char& letter : key) letter = std::tolower(letter, std::locale::classic());
    if (!key.empty()) key[0] = std::toupper(key[0], std::locale::classic());
    return key;
}

void TrainingAbility::SetAbility(int i, const std::string& nameAbility, int currentNum) {
    SetAbilityNoNext(i, nameAbility, currentNum);
    // Replaces the unchanged value that SetAbilityNoNext has just written, so 64 is followed by
    // 65.
    tmpAfter->SetText(currentNum + 1);
}

void TrainingAbility::SetAbilityNoNext(int i, const std::string& nameAbility, int currentNum) {
    imgAbility->object().SetActive(true);
    imgAbility->SetPicture(ResourceLoadUtils::LoadAbilityById(i));
    tmpAbility->SetKey(InSentenceCase(nameAbility));
    tmpCurrent->SetText(currentNum);
    tmpAfter->SetText(currentNum);
}
