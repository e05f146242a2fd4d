#pragma once
#include "ui/Text.h"

// A few words that fly across the pitch four times over.
class NoticePopup : public Component {
public:
    enum { FullTime = -4, SecondHalf, HalfTime, Start, Foul = 1, CornerKick = 3, Offside = 4 };  // 1 to 6 are those of the clips
    void SetData(int idx);                                                                       // without a row the last words fly again
    void ShowPopup();
    void Close() { object().SetActive(false); }

private:
    std::vector<Ref<Text>> tmpNotice;
    REFLECTED
};
