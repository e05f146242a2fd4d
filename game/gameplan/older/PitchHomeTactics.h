// The deck's formation as dots on a small pitch.
#pragma once
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class HomePitchPlayerFormation : public Component {
public:
    void SetData(int role);

private:
    Picture dotGrey, dotBlue, dotRed, dotYl;
    REFLECTED
};

// The formation's name.
class FormationScript : public Component {
public:
    void SetData(const std::string& name) { lblFormatiopnName->SetText(name); }

private:
    Ref<Text> lblFormatiopnName;
    REFLECTED
};

class PitchHomeTactics : public Component {
public:
    void LoadPlayByFormation();
    void ChangeFormation(int formationIndex);  // after it was saved

private:
    void OnStart() override { LoadPlayByFormation(); }
    Ref<Object> rootPlayers;
    Template pbPlayerEmpty;
    Ref<FormationScript> label;
    REFLECTED
};
