/*
 * Plays the chemistry part of the game plan and looks at its results in the preferences and in the
 * popup's own objects, then checks the order in which GetListData puts the chosen chemistries. The
 * choices, levels and starters all lie in global state, so each case has to set what it counts on
 * before it asks for the list or the popup.
 */
#include <doctest/doctest.h>

#include "data/competitions/CompetitionRows.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/ChemistryEffectCtrl.h"
#include "tests/fixtures/Journey.h"
#include "tests/fixtures/Squad.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/Layout.h"

TEST_CASE("chemistries are chosen and raised until the bond is used up") {
    StartWith(0);
    FinancePreferConfig::SetBondChemistry(120);
    PlayerPreferConfigNew::SetNationalChemistryUse({0, PlayerInfoLogic::GetNational("Spain"), 0, 0});
    CHECK(PlayJourney("gameplan/chemistry") == "");
    CHECK(PlayerPreferConfigNew::GetNationalChemistry().at(1) == 1);
    CHECK(PlayerPreferConfigNew::GetClubChemistryUse() == Ints(5));

    // The game plan shows what is left, and marks the row that was tapped.
    const auto popup = Layout::Instantiate("strength/ChemistryEffect", &Object::Root())->Find<ChemistryEffectCtrl>();
    popup->FillData(false);
    std::vector<Ref<ItemChemistryGamePlan>> rows;
    popup->object().FindAll(rows);
    // There is one row for each slot: five for clubs, four for nations and three for leagues.
    REQUIRE(rows.size() == 12);
    CHECK(rows[0]->object().FindChild("txtNameChem")->Find<Text>()->GetText().starts_with(Texts::Find("Spain") + " ("));
    rows[0]->CLickItem();
    rows[1]->CLickItem();
    const auto isMarked = [&](std::size_t row) { return rows[row]->object().FindChild("objFxClick")->IsActive(); };
    // At most one row is marked, so tapping the second takes the mark off the first.
    CHECK_FALSE(isMarked(0));
    CHECK(isMarked(1));
}

TEST_CASE("the strongest chemistry comes first and among equals the nation") {
    Squad squad;
    Teams club;
    club.ID = 1;
    club.LEAGUEID = 9;
    Database::Insert(club);
    // The list of starters is global, and players left in it by another case would be counted too.
    LocalCachingHome::ListMainFootballer.clear();
    for (int i = 0; i < 3; i++) LocalCachingHome::ListMainFootballer.push_back(Squad::Player(squad.Add({}), 70));
    const int france = PlayerInfoLogic::GetNational("France");
    PlayerPreferConfigNew::SetClubChemistryUse({0, 2, 1, 0, 0});
    PlayerPreferConfigNew::SetNationalChemistryUse({0, 0, 0, france});
    PlayerPreferConfigNew::SetLeagueChemistryUse({0, 9, 0});
    // The levels are saved as one array, so it is read whole, changed in one place and written
    // back to keep the others.
    Ints levels = PlayerPreferConfigNew::GetNationalChemistry();
    levels.at(france) = 1;
    PlayerPreferConfigNew::SetNationalChemistry(levels);
    std::string shown;
    for (const Chemistry& slot : ChemistryEffectCtrl::GetListData(false))
        shown += std::to_string(slot.type) + ":" + std::to_string(slot.valueBuff) + "/" + std::to_string(slot.valuePlayer) + " ";
    // Each entry reads type:buff/players. The nation at level 1 and the league both give 16, and
    // the nation goes first; club 1 follows with 12. Club 2 has no starter but stays in the list
    // with 0:0/0, while slots that hold 0 are left out.
    CHECK(shown == "1:16/3 2:16/3 0:12/3 0:0/0 ");
}
