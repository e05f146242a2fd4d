/*
 * Fills a row of match items for one league, scrolls it to the next match to play, and leads a
 * tutorial through the first three matches. Loading sets the state of each item at once, but
 * leaves the costlier chances to later frames, which fill them in from the back. The tutorial goes
 * through StartTutorial, OnKickOff and LeadHome in that order, and judges by the stored steps how
 * far the player has come.
 */
#include "campaign/ladder/MidDataCampaign.h"

#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/LeagueRepository.h"
#include "motion/Tween.h"
#include "onboarding/overlay/TutorialController.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "strength/TeamStrengthLogic.h"
#include "ui/lists/ScrollView.h"

COMPONENT(MidDataCampaign, Component,
          FIELDS(pbItemMatch, container, matchList, txtLeagueName, tutorialController) HANDLERS(ChangeTargetOnTutorial))

namespace {
enum TutorialStep { Welcome, TapMatch, TapKickOff, Playing, GoHome };
constexpr int guidedMatches = 3;

int GuidedMatchesPlayed() {
    // The steps count in order: while MatchStep_1 is unset the answer is 0, even if a later one is
    // set.
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    return !steps.MatchStep_1 ? 0 : !steps.MatchStep_2 ? 1 : !steps.MatchStep_3 ? 2 : guidedMatches;
}

bool IsUnbeaten(const Ref<ItemMatchCampaign>& item) { return item->State() != MatchState::Played; }
}  // namespace

void MidDataCampaign::LoadDataCampaignForLeague(int leagueID) {
    _leagueId = leagueID;
    txtLeagueName->SetKey(LeagueRepository::GetLeagueInDbById(leagueID).value().NAME);
    LoadDataCampaignForLeague();
    // At this share of the way the next match is always in view.
    const auto beaten = static_cast<float>(std::ranges::find_if(items, IsUnbeaten) - items.begin());
    // The index of the first unbeaten match over the last index: 3 beaten of 10 gives 3/9, a third
    // of the way. With all 10 beaten, 10/9 is capped to 1; the inner max keeps a league of one
    // match or none from dividing by zero or less.
    const float share = std::min(1.0f, beaten / std::max(1.0f, static_cast<float>(items.size()) - 1));
    Tween::Scroll(matchList, share, 0.5).From(std::max(0.0f, share - 0.2f)).Ease(Ease::Linear);
}

void MidDataCampaign::LoadDataCampaignForLeague() {
    const int myStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    const std::vector<Teams> clubs = CampaignLogic::OpponentsOf(_leagueId);
    const std::vector<CampaignResult> results = CampaignResultRepository::GetListCampaignResultsByLeague(_leagueId);
    // Has to come before the loop, which indexes items without a check.
    AdjustMatchItems(clubs.size());
    for (std::size_t i = 0; const Teams& club : clubs) {
        const MatchState state = CampaignLogic::StateOf(club);
        const auto result = std::ranges::find(results, club.ID, &CampaignResult::OPPONENTID);
        items[i++]->SetInfoMatch(state, club, myStrength, result == results.end() ? std::nullopt : std::optional(*result));
    }
    forecast.emplace();
    // Locked matches get no chances. Since this is used as a count from the front, it relies on
    // the locked ones standing last: 4 played, 1 next and 5 locked give 5, and items 4 down to 0
    // are filled.
    withoutChances = std::ranges::count_if(items, [](const auto& item) { return item->State() != MatchState::Locked; });
    if (items.empty()) return;
    items.back()->SetOffBar();
    if (_leagueId == CampaignLogic::lastLeague && CampaignLogic::IsFinished()) items.back()->OfferReplay();
}

// Each asks much of the database: a few in a frame, from the end, which is in view.
void MidDataCampaign::ShowChances(int most) {
    for (; most > 0 && withoutChances > 0; most--) items[--withoutChances]->ShowChances(*forecast);
}

void MidDataCampaign::AdjustMatchItems(std::size_t requiredItems) {
    for (; items.size() > requiredItems; items.pop_back()) items.back()->object().Destroy();
    while (items.size() < requiredItems) items.push_back(pbItemMatch.Make<ItemMatchCampaign>(container.Get()));
}

// A third from the left, beside the popup that opens.
float MidDataCampaign::GetScrollPositionForItem(const Object& item) const {
    const float view = matchList->rect().Width(), way = container->rect.Width() - view;
    const float x = item.rect.LocalPosition().x + item.rect.Bounds().corner.x - container->rect.Bounds().corner.x;
    // With a view of 1000, a container of 3000 and an item 200 wide at x 1500, this is (1500 -
    // 272) / 2000, about 0.61. A container no wider than the view has nowhere to scroll, and would
    // divide by zero.
    return way > 0 ? std::clamp((x + (item.rect.Width() - view) * 0.34f) / way, 0.0f, 1.0f) : 0;
}

void MidDataCampaign::OnClickItemMatch(const ItemMatchCampaign& item) {
    ShowChances(static_cast<int>(items.size()));  // his among them
    Tween::Scroll(matchList, GetScrollPositionForItem(item.object()), 0.5).Ease(Ease::InOutQuad);
    for (const auto& each : items) each->SetCLick(each.Get() == &item);
}

// ---- The tutorial.

void MidDataCampaign::StartTutorial() {
    const int played = GuidedMatchesPlayed();
    const auto next = std::ranges::find_if(items, IsUnbeaten);
    if (played == guidedMatches || next == items.end()) return;
    tutorialController->object().SetActive(true);
    tutorialController->Part(TapMatch).SetTarget((*next)->Card());
    tutorialController->InitTutorialOnStart(played == 0 ? Welcome : TapMatch);
    if (played == 0) return;
    tutorialController->TurnOffAllMessage();
    tutorialController->SetAlphaHideScreen(150);
    tutorialController->SetAlphaUnMask(10);
}

void MidDataCampaign::ChangeTargetOnTutorial() {
    // Takes the first match, beaten or not, where StartTutorial takes the first unbeaten one.
    if (!items.empty()) tutorialController->Part(TapMatch).SetTarget(items.front()->Card());
}

void MidDataCampaign::OnKickOff() {
    // Without a running tutorial matchesAtKickOff stays -1, and LeadHome then does nothing.
    if (!tutorialController->object().IsActive()) return;
    matchesAtKickOff = GuidedMatchesPlayed();
    tutorialController->InitTutorialOnStart(Playing);
}

void MidDataCampaign::LeadHome() {
    if (matchesAtKickOff < 0) return;
    const int played = GuidedMatchesPlayed();
    // Who came back without playing may do as he likes.
    if (std::exchange(matchesAtKickOff, -1) == played) return tutorialController->object().SetActive(false);
    // Messages count from 0: after the first guided match played is 1, which picks message 0.
    tutorialController->Part(GoHome).SetMessage(played - 1);
    tutorialController->InitTutorialOnStart(GoHome);
}
