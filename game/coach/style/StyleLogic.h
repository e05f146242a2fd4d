// A style grows in cycles: its ten nodes one after another for tactic books, then its own level for coins.
#pragma once
#include "coach/CoachManagerDataManager.h"
#include "state/wallet/Purchase.h"

struct StyleLogic {
    static constexpr int nodes = 10, topNode = 10, topLevel = 9;

    // Of a style, 1 to 5. The name is a key of the language table.
    static std::string Name(int style);
    static std::string Formation(int style);
    static std::string PitchPicture(int style) { return "styles/" + std::to_string(style); }
    static std::vector<int> Values(int style);  // of its ten nodes, as they count in a match
    static int Level(int style);

    static int InUse();
    static void Use(int style);

    struct Step {
        enum Kind { Node, Level, Top } kind = Top;
        int node = nodes;  // those before it were raised in this cycle
        Price price{};     // at the top the last one
        bool CanBePaid() const { return kind != Top && price.CanBePaid(); }
    };
    static Step NextStep(const CoachManagerDataManager::Style& style);
    static Step NextStep();  // of the style in use; the top before the coach is loaded
    static Purchase Upgrade();
};
