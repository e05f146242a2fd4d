/*
 * Holds what a slot expects and judges the card that lies in it. The question first sets the club,
 * or club and nation; a dropped card is then found as a child of the slot. Both checks compare the
 * card with those values, and ShowVerdict paints the result.
 */
#include "events/quiz/questions/TargetCardEvent.h"

#include "data/events/EventChristmasRepository.h"
#include "events/quiz/questions/CardPlayerEvent.h"
#include "state/common/ResourceLoadUtils.h"

// The club's picture and name are optional because the grid's slots work without them.
// SetUiAndValue and CheckValueSelectPlayer do use them, so those need a layout that has both.
COMPONENT(TargetCardEvent, Component, FIELDS(backgroundImage, verdictMark, targetImage, namePlayerText) OPTIONAL(clubImage, nameClubText))

void TargetCardEvent::SetUiAndValue(int clubId) {
    club = clubId;
    nameClubText->SetText(EventChristmasRepository::GetClubNameById(clubId).value().NewName);
    clubImage->SetPicture(ResourceLoadUtils::LoadClubEventChristmasNewYear(clubId));
}

void TargetCardEvent::SetValue(int team, int nation) {
    club = team;
    country = nation;
}

// Child 0 belongs to the slot itself, so an empty slot has no child 1 and gives null.
Ref<CardPlayerEvent> TargetCardEvent::Card() const { return CheckHasChild() ? object().Child(1)->Find<CardPlayerEvent>() : nullptr; }

void TargetCardEvent::SetImageTarget(bool isOffered) { targetImage->SetLook(isOffered ? "quizTargetOffered" : "quizTarget"); }

void TargetCardEvent::SetNamePlayerText() { namePlayerText->SetText(Card() ? Card()->PLAYER_EVENT.DisplayName : "---"); }

// An empty slot is wrong. Clubs are compared, not player ids, so two players of one club may swap
// slots.
bool TargetCardEvent::CheckValueSelectPlayer() {
    const bool isRight = Card() && Card()->PLAYER_EVENT.TeamID == club;
    for (const auto& text : {nameClubText, namePlayerText}) text->SetColor(isRight ? Color{188, 225, 189} : Color{249, 193, 196});
    return ShowVerdict(isRight);
}

bool TargetCardEvent::CheckValue() {
    return ShowVerdict(Card() && Card()->PLAYER_EVENT.TeamID == club && Card()->PLAYER_EVENT.Nation == country);
}

bool TargetCardEvent::ShowVerdict(bool isRight) {
    backgroundImage->object().SetActive(true);
    backgroundImage->SetLook(isRight ? "quizSlotRight" : "quizSlotWrong");
    verdictMark->SetPicture(isRight ? "glyph/check" : "glyph/close");
    return isRight;
}
