#include "ranking/leaderboard/CompareLeaderBoardPanel.h"

#include "base/Numbers.h"
#include "base/Random.h"
#include "base/time/TimeSpanText.h"
#include "data/players/PlayerRepository.h"
#include "gameplan/PitchHomePanel.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "ranking/RankingTexts.h"
#include "ranking/leaderboard/ControlLeaderBoardElement.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(CompareLeaderBoardElement, Component,
          FIELDS(clubImage, nationImage, nameUserText, timePlayText, rankText, csText, attackingText, defendingText, creativityText,
                 staminaText, listControlLeaderBoard, lineAttackControlElement, nationControlElement, pitchCompareLeaderBoard,
                 playerCardPitchHome))
COMPONENT(CompareLeaderBoardPanel, Component, FIELDS(homeElement, awayElement))

void CompareLeaderBoardPanel::SetUi(LeaderBoardElementRanking homeRanking, const LeaderBoardElementRanking& awayRanking) {
    // The device knows the user's time better than his entry does.
    homeRanking._playTime = ToText(ParseTimeSpan(ProfilePreferences::GetTotalTimePlay()).value_or(TimeSpan{}));
    homeElement->SetUi(homeRanking, true);
    awayElement->SetUi(awayRanking, false);
}

void CompareLeaderBoardElement::SetUi(const LeaderBoardElementRanking& club, bool isUser) {
    SetInformationUi(club);
    SetUiControl(isUser);
    pitchCompareLeaderBoard->LoadLineUp(club.formation, club.ListMain());
    SetUiCompare(club);
}

void CompareLeaderBoardElement::SetInformationUi(const LeaderBoardElementRanking& club) {
    clubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(club.idClub));
    nationImage->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(club.idFlag)));
    nameUserText->SetText(club.namePlayer);
    timePlayText->SetText(club.PlayTimeText());
    nationControlElement->SetUiNation(club.idFlag);
}

// No entry tells how its club plays: the user's board is always the same, the other's is drawn by lot.
void CompareLeaderBoardElement::SetUiControl(bool isUser) {
    using Sign = ControlLeaderBoardElement;
    RandomStream& lot = Random("leaderboard");
    for (const auto& style : listControlLeaderBoard) style->SetUi(isUser ? 0 : lot.Below(2));
    lineAttackControlElement->SetUiLineAttack(isUser ? Sign::balanced : lot.Below(Sign::lineLevels));
}

void CompareLeaderBoardElement::SetUiCompare(const LeaderBoardElementRanking& club) {
    SetUiStrongestPlayer(club.IdHighestPlayer, club.OvrHighestPlayer, club.TypeHighestPlayer);
    rankText->SetText(N0(club.rank));
    csText->SetText(RankingTexts::Strength(club.collectiveStrength));
    attackingText->SetText(club.Atk);
    defendingText->SetText(club.Def);
    creativityText->SetText(club.Cre);
    staminaText->SetText(club.Sta);
}

void CompareLeaderBoardElement::SetUiStrongestPlayer(int idPlayer, int ovrPlayer, int typePlayer) {
    auto player = PlayerRepository::GetPlayerWithID(idPlayer);
    playerCardPitchHome->object().SetActive(player.has_value());
    if (!player) return;
    player->OVR = ovrPlayer;
    playerCardPitchHome->SetDataPlayerLeaderBoard(*player, typePlayer);
}
