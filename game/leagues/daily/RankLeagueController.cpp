/*
 * Draws the daily league's table from the standings, which arrive already in order of place. The
 * controller makes a row for each club when it first needs one and fills the same rows again on
 * later calls. Each row shortens its club's name to three letters.
 */
#include "leagues/daily/RankLeagueController.h"

#include "base/Split.h"
#include "base/Utf8.h"
#include "leagues/daily/CheckNewDayLeague.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(RankItemLeague, Component, FIELDS(txtPlace, txtnamClub, imgClub, figures))
COMPONENT(RankLeagueController, Component, FIELDS(rows, row))

// Initials, articles and the titles that many clubs share.
static bool IsClubPrefix(const std::string& word) {
    constexpr std::array titles{"Atlético", "Deportivo", "Étoile", "Olympique", "Racing", "Real", "Royal", "Sporting", "Stade"};
    // Three plain capitals such as "AFC" count as initials, "Lin" doesn't. Shorter words, an empty
    // one included, are caught by their size alone.
    const bool isInitials = word.size() == 3 && std::ranges::all_of(word, [](char letter) { return letter >= 'A' && letter <= 'Z'; });
    return word.size() < 3 || isInitials || word.ends_with('.') || std::ranges::find(titles, word) != titles.end();
}

std::string RankItemLeague::GetFirstThreeCharacters(const std::string& name) {
    const std::vector<std::string> words = Split(name, ' ');
    // A name made of prefixes alone has no telling word and falls back to its own start: "Real FC"
    // gives "Rea".
    const auto telling = std::ranges::find_if_not(words, IsClubPrefix);
    return CutToUtf16(telling == words.end() ? name : *telling, 3);
}

void RankItemLeague::SetRankClub(int place, const RankLeague& row) {
    txtPlace->SetText(place);
    ClubLabel::Show(row.ID, imgClub, txtnamClub);
    // ClubLabel::Show has just written the club's name into this text, so the shortening must come
    // after it.
    txtnamClub->SetText(GetFirstThreeCharacters(txtnamClub->GetText()));
    const std::array values{row.P, row.W, row.D, row.L, row.GD, row.PTS};
    // A layout with fewer than six texts drops the last values; a seventh text would make at()
    // throw.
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
