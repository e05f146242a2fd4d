/*
 * Sets up the question that shows a country's flag and offers four players as answers, all from
 * the row with the given index; a missing row throws.
 */
#include "events/quiz/questions/GuessNationQuestion.h"

#include "data/events/EventChristmasRepository.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(GuessNationQuestion, SelectAnswerQuestion, FIELDS(nationImage))

void GuessNationQuestion::InitializeGuessNational(int progressIndex) {
    const GuessNation row = EventChristmasRepository::GetGuessNationById(progressIndex).value();
    nationImage->SetPicture(ResourceLoadUtils::LoadFlagNationalEventChristmasNewYear(row.Country));
    Offer({row.PlayerID1, row.PlayerID2, row.PlayerID3, row.PlayerID4});
}
