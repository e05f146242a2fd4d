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
    // Where the rewards are written down. FirstWin is Club with the rank bonus, tactic books and bond.
    enum class Rewards { DailyRow, Club, FirstWin, CupRound, LeagueFee, EventNode, None };

    int energy;
    Strength strength;
    bool namesLeague;  // above the two clubs
    Rewards rewards;

    static const MatchKindConfig& Of(MatchKind kind);  // a number outside the table counts as a replay
};

struct MatchSource {
    // Makes this the next match, which nothing else does. The daily match brings its own club. The daily league also sets the home cache's
    // IdLeagueMatch; the ranking mode saves its opponent's deck, who has no club.
    static void Choose(MatchKind kind, int clubId = 0);
    // The same, and shows the screen before the match. False while nobody knows for which day it would count.
    static bool Open(MatchKind kind, int clubId = 0);

    static MatchKind Next();    // as chosen
    static int NextClub();      // his row tells his league and his place in it
    static MatchKind Played();  // as it was at the kick-off
};
