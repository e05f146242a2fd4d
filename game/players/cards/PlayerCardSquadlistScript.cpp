/*
 * Fills a player card for lists and answers the taps on it. A fill first keeps the player's record
 * in _footballer, then writes the level and leaves the other parts to Fill, with a choice of whose
 * star rank gives the stars and the frame. The tap handlers read the kept record later, so a card
 * has to be filled before a tap on it means anything. Whether it is chosen for release is held in
 * _selected and told to SellPlayerPanel, and the two have to agree.
 */
#include "players/cards/PlayerCardSquadlistScript.h"

#include "base/Texts.h"
#include "buildings/house/PopupTrainingHouseCtrl.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "events/europack/PopupCtrlEuroPack.h"
#include "players/sale/SellPlayerPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/PlayerStars.h"
#include "shop/allstars/PopupTeamofTheSeasonCtrl.h"
#include "training/PopupTraining.h"
#include "training/TrainingDue.h"
#include "training/TrainingScreen.h"

// Parts under OPTIONAL may be absent from a layout, which is why the code below tests them before
// use.
COMPONENT(PlayerCardSquadlistScript, BaseCard,
          FIELDS(imgAvatar, tmpOvr, tmpRole, tmpName)
              OPTIONAL(imgBg, imgFg, imgStars, imgCondition, imgNationnal, imgTeam, tmpLevel, imgInLineUp, imgSelection, dotTraining,
                       objCLick, btnRelease, isPreviewOnly, isRelease)
                  HANDLERS(ClickToCard, ClickToCardForEuroPack, ClickToCardForTeamOftheSeason, ClickCardForBuilding,
                           CLickCardChangeTraining, ClickCardForChooseRankUp))

// By frame, the highest first.
static Picture FramePicture(const char* part, int idx) {
    // There are seven frames, 0 to 6, and an index beyond them takes the nearest: 9 loads frame 6,
    // -1 loads frame 0.
    return Picture::Load("frames/card-" + std::string(part) + "-" + std::to_string(std::clamp(idx, 0, 6)));
}

static void ShowIfThere(const Ref<Object>& part, bool isShown) {
    if (part) part->SetActive(isShown);
}

// Whom it shows, and the marks that follow from it at once: what a tap may do never waits for a load.
void PlayerCardSquadlistScript::Set(const Footballer& footballer, std::optional<int> ind, bool inLineUp) {
    _footballer = footballer;
    // Without an index the card keeps the one it had, so a caller of such a fill cannot rely on
    // _IndexOfFootballer().
    if (ind) _indexOfFootballer = *ind;
    isInLineUp = inLineUp;
    ShowIfThere(imgInLineUp, inLineUp);
}

void PlayerCardSquadlistScript::ShowLevel(int level) {
    if (tmpLevel) tmpLevel->SetText(Texts::Format("Lv {0}", level));
}

// Set has to come before CheckDotTraining, which looks up the team role by the ID of the kept
// record.
void PlayerCardSquadlistScript::SetCardInfo(const Footballer& footballer, int ind, bool inLineUp) {
    Set(footballer, ind, inLineUp);
    ShowLevel(footballer.LEVEL);
    Fill(CardData(footballer), {.stars = RankOf::Squad, .frame = RankOf::Squad});
    CheckDotTraining(footballer.LEVEL);
}

void PlayerCardSquadlistScript::SetCardInfo(const Footballer& footballer, bool inLineUp) {
    SetCardInfoforBuilding(footballer, inLineUp);
    // A card that is filled anew starts as not chosen; otherwise its next tap in ChangeRelease
    // would count as taking a player back.
    _selected = 0;
}

// Unlike the fill above it leaves _selected alone, and like it does not touch the training dot.
void PlayerCardSquadlistScript::SetCardInfoforBuilding(const Footballer& footballer, bool inLineUp) {
    Set(footballer, {}, inLineUp);
    ShowLevel(footballer.LEVEL);
    Fill(CardData(footballer), {.stars = RankOf::Squad, .frame = RankOf::Squad});
}

void PlayerCardSquadlistScript::SetCardInfoSquadlist(const Footballer& footballer, int ind, bool inLineUp) {
    Set(footballer, ind, inLineUp);
    ShowLevel(footballer.LEVEL);
    Fill(CardData(footballer), {.stars = RankOf::Squad, .frame = RankOf::Squad, .loading = CardOptions::LaterFromEmpty});
    CheckDotTraining(footballer.LEVEL);
}

void PlayerCardSquadlistScript::SetCardInfoSquadlist(const Footballer& footballer, bool inLineUp) {
    Set(footballer, {}, inLineUp);
    ShowLevel(footballer.LEVEL);
    Fill(CardData(footballer), {.stars = RankOf::Squad, .frame = RankOf::Squad, .loading = CardOptions::Later});
    _selected = 0;
}

// The record shows, the row says which team role's stars.
static CardData OfRow(const Footballer& footballer, const PlayersUse& row) {
    // Everything comes from the record but the team role, which is replaced by the row's, so that
    // RankOf::Row finds the stars of that role.
    CardData data(footballer);
    data.teamRole = row.TEAMROLEID;
    return data;
}

void PlayerCardSquadlistScript::SetCardInfo2NotOwn(const Footballer& footballer, int ind, const PlayersUse& playersUse, bool inLineUp) {
    Set(footballer, ind, inLineUp);
    ShowLevel(footballer.LEVEL);
    Fill(OfRow(footballer, playersUse), {.stars = RankOf::Row, .frame = RankOf::Catalogue});
}

// The kept record is emptied and gets only the row's ID, which is enough for the handlers that
// open a player's panel by ID. The level shown is therefore that of an empty Footballer and not
// one from the row. The index and the line-up flag stay as they were.
void PlayerCardSquadlistScript::FillCatalogue(const PlayersUse& row, RankOf frame) {
    _footballer = {};
    _footballer.ID = row.ID;
    ShowLevel(_footballer.LEVEL);
    Fill(CardData(row), {.stars = RankOf::Row, .frame = frame});
}
void PlayerCardSquadlistScript::SetCardInfo(const PlayersUse& playersUse) { FillCatalogue(playersUse, RankOf::Catalogue); }
void PlayerCardSquadlistScript::SetCardInfoByOvr(const PlayersUse& playersUse) { FillCatalogue(playersUse, RankOf::Rating); }
void PlayerCardSquadlistScript::SetCardInfoStarPass(const PlayersUse& playersUse, int typeCard) {
    FillCatalogue(playersUse, RankOf::Row);
    // Comes after the fill, so that the given frame replaces the one that follows from the row's
    // rank.
    SetCardSpriteAndFx(typeCard);
}

void PlayerCardSquadlistScript::SetStars(int cnt) { ShowPlayerStars(imgStars, cnt); }
// Turns the row into a rank first, then takes the same way as a plain count of stars.
void PlayerCardSquadlistScript::SetStars(const PlayersUse& playerUse) { SetStars(RankFrom(RankOf::Row, CardData(playerUse))); }

void PlayerCardSquadlistScript::SetConditionAndNational(const Information& information) { ShowInformation(information); }

// Changes the frame and the kept record but no text or picture of the player, so it suits a card
// whose other parts are filled separately. The variants differ in whose rank picks the frame;
// those that take a row leave the record alone too.
void PlayerCardSquadlistScript::SetCardRareUI(const Footballer& footballer, bool inLineUp) {
    ShowFrame(RankFrom(RankOf::Squad, CardData(footballer)));
    Set(footballer, {}, inLineUp);
}
void PlayerCardSquadlistScript::SetCardRareUINotOwn(const Footballer& footballer, bool inLineUp) {
    ShowFrame(RankFrom(RankOf::Catalogue, CardData(footballer)));
    Set(footballer, {}, inLineUp);
}
void PlayerCardSquadlistScript::SetCardRareUI(const PlayersUse& footballer) {
    ShowFrame(RankFrom(RankOf::Catalogue, CardData(footballer)));
}
void PlayerCardSquadlistScript::SetCardRareUIByOvr(const PlayersUse& footballer) {
    ShowFrame(RankFrom(RankOf::Rating, CardData(footballer)));
}

void PlayerCardSquadlistScript::SetCardSpriteAndFx(int idx) {
    // Back and front belong together: a layout that lacks one of them gets neither picture, and no
    // effects.
    if (!imgBg || !imgFg) return;
    imgBg->SetPicture(FramePicture("back", idx));
    imgFg->SetPicture(FramePicture("front", idx));
    // The effects are given the front picture, so it must have been set before this.
    ShowEffects(idx, imgFg->GetPicture());
}

// Shows when his stars allow another training level, and the gathered experience and the coins are enough for it.
void PlayerCardSquadlistScript::CheckDotTraining(int _level) {
    if (!dotTraining) return;
    const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(_footballer.ID);
    // The level to test may differ from the kept one, so it goes into a copy and the card's own
    // record stays unchanged. Without a team role the dot is hidden.
    Footballer player = _footballer;
    player.LEVEL = _level;
    dotTraining->SetActive(role && TrainingDue().Is(player, *role));
}

void PlayerCardSquadlistScript::ClickToCard() {
    SoundMaster::SoundClick();
    // Two flags from the layout decide what a tap does. A card that is not for preview becomes the
    // marked one of the squad list; a preview card reacts only if it is for release, and otherwise
    // there is just the sound.
    if (!isPreviewOnly) {
        // Clearing comes first, since afterwards it could take away the mark that this card has
        // just got.
        SquadListScreen::Instance->SetAllNotCLick();
        SetClick();
    } else if (isRelease)
        ChangeRelease();
}

void PlayerCardSquadlistScript::ClickToCardForEuroPack() {
    SoundMaster::SoundClick();
    PopupCtrlEuroPack::ShowPanelInforPlayer(_footballer.ID);
}
void PlayerCardSquadlistScript::ClickToCardForTeamOftheSeason() {
    SoundMaster::SoundClick();
    PopupTeamofTheSeasonCtrl::Instance->ShowPanelInforPlayer(_footballer.ID);
}
void PlayerCardSquadlistScript::ClickCardForBuilding() {
    PopupTrainingHouseCtrl::ClickCard(this);
    // The mark goes on last, so this card ends up marked whatever the popup does with the marks
    // while it handles the tap.
    ShowSelection(true);
}
void PlayerCardSquadlistScript::CLickCardChangeTraining() {
    // The record is handed over before the popup closes, while the card that holds it is still in
    // use.
    TrainingScreen::LoadData(_footballer);
    PopupTraining::ClosePopup();
}
void PlayerCardSquadlistScript::ClickCardForChooseRankUp() {
    PopupTraining::ClickCard(this);
    ShowSelection(true);
}

void PlayerCardSquadlistScript::SetNotClick() { ShowIfThere(objCLick, false); }
void PlayerCardSquadlistScript::SetClick() { ShowIfThere(objCLick, true); }
void PlayerCardSquadlistScript::ShowSelection(bool isShown) { ShowIfThere(imgSelection, isShown); }

// Switches the choice for release on or off. Taking a player back needs no permission, while
// adding one is refused for a player in the line-up or when the panel accepts no more.
void PlayerCardSquadlistScript::ChangeRelease() {
    const auto& panel = SellPlayerPanel::Instance;
    if (_selected == 1) {
        _selected = 0;
        panel->RemoveFootballerRelease(_footballer);
    } else if (isInLineUp || !panel->CanSelect()) {
        // The flag tells the panel which reason applies. The line-up is tested first, so it is the
        // reason given even if the panel would refuse as well.
        panel->PopupNotice(isInLineUp);
    } else {
        _selected = 1;
        panel->AddFootballerRelease(_footballer);
    }
    // Drawn from _selected after all three branches, so a refused tap leaves the card unmarked.
    ShowSelection(_selected == 1);
}

// Resets this card only. SellPlayerPanel is not told, so a player who was added there has to be
// removed from it separately.
void PlayerCardSquadlistScript::ResetRelease() {
    _selected = 0;
    ShowSelection(false);
    if (btnRelease) btnRelease->SetResponsive(true);
}
