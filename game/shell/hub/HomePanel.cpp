/*
 * Fills the career screen's middle from saved data. LoadData writes the user's names, crest and
 * strength into every card that shows them, then leaves each opponent to its own step: campaign,
 * daily match and league. The ratings of the three lines come last. Nothing here refreshes itself,
 * so LoadData has to be called again after a change.
 */
#include "shell/hub/HomePanel.h"

#include "base/Texts.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "data/competitions/NewLeagueReporitory.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "gameplan/deck/DeckFigures.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "matchday/MatchKind.h"
#include "matchday/daily/DailyMatchLogic.h"
#include "shell/hub/HubLock.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/PairText.h"
#include "shell/widgets/StrengthStars.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(HomePanel, Component,
          OPTIONAL(logoMyTeam, tmpTeamName, homeStarsDaily, homeStarsCampaign, homeStarsInformation, homeStarsLeague, awayStarsDaily,
                   awayStarsCampaign, awayStarsLeague)
              FIELDS(tmpPlayerName, tmpCampaignProgress, tmpCampaignLeague, tmpCampaignOpponent, tmpLeagueOpponent, tmpDailyOpponent,
                     tmpDailyScore, btnCampaign, btnDaily, btnLeague, logoCampaignOpponent, logoDailyOpponent, logoLeagueOpponent, imgDF,
                     imgMF, imgFW, listTxt, panelLockLeague) HANDLERS(PlayDailyMatch))

void HomePanel::LoadData() {
    tmpPlayerName->SetText(ProfilePreferences::GetPlayerName());
    for (const auto& name : tmpTeamName) name->SetText(ProfilePreferences::GetTeamName());
    const Picture crest = ResourceLoadUtils::LoadTeamImageByID(ProfilePreferences::LoadTeamIDPrefers());
    for (const auto& logo : logoMyTeam) logo->SetPicture(crest);

    const int strength = TeamStrengthLogic::CalculatorCollectiveStrength();
    for (const Stars* stars : {&homeStarsDaily, &homeStarsCampaign, &homeStarsInformation, &homeStarsLeague})
        StrengthStars::Show(*stars, strength);
    // The daily opponent's strength is worked out from the user's own, so it has to be computed
    // first.
    StrengthStars::Show(awayStarsDaily, DailyMatchLogic::OpponentStrength(strength));
    ShowCampaign();
    ShowDailyMatch();
    ShowLeague();
    ShowLines();
}

void HomePanel::ShowCampaign() {
    const auto now = CampaignPosition::Now();
    tmpCampaignProgress->SetText(now.Progress());
    btnCampaign->Label()->SetKey(now.PlayKey());
    tmpCampaignLeague->SetKey(now.league.NAME);
    ClubLabel::Show(now.opponent.ID, logoCampaignOpponent, tmpCampaignOpponent);
    StrengthStars::Show(awayStarsCampaign, CampaignLogic::StrengthOf(now.opponent));
}

// Once it is won, it can only be looked at.
void HomePanel::ShowDailyMatch() {
    const DailyMatchResult& day = LocalCachingHome::DailyMatch;
    ClubLabel::Show(day.TeamId, logoDailyOpponent, tmpDailyOpponent);
    // Until the match is played the cached scores mean nothing, and "vs" stands in their place.
    tmpDailyScore->SetText(day.Played ? PairText(day.MyScore, day.OtherScore) : "vs");
    btnDaily->Label()->SetKey(day.Played ? "Results" : "Play");
}

void HomePanel::PlayDailyMatch() {
    SoundMaster::SoundClick(UiSound::Select);
    MatchSource::Open(MatchKind::Daily);
}

// The next of the user's three matches of the day, which are played in their order; after them the last.
void HomePanel::ShowLeague() {
    ShowLock(panelLockLeague, !HubGates::IsOpen(HubGates::DailyLeague));
    // The saved day can lie outside the season: 0 is shown as day 1, and a day past the end as the
    // last one. In the latter case matchDay stays greater than day, which the button's label uses
    // below.
    const int matchDay = CompetitionPreferences::GetMatchDayInLeague(), day = std::clamp(matchDay, 1, CheckNewDayLeague::matchDays);
    const std::vector<int> ids = NewLeagueReporitory::GetListIDforDay(day);
    // front() needs at least one match; with none, the card keeps what it showed.
    if (ids.empty()) return;
    auto match = NewLeagueReporitory::GetMatchForPlayer(ids.front());
    // Goes on while the match at hand has been played, and stops at the last one. With KICKED at
    // 1, 0, 0 it ends on the second match; with 1, 1, 1 on the third, whose KICKED then still
    // tells that the day is over.
    for (std::size_t next = 1; next < ids.size() && match->KICKED == 1; next++) match = NewLeagueReporitory::GetMatchForPlayer(ids[next]);
    btnLeague->Label()->SetKey(matchDay > day || match->KICKED == 1 ? "Results" : "Play");
    // An IDAWAY of 0 is the user, so the opponent is at home: IDHOME 12 and IDAWAY 0 give 12.
    // Otherwise the away team is taken.
    const auto opponent = TeamRepository::GetTeamInDbByIndex(match->IDAWAY == 0 ? match->IDHOME : match->IDAWAY);
    if (!opponent) return;  // the league hasn't been drawn yet
    ClubLabel::Show(opponent->ID, logoLeagueOpponent, tmpLeagueOpponent);
    StrengthStars::Show(awayStarsLeague, CheckNewDayLeague::StrengthOf(*opponent));
}

std::array<int, 3> HomePanel::CaculatorFWMFDF() {
    // The ratings come with the attack first and are returned with the defence first, the order in
    // which ShowLines lists its bars. The casts cut off fractions, so 78.9 becomes 78.
    const auto [attack, midfield, defence] = DeckFigures::SavedLineRatings();
    return {static_cast<int>(defence), static_cast<int>(midfield), static_cast<int>(attack)};
}

void HomePanel::ShowLines() {
    const auto means = CaculatorFWMFDF();
    const std::array bars{imgDF, imgMF, imgFW};
    for (std::size_t line = 0; line < means.size(); line++) {
        // A rating of 78 fills 0.78 of the bar. The texts in listTxt have to stand in the same
        // order as the bars, and there must be three of them, or at() throws.
        bars[line]->SetFill(static_cast<float>(means[line]) / 100);
        listTxt.at(line)->SetText(means[line]);
    }
}
