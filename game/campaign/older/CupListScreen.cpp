/*
 * Runs a screen of cups, each a short list of matches with a reward for beaten opponents, and one
 * more tab with fixed opponents. Choosing a tab clicks its first match; the match item then calls
 * ShowMatch, which fills in both teams, the rank rewards and either the kick-off button or the old
 * score. The item kept in next is what KickOff starts.
 */
#include "campaign/older/CupListScreen.h"

#include "base/Numbers.h"
#include "data/competitions/ExhibitionRepository.h"
#include "leagues/fixtures/MatchDayLeague.h"
#include "matchday/older/RankRewardCells.h"
#include "matchday/rules/MatchReward.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/wallet/Purchase.h"
#include "ui/Button.h"

COMPONENT(TypeExhibition, Component, FIELDS(listMatch, btnClaim, txtProgress) HANDLERS(Reward))
COMPONENT(CupListScreen, BaseScreen,
          FIELDS(listTypeExhibitions, exhibitionPanel, _matchDayLeague, objRankedRewards, btnKickoff) HANDLERS(ClickType, KickOff))

namespace {
// The stored claim goes from -1 to Ready (1) to Taken (0), so a larger number does not mean
// further along.
enum Claim { Taken, Ready };  // -1 before the cup is won

// Reads the claim from the cup's first row, on behalf of the whole cup; at() throws if the cup has
// no rows.
int ClaimOf(int cup) { return ExhibitionRepository::GetExhibitionByID(cup).at(0).CLAIM; }
}  // namespace

void TypeExhibition::Show(int cup) {
    id = cup;
    std::vector<Exhibition> matches = ExhibitionRepository::GetExhibitionByID(cup);
    // Puts the matches in the order of their TYPE, as their place decides which item shows them.
    std::ranges::sort(matches, {}, &Exhibition::TYPE);
    for (std::size_t i = 0; const Exhibition& match : matches) listMatch.at(i++)->SetData1(match.OPPONENTID, match.STATUS);
    const auto beaten = std::ranges::count(matches, ExhibitionMatchItem::Played, &Exhibition::STATUS);
    txtProgress->SetText(std::to_string(beaten) + "/3");
    // Without the check for Taken, a cup already claimed would become ready again whenever it is
    // shown. The update comes before the button, which reads the claim anew.
    if (beaten == std::ssize(matches) && ClaimOf(cup) != Taken) ExhibitionRepository::UpdateCLaimTo1(cup);
    btnClaim->SetActive(ClaimOf(cup) == Ready);
}

void TypeExhibition::Reward() {
    SoundMaster::SoundClick();
    // The cup's number picks the ticket: cup 2 gives one silver and none of the others. Stock is
    // judged by the stored claim, not by the button.
    const Purchase claim = Buy({.reward = {.standard = id == 1, .silver = id == 2, .gold = id == 3},
                                .inStock = [this] { return ClaimOf(id) == Ready; },
                                .mark = [this] { ExhibitionRepository::UpdateClaimTo0(id); }});
    if (claim) claim.reward.Show();
    btnClaim->SetActive(ClaimOf(id) == Ready);
}

void CupListScreen::OnStart() {
    SetExhibitionType();
    ClickType(0);
}

void CupListScreen::SetExhibitionType() {
    for (int cup = 1; const auto& tier : listTypeExhibitions) tier->Show(cup++);
}

void CupListScreen::ClickType(int id) {
    // With three cups, ids 0 to 2 show a cup, and 3 hides them all and shows the panel.
    const bool isCup = id < std::ssize(listTypeExhibitions);
    for (int tab = 0; const auto& tier : listTypeExhibitions) tier->object().SetActive(tab++ == id);
    exhibitionPanel->object().SetActive(!isCup);
    if (!isCup) return exhibitionPanel->object().FindBelow<ExhibitionMatchItem>()->CLickBtnMatch();
    CompetitionPreferences::SetDiffExhibition(id);
    listTypeExhibitions.at(id)->ChooseFirst();
}

void CupListScreen::ShowMatch(const Teams& club, Ref<ExhibitionMatchItem> playable) {
    std::vector<Ref<ExhibitionMatchItem>> items;
    object().FindAll(items);
    // Clears the look of all items, the tapped one too, which marks itself once this method
    // returns.
    for (const auto& item : items) item->SetImgDefault();
    next = playable;
    _matchDayLeague->SetMyTeamExhibiton();
    _matchDayLeague->SetRivalTeamExhibiton(club.ID);
    SetRankRewards(club);
    btnKickoff->SetResponsive(bool(next));
    if (next) return _matchDayLeague->SetVS();
    // Only a played match gets here, as locked items ignore a tap and the next one is playable;
    // value() throws if no match is stored for the club.
    const Exhibition match = ExhibitionRepository::GetExhibiitonByTeamId(club.ID).value();
    _matchDayLeague->SetScore(match.MYSCORE, match.OPPENTSCORE);
}

void CupListScreen::SetRankRewards(const Teams& club) {
    RankBonus bonus = RankBonus::Of(club);
    // Scales the bonus in this copy: an amount of 200 at a coefficient of 1.5 is shown as 300.
    for (int& amount : bonus.amounts) amount = ToInt32(static_cast<float>(amount) * club.COEFFICIENTREWARD);
    objRankedRewards->Show(bonus, 0);
}

void CupListScreen::KickOff() {
    if (next) next->GoToPrepare();
}
