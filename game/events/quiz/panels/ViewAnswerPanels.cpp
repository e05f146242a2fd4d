/*
 * Shows a correct solution in cards after a question has been judged, with a title that tells
 * whether the user's own answer was right. Both panels start from the question's clubs and player
 * ids and let TakeFittingPlayer pick a player for each place. Each pick is removed from a working
 * copy of the ids, so no player appears twice.
 */
#include "events/quiz/panels/ViewAnswerPanels.h"

#include "data/events/EventChristmasRepository.h"
#include "events/quiz/questions/CardPlayerEvent.h"
#include "events/quiz/questions/QuizGrid.h"

COMPONENT(ViewAnswerSelectPlayerPanel, QuizPanel, FIELDS(listClubImages, listNameClubs, listNamePlayers, listCardPlayer, titleText))
COMPONENT(ViewAnswerTacTacToePanel, QuizPanel, FIELDS(listNationImage, listClubImages, listCardPlayer, titleText))

static const char* AnswerTitle(bool result) { return result ? "Correct Answer!" : "Wrong Answer! Sorry"; }

// Takes the first one of that club, and nation if one is asked for, out of the list.
static PlayerEvent TakeFittingPlayer(std::vector<int>& players, int club, std::optional<int> nation = {}) {
    for (const int id : players) {
        const PlayerEvent player = EventChristmasRepository::GetPlayerEventById(id).value();
        // Without a nation the player's own is compared with itself, so only the club counts.
        if (player.TeamID != club || player.Nation != nation.value_or(player.Nation)) continue;
        // Erasing inside the loop is harmless only because the function returns at once; going on
        // would use invalid iterators.
        std::erase(players, player.ID);
        return player;
    }
    throw std::runtime_error("a question of the quiz has no player for club " + std::to_string(club));
}

void ViewAnswerSelectPlayerPanel::SetUiOnOpen(const std::vector<int>& listIdClubs, std::vector<int> listIdPlayers, bool result) {
    titleText->SetKey(AnswerTitle(result));
    // With clubs 5, 9, 5 the first card takes the first listed player of club 5, and the third
    // card the next one.
    for (std::size_t i = 0; i < listIdClubs.size(); i++) {
        const int club = listIdClubs[i];
        listNameClubs.at(i)->SetText(EventChristmasRepository::GetClubNameById(club).value().NewName);
        listClubImages.at(i)->SetPicture(ResourceLoadUtils::LoadClubEventChristmasNewYear(club));
        const PlayerEvent player = TakeFittingPlayer(listIdPlayers, club);
        listCardPlayer.at(i)->SetUi(player);
        listNamePlayers.at(i)->SetText(player.DisplayName);
    }
}

void ViewAnswerTacTacToePanel::SetUiOnOpen(const TicTacToe& data, bool result) {
    titleText->SetKey(AnswerTitle(result));
    QuizGrid::ShowHeads(data, listNationImage, listClubImages);
    std::vector<int> players = QuizGrid::Players(data);
    // The cell number ties each card to its club and nation, so the cards must stand in the order
    // in which QuizGrid counts cells.
    for (std::size_t cell = 0; cell < listCardPlayer.size(); cell++)
        listCardPlayer[cell]->SetUi(TakeFittingPlayer(players, QuizGrid::ClubOf(data, cell), QuizGrid::NationOf(data, cell)));
}
