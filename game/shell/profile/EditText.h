#pragma once
#include "ui/InputField.h"
#include "ui/Text.h"

// A name or comment that the player can rewrite.
class EditText : public Component {
public:
    enum Type : int { ClubName, ManagerName, Comment };

    void EditTextInfo();     // opens the input
    void SaveTextInfo();     // checks and stores it
    void SaveTextInfoNew();  // checks and shows it, without storing
    void ResetTextInfo();

    void SetText(const std::string& value) { _text->SetText(value); }
    Ref<Text> _textProfile;  // shows the same on the profile

private:
    void Close();

    Ref<Text> _text, tmpHint;
    Ref<Object> inputFieldUI, save;
    Ref<InputField> inputField;
    Type type = ClubName;
    bool _open = false;
    REFLECTED
};
