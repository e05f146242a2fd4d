/*
 * Asks for the conditions of a scouting run one after another and shows them on the selectors, in
 * the list of choices and on the map. ResetClick, SetCondition, ClickSelector and Choose change
 * the fields and then call Show, which draws everything from them. During a run the fields hold
 * its conditions and the selectors don't answer.
 */
#include "transfer/scouting/TransferScoutCtrl.h"

#include "base/Texts.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "transfer/scouting/ItemCondition.h"
#include "transfer/scouting/ScoutRunLogic.h"
#include "ui/Button.h"
#include "ui/Touch.h"

COMPONENT(TransferScoutCtrl, Component,
          FIELDS(buttonsCondition, txtQuestion, txtDuration, listChoices, objMap, objAnimPos, animAll, pbChoice, pbSpot, btnScout)
              HANDLERS(ClickSelector))

using enum ScoutConditions::Kind;

void TransferScoutCtrl::ResetClick() {
    conditions = {};
    asked = reached = Position;
    isUnderWay = false;
    Show();
}

void TransferScoutCtrl::SetCondition() {
    conditions = ScoutRunLogic::Conditions();
    reached = Budget;
    isUnderWay = true;
    Show();
}

void TransferScoutCtrl::ClickSelector(int kind) {
    if (isUnderWay || kind > reached) return;
    SoundMaster::SoundClick();
    asked = kind;
    Show();
}

void TransferScoutCtrl::Choose(int kind, int code) {
    SoundMaster::SoundClick();
    conditions.codes.at(kind) = code;
    // A position chosen earlier may not belong to the new part of the team, so it has to be
    // answered again.
    if (kind == Position) conditions.codes[Specific] = 0;
    // A code of 0 means unanswered. After a new Position the codes may be 2, 0, 3, 1: the first 0
    // stands at index 1, so Specific is asked next while the later answers stay. Without a 0 the
    // question stays at kind.
    const auto open = std::ranges::find(conditions.codes, 0);
    asked = open == conditions.codes.end() ? kind : static_cast<int>(open - conditions.codes.begin());
    reached = std::max(reached, asked);
    if (asked != kind) Touches::Swallow();  // the second half of a double tap would answer the next question
    Show();
}

void TransferScoutCtrl::Show() {
    for (int kind = 0; kind < Kinds; kind++) {
        ItemCondition& selector = *buttonsCondition.at(kind);
        selector.Show(kind, conditions.codes[kind]);
        selector.SetOpen(kind <= reached);
        selector.SetCLick(kind == asked && !isUnderWay);
    }
    ShowChoices();
    SetAnimAtMap();
    CheckEligibleScout();
}

void TransferScoutCtrl::ShowChoices() {
    static constexpr const char* questions[]{"Which part of the team?", "Which position?", "Where should he ask first?",
                                             "The board mentions the budget"};
    txtQuestion->SetKey(questions[asked]);
    listChoices->DestroyChildren();
    for (const int code : conditions.Choices(asked)) {
        const auto choice = pbChoice.Make<Button>(listChoices.Get());
        choice->SetLook(code == conditions.codes[asked] ? "scoutChoiceChosen" : "scoutChoice");
        ItemCondition::Write(*choice->Label(), asked, code);
        choice->onClick.Add(*this, [this, kind = asked, code] { Choose(kind, code); });
    }
}

void TransferScoutCtrl::SetAnimAtMap() {
    constexpr int lastInAmerica = 2;
    const int league = conditions.codes[League];
    // League codes from 1 up to the one below anyLeague name a single place; 0 has none, and
    // anyLeague marks each of them with a spot.
    const bool isOne = league >= 1 && league < ScoutConditions::anyLeague;
    objAnimPos->SetActive(isOne);
    if (isOne) objAnimPos->rect.SetPosition(ScoutConditions::PlaceOf(league));
    animAll->DestroyChildren();
    if (league == ScoutConditions::anyLeague)
        for (int each = 1; each < league; each++) pbSpot.Instantiate(animAll.Get())->rect.SetPosition(ScoutConditions::PlaceOf(each));
    // Single leagues from 3 on move the map to -139, 28; leagues 1 and 2, no league and anyLeague
    // share the other position.
    Tween::Move(objMap, isOne && league > lastInAmerica ? Vec2{-139, 28} : Vec2{276, 118}, 0.45).Ease(Ease::OutCubic);
}

void TransferScoutCtrl::CheckEligibleScout() {
    btnScout->SetResponsive(conditions.IsComplete());
    txtDuration->SetText(Texts::Format("The search takes {0} {0?hour|hours}", conditions.Hours()));
}
