// One line-up's strength, with all chemistry slots in use. The rules alone work on rows that were read before.
#include "data/lineup/LineUpIds.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "gameplan/FormationLogic.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/session/DeckPrefers.h"
#include "strength/Chemistry.h"
#include "strength/TeamStrengthLogic.h"
#include "strength/TeamStyles.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/GameData.h"

static const Subject strength("Strength", [] {
    const GameData data;
    DatabaseManager::Instance->UpdateDataOnUpdate();
    // Static, so that the last measurement can use it without a capture. value() throws if there
    // is no such team.
    static const Teams club = TeamRepository::GetTeamInDbByIndex(190).value();
    const DeckPlayers squad =
        PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(PlayerRepository::GetListPlayerByTeamId(club.ID), true);
    DeckData deck;
    deck.ListMain = TeamStrengthLogic::GetMain(FormationLogic::GetDefaultFormation(), squad);
    deck.ListSub = TeamStrengthLogic::GetSub(squad);
    // Only the first player of the main list is given a role.
    deck.ListRole = {deck.ListMain[0]};
    // The strength of deck 1 is calculated by a call that takes no deck, so the deck and the
    // chemistry choices have to be stored before it is measured.
    DeckPrefers::SaveDeckData(deck);
    // Five clubs, four nations and three leagues fill the slots. The club's own id and league are
    // among them, so its players have something to match.
    PlayerPreferConfigNew::SetClubChemistryUse({club.ID, 1, 2, 3, 4});
    PlayerPreferConfigNew::SetNationalChemistryUse({196, 24, 61, 165});
    PlayerPreferConfigNew::SetLeagueChemistryUse({club.LEAGUEID, 1, 2});

    // These four read different rows for the same id, which shows how the cost of one player is
    // divided.
    Mean("Reading one player: catalogue row", [] { PlayerRepository::GetPlayerUseWithID(3457); });
    Mean("  biography", [] { InformationRepository::GetInformationByID(3457); });
    Mean("  skills", [] { AbilityRepository::GetAbilityInDbByIndex(3457); });
    Mean("  ratings", [] { PositionAttributeRepository::GetPositionAttributeByID(3457); });
    Mean("Strength of deck 1", [] { TeamStrengthLogic::CalculatorCollectiveStrength(); });
    // This and the next work on the deck in memory, so reading the saved deck isn't part of them;
    // it has a figure of its own below.
    Mean("  its chemistry", [&] { Chemistry::GetSum(IdsOf(deck.ListMain)); });
    Mean("  its styles", [&] { TeamStyles::SumStyles(IdsOf(deck.ListMain, deck.ListSub), deck.formationIndex); });
    Mean("  reading the saved deck", [] { DeckPrefers::GetDeckData(); });
    // The ability rows of the main list and the substitutes are read once, outside the
    // measurement. What remains inside is calculation.
    std::vector<AbilityUse> rows;
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub})
        for (const auto& player : *list) rows.push_back(AbilityRepository::GetAbilityInDbByIndex(player->_id).value());
    Mean("  the rules alone", [&] {
        // Starts from zero in every run, or the sums would grow from one run to the next. Each
        // player's values are added style by style, and only the total goes into the tactic fit.
        StyleSums sums{};
        for (const AbilityUse& row : rows) {
            const StyleSums values = TeamStyles::Tactical1Player(TeamStyles::CalculatorTactical(row, 6));
            for (std::size_t i = 0; i < sums.size(); i++) sums[i] += values[i];
        }
        return TeamStrengthLogic::GetCollectiveStrength(TeamStrengthLogic::TotalOvr16Player(deck.ListMain, deck.ListSub),
                                                        static_cast<float>(TeamStyles::GetTacticFit(3, Zeros(6), sums)));
    });
    Mean("Strength of a club with its automatic line-up", [] { TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(club); });
});
