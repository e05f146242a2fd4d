// The player's language. What is stored is its place in Texts::languages.
#pragma once
#include "base/Texts.h"
#include "scene/Component.h"

// Shows a scene's texts in the player's language.
class Locale : public Component {
public:
    // A number without a language changes nothing.
    static void SetLocale(int id) { Texts::Select(id); }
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
