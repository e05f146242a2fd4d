/*
 * Fills three parts of the main page: the user's fixture with both clubs' places, the match day's
 * conditions with their effects, and the pop-up that asks before a match. The pop-up keeps the
 * action given to SetUi until Confirm runs it or a later SetUi replaces it. That action also
 * decides whether it appears as a question or as a notice.
 */
#include "leagues/season/screen/MainPanelUi.h"

#include "base/Figures.h"
#include "base/Random.h"
#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "leagues/fixtures/GroundStrip.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/Markup.h"
#include "ui/Button.h"

COMPONENT(ClubsMatchDaySeasonLeague, Component, FIELDS(home, away, matchDayText, homePlaceText, awayPlaceText))
COMPONENT(ExternalAtributeUi, Component,
          FIELDS(conditions, backgroundMatchDayImage, attackingText, defendingText, creativityText, staminaText, techniqueText))
COMPONENT(ConfirmMatchPopUp, Component, FIELDS(messageText, detailText, buttonConfirm, buttonClose) HANDLERS(Confirm, OnClosePopUp))

void ClubsMatchDaySeasonLeague::SetUi(const Season::MatchDaySeasonLeague& match, SeasonTables::Days days, bool isSeasonOver) {
    home->Show(match.Home);
    away->Show(match.Away);
    for (const auto& [text, club] : {std::pair{homePlaceText, match.Home}, {awayPlaceText, match.Away}}) {
        const std::optional<int> place = SeasonTables::PlaceOf(club, days);
        text->SetText(place ? Texts::Format("Place {0}", *place) : "");
    }
    // A finished season alone isn't enough: without a recorded match there is no place, and the
    // heading falls back to the match day.
    const std::optional<int> finished = isSeasonOver ? SeasonTables::PlaceOf(Season::userClub, days) : std::nullopt;
    matchDayText->SetText(finished ? Texts::Format("Season over: you finished in place {0}", *finished)
                                   : Texts::Format("Matchday {0}", match.Matchday));
}

void ExternalAtributeUi::SetUi(const Season::ExternalConditionMatchDay& day) {
    const auto& [impact, kinds] = day;
    // Kinds count from 0 and codes from 1, so kind 0 becomes the text 1.
    const auto code = [](int kind) { return std::to_string(kind + 1); };
    const GroundConditions ground(code(kinds.Weather), code(kinds.Time), code(kinds.Grass), code(kinds.Attendance));
    conditions->Show(ground);
    backgroundMatchDayImage->SetPicture(ground.Stadium(Random("league ground").Between(0, 4)));
    attackingText->SetText(CheckValueImpactAttribute(impact.Attacking * 100));
    defendingText->SetText(CheckValueImpactAttribute(impact.Defending * 100));
    creativityText->SetText(CheckValueImpactAttribute(impact.Creativity * 100));
    staminaText->SetText(CheckValueImpactAttribute(impact.Stamina * 100));
    techniqueText->SetText(CheckValueImpactAttribute(impact.Technique * 100));
}

// Effects are whole percents, which a sum of floats only nearly is.
std::string ExternalAtributeUi::CheckValueImpactAttribute(float attribute) {
    // Rounding comes before the colour is chosen: 4.9999 becomes 5, not the 4 of a plain cast, and
    // a remainder such as 0.0001 becomes 0 and gets the colour of no effect.
    const auto percent = static_cast<int>(std::lround(attribute));
    return GetStringInColor(SeasonLooks::ColorOf(percent), Percent(percent));
}

void ConfirmMatchPopUp::SetUi(const std::string& messageKey, const std::string& detailKey, std::function<void()> action) {
    messageText->SetKey(messageKey);
    detailText->SetKey(detailKey);
    onConfirm = std::move(action);
    // The member is tested, not the parameter, which has been moved from.
    buttonConfirm->object().SetActive(bool(onConfirm));
    buttonClose->Label()->SetKey(onConfirm ? "Cancel" : "OK");
}

void ConfirmMatchPopUp::Confirm() {
    // The action is taken out before it runs, so a second press finds none and only closes the
    // pop-up.
    if (const auto action = std::exchange(onConfirm, {})) action();
    OnClosePopUp();
}

void ConfirmMatchPopUp::OnClosePopUp() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
