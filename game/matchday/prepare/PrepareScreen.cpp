/*
 * Runs the screen before a match, from the first look at both clubs to the kick-off. LoadData
 * reads the next match into preview and the role effects into effect, and the other methods draw
 * from these two. OfferMatch then opens the summary or explains why the match can't be played, and
 * GoToMatch, pressed after that, has the last word. Ranked and daily matches take their own
 * branches throughout, chosen by kind.
 */
#include "matchday/prepare/PrepareScreen.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "data/competitions/TeamRepository.h"
#include "gameplan/PitchHomePanel.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "matchday/prepare/CompareTeamPanel.h"
#include "matchday/prepare/FirstWin.h"
#include "matchday/prepare/MatchCondition.h"
#include "matchday/prepare/PopupPrepareController.h"
#include "matchday/prepare/SumaryPreparationMatch.h"
#include "motion/Clip.h"
#include "motion/Tween.h"
#include "onboarding/overlay/FxForcusTargetTutorial.h"
#include "shell/frames/ScreenFrame.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "ui/layout/LayoutFile.h"

COMPONENT(PrepareScreen, BaseScreen,
          FIELDS(tmpMoneyBonus, tmpConditionBonus, tmpTeamSpiritBonus, tmpLeague, tmpPlace, tmpVS, imgLeftTeam, imgRightTeam, imgGround,
                 imgStadium, tmpLeftTeam, tmpRightTeam, tmpSubE, tmpGround, tmpLeftCollectiveStrength, tmpRightCollectiveStrength, firstWin,
                 ltRewardRandom, effectRows, energyTags, midPanel, objGround, objRewards, objFirstWin, objRating,
                 notEnoughTicketRankingMode, confirmButton, btnKickOff, topPanel, pitchHomePanel, objCondition, comparePanel,
                 sumaryPreparationMatch, popups, tutorialPointer)
              HANDLERS(KickOff, GoToMatch, CompareTeam, EditClub, ShowEffect, Back, BackToHome, OnCloseScreen))

using Refusal = MatchPreparation::Refusal;

// The match is the largest screen: its files are read while the user looks at this one, each in a frame of its own.
static void ReadMatchAhead(Component& screen) {
    auto reading = Tween::Sequence(screen);
    reading.Wait(0.4).Call([] { Clips::Load("match/pitch"); });
    // layout is captured by value because the call runs after the loop has ended, when a reference
    // to it would dangle.
    for (const char* layout : {"match/live/NewInMatchScreen", "match/plan/GamePlanMatch", "match/MatchScreen"})
        reading.Wait(0.05).Call([layout] { LayoutFile::Get(layout); });
}

void PrepareScreen::OnStart() {
    ReadMatchAhead(*this);
    const TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    // The pointer stays until both match steps of the tutorial are done.
    tutorialPointer->object().SetActive(!steps.MatchStep_1 || !steps.MatchStep_2);
    tutorialPointer->targetRectTransform = confirmButton;
    tutorialPointer->SetAngleRotate(180);
    topPanel->object().SetActive(kind != MatchKind::Ranking);  // see EditClub; such a match costs none of it
    LoadPrepare();
    // The summary comes up at once, without a press on kick-off. It needs the preview that
    // LoadPrepare has just read.
    OfferMatch();
}

void PrepareScreen::LoadPrepare() {
    topPanel->LoadData();
    LoadData();
}

bool PrepareScreen::Reload() {
    LoadPrepare();
    return true;
}

void PrepareScreen::LoadData() {
    // First, because clubs, rewards and ground are all drawn from it.
    preview = MatchPreview::OfNextMatch();
    pitchHomePanel->LoadPitchForHome(false);
    LoadEffects();
    LoadClubs();
    LoadRewards();
    LoadGround();
    objCondition->object().SetActive(kind == MatchKind::Daily);
    if (kind == MatchKind::Daily) LoadDailyMatch();
    const int energy = MatchKindConfig::Of(kind).energy;
    for (const auto& tag : energyTags) tag->SetActive(energy > 0);
    // A cost of 5 reads "-5", and a free match leaves the label empty.
    for (const auto& label : tmpSubE) label->SetText(energy > 0 ? std::to_string(-energy) : "");
}

void PrepareScreen::LoadEffects() {
    MatchPreparation::LoadTeamRoleEffects(effect);
    const auto [money, condition, spirit] = effect;
    // Each level has its own unit: levels 2, 1 and 3 become 20 percent, 1 player and 6 points.
    // Level 0 reads "None".
    const int points = spirit * 2;
    const std::string none = Texts::Find("None");
    tmpMoneyBonus->SetText(money ? Percent(money * 10) : none);
    tmpConditionBonus->SetText(condition ? Texts::Format("{0} Random Player(s)", condition) : none);
    tmpTeamSpiritBonus->SetText(points ? Texts::Format("{0} Points", points) : none);
    effectRows.front()->SetActive(kind != MatchKind::Ranking);  // which pays no coins
}

void PrepareScreen::LoadClubs() {
    static const std::map<MatchKind, const char*> modes{{MatchKind::Daily, "Daily match"},
                                                        {MatchKind::DailyLeague, "Daily league"},
                                                        {MatchKind::ChapterEvent, "Events"},
                                                        {MatchKind::Ranking, "Ranking Mode"},
                                                        {MatchKind::TimelineEvent, "Events"}};
    // Kinds outside the map go by the name of the preview's league.
    tmpLeague->SetText(modes.contains(kind) ? Texts::Find(modes.at(kind)) : preview.league);
    tmpPlace->SetText(preview.place);
    for (const auto& crest : imgLeftTeam) crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers()));
    for (const auto& crest : imgRightTeam) crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(preview.crest));
    for (const auto& name : tmpLeftTeam) name->SetText(ProfilePreferences::GetTeamName());
    for (const auto& name : tmpRightTeam) name->SetText(preview.name);
    tmpLeftCollectiveStrength->SetText(N0(preview.userStrength));
    tmpRightCollectiveStrength->SetText(N0(preview.strength));
}

void PrepareScreen::LoadRewards() {
    // A preview without a name has no opponent to pay anything. The cells then keep their old
    // content, which doesn't show because their parent is hidden.
    const bool hasRewards = !preview.name.empty() && kind != MatchKind::Ranking;
    objRewards->SetActive(hasRewards);
    objRating->SetActive(kind == MatchKind::Ranking);
    if (!hasRewards) return;
    objFirstWin->SetActive(preview.firstWin.has_value());
    // Marked as received just for a daily match already won.
    if (preview.firstWin) ShowFirstWin(firstWin, *preview.firstWin, kind == MatchKind::Daily && DailyMatchLogic::Today().Played);
    ltRewardRandom.front()->SetActive(preview.offersTraining);
    ltRewardRandom.back()->SetActive(kind != MatchKind::TimelineEvent);  // the manager's experience
}

// Another user's line-up has no ground.
void PrepareScreen::LoadGround() {
    const auto club = TeamRepository::GetTeamInDbByIndex(preview.clubId);
    const bool hasGround = club && kind != MatchKind::Ranking;
    objGround->SetActive(hasGround && kind != MatchKind::Daily);
    // The stadium picture is needed even where the ground panel is hidden, so a club that is
    // missing or ranked gets a fixed set of conditions.
    const auto ground = hasGround ? GroundConditions(*club) : GroundConditions("Clear", "Day", "Short", "Low");
    // One of five pictures, the same each time for a club: club 12 gets number 2.
    imgStadium->SetPicture(ground.Stadium(preview.clubId % 5));
    for (const auto condition : GroundConditions::all) {
        imgGround.at(condition)->SetPicture(ground.Icon(condition));
        tmpGround.at(condition)->SetText(ground.Name(condition));
    }
}

void PrepareScreen::LoadDailyMatch() {
    const DailyMatchResult& day = DailyMatchLogic::Today();
    // Must come before the buttons: it checks the line-up again and writes Qualified into the
    // record that day refers to.
    objCondition->SetCondition(day.Condition - 1);
    for (const auto& button : btnKickOff) {
        day.Qualified && !day.Played ? button->SwitchToYellow() : button->SwitchToGray();
        // A gray button still answers while the match is unplayed, so a press can tell the user
        // that the line-up falls short. After the win it is dead.
        button->GetButton()->SetResponsive(!day.Played);
    }
    if (day.Played) tmpVS->SetText(PairText(day.MyScore, day.OtherScore));
}

void PrepareScreen::SetPrepareDataAndOpenSummaryPanel() {
    // The match data is set before the summary opens, and set again whenever the summary is
    // offered anew.
    MatchPreparation::SetPreDataMatch();
    sumaryPreparationMatch->object().SetActive(true);
    sumaryPreparationMatch->SetUi(preview);
    if (kind == MatchKind::Daily)
        sumaryPreparationMatch->SetCondition(DailyMatchLogic::Today().Condition - 1);
    else
        sumaryPreparationMatch->SetTextConditionCampaign();
}

void PrepareScreen::Explain(Refusal refusal) {
    // The cases exclude one another, and Refusal::None passes through without a notice.
    if (refusal == Refusal::Energy) popups->NotEnoughEnergy();
    if (refusal == Refusal::Condition) popups->NoiticeNotEnough();
    if (refusal == Refusal::PlayedToday) popups->NoiticeOneMatchOneDay();
}

void PrepareScreen::KickOff() {
    SoundMaster::SoundClick();
    // Everything is read again, since the line-up may have changed on the plan screen since the
    // last look.
    LoadPrepare();
    OfferMatch();
}

// The summary, unless the match can't be played. Energy may come back while it is read.
void PrepareScreen::OfferMatch() {
    const Refusal refusal = MatchPreparation::Check();
    if (refusal == Refusal::None || refusal == Refusal::Energy)
        SetPrepareDataAndOpenSummaryPanel();
    else
        Explain(refusal);
}

void PrepareScreen::GoToMatch() {
    if (hasKickedOff) return;
    SoundMaster::SoundClick();
    // Asked again here because the summary also opens when energy is short.
    const Refusal refusal = MatchPreparation::GotoMatchAfterAds();
    if (refusal != Refusal::None) return Explain(refusal);
    // Set after the refusals, so a user who was short of energy can try again. From here on
    // further presses do nothing.
    hasKickedOff = true;
    SoundMaster::Instance->StopMusic();
    SoundMaster::Instance->checkMatch = false;
    ScreenManager::Instance->Hide(*this);
    ScreenManager::Instance->Show("MatchScreen");
}

// One panel replaces the other, and Back tells from comparePanel which of them is up.
void PrepareScreen::ShowComparison(bool isShown) {
    midPanel->SetActive(!isShown);
    comparePanel->object().SetActive(isShown);
}

void PrepareScreen::CompareTeam() {
    SoundMaster::SoundClick();
    ShowComparison(true);
    // Passes on the condition level and the money text already shown, so the comparison agrees
    // with the rows on this screen.
    comparePanel->SetCompareTeam(preview, effect[1], tmpMoneyBonus->GetText());
}

// From a screen above this one nobody goes home past the question what becomes of a ranked match's ticket.
void PrepareScreen::EditClub() {
    SoundMaster::SoundClick();
    const auto plan = ScreenManager::Instance->Show("GamePlanScreen");
    if (kind == MatchKind::Ranking) plan->Find<ScreenFrame>()->LeaveOutHome();
}

// The id serves both as the effect and as the index of its row.
void PrepareScreen::ShowEffect(int id) { popups->ShowEffect(id, *effectRows.at(id)); }

void PrepareScreen::Back() {
    // The first press closes an open comparison, and the next one leaves the screen.
    if (comparePanel->object().IsActive()) {
        SoundMaster::SoundClick(UiSound::Back);
        ShowComparison(false);
    } else {
        Leave(false);
    }
}

void PrepareScreen::BackToHome() { Leave(true); }

// A ranked match has taken its ticket already.
void PrepareScreen::Leave(bool toHub) {
    // Remembered because a ranked match asks first: the answer reaches OnCloseScreen later,
    // without saying where the user wanted to go.
    leavesToHub = toHub;
    kind == MatchKind::Ranking ? popups->TweeningIn(notEnoughTicketRankingMode) : OnCloseScreen();
}

void PrepareScreen::OnCloseScreen() {
    SoundMaster::SoundClick(UiSound::Back);
    // Home means closing all screens, while a plain step back closes this one and shows what lies
    // beneath.
    leavesToHub ? ScreenManager::Instance->HideAll() : ScreenManager::Instance->Hide(*this);
}
