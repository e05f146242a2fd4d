// A group of skills under its name and value. The layout says which skills: `count` of them from `first` on.
#pragma once
#include "data/tables/TrainingLogic.h"
#include "ui/Layout.h"

class InforTacticItem;

class InforTacticCommon : public Component {
public:
    // With all 26 skills and gains, of which it shows its own.
    void SetData(int value, const SkillGains& skills, const SkillGains& gains);
    void PlayAnimUpgrade();

private:
    void OnCreate() override;

    std::string title;
    int first = 0, count = 0;
    Ref<class Text> txtTitle, txtValue;
    Template line;
    std::vector<Ref<InforTacticItem>> listInforItems;
    REFLECTED
};
