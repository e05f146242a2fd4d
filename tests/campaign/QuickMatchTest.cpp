/*
 * Checks matches that are settled without being played: what they pay, what they cost and when
 * they are refused. Coins, energy and the cup's round are read before and after, because they must
 * change together or not at all. The first test calls the reward logic directly; the others go
 * through the buttons of the campaign and the cups.
 */
#include <doctest/doctest.h>

#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/ExhibitionScreen.h"
#include "campaign/cups/ItemMatchExhibition.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "campaign/quick/QuickMatchController.h"
#include "campaign/quick/QuickMatchExhibitionController.h"
#include "campaign/quick/SkipConfirmationPopup.h"
#include "shop/ads/RecoveryPopup.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "tests/campaign/Campaign.h"
#include "tests/fixtures/Journey.h"

namespace {
using Quick = GenerateRewardQuickMatch;
int Energy() { return ProfilePreferences::GetEnergy(); }
}  // namespace

TEST_CASE("Quick match: it pays from the club's ranges, all or nothing") {
    PlayingClub club;
    // Experience gets ranges of a single value, so its sums are known exactly; only the coins
    // vary.
    Database::Execute("UPDATE Teams SET RWCOIN = '5-7', RWXPGK = '1-1', RWXPDF = '2-2', RWXPMF = '3-3', RWXPFW = '4-4' WHERE ID = 1");
    std::set<int> coins;
    // Sixty draws make it practically certain that each of the three values turns up, and one
    // outside the range would spoil the set.
    for (int i = 0; i < 60; i++) coins.insert(Quick::GenerateReward(1)[1]);
    CHECK(coins == std::set{5, 6, 7});

    const int before = Coins();
    // Two matches at 8 energy each cost 16. The 14 that are left can't pay for another two, so the
    // second call is refused and takes nothing. The coins must be the sum of the two lists that
    // were drawn.
    const auto [purchase, lists] = Quick::SaveReward(2, 8, [] { return Quick::GenerateReward(1); });
    CHECK(purchase.reward == Reward{.coins = lists.at(0)[1] + lists.at(1)[1], .gk = 2, .df = 4, .mf = 6, .fw = 8, .exp = 20});
    CHECK(Coins() == before + purchase.reward.coins);
    CHECK(Energy() == 14);
    CHECK_FALSE(Quick::SaveReward(2, 8, [] { return Quick::GenerateReward(1); }).purchase);
    CHECK(Energy() == 14);
    CHECK_THROWS(Quick::UpdateResultMatch(1180));
    CHECK(ExhibitionLogic::CurrentRound() == 0);
}

TEST_CASE("Quick match: the campaign's buttons, refusals and results") {
    StartOnTheHub();
    PassMatchTutorials();
    BeatUpTo(1, 1);
    CHECK(PlayJourney("campaign/quick-match") == "");
    CHECK(Energy() == 6);
    CHECK(CampaignLogic::BeatenIn(1) == 1);
}

TEST_CASE("Quick match: a tie is booked and paid at the tap, or refused by every way") {
    StartOnTheHub();
    const struct {
        int unlocked, round, energy;
        bool isSettled, offersEnergy;
    } cases[] = {{0, 0, 0, false, false}, {1, 3, 30, false, false}, {1, 2, 4, false, true}, {1, 2, 5, true, false}};
    for (const auto& c : cases) {
        // Adds the number of the case to the message when a check fails.
        CAPTURE(&c - cases);
        PlayerPreferConfigNew::SaveUnlockQuickExhibition({c.unlocked, 0, 0, 0, 0, 0});
        PlayerPreferConfigNew::SetIndexMatchExhibition(c.round);
        ScreenManager::Instance->Show("ExhibitionScreen");
        Pass(0.5);
        ProfilePreferences::SetEnergy(c.energy, true);
        ExhibitionScreen::Instance->OpenPanelMatchExhibition(0);
        std::vector<Ref<ItemMatchExhibition>> ties;
        ExhibitionScreen::Instance->object().FindAll(ties);
        // The search also finds rows that aren't shown, and a tap on one of those would prove
        // nothing.
        std::erase_if(ties, [](const auto& tie) { return !tie->object().IsActiveInTree(); });
        ties.at(0)->CLickItemKick();

        const int before = Coins();
        QuickMatchExhibitionController& quick = *QuickMatchExhibitionController::Instance;
        quick.OnClickButtonQuickMatch();
        CHECK(bool(quick.FindBelow<RecoveryPopup>()) == c.offersEnergy);
        // Called after a refusal too: asking for the result must not pay for a tie that wasn't
        // settled.
        quick.OnOpenResultPopup();
        CHECK(Coins() == before + (c.isSettled ? 600 : 0));
        CHECK(Energy() == c.energy - (c.isSettled ? 5 : 0));
        CHECK(ExhibitionLogic::CurrentRound() == c.round + c.isSettled);
        // Closes everything, so that the next case opens the screen with its own stored round.
        ScreenManager::Instance->HideAll();
        Pass(0.5);
    }
}
