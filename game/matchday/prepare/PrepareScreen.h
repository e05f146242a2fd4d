// The gate between every mode and the match: the opponent, what the match costs and pays, and the kick-off.
#pragma once
#include "matchday/rules/MatchPreparation.h"
#include "shell/screens/BaseScreen.h"
#include "state/clock/ClockEvents.h"
#include "ui/Image.h"
#include "ui/Text.h"

// Forward declarations are enough here because the header holds these classes as Ref members and
// calls nothing on them. Code that uses their methods needs the full headers.
class ButtonSwitch;
class CompareTeamPanel;
class FxForcusTargetTutorial;
class HomeTopPanel;
class ItemRank;
class MatchCondition;
class PitchHomePanel;
class PopupPrepareController;
class SumaryPreparationMatch;

// Effects and Refusal are nested in MatchPreparation, and a nested type can't be declared ahead,
// so its header has to be included above.
class PrepareScreen : public BaseScreen {
public:
    // Being inline, this is one variable shared by all sources that include the header. It holds
    // one screen at a time.
    static inline Ref<PrepareScreen> Instance;

    void LoadPrepare();
    bool Reload() override;

    void KickOff();
    void GoToMatch();  // from the summary
    void CompareTeam();
    void EditClub();
    void ShowEffect(int id);
    void Back();
    void BackToHome();
    void OnCloseScreen();

private:
    void OnStart() override;
    void LoadData();
    void LoadEffects();
    void LoadClubs();
    void LoadRewards();
    void LoadDailyMatch();
    void LoadGround();
    void OfferMatch();
    // SumaryPreparationMatch unwraps the stored match deck with value(), so that deck must exist
    // before the panel's SetUi runs.
    void SetPrepareDataAndOpenSummaryPanel();  // with a fresh match deck
    void ShowComparison(bool isShown);
    void Leave(bool toHub);
    void Explain(MatchPreparation::Refusal refusal);

    Ref<Text> tmpMoneyBonus, tmpConditionBonus, tmpTeamSpiritBonus, tmpLeague, tmpPlace, tmpVS;
    std::vector<Ref<Image>> imgLeftTeam, imgRightTeam, imgGround;
    std::vector<Ref<Text>> tmpLeftTeam, tmpRightTeam, tmpSubE, tmpGround;
    Ref<Text> tmpLeftCollectiveStrength, tmpRightCollectiveStrength;
    Ref<Image> imgStadium;
    std::vector<Ref<ItemRank>> firstWin;
    std::vector<Ref<Object>> ltRewardRandom, effectRows, energyTags;
    Ref<Object> midPanel, objGround, objRewards, objFirstWin, objRating, notEnoughTicketRankingMode, confirmButton;
    std::vector<Ref<ButtonSwitch>> btnKickOff;
    Ref<HomeTopPanel> topPanel;
    Ref<PitchHomePanel> pitchHomePanel;
    Ref<MatchCondition> objCondition;
    Ref<CompareTeamPanel> comparePanel;
    Ref<SumaryPreparationMatch> sumaryPreparationMatch;
    Ref<PopupPrepareController> popups;
    Ref<FxForcusTargetTutorial> tutorialPointer;

    const HeldDay day;
    // Read once as the screen is built and const from then on, so a later change of source doesn't
    // alter it. The summary panel asks MatchSource::Next() anew, and the two agree only while the
    // source stays the same.
    const MatchKind kind = MatchSource::Next();
    MatchPreview preview;
    // The braces zero the plain numbers in it, so nothing is read uninitialised before the effects
    // are loaded.
    MatchPreparation::Effects effect{};
    bool hasKickedOff = false, leavesToHub = false;
    REFLECTED
};
