/*
 * Shows the day's opponents as LoadRanking stored them, and leads from an unplayed one to its
 * match. The opponents and the results are stored apart: a row gets its opponent from the panel,
 * but looks up its result by its own index. A click checks the result and the line-up before it
 * saves the opponent's deck and opens the match.
 */
#include "ranking/older/PopupMatchRanking.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "matchday/MatchKind.h"
#include "ranking/RankingTexts.h"
#include "ranking/older/LoadRanking.h"
#include "ranking/rules/ForeignLineUp.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"

COMPONENT(RankingMatchItem, Component,
          FIELDS(tmpTeamName, tmpCollectiveStrength, imgTeam, objPlay, objWin, objLose, objDraw) OPTIONAL(indexMatch) HANDLERS(Click))
COMPONENT(PopupMatchRanking, Component, FIELDS(listRanking, txtYourElo, txtMatchRemaining, noOpponents))

int PopupMatchRanking::MatchesLeft() {
    // Counts the stored results, not the opponents: with one match won and two not played it gives
    // 2, shown as "2/3".
    return static_cast<int>(std::ranges::count(CompetitionPreferences::GetMatchDayRanking(), LoadRanking::NotPlayed));
}

void PopupMatchRanking::LoadData() {
    const auto opponents = LoadRanking::Load3TeamRankings();
    noOpponents->SetActive(opponents.empty());
    for (std::size_t k = 0; k < listRanking.size(); k++) {
        // Rows without an opponent are hidden; with two opponents the third row disappears.
        // Opponents beyond the last row are left out.
        listRanking[k]->object().SetActive(k < opponents.size());
        if (k < opponents.size()) listRanking[k]->SetData1(opponents[k]);
    }
    // Until this flag is 1 the Elo is shown as not available, whatever number is stored.
    const bool isRanked = CompetitionPreferences::GetFistRankingElo() == 1;
    txtYourElo->SetText(isRanked ? N0(CompetitionPreferences::GetEloRanking()) : Texts::Find("N/A"));
    txtMatchRemaining->SetText(std::to_string(MatchesLeft()) + "/3");
}

// Reads the preferences anew on each call, so a click sees the current result even if the row was
// filled earlier. An index outside the stored results throws.
int RankingMatchItem::Result() const { return CompetitionPreferences::GetMatchDayRanking().at(indexMatch); }

void RankingMatchItem::SetData1(const DeckDataRanking& opponent) {
    _deckDataRanking = opponent;
    tmpTeamName->SetText(opponent.national);
    tmpCollectiveStrength->SetText(N0(opponent.collectiveStrength));
    imgTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(opponent.idclub));
    // The four objects exclude one another, as each stands for a different result.
    objPlay->SetActive(Result() == LoadRanking::NotPlayed);
    objWin->SetActive(Result() == LoadRanking::Won);
    objDraw->SetActive(Result() == LoadRanking::Drawn);
    objLose->SetActive(Result() == LoadRanking::Lost);
}

void RankingMatchItem::Click() {
    SoundMaster::SoundClick();
    if (Result() != LoadRanking::NotPlayed) return;
    ForeignLineUp::CheckDataRankingAgain(_deckDataRanking);
    if (!ForeignLineUp::IsPlayable(_deckDataRanking)) return RankingTexts::ShowNoTeam();
    // The deck has to be saved before the match is opened, so that the chosen opponent is already
    // in place by then.
    DeckPrefers::SaveDeckDataRanking(_deckDataRanking);
    MatchSource::Open(MatchKind::Ranking);
}

void RankingMatchItem::BackToHome() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->HideCurrent();
}
