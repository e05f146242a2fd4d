/*
 * Writes one entry into a table row, setting or hiding each part anew so that a row can be reused
 * for another club.
 */
#include "shell/frames/ClubRow.h"

#include "base/Numbers.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ClubRow, Component, FIELDS(placeText, clubName, medal, crest, flag) OPTIONAL(figures, look, hasMedals))

void ClubRow::Show(const Entry& entry) {
    // Places 1 to 3 show a medal instead of a number, unless the layout turns medals off.
    const bool isMedal = hasMedals && entry.place >= 1 && entry.place <= 3;
    medal->object().SetActive(isMedal);
    if (isMedal) medal->SetPicture("medals/" + std::to_string(entry.place));
    placeText->object().SetActive(!isMedal);
    placeText->SetText(entry.place > 0 ? N0(entry.place) : entry.unplaced);
    crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(entry.club));
    flag->object().SetActive(!entry.nation.empty());
    if (!entry.nation.empty()) flag->SetPicture(ResourceLoadUtils::LoadNationalImageID(entry.nation));
    clubName->SetText(entry.name);
    // Texts without a figure are emptied; surplus figures are ignored.
    for (std::size_t i = 0; i < figures.size(); i++) figures[i]->SetText(i < entry.figures.size() ? entry.figures[i] : "");
    // The entry's own look wins over the mark for the player's club.
    Find<Image>()->SetLook(!entry.look.empty() ? entry.look : entry.isOwn ? "listRowOwn" : look);
}
