/*
 * Fills and shows the sheet before a match. Open keeps its own copy of the pairing, from which the
 * board, the ground's conditions and later calls of Shown are served; closing only hides the
 * sheet.
 */
#include "campaign/kickoff/KickOffPopup.h"

#include "campaign/GroundConditions.h"
#include "campaign/kickoff/MatchBoard.h"
#include "motion/Tween.h"

COMPONENT(KickOffPopup, Component,
          FIELDS(sheet, board, listTxtInforWeather, listIconInforWheather, tmpSubEnergy) OPTIONAL(hideObject, quickEnergy) HANDLERS(Back))

void KickOffPopup::Open(Pairing pairing, int energy) {
    shown = std::move(pairing);
    object().SetActive(true);
    Tween::MoveX(sheet, 0, 0.5).From(830);
    board->Show(shown);
    const GroundConditions ground(shown.opponent);
    for (const auto condition : GroundConditions::all) {
        listTxtInforWeather.at(condition)->SetText(ground.Name(condition));
        listIconInforWheather.at(condition)->SetPicture(ground.Icon(condition));
    }
    // Costs are shown as deductions: an energy of 5 is passed on as -5.
    tmpSubEnergy->SetText(-energy);
}

void KickOffPopup::OfferQuickMatch(bool isOffered, int energy) {
    hideObject->SetActive(!isOffered);
    quickEnergy->SetText(-energy);
}

void KickOffPopup::Back() { object().SetActive(false); }
