// What a resource is called, what it is for and where it can be had, in the player's language.
#pragma once
#include <optional>
#include <string>

#include "state/wallet/RewardKinds.h"

struct ResourceTexts {
    std::string title, description;
    std::string sources;  // a line for each; may be empty

    static std::optional<ResourceTexts> Of(RewardKind kind);  // none for a kind that isn't explained
    static std::string AboutTraining();                       // how the descriptions of training experience begin
};
