/*
 * Shows the matches of the current league day as pages, with the ground, the table and either the
 * kick-off button or a countdown to the next league. LoadData first has LoadCards fill cards from
 * the fixtures; SetIdMatch then takes the page in view as shown, and the kick-off button, the
 * ground and the arrows follow from that card. GoToPrepare opens the match of the shown card or
 * explains why it can't be played. The cards are a copy, so they go stale until LoadCards runs
 * again.
 */
#include "leagues/daily/LeagueScreen.h"

#include "base/Texts.h"
#include "campaign/GroundConditions.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/TeamRepository.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/PopupNewLeagueController.h"
#include "leagues/daily/RankLeagueController.h"
#include "leagues/fixtures/GroundStrip.h"
#include "leagues/fixtures/MatchDayLeague.h"
#include "matchday/MatchKind.h"
#include "shell/sound/SoundMaster.h"
#include "shell/topbar/HomeTopPanel.h"
#include "shell/widgets/ButtonSwitch.h"
#include "shell/widgets/Countdown.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/LocalCachingHome.h"
#include "ui/lists/Pager.h"

COMPONENT(LeagueScreen, BaseScreen,
          FIELDS(topPanel, pageTeams, matchDays, listDot, listObjLeftRight, listObjButtonAndTime, ground, panelRank, btnKickOff, txtDay,
                 txtTimeMatchRemain, txtTimeRemain) HANDLERS(SetIdMatch, ClickLeft, ClickRight, GoToPrepare, UpdateRank))

namespace {

using Rules = CheckNewDayLeague;

bool IsResultsDay() { return CompetitionPreferences::GetMatchDayInLeague() > Rules::matchDays; }
Teams ClubOf(int id) { return TeamRepository::ClubOrBlank(id); }

}  // namespace

void LeagueScreen::OnStart() { LoadData(); }

bool LeagueScreen::Reload() {
    Find<PopupNewLeagueController>()->CloseLists();  // they may be yesterday's; the final standings are still to be seen
    LoadData();
    return true;
}

void LeagueScreen::OnUncovered() {
    for (const auto& card : matchDays) card->SetMyTeam();
    topPanel->LoadData();
}

void LeagueScreen::LoadData(int) {
    // Comes first because SetIdMatch and MatchesLeft read the cards it fills.
    LoadCards();
    SetIdMatch();
    UpdateRank();
    CheckTimeReset();
    LoadDataResource();
    if (CompetitionPreferences::GetEndMatchResultMatch() == 1) Find<PopupNewLeagueController>()->OpenPopupResultMatch();
}

void LeagueScreen::LoadCards() {
    // On day 7 the cards are still those of day 6, now with their results.
    const int day = std::min(CompetitionPreferences::GetMatchDayInLeague(), Rules::matchDays);
    txtDay->SetText(IsResultsDay() ? Texts::Find("Results") : Texts::Format("Day {0}/{1}", day, Rules::matchDays));
    cards.clear();
    bool hasNext = false;
    for (const int id : NewLeagueReporitory::GetListIDforDay(day)) {
        const NewLeague match = NewLeagueReporitory::GetMatchForPlayer(id).value();
        const int page = static_cast<int>(cards.size());
        const bool isAway = match.IDAWAY == 0, isPlayed = match.KICKED == 1;
        // The first match not yet played becomes Next and those after it Locked; exchange notes
        // that one was found. A played card doesn't reach it, so one played match is followed by
        // Next and then Locked.
        const CardState state = isPlayed ? CardState::Played : std::exchange(hasNext, true) ? CardState::Locked : CardState::Next;
        cards.push_back({id, isAway ? match.IDHOME : match.IDAWAY, state});
        if (state == CardState::Next) pageTeams->SetPage(page);

        MatchDayLeague& card = *matchDays.at(page);
        // Rounds are numbered through the league: on day 3 the second page is round 3 * 2 + 1 + 1
        // = 8.
        card.SetRound(Rules::roundsOfDay * (day - 1) + page + 1, isPlayed);
        card.SetNote(isPlayed ? "" : IsResultsDay() ? "Missed" : "A missed match is lost.");
        card.SetMyTeam();
        card.SetRivalTeamLeague(cards.back().rival);
        // On the results day missed matches show a score too, the one drawn for them. The user's
        // goals come first, whichever side he played on.
        if (isPlayed || IsResultsDay())
            card.SetScore(isAway ? match.RESULTAWAY : match.RESULTHOME, isAway ? match.RESULTHOME : match.RESULTAWAY);
        else
            card.SetVS();
    }
}

void LeagueScreen::SetIdMatch() {
    shown = pageTeams->Page();
    SetKickOff();
    ground->Show(GroundConditions(ClubOf(cards.at(shown).rival)));
    for (int page = 0; page < std::ssize(listDot); page++) listDot[page]->SetLook(page == shown ? "leagueDotLit" : "leagueDot");
    // The left arrow is hidden on the first page and the right one on the last.
    listObjLeftRight.at(0)->SetActive(shown > 0);
    listObjLeftRight.at(1)->SetActive(shown < pageTeams->PageCount() - 1);
}

void LeagueScreen::TurnPage(int by) {
    pageTeams->ScrollToPage(pageTeams->Page() + by);
    SetIdMatch();
}

void LeagueScreen::SetKickOff() {
    // A missed match can still be Next on the results day, so the state alone isn't enough.
    if (cards.at(shown).state == CardState::Next && !IsResultsDay())
        btnKickOff->SwitchToYellow();
    else
        btnKickOff->SwitchToGray();
}

void LeagueScreen::SetIsKickOffAfterEndMatch() {
    // Changes only the copy in cards; a following match stays Locked until LoadCards runs again.
    cards.at(shown).state = CardState::Played;
    SetKickOff();
}

void LeagueScreen::GoToPrepare() {
    SetIdMatch();  // the pages may still be gliding
    const Card& card = cards.at(shown);
    // The gray button still takes clicks, and these two lines answer them with a notice.
    if (IsResultsDay() || card.state == CardState::Locked) return PopupNewLeagueController::NoticePreviousMatch();
    if (card.state == CardState::Played) return PopupNewLeagueController::NoticeKicked(MatchesLeft() == 0);
    SoundMaster::SoundClick(UiSound::Select);
    // Open is given only the kind and the rival, so the fixture's id is left here beforehand.
    LocalCachingHome::IdLeagueMatch = card.fixture;
    MatchSource::Open(MatchKind::DailyLeague, card.rival);
}

void LeagueScreen::UpdateRank() { panelRank->UpdateDataRank(); }

int LeagueScreen::MatchesLeft() const {
    return Rules::roundsOfDay - static_cast<int>(std::ranges::count(cards, CardState::Played, &Card::state));
}

void LeagueScreen::LoadDataResource() {
    topPanel->LoadData();
    txtTimeMatchRemain->SetText(std::to_string(MatchesLeft()) + "/3");
}

void LeagueScreen::CheckTimeReset() {
    const std::optional<DateTime> end = Rules::NextLeagueAt();
    // The button and the countdown exclude each other: the button goes once the start of the next
    // league is known.
    listObjButtonAndTime.at(0)->SetActive(!end);
    listObjButtonAndTime.at(1)->SetActive(end.has_value());
    if (end) txtTimeRemain->Start(*end);
}
