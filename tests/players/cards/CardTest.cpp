/*
 * Tests the player cards: which frame, rating, stars and marks they show, and whether the source
 * is the squad, the catalogue, a rating or the match. Cards are built from their real layouts and
 * filled through their setters. FinishLoading then runs the background work, and the checks read
 * pictures, texts and visibility by child name. A check placed before FinishLoading is about what
 * the card shows at once. The last tests cover the sorting of squads and the upgrade popup.
 */
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "data/lineup/ERole.h"
#include "data/tables/TrainingLogic.h"
#include "match/popups/LineupInMatch.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/cards/PlayerCardSquadlistType2Script.h"
#include "players/notices/PopupUpgradeComplete.h"
#include "players/squad/SquadSort.h"
#include "scene/Frame.h"
#include "scene/Jobs.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "tests/fixtures/Squad.h"
#include "ui/Layout.h"

static void FinishLoading() {
    // One round is not enough, as a finished job can ask for pictures and a frame can start
    // further jobs.
    for (int i = 0; i < 10; i++) {
        Jobs::Finish();
        Pictures::Finish();
        Frame::Step(0.05);
    }
}
template <class T>
static Ref<T> Part(const Component& card, const char* name) {
    // The name must exist in the layout, since the child that is found is used without a check.
    return card.object().FindChild(name)->Find<T>();
}
template <class Card>
static Card& Make(const char* layout) {
    // The card hangs under the root object, which keeps it alive after this returns, so the
    // reference stays usable and several cards can exist side by side.
    return *Layout::Instantiate(layout, &Object::Root())->FindBelow<Card>();
}
static std::string PictureOf(const Component& card, const char* name) { return Part<Image>(card, name)->GetPicture().Name(); }
static std::string TextOf(const Component& card, const char* name) { return Part<Text>(card, name)->GetText(); }
static bool IsShown(const Component& card, const char* name) { return card.object().FindChild(name)->IsActive(); }
static Footballer Owned(int id) { return FootballerRepository::GetFootballerInDbByID(id).value(); }

TEST_CASE("A card's frame and effects follow the star rank") {
    Squad squad;
    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    auto& small = Make<PlayerCardPitchHome>("players/cards/PitchCard");
    struct Case {
        int rank, frame;
        bool isOverlaid, isPrism;
    };
    // The frame is 7 minus the rank, so rank 4 gives frame 3. Rank 0 is the exception and shares
    // frame 6 with rank 1. The same two cards serve all cases, so an effect must also go away
    // again: the overlay of rank 6 is gone at rank 7.
    for (const Case& c : {Case{0, 6, false, false},
                          {1, 6, false, false},
                          {3, 4, false, false},
                          {4, 3, true, false},
                          {6, 1, true, false},
                          {7, 0, false, true}}) {
        CAPTURE(c.rank);
        const Footballer player = Owned(squad.Add({.type = c.rank}));
        card.SetCardInfo(player, 0, false);
        small.SetDataPlayer(player);
        FinishLoading();
        const std::string frame = std::to_string(c.frame);
        CHECK(PictureOf(card, "imgBg") == "frames/card-back-" + frame);
        CHECK(PictureOf(small, "imgFg") == "frames/pitch-front-" + frame);
        for (const Component* shown : {static_cast<Component*>(&card), static_cast<Component*>(&small)}) {
            CHECK(IsShown(*shown, "fxCardMuti") == c.isOverlaid);
            CHECK(IsShown(*shown, "fxCardColor") == c.isPrism);
        }
    }
    // Opened cards go by their rating, from grey to yellow as when they were revealed.
    const std::pair<int, const char*> opened[] = {{69, "6"}, {70, "5"}, {72, "5"}, {73, "4"}, {80, "3"}, {83, "2"}};
    // 69 and 70 lie on either side of one border, 72 and 73 on either side of the next.
    for (const auto& [ovr, frame] : opened) {
        PlayersUse row;
        row.OVR = ovr;
        card.SetCardInfoByOvr(row);
        CHECK(PictureOf(card, "imgFg") == std::string("frames/card-front-") + frame);
    }
}

TEST_CASE("A card's frame alone can follow the squad, the catalogue or the rating") {
    Squad squad;
    const Footballer player = Owned(squad.Add({.type = 6}));
    TeamRole role;
    role.ID = 70, role.TYPE = 3;
    Database::Insert(role);
    PlayersUse row;
    // The same player now has two ranks, 6 in the squad and 3 through his role in the catalogue,
    // and his rating of 81 points to a third frame. The number shown therefore tells which source
    // a setter used.
    row.ID = player.ID, row.TEAMROLEID = role.ID, row.OVR = 81;
    Database::Execute("UPDATE Players SET TEAMROLEID = ? WHERE ID = ?", role.ID, player.ID);

    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    // "frames/card-front-" has 18 characters, so what is left is the frame's number.
    const auto shown = [&] { return PictureOf(card, "imgFg").substr(18) + (IsShown(card, "imgInLineUp") ? " in the line-up" : ""); };
    card.SetCardRareUI(player, true);
    CHECK(shown() == "1 in the line-up");
    // The role's type 3 gives 7 - 3 = 4. This setter and the next say nothing about the line-up,
    // so the mark from the first call stays.
    card.SetCardRareUI(row);
    CHECK(shown() == "4 in the line-up");
    card.SetCardRareUIByOvr(row);
    CHECK(shown() == "3 in the line-up");
    // Frame 4 comes from the catalogue although the player passed in is owned at rank 6. The false
    // removes the line-up mark.
    card.SetCardRareUINotOwn(player, false);
    CHECK(shown() == "4");
    card.SetStars(row);
    const Object& first = *card.object().FindChild("imgStars");
    // The stars are neighbours under one parent, so counting on from the first one's index reaches
    // the others. Three of them look alike and the fourth differs, as the role has type 3.
    const auto star = [&](int i) { return first.Parent()->Child(first.Index() + i)->Find<Image>()->GetPicture().Name(); };
    CHECK((star(0) == star(2) && star(2) != star(3)));

    PlayerMatch opponent;
    // He has the ID of an owned player of rank 6, so frame 4, from his 3 stars, shows that the
    // squad was not asked.
    opponent.id = player.ID, opponent.stars = 3, opponent.attribute = 88, opponent.position = "LB";
    auto& small = Make<PlayerCardPitchHome>("players/cards/PitchCard");
    small.SetDataPlayerOtherTeam(opponent);  // as the match knows him, whatever the tables say
    CHECK(PictureOf(small, "imgFg").back() == '4');
    CHECK(TextOf(small, "tmpOvr") + TextOf(small, "tmpPosition") == "88LB");
}

TEST_CASE("A card's crest, flag and condition can be set alone") {
    Squad squad;
    const int id = squad.Add({.nation = "Brazil"});
    Database::Execute("UPDATE PlayersUse SET TEAMID = -1 WHERE ID = ?", id);  // of the starting squad, which wears the user's crest
    ProfilePreferences::SaveTeamID(12);
    auto& whole = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    // This card is filled the long way and serves as the model for the one below.
    whole.SetCardInfoSquadlist(Owned(id), 0, false);
    FinishLoading();
    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    // No loading is awaited after this call, so the three pictures have to be set by the time it
    // returns.
    card.SetConditionAndNational(InformationRepository::GetInformationByID(id).value());
    for (const char* part : {"imgTeam", "imgNationnal", "imgCondition"})
        CHECK((PictureOf(card, part) == PictureOf(whole, part) && PictureOf(card, part) != ""));
}

TEST_CASE("A card shows its last player however late the rows of an earlier one are") {
    Squad squad;
    Footballer first = Owned(squad.Add({.ovr = 70, .type = 2})), second = Owned(squad.Add({.ovr = 80, .type = 5}));
    // With different images, a late picture of the first player could not pass for the second's.
    first.IMAGEID = "1", second.IMAGEID = "2";
    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    card.SetCardInfoSquadlist(first, 0, false);
    CHECK(TextOf(card, "tmpOvr") == "70");
    CHECK(IsShown(card, "objLoading"));
    // The first player's rows are still on their way here. When they arrive they must not
    // overwrite the second player.
    card.SetCardInfoSquadlist(second, 1, true);
    CHECK(card.IsInLineUp());  // at once: nobody can sell him meanwhile
    CHECK(IsShown(card, "imgInLineUp"));
    FinishLoading();
    CHECK(TextOf(card, "tmpOvr") == "80");
    // Rank 5 gives frame 7 - 5 = 2, where the first player's rank 2 would have given 5.
    CHECK(PictureOf(card, "imgBg") == "frames/card-back-2");
    card.SetCardInfoSquadlist(second, 1, true);
    CHECK(PictureOf(card, "imgAvatar") != "");  // the same player again: nothing blinks
    CHECK_FALSE(IsShown(card, "objLoading"));

    // Hidden while it loads, and filled while it is hidden.
    card.SetCardInfoSquadlist(first, 0, false);
    // A hidden card does not complete its loading, however many rounds run. It has to take it up
    // again when it is shown, or it would stay on the loading sign.
    card.object().SetActive(false);
    FinishLoading();
    CHECK(card.IsLoading());
    card.object().SetActive(true);
    FinishLoading();
    CHECK(TextOf(card, "tmpOvr") == "70");
    card.object().SetActive(false);
    card.SetCardInfoSquadlist(second, 1, false);
    card.object().SetActive(true);
    FinishLoading();
    CHECK(TextOf(card, "tmpOvr") == "80");
}

TEST_CASE("The training mark shows when stars, experience and coins are enough") {
    Squad squad;
    const int id = squad.Add({.position = "CB"});
    Footballer player = Owned(id);
    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    // The cost is looked up by the current level, and this is exactly the experience needed at
    // level 79. The coins needed are ten times as much.
    const int need = TrainingLogic::TrainingXpRequired[79];
    ProfilePreferences::AddTrainingXp(1, need);
    struct Case {
        int stars, level, coins;
        bool isShown;
    };
    // The first two cases differ by a single coin. At level 80 the coins are plentiful but the
    // experience was stocked for level 79. With one star the limit is level 15, so 14 can still be
    // trained and 15 cannot.
    for (const Case& c : {Case{7, 79, need * 10, true},
                          {7, 79, need * 10 - 1, false},
                          {7, 80, 100'000'000, false},
                          {1, 14, 100'000'000, true},
                          {1, 15, 100'000'000, false}}) {
        // The stars are read from the table, whereas the level comes with the player passed in, so
        // one is stored and the other set on the copy.
        FootballerTeamRoleRepository::UpdateFootballerTeamRole({id, 0, c.stars, 0, "0000000000"});
        FinancePreferConfig::StoreCoins(c.coins);
        player.LEVEL = c.level;
        card.SetCardInfo(player, 0, false);
        CHECK(IsShown(card, "dotTraining") == c.isShown);
    }
}

TEST_CASE("A card's level is one text, which Arabic turns as a whole") {
    Squad squad;
    // The language is chosen before the card is filled, since the text is composed at that moment.
    Texts::Select(0);
    Footballer player = Owned(squad.Add({}));
    player.LEVEL = 15;
    auto& card = Make<PlayerCardSquadlistScript>("players/cards/ListCard");
    card.SetCardInfo(player, 0, false);
    const Object& pill = *Part<Text>(card, "tmpLevel")->object().Parent();
    // With the label and the number as two children, right-to-left order would not apply to them
    // together. The single child rules that out.
    CHECK((pill.ChildCount() == 1 && TextOf(card, "tmpLevel") == "م. 15"));
}

TEST_CASE("The row card tells the highest level of a rank") {
    Squad squad;
    auto& card = Make<PlayerCardSquadlistType2Script>("players/cards/RowCard");
    // Ranks 1 to 6 allow 15 levels each, so rank 6 ends at 90. Rank 7 ends at 100 and not at 105,
    // and rank 0 has 100 as well.
    const std::pair<int, const char*> cases[] = {{0, "Lv 0/100"}, {1, "Lv 0/15"}, {6, "Lv 0/90"}, {7, "Lv 0/100"}};
    for (const auto& [rank, level] : cases) {
        card.SetCardInfoSquadlist(Owned(squad.Add({.type = rank})), 0, false);
        CHECK(TextOf(card, "tmpLevel") == level);
    }
    Footballer newcomer = Owned(squad.Add({}));
    newcomer.IMAGEID = "77";
    card.SetCardInfoSquadlist(newcomer, 0, false);
    CHECK(IsShown(card, "objLoading"));
    FinishLoading();
    CHECK_FALSE(IsShown(card, "objLoading"));
}

TEST_CASE("A line-up's row shows the user's card by the squad and a rival's by the match") {
    Squad squad;
    PlayerMatch player;
    // The squad says rating 77 and rank 5, the match says 61 and 2 stars. One and the same player
    // is shown both ways, so the flag alone decides: frame 7 - 5 = 2 for the user, 7 - 2 = 5 for
    // the rival.
    player.id = squad.Add({.position = "CB", .ovr = 77, .type = 5});
    player.role = Roles::DMF, player.stamina = 80, player.stars = 2, player.attribute = 61, player.position = "LB";
    for (const auto& [isOpponent, expected] : {std::pair{false, "77 frames/pitch-front-2"}, {true, "61 frames/pitch-front-5"}}) {
        auto& row = *FindOn<PlayerItem>(*Layout::Instantiate("match/popups/PlayerItem", &Object::Root()));
        row.SetDataPlayer(player, isOpponent);
        FinishLoading();
        CHECK(TextOf(row, "tmpOvr") + " " + PictureOf(row, "imgFg") == expected);
    }
}

TEST_CASE("A player on a pitch shows his rating for the slot and a rival his own") {
    Squad squad;
    // There are three ratings to tell apart: 77 in his own position, 61 elsewhere and 55 in the
    // match data.
    const int id = squad.Add({.position = "CB", .ovr = 77, .type = 5, .elsewhere = 61});
    const auto player = Squad::Player(id, 55);
    player->type = 2;
    auto& card = Make<PlayerCardPitchHome>("players/cards/PitchCard");
    PlayerFormationParse slot;
    slot._localposX = 100;
    slot._localposY = -40;
    const auto shown = [&] {
        // Loading is finished on each call, so the checks below may follow a setter directly.
        FinishLoading();
        return TextOf(card, "tmpPosition") + " " + TextOf(card, "tmpOvr") + " " + PictureOf(card, "imgFg").substr(19);
    };
    slot._role = Roles::CB;
    card.SetDataPlayer(*player, slot);
    CHECK(shown() == "CB 77 2");
    CHECK(card.rect().LocalPosition() == Vec2{100, -40});
    slot._role = Roles::DMF;
    // The preparation screen's pitch is smaller: positions are taken times 0.75, so (100, -40)
    // becomes (75, -30), and the card is drawn at 0.8 of its size.
    card.SetDataPlayerPrepare(*player, slot);
    CHECK(shown() == "DMF 61 2");
    CHECK(card.rect().LocalPosition() == Vec2{75, -30});
    CHECK(card.rect().Scale() == Vec2{0.8f, 0.8f});
    // The opponent's card has the same id as one of the user's.
    card.SetDataPlayer(*player, slot, true);
    CHECK(shown() == "DMF 55 5");
    // This setter has no such flag and treats the player as a rival by itself.
    card.SetDataPlayerPrepareForRanking(*player, slot);
    CHECK(shown() == "DMF 55 5");
}

TEST_CASE("Squads are sorted by rating and position and line-up") {
    const auto player = [](int id, const char* position, int ovr, const char* name = "A") {
        Footballer row;
        row.ID = id;
        row.POSITION = position;
        row.OVR = ovr;
        row.DISPLAYNAME = name;
        return row;
    };
    const std::vector squad{player(1, "CF", 80), player(2, "GK", 90, "B"), player(3, "CF", 85), player(4, "GK", 90), player(5, "LB", 70)};
    const auto order = [&](int by) {
        std::string ids;
        for (const Footballer& card : SquadSort::Sorted(squad, by, {5, 1})) ids += std::to_string(card.ID);
        return ids;
    };
    // Highest rating first. Players 2 and 4 tie at 90 and keep their order, although the name of 4
    // comes first in the alphabet.
    CHECK(order(SquadSort::ByRating) == "24315");
    // Forwards come first and keepers last. Within a position the rating decides, so 3 precedes 1,
    // and at equal rating the name does, so 4 "A" precedes 2 "B".
    CHECK(order(SquadSort::ByPosition) == "31542");
    // The line-up was given as {5, 1}, yet 1 comes first, so its order there does not matter. The
    // rest follow by rating.
    CHECK(order(SquadSort::LineUpFirst) == "15243");
    // An unknown order leaves the squad as it was.
    CHECK(order(9) == "12345");
}

TEST_CASE("The upgrade popup shows only the rows that were trained") {
    Squad squad;
    Footballer player = Owned(squad.Add({.ovr = 71}));
    player.LEVEL = 14;
    std::vector<Ref<TrainingAbility>> trained;
    for (int i = 0; i < 3; i++) {
        // These rows hang under the root and not in the popup, so the search below finds just the
        // popup's own rows.
        trained.push_back(Make<TrainingAbility>("players/notices/TrainedAbility"));
        trained.back()->tmpAfter->SetText(60 + i);
    }
    auto& popup = Make<PopupUpgradeComplete>("players/notices/UpgradeComplete");
    popup.SetInfor(player, trained);
    CHECK(TextOf(popup, "txtLevelCurrent") == "Lv 14");
    // The popup is given the level before the upgrade and adds the one itself.
    CHECK(TextOf(popup, "txtLevelUpgrade") == "Lv 15");
    std::vector<Ref<TrainingAbility>> rows;
    popup.object().FindAll(rows);
    // The third row carries the third value, 60 + 2, so values are copied in order. The search
    // also returns hidden rows, which is why the active ones are counted.
    CHECK(rows.at(2)->tmpAfter->GetText() == "62");
    CHECK(std::ranges::count_if(rows, [](const auto& row) { return row->object().IsActive(); }) == 3);
}
