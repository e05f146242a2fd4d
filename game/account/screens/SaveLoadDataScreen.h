// The device's game beside the cloud's, before one of them replaces the other. It only asks:
//
//     screen->Compare(copy, Choice::Either);
//     while (screen->IsOpen()) co_await NextFrame{};
//     if (screen->Chosen() == Choice::Save) …
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

struct CloudCopy;
struct CloudSave;

// One of the two games.
class SaveColumn : public Component {
public:
    void Show(const CloudSave* save);  // dashes for none

private:
    Ref<Image> imgClub;
    Ref<Text> txtnameClub;
    // Time played, level, strength, campaign, squad, gems, coins, and the experience of the four groups.
    std::vector<Ref<Text>> values;
    REFLECTED
};

class SaveLoadDataScreen : public Component {
public:
    enum class Choice { None, Save, Load, Either };
    // What can't be loaded isn't offered.
    void Compare(const CloudCopy& copy, Choice offered);
    bool IsOpen() const { return object().IsActive(); }
    Choice Chosen() const { return chosen; }

    void ConfirmSave() { Confirm(panelConfirmSave); }
    void ConfirmLoad() { Confirm(panelConfirmLoad); }
    void Saved() { Close(Choice::Save); }
    void Loaded() { Close(Choice::Load); }
    void CancelConfirmation();
    void ClosePopup() { Close(Choice::None); }

private:
    void Confirm(const Ref<Object>& panel);
    void ShowOnly(const Ref<Object>& panel);
    void Close(Choice choice);

    Ref<Object> panelCompare, panelConfirmSave, panelConfirmLoad, BtnSave, BtnLoad;
    Ref<Text> txtTitle, txtHint;
    Ref<SaveColumn> device, cloud;
    Choice offer = Choice::None, chosen = Choice::None;
    REFLECTED
};
