// Every strength number the game shows or plays with.
//
// A line-up's strength is the sum of its players' ratings (substitutes count half), raised by the team spirit in percent, plus whole points
// for its chemistry. Team spirit is the captain's bonus plus how well the players' styles fit the chosen tactic.
// Nothing is kept between calls: each reads the decks, the rows and the levels as they are.
#pragma once
#include "data/competitions/CompetitionRows.h"
#include "gameplan/SlotPick.h"
#include "players/details/PlayerInfoLogic.h"
#include "strength/Chemistry.h"

struct DeckDataMatch;

// Sums of the players' style values, one for each tactic: long ball, counter attack, out wide, possession, all-out defence, down middle.
using StyleSums = std::array<int, 6>;

// The match clock: whole minutes, and which half is played.
struct MatchMoment {
    int minute = 0;
    bool secondHalf = false;
};

class TeamStrengthLogic {
public:
    // By formation: multipliers of the attacking, technical, defending, creative and stamina groups. The sixth has no effect.
    static const std::array<std::array<float, 6>, 28> DictBonusFormation;
    static std::vector<float> GetBonusFormation(int i);  // empty for an unknown formation

    // ---- The rules.
    static int GetStrengthPlayerValue(int ovr);
    static float TotalOvr16Player(const DeckPlayers& listMain, const DeckPlayers& listSub);
    static Tactical CalculatorTactical(const AbilityUse& ability, int idFormation);
    static StyleSums Tactical1Player(const Tactical& tactical);
    // Added to a player's values for possession, counter attack, short pass, long pass, centre, wide, front-line pressure, all-out defence,
    // conservative and aggressive play.
    using StyleModifiers = std::array<int, 10>;
    static StyleSums SumStyles(const std::vector<int>& playerIds, int idFormation, const StyleModifiers& modifiers = {});
    // The tactic's trained level plus its style sum / 23. Three of the nine tactics have neither.
    static int GetTacticFit(int tactic, const std::vector<int>& levels, const StyleSums& sums);
    static int GetCollectiveStrength(float power, float teamSpirit);
    // What a captain's team role adds to the team spirit.
    static int GetCaptainBonus(int cardId);
    // What a club's weather adds to each player and to the sums; nothing for a club without a row, such as another user's.
    struct Weather {
        StyleModifiers player{};
        StyleSums team{};
        int stamina = 0;
    };
    static Weather GetWeather(const std::optional<Teams>& club);

    // ---- Deck 1 as it is laid out in the home cache, with its saved formation, tactic and captain.
    static float TotalOvr16Player();
    static int GetTeamRoleCaptain(bool otherTeam);
    static StyleSums TotalTacticalPlayers();
    static StyleSums TotalTacticalPlayersforFormation(int idFormtion);
    static StyleSums TotalTacticalPlayersforFormationChange(int idFormtion, int idOther);  // in the weather of that club
    static int TacticalPlayersforFormation(int id);
    static float CalculatorTeamSpirit(int id);
    static float CalculatorTeamSpiritForSave(int id);  // of the saved line-up
    static int CalculatorCollectiveStrength();
    static int CalculatorCollectiveStrengthForSave();            // with the spirit of the saved line-up
    static int CalculatorCollectiveStrengthChange(int idOther);  // in the weather of that club, without chemistry
    static int CalculatorCollectiveStrengthForAutoPick();        // with the captain laid out now
    static int CalculatorCollectiveStrengthIdFor(int id);        // in another formation

    // ---- Any line-up.
    static StyleSums TotalTacticalOtherTeam(int idFormation, const DeckPlayers& listMain, const DeckPlayers& listSub);
    static int TacticalOtherTeam(int id, const DeckPlayers& listMain, const DeckPlayers& listSub);
    static float CalculatorTeamSpirit(int id, const DeckPlayers& listMain, const DeckPlayers& listSub, bool otherTeam);
    static int CalculatorCollectiveStrength(const DeckPlayers& listMain, const DeckPlayers& listSub);

    // ---- Clubs of the database, with the eleven and the bench they would field.
    static DeckPlayers GetMain(const Slots& listFormation, const DeckPlayers& squad) {
        return SlotPick::Specialists(SlotPick::InOrder(listFormation), squad);
    }
    static DeckPlayers GetSub(const DeckPlayers& squad) { return SlotPick::Bench(squad); }
    static int CalculatorTeamStrengthOtherTeam(const Teams& team);

    // ---- After a match every player's own team spirit moves.
    static void UpdateTeamSpirit(const MatchPlayers& listMain, const MatchPlayers& listSub);

    // ---- Chemistry, by the starters of deck 1 or of the match deck. Chemistry::Count and GetBuffs tell it slot by slot.
    static std::vector<int> Starters();
    static std::vector<int> StartersMatch();
    static int GetValueBuffChemistry() { return Chemistry::GetSum(Starters()); }
    static int GetValueBuffChemistryMatch() { return Chemistry::GetSum(StartersMatch()); }

    // ---- The match deck, without the conditions of the match. Pairs hold the strength and the team spirit.
    static int GetTeamRoleCaptainMatch(bool otherTeam);
    static StyleSums CalculatorTacticalPlayers();
    static StyleSums TotalTacticalPlayersForFormationForPrepare(int idFormation);
    static int TacticalPlayersForFormationForPrepare(int id);
    static std::pair<int, int> CalculatorCollectiveStrengthMatch(const MatchPlayers& onPitch);
    static int CalculatorCollectiveStrengthWithFormationMatch(int id, const MatchPlayers& onPitch);
    static std::pair<int, int> CalculatorCollectiveStrengthMatchAutoPick();  // of the line-up being edited

    // ---- During the match: condition, tiring legs, the half, the weather. Default leaves the weather out.
    static float CalculatorPowerPlayerPitchMatch(const DeckDataMatch& deck, MatchMoment now);
    static float CalculatorPowerPlayerPitchMatchDefault(const DeckDataMatch& deck, MatchMoment now);
    static float CalculatorPowerOpPlayerPitchMatch(const DeckDataMatch& deck, MatchMoment now);
    static float CalculatorPowerOpPlayerPitchMatchDefault(const DeckDataMatch& deck, MatchMoment now);
    static float CalculatorPowerOpPlayerPitchMatchforRanking(const DeckDataMatch& deck, MatchMoment now);
    static int CalculatorCollectiveStrengthPitchMatch(bool myTeam, MatchMoment now);
    static int CalculatorCollectiveStrengthPlayerDefault(MatchMoment now);
    static int CalculatorCollectiveStrengthOtherDefault(MatchMoment now);
    // The same for whoever holds the deck already.
    static int CalculatorCollectiveStrengthPitchMatch(const DeckDataMatch& deck, bool myTeam, MatchMoment now);
    static int CalculatorCollectiveStrengthPlayerDefault(const DeckDataMatch& deck, MatchMoment now);
};
