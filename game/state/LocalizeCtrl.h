// Texts in the player's language. Wherever the game lists nine texts, they stand in this order:
// Arabic, English, French, Portuguese, Spanish, Turkish, Vietnamese, Japanese, Korean.
#pragma once
#include "base/Texts.h"
#include "scene/Routine.h"
#include "ui/Text.h"

struct LocalizeCtrl {
    static std::string GetLocalizedString(const std::string& key) { return Texts::Find(key); }
};
struct CoachManagerLocalize {
    std::string GetStringNeed(const std::string& key) const { return Texts::Find(key); }
};

// Brings the stored language into use.
class Locale : public Component {
public:
    int current = 0;
    Routine SetLocale(int id);
    // The language's place in the list of available ones, or -1.
    static int Position(int id);

private:
    void OnStart() override;
    REFLECTED
};

// "Loading" with its dots, one step every 0.65 s.
class TextLoading : public Component {
private:
    void OnStart() override;
    void OnUpdate() override;
    Ref<Text> tmpLoading;
    float _timeCount = 0;
    REFLECTED
};
