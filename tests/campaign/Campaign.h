// A campaign at any point of its way, and matches that are won as soon as they begin.
#pragma once
#include "campaign/ladder/CampaignLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Holdings.h"
#include "tests/fixtures/LiveMatch.h"
#include "tests/fixtures/MatchDay.h"
#include "tests/fixtures/SentEvents.h"

// Every club up to this one is beaten; the ranks are S, A and B in turn.
inline void BeatUpTo(int leagueId, int index) {
    for (int id = 1; id <= leagueId; id++) {
        const int chapter = LeagueRepository::GetLeagueInDbById(id)->CHAPTER - 1;
        for (const Teams& club : CampaignLogic::OpponentsOf(id))
            if ((id < leagueId || club.INDEX <= index) && !CampaignResultRepository::GetCampaignResultByOpponentID(club.ID))
                CampaignResultRepository::AddDataToTable(CampaignResultRepository::ResultCount(), chapter, id, club.ID,
                                                         std::string(1, "BSA"[club.INDEX % 3]), 2, 1);
    }
    CompetitionPreferences::SetLeagueCampaign(leagueId);
    CompetitionPreferences::SetIndexInLeague(index);
    CampaignLogic::PassBeatenOpponents();
}

// From now on every match goes straight to its last pages, with these goals of the user against one.
inline void EndMatchesAt(std::vector<int> goals) {
    Frame::Add(Frame::Stage::Layout, [goals, played = std::size_t(0), last = Ref<MatchScreen>()]() mutable {
        const Ref<MatchScreen> match = MatchScreen::Instance;
        if (!match || !match->IsShowing || match.Get() == last.Get()) return;
        last = match;
        match->Ready();
        match->ShowScreen();
        EndMatchAt(goals[std::min(played++, goals.size() - 1)], 1);
        match->FullTime("90:00");
        match->ShowScreen();
    });
}
