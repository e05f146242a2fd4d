// Compares the dragged player with the one under him, and the team as it is with the team after their swap.
#pragma once
#include "gameplan/cards/PlayerFormationScript.h"
#include "state/session/DeckRecords.h"

// One value of both, and between them the difference.
class ComparisonRow : public Component {
public:
    void SetLeft(int value);
    void SetRight(int value, int difference);
    void ClearRight();

private:
    std::string title;
    void OnCreate() override { tmpTitle->SetKey(title); }
    Ref<Text> tmpTitle, tmpLeft, tmpDifference, tmpRight;
    REFLECTED
};

class InformationPopup : public Component {
public:
    // Side 1 is the dragged player's and empties the other one, which needs the line-up after their swap.
    void SetDataPlayerInformation(const std::shared_ptr<PlayerFormation>& player, int idx, const DeckData& swapped = {});
    void SetTeam(int now, std::optional<int> afterSwap);
    void SetDefaultS2();

private:
    Ref<PlayerFormationScript> player1, player2;
    Ref<ComparisonRow> rowOvr, rowTeam;
    std::vector<Ref<ComparisonRow>> rowsAbility;
    std::array<int, 5> abilities1{};
    REFLECTED
};
