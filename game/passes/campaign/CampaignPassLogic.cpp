/*
 * Decides which campaign pass rewards can be claimed, and pays them. A row is ready when its
 * track's level covers it and the match against its opponent is played; a 1 at the row's index in
 * the track's claims marks it as taken. Claim checks this state first, then buys either the
 * track's offer or the row's own reward.
 */
#include "passes/campaign/CampaignPassLogic.h"

#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/TeamRepository.h"
#include "shop/packs/PassTiers.h"
#include "state/session/Dots.h"

static MatchState MatchOf(const CampaignPass& row) {
    // Once the campaign is finished every opponent counts as played, and the ladder isn't asked.
    if (CampaignLogic::IsFinished()) return MatchState::Played;
    return CampaignLogic::StateOf(TeamRepository::GetTeamInDbByIndex(row.idMatch).value());
}

PassCell::State CampaignPassLogic::StateOf(const CampaignPass& row) {
    const PassTiers::Track& tab = PassTiers::TrackOf(row.type);
    // Tested first, so a claimed row stays claimed whatever the level or the match says later.
    if (tab.claims.Get().at(row.index) == 1) return PassCell::Claimed;
    return row.level <= tab.level.Get() && MatchOf(row) == MatchState::Played ? PassCell::Ready : PassCell::Locked;
}

int CampaignPassLogic::CountClaimed(int type) { return static_cast<int>(std::ranges::count(PassTiers::TrackOf(type).claims.Get(), 1)); }

// Its opponents come in the order of their matches: if the first that is open isn't beaten, none after him is.
bool CampaignPassLogic::HasReward(int type) {
    const PassTiers::Track& tab = PassTiers::TrackOf(type);
    const Ints claims = tab.claims.Get();
    const int level = tab.level.Get();
    const auto& rows = StoreConfig::ListCampaignPasses(type);
    const auto first = std::ranges::find_if(rows, [&](const CampaignPass& row) { return claims.at(row.index) != 1 && row.level <= level; });
    return first != rows.end() && StateOf(*first) == PassCell::Ready;
}

static const bool hasCampaignPassDots = [] {
    // The check captures the type by value, because it is called after the loop has ended.
    for (int type = 0; type < StoreConfig::types; type++)
        Dots::Add("StoreScreen/CampaignPass/CampaignPass" + std::to_string(type), [type] { return CampaignPassLogic::HasReward(type); });
    return true;
}();

bool CampaignPassLogic::OnlyLacksWin(const CampaignPass& row) {
    // A row above the track's level gives false even if its match is open, since the win isn't all
    // it lacks.
    return row.level <= PassTiers::TrackOf(row.type).level.Get() && MatchOf(row) != MatchState::Played;
}

Purchase CampaignPassLogic::Claim(const CampaignPass& row) {
    if (StateOf(row) != PassCell::Ready) return {Purchase::Refusal::SoldOut};
    if (row.isPay) return Buy(PassTiers::OfferOf(*PassTiers::Find(row.type, row.index)));
    return Buy({.reward = row.reward, .mark = [&] {
                    const Preference<Ints>& stored = PassTiers::TrackOf(row.type).claims;
                    // Setting replaces the whole list, so it is read anew here and only this row's
                    // place is changed.
                    Ints claims = stored.Get();
                    claims.at(row.index) = 1;
                    stored.Set(claims);
                }});
}
