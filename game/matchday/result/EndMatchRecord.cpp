/*
 * Fills the first page after a match from LocalCachingMatch and the MatchRecord passed in. SetData
 * writes the score, starts the entrance and then loads the header, figures and goals. The entrance
 * hides the page at once but waits before it runs the lists, so the rows added right after it
 * still take part.
 */
#include "matchday/result/EndMatchRecord.h"

#include "data/players/PlayerRepository.h"
#include "match/rules/MatchSides.h"
#include "matchday/result/EndMatchAnimUI.h"
#include "matchday/result/FadingRows.h"
#include "matchday/result/FigureRow.h"
#include "matchday/result/GoalItem.h"
#include "matchday/rules/MatchPoints.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(EndMatchRecord, Component,
          FIELDS(tmpScore, tmpTime, tmpHome, tmpAway, tmpHomeLeague, tmpAwayLeague, imgHome, imgAway, recordPanel, ltLeftGoals,
                 ltRightGoals, noLeftGoals, noRightGoals))

void EndMatchRecord::SetData(const MatchRecord& record, const std::string& time) {
    const auto [home, away] = LocalCachingMatch::scoreMatch;
    tmpScore->SetText(PairText(home, away));
    tmpTime->SetText(time);
    // Each side without a goal gets its own note in place of an empty list.
    noLeftGoals->SetActive(home == 0);
    noRightGoals->SetActive(away == 0);
    Find<EndMatchAnimUI>()->ShowUI();  // whatever fails below, the button to go on comes
    LoadHeader();
    LoadFigures(record);
    LoadGoals();
}

void EndMatchRecord::SkipAnim() { Find<EndMatchAnimUI>()->SkipUI(); }

void EndMatchRecord::LoadHeader() {
    // The user's club goes to the left and the opponent to the right.
    const MatchSide user = MatchSides::User(), opponent = MatchSides::Opponent();
    imgHome->SetPicture(ResourceLoadUtils::LoadTeamImageByID(user.id));
    imgAway->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent.id));
    tmpHome->SetText(user.name);
    tmpAway->SetText(opponent.name);
    tmpHomeLeague->SetText(user.league);
    MatchSides::IsRanking() ? tmpAwayLeague->SetKey("Ranking Mode") : tmpAwayLeague->SetText(opponent.league);
}

void EndMatchRecord::LoadFigures(const MatchRecord& record) {
    const auto& [home, away] = record;
    const auto cards = [](const SideFigures& side) { return std::to_string(side.yellowCards) + "/" + std::to_string(side.redCards); };
    FigureRow::Fill(*recordPanel, record);
    // The row for cards must come after Fill, which clears the list first. Its text has two
    // numbers, so text and bars are set separately.
    const auto row = recordPanel->Add<FigureRow>();
    row->SetSides("Yellow/red cards", cards(home), cards(away));
    // The bars compare all cards: 2 yellow and 1 red against 1 yellow is 3 to 1, filling 0.75 and
    // 0.25.
    row->SetShares(home.yellowCards + home.redCards, away.yellowCards + away.redCards);
}

// Looks the scorer up among the opponent's players of this match and returns null if he isn't
// there. The pointer belongs to listOpFootballer, so use it before that list changes.
static const PlayerMatch* FindOpponent(int id) {
    const MatchPlayers& eleven = LocalCachingMatch::listOpFootballer;
    const auto player = std::ranges::find(eleven, id, &PlayerMatch::id);
    return player == eleven.end() ? nullptr : player->get();
}

void EndMatchRecord::LoadGoals() {
    ltLeftGoals->Clear();
    ltRightGoals->Clear();
    for (const LocalCachingMatch::Goal& goal : LocalCachingMatch::ListGoals) {
        const auto scorer = PlayerRepository::GetPlayerByIdx(goal.player);
        // Counts all goals of the scorer's side, not just those so far, so that each row of one
        // list gets the same form. With 5 goals on the left, all 5 become lines, while 2 on the
        // right keep their cards.
        const auto ofSide = std::ranges::count(LocalCachingMatch::ListGoals, goal.home, &LocalCachingMatch::Goal::home);
        const auto row = GoalItem::AddTo(goal.home ? *ltLeftGoals : *ltRightGoals, ofSide);
        // An opponent's card is drawn from the player as he was in the match, if FindOpponent has
        // him; the user's come from the repository row.
        goal.home ? row->SetInfo(goal.minute, scorer) : row->SetInfoRightTeam(goal.minute, scorer, FindOpponent(goal.player));
    }
}
