// The first step after a match: the two clubs, the score, the goals and the statistics.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class FadingRows;
struct MatchRecord;

class EndMatchRecord : public Component {
public:
    void SetData(const MatchRecord& record, const std::string& time);  // and its entrance begins
    void SkipAnim();

private:
    void LoadHeader();
    void LoadGoals();
    void LoadFigures(const MatchRecord& record);

    Ref<Text> tmpScore, tmpTime, tmpHome, tmpAway, tmpHomeLeague, tmpAwayLeague;
    Ref<Image> imgHome, imgAway;
    Ref<FadingRows> recordPanel, ltLeftGoals, ltRightGoals;
    Ref<Object> noLeftGoals, noRightGoals;
    REFLECTED
};
