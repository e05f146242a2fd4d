#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A trained ability: its name, and its value before and after.
class TrainingAbility : public Component {
public:
    // With picture i. The name is a key of the language table, in whatever case.
    void SetAbility(int i, const std::string& nameAbility, int currentNum);
    void SetAbilityNoNext(int i, const std::string& nameAbility, int currentNum);  // it doesn't grow
    void RunAnim() { anim->SetActive(true); }
    void StopAnim() { anim->SetActive(false); }

    Ref<Text> tmpAbility, tmpCurrent, tmpAfter;

private:
    Ref<Image> imgAbility;
    Ref<Object> anim;
    REFLECTED
};
