/*
 * Exercises the older game plan parts one by one: the plain pick, the pitches, card lists and
 * popups, and the saved records for formation, roles and instructions. Show puts a part's layout
 * under the root object; taps and swipes then drive it while Pass lets time run, and LookAt
 * answers with an empty text when the picture is right. The saved deck, the lists in
 * LocalCachingHome and the records in UIDataManager lie outside the parts, so the tests set them
 * up before a part reads them.
 */
#include <doctest/doctest.h>

#include "gameplan/FormationLogic.h"
#include "gameplan/older/GamePlanEventManager.h"
#include "gameplan/older/ITutorialHandleImpl.h"
#include "gameplan/older/LineGenerator.h"
#include "gameplan/older/ListCardPlayer.h"
#include "gameplan/older/PitchHomeTactics.h"
#include "gameplan/older/PlainPick.h"
#include "gameplan/older/PreparePlayerFormation.h"
#include "gameplan/older/ProfilePopup.h"
#include "gameplan/older/SaveObjectImpl.h"
#include "gameplan/older/UIDataManager.h"
#include "gameplan/screen/Pitch.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "tests/fixtures/Inline.h"
#include "tests/fixtures/LookAt.h"
#include "tests/fixtures/OnScreen.h"
#include "tests/fixtures/Pass.h"
#include "tests/fixtures/Squad.h"
#include "tests/fixtures/StartedGame.h"

namespace {

template <class T>
Ref<T> Show(const std::string& layout) {
    // The part is looked up first, and then 0.1 seconds pass so that it can start up before a test
    // uses it.
    const auto shown = FindOn<T>(*Layout::Instantiate("gameplan/older/" + layout, &Object::Root()));
    Pass(0.1);
    return shown;
}

}  // namespace

TEST_CASE("Game plan, older: the plain pick goes by own positions and leaves the onboarding's card out") {
    Squad squad;
    squad.Add({.position = "GK", .ovr = 90}, 5281);
    // With 5281 these make 27 cards: eleven starters, twelve substitutes and four reserves. 5281
    // is the strongest goalkeeper with 90, so finding him on the bench shows that he was held back
    // and not outplayed.
    for (int round = 0; round < 2; round++)
        for (const auto role : RoleNames) squad.Add({.position = std::string(role), .ovr = 70 - round});
    const Slots& slots = FormationLogic::GetDefaultFormation();
    REQUIRE(PlainPick::AutoPickDeck(slots, true));
    for (std::size_t i = 0; i < slots.size(); i++) CHECK(LocalCachingHome::ListMainFootballer.at(i)->_role == slots[i]._role);
    CHECK(LocalCachingHome::ListSubFootballer.at(0)->_id == 5281);
    CHECK(LocalCachingHome::ListSubFootballer.size() == 12);
    CHECK(LocalCachingHome::ListReverseFootballer.size() == 4);

    const DeckPlayers defenders = PlainPick::CalculateListRangePosition(LocalCachingHome::ListMainFootballer, Roles::LB);
    REQUIRE(defenders.size() == 4);
    // temp is the rating for the role asked for. The defenders' own ratings are 70 or 69, so the
    // 40 of the second comes from judging him as a left back.
    CHECK(defenders[0]->temp == 70);
    CHECK(defenders[1]->temp == 40);
    // Two CF cards can't fill eleven CF slots, and the pick reports that as a failure.
    CHECK_FALSE(PlainPick::AutoPickDeck(Slots(11, {._role = Roles::CF}), true));
}

TEST_CASE("Game plan, older: the line-up of the home cache is laid out with reserves read afresh") {
    StartWith(0);
    const auto pitch = Layout::Instantiate("ranking/older/LadderClub", &Object::Root())->FindBelow<Pitch>();
    pitch->FillDeck1Ver2();
    const std::size_t reserves = LocalCachingHome::ListReverseFootballer.size();
    REQUIRE(reserves > 0);
    LocalCachingHome::ListReverseFootballer.clear();
    // The swap changes the cache and not the saved deck, so the third card on the pitch tells
    // which of the two was laid out.
    std::swap(LocalCachingHome::ListMainFootballer.at(2), LocalCachingHome::ListSubFootballer.at(1));

    PlainPick::FillDeck1Ver2DontUpdateEvent(*pitch);
    CHECK(LocalCachingHome::ListReverseFootballer.size() == reserves);
    CHECK(pitch->Cards().at(2)->_playerFormation->_id == DeckPrefers::GetDeckData()->ListSub.at(1)->_id);
}

TEST_CASE("Game plan, older: the tactic pitch shows dots and leaves the line-up alone") {
    DeckPrefers::SaveDeckData({{}, {}, {}, {}, 14});
    // A line-up of one card serves as a marker: its size would change if the pitch filled the
    // cache from the saved formation.
    LocalCachingHome::ListMainFootballer = {Squad::Player(7, 70)};
    const auto pitch = Show<PitchHomeTactics>("TacticPitch");
    std::map<std::string, int> dots;
    for (const auto& dot : pitch->object().FindChild("rootPlayers")->Children()) dots[dot->Find<Image>()->GetPicture().Name()]++;
    CHECK(dots["positions/dot-DF"] == 3);
    CHECK(dots["positions/dot-FW"] == 1);
    CHECK(TextOf(pitch->object(), "lblFormatiopnName") == "5-3-2");
    CHECK(LookAt("older-tactic-pitch", pitch->object()) == "");
    CHECK(LocalCachingHome::ListMainFootballer.size() == 1);
}

TEST_CASE("Game plan, older: two cards of the plain list are swapped in three taps") {
    const auto list = Show<ListCardPlayer>("PlainCardList");
    list->Show({{"Ana", "GK", "", 1}, {"Ben", "CB", "", 4}, {"Cem", "CF", "", 9}});
    const auto cards = list->object().FindChild("parentPlayerCard");
    // The three targets are looked up before the first tap, and the pause before each tap lets the
    // list react. The question is pictured at the button's turn, when the first card has been
    // chosen.
    for (const auto& target : {cards->Child(0), list->object().FindChild("btnSwap"), cards->Child(2)}) {
        Pass(0.4);
        if (target->name == "btnSwap") CHECK(LookAt("older-swap-question") == "");
        TapOn(target);
    }
    CHECK(TextOf(*cards->Child(0), "lblName") + TextOf(*cards->Child(1), "lblName") + TextOf(*cards->Child(2), "lblName") == "CemBenAna");
    CHECK(list->_stateClick == ListCardPlayer::idle);
    CHECK(list->curCard == -1);
    CHECK(LookAt("older-plain-cards") == "");
}

TEST_CASE("Game plan, older: the profile card gets its backdrop late and goes after it") {
    Squad squad;
    const auto popup = Show<ProfilePopup>("PlayerProfileCard");
    const auto bg = popup->object().FindChild("bg"), card = popup->object().FindChild("profile");
    ProfileInformation::Instance->SetInformationPlayer(squad.Add({}));
    popup->ActiveProfile("Ruiz", "8");
    Pass(0.3);
    CHECK_FALSE(bg->IsActive());
    Pass(0.3);
    CHECK(TextOf(*card, "_name") == "Ruiz");
    CHECK(LookAt("older-profile-card") == "");
    Swipe({-800, 0});
    // The swipe takes the backdrop away at once, while the card stays active until it has left
    // within the next half second.
    CHECK_FALSE(bg->IsActive());
    CHECK(card->IsActive());
    Pass(0.5);
    CHECK_FALSE(card->IsActive());
}

TEST_CASE("Game plan, older: the compact card's frame follows the rating") {
    Squad squad;
    const auto card = Show<PreparePlayerFormation>("PrepareCard");
    // The ratings lie on both sides of the limits: 65 still has frame 6, 66 and 75 have 4, and 76
    // has 2.
    for (const auto& [rating, frame] : {std::pair{65, '6'}, {66, '4'}, {75, '4'}, {76, '2'}}) {
        const auto player = Squad::Player(1, rating);
        player->_displayName = "Ruiz", player->imageId = "7";
        card->SetData(*player);
        CHECK(card->object().FindChild("imgOvr")->Find<Image>()->GetPicture().Name().back() == frame);
    }
    CHECK(LookAt("older-compact-card", card->object()) == "");
}

TEST_CASE("Game plan, older: the pad draws a line and leaves near points out") {
    const auto pad = Show<LineGenerator>("LinePad");
    Swipe({-200, 100}, {120, 0}, 20);
    CHECK(pad->FindBelow<Line>()->points.size() == 11);
    CHECK(LookAt("older-line-pad", pad->object()) == "");
    TapOn(pad->object().FindChild("objContinue"));
    CHECK_FALSE(pad->IsActive());
}

TEST_CASE("Game plan, older: the deck's button lights up, and the tutorial's arrow doesn't wait") {
    const auto button = Show<DeckItemAutoPick>("DeckButton");
    TapOn(button->object());
    CHECK(button->Find<Image>()->GetPicture().Name() == "strategies/4");
    CHECK(LookAt("older-deck-button", button->object()) == "");
    button->DeActiveImgDeck();
    CHECK(button->Find<Image>()->GetPicture().Name() == "strategies/4-gray");

    const auto page = MakeLayout(R"(<Object component="ITutorialHandleImpl"><Group/><Group active="false"/></Object>)");
    page->Find<ITutorialHandleImpl>()->ActiveTutorial(page->Child(0), page->Child(1), 5);
    // The 5 doesn't hold the arrow back: 0.1 seconds later the first object is hidden and the
    // second shown.
    Pass(0.1);
    CHECK_FALSE(page->Child(0)->IsActive());
    CHECK(page->Child(1)->IsActive());
    page->Child(0)->SetActive(true);
    page->Find<ITutorialHandleImpl>()->CloseTutorial(page->Child(0), page->Child(1));
    Pass(1);
    // doctest can't take an expression with || apart, hence the second pair of brackets.
    CHECK_FALSE((page->Child(0)->IsActive() || page->Child(1)->IsActive()));
}

TEST_CASE("Game plan, older: the three records are saved and held") {
    const Ref<Object> scene = Object::Create("Scene", &Object::Root());
    const auto hub = scene->Add<GamePlanEventManager>();
    std::vector<int> told;
    const auto tell = [&](const Formation& formation) { told.push_back(formation.FORMATIONINDEX); };
    hub->OnUpdateFormation.Add(tell);
    hub->OnLoadFormation.Add(tell);

    CHECK_FALSE(LoadObjectImpl().LoadFormationPrefers());
    SaveObjectImpl().InitFirstLoad();
    SaveObjectImpl().SaveByIndexFormation("FORMATIONINDEX", 3);
    CHECK(UIDataManager::formation->FORMATIONINDEX == 3);
    UIDataManager::formation->FORMATIONINDEX = 7;  // listeners get what was held, not what is read
    CHECK(LoadObjectImpl().LoadFormationPrefers()->FORMATIONINDEX == 3);
    // The load that found nothing and InitFirstLoad told the listeners nothing. The two entries
    // come from the save, with 3, and from the later load, with the held 7.
    REQUIRE(told.size() == 2);
    CHECK(told[0] == 3);
    CHECK(told[1] == 7);

    SaveObjectImpl().SaveByIndexPlayerRoles("CAPTAIN", 12);
    SaveObjectImpl().SaveByIndexInstructions("ATTACK", 2);
    CHECK(LoadObjectImpl().loadPlayerRolesPrefers()->CAPTAIN == 12);
    CHECK(LoadObjectImpl().LoadInstructionPrefers()->ATTACK == 2);

    // A chosen tactic slot takes their place.
    Database::CreateTable<Tactics>();
    // Slot 4 holds formation 9, and the preference chooses that slot. UIDataManager takes it up
    // within the next frame, after which loading gives 9 instead of the saved 3.
    Database::Insert(Tactics{4, "", "", 9});
    Preferences::SetInt("Football_TacticsIndex", 4);
    scene->Add<UIDataManager>();
    Frame::Step(0.02);
    CHECK(UIDataManager::formation->FORMATIONINDEX == 9);
    CHECK(LoadObjectImpl().LoadFormationPrefers()->FORMATIONINDEX == 9);
    CHECK(UIDataManager::Instance->GetTacticData().FORMATIONINDEX == 9);
}
