/*
 * Tests redeeming against a hand-built download, and the panel against a server that answers
 * badly. The first case lets several users try codes one after another, then checks the wallet,
 * the cards and the stored list of received codes. The second replaces the getGiftCodes function
 * with one bad answer after another and follows the panel from the request to the notice.
 */
#include "base/Log.h"
#include "rewards/giftcode/GiftCodeLogic.h"
#include "rewards/giftcode/GiftcodePanel.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/OnTheHub.h"

TEST_CASE("Gift codes: only a listed code with a reward pays, to its user and once") {
    StartOnTheHub();
    GiftCodeModelDownload codes;
    // Each code but ALL and ANN lacks something: BARE has no reward, NOBODY is a one-time code
    // without a user, and UNLISTED below has a reward but is in neither list. ALL stands in both
    // lists and must still pay just once.
    codes.DataGiftCodeReusable.ListGiftCode = {{1, "ALL", ""}, {2, "BARE", ""}, {3, "", ""}, {4, "LATER", ""}};
    codes.DataGiftCodeOneTime.ListGiftCode = {{5, "ANN", "ann"}, {6, "NOBODY", ""}, {7, "ALL", "ann"}};
    for (const char* code : {"ANN", "NOBODY", "UNLISTED", ""})
        codes.DataRewardGiftCode.ListReward.push_back({.IdString = code, .Cash = 100, .ListIdPlayer = {}});
    // The amounts 1 to 11 all differ, so two swapped fields would show in the sum. Player 7052 is
    // named twice.
    codes.DataRewardGiftCode.ListReward.push_back({"ALL", 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 6062, {7052, 7052}});
    codes.DataRewardGiftCode.ListReward.push_back({.IdString = "LATER", .Cash = 5, .ListIdPlayer = {987654}});

    const Gains gains;
    struct Case {
        const char *user, *code;
        bool pays;
    };
    // The rows share one saved state, so their order counts: ANN pays ann in the ninth row and is
    // therefore refused in the tenth.
    for (const Case& c : {Case{"", "all", false},
                          {"", " ALL", false},
                          {"", "BARE", false},
                          {"", "", false},
                          {"", "NOBODY", false},
                          {"", "UNLISTED", false},
                          {"", "LATER", false},
                          {"bob", "ANN", false},
                          {"ann", "ANN", true},
                          {"ann", "ANN", false},
                          {"ann", "ALL", true},
                          {"ann", "ALL", false}}) {
        CAPTURE(std::string(c.code));
        ProfilePreferences::SetUserIdPlayer(c.user);
        CHECK(GiftCodeLogic::Redeem(codes, c.code).has_value() == c.pays);
    }
    // The 101 coins are 100 from ANN and 1 from ALL. The three player ids of ALL, one of them
    // repeated, bring two cards.
    CHECK(gains.Amounts() == Reward{101, 10, 2, 5, 4, 3, 6, 7, 8, 9, 11});
    CHECK(gains.Cards() == 2);
    // LATER was refused without being remembered, so the refusal doesn't use the code up.
    CHECK(Preferences::GetText("GiftCodeReceive") == R"({"ListReceivedGiftCode":["ANN","ALL"]})");
}

TEST_CASE("Gift codes: an answer that fails or can't be read closes the panel with a notice") {
    StartOnTheHub();
    ProfilePreferences::SetCurrentIndexServer(3);
    const auto panel = Object::Root().FindBelow<GiftcodePanel>();
    // Nothing at all, text that isn't JSON, JSON of the wrong shape, and a request that throws.
    for (const std::string body : {"", "<html>", "[1]", "fails"}) {
        CAPTURE(body);
        HttpFunction::Add("getGiftCodes", [&](const HttpParameters& asked) {
            CHECK(asked.at("DataSummary") == "3");
            if (body == "fails") throw std::runtime_error("down");
            return body;
        });
        panel->object().SetActive(true);
        panel->OnValidateGiftCode();
        // No answer has been handled yet, so the panel must not judge the code.
        CHECK_FALSE(Sees("Invalid Gift code!"));
        Pass(0.3);
        CHECK_FALSE(panel->IsActive());
        CHECK(Sees("No connection. Try again later."));
        // Without this wait, the notice of one round could satisfy the check of the next.
        Pass(3);
    }
}
