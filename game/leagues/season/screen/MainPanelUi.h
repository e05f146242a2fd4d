// The parts of the season league's main page.
#pragma once
#include "leagues/season/rules/SeasonTables.h"
#include "ui/Image.h"
#include "ui/Text.h"

class Button;
class GroundStrip;
class SeasonClubFace;

// The user's fixture of a match day, and where both clubs stand. Between two seasons its head says how the last one ended.
class ClubsMatchDaySeasonLeague : public Component {
public:
    void SetUi(const Season::MatchDaySeasonLeague& match, SeasonTables::Days days, bool isSeasonOver);

private:
    Ref<SeasonClubFace> home, away;
    Ref<Text> matchDayText, homePlaceText, awayPlaceText;
    REFLECTED
};

// The day's conditions, their effects, and the ground behind the screen.
class ExternalAtributeUi : public Component {
public:
    void SetUi(const Season::ExternalConditionMatchDay& day);
    static std::string CheckValueImpactAttribute(float attribute);  // of a value in percent

private:
    Ref<GroundStrip> conditions;
    Ref<Image> backgroundMatchDayImage;
    Ref<Text> attackingText, defendingText, creativityText, staminaText, techniqueText;
    REFLECTED
};

class ConfirmMatchPopUp : public Component {
public:
    // Without an action it is a notice with one button.
    void SetUi(const std::string& messageKey, const std::string& detailKey, std::function<void()> action);

private:
    void Confirm();
    void OnClosePopUp();

    std::function<void()> onConfirm;
    Ref<Text> messageText, detailText;
    Ref<Button> buttonConfirm, buttonClose;
    REFLECTED
};
