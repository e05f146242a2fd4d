// Offers the players of the squad to compare the shown one with: keepers with keepers, the others with the others.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Layout.h"

class ComparePlayerPanel : public Component {
public:
    static inline Ref<ComparePlayerPanel> Instance;  // the copy that was shown last

    void FillPlayerCompare(int idx);  // in one of the squad's orders
    void FillAgain() { FillPlayerCompare(order); }
    void DeleteAll();
    void ClickCard(Ref<Object> card);
    // Compares with him, and closes.
    void Choose(const Footballer& footballer, bool isGk);

private:
    void OnEnable() override { Instance = this; }

    Ref<Object> objRoot;
    Template pbPlayer;
    int order = 0;  // the chosen one, which the drop-down names
    REFLECTED
};
