// The coach's styles and their levels. Styles are numbered as in TypeManagerEnum; a number outside it throws.
#pragma once
#include "coach/CoachManagerRecords.h"
#include "scene/Component.h"

struct CoachManagerDivision;

class CoachManagerDataManager : public Component {
public:
    static constexpr bool LivesOn = true;
    static inline Ref<CoachManagerDataManager> Instance;
    bool stateInit = false;  // loaded in this run

    ManagerStyleModelSaveLoad MANAGER_STYLE_MODEL_SAVE_LOAD;

    void InitDataManager();  // loads once; a missing or damaged file gives a new coach
    void InitDataOnRemove();
    void SaveCoachManagerData();  // mends what is out of range first, as a record from the cloud may be

    // Ten values each; none for style 0.
    static std::vector<int> GetListTacticValue(int selectTactic);  // before any node is raised
    std::vector<int>& GetListLevelTactic(int selectTactic);        // the record's own list
    std::vector<int> GetValues(int style);                         // with its raised nodes
    static std::vector<int> GetListStrategy();                     // what the style in use adds to the players
    void UpdateListLevelTactic(std::vector<int> listLevel);        // of the style in use; saves

    static CoachManagerDivision GetDataExpManagerDivision();
    static void SetDataExpCoachDivision(const CoachManagerDivision& coachManagerDivision);

    // The style in use: its level, and those of its ten tactics. None before the data was loaded.
    struct Style {
        int level = 0;
        std::vector<int> tactics;
    };
    std::optional<Style> GetChosenStyle();

private:
    void OnCreate() override;
    void OnStart() override { InitDataManager(); }
    std::vector<int> noLevels;
    REFLECTED
};
