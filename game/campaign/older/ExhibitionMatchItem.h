#pragma once
#include "data/competitions/CompetitionRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

// An opponent of the three-match cups.
class ExhibitionMatchItem : public Component {
public:
    enum Status { Played = -1, Next, Locked };  // as it is stored

    void SetData1(int teamId, int status);
    void CLickBtnMatch();
    void SetImgDefault() { Find<Image>()->SetLook("rung"); }
    void GoToPrepare() const;

private:
    Ref<Text> tmpTeamName;
    Ref<Image> imgTeam;
    Ref<Object> locked, done;
    Teams _team;
    int statusmatch = Locked;
    REFLECTED
};

// Three fixed opponents, which nothing stores.
class ExhibitionPanel : public Component {
public:
    void CheckNewDay();

private:
    void OnCreate() override { CheckNewDay(); }
    std::vector<Ref<ExhibitionMatchItem>> listMatch;
    REFLECTED
};
