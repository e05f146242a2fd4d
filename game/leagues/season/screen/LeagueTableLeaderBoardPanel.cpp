/*
 * Shows the season's club table and its top scorers under tabs. A tab press goes through
 * OnOpenPage, which selects the tab, shows its page alone and then calls Refresh, and that fills
 * the page by the chosen tab. Both lists are worked out from the recorded match days at each
 * filling, and the function that fills the rows holds its own copy of the result.
 */
#include "leagues/season/screen/LeagueTableLeaderBoardPanel.h"

#include "base/Figures.h"
#include "data/players/InformationRepository.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "leagues/season/rules/SeasonTables.h"
#include "leagues/season/screen/SeasonLooks.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "shell/frames/ClubRow.h"
#include "shell/frames/TabStrip.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "ui/lists/LongList.h"

COMPONENT(ClubLeaderBoardPanel, Component, FIELDS(clubs))
COMPONENT(TopScorerSeasonLeagueElement, Component,
          FIELDS(rankText, namePlayerText, nameClubText, matchesText, goalsText, perMatchText, iconClubImage, playerCardPitchHome))
COMPONENT(TopScorerPanel, Component, FIELDS(scorers, noScorers))
COMPONENT(LeagueTableLeaderBoardPanel, Component, FIELDS(tabs, clubLeaderBoardPanel, topScorerPanel, pages) HANDLERS(OnOpenPage))

void ClubLeaderBoardPanel::OnOpenPanel() {
    const auto table = SeasonTables::Clubs(SeasonLeagueDataManager::Instance->LIST_MATCH_LEAGUE());
    clubs->Show<ClubRow>(std::ssize(table), [table](ClubRow& row, int i) {
        // The names bind by position to the members of ClubPointMatch, so a new order there would
        // shift the columns here without an error.
        const auto [club, played, wins, draws, losses, points] = table.at(i);
        const int label = SeasonLooks::LabelOf(club);
        ClubRow::Entry entry{.place = i + 1, .club = ClubLabel::CrestOf(label), .name = ClubLabel::NameOf(label)};
        entry.isOwn = club == Season::userClub;
        for (const int figure : {played, wins, draws, losses, points}) entry.figures.push_back(std::to_string(figure));
        row.Show(entry);
    });
    clubs->ScrollToTop();
}

void TopScorerSeasonLeagueElement::SetUi(int rank, const ScorerInformationRanking& scorer) {
    const bool isUser = scorer.IdClub == Season::userClub;
    const int label = SeasonLooks::LabelOf(scorer.IdClub);
    auto player = SeasonLeagueDataManager::Instance->Scorer(scorer.Id, scorer.IdClub);
    const auto biography = InformationRepository::GetInformationByID(scorer.Id);
    Find<Image>()->SetLook(isUser ? "listRowOwn" : "listRow");
    rankText->SetText(rank);
    namePlayerText->SetText(player && biography ? biography->NAME : "");
    ClubLabel::Show(label, iconClubImage, nameClubText);
    matchesText->SetText(scorer.Matches);
    goalsText->SetText(scorer.Goals);
    perMatchText->SetText(Decimal(scorer.PerMatch(), 1));
    playerCardPitchHome->object().SetActive(player.has_value());
    if (player && isUser) playerCardPitchHome->SetDataPlayer(*player);
    if (!player || isUser) return;
    // Only the part before the first dash is kept, and the crest's number follows it: with crest
    // 12, 1034-7 becomes 1034-12. Without a dash the whole text is kept, so 1034 gives 1034-12 as
    // well. The change is made to this function's own copy of the player.
    player->IMAGEID =
        player->IMAGEID.substr(0, player->IMAGEID.find('-')) + "-" + std::to_string(ClubLabel::CrestOf(label));  // this club's shirt
    playerCardPitchHome->SetDataPlayerTopScorersSeasonLeague(*player);
}

void TopScorerPanel::OnOpenPanel() {
    using Row = TopScorerSeasonLeagueElement;
    const auto best = SeasonTables::GetListTopScorer(SeasonLeagueDataManager::Instance->LIST_MATCH_LEAGUE());
    noScorers->SetActive(best.empty());
    scorers->Clear();
    scorers->Show<Row>(std::ssize(best), [best](Row& row, int i) { row.SetUi(i + 1, best.at(i)); });
    scorers->ScrollToTop();
}

void LeagueTableLeaderBoardPanel::OnOpenPage(int page) {
    SoundMaster::SoundClick();
    tabs->Select(page);
    // A press on the open tab ends here, so its list is neither counted again nor scrolled back to
    // the top.
    if (pages.at(page)->IsActive()) return;
    for (int i = 0; i < std::ssize(pages); i++) pages[i]->SetActive(i == page);
    Refresh();
}

void LeagueTableLeaderBoardPanel::Refresh() {
    if (tabs->Chosen() == Clubs) clubLeaderBoardPanel->OnOpenPanel();
    if (tabs->Chosen() == TopScorers) topScorerPanel->OnOpenPanel();
}

void LeagueTableLeaderBoardPanel::OnDisable() {
    // A page left active would make OnOpenPage return before Refresh at the next opening, and the
    // old figures would stay.
    for (const auto& page : pages) page->SetActive(false);
}
