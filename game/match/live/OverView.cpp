/*
 * Writes the commentary into the text on its own object. OnUpdate counts playing time and asks for
 * a general line with a random player, while a goal card asks for a goal line with its scorer;
 * both go through Say, which resets the count, so a goal line also gets its full second.
 */
#include "match/live/OverView.h"

#include "base/Random.h"
#include "data/competitions/CommentRepository.h"
#include "data/tables/InLanguage.h"
#include "match/live/MatchTimer.h"
#include "scene/Frame.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(OverView, Component, )

constexpr std::string_view placeholder = "Dallin";

void OverView::OnCreate() {
    general = CommentRepository::GetListCommentByType(4);
    goals = CommentRepository::GetListCommentByType(0);
}

void OverView::OnUpdate() {
    // The time is added last in the condition, so it doesn't grow while the clock is held.
    if (MatchTimer::Instance && MatchTimer::Instance->Clock().IsRunning() && (_time += Frame::Delta()) > 1) RandomComment();
}

void OverView::RandomComment() { Say(general, RandomPlayerInMatch()); }

void OverView::RandomCommentGoal(const PlayerMatch& scorer) { Say(goals, scorer.displayName); }

void OverView::Say(const std::vector<Comment>& lines, const std::string& name) {
    // Reset even when there are no lines, so that an empty list is tried once a second and not in
    // each frame.
    _time = 0;
    if (lines.empty()) return;
    std::string line = InLanguage(Random("commentary").Pick(lines), ProfilePreferences::GetLanguageGame());
    // Goes on behind the inserted name; a name that contains the placeholder would otherwise be
    // replaced without end.
    for (std::size_t at = 0; (at = line.find(placeholder, at)) != line.npos; at += name.size()) line.replace(at, placeholder.size(), name);
    Find<Text>()->SetText(line);
}

// Never a goalkeeper.
std::string OverView::RandomPlayerInMatch() {
    RandomStream& chance = Random("commentary");
    const MatchPlayers& eleven = chance.Chance(0.5) ? LocalCachingMatch::listOpFootballer : LocalCachingMatch::listMainFootballer;
    const auto index = static_cast<std::size_t>(chance.Between(1, 10));
    // A short line-up can lack the drawn index; the line is then said without a name.
    return index < eleven.size() ? eleven[index]->displayName : "";
}
