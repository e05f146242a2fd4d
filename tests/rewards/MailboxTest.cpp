/*
 * Follows mails from posting to deletion, first through MailLogic alone and then through the
 * MailBoxScreen. Mails are posted or written to the table, claimed, and compared with what the
 * wallet and the cards gained. One shared reward with many different amounts serves as the
 * content, so a lost or swapped field shows in the comparison.
 */
#include "data/missions/MailBoxRepository.h"
#include "rewards/mailbox/MailBoxScreen.h"
#include "rewards/mailbox/MailLogic.h"
#include "shell/screens/ScreenManager.h"
#include "state/session/Dots.h"
#include "tests/fixtures/Claims.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/OnTheHub.h"

namespace {
const Reward amounts{2500, 30, 100, 200, 300, 400, 3, 2, 1, 0, 0, 0, 12, 40};

// Works on a copy, so the shared amounts stay without players. Gains needs that form, as it counts
// cards apart from the amounts.
Reward WithPlayer(Reward reward) {
    reward.players = {7052};
    return reward;
}
}  // namespace

TEST_CASE("Mailbox: a mail is stored in the table's forms, and pays all that it shows, once") {
    StartOnTheHub();
    MailLogic::Post("Cup", "Well done", WithPlayer(amounts));
    const MailBox mail = MailLogic::List().at(0);
    // The four experiences and the three tickets are each packed into one text, separated by
    // commas.
    CHECK(std::tie(mail.EXP, mail.TICKET, mail.LISTPLAYER) == std::tuple("100,200,300,400", "3,2,1", "7052"));
    CHECK(mail.DATE == DateTime::Now().ToText("yyyy-MM-dd HH:mm"));  // 12/01 is read as January by half the world

    const Gains gains;
    CHECK(MailLogic::Claim(mail.ID) == WithPlayer(amounts));
    // Marking a claimed mail as read must not open it for a second claim.
    MailLogic::MarkAsRead(mail.ID);
    CHECK_FALSE(MailLogic::Claim(mail.ID));
    CHECK_FALSE(MailLogic::Claim(mail.ID + 1));
    CHECK(gains.Amounts() == amounts);
    CHECK(gains.Cards() == 1);
}

TEST_CASE("Mailbox: claiming all pays the unclaimed mails whole, also one with broken lists") {
    StartOnTheHub();
    MailLogic::Post("Taken", "", {.coins = 9999});
    // Claimed before the gains are measured, so its 9999 coins would stand out if claiming all
    // paid it again.
    MailLogic::Claim(MailLogic::List().at(0).ID);
    MailLogic::Post("Cup", "", WithPlayer(amounts));
    MailBox broken;
    // The 5 still counts although the x can't be read, so the goalkeepers get 100 + 5 = 105. The
    // player id below brings no card, and neither fault may stop the other mail.
    broken.EXP = "5,x";
    broken.LISTPLAYER = "987654";
    MailBoxRepository::AddDataToTable(broken);
    ScreenManager::Instance->Show("MailBoxScreen");
    Pass(0.5);

    const Gains gains;
    MailBoxScreen::Instance->ClickClaimALl();
    // No time passes between the two clicks, so the second must find everything already paid.
    MailBoxScreen::Instance->ClickClaimALl();
    Pass(0.5);
    Reward expected = amounts;
    expected.gk += 5;
    CHECK(gains.Amounts() == expected);
    CHECK(gains.Cards() == 1);
    CHECK(ScreenManager::Instance->Current()->object().name == "OpenCardBattlePassScreen");
    CHECK_FALSE(Dots::IsLit("MailBoxScreen"));
}

TEST_CASE("Mailbox: an empty one shows what midnight brings") {
    WakeAt({2024, 5, 1, 23, 59});
    StartOnTheHub();
    ScreenManager::Instance->Show("MailBoxScreen");
    Pass(0.5);
    const auto empty = MailBoxScreen::Instance->object().FindChild("noMail");
    REQUIRE(empty->IsActive());
    MailLogic::Post("Cup", "Well done", amounts);
    // The hub runs by now, so this also updates the server time and lets the open screen notice
    // the new day.
    WakeAt({2024, 5, 2});
    Pass(0.5);
    CHECK_FALSE(empty->IsActive());
}

TEST_CASE("Mailbox: mails are read, claimed and deleted") {
    StartOnTheHub();
    MailLogic::Post("Bond Reward ", "This is your Bond reward after playing Campaign!", {.bond = 15});
    MailLogic::Post("League Reward ", "Congratulations, this is the reward you get after completing League (TOP 3)", WithPlayer(amounts));
    const Gains gains;
    CHECK(PlayJourney("rewards/mailbox") == "");
    // Just the second mail's content arrives: the first one's 15 bond is not in the sum, yet both
    // mails are gone at the end.
    CHECK(gains.Amounts() == amounts);
    CHECK(MailLogic::List().empty());
}
