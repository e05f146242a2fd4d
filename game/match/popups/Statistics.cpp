/*
 * Holds the report's tab switch and two of its tabs, the table of figures and the list of goals.
 * Switching a tab enables its object, and that is what makes its content load: both tabs clear
 * their rows and rebuild them from the current match whenever they are enabled. Nothing is
 * refreshed while a tab stays open.
 */
#include "match/popups/Statistics.h"

#include "match/rules/MatchFigures.h"
#include "matchday/result/FigureRow.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(MidPanelInMatch, Component, FIELDS(midUI) HANDLERS(Click))
COMPONENT(Statistics, Component, FIELDS(pbRow))
COMPONENT(GoalOverview, Component, FIELDS(listHome, listAway, noHomeGoals, noAwayGoals, pbGoal))

constexpr std::pair<const char*, int SideFigures::*> rows[]{{"Possession", &SideFigures::possession},
                                                            {"Shots", &SideFigures::shots},
                                                            {"Shots on target", &SideFigures::shotsOnTarget},
                                                            {"Corner kicks", &SideFigures::cornerKicks},
                                                            {"Passes", &SideFigures::passes},
                                                            {"Successful passes", &SideFigures::successfulPasses},
                                                            {"Interceptions", &SideFigures::interceptions},
                                                            {"Tackles", &SideFigures::tackles},
                                                            {"Saves", &SideFigures::saves}};

void MidPanelInMatch::Click(int index) {
    SoundMaster::SoundClick(UiSound::PickUp);
    // The index is the position in midUI, so the tab buttons must use the same order.
    for (std::size_t i = 0; i < midUI.size(); i++) midUI[i]->SetActive(static_cast<int>(i) == index);
    // Fades the chosen tab in from transparent over half a second. An index outside the list
    // throws here, after the loop has hidden every tab.
    Tween::Fade(midUI.at(index), 1, 0.5).From(0.0f);
}

void Statistics::OnEnable() {
    object().DestroyChildren();
    const auto& [home, away] = MatchFigures::Current();
    // Each row pairs a label with a member pointer, so one loop reads the same figure from both
    // sides. Possession alone is passed with the flag set; a new figure needs only a line in the
    // table.
    for (const auto& [name, figure] : rows)
        pbRow.Make<FigureRow>(&object())->Compare(name, home.*figure, away.*figure, figure == &SideFigures::possession);
}

static std::string ScorerOf(const LocalCachingMatch::Goal& goal) {
    using Cache = LocalCachingMatch;
    // The eleven of the scoring side comes first. The other lists matter for a scorer who has
    // since left the pitch and is no longer in the eleven.
    for (const MatchPlayers* list :
         {goal.home ? &Cache::listMainFootballer : &Cache::listOpFootballer, &Cache::listSubFootballer, &Cache::listReservesFootballer})
        if (const auto player = std::ranges::find(*list, goal.player, &PlayerMatch::id); player != list->end())
            return (*player)->displayName;
    // A scorer found in no list leaves the name blank; the row with its minute still appears.
    return "";
}

void GoalOverview::OnEnable() {
    listHome->DestroyChildren();
    listAway->DestroyChildren();
    const auto& goals = LocalCachingMatch::ListGoals;
    // With no goals at all both tests are true and both notes show. After two home goals and no
    // away goal only the away note does.
    noHomeGoals->SetActive(std::ranges::none_of(goals, &LocalCachingMatch::Goal::home));
    noAwayGoals->SetActive(std::ranges::all_of(goals, &LocalCachingMatch::Goal::home));
    for (const LocalCachingMatch::Goal& goal : goals) {
        // Goals keep the order of the cached list within each side's column.
        const Ref<Object> row = pbGoal.Instantiate((goal.home ? listHome : listAway).Get());
        row->FindChild("minute")->Find<Text>()->SetText(goal.minute);
        row->FindChild("scorer")->Find<Text>()->SetText(ScorerOf(goal));
    }
}
