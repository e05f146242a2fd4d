// The two kinds of button from which league and club are chosen.
#pragma once
#include "onboarding/ButtonSelect.h"

class Image;
struct League;
struct Teams;

class LeagueItem : public ButtonSelect {
public:
    void SetData(const League& league);

private:
    Ref<Image> leagueLogo, NationImage;
    Ref<Text> leagueName;
    REFLECTED
};

class TeamItem : public ButtonSelect {
public:
    void SetData(const Teams& team);

private:
    Ref<Image> teamLogo;
    Ref<Text> teamName;
    REFLECTED
};
