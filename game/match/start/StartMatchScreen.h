// The page before the kick-off: the two teams are presented one after the other.
#pragma once
#include "data/lineup/LineUp.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PitchMatch;
struct MatchSide;

// One of the two teams.
class PitchStartMatch : public Component {
public:
    void SetDataStartMatch(const MatchSide& side, const MatchPlayers& eleven, bool isUsers);

private:
    Ref<Text> tmpTeam, tmpLeague, tmpFormation;
    Ref<Image> imgTeam;
    Ref<PitchMatch> pitch;
    REFLECTED
};

class StartMatchScreen : public Component {
    void OnStart() override { Present(); }
    Routine Present();
    void Slide(PitchStartMatch& team, float from, float to);

    Ref<PitchStartMatch> objHome, objAway;
    float fadeTime = 1;
    REFLECTED
};
