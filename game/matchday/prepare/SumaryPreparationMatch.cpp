/*
 * Fills the panel that sums up the user's team before kick-off: strength against the opponent,
 * tactic, formation, bonuses and attributes. SetUi does this in one pass, from the preview, the
 * stored decks and the effect levels in LocalCachingHome. The condition line is separate: SetUi
 * leaves it alone, and the caller picks SetCondition or SetTextConditionCampaign. Both decks must
 * be stored before SetUi, as they are unwrapped without a check.
 */
#include "matchday/prepare/SumaryPreparationMatch.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/lineup/LineUpIds.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/deck/DeckFigures.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "matchday/rules/MatchPreparation.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"
#include "strength/TeamStyles.h"

COMPONENT(SumaryPreparationMatch, Component,
          FIELDS(notRanked, strengthTexts, plainText, csText, tacticText, formationText, teamSpirirText, cashText, conditionText,
                 tmpCondition, listAtributeText, iconChangeImage) HANDLERS(ClosePanel))

namespace {
using EffectKeys = std::array<const char*, 4>;
// The position in these two lists is the effect level, so the order matters: level 2 gives "Bonus
// 20%" here and two players below.
constexpr EffectKeys CashKeys{"None", "Bonus 10%", "Bonus 20%", "Bonus 30%"};
constexpr EffectKeys ConditionKeys{"None", "Increase random 1 Player (s)", "Increase random 2 Player (s)", "Increase random 3 Player (s)"};

// Turns the stored level of one effect into its text key. A level outside the list falls back to
// the first key: 4 is too large, and a negative one becomes huge in the cast to size_t.
const char* KeyOf(const EffectKeys& keys, std::size_t effect) {
    const auto level = static_cast<std::size_t>(LocalCachingHome::EffectTeamRole.at(effect));
    return keys[level < keys.size() ? level : 0];
}
}  // namespace

void SumaryPreparationMatch::SetUi(const MatchPreview& preview) {
    SetStrength(preview.userStrength, preview.userStrengthThere, preview.strength);
    SetDeck();
    // The rows in notRanked are hidden for a ranking match and shown for the other kinds.
    for (const auto& row : notRanked) row->SetActive(MatchSource::Next() != MatchKind::Ranking);
    // Effect 0 is the cash bonus and effect 1 the condition bonus. Each index must go with its own
    // key list.
    cashText->SetKey(KeyOf(CashKeys, 0));
    conditionText->SetKey(KeyOf(ConditionKeys, 1));
    SetAttributes();
}

// From the deck itself: the home cache only has them once the game plan was opened.
void SumaryPreparationMatch::SetAttributes() {
    const DeckData deck = DeckPrefers::GetDeckData().value();
    const std::array<int, 4> averages = DeckFigures::Averages(deck.ListMain, deck.ListSub);
    // The four averages take the first four texts, and the spirit total then goes into the last.
    // The layout therefore needs at least five, or the total would replace an average.
    for (std::size_t i = 0; i < averages.size(); i++) listAtributeText.at(i)->SetText(averages[i]);
    listAtributeText.back()->SetText(TeamStrengthLogic::TotalsOf(deck).spirit);
}

void SumaryPreparationMatch::SetStrength(int cs, int csChange, int opponent) {
    // An unchanged strength counts as holding: 1,000 against 1,000 gets the upward arrow and
    // green, 950 against 1,000 the downward one and red.
    const bool holds = csChange >= cs;
    iconChangeImage->SetPicture(holds ? "icons/arrow-up" : "icons/arrow-down");
    plainText->SetText(N0(cs));
    csText->SetText(N0(csChange));
    csText->SetColor(holds ? Color{0, 158, 19} : Color{255, 43, 43});
    strengthTexts.at(0)->SetText(N0(csChange));
    strengthTexts.at(1)->SetText(N0(opponent));
}

void SumaryPreparationMatch::SetDeck() {
    // This is the deck stored for the match, while SetAttributes reads the one from GetDeckData. A
    // change to one doesn't show in the texts taken from the other.
    const DeckDataMatch deck = DeckPrefers::GetDeckMatch().value();
    const TacticConfig::Tactic* tactic = TacticConfig::Find(deck.tactic);
    const StyleSums sums = TeamStyles::SumStyles(IdsOf(deck.listMain, deck.listSub), deck.formation);
    // The fit is worked out from the style sums of the main and substitute players together, with
    // a zero for each style as the second argument. The list of zeros must be as long as the sums.
    const int untrained = TeamStyles::GetTacticFit(deck.tactic, Zeros(sums.size()), sums);
    // Find can return null for an unknown tactic, so its name is read behind that check.
    tacticText->SetText(Texts::Format("{0}: {1}", tactic ? Texts::Find(std::string(tactic->name)) : "", N0(untrained)));
    formationText->SetText(Texts::Format("{0} (Level {1})", FormationConfig::names.at(deck.formation), 1));
    teamSpirirText->SetText(N0(TeamStrengthLogic::TotalsOf(deck).tactic));
}

void SumaryPreparationMatch::SetCondition(int index) {
    tmpCondition->SetText(DailyMatchLogic::GetConditionText(index));
    // Green when the condition is met, grey when it isn't. The check runs each time this is called
    // and isn't kept up to date afterwards.
    tmpCondition->SetColor(DailyMatchLogic::CheckCondition(index) ? Color{0, 159, 19, 255} : Color{137, 144, 166, 255});
}

void SumaryPreparationMatch::SetTextConditionCampaign() {
    // Sets the text alone; the colour stays as it was.
    tmpCondition->SetKey("This is the last chance to prepare before the match starts");
}

void SumaryPreparationMatch::ClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
