// The two strips beside the pitch.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

// A side's collective strength against what it would be without the conditions of the match.
class StrengthPanel : public Component {
public:
    void Show(int current, int reference);

private:
    Ref<Text> csCurrentText, csDefaultText;
    std::vector<Ref<Object>> listSpriteStateCs;  // below it, or not
    REFLECTED
};

// Fades in, stays and fades out in 3.5 seconds: a change of strategy, or a light around the strength that was just measured.
class TacticalElementInMatch : public Component {
public:
    void SetUi(const std::string& name, const Picture& icon, std::optional<int> valueBonus);
    void SetUiCs();
    bool IsReady() const { return !showing.IsRunning(); }

private:
    Routine DurationShow();
    Ref<Text> nameTacticalText, bonusText2;
    Ref<Image> iconImage;
    Routine showing;
    REFLECTED
};
