// How the match points were earned.
#pragma once
#include "ui/Layout.h"
#include "ui/Text.h"

struct MatchPoints;

class PopupBreakdownPoint : public Component {
public:
    // Replaces the rows of an earlier call and doesn't open the popup, so it may run before
    // ShowPopup.
    void CalTier(const MatchPoints& points);
    void ShowPopup();
    void HidePopup();

private:
    Ref<Object> terms;
    Template pbTerm;
    Ref<Text> tmpTotal;
    REFLECTED
};
