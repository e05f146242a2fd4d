// The ability tab: the user selects experience, sees what a whole level would bring, and trains. Nothing is stored before that.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Routine.h"
#include "training/TrainingAbility.h"
#include "training/ability/HoldRepeat.h"
#include "ui/Layout.h"

class InforTacticCommon;

class MidPanelTraining : public Component {
public:
    static inline Ref<MidPanelTraining> Instance;

    void SetInfoCard(const Footballer& footballer);  // with nothing selected
    void Refresh(const Footballer& footballer);      // with the same selection, as far as it is still possible
    // A skill that the previewed level raises, from `value` to `valueAdd`.
    void AddAbilityTraining(const std::string& name, const std::string& value, int valueAdd);

    // None of these does anything while a level is being shown.
    void Training();
    void ButtonClickAdd();
    void ButtonClickMinus();
    void ButtonHold(bool isPlus);
    void ButtonUp() { hold.reset(); }
    void ClickAddMaxlevel();
    void ClickCLearAll();
    void OpenPopupXp();

private:
    void OnUpdate() override;
    void OnDisable() override { ButtonUp(); }
    bool IsTap();  // and not the end of a hold
    bool CanAdd() const;
    int Pool() const { return _listXp.at(_type); }
    bool IsWholeLevel() const { return expCurrent > 0 && expCurrent == _require; }
    void Select(int experience);  // as far as the pool and the level allow
    void UpdateUI();
    void SetAbilityTrain(bool isLevelUp);
    std::array<Ref<InforTacticCommon>, 6> Groups() const;
    Routine AnimUpgrade();

    std::vector<Picture> spXp;
    Ref<TrainingAbility> abilityTrainingLevel, abilityTrainingOvr;
    Template gainRow;
    Ref<Object> containerAbility, xpRequire, objHint;
    Ref<Image> imgRequired, imgBarLevel, imgBarSelected;
    std::vector<Ref<Text>> tmpXp;
    Ref<Text> tmpCurrentXp, tmpPrice, txtExpAdd, txtExpCurrent, txtHint;
    std::vector<Ref<Object>> listobjMinus, listObjClearandAdd;
    Ref<class ButtonSwitch> btnTrain;
    Ref<InforTacticCommon> inforAttacking, inforTechnique, inforDefending, inforCreativity, inforStamina, inforGk;

    std::vector<Ref<TrainingAbility>> listAbilityTrain;
    Footballer _footballer;  // as he was when the tab was filled
    std::vector<int> _listXp;
    int _type = 0, _require = 0, progress = 0, expCurrent = 0;
    int missingStar = 0;  // the one that he can't train on without
    std::optional<HoldRepeat> hold;
    bool isAdd = false, hasRepeated = false, isStepping = false;
    Routine step;
    REFLECTED
};
