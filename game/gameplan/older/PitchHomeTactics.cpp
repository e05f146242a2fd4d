/*
 * Draws the saved deck's formation as one dot per slot and shows its name. The record is read anew
 * at each drawing, so a new formation has to be saved before ChangeFormation is called.
 */
#include "gameplan/older/PitchHomeTactics.h"

#include "data/lineup/ERole.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(HomePitchPlayerFormation, Component, FIELDS(dotGrey, dotBlue, dotRed, dotYl))
COMPONENT(FormationScript, Component, FIELDS(lblFormatiopnName))
COMPONENT(PitchHomeTactics, Component, FIELDS(rootPlayers, pbPlayerEmpty, label) HANDLERS(ChangeFormation))

void HomePitchPlayerFormation::SetData(int role) {
    // Only the exact roles GK, CB and CF have a picture of their own; the others share dotYl.
    Find<Image>()->SetPicture(role == Roles::GK ? dotGrey : role == Roles::CB ? dotBlue : role == Roles::CF ? dotRed : dotYl);
}

void PitchHomeTactics::LoadPlayByFormation() {
    constexpr float scale = 0.55f;
    const auto deck = DeckPrefers::GetDeckData(1);
    const int formation = deck ? deck->formationIndex : 0;
    // The old dots go first, or each redraw would add another set.
    rootPlayers->DestroyChildren();
    for (const PlayerFormationParse& slot : FormationLogic::GetFormation(formation)) {
        const auto dot = pbPlayerEmpty.Make<HomePitchPlayerFormation>(rootPlayers.Get());
        dot->rect().SetLocalPosition(Vec2{slot._localposX, slot._localposY} * scale);
        dot->SetData(slot._role);
    }
    label->SetData(std::string(FormationConfig::names.at(formation)));
}

// The index passed in doesn't affect the drawing; it is only noted in FormationPicked.
void PitchHomeTactics::ChangeFormation(int formationIndex) {
    LoadPlayByFormation();
    LocalCachingHome::FormationPicked = formationIndex;
}
