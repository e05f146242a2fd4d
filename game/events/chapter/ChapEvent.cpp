/*
 * Runs the page of one chapter. Open stores the chapter, FillListButton chooses its default match
 * and fills the two packs, and a click on a match changes only the choice; all of them end in
 * Refresh. Refresh redraws the match buttons, the card, the history and the action buttons from
 * the stored rows. The chapter and the chosen button are the only state, and Position joins them
 * into the number that the event's logic works with.
 */
#include "events/chapter/ChapEvent.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "base/time/DateTime.h"
#include "campaign/kickoff/MatchBoard.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/TeamRepository.h"
#include "events/chapter/ChapterEventLogic.h"
#include "events/chapter/ItemRewardEvent.h"
#include "events/chapter/PopupEventCtrl.h"
#include "events/chapter/itemEvent.h"
#include "matchday/MatchKind.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/PairText.h"
#include "state/common/ResourceLoadUtils.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(ChapEvent, Component,
          FIELDS(matches, pbMatch, listRewards, board, txtTitle, txtHistory, txtOldResult, txtDate, txtEnegry, txtHint, imgClubOppened,
                 kickOff, btnReward) HANDLERS(ClickReward, GoToPrepare))

using namespace ChapterEventLogic;

static Teams OpponentOf(const EventMatch& match) { return TeamRepository::GetTeamInDbByIndex(match.OPPONENID).value(); }

void ChapEvent::OnCreate() {
    // Refresh indexes these buttons by their place in the chapter, so all ten must exist before
    // the first Open.
    for (int i = 0; i < matchesPerChapter; i++) listButton.push_back(pbMatch.Make<itemEvent>(matches.Get()));
    txtEnegry->SetText(-MatchKindConfig::Of(MatchKind::ChapterEvent).energy);
}

// Button 3 of chapter 2 is position 10 + 3 = 13.
int ChapEvent::Position() const { return FirstPosition(numberChap) + numberListButton; }

void ChapEvent::Open(int chapter) {
    numberChap = chapter;
    object().SetActive(true);
    txtTitle->SetText(Texts::Format("Chapter {0}", chapter));
    FillListButton();
}

void ChapEvent::FillListButton() {
    numberListButton = DefaultButton(numberChap);
    // Slots 0 to 2 are the packs for whole chapters, and the pairs follow them: chapter 2 has
    // slots 5 and 6.
    for (int i = 0; i < std::ssize(listRewards); i++) listRewards[i]->SetData(2 * numberChap + 1 + i);
    Refresh();
}

void ChapEvent::ClickListButton(int id) {
    SoundMaster::SoundClick(UiSound::Select);
    numberListButton = id;
    Refresh();
}

void ChapEvent::Refresh() {
    for (int i = 0; i < matchesPerChapter; i++) listButton[i]->SetData(FirstPosition(numberChap) + i, i == numberListButton);
    // Chapter 1 hints at the next unlock only while fewer than 10 matches are won; after that its
    // page has nothing left to wait for.
    txtHint->SetKey(Wins() < FirstPosition(numberChap + 1) ? NextUnlock() : "");
    const EventMatch match = MatchAt(Position());
    ShowMatch(match);
    ShowHistory(match);
    // CLAIM 0 is a reward that waits to be taken.
    match.CLAIM == 0 ? btnReward->SwitchToGreen() : btnReward->SwitchToBlue();
    CanKickOff(Position()) ? kickOff->SwitchToYellow() : kickOff->SwitchToGray();
    kickOff->GetButton()->SetResponsive(CanKickOff(Position()));
    // Read after the switch above, so the energy takes the colour the label has now.
    txtEnegry->SetColor(kickOff->Label()->Color());
}

void ChapEvent::ShowMatch(const EventMatch& match) {
    const Teams club = OpponentOf(match);
    // Taken from the row's ID, so a match is shown on the same ground at every visit.
    const int ground = match.ID % Pairing::grounds;
    board->Show({club, TeamStrengthLogic::CalculatorCollectiveStrength(), CampaignLogic::StrengthOf(club), ground, {}});
    if (match.STATUS == 1) board->ShowWin(match.MYSCORE, match.OPPONENDSCORE);
}

// "21/3/2021" in the table.
static std::string ShownDate(const std::string& stored) {
    int day = 0, month = 0, year = 0;
    std::sscanf(stored.c_str(), "%2d/%2d/%4d", &day, &month, &year);
    // The stored day and month may have one digit, but the format wants two: "21/3/2021" becomes
    // "21/03/2021".
    const auto date = DateTime::Parse(Padded(day, 2) + "/" + Padded(month, 2) + "/" + Padded(year, 4), "dd/MM/yyyy");
    // The call with a DateTime goes to another overload, not back into this function. A text that
    // can't be parsed is shown as it is stored.
    return date ? ShownDate(*date) : stored;
}

// A final has no history: there the user writes it.
void ChapEvent::ShowHistory(const EventMatch& match) {
    const bool isFinal = numberListButton == matchesPerChapter - 1;
    const std::string finalResult = match.STATUS == 1 ? PairText(match.OPPONENDSCORE, match.MYSCORE) : "vs";
    imgClubOppened->SetPicture(ResourceLoadUtils::LoadTeamImageByID(ClubLabel::CrestOf(isFinal ? ClubLabel::user : match.OPPONENID)));
    txtHistory->SetKey(isFinal ? "Final" : match.STATUS == 1 ? "Previous meeting" : "Last meeting");
    txtDate->SetText(isFinal ? " " : ShownDate(match.DATE));
    txtOldResult->SetText(isFinal ? finalResult : match.OLDSCORE);
}

void ChapEvent::ClickReward() { object().FindAbove<PopupEventCtrl>()->ShowPopupRewards(Position()); }

void ChapEvent::GoToPrepare() {
    // Asked again here, whatever the button looks like: a closed match or one already won must not
    // start.
    if (!CanKickOff(Position())) return;
    SoundMaster::SoundClick(UiSound::Select);
    MatchSource::Open(MatchKind::ChapterEvent, MatchAt(Position()).OPPONENID);
}
