/*
 * Describes the next match for the screens before it, and prepares and starts it.
 * MatchPreview::OfNextMatch collects club, strengths, league or cup and rewards, each by the rules
 * that MatchKindConfig holds for the kind. SetPreDataMatch stores the match deck and fills the
 * match cache, which is read again when the match is booked. GotoMatchAfterAds checks once more
 * whether the match may start, then takes the energy and counts it in one transaction.
 */
#include "matchday/rules/MatchPreparation.h"

#include "base/Texts.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "coach/CoachManagerDataManager.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/LineUpIds.h"
#include "data/players/FootballerAdapter.h"
#include "data/tables/FormationConfig.h"
#include "events/timeline/TimelineLogic.h"
#include "gameplan/deck/DeckFigures.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "match/rules/MatchDeck.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "passes/StarPassMissionClaimLogic.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferFireBaseConfig.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingMatch.h"
#include "storage/Storage.h"
#include "strength/Chemistry.h"
#include "strength/TeamStrengthLogic.h"

namespace {
using Home = LocalCachingHome;
using Match = LocalCachingMatch;
using Config = MatchKindConfig;

// A rule without a case of its own falls back on the club's stored strength. RankingDeck does so
// too, and OfNextMatch then replaces the figure if there is a ranking deck.
int StrengthOf(const Teams& club, Config::Strength rule, int userStrength) {
    switch (rule) {
        case Config::Strength::ShareOfUser:
            return DailyMatchLogic::OpponentStrength(userStrength);
        case Config::Strength::Campaign:
            return CampaignLogic::StrengthOf(club);
        case Config::Strength::Cup:
            return ExhibitionLogic::StrengthOf(club.ID);
        case Config::Strength::DailyLeague:
            return CheckNewDayLeague::StrengthOf(club);
        default:
            return club.COLLECTIVESTRENGTH;
    }
}

void AddLeague(MatchPreview& preview, const Teams& club) {
    const auto league = LeagueRepository::GetLeagueInDbById(club.LEAGUEID);
    // Without a league row both fields stay empty, which the preview allows.
    if (!league) return;
    preview.league = Texts::Find(league->NAME);
    preview.place = std::to_string(club.INDEX) + "/" + std::to_string(TeamRepository::GetListTeamsByLeague(club.LEAGUEID).size());
}

void AddCup(MatchPreview& preview) {
    // A mode equal to modes gets no cup name, and the preview keeps its empty league and place.
    if (ExhibitionLogic::CurrentMode() == ExhibitionLogic::modes) return;
    preview.league = Texts::Find(ExhibitionLogic::modeNames.at(ExhibitionLogic::CurrentMode()));
    preview.place = Texts::Find(ExhibitionLogic::roundNames.at(ExhibitionLogic::CurrentRound()));
}

void AddRewards(MatchPreview& preview, const Teams& club, MatchKind kind) {
    const Config::Rewards source = Config::Of(kind).rewards;
    if (source == Config::Rewards::DailyRow) preview.firstWin = RankBonus::OfDailyMatch();
    if (source == Config::Rewards::FirstWin) preview.firstWin = RankBonus::Of(club);
    // FirstWin pays by club as well, so it can fill firstWin and offer training at once. An event
    // node offers training whatever the club's ranges say.
    const bool paysByClub = source == Config::Rewards::Club || source == Config::Rewards::FirstWin;
    preview.offersTraining = source == Config::Rewards::EventNode ||
                             (paysByClub && std::ranges::any_of(MatchReward::TrainingRanges(club), MatchReward::IsOffered));
}

// The opponent is a stored deck, not a club of the tables, so its own values replace what the club
// row gave. Without such a deck the preview stays as it was.
void AddRankingOpponent(MatchPreview& preview) {
    const auto deck = DeckPrefers::GetDeckDataRanking();
    if (!deck) return;
    preview.clubId = preview.crest = deck->idclub;
    preview.name = deck->national;
    // A negative index becomes a huge unsigned number, so the one comparison below catches both
    // ends and leaves the formation empty.
    const auto formation = static_cast<std::size_t>(deck->formation);
    preview.formation = formation < FormationConfig::names.size() ? FormationConfig::names[formation] : "";
    preview.strength = deck->collectiveStrength;
    preview.teamSpirit = deck->spirit;
}

// The match deck of a line-up, whose players are converted by list and state.
template <class Convert>
DeckDataMatch MatchDeckOf(const DeckData& deck, const Convert& convert) {
    DeckDataMatch match;
    match.listMain = convert(deck.ListMain, MatchDeck::Pitch);
    match.listSub = convert(deck.ListSub, MatchDeck::Bench);
    match.listReserves = convert(deck.ListReserves, MatchDeck::Reserve);
    // Made after the pitch list, since the role holders are picked with the converted
    // match.listMain at hand.
    match.listRole = FootballerAdapter::GetListPlayerMatchInMatchAutoPick(deck.ListRole, MatchDeck::RoleHolder, match.listMain);
    for (const auto& holder : match.listRole) MatchDeck::Place(*holder, holder->role);  // the list keeps the rating of its day
    match.formation = deck.formationIndex;
    match.tactic = deck.tacticIndex;
    match.ListTactical = deck.listStrategy;
    // These values come from the coach's data; the deck supplies its own strategy list just above.
    match.ListValueStrategy = CoachManagerDataManager::GetListStrategy();
    match.ListValueStrategyInMatch = Zeros(10);
    return match;
}

void SaveMatchDeck() {
    // Needs a saved deck: value() throws without one, and no match deck is stored.
    const DeckData deck = DeckPrefers::GetDeckData().value();
    // Drawn once from pitch and bench together, then handed to every conversion, so all three
    // lists share one draw.
    const std::vector<int> favoured = FootballerAdapter::RandomCondition(deck.ListMain, deck.ListSub);
    // Has the same shape as FootballerAdapter::InNormalForm, list and state, which lets
    // MatchDeckOf build the drawn and the undrawn deck alike.
    const auto draw = [&](const DeckPlayers& players, int state) {
        return FootballerAdapter::GetListPlayerMatch(players, state, favoured);
    };
    DeckPrefers::SaveDeckMatch(MatchDeckOf(deck, draw));
}
}  // namespace

MatchPreview MatchPreview::OfNextMatch() {
    const MatchKind kind = MatchSource::Next();
    const Config& config = Config::Of(kind);
    MatchPreview preview;
    preview.clubId = MatchSource::NextClub();
    preview.crest = ClubLabel::AsRival(preview.clubId);
    // Must be known before the opponent's strength, because the ShareOfUser rule derives that from
    // it.
    preview.userStrength = TeamStrengthLogic::CalculatorCollectiveStrength();
    // The strength against this club plus the chemistry of the eleven. Here too value() throws if
    // no deck is saved.
    preview.userStrengthThere = TeamStrengthLogic::CalculatorCollectiveStrengthChange(preview.clubId) +
                                Chemistry::GetSum(IdsOf(DeckPrefers::GetDeckData().value().ListMain));
    // For a club without a row, name, formation and strength keep their defaults; the ids and the
    // user's own strengths are still set.
    if (const auto club = TeamRepository::GetTeamInDbByIndex(preview.clubId)) {
        preview.name = ClubLabel::NameOf(club->ID);
        preview.formation = club->FORMATION;
        // A timeline event is asked first, whatever strength rule its kind has.
        preview.strength =
            kind == MatchKind::TimelineEvent ? TimelineLogic::StrengthOf(*club) : StrengthOf(*club, config.strength, preview.userStrength);
        preview.teamSpirit = club->TEAMSPIRIT;
        if (config.namesLeague) AddLeague(preview, *club);
        if (kind == MatchKind::Cup) AddCup(preview);
        AddRewards(preview, *club, kind);
    }
    // Stands outside the club's block, so a ranking opponent is shown even if his club has no row,
    // and comes last, so that his figures prevail.
    if (config.strength == Config::Strength::RankingDeck) AddRankingOpponent(preview);
    return preview;
}

// The captain among the role holders decides the effects. The caller gets the levels, and the home
// cache gets the same levels plus the player of the condition effect.
void MatchPreparation::LoadTeamRoleEffects(Effects& effect) {
    const auto found = DeckFigures::Effects(CaptainOf(DeckPrefers::GetDeckData().value_or(DeckData()).ListRole));
    std::ranges::transform(found, effect.begin(), &DeckFigures::Effect::level);
    // Entry 1 is the condition, by the order money, condition, team spirit.
    Home::FbIdCondition = found[1].playerId;
    Home::EffectTeamRole.assign(effect.begin(), effect.end());
}

DeckDataMatch MatchPreparation::InNormalForm(const DeckData& deck) { return MatchDeckOf(deck, FootballerAdapter::InNormalForm); }

void MatchPreparation::SetPreDataMatch() {
    // Keeps the levels that LoadTeamRoleEffects has stored, and adds entries if it hasn't run, so
    // that all three can be read.
    Home::EffectTeamRole.resize(Effects().size());
    SaveMatchDeck();
    // The match gets its own copy of the team's play style.
    CompetitionPreferences::SetMatchTeamPlayStyle(CompetitionPreferences::GetTeamPlayStyle());
    Match::otherTeamId = MatchSource::NextClub();
    Match::NewMatch = Home::PlayNewMatch;
    // The user is entered as the home side. Booking reads this flag to tell which of the two goals
    // figures is his.
    Match::IsHome = true;
}

// A ranking match asks for no energy, in line with GotoMatchAfterAds, which takes none for it.
// Otherwise having exactly the cost is enough.
bool MatchPreparation::CanBeKickOff() {
    return MatchSource::Next() == MatchKind::Ranking || ProfilePreferences::GetEnergy() >= Config::Of(MatchSource::Next()).energy;
}

MatchPreparation::Refusal MatchPreparation::Check() {
    // The daily match's own reasons go first: if it was played today and energy is short too,
    // PlayedToday is returned.
    if (MatchSource::Next() == MatchKind::Daily) {
        if (DailyMatchLogic::Today().Played) return Refusal::PlayedToday;
        if (!DailyMatchLogic::EnoughCondition()) return Refusal::Condition;
    }
    return CanBeKickOff() ? Refusal::None : Refusal::Energy;
}

MatchPreparation::Refusal MatchPreparation::GotoMatchAfterAds() {
    // Checked here again, right before anything is taken, as energy and line-up may have changed
    // since the screen asked.
    if (const Refusal refusal = Check(); refusal != Refusal::None) return refusal;
    const MatchKind kind = MatchSource::Next();
    Transaction transaction;
    // Part of the transaction: if one of the counts below throws, the energy isn't taken either.
    if (kind != MatchKind::Ranking) ProfilePreferences::AddEnergy(-Config::Of(kind).energy, true);
    if (CampaignPosition::CountsAsNew(kind)) StarPassMissionClaimLogic::UpdatePlayMatchMission();
    if (kind == MatchKind::Ranking) StarPassMissionClaimLogic::UpdatePlayRankMatchMission();
    PlayerPreferFireBaseConfig::SetNumberMatch(PlayerPreferFireBaseConfig::GetNumberMatch() + 1);
    transaction.Commit();
    // Comes after the commit, so the flush includes what this match has changed.
    Preferences::Flush();
    return Refusal::None;
}
