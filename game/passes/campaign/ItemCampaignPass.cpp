/*
 * Shows one row of the campaign pass and answers taps on it. SetData looks up the opponent and
 * draws what stays fixed, then ShowState draws what depends on the row's state, which
 * CampaignPassLogic works out anew at each call. A claim goes to that logic too, and the panel
 * above then refreshes its rows, this one included.
 */
#include "passes/campaign/ItemCampaignPass.h"

#include "base/Texts.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "passes/campaign/CampaignPassLogic.h"
#include "passes/campaign/CampaignPassPanel.h"
#include "rewards/shown/RewardCells.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/Overlay.h"
#include "shop/store/PopupStore.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ItemCampaignPass, Component,
          FIELDS(plate, crest, txtNameMatch, txtNameLeague, listItemReward, objLock, objClaim, objCLick)
              HANDLERS(ClickClaimReward, CLickLock, CLickClaimed))

enum StoreNotice { HasItAlready, WinFirst, ClaimFirst };

void ItemCampaignPass::ShowMatch(const Teams& opponent, Text& match, Text& league) {
    match.SetText(Texts::Format("Match {0}.{1}", opponent.LEAGUEID, opponent.INDEX));
    // An unknown league raises std::bad_optional_access here, as an unknown team does in SetData.
    league.SetKey(LeagueRepository::GetLeagueInDbById(opponent.LEAGUEID).value().NAME);
}

void ItemCampaignPass::SetData(const CampaignPass& data) {
    _campaignPass = data;
    const Teams club = TeamRepository::GetTeamInDbByIndex(data.idMatch).value();
    crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ClubLabel::AsRival(club.ID)));
    ShowMatch(club, *txtNameMatch, *txtNameLeague);
    plate->SetLook(data.isPay ? "listRowOwn" : "listRow");
    // The new data may have the same state as the old; without the reset ShowState would return
    // early and leave the old reward on show.
    shown.reset();
    ShowState();
}

void ItemCampaignPass::ShowState() {
    const PassCell::State state = CampaignPassLogic::StateOf(_campaignPass);
    if (std::exchange(shown, state) == state) return;
    listItemReward->Show(_campaignPass.reward, state == PassCell::Claimed);
    objLock->SetActive(state == PassCell::Locked);
    objCLick->SetActive(state == PassCell::Ready);
    objClaim->SetActive(state == PassCell::Claimed);
}

void ItemCampaignPass::ClickClaimReward() {
    SoundMaster::SoundClick();
    const Purchase claim = CampaignPassLogic::Claim(_campaignPass);
    claim ? claim.reward.Show() : Overlay::Notice(claim.Notice());
    // A claimed pay row raises the tab's level, which can unlock other rows, so the whole panel
    // refreshes.
    object().FindAbove<CampaignPassPanel>()->Refresh();
}

void ItemCampaignPass::CLickLock() {
    PopupStore::ActiveListComplete(CampaignPassLogic::OnlyLacksWin(_campaignPass) ? WinFirst : ClaimFirst);
}
void ItemCampaignPass::CLickClaimed() { PopupStore::ActiveListComplete(HasItAlready); }
