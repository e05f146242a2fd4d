/*
 * Fills the final standings and, for a champion, leads on to a second panel. SetData works out the
 * user's rank once and keeps it; Clickcontinue reads that stored rank for its sound and to choose
 * between closing and celebrating. SetData therefore has to run before the button can be pressed.
 */
#include "leagues/daily/PopupFinalResultLeague.h"

#include "leagues/daily/CheckNewDayLeague.h"
#include "leagues/daily/RankLeagueController.h"
#include "motion/Tween.h"
#include "services/Services.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"

COMPONENT(PopupFinalResultLeague, Component,
          FIELDS(objPopup, objChampion, standings, txtRankCurrent, txtClub, txtClubChampion, imgRankdecord, imgClub, imgClubChampion)
              HANDLERS(Clickcontinue))

void PopupFinalResultLeague::SetData() {
    constexpr int medals = 3;
    // Clickcontinue leaves this panel up, so a later showing has to put it away first.
    objChampion->SetActive(false);
    objPopup->SetActive(true);
    standings->UpdateDataRank();
    rankcurrent = CheckNewDayLeague::RankOfUser();
    txtRankCurrent->SetText(rankcurrent);
    ClubLabel::Show(ClubLabel::user, imgClub, txtClub);
    // Rank 3 shows the picture "medals/3" and hides the number; rank 4 shows its number, and no
    // picture is asked for.
    imgRankdecord->object().SetActive(rankcurrent <= medals);
    txtRankCurrent->object().SetActive(rankcurrent > medals);  // a medal bears its number
    if (rankcurrent <= medals) imgRankdecord->SetPicture("medals/" + std::to_string(rankcurrent));
    Analytics::Get().Send("Finish_At_Top_" + std::to_string(rankcurrent));
}

void PopupFinalResultLeague::Clickcontinue() {
    SoundMaster::SoundClick(rankcurrent == 1 ? UiSound::BigReward : UiSound::Click);
    objPopup->SetActive(false);
    if (rankcurrent != 1) return;
    ClubLabel::Show(ClubLabel::user, imgClubChampion, txtClubChampion);
    objChampion->SetActive(true);
    Tween::Scale(*objChampion->FindChild("sheet"), 1, 0.5).From(0.4f).Ease(Ease::OutBack);
}
