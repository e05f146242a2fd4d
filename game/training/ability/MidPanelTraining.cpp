/*
 * Lets the user select experience for one footballer and previews and trains the next level.
 * SetInfoCard fills the tab from stored data; after that the buttons change only expCurrent,
 * through Select, which keeps it within bounds and redraws. A selection that completes the level
 * switches the preview on, and the skill lines then report their gains back through
 * AddAbilityTraining. Training hands the selection to AbilityLogic and either tells the refusal,
 * fills the tab again, or plays the upgrade. While isStepping is set, selecting, refreshing and
 * training are ignored.
 */
#include "training/ability/MidPanelTraining.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "scene/Frame.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Overlay.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/Purchase.h"
#include "training/PopupTraining.h"
#include "training/TrainedPlayer.h"
#include "training/TrainingScreen.h"
#include "training/ability/AbilityLogic.h"
#include "training/ability/InforTacticCommon.h"

COMPONENT(MidPanelTraining, Component,
          FIELDS(spXp, abilityTrainingLevel, abilityTrainingOvr, gainRow, containerAbility, xpRequire, objHint, imgRequired, imgBarLevel,
                 imgBarSelected, tmpXp, tmpCurrentXp, tmpPrice, txtExpAdd, txtExpCurrent, txtHint, listobjMinus, listObjClearandAdd,
                 btnTrain, inforAttacking, inforTechnique, inforDefending, inforCreativity, inforStamina, inforGk)
              HANDLERS(Training, ButtonClickAdd, ButtonClickMinus, ButtonHold, ButtonUp, ClickAddMaxlevel, ClickCLearAll, OpenPopupXp))

static void Tell(TrainingNotice notice, int type = 0) { PopupTraining::Instance->OpenNotEnough(notice, type); }

void MidPanelTraining::SetInfoCard(const Footballer& footballer) {
    // An upgrade still being played belongs to the former contents of the tab, so it is stopped
    // before they are replaced. Only here is isStepping cleared.
    step.Stop();
    isStepping = false;
    for (const auto& row : {abilityTrainingLevel, abilityTrainingOvr}) row->StopAnim();

    const FootballerTeamRole role = TrainedPlayer::Role(footballer.ID);
    _footballer = footballer;
    _listXp = ProfilePreferences::GetTrainingXp();
    _type = TrainingLogic::typeXp.at(footballer.POSITION);
    // The role's LEVEL is the experience already banked towards the next level.
    progress = role.LEVEL;
    _require = TrainingLogic::GetXpMissing(footballer.LEVEL, progress);
    expCurrent = 0;
    missingStar = AbilityLogic::StarNeeded(role.TYPE, footballer.LEVEL);

    for (std::size_t kind = 0; kind < tmpXp.size(); kind++) tmpXp[kind]->SetText(N0(_listXp.at(kind)));
    imgRequired->SetPicture(spXp.at(_type));
    abilityTrainingLevel->tmpAbility->SetText(
        Texts::Format("Lv. ({0}/{1})", footballer.LEVEL, TrainingLogic::GetLevelMax(role.TYPE, footballer.LEVEL)));
    abilityTrainingOvr->tmpAbility->SetKey("Rating");
    abilityTrainingOvr->tmpCurrent->SetText(footballer.OVR);
    txtHint->SetText(missingStar != 0 ? NoticeText(TrainingNotice::StarForLevel, missingStar)
                                      : Texts::Find(_require == 0 ? "He has learnt all there is to learn."
                                                                  : "Fill the bar to see what the next level brings."));
    // Comes after expCurrent is 0, so the preview starts in step with IsWholeLevel, and Select can
    // rely on a change of the latter to switch it.
    SetAbilityTrain(false);
    UpdateUI();
}

void MidPanelTraining::Refresh(const Footballer& footballer) {
    if (isStepping) return;
    // SetInfoCard clears the selection, so it is saved first and then put through Select, which
    // cuts it if the pool or the missing experience has shrunk.
    const int selected = expCurrent;
    SetInfoCard(footballer);
    Select(selected);
}

// In the order in which the gains are listed.
std::array<Ref<InforTacticCommon>, 6> MidPanelTraining::Groups() const {
    return {inforAttacking, inforCreativity, inforStamina, inforDefending, inforGk, inforTechnique};
}

void MidPanelTraining::SetAbilityTrain(bool isLevelUp) {
    // The old rows must go before the groups are filled, because SetData adds the new ones to this
    // same list. The exchange leaves the list empty while they are destroyed.
    for (const auto& row : std::exchange(listAbilityTrain, {})) row->object().Destroy();
    const AbilityUse a = TrainedPlayer::Ability(_footballer.ID);
    const SkillGains gains = isLevelUp ? TrainingLogic::GetListTrainByPosition(_footballer.POSITION, _footballer.LEVEL + 1) : SkillGains{};
    // Integer division drops the fraction: 70, 71, 72, 73 and 73 add up to 359 and show as 71.
    const int keeping = (a.GKAWARENESS + a.GKCATCHING + a.GKPARRYING + a.GKAERIAL + a.GKANTICIPATION) / 5;
    // Must stay in the order of Groups(), since values and groups are paired by position alone.
    const std::array values{a.ATTACKING, a.CREATIVITY, a.STAMINA, a.DEFENDING, keeping, a.TECHNICAL};
    for (std::size_t i = 0; const auto& group : Groups()) group->SetData(values[i++], a.GetSkills(), gains);

    abilityTrainingLevel->tmpAfter->SetText(isLevelUp ? "+1" : "");
    abilityTrainingOvr->tmpAfter->SetText(isLevelUp ? AbilityLogic::CalculatorOvr(_footballer) : _footballer.OVR);
    objHint->SetActive(!isLevelUp);
}

void MidPanelTraining::AddAbilityTraining(const std::string& name, const std::string& value, int valueAdd) {
    const auto row = gainRow.Make<TrainingAbility>(containerAbility.Get());
    row->tmpAbility->SetText(name);
    row->tmpCurrent->SetText(value);
    row->tmpAfter->SetText(valueAdd);
    listAbilityTrain.push_back(row);
}

void MidPanelTraining::UpdateUI() {
    const bool isSelected = expCurrent > 0;
    for (const auto& part : listobjMinus) part->SetActive(isSelected);
    listObjClearandAdd.at(0)->SetActive(isSelected);
    listObjClearandAdd.at(1)->SetActive(!isSelected);
    isSelected ? btnTrain->SwitchToYellow() : btnTrain->SwitchToGray();

    const Price price = Price::Coins(expCurrent * TrainingLogic::coinsPerPoint);
    tmpPrice->SetText(N0(price.amount));
    tmpPrice->SetColor(price.CanBePaid() ? Color{255, 255, 255} : Color{255, 93, 93});
    tmpCurrentXp->SetText("<color=#97ff52>" + N0(expCurrent) + "</color> <color=#ffffff>/ " + N0(Pool()) + "</color>");
    txtExpAdd->SetText(isSelected ? "+" + N0(expCurrent) : "");

    // With 30 points banked and 70 missing the whole is 100; a selection of 20 then fills one bar
    // to 0.3 and the other to 0.5. Nothing missing counts as a full bar, which also avoids a
    // division by zero.
    const int whole = progress + _require;
    const auto share = [&](int points) { return _require == 0 ? 1 : static_cast<float>(points) / static_cast<float>(whole); };
    txtExpCurrent->SetText(_require == 0 ? Texts::Find("Max") : N0(progress) + "/" + N0(whole));
    imgBarLevel->SetFill(share(progress));
    imgBarSelected->SetFill(share(progress + expCurrent));
}

void MidPanelTraining::Select(int experience) {
    if (isStepping || missingStar != 0) return;
    const bool wasWholeLevel = IsWholeLevel();
    // The smallest limit wins: asking for 500 with a pool of 120 and 80 missing selects 80. A
    // minus that goes below zero ends at 0.
    expCurrent = std::max(std::min({experience, Pool(), _require}), 0);
    // The preview is rebuilt only when the selection becomes a whole level or stops being one;
    // otherwise a held button would destroy and make rows again on each step.
    if (IsWholeLevel() != wasWholeLevel) SetAbilityTrain(IsWholeLevel());
    UpdateUI();
}

// Says why, if not.
bool MidPanelTraining::CanAdd() const {
    if (isStepping) return false;
    // The first reason that applies is the one told. With 80 in the pool, 80 missing and 80
    // selected, that is the lack of experience, not the full selection.
    if (missingStar != 0)
        Tell(TrainingNotice::StarForLevel, missingStar);
    else if (_require == 0)
        Tell(TrainingNotice::TopLevel);
    else if (expCurrent >= Pool())
        Tell(TrainingNotice::NoExperience, _type);
    else if (expCurrent == _require)
        Tell(TrainingNotice::SelectionFull);
    return missingStar == 0 && expCurrent < std::min(Pool(), _require);
}

// Reading the flag also clears it, so a hold that has repeated swallows one click and the next
// click counts again.
bool MidPanelTraining::IsTap() { return !std::exchange(hasRepeated, false); }

void MidPanelTraining::ButtonClickAdd() {
    // IsTap has to come first: it clears the flag even if nothing can be added, and it keeps the
    // end of a hold from opening a notice.
    if (IsTap() && CanAdd()) Select(expCurrent + 1);
}

void MidPanelTraining::ButtonClickMinus() {
    if (IsTap()) Select(expCurrent - 1);
}

// Each of these two buttons takes the other's place, where a double tap would undo the first one.
void MidPanelTraining::ClickAddMaxlevel() {
    SoundMaster::SoundClick();
    if (!CanAdd()) return;
    // Asks for all that is missing; a smaller pool gives what it has, and then no level is
    // previewed.
    Select(_require);
    Touches::Swallow();
}

void MidPanelTraining::ClickCLearAll() {
    Select(0);
    Touches::Swallow();
}

void MidPanelTraining::ButtonHold(bool isPlus) {
    hold.emplace();
    isAdd = isPlus;
    // Cleared here too, in case the last hold ended without a click.
    hasRepeated = false;
}

void MidPanelTraining::OnUpdate() {
    const int points = hold ? hold->Advance(static_cast<float>(Frame::Delta())) : 0;
    if (points == 0) return;
    const int before = expCurrent;
    Select(isAdd ? before + points : before - points);
    // Only a hold that changed something cancels the click after it. One that was stuck at a limit
    // still ends as a tap, and so CanAdd gets to tell why.
    if (expCurrent != before) hasRepeated = true;
    if (expCurrent == 0) ButtonUp();  // the minus is gone from under the finger
}

void MidPanelTraining::OpenPopupXp() { PopupTraining::Instance->OpenPopupXp(_type, *xpRequire); }

void MidPanelTraining::Training() {
    if (isStepping) return;
    using enum AbilityLogic::Verdict;
    const auto verdict = AbilityLogic::Train(_footballer.ID, expCurrent);
    // Nothing was selected, so there is neither a sound nor a notice.
    if (verdict == Nothing) return;
    SoundMaster::SoundClick(verdict == Banked || verdict == LevelUp ? UiSound::Training : UiSound::Click);
    switch (verdict) {
        case StarNeeded:
            return Tell(TrainingNotice::StarForLevel, missingStar);
        case TopLevel:
            return Tell(TrainingNotice::TopLevel);
        case NoExperience:
            return Tell(TrainingNotice::NoExperience, _type);
        case NoMoney:
            return Tell(TrainingNotice::NoMoney);
        case Banked:
            // The level is unchanged, so the card in hand still serves; the role and the pools are
            // read again and show the banked points.
            return SetInfoCard(_footballer);
        case LevelUp:
            // Stays set after the animation until SetInfoCard runs, so no second training can
            // start on the old figures.
            isStepping = true;
            step = AnimUpgrade();
            return;
        default:
            return Overlay::Notice(Purchase{Purchase::Refusal::Failed}.Notice());
    }
}

Routine MidPanelTraining::AnimUpgrade() {
    for (const auto& row : {abilityTrainingLevel, abilityTrainingOvr}) row->RunAnim();
    for (const auto& row : listAbilityTrain) row->RunAnim();
    for (const auto& group : Groups()) group->PlayAnimUpgrade();
    // Longer than the 0.45 seconds in which the gains fly off, so they are gone before the popup
    // opens.
    co_await Seconds{1};
    // The popup gets the card from before the level and the rows of the preview. This must precede
    // the reload, as filling the tab again destroys those rows.
    PopupTraining::Instance->OpenPopupUpgradeComplete(_footballer, listAbilityTrain);
    TrainingScreen::Instance->ReLoadData();
}
