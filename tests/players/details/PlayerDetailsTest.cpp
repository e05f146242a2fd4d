/*
 * Checks what the panels of a player's details work out and show: the order of playing styles, the
 * best other position, the colour of a rating and the text that explains a team role's effect. The
 * first two cases call static functions on plain rows and need nothing on screen. The last one
 * builds a real panel from layout text through Show and reads its texts back.
 */
#include <doctest/doctest.h>

#include <fstream>

#include "players/details/PlayerTacticalPanel.h"
#include "players/details/PositionAttributePanel.h"
#include "players/notices/PopupEffectPanel.h"
#include "state/common/Locale.h"
#include "tests/fixtures/OnScreen.h"
#include "ui/Layout.h"

// A layout file of one component, as its host would include it.
template <class T>
static Ref<T> Show(const std::string& layout) {
    // The temporary stream is destroyed at the end of this statement, which flushes and closes the
    // file before Instantiate reads it.
    std::ofstream("Panel.xml") << layout;
    return Layout::Instantiate(std::filesystem::absolute("Panel.xml").string(), &Object::Root())->FindBelow<T>();
}

TEST_CASE("the two best styles of play are found") {
    Tactical tactical;
    tactical.CounterAttack = 81;
    tactical.PossessionGame = 70;
    tactical.LongPass = tactical.ShortPass = tactical.Wide = tactical.Center = tactical.Flexible = 77;
    tactical.FrontLinePressure = tactical.AllOutDefence = tactical.WideDef = tactical.Aggressive = tactical.Conservative = 79;
    CHECK(PlayerTacticalPanel::GetStyles(tactical) == PlayerTacticalPanel::Styles{78, 78, 77, 76, 76, 76});
    using Best = std::array<std::size_t, 2>;
    CHECK(PlayerTacticalPanel::GetBest({78, 78, 77, 76, 76, 76}) == Best{0, 1});
    // 90 at index 4 comes first although it stands late; 80 stands at 1, 3 and 5, and the lowest
    // index gets the second place.
    CHECK(PlayerTacticalPanel::GetBest({70, 80, 75, 80, 90, 80}) == Best{4, 1});
    CHECK(PlayerTacticalPanel::GetBest({5, 1, 0, 1, 1, 1}) == Best{0, 0});
}

TEST_CASE("the best other position is the first of equal ones") {
    PositionAttributeUse row;
    row.CMF = 84;
    row.AMF = row.CF = 86;
    CHECK(PositionAttributePanel::GetValueRole("CMF") == 8);
    CHECK(PositionAttributePanel::GetValueRole("CF") == 13);
    // The player's own position, 8, is left out. The two ratings of 86 tie, and 9 wins over CF's
    // 13 because it comes earlier.
    CHECK(PositionAttributePanel::GetMaxValue(row, 8) == 9);
    CHECK(PositionAttributePanel::GetMaxValue({}, 8) == 0);
    const std::pair<int, AttributeColorBg> tiers[]{
        {90, AttributeColorBg::Blue}, {89, AttributeColorBg::Green}, {79, AttributeColorBg::Yellow}, {69, AttributeColorBg::Red}};
    for (const auto& [rating, color] : tiers) CHECK(PositionMasteryItem::GetColor(rating) == color);
}

TEST_CASE("a team role's effect is explained in the player's language") {
    const auto popup = Show<PopupEffectPanel>(
        R"(<Object component="PopupEffectPanel" PopupEffectPanel.spEffect="icons/effect-cash|icons/effect-condition|icons/effect-spirit">
        <Image width="600" height="200" field="imgEffect"><Text field="tmpTitle"/><Text field="tmpLevel"/><Text field="tmpInfo"/></Image></Object>)");
    // Effects count from 0. AllTexts puts a bar after each text, so the expected strings end in
    // one too.
    struct {
        int language, effect, level;
        const char* shown;
    } cases[]{{1, 0, 2, "Coins|Level 2|Adds a 20% coin bonus per match|"},
              {1, 1, 5, "Condition|Level 5|Improves the condition of 3 random players|"},
              {8, 2, 3, "팀 스피릿|레벨 3|팀 스피릿이 6포인트 오릅니다|"}};
    for (const auto& c : cases) {
        Locale::SetLocale(c.language);
        popup->SetInfo(c.effect, c.level, -830, 225, 0);
        CHECK(AllTexts(popup->object()) == c.shown);
    }
    CHECK(popup->object().Child(0)->rect.WorldPosition() == Vec2{-830, 225});
}
