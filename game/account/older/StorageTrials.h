// Try the cloud's storage by hand. Only debug builds show them.
#pragma once
#include "scene/Component.h"
#include "ui/InputField.h"

class FirebaseTestScript : public Component {
public:
    static inline Ref<FirebaseTestScript> Instance;
    void TestPushData(const std::string& fileName, const std::string& text);
    void Upload() { TestPushData(fileNameInput->GetText(), textInput->GetText()); }

private:
    Ref<InputField> fileNameInput, textInput;
    REFLECTED
};

class TestNewBucket : public Component {
public:
    void Download();
    REFLECTED
};
