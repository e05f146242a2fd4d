// The team's play style: eight instructions, each shown on a small pitch. They count once they are confirmed; during a match they are
// the match's own.
#pragma once
#include "motion/Animator.h"
#include "shell/frames/TabStrip.h"
#include "ui/Button.h"
#include "ui/Text.h"

class TeamStyleCtrl : public Component {
public:
    void ClickAttackOrDefen(int defence);
    void ClickFillter(int entry);
    void Click(int value);  // -1 or 1
    void AddLine() { MoveLine(1); }
    void RemoveLine() { MoveLine(-1); }
    void UpdateTeamStyle();

private:
    void OnEnable() override;
    void MoveLine(int steps);
    void Show();
    void ShowOptions(std::size_t entry);
    void ShowLine();

    Ref<Text> title, txtFillter, txtContent, txtLine;
    Ref<TabStrip> tabs;
    Ref<Button> btnConfirm;
    std::vector<Ref<Button>> listFilter, listOption;
    std::vector<Ref<Object>> listSelected;  // mark the saved option
    Ref<Object> objOptions, objLine, lineDefen;
    Ref<Animator> animator;
    std::vector<int> playStyle, values;  // as saved, and as shown
    int selectedFillter = 0;
    REFLECTED
};
