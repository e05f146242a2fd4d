/*
 * Books the match at full time and later leads through three pages that show the outcome.
 * OnFullTime has to run before the page is enabled, because OnEnable does nothing without an
 * outcome. _status then moves forward only, and Left ends it.
 */
#include "matchday/EndMatchScreen.h"

#include "matchday/result/EndMatchRecord.h"
#include "matchday/result/EndMatchReward.h"
#include "matchday/result/PlayerLevelUpPanel.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(EndMatchScreen, Component, FIELDS(record, reward, final) OPTIONAL(onLeave, onShortcut) HANDLERS(NextStep, Skip, TakeShortcut))

void EndMatchScreen::OnFullTime(const std::string& time) {
    // A second whistle would book the match again; the stored outcome prevents that.
    if (outcome) return;
    timeText = time;
    outcome = MatchLogicManager::AddResultsMatch(MatchFigures::Current());
}

void EndMatchScreen::OnEnable() {
    if (!outcome) return;
    if (const auto& sound = SoundMaster::Instance) {
        sound->StopAllClip(true);
        sound->checkMatch = true;
        sound->PlaySoundByEnum(ESoundType::EndMatch);
    }
    LocalCachingMatch::InMatch = -1;
    ShowStep();
}

void EndMatchScreen::ShowStep() {
    record->object().SetActive(_status == Record);
    reward->object().SetActive(_status == Reward);
    final->object().SetActive(_status == LevelUp);
    if (_status == Record) record->SetData(outcome->record, timeText);
    if (_status == Reward) reward->RunReward(*outcome);
    if (_status == LevelUp) final->SetUi(outcome->ListPlayerLevelUpInformation);
}

void EndMatchScreen::NextStep() {
    if (_status == Left) return;
    SoundMaster::SoundClick();
    // Relies on the order of the enum: Record, Reward, LevelUp, Left.
    if (++_status == Left)
        onLeave.Raise();
    else
        ShowStep();
}

void EndMatchScreen::Skip() {
    if (_status == Record) record->SkipAnim();
    if (_status == Reward) reward->SkipAnim();
}

void EndMatchScreen::TakeShortcut(int screen) {
    // Sets Left before raising the event, so that a second press, or one after the last step, does
    // nothing.
    if (std::exchange(_status, Left) != Left) onShortcut.Raise(screen);
}
