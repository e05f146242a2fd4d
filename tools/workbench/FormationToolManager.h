// Writes a formation's file from a pitch of placed cards.
#pragma once
#include <filesystem>

#include "scene/Component.h"

class FormationToolManager : public Component {
public:
    enum ToolMode { GamePlan, PrepareMatch, Profile };
    // Layouts for the screen before a match go to the folder's "prepare". Gives the file.
    std::filesystem::path Write(const std::filesystem::path& folder) const;

private:
    int toolMode = GamePlan;
    Ref<Object> rootPlayers;
    std::string fileName;
    REFLECTED
};
