/*
 * Shows a finished match's rewards and lets the experience bar grow from the level before the
 * match to the one held now. RunFinal sets the starting state and starts RunBar, which moves the
 * bar frame by frame and ends in SkipAnim, the same method that serves a user who won't wait.
 * Levels come as pairs of level and experience, and shownLevel ties the texts to the bar.
 */
#include "matchday/older/EndMatchFinal.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "matchday/result/FadingRows.h"
#include "matchday/rules/MatchLogicManager.h"
#include "scene/Frame.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(EndReward, Component, FIELDS(tmpValue))
COMPONENT(EndMatchFinal, Component,
          FIELDS(tmpTeamName, tmpLevel, tmpCountExp, tmpCountExpAdded, logo, expCurrent, expAdded, objTotalReward, lines, btnContinue)
              HANDLERS(SkipAnim))

using Home = LocalCachingHome;

// At least 1, because ShareOf divides by it. A level outside the table throws.
static int NeedOf(int level) { return std::max(Home::Exp.at(level), 1); }
static float ShareOf(const std::vector<int>& level) { return static_cast<float>(level.at(1)) / static_cast<float>(NeedOf(level.at(0))); }

void EndReward::SetValue(int cnt) {
    tmpValue->SetText(std::string(cnt == 0 ? "<color=white>x" : "<color=#a6ff64>x") + std::to_string(cnt) + "</color>");
}

void EndMatchFinal::RunFinal(const MatchOutcome& outcome) {
    using enum MatchReward::Code;
    object().SetActive(true);
    tmpTeamName->SetText(ProfilePreferences::GetTeamName());
    logo->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    const auto& got = outcome.reward.amounts;
    tmpCountExpAdded->SetText("+" + N0(got[UserExp]));
    // The level goes first, since ShowCount takes the needed experience from shownLevel. The bars
    // are filled after both, because a change of level empties expCurrent.
    ShowLevel(outcome.levelBefore.at(0));
    ShowCount(outcome.levelBefore.at(1));
    for (const auto& fill : {expCurrent, expAdded}) fill->SetFill(ShareOf(outcome.levelBefore));

    const std::array amounts{got[Coins], got[UserExp], outcome.reward.passExp, got[XpGk], got[XpDf], got[XpMf], got[XpFw]};
    // The order must match that of lines, which needs at least seven entries or at() throws.
    for (std::size_t i = 0; i < amounts.size(); i++) lines.at(i)->SetValue(amounts[i]);
    objTotalReward->RunAnim();
    bar = RunBar();
}

void EndMatchFinal::ShowLevel(int level) {
    if (level != shownLevel) expCurrent->SetFill(0);
    shownLevel = level;
    tmpLevel->SetText(Texts::Format("Level {0}", level));
}

void EndMatchFinal::ShowCount(int exp) { tmpCountExp->SetText(N0(exp) + "<color=#829FC6>/" + N0(NeedOf(shownLevel)) + "</color>"); }

// Up to what the manager has now, through the end of the bar if he has risen.
Routine EndMatchFinal::RunBar() {
    constexpr float speed = 0.15f, nearEnough = 0.05f;
    co_await Seconds{1};
    float fill = expAdded->Fill();
    // From 0.5 on level 3 to 0.2 on level 4, the bar fills up, starts again at 0 and stops at
    // about 0.15. SkipAnim then sets the exact 0.2.
    while (shownLevel < Home::PlayerLevel.at(0) || fill < ShareOf(Home::PlayerLevel) - nearEnough) {
        fill += speed * static_cast<float>(Frame::Delta());
        if (fill >= 1) {
            fill = 0;
            // Goes straight to the present level, so a rise of several levels still runs through
            // the end of the bar once.
            ShowLevel(Home::PlayerLevel.at(0));
        }
        expAdded->SetFill(fill);
        ShowCount(static_cast<int>(fill * static_cast<float>(NeedOf(shownLevel))));
        co_await NextFrame{};
    }
    SkipAnim();
}

// Sets final values rather than adding to them, so it may run at any point of the animation and
// more than once.
void EndMatchFinal::SkipAnim() {
    ShowLevel(Home::PlayerLevel.at(0));
    ShowCount(Home::PlayerLevel.at(1));
    expAdded->SetFill(ShareOf(Home::PlayerLevel));
    objTotalReward->SkipAnim();
    btnContinue->SetActive(true);
    // Last, because RunBar itself calls this method: by now nothing is left to show.
    bar.Stop();
}
