// The kinds of match, and how a mode starts one:
//
//     MatchSource::Open(MatchKind::Cup, clubId);
//
// From there match day does the rest: energy, the match, the booking in the mode's tables, the rewards. A mode's screen that wants to hear
// of the result listens to MatchLogicManager::OnBooked.
#pragma once

// The numbers are those of the home cache's PlayNewMatch and the match cache's NewMatch.
enum class MatchKind { Daily = -1, Replay, Campaign, Cup, DailyLeague, ChapterEvent, Ranking, TimelineEvent };

struct MatchKindConfig {
    // What the opponent's strength is shown as.
    enum class Strength { ShareOfUser, Campaign, Cup, DailyLeague, Plain, RankingDeck };
    // Whose league is named above the two clubs.
    enum class League { None, Opponents, Current };
    // Where the rewards are written down. FirstWin is Club with the rank bonus, tactic books and bond.
    enum class Rewards { DailyRow, Club, FirstWin, CupRound, LeagueFee, EventNode, None };

    int energy;
    Strength strength;
    League league;
    Rewards rewards;

    static const MatchKindConfig& Of(MatchKind kind);  // a number outside the table counts as a replay
};

struct MatchSource {
    // Makes this the next match. The daily match and the ranking mode bring their own opponent. The daily league also sets the home
    // cache's IdLeagueMatch, the ranking mode saves its opponent's deck.
    static void Choose(MatchKind kind, int clubId = 0);
    // The same, and shows the screen before the match.
    static void Open(MatchKind kind, int clubId = 0);

    static MatchKind Next();    // as chosen
    static MatchKind Played();  // as it was at the kick-off
};

// The match that a screen was opened for. Whenever the hub below is loaded, it makes the campaign's next match the chosen one.
struct ChosenMatch {
    ChosenMatch();  // the one that is chosen now
    void Restore() const;

    MatchKind kind;
    int clubId;
    int chapter, leagueId;  // in which it counts
};
