/*
 * Fills the popup of one league and passes the user's choice on to the match or the reward.
 * OpenKickOff builds a row for each club and then chooses one through SetMatch, which a click on a
 * row also reaches by way of LoadMatch. GotoPrePare starts from the place and the match kind that
 * SetMatch left behind. ClaimReward pays through RewardCampaignsLogic, redraws the reward and
 * remembers the player won for OpenCard.
 */
#include "campaign/older/PopupKickOff.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/kickoff/MatchBoard.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/older/RewardCampaignsLogic.h"
#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "matchday/older/RankRewardCells.h"
#include "matchday/rules/MatchPoints.h"
#include "matchday/rules/MatchReward.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/Overlay.h"
#include "shop/reveal/OpenCardBattlePassScreen.h"
#include "shop/reveal/OpenCardScreen.h"
#include "state/preferences/CompetitionPreferences.h"
#include "strength/TeamStrengthLogic.h"
#include "ui/lists/ScrollView.h"

COMPONENT(MatchItemCampaign, Component, FIELDS(imgTeamLogo, tmpTeamName, locked, tick) HANDLERS(LoadMatch))
COMPONENT(PopupKickOff, Component,
          FIELDS(pbMatchItem, objListMatchContains, objLeagueReward, objReceived, matchList, board, objRankedRewards, tmpLeagueName,
                 tmpCoinLeague, tmpGemLeague, tmpSubEnergy, tmpCount, imgPack, pack, btnClaimRewardsLeague)
              HANDLERS(GotoPrePare, ClaimReward, OpenCard))

using Rewards = RewardCampaignsLogic;

// The row keeps the club's INDEX, which LoadMatch later hands to the popup as the chosen place.
// Chosen() looks that number up less one, so INDEX has to run from 1 in the order of the popup's
// clubs.
void MatchItemCampaign::SetInfoMatch(MatchState open, const Teams& club) {
    _teamIdx = club.INDEX;
    ClubLabel::Show(club.ID, imgTeamLogo, tmpTeamName);
    tmpTeamName->SetColor(open == MatchState::Played ? Color{169, 225, 174} : Color{});
    locked->SetActive(open == MatchState::Locked);
    tick->SetActive(open == MatchState::Played);
    Find<Button>()->SetResponsive(open != MatchState::Locked);
}

void MatchItemCampaign::ActiveTab(bool isChosen) { Find<Image>()->SetLook(isChosen ? "rungChosen" : "rung"); }

void MatchItemCampaign::LoadMatch() {
    SoundMaster::SoundClick();
    object().FindAbove<PopupKickOff>()->SetMatch(_teamIdx);
}

void PopupKickOff::OpenKickOff(int idLeague) {
    DestroyAll();
    _leagueId = idLeague;
    wonPlayer = 0;
    clubs = CampaignLogic::OpponentsOf(idLeague);
    tmpLeagueName->SetKey(LeagueRepository::GetLeagueInDbById(idLeague).value().NAME);
    for (const Teams& club : clubs)
        items.emplace_back(pbMatchItem.Make<MatchItemCampaign>(objListMatchContains.Get()))
            ->SetInfoMatch(CampaignLogic::StateOf(club), club);
    // The count names the match that is next, not the clubs beaten: with 3 of 10 beaten it reads
    // 4/10, and the cap keeps it at 10/10 once all are.
    const auto all = static_cast<int>(clubs.size()), reached = std::min(CampaignLogic::BeatenIn(idLeague) + 1, all);
    tmpCount->SetText(Texts::Format("{0}/{1}", reached, all));
    ShowLeagueReward();
    // The current opponent may belong to another league, so its place is held within the clubs
    // reached here: place 8 with 4 reached chooses 4. The scroll below needs the place that this
    // call sets.
    SetMatch(std::clamp(CampaignPosition::Now().opponent.INDEX, 1, reached));
    matchList->ScrollTo(items.at(_currentLTeamIdx - 1)->object());
}

void PopupKickOff::ShowLeagueReward() {
    const auto row = Rewards::Of(_leagueId);
    objLeagueReward->SetActive(row.has_value());
    if (!row) return;
    const Reward reward = Rewards::AmountsOf(*row);
    tmpCoinLeague->SetText(N0(reward.coins));
    tmpGemLeague->SetText(N0(reward.gems));
    imgPack->SetPicture(pack.at(row->pack));
    objReceived->SetActive(Rewards::IsClaimed(_leagueId));
    btnClaimRewardsLeague->object().SetActive(!objReceived->IsActive());
    if (Rewards::IsFinished(_leagueId))
        btnClaimRewardsLeague->SwitchToGreen();
    else
        btnClaimRewardsLeague->SwitchToGray();
}

void PopupKickOff::SetMatch(int teamIdx) {
    _currentLTeamIdx = teamIdx;
    for (int place = 1; const auto& item : items) item->ActiveTab(place++ == teamIdx);
    const Teams& club = Chosen();
    const auto result = CampaignResultRepository::GetCampaignResultByOpponentID(club.ID);
    // Only the next club in line makes a campaign match; any other state makes a replay. The
    // energy shown below and the match that GotoPrePare opens both follow from this.
    kind = CampaignLogic::StateOf(club) == MatchState::Next ? MatchKind::Campaign : MatchKind::Replay;
    board->Show({club, TeamStrengthLogic::CalculatorCollectiveStrength(), CampaignLogic::StrengthOf(club), 0, result});
    tmpSubEnergy->SetText(-MatchKindConfig::Of(kind).energy);
    objRankedRewards->Show(RankBonus::Of(club), result ? MatchPoints::OrderOf(result->RANKED) : 0);
}

void PopupKickOff::GotoPrePare() {
    SoundMaster::SoundClick();
    CompetitionPreferences::SetDiffExhibition(-1);
    MatchSource::Open(kind, Chosen().ID);
}

void PopupKickOff::ClaimReward() {
    const Purchase claim = Rewards::Claim(_leagueId);
    SoundMaster::SoundClick(claim ? UiSound::BigReward : UiSound::Click);
    // An unfinished league gets a text of its own; other refusals use the notice of the purchase.
    if (!claim) return Overlay::Notice(Rewards::IsFinished(_leagueId) ? claim.Notice() : Texts::Find("Finish  this league first"));
    wonPlayer = claim.reward.players.front();
    ShowLeagueReward();
    OpenCardBattlePassScreen::Open(claim.reward);
}

void PopupKickOff::OpenCard() {
    // Zero means that nothing has been claimed since OpenKickOff last ran, so there is no card to
    // show.
    if (wonPlayer) OpenCardScreen::Open(wonPlayer);
}

void PopupKickOff::DestroyAll() {
    objListMatchContains->DestroyChildren();
    items.clear();
}
