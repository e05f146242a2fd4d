#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The head of a match's popups: both clubs with their leagues, the score and the clock as they are when it is shown.
// A layout may show the clubs alone.
class ScoreBoard : public Component {
public:
    static std::string ScoreText();

private:
    void OnCreate() override;
    void OnEnable() override;
    Ref<Text> tmpTime, tmpScore, tmpHomeTeam, tmpAwayTeam, tmpHomeLeague, tmpAwayLeague;
    Ref<Image> imgHomeTeam, imgAwayTeam;
    REFLECTED
};
