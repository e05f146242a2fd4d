// How a match of the saved line-up would go: both elevens in normal form, and left as they are until the final whistle. One forecast serves
// any number of opponents.
#pragma once
#include "campaign/CampaignConfig.h"
#include "matchday/MatchKind.h"
#include "state/session/DeckRecords.h"

class Forecast {
public:
    Forecast();

    WinEstimate Against(MatchKind kind, int clubId) { return CampaignConfig::GetListWinRate(LeadOver(kind, clubId)); }
    // The user's mean lead in strength over the whole match, by the rules that it would be played by.
    int LeadOver(MatchKind kind, int clubId);

private:
    using Course = std::array<int, 4>;  // a side's strength as each half begins and ends
    Course CourseOf(bool isUser) const;

    DeckDataMatch deck;
    int chemistry;
    std::map<std::string, Course> mine;  // by the ground's weather
};
