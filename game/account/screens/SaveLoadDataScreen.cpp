/*
 * Shows two games side by side and records which one the player keeps, without copying either.
 * Compare fills both columns, clears the last answer and opens the comparison panel; the handlers
 * then switch between that panel and the two confirmations. Close writes the answer and hides the
 * object, which ends the wait of a caller polling IsOpen, so Chosen has meaning once the screen is
 * closed.
 */
#include "account/screens/SaveLoadDataScreen.h"

#include "account/cloud/CloudCopy.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "base/time/TimeSpanText.h"
#include "buildings/BuildingLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "onboarding/FirstRun.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(SaveColumn, Component, FIELDS(imgClub, txtnameClub, values))
COMPONENT(SaveLoadDataScreen, Component,
          FIELDS(panelCompare, panelConfirmSave, panelConfirmLoad, BtnSave, BtnLoad, txtTitle, txtHint, device, cloud)
              HANDLERS(ConfirmSave, ConfirmLoad, Saved, Loaded, CancelConfirmation, ClosePopup))

static int LevelIn(const DataBuilding& buildings, int id) {
    // A building that isn't in the list counts as level 0.
    const auto found = std::ranges::find(buildings.listBuilding, id, &buildingItem::id);
    return found == buildings.listBuilding.end() ? 0 : found->level;
}

// The order of the figures must match the texts in values, eleven in number. Show assigns the
// result in one step, so a lookup that throws halfway leaves the dashes in place rather than a
// mixed column.
static std::vector<std::string> FiguresOfSave(const CloudSave& save) {
    const DataFormation& wallet = save.dataFormation;
    const int leagueId = save.dataCampaign.leagueCampaignID;
    const std::string league = Texts::Find(LeagueRepository::GetLeagueInDbById(leagueId).value().NAME);
    return {ToText(ParseTimeSpan(save.dataDeck.playTime).value_or(TimeSpan()), Texts::Find("{h}h{m}m")),
            Texts::Format("{0}: {1}/{2} EXP", wallet.level, N0(wallet.expPlayer), N0(LocalCachingHome::Exp.at(wallet.level))),
            N0(save.dataDeck.collectiveStrength),
            Texts::Format("{0}: {1}", league,
                          N0(save.dataCampaign.opponentIndex) + "/" + N0(std::ssize(TeamRepository::GetListTeamsByLeague(leagueId)))),
            BuildingLogic::SquadCount(std::ssize(save.dataDeck.Squad()), LevelIn(save.dataBuilding, TypeBuilding::Management)),
            N0(wallet.gem),
            N0(wallet.coin),
            N0(wallet.gk),
            N0(wallet.df),
            N0(wallet.mf),
            N0(wallet.fw)};
}

void SaveColumn::Show(const CloudSave* save) {
    if (save && save->dataDeck.isFirstTime < FirstRun::HasCaptain) save = nullptr;  // a deleted game has no club yet
    std::vector<std::string> figures(values.size(), "--");
    if (save) Guard("comparison", [&] { figures = FiguresOfSave(*save); });
    // When a save is shown, a twelfth text would make at throw, and this loop runs outside the
    // Guard.
    for (std::size_t i = 0; i < values.size(); ++i) values[i]->SetText(figures.at(i));
    imgClub->object().SetActive(save);
    if (save) imgClub->SetPicture(ResourceLoadUtils::LoadTeamImageByID(save->dataDeck.idclub));
    txtnameClub->SetText(save ? save->dataDeck.national : "--");
}

// A failed download is tested before an absent save, because an unread cloud may still hold a
// game.
static const char* HintOfComparison(const CloudCopy& copy, SaveLoadDataScreen::Choice offered) {
    using enum SaveLoadDataScreen::Choice;
    if (copy.download != Transfer::Done) return "The game in the cloud can't be read.";
    if (!copy.save) return "There is no game in the cloud yet.";
    if (offered == Either) return "The game in the cloud differs from the one on this device.";
    return offered == Save ? "This device's game will replace the one in the cloud."
                           : "The cloud's game will replace the one on this device.";
}

void SaveLoadDataScreen::Compare(const CloudCopy& copy, Choice offered) {
    offer = offered;
    chosen = Choice::None;
    object().SetActive(true);
    ShowOnly(panelCompare);
    // Stays empty if gathering fails, and the device's column then shows dashes.
    std::optional<CloudSave> own;
    Guard("comparison", [&] { own = CloudSave::Gather(); });
    device->Show(own ? &*own : nullptr);
    cloud->Show(copy.save ? &*copy.save : nullptr);
    txtTitle->SetKey(offer == Choice::Either ? "Which game do you want to keep?"
                     : offer == Choice::Save ? "Save to the cloud"
                                             : "Load from the cloud");
    txtHint->SetKey(HintOfComparison(copy, offer));
    BtnSave->SetActive(offer != Choice::Load);
    // Without a cloud save this button stays hidden even if Either or Load was offered; under Load
    // both buttons are then hidden.
    BtnLoad->SetActive(offer != Choice::Save && copy.save);
}

// One of the three panels ends up active, provided the one passed is among them.
void SaveLoadDataScreen::ShowOnly(const Ref<Object>& panel) {
    for (const auto& each : {panelCompare, panelConfirmSave, panelConfirmLoad}) each->SetActive(each == panel);
}

void SaveLoadDataScreen::Confirm(const Ref<Object>& panel) {
    SoundMaster::SoundClick();
    ShowOnly(panel);
}

// Who has two games to choose from may still want the other.
void SaveLoadDataScreen::CancelConfirmation() { offer == Choice::Either ? Confirm(panelCompare) : ClosePopup(); }

// The answer is stored before the object is hidden, since a caller may read it as soon as IsOpen
// turns false.
void SaveLoadDataScreen::Close(Choice choice) {
    SoundMaster::SoundClick();
    chosen = choice;
    object().SetActive(false);
}
