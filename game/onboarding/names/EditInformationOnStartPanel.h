// The form in which a new player names himself and his club. The short name only has to be given; nothing keeps it.
#pragma once
#include "base/Event.h"
#include "ui/Group.h"

class ButtonSwitch;
class EditNameUserFirst;
class InputField;
class Text;

class EditInformationOnStartPanel : public Component {
public:
    void ValidateInformation();
    void ValidDateRandomName(const std::string& randomName);
    void FirstStepInput();  // a valid manager's name opens the club's field
    void ShowManager(const std::string& name);
    void ShowClub(const std::string& name);
    void RandomInformation();
    void SaveInformation();
    void OnNextTutorial();  // keeps the names without going on
    void EventInvalid();

private:
    void OnStart() override;
    bool IsValid() const;
    const std::string& Name(std::size_t field) const;

    std::vector<Ref<EditNameUserFirst>> listEditNameUser;  // the manager's, the club's
    std::vector<Ref<Object>> listAnimatorTutorital;        // the arrows that point at them, and at the short name
    Ref<Group> clubField;
    Ref<InputField> randomInputField;
    Ref<Object> imageIconState, warningText;
    Ref<Text> NameUserText, nameClubText;
    Ref<ButtonSwitch> applyBton;
    Event<> eventNextStep;
    REFLECTED
};
