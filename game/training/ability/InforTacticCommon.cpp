/*
 * Makes one line for each skill of its range when it is created, and later hands each line its
 * value and gain. Both loops start at `first`, which keeps line and skill matched: with first 5
 * and count 3 the lines stand for skills 5, 6 and 7. SetData has no lines to fill before OnCreate
 * has run.
 */
#include "training/ability/InforTacticCommon.h"

#include "training/SkillWords.h"
#include "training/ability/InforTacticItem.h"

COMPONENT(InforTacticCommon, Component, FIELDS(txtTitle, txtValue, line) OPTIONAL(title, first, count))

void InforTacticCommon::OnCreate() {
    txtTitle->SetKey(title);
    for (int skill = first; skill < first + count; skill++) {
        listInforItems.push_back(line.Make<InforTacticItem>(&object()));
        listInforItems.back()->txtName->SetKey(SkillWords::skills.at(skill));
    }
}

void InforTacticCommon::SetData(int value, const SkillGains& skills, const SkillGains& gains) {
    txtValue->SetText(value);
    for (auto skill = static_cast<std::size_t>(first); const auto& item : listInforItems) {
        item->SetValue(skills.at(skill), gains.at(skill));
        skill++;
    }
}

void InforTacticCommon::PlayAnimUpgrade() {
    for (const auto& item : listInforItems) item->PlayAnim();
}
