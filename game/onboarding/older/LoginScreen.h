// The older way into the game: a language, the manager's name, then the older club screen.
#pragma once
#include "shell/screens/BaseScreen.h"

class ButtonSelect;
class InputField;
class Text;

class LoginScreen : public BaseScreen {
public:
    static inline Ref<LoginScreen> Instance;
    void SelectLanguageCompleted(int index);
    void SetNameCompleted(const std::string& playerName);

private:
    void OnCreate() override { objSelectLanguage->SetActive(true); }
    Ref<Object> objSelectLanguage, objSetName;
    REFLECTED
};

class SelectLanguagePanel : public Component {
public:
    static inline Ref<SelectLanguagePanel> Instance;
    void ClickLanguage(int index);
    void SaveLanguage();  // nothing until one was tapped

private:
    std::vector<Ref<ButtonSelect>> listButton;
    std::optional<int> _languageIndex;
    REFLECTED
};

// Here a name only has to have its length: blanks count.
class EditTextName : public Component {
public:
    void EditTextInfo();
    void SaveTextInfo();
    void SavePlayerName();

private:
    Ref<Text> tmpText;
    Ref<Object> inputFieldUI, btnSave;
    Ref<InputField> inputField;
    REFLECTED
};
