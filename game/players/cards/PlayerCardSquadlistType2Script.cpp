/*
 * Shows the same card as a row, with the level written against its maximum and no stars or frame.
 * Being chosen is shown by the row's background and text colours, through the overridden SetClick
 * and SetNotClick, which the squad list's taps end in.
 */
#include "players/cards/PlayerCardSquadlistType2Script.h"

#include "base/Texts.h"
#include "data/tables/TrainingLogic.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(PlayerCardSquadlistType2Script, PlayerCardSquadlistScript)

void PlayerCardSquadlistType2Script::SetCardInfoSquadlist(const Footballer& footballer, int ind, bool inLineUp) {
    Set(footballer, ind, inLineUp);
    Fill(CardData(footballer), {.frame = RankOf::Nobody, .loading = CardOptions::LaterFromEmpty});
    // GetLevelMax reads the kept record, so Set must have run. Level 12 of at most 40 reads "Lv
    // 12/40".
    if (tmpLevel) tmpLevel->SetText(Texts::Format("Lv {0}", std::to_string(footballer.LEVEL) + "/" + std::to_string(GetLevelMax())));
    CheckDotTraining(footballer.LEVEL);
}

int PlayerCardSquadlistType2Script::GetLevelMax() const {
    const int rank = RankFrom(RankOf::Squad, CardData(_Footballer()));
    // Without a rank it counts as one of the highest.
    return TrainingLogic::GetLevelMax(rank < 1 ? TrainingLogic::topStar : rank, _Footballer().LEVEL);
}

void PlayerCardSquadlistType2Script::ClickToCard() {
    // A second tap on the chosen row does nothing, not even a sound.
    if (isChosen) return;
    SoundMaster::SoundClick();
    SquadListScreen::Instance->SetAllNotCLick();
    SetClick();
}

void PlayerCardSquadlistType2Script::ShowChosen(bool isChosenNow) {
    isChosen = isChosenNow;
    imgBg->SetLook(isChosen ? "rowCardChosen" : "rowCard");
    for (const auto& label : {tmpOvr, tmpRole, tmpName, tmpLevel})
        if (label) label->SetColor(isChosen ? Color{255, 255, 255} : Color{66, 68, 95});
}
