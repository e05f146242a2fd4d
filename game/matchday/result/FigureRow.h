// A line of a table of figures: what was counted, and how much. With two sides each has a bar of its share.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class FadingRows;
struct MatchRecord;

class FigureRow : public Component {
public:
    // The thirteen figures of a match, in place of the rows that the list had.
    static void Fill(FadingRows& list, const MatchRecord& record);

    void Set(const std::string& key, const std::string& value);
    void Compare(const std::string& key, int home, int away, bool isPercent = false);
    // The same for texts that say more than a number.
    void SetSides(const std::string& key, const std::string& home, const std::string& away);
    void SetShares(int home, int away);

private:
    Ref<Text> tmpFigure, tmpValue, tmpAwayValue;
    Ref<Image> homeShare, awayShare;
    REFLECTED
};
