// The player card of the game plan: on the pitch, the bench, among the reserves and in the list of roles. Other screens show it too; it
// only answers touches on the game plan, and there only if it has a kind.
#pragma once
#include "data/lineup/LineUp.h"
#include "gameplan/cards/CardViews.h"
#include "gameplan/cards/DragCard.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/common/EnumManager.h"

class PlayerFormationScript : public DragCard {
public:
    using Player = std::shared_ptr<PlayerFormation>;
    static constexpr const char *roleTag = "PlayerItemRole", *emptyTag = "PlayerEmpty";

    void SetData(Player playerFormation);               // with the record's rating
    void SetData(Player playerFormation, int roleNow);  // his rating there becomes the record's
    void SetData1(Player playerFormation);              // like the first, without waiting for pictures
    void SetDataMatch(Player playerFormation, int newRole);
    // Players of other users: the squad knows nothing of them.
    void SetDataRanking(const PlayerFormation& playerFormation);
    void SetDataLeaderboardDetail(Player playerFormation, int attribute, int type);
    void SetDataRole(int role);  // an empty slot

    void ActiveTransform(int idSwitch);  // one of CardViews::View
    void ActiveChemistry(int type, int id);
    void DeActiveChemistry() { views->DeActiveChemistry(); }
    void SetCaptain(bool isCaptain) { captainObj->SetActive(isCaptain); }
    void SetTarget(bool isTarget) { objTarget->SetActive(isTarget); }
    // A second card of a player who is in the line-up: dark, and neither lifted nor dropped on.
    void SetDuplicate(bool isDuplicate);
    void SetTriggerAppearance(double delay = 0);
    PlayerFormationParse GetPlayerFormationParse() const;

    Player _playerFormation;
    int eRole = 0;
    EnumManager::EPlayer eTypePlayer = EnumManager::EPlayer::NONE;

private:
    void Show(const PlayerFormation& player, CardData data, CardOptions options);
    void ShowOwn(Player player, int role, int rating, CardOptions::Loading loading);
    void SetStars(int cnt);

    Ref<Object> DragLayer() override;
    void OnLift() override;
    void OnHover(const Ref<DragCard>& target) override;
    void OnLetGo(const Ref<DragCard>& target) override;
    void OnDrop(const Touch& touch, Object& dragged) override;
    void OnTap(const Touch&) override { OnPointerClick(); }
    void OnPointerClick();

    Ref<PlayerCardPitchHome> card;
    Ref<CardViews> views;
    Ref<Text> lblName, lblRole2;
    std::vector<Ref<Image>> imgStars;
    Ref<Object> objPlayer, objEmpty, captainObj, objTarget, bgBlack;
    REFLECTED
};
