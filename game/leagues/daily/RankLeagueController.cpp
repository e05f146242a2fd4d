#include "leagues/daily/RankLeagueController.h"

#include "base/Utf8.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(RankItemLeague, Component, FIELDS(txtPlace, txtnamClub, imgClub, figures))
COMPONENT(RankLeagueController, Component, FIELDS(rows, row))

void RankItemLeague::SetRankClub(int place, const RankLeague& row) {
    txtPlace->SetText(place);
    ClubLabel::Show(row.ID, imgClub, txtnamClub);
    txtnamClub->SetText(CutToUtf16(txtnamClub->GetText(), 3));
    const std::array values{row.P, row.W, row.D, row.L, row.GD, row.PTS};
    for (std::size_t i = 0; i < figures.size(); i++) figures[i]->SetText(values.at(i));
    Find<Image>()->SetOpacity(row.ID == ClubLabel::user ? 1 : 0);
}

void RankLeagueController::UpdateDataRank() {
    int place = 0;
    for (const RankLeague& club : CheckNewDayLeague::Standings()) {
        if (place == std::ssize(itemRanks)) itemRanks.push_back(row.Make<RankItemLeague>(rows.Get()));
        itemRanks[place]->SetRankClub(place + 1, club);
        place++;
    }
}
