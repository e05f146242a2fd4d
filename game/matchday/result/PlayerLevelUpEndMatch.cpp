/*
 * Shows what a match gave one player: his card, level, experience bar and a mark if he rose. SetUi
 * reads level and type from the repositories, so the new level must be stored before it is called.
 * The item then fades in after the given delay.
 */
#include "matchday/result/PlayerLevelUpEndMatch.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "matchday/rules/MatchExperience.h"
#include "motion/Tween.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "ui/Group.h"

COMPONENT(PlayerLevelUpEndMatch, Component,
          FIELDS(playerCardPitchHome, namePlayerText, levelText, bonusText, totalExpText, currentExpSlider, increaseExpSlider,
                 levelUpMarks))

void PlayerLevelUpEndMatch::SetUi(const PlayerLevelUpInformation& info, float timeDelay) {
    // An unknown player leaves card and name as they were.
    if (const auto player = PlayerRepository::GetPlayerByIdx(info.Id)) {
        playerCardPitchHome->SetDataPlayer(*player);
        namePlayerText->SetText(player->NAME);
    }
    // Unlike the card data these two rows must exist, as value() throws without them.
    const int level = FootballerRepository::GetFootballerInDbByID(info.Id).value().LEVEL;
    const int stars = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(info.Id).value().TYPE;
    const int need = MatchExperience::GetRequirement(level);
    const bool canRise = MatchExperience::CheckLevelMaxUpgrade(stars, level);
    // Both bars are shares of the same need: with 200 needed, 50 before and 120 now fill 0.25 and
    // 0.6. The need must not be 0.
    currentExpSlider->SetFill(static_cast<float>(info.CurrentExp) / static_cast<float>(need));
    increaseExpSlider->SetFill(canRise ? static_cast<float>(info.IncreaseExp) / static_cast<float>(need) : 0);
    levelText->SetText(canRise ? Texts::Format("Lv {0}/{1}", level, MatchExperience::GetMaxLevelByType(stars)) : Texts::Find("Lv Max"));
    // The bonus below also shows for a player whom this very match took to his highest level:
    // canRise is false by then, but IsLevelUp is 1.
    for (const auto& mark : levelUpMarks) mark->SetActive(info.IsLevelUp == 1);
    // Who has reached his highest level keeps nothing of it.
    bonusText->SetText(canRise || info.IsLevelUp == 1 ? "+" + N0(info.BonusExp) : "");
    totalExpText->SetText(canRise ? N0(info.IncreaseExp) + "/" + N0(need) : "");
    // Different delays let several of these items appear one after another.
    Tween::Fade(Find<Group>(), 1, 0.8).Delay(timeDelay);
}
