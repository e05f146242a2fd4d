// A line that the player types. Its first child shows it: a Text of the class `label`.
//
//     <InputField field="clubName" class="input" hint="Club name" most="15" change="Check" enter="Save"/>
#pragma once
#include "base/Event.h"
#include "ui/Image.h"
#include "ui/Touch.h"

class Text;

class InputField : public Image, public TouchHandler {
public:
    InputField() { touch = true; }
    const std::string& GetText() const { return text; }
    void SetText(std::string value);  // raises the change event once, if it differs
    Event<std::string> onChange, onEndEdit;

    // What is typed goes to the selected field. A phone shows its keyboard.
    void Select();
    void EndEdit();
    void GoOn();   // to the next field, if it can be tapped
    void Enter();  // the key: what the layout says, or else on to the next field
    static Ref<InputField> Selected();
    void Type(std::string_view letters) { SetText(text + std::string(letters)); }
    void Erase();

    std::string ShownText() const override { return text; }
    void Draw(Painter& painter) override;
    Vec2 CaretPlace() const;  // its middle, where the next letter comes
    Box TouchArea() override { return FingerSized(rect().Bounds()); }
    void OnTap(const Touch&) override { Select(); }

protected:
    void OnCreate() override { Show(); }
    void OnDisable() override { EndEdit(); }

private:
    REFLECTED
    void Show();

    Event<std::string> change, endEdit;
    Event<> select, enter;
    std::string text, hint;
    int most = 0;  // length in UTF-16 units; 0 = any
};
