/*
 * Shows a player's career as a row of clubs with years and offers four players to choose from.
 * InitializeGuessTransfer fetches the row, fills one TransferElement for each club in use, and
 * passes the four ids to Offer, which starts the countdown.
 */
#include "events/quiz/questions/GuessTransferQuestion.h"

#include "data/events/EventChristmasRepository.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(TransferElement, Component, FIELDS(nameClubText, yearTransferText, clubImage))
COMPONENT(GuessTransferQuestion, SelectAnswerQuestion, FIELDS(listTransferElements, listArrowObject))

void TransferElement::InitUi(const std::string& nameString, const Picture& clubSprite, const std::string& yearString) {
    nameClubText->SetText(nameString);
    clubImage->SetPicture(clubSprite);
    yearTransferText->SetText(yearString);
}

void GuessTransferQuestion::InitializeGuessTransfer(int progressIndex) {
    const GuessTransfer row = EventChristmasRepository::GetGuessTransferById(progressIndex).value();
    std::vector clubs{row.TeamID1, row.TeamID2, row.TeamID3}, years{row.Year1, row.Year2, row.Year3};
    // Zero marks an unused stop. The two lists are squeezed separately, so a club and its year
    // must be zero together: clubs 5, 0, 9 with years 2001, 0, 2010 leave two matching stops.
    std::erase(clubs, 0);
    std::erase(years, 0);
    for (std::size_t i = 0; i < clubs.size(); i++) {
        // Arrow i - 1 joins stop i to the one before, so three clubs light two arrows. Nothing
        // here hides spare stops or arrows; the layout must start with them off.
        if (i > 0) listArrowObject.at(i - 1)->SetActive(true);
        TransferElement& station = *listTransferElements.at(i);
        station.object().SetActive(true);
        station.InitUi(EventChristmasRepository::GetClubNameById(clubs[i]).value().NewName,
                       ResourceLoadUtils::LoadClubEventChristmasNewYear(clubs[i]), std::to_string(years.at(i)));
    }
    Offer({row.PlayerID1, row.PlayerID2, row.PlayerID3, row.PlayerID4});
}
