/*
 * Gathers the crest id, name, league and formation of both clubs from the profile, the match
 * caches and the club tables. In a ranking match the opponent comes from a saved deck, otherwise
 * from the club row that the match cache points to.
 */
#include "match/rules/MatchSides.h"

#include "base/Texts.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "gameplan/FormationLogic.h"
#include "matchday/MatchKind.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"

static std::string LeagueName(int id) {
    const auto league = LeagueRepository::GetLeagueInDbById(id);
    return league ? Texts::Find(league->NAME) : "";
}

bool MatchSides::IsRanking() { return MatchSource::Played() == MatchKind::Ranking; }

MatchSide MatchSides::User() {
    const int id = ProfilePreferences::LoadTeamIDPrefers();
    const auto club = TeamRepository::GetTeamInDbByIndex(id);
    return {id, ProfilePreferences::GetTeamName(), club ? LeagueName(club->LEAGUEID) : "", LocalCachingMatch::formationPicked};
}

MatchSide MatchSides::Opponent() {
    if (IsRanking()) {
        // Without a saved deck a default one stands in, so the side is blank instead of an
        // exception. OpponentLineUp reads the same deck with value(), which throws then.
        const DeckDataRanking deck = DeckPrefers::GetDeckDataRanking().value_or(DeckDataRanking());
        return {deck.idclub, deck.national, "", deck.formation};
    }
    const int id = LocalCachingMatch::otherTeamId;
    const Teams club = TeamRepository::ClubOrBlank(id);
    return {ClubLabel::AsRival(id), ClubLabel::NameOf(id), LeagueName(club.LEAGUEID), FormationLogic::IndexOf(club.FORMATION)};
}
