/*
 * Runs the rank-up tab, from filling slots to the result. SetInfoCard resets everything for one
 * player, and the slots then hold the choice, which GetListIDCardMaterial reads back for the rate,
 * the list of copies and the attempt. Training checks the material and may ask first; UseUp makes
 * the attempt. After a success `isRising` blocks input until the tab is filled again, while a
 * failure or refusal refills it at once.
 */
#include "training/rankup/RankUpPanelTraining.h"

#include "base/Figures.h"
#include "base/Random.h"
#include "data/tables/TrainingLogic.h"
#include "players/squad/SquadSort.h"
#include "shell/sound/SoundMaster.h"
#include "shell/sound/Vibrator.h"
#include "shell/widgets/ButtonSwitch.h"
#include "training/PopupTraining.h"
#include "training/TrainedPlayer.h"
#include "training/TrainingAbility.h"
#include "training/TrainingScreen.h"
#include "training/rankup/CardMaterial.h"
#include "training/rankup/RankUpLogic.h"

COMPONENT(RankUpPanelTraining, Component,
          FIELDS(card, trainingAbility, cardMaterial, objContainerCard, btnAutoFill, objRate, objMaterial, objTopRank, btnTrain,
                 TxtRateSuccess) HANDLERS(Training, UseUp, CLickAutoFill))

void RankUpPanelTraining::SetInfoCard(const Footballer& footballer) {
    // A rise still under way is stopped first, so that its delayed reload doesn't come after the
    // new contents.
    rise.Stop();
    isRising = false;
    card.at(0)->StopAnim();
    for (const auto& row : trainingAbility) row->StopAnim();

    _footballer = footballer;
    starCurrent = TrainedPlayer::Star(footballer.ID);
    const bool isMax = starCurrent >= TrainingLogic::topStar;
    card.at(0)->SetDataCard(footballer);
    card.at(1)->SetDataCardNextStar(footballer);
    for (Object* part : {&btnTrain->object(), btnAutoFill.Get(), objRate.Get(), objMaterial.Get()}) part->SetActive(!isMax);
    for (const auto& part : objTopRank) part->SetActive(isMax);
    SetTextTrainingCapacity(isMax);
    // The new slots must be in place before the rate is worked out, or it would count the cards of
    // the old ones.
    SetMaterialrequired();
    CheckButtonUpgradeAndNumberRate();
}

void RankUpPanelTraining::SetTextTrainingCapacity(bool isMax) {
    const auto show = [](TrainingAbility& row, const char* name, int now, int then) {
        row.tmpAbility->SetKey(name);
        row.tmpCurrent->SetText(now);
        row.tmpAfter->SetText(then);
    };
    // At the top there is no next star, so both columns show the same values.
    const int next = isMax ? starCurrent : starCurrent + 1;
    show(*trainingAbility.at(0), "Stars", starCurrent, next);
    show(*trainingAbility.at(1), "Highest level", TrainingLogic::GetLevelCap(starCurrent), TrainingLogic::GetLevelCap(next));
}

void RankUpPanelTraining::SetMaterialrequired() {
    objContainerCard->DestroyChildren();
    listCardMaterials.clear();
    for (int i = 0; i < RankUpLogic::SlotCount(starCurrent); i++) {
        listCardMaterials.push_back(cardMaterial.Make<CardMaterial>(objContainerCard.Get()));
        listCardMaterials.back()->SetDataNone(_footballer);
    }
}

void RankUpPanelTraining::CheckButtonUpgradeAndNumberRate() {
    // Only filled slots count. The button is green just when an attempt is allowed.
    const int rate = RankUpLogic::Rate(starCurrent, static_cast<int>(GetListIDCardMaterial().size()));
    rate > 0 ? btnTrain->SwitchToGreen() : btnTrain->SwitchToGray();
    SetTextColorRate(rate);
}

void RankUpPanelTraining::SetTextColorRate(int numberRateSuccess) {
    TxtRateSuccess->SetText(Percent(numberRateSuccess));
    // At five stars, one card gives 16 and shows red, two give 32 and show orange, and five give
    // 80 and show green.
    TxtRateSuccess->SetColor(numberRateSuccess <= 25   ? Color{255, 72, 72}
                             : numberRateSuccess >= 80 ? Color{129, 254, 91}
                                                       : Color{255, 158, 72});
}

std::vector<int> RankUpPanelTraining::GetListIDCardMaterial() const {
    std::vector<int> ids;
    for (const auto& slot : listCardMaterials)
        if (slot->IsDone()) ids.push_back(slot->GetIdCardFillDone());
    return ids;
}

std::vector<Footballer> RankUpPanelTraining::UnplacedCopies() const {
    std::vector<Footballer> copies = RankUpLogic::CopiesOf(_footballer);
    // Leaving out placed copies keeps one card from filling two slots.
    std::erase_if(copies, [placed = GetListIDCardMaterial()](const Footballer& copy) { return SquadSort::IsIn(placed, copy.ID); });
    return copies;
}

void RankUpPanelTraining::CLickAutoFill() {
    if (isRising) return;
    SoundMaster::SoundClick();
    std::vector<Footballer> free = UnplacedCopies();
    std::erase_if(free, [lineUp = SquadSort::SavedLineUpIds()](const Footballer& copy) { return SquadSort::IsIn(lineUp, copy.ID); });
    // The notice is for having no card at all. If some are placed and none are left, the slots
    // simply stay as they are.
    if (free.empty() && GetListIDCardMaterial().empty()) return PopupTraining::Instance->OpenNotEnough(TrainingNotice::NoCopy);
    // Gains compare in order, stars before levels: a copy with no new star and nine levels goes
    // before one with a single new star and no levels. The sort is stable, so equal copies keep
    // their order.
    std::ranges::stable_sort(free, {}, &RankUpLogic::GainsOf);  // the least trained go first
    // Slots already filled keep their card, and filling ends when the free copies run out.
    for (auto next = free.begin(); const auto& slot : listCardMaterials)
        if (!slot->IsDone() && next != free.end()) slot->SetDatAddPlayer(*next++);
    CheckButtonUpgradeAndNumberRate();
}

void RankUpPanelTraining::Training() {
    if (isRising) return;
    SoundMaster::SoundClick();
    PopupTraining& popups = *PopupTraining::Instance;
    // The full rows are read anew from the squad, so a placed id that is no longer there drops out
    // before the rate is checked.
    std::vector<Footballer> material = RankUpLogic::CopiesOf(_footballer);
    std::erase_if(material, [ids = GetListIDCardMaterial()](const Footballer& copy) { return !SquadSort::IsIn(ids, copy.ID); });
    if (RankUpLogic::Rate(starCurrent, static_cast<int>(material.size())) == 0) return popups.OpenNotEnough(TrainingNotice::NoMaterial);
    const auto isTrained = [](const Footballer& card) { return RankUpLogic::GainsOf(card) != RankUpLogic::Gains{}; };
    // A single gain in any card is enough to ask; otherwise the attempt follows directly.
    std::ranges::any_of(material, isTrained) ? popups.ShowPopupConfirmRankUp(material) : UseUp();
}

void RankUpPanelTraining::UseUp() {
    PopupTraining& popups = *PopupTraining::Instance;
    // UseUp is also the answer to the confirmation, so that popup is hidden before a notice opens.
    popups.HideCurrent();
    const std::vector<int> material = GetListIDCardMaterial();
    if (isRising || material.empty()) return;  // a second tap

    using enum RankUpLogic::Outcome;
    const auto outcome = RankUpLogic::Attempt(_footballer.ID, material, Random("rank-up").Between(1, 100));
    if (outcome != Refused) Vibrator::Vibrate(100);
    if (outcome == Raised) {
        popups.OpenNotEnough(TrainingNotice::RankUpDone);
        // Set before the animation starts, as the slots still hold cards that have just been
        // removed.
        isRising = true;
        rise = AnimUpgrade();
        return;
    }
    // Both outcomes end in a refill: after a failure the used cards leave the slots, and after a
    // refusal the choice starts over.
    popups.OpenNotEnough(outcome == Failed ? TrainingNotice::RankUpFailed : TrainingNotice::NoMaterial);
    SetInfoCard(_footballer);
}

Routine RankUpPanelTraining::AnimUpgrade() {
    card.at(0)->RunAnim();
    for (const auto& row : trainingAbility) row->RunAnim();
    // The reload waits a second so that the animations can be seen.
    co_await Seconds{1};
    TrainingScreen::Instance->ReLoadData();
}
