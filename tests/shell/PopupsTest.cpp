/*
 * Checks popups, settings and the profile by changing stored values or calling a controller, then
 * reading what is shown and what is stored. StartWith comes first wherever the hub or another
 * screen's instance is used; popups laid out right under the root do without it. RiseTo starts a
 * level-up, and Says turns part of the object tree into one string to search or compare. Time runs
 * through Pass and Frame::Step, so a result depends on how much of it was given. Longer dialogues
 * go to PlayJourney, which is expected to answer with an empty string.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "data/club/RewardLevelPlayerRepository.h"
#include "data/players/PlayerRepository.h"
#include "media/Window.h"
#include "onboarding/overlay/TutorialController.h"
#include "rewards/shown/CardRewardItem.h"
#include "rewards/shown/ClaimRewardAnimCtrl.h"
#include "services/Settings.h"
#include "shell/hub/NewHomeScreen.h"
#include "shell/levelup/PopupLevelUpController.h"
#include "shell/levelup/RateUserManager.h"
#include "shell/levelup/RewardLevelUpItem.h"
#include "shell/levelup/UnlockFeatureLevelUp.h"
#include "shell/profile/EditText.h"
#include "shell/profile/ProfileScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/settings/Credit.h"
#include "shell/settings/PopupSettings.h"
#include "shop/monthly/MonthlyPass.h"
#include "shop/monthly/PopupNewHomeController.h"
#include "shop/monthly/PopupRewardMonthlyPass.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "state/wallet/Reward.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/BackKey.h"
#include "ui/lists/ScrollView.h"

// A bar follows each text, the last one too, so a search for "Lv 1|Lv 2|" succeeds only if the two
// texts are neighbours. Inactive and empty texts are left out, the order is that of FindAll, and
// if nothing is shown the result is empty.
static std::string Says(const Object& below) {
    std::vector<Ref<Text>> texts;
    below.FindAll(texts);
    std::string all;
    for (const auto& text : texts)
        if (text->IsActive() && !text->GetText().empty()) all += text->GetText() + "|";
    return all;
}

// ---- Levels.

static float RightEdge(const Rectangle& rect) {
    // Corner plus size is the far corner in the rectangle's own space. World() carries it into the
    // common space, where edges of rectangles under different parents can be compared.
    const Box box = rect.Bounds();
    return rect.World().Apply(box.corner + box.size).x;
}

// Writes the rise into both the session's cache and the stored preferences, then has the hub look
// for it. The hub must exist already, as its instance is used unchecked. The three seconds let the
// popup come up before the caller looks for it.
static void RiseTo(int from, int level) {
    LocalCachingHome::CurrentLevel = from;
    LocalCachingHome::PlayerLevel = {level, 0};
    LocalCachingHome::CheckUpLv = true;
    ProfilePreferences::SetPlayerLevel({level, 0}, false);
    NewHomeScreen::Instance->CheckLevelUp();
    Pass(3);
}

TEST_CASE("a rise pays once when its popup is closed and opens what it crossed") {
    StartWith(0);
    struct Case {
        int from, to;
        std::vector<std::string> opened;  // what the notices say
    };
    // One game goes through all the cases, and notices are counted below the whole hub, so each
    // case has to close its own. From 6 to 7 nothing opens and no notice may appear.
    for (const Case& c :
         {Case{1, 3, {"Squad", "Transfers"}}, Case{4, 6, {"Club", "Online rewards"}}, Case{6, 7, {}}, Case{14, 15, {"Daily league"}}}) {
        CAPTURE(c.to);
        // Read before the rise, so that the moment of payment shows as well as its sum: the coins
        // are unchanged while the popup is open and complete after ClickToClose.
        int energy = ProfilePreferences::GetEnergy(), coins = FinancePreferConfig::LoadCoinBuget(),
            gems = FinancePreferConfig::LoadGemBudget();
        RiseTo(c.from, c.to);
        CHECK(FinancePreferConfig::LoadCoinBuget() == coins);
        // Each level passed pays its own row, the starting level doesn't: from 4 to 6 the rows of
        // 5 and 6 are added.
        for (int level = c.from + 1; level <= c.to; level++) {
            const auto row = RewardLevelPlayerRepository::GetRewardInDbByIndex(level).value();
            energy += row.ENERGY, coins += row.COIN, gems += row.GEM;
        }
        // Crossing level 5 brings 30 gems on top of the rows. From 4 to 6 does so, from 6 to 7
        // doesn't.
        if (c.from < 5 && c.to >= 5) gems += 30;
        PopupLevelUpController::Instance->ClickToClose();
        CHECK(ProfilePreferences::GetEnergy() == energy);
        CHECK(FinancePreferConfig::LoadCoinBuget() == coins);
        CHECK(FinancePreferConfig::LoadGemBudget() == gems);
        CHECK_FALSE(ProfilePreferences::LevelUpOwedKey.Has());

        CHECK(NewHomeScreen::Instance->object().FindChild("lockClub")->IsActive() == (c.to < 5));  // nor a lock on what has opened

        std::vector<Ref<UnlockFeatureLevelUp>> notices;
        NewHomeScreen::Instance->object().FindAll(notices);
        REQUIRE(notices.size() == c.opened.size());
        if (!notices.empty()) CHECK(Touches::HitTest({0, 0})->IsBelow(notices.back()->object()));  // no glimpse of the hub before it
        for (const std::string& feature : c.opened) {                                              // the first one lies on top
            // Gathered anew each round because ClosePanel takes the last notice away. After the
            // rise from 1 to 3 the last notice names Squad, and once that is closed the last one
            // names Transfers.
            NewHomeScreen::Instance->object().FindAll(notices = {});
            CHECK(Says(notices.back()->object()).find(feature) != std::string::npos);
            notices.back()->ClosePanel();
        }
    }
}

TEST_CASE("whatever opens by itself on the hub can be closed under any lesson, on a phone and on a tablet") {
    StartWith(0);
    const Object& hub = NewHomeScreen::Instance->object();
    // With the last claim a day ago, a reward of the pass is due, so ShowNextReward has something
    // to show.
    MonthlyPass::Get(1).lastClaim->Set(CustomTimeManager::GetCurrentTime().AddDays(-1));
    PopupNewHomeController::Instance->ShowNextReward();
    // Two rises are needed: closing the first celebration brings the notice, and the second leaves
    // a celebration open. Both must exist when the array below is filled, since its entries are
    // dereferenced unchecked.
    RiseTo(1, 2);
    PopupLevelUpController::Instance->ClickToClose();  // the notice of an opened feature follows
    RiseTo(2, 3);
    const Ref<Object> popups[]{hub.FindChild("popupOpenGacha"), hub.FindChild("popupBannerMonthlyPass"),
                               hub.FindBelow<PopupRewardMonthlyPass>()->object(), PopupLevelUpController::Instance->object(),
                               hub.FindBelow<UnlockFeatureLevelUp>()->object()};
    // An active button isn't enough, as a lesson may lie over it. At least one back key must also
    // be within reach of a touch.
    const auto canBeClosed = [](const Object& popup) {
        std::vector<Ref<BackKey>> buttons;
        popup.FindAll(buttons);
        return std::ranges::any_of(buttons, [](const auto& button) { return button->IsActive() && Touches::CanPress(button->object()); });
    };
    const auto lessons = hub.FindBelow<TutorialController>();
    lessons->object().SetActive(true);
    // The first size is 16:9, the second 4:3. Each lesson is set up again after the resize, so it
    // is laid out for the size being checked.
    for (const auto& [width, height] : {std::pair{1920, 1080}, {2048, 1536}}) {
        Window::Resize(width, height);
        for (int lesson = 0; lesson < std::ssize(lessons->ListTutorialPart()); lesson++) {
            lessons->InitTutorialOnStart(lesson);
            for (const auto& popup : popups) {
                // Only the popup being checked stays active, so no other popup can be what covers
                // its button.
                for (const auto& other : popups) other->SetActive(other.Get() == popup.Get());
                Pass(0.4);
                CHECK_MESSAGE(canBeClosed(*popup), popup->name, " under lesson ", lesson, " at a height of ", height);
            }
        }
    }
}

TEST_CASE("each tenth level asks for a rating, below the celebration and only if there is a store page") {
    StartWith(0);
    // Levels 10 and 20 are both tenth levels. The first is reached before this test sets a store
    // page and the second after, so the page is what makes the difference.
    RiseTo(9, 10);
    CHECK_FALSE(NewHomeScreen::Instance->object().FindBelow<RateUserManager>());
    PopupLevelUpController::Instance->ClickToClose();
    Settings::Set("storePage", "https://example.com");
    RiseTo(19, 20);
    const auto rating = NewHomeScreen::Instance->object().FindBelow<RateUserManager>();
    REQUIRE(rating);
    // The same point is touched twice. The rating already exists under the celebration, but gets
    // the touch only once the celebration is closed.
    CHECK(Touches::HitTest({0, 0})->IsBelow(PopupLevelUpController::Instance->object()));
    PopupLevelUpController::Instance->ClickToClose();
    CHECK(Touches::HitTest({0, 0})->IsBelow(rating->object()));
}

TEST_CASE("a new level's four rewards fit side by side") {
    StartWith(0);
    RiseTo(8, 9);
    std::vector<Ref<RewardLevelUpItem>> rewards;
    const auto panel = NewHomeScreen::Instance->object().FindChild("botPanel");
    panel->FindAll(rewards);
    REQUIRE(rewards.size() == 4);
    // The last reward ends the row, so if its right edge stays within the panel the row fits.
    CHECK(RightEdge(rewards.back()->rect()) <= RightEdge(panel->rect));
}

TEST_CASE("many rewards of a new level are scrolled without closing it, and a tap on few of them closes it") {
    StartWith(0);
    // Level 9 has the few rewards and level 8 the many. The tap at level 9 closes its popup, and
    // the next rise opens one again.
    for (const int level : {9, 8}) {
        RiseTo(level - 1, level);
        const auto popup = NewHomeScreen::Instance->object().FindChild("holderUi"), panel = popup->FindChild("botPanel");
        REQUIRE(popup->IsActiveInTree());
        // A swipe over no distance is a tap. At level 8 the finger moves 300 to the left instead,
        // which must scroll the panel to a position above 0 and leave the popup open.
        Swipe(panel->rect.WorldPosition(), level == 8 ? Vec2{-300, 0} : Vec2{}, 10);
        Pass(1);
        CHECK(popup->IsActiveInTree() == (level == 8));
        CHECK((panel->Find<ScrollView>()->Position() > 0) == (level == 8));
    }
}

TEST_CASE("five levels at once show their rewards and every opened feature") {
    StartWith(0);
    NewHomeScreen::Instance->object().FindChild("popupBannerMonthlyPass")->SetActive(false);
    NewHomeScreen::Instance->object().FindChild("popupOpenGacha")->SetActive(false);
    // From 1 to 6 the levels 2, 3, 4, 5 and 6 are reached, the five of the title.
    RiseTo(1, 6);
    CHECK(PlayJourney("shell/level-up") == "");
}

TEST_CASE("a rise that wasn't paid is offered again by the next start") {
    StartWith(0);
    RiseTo(1, 2);
    CHECK(ProfilePreferences::GetHasLevelUp() == 0);
    const int coins = FinancePreferConfig::LoadCoinBuget();
    // The scene is loaded while the popup is still open, as if the game had been left before the
    // payment.
    Scenes::Load("Home");
    Pass(5);
    REQUIRE(PopupLevelUpController::Instance);
    CHECK(Says(PopupLevelUpController::Instance->object()).find("Lv 1|Lv 2|") != std::string::npos);
    PopupLevelUpController::Instance->ClickToClose();
    CHECK(FinancePreferConfig::LoadCoinBuget() > coins);
    // Once paid, the rise must not come back with another load, or it could be paid again.
    Scenes::Load("Home");
    Pass(5);
    CHECK_FALSE(PopupLevelUpController::Instance);
}

TEST_CASE("levels open their formations in order") {
    // The number goes up by one with each formation found, so a gap, a repetition or a swapped
    // pair fails. Ending at 28 means that levels 0 to 30 open formations 1 to 27 between them; a
    // level without any leaves the number as it is.
    int next = 1;
    for (int level = 0; level <= 30; level++)
        for (const int formation : PopupLevelUpController::FormationsOf(level)) CHECK(formation == next++);
    CHECK(next == 28);
    CHECK(PopupLevelUpController::FormationsOf(15) == std::vector{18, 19, 20});
}

// ---- Rewards.

TEST_CASE("rewards appear one after another in the order of their kinds") {
    StartWith(0);
    const auto object = Layout::Instantiate("rewards/shown/ClaimReward", &Object::Root());
    const auto rewards = object->Find<ClaimRewardAnimCtrl>();
    std::string story;
    const auto play = [&] {
        story.clear();
        // 160 steps of 0.05 make 8 seconds, by which time the last card must be gone. The newest
        // card is the last child, and its text is added only if the story doesn't end with it yet,
        // so a card that stays for many steps is told once.
        for (int i = 0; i < 160; i++) {
            const std::string now = object->ChildCount() == 0 ? "" : Says(*object->Child(object->ChildCount() - 1));
            if (!now.empty() && !story.ends_with(now)) story += now;
            Frame::Step(0.05);
        }
        CHECK(object->ChildCount() == 0);
        return story;
    };
    rewards->SetAnimReward({.coins = 1500, .gems = 5});
    CHECK(play() == " Coins x1,500| Gems x5|");
    // The fields are given in another order than the cards appear in: energy comes after the four
    // positions and before the contracts. The separate 6 becomes the progress points.
    rewards->SetAnimReward(
        {.gk = 1, .df = 2, .mf = 3, .fw = 4, .standard = 8, .silver = 9, .gold = 10, .platinum = 11, .energy = 5, .exp = 7}, 6);
    CHECK(play() ==
          " GK EXP x1| DF EXP x2| MF EXP x3| FW EXP x4| Energy x5| Progress points x6| Manager EXP x7| Standard contract x8| Silver "
          "contract x9|"
          " Gold contract x10| Platinum contract x11|");
    rewards->SetAnimReward({.tacticBooks = 4, .bond = 5, .winterPoints = 2, .winterExchange = 3, .rankingTickets = 6, .passExp = 70});
    CHECK(play() == " Star pass EXP x70| Winter points x2| Winter tokens x3| Tactic books x4| Bond x5| Ticket x6|");
    rewards->SetAnimReward({.coins = 1, .gems = 2});  // gives way to the next
    // In a list the position decides the kind: the 1 at index 14 is Chapter EXP, and the -1 at
    // index 9 shows nothing. No frame runs between the two calls, so the coins and gems set before
    // never appear.
    rewards->SetAnimRewardByList({0, 0, 0, 0, 0, 0, 0, 0, 0, -1, 0, 0, 0, 0, 1});
    CHECK(play() == " Chapter EXP x1|");
    const auto player = PlayerRepository::GetPlayerWithID(3457).value();
    // The expected text is put together from the repository's row, so a change in the player's
    // data doesn't break the test.
    const std::string card =
        std::to_string(player.OVR) + "|" + player.POSITION + "|" + player.DISPLAYNAME + " " + std::to_string(player.OVR) + "|";
    // The second id yields no card and doesn't hold up the rest. Players come before coins.
    rewards->SetAnimReward({.coins = 9, .players = {3457, 99999999}});
    CHECK(play() == card + " Coins x9|");
    // A list of 22 entries is taken as well as the 15 above, and amounts of 0 show no card.
    rewards->SetAnimRewardByList(Zeros(22));
    CHECK(play() == "");

    Texts::Select(2);  // French
    rewards->SetAnimReward({.coins = 15, .standard = 2});
    CHECK(play() == "Pièces x15|Contrat standard x2|");
}

TEST_CASE("collected rewards are shown over the hub") {
    StartWith(0);
    Reward{.coins = 1500, .gems = 5, .players = {3457}}.Show();
    CHECK(PlayJourney("rewards/rewards") == "");
}

TEST_CASE("a card of a reward says what it is") {
    const auto card = Layout::Instantiate("rewards/shown/CardReward", &Object::Root())->Find<CardRewardItem>();
    card->SetData(1, 1234567);
    CHECK(Says(card->object()) == "x1,234,567|Gems|");
    // Kind 7 leaves the card untouched: both the amount and the name are still those of the gems.
    card->SetData(7, 5);
    CHECK(Says(card->object()) == "x1,234,567|Gems|");

    card->TweeningIn();  // from beside its place, and from nothing
    CHECK(card->rect().Position() != Vec2{});
    CHECK(card->rect().Scale() == Vec2{});
    Pass(0.6);
    CHECK(card->rect().Position() == Vec2{});
    CHECK(card->rect().Scale() == Vec2{1, 1});
}

// ---- Settings.

TEST_CASE("the settings close on their first page and stop the credits") {
    for (const char* page : {"privacyPage", "supportPage", "reportPage", "fanPage", "chatPage"}) Settings::Set(page, "https://example.org");
    StartWith(0);
    CHECK(PlayJourney("shell/settings") == "");
    // What the journey leaves behind: language 7, whose code is "ja", and credits that no longer
    // run.
    CHECK(ProfilePreferences::LoadLanguageGame() == 7);
    CHECK(Texts::Code() == "ja");
    CHECK(Credit::Instance->status == Credit::Stopped);
}

TEST_CASE("the exhibition's day is renewed after three days") {
    StartWith(0);
    // The stored day is 2 days ago, 3 days ago, or 3 days ahead for -3. Two days keep both the day
    // and the saved 1; the other two set the save mark to 0 and replace the day, so a clock that
    // was turned back renews it too.
    for (const int days : {2, 3, -3}) {
        const DateTime then = DateTime::Now().AddDays(-days);
        DatetimePreferConfig::SetExhibitionDay(then);
        ProfilePreferences::SetSaveData(1);
        PopupSettings::Instance->CheckDayExhibition();
        CHECK(ProfilePreferences::GetSaveData() == (days == 2 ? 1 : 0));
        CHECK((DatetimePreferConfig::GetExhibitionDay() == then) == (days == 2));
    }
}

TEST_CASE("Popups that few players meet can be read") {
    for (const auto& [layout, journey] :
         {std::pair{"shell/levelup/RateUs", "shell/rate-us"}, {"shell/start/NoSaveScreen", "shell/no-save"}}) {
        const auto popup = Layout::Instantiate(layout, &Object::Root());
        CHECK(PlayJourney(journey) == "");
        // Each popup hangs right under the root and has to go before the next one is laid out
        // there.
        popup->Destroy();
    }
}

TEST_CASE("only five stars count as a rating") {
    // Four goes before five, because the rating state is read from the stored preferences and
    // nothing here clears a 1 left by five stars.
    for (const int stars : {4, 5}) {
        const auto popup = Layout::Instantiate("shell/levelup/RateUs", &Object::Root());
        Pass(0.1);
        const auto button = popup->FindBelow<DownUiRatePopUp>()->rateButton;
        button->Click();
        CHECK(Says(*popup).find("Thank you!") == std::string::npos);
        const auto rate = popup->Find<RateUserManager>();
        // The other number is chosen first, 5 before 4 and 4 before 5, so only the last choice may
        // count.
        rate->ActiveAnimRate(9 - stars);
        rate->ActiveAnimRate(stars);
        button->Click();
        CHECK(Says(*popup).find("Thank you!") != std::string::npos);
        CHECK(ProfilePreferences::GetRatingState() == (stars == 5 ? 1 : 0));
        rate->OnCloseRatePanel();
    }
}

// ---- The profile.

TEST_CASE("names and comments are kept within their lengths") {
    StartWith(0);
    ScreenManager::Instance->ShowScreen("ProfileScreen");
    Pass(3);
    ProfileScreen::Instance->EditProfile();
    Pass(2);
    std::vector<Ref<EditText>> texts;
    ScreenManager::Instance->Current()->object().FindAll(texts);
    // The cases and the stored values below go by index: 0 is the team's name, 1 the player's, 2
    // the comment.
    REQUIRE(texts.size() == 3);
    struct Case {
        int text;
        std::string value;
        bool fits;
    };
    // Three characters are too few in the team's name and the comment, and four blanks are no
    // name, though a leading blank is kept. The player's name here has 15 characters but more
    // bytes in UTF-8.
    for (const Case& c : {Case{0, "abc", false},
                          {0, "    ", false},
                          {0, " ab cd", true},
                          {1, "Đặng Văn Lâm 15", true},
                          {2, "abc", false},
                          {2, std::string(30, 'x'), true},
                          {2, "Legendary", true}}) {
        CAPTURE(c.value);
        const auto& text = texts[c.text];
        text->SaveTextInfo();  // not open: nothing
        text->EditTextInfo();
        text->FindBelow<InputField>()->SetText(c.value);
        text->SaveTextInfo();
        const std::string stored[] = {ProfilePreferences::GetTeamName(), ProfilePreferences::GetPlayerName(),
                                      ProfilePreferences::GetCommentProfile()};
        CHECK((stored[c.text] == c.value) == c.fits);
        CHECK((text->_textProfile->GetText() == c.value) == c.fits);
        // A refused text leaves its input open. ResetTextInfo then closes it, so that the next
        // case can begin with a save on a closed field.
        CHECK(text->FindBelow<InputField>()->IsActive() != c.fits);
        text->ResetTextInfo();
    }

    // His own words aren't translated.
    ProfilePreferences::SetLanguageGame(2);
    ProfileScreen::Instance->LoadProfile();
    CHECK(texts[2]->_textProfile->GetText() == "Legendary");

    // Only shown, not stored.
    for (const char* name : {"Lions", "abc"}) {
        texts[0]->EditTextInfo();
        texts[0]->FindBelow<InputField>()->SetText(name);
        texts[0]->SaveTextInfoNew();
        CHECK(texts[0]->object().FindChild("_text")->Find<Text>()->GetText() == "Lions");
        // "Lions" is accepted and closes the input. "abc" is refused, so the input stays open and
        // the text still says "Lions". The stored name is the last one that fitted in the table
        // above.
        CHECK(texts[0]->FindBelow<InputField>()->IsActive() == (name[0] == 'a'));
        CHECK(ProfilePreferences::GetTeamName() == " ab cd");
    }
}
