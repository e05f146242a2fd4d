// The languages of the game. What is stored is a number of this order: Arabic, English, French, Portuguese, Spanish, Turkish,
// Vietnamese, Japanese, Korean.
#pragma once
#include "base/Texts.h"
#include "scene/Component.h"

// Shows a scene's texts in the player's language.
class Locale : public Component {
public:
    // A number without a language changes nothing.
    static void SetLocale(int id);
    // The player's choice: stored, then shown.
    static void Choose(int id);
    int current = 1;

protected:
    void OnStart() override;
    REFLECTED
};

struct LocalizeCtrl {
    static std::string GetLocalizedString(const std::string& key) { return Texts::Find(key); }
};
