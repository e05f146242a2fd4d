/*
 * Connects the popups, the lists and the side panel of a match's game plan with the panel that
 * holds the cards. OnCreate registers the callbacks, through which openings, closings, a chosen
 * chemistry and deck changes then arrive. The getters give the lists their current values and
 * trial figures, and the savers store a choice. IsFree and AllowsDrag decide what the user may
 * start at the moment.
 */
#include "match/plan/PopupGamePlanController.h"

#include "data/players/FootballerAdapter.h"
#include "gameplan/screen/DeckSummary.h"
#include "gameplan/screen/PanelUnSub.h"
#include "match/MatchScreen.h"
#include "match/plan/AutoPickPanel.h"
#include "match/plan/DeckInstruction.h"
#include "match/plan/GamePlanInMatchPanel.h"
#include "match/rules/MatchDeck.h"
#include "onboarding/overlay/TutorialDrag.h"
#include "players/details/PlayerInfoPopup.h"
#include "players/notices/PopupEffectPanel.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/motion/PopupAnimCS.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/ChemistryEffectCtrl.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PopupGamePlanController, Component,
          FIELDS(objFormationPopup, objTacticPopup, objStrategy, objTeamStyle, objReserves, objQuit, objPlayerInfoPopup, objEffect,
                 chemistryPopup, panelUnSub, objNotice)
              HANDLERS(OpenPopupFormation, OpenTacticPopup, OpenPopupStrategy, OpenTeamStyle, OpenReserves, OpenPopupQuit, ClosePopupQuit))

GamePlanInMatchPanel& PopupGamePlanController::Panel() const { return *Find<GamePlanInMatchPanel>(); }

void PopupGamePlanController::OnCreate() {
    const auto popups = Find<PlanPopups>();
    popups->Light(Panel().pitch->object());
    popups->isFree = [this] { return IsFree(); };
    popups->onOpen.Add(*this, [this](const Ref<Object>& popup) {
        // Opening a popup brings back the main view, the only one in which cards can be dragged or
        // tapped.
        Panel().ResetClickTransform();
        if (popup == objReserves) panelUnSub->Open(PanelUnSub::Substitutes);
    });
    popups->onClose.Add(*this, [this](const Ref<Object>& popup) {  // a preview ends with its list
        // Loads the stored formation: the old places return after a mere preview, and the new ones
        // stay after SaveFormation.
        if (popup == objFormationPopup) Panel().LoadPlayByFormation();
    });
    chemistryPopup->onChosen.Add(*this, [this](const Chemistry& chosen) {
        // Id 0 means that no chemistry is chosen, so the highlights go.
        chosen._id == 0 ? Panel().DeActiveChemistry() : Panel().CLickItemChemistry(chosen.type, chosen._id);
    });
    FindBelow<DeckSummary>()->onEffect.Add(*this, [this](int idx) { ShowEffect(idx); });
    panelUnSub->isFree = [this] { return IsFree(); };
    panelUnSub->onOpen.Add(*this, [this](PanelUnSub::Tab) { ShowChemistry(); });
    // Without this the highlights of the former line-up would stay on after a swap.
    MatchDeck::OnChange.Add(*this, [this] { ShowChemistry(); });
}

void PopupGamePlanController::OnDisable() {
    // This class opens both directly, and closes them itself when the page is disabled.
    for (Object* popup : {&objPlayerInfoPopup->object(), &objEffect->object()}) popup->SetActive(false);
}

void PopupGamePlanController::ShowChemistry() {
    // The highlights go in any case, but the list is filled only while its tab is the current one.
    Panel().DeActiveChemistry();
    if (panelUnSub->Current() == PanelUnSub::Chemistry) chemistryPopup->FillData(true);
}

bool PopupGamePlanController::IsFree() const {
    // False while a popup is open, a card is in the air or a quick pick is undecided. The last
    // also keeps a second quick pick from replacing the deck copy that the first one needs for its
    // undo.
    return !Find<PlanPopups>()->IsOpen() && !Panel().isDragging && !Find<AutoPickPanel>()->HasPick();
}

// Unlike IsFree, this leaves it to PlanPopups whether a drag is allowed while a popup is open. An
// undecided quick pick blocks both.
bool PopupGamePlanController::AllowsDrag() const { return Find<PlanPopups>()->AllowsDrag() && !Find<AutoPickPanel>()->HasPick(); }
void PopupGamePlanController::ClosePopup() { Find<PlanPopups>()->DeActiveWithFade(); }

void PopupGamePlanController::OpenPopupPlayerInfo(int playerId) {
    // A tap for the player's details obeys the same rule as a drag, and does nothing while the
    // tutorial teaches dragging.
    if (!AllowsDrag() || TutorialDrag::IsTeaching()) return;
    SoundMaster::SoundClick();
    objPlayerInfoPopup->object().SetActive(true);
    objPlayerInfoPopup->SetDataFootballer4(playerId);
}

void PopupGamePlanController::ShowEffect(int idx) {
    if (!IsFree()) return;
    SoundMaster::SoundClick();
    // The index counts as in effectTeamRole: 0 for cash, 1 for condition, 2 for the captain. Any
    // other value makes at() throw.
    const auto [level, playerId] = Find<DeckInstruction>()->effectTeamRole.at(idx);
    objEffect->object().SetActive(true);
    objEffect->SetInfoGamePlanMatch(idx, level);
    // The holder may be in the eleven or on the bench, so both lists are searched. At level 0
    // nobody is shown.
    for (const MatchPlayers* list : {&LocalCachingMatch::listMainFootballer, &LocalCachingMatch::listSubFootballer})
        for (const auto& player : *list)
            if (player->id == playerId && level != 0) objEffect->ShowHolder(*FootballerAdapter::ConvertToPlayer(*player), idx == 2);
}

void PopupGamePlanController::OpenPopupQuit(bool quitHome) {
    SoundMaster::SoundClick();
    // Kept on the match screen while the question is open. ClosePopupQuit sets it back to false,
    // so a cancelled quit leaves nothing behind.
    MatchScreen::Instance->quitToHome = quitHome;
    objQuit->SetActive(true);
}

void PopupGamePlanController::ClosePopupQuit() {
    SoundMaster::SoundClick();
    MatchScreen::Instance->quitToHome = false;
    objQuit->SetActive(false);
}

void PopupGamePlanController::ShowNotice(const std::string& text, double delay) {
    // The text is captured by value, because the caller's string may be gone when the delay is
    // over.
    Tween::Sequence(*this).Wait(delay).Call([this, text] {
        // The page may have been left during the delay, and then the notice is dropped.
        if (IsActive()) objNotice->ShowAnimCommon(text);
    });
}

// ---- What the lists ask for.

int PopupGamePlanController::GetFormation() const { return LocalCachingMatch::formationPicked; }
int PopupGamePlanController::GetTactic() const { return MatchDeck::Get().tactic; }
std::vector<int> PopupGamePlanController::GetStrategy() const { return MatchDeck::Get().ListTactical; }
std::vector<int> PopupGamePlanController::GetPlayStyle() const { return CompetitionPreferences::GetMatchTeamPlayStyle(); }

int PopupGamePlanController::GetStrength(int formation) const {
    // The formation is tried on a local copy, so the list can rate each one while the match deck
    // keeps its own.
    DeckDataMatch deck = MatchDeck::Get();
    MatchDeck::ChangeFormation(deck, formation);
    return TeamStrengthLogic::TotalsOf(deck).strength;
}

int PopupGamePlanController::GetTacticValue(int tactic) const {
    DeckDataMatch deck = MatchDeck::Get();
    // Again only the copy gets the tactic. The result is the tactic's share of the totals, not the
    // strength.
    deck.tactic = tactic;
    return TeamStrengthLogic::TotalsOf(deck).tactic;
}

std::vector<DeckFigures::Rated> PopupGamePlanController::GetStarters() const {
    std::vector<DeckFigures::Rated> starters;
    // Taken from the cards and not from the deck, so during a preview these are the roles and
    // ratings of the previewed formation.
    for (const auto& card : Panel().pitch->Cards()) starters.push_back({card->player.role, card->player.attribute});
    return starters;
}

// Only the pitch is filled; the bench, the roles and the totals stay with the stored formation
// until SaveFormation.
void PopupGamePlanController::Preview(int formation) { Panel().pitch->FillPlayerFormation(formation); }

void PopupGamePlanController::SaveFormation(int formation) {
    IDeckMatchSaveLoadImpl::SaveFormationDeckData(formation);
    // Follows the saving, because the panel loads what is stored.
    Panel().LoadPlayByFormation();
}

void PopupGamePlanController::SaveTactic(int tactic) {
    IDeckMatchSaveLoadImpl::SaveTacticDeckData(tactic);
    Panel().LoadPlayByFormation();
}

void PopupGamePlanController::SaveStrategy(const std::vector<int>& strategy) { IDeckMatchSaveLoadImpl::SaveStrategy(strategy); }

void PopupGamePlanController::SavePlayStyle(const std::vector<int>& style) {
    CompetitionPreferences::SetMatchTeamPlayStyle(style);
    // The style is kept in the preferences and not in the deck, so the cards can stay and only the
    // totals are worked out again.
    Find<DeckInstruction>()->SetTotalPower();
}
