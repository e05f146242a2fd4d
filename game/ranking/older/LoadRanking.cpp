/*
 * Builds the older ladder from the decks of the other users and the user's own, and keeps the
 * results as JSON in the preferences. Decks are first brought into the form of InforTeam; from
 * there they become either the full list or the day's three opponents. The user's side comes from
 * myDeckData throughout, so his rank, Elo and line-up have one source. The monthly payout uses the
 * same source and then builds the list again, with his Elo back at 0.
 */
#include "ranking/older/LoadRanking.h"

#include "base/Log.h"
#include "base/time/TimeSpanText.h"
#include "ranking/older/LadderRewardConfig.h"
#include "rewards/mailbox/MailLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "storage/JsonFromOutside.h"
#include "storage/Storage.h"
#include "strength/TeamStrengthLogic.h"

// Leaves `rank` at 0; myDeckData fills it in for the user.
static InforTeam TeamOfDeck(const FirebaseDeckData& deck) {
    return {.listMain = deck.ListMain,
            .LisSubs = deck.ListSub,
            .ListRever = deck.listResever,
            .name = deck.name,
            .formation = deck.formation,
            .idClub = deck.idclub,
            .national = deck.national,
            .teamSpirit = deck.spirit,
            .collectiveStrength = deck.collectiveStrength,
            .elo = deck.eloRank,
            .flagNation = deck.idFlagNation,
            ._playTime = deck.playTime};
}

std::vector<InforTeam> LoadRanking::ConvertToInforTeams(const std::vector<FirebaseDeckData>& listTeamDataSever) {
    std::vector<InforTeam> teams;
    std::ranges::transform(listTeamDataSever, std::back_inserter(teams), TeamOfDeck);
    return teams;
}

// Prefers the ranking deck if it has starters. Otherwise the team is put together from deck 1 on
// the device and the profile, and then both Elo and rank stay 0, which also means no monthly
// reward.
InforTeam LoadRanking::myDeckData() {
    if (!MydataDeckforRanking.ListMain.empty()) {
        InforTeam own = TeamOfDeck(MydataDeckforRanking);
        own.rank = MydataDeckforRanking.numberRank;
        return own;
    }
    // Deck 1 has to exist by now, because value() throws without it.
    const DeckData deck = DeckPrefers::GetDeckData(1).value();
    const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
    return {.listMain = deck.ListMain,
            .LisSubs = deck.ListSub,
            .ListRever = deck.ListReserves,
            .name = ProfilePreferences::GetPlayerName(),
            .formation = deck.formationIndex,
            .idClub = ProfilePreferences::LoadTeamIDPrefers(),
            .national = ProfilePreferences::GetTeamName(),
            .teamSpirit = totals.spirit,
            .collectiveStrength = totals.strength,
            .flagNation = ProfilePreferences::GetNationFlag(),
            ._playTime = ToText(TimeSpan{})};
}

void LoadRanking::GetRankingNewDayAfterGet() {
    std::vector<InforTeam> listTeam = ConvertToInforTeams(allDeckDataPlayers);
    // The user must be the last entry: PopupRanking::LoadData takes him from the back of the
    // stored list. Sorting by Elo is left to that method too.
    listTeam.push_back(myDeckData());
    std::vector<Ranking> listRanking;
    for (const InforTeam& team : listTeam)
        listRanking.push_back({.listMain = team.listMain,
                               .LisSubs = team.LisSubs,
                               .formation = team.formation,
                               .idClub = team.idClub,
                               .nameClub = team.national,
                               .namePlayer = team.name,
                               .elo = team.elo,
                               .collectiveStrength = team.collectiveStrength,
                               .idFlag = team.flagNation,
                               ._playTime = team._playTime});
    SaveRankings(listRanking);
}

void LoadRanking::Find3TeamMatch() {
    std::vector<InforTeam> listTeam = ConvertToInforTeams(allDeckDataPlayers);
    // Puts the user into `listTeam` as well, so `own` is his index there and the offsets below,
    // none of them 0, can't pick him as his own opponent.
    const int own = PlaceOnLadder(listTeam, myDeckData());
    // Two above him and one below; at either end of the ladder the other side makes up for what is missing.
    std::vector<DeckDataRanking> opponents;
    // The order of the offsets is the order of preference. In a list of ten with the user at 5, it
    // takes 4, 3 and 6. At 0 the places above don't exist, so it takes 1, 2 and 3; at 9 it takes
    // 8, 7 and finally 6.
    for (const int at : {own - 1, own - 2, own + 1, own + 2, own + 3, own - 3}) {
        if (at < 0 || at >= std::ssize(listTeam) || opponents.size() == 3) continue;
        const InforTeam& team = listTeam[at];
        opponents.push_back({.ListMain = team.listMain,
                             .ListSub = team.LisSubs,
                             .spirit = team.teamSpirit,
                             .collectiveStrength = team.collectiveStrength,
                             .formation = team.formation,
                             .nameUser = "",
                             .national = team.national,
                             .idclub = team.idClub});
    }
    Save3TeamRankings(opponents);
}

// `Club` has to be the type that was saved under the key. A failed read leaves a warning in the
// log and the caller goes on with no clubs.
template <class Club>
static std::vector<Club> StoredClubs(const std::string& key) {
    const auto clubs = Json::TryRead<std::vector<Club>>(Preferences::GetText(key));
    if (!clubs) Log::Warning("No ranking data under " + key);
    return clubs.value_or(std::vector<Club>());
}

void LoadRanking::SaveRankings(const std::vector<Ranking>& rankings) { Preferences::SetText("Rankings", Json::Write(rankings)); }
std::vector<Ranking> LoadRanking::LoadRankings() { return StoredClubs<Ranking>("Rankings"); }

void LoadRanking::Save3TeamRankings(const std::vector<DeckDataRanking>& rankings) {
    Preferences::SetText("3TeamRankings", Json::Write(rankings));
}
std::vector<DeckDataRanking> LoadRanking::Load3TeamRankings() { return StoredClubs<DeckDataRanking>("3TeamRankings"); }

void LoadRanking::CheckIfFirstDayOfMonth() {
    const int rank = myDeckData().rank;
    // Any day of the month counts, not just the first. Rank 0 means that there is nothing to pay.
    if (DateTime::UtcNow().Month() != payMonth || rank == 0) return;
    // The mail and the cleared preferences belong together, so they are committed as one.
    Transaction transaction;
    ReveivePackFirstMonth(rank);
    CompetitionPreferences::SetEloRanking(0);
    CompetitionPreferences::SetFistRankingElo(0);
    CompetitionPreferences::SetNumberRanking(0);
    transaction.Commit();
    // The copy in memory has to follow the preferences. The rank of 0 makes another call in the
    // same month return at once, and the Elo of 0 has to be set before the list is built from it.
    MydataDeckforRanking.eloRank = MydataDeckforRanking.numberRank = 0;
    GetRankingNewDayAfterGet();
}

void LoadRanking::ReveivePackFirstMonth(int rankMy) {
    // Set before the check of the rank, so it takes effect even for a rank that earns no mail.
    CompetitionPreferences::SetOpenRankingPack(1);
    // LadderRewardConfig::Of counts places from 1 and would give the top reward for 0.
    if (rankMy < 1) return;
    const std::string place = std::to_string(rankMy) + (rankMy == 1 ? "st" : rankMy <= 3 ? "rd" : "th");
    MailLogic::Post("Ranked Reward ",
                    "Congratulations on achieving the " + place +
                        " rank across the entire server last month! This reward is a recognition of your efforts. Keep climbing the "
                        "ranks to earn more exciting rewards.",
                    LadderRewardConfig::Of(rankMy), "2024-07-30");
}
