#include "ranking/leaderboard/DetailInformationPlayerLeaderboard.h"

#include <ranges>

#include "account/LoadDataFromServerProgress.h"
#include "account/leaderboard/LeaderboardRecords.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "base/Utf8.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/cards/PitchPlaces.h"
#include "gameplan/cards/PlayerFormationScript.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(HolderCardLeaderboard, Component, FIELDS(playerFormationScript, loading))
COMPONENT(DetailInformationPlayerLeaderboard, Component,
          FIELDS(pitch, holder, notLoaded, iconClubImage, nameClubText, csText, taticText, formationText, campaignText, playTimeText,
                 userIdText) HANDLERS(ClickAvatar, OnCloseScreen))

void HolderCardLeaderboard::SetUiCompletedDownload(const PlayerFormationFirebase& trained,
                                                   const std::shared_ptr<PlayerFormation>& playerFormation) {
    loading->SetActive(false);
    playerFormationScript->object().SetActive(true);
    playerFormationScript->SetDataLeaderboardDetail(playerFormation, ShownRating(trained.attribute), ShownStars(trained.type));
}

void DetailInformationPlayerLeaderboard::SetUi(const LeaderBoardElementRanking& dataElement) {
    iconClubImage->SetPicture(ResourceLoadUtils::LoadTeamImageByID(dataElement.idClub));
    nameClubText->SetText(dataElement.nameClub);
    csText->SetText(N0(dataElement.collectiveStrength));
    formationText->SetText(std::string(FormationConfig::names.at(dataElement.formation)));
    playTimeText->SetText(dataElement.PlayTimeText());
    userIdText->SetText(Texts::Format("User ID: {0}", MaskString(CutToUtf16(dataElement.UserId, 128))));
    currentPlayerList = dataElement.ListMain();
    LoadPlayByFormation(dataElement.formation);
    TestLoadDetail(dataElement.UserId);
}

void DetailInformationPlayerLeaderboard::LoadPlayByFormation(int formationIndex) {
    for (const PlayerFormationParse& slot : SlotPick::InOrder(FormationLogic::GetFormation(formationIndex))) {
        listCard.push_back(holder.Make<HolderCardLeaderboard>(pitch.Get()));
        listCard.back()->rect().SetLocalPosition(PlaceOnPitch(slot, pitch->rect.Size()));
    }
}

void DetailInformationPlayerLeaderboard::TestLoadDetail(const std::string& userId) {
    const Ref<DetailInformationPlayerLeaderboard> panel = this;
    LoadDataFromServerProgress::DownloadFileLeaderboardDetailAsync(userId, [panel](const std::optional<DetailAllLeaderboard>& file) {
        if (!panel) return;
        panel->notLoaded->SetActive(!file);
        if (file) panel->ShowDetail(file->dataDetail);
    });
}

void DetailInformationPlayerLeaderboard::ShowDetail(const DetailDataLeaderboard& detail) {
    taticText->SetText(GetNameTactics(detail.teamTactic));
    SetNameCampaign(detail.indexLeague, detail.leagueCampaign);
    for (std::size_t i = 0; i < currentPlayerList.size(); i++) {
        const auto& starter = currentPlayerList[i];
        if (!starter) continue;
        const auto lastFirst = detail.listMain | std::views::reverse;
        const auto trained = std::ranges::find(lastFirst, starter->idOrigin, &PlayerFormationFirebase::idOrigin);
        if (trained != lastFirst.end()) listCard.at(i)->SetUiCompletedDownload(*trained, starter);
    }
}

void DetailInformationPlayerLeaderboard::ClickAvatar() {
    if (++clickCount >= 5) userIdText->object().SetActive(true);
}

void DetailInformationPlayerLeaderboard::OnCloseScreen() {
    SoundMaster::SoundClick();
    object().Destroy();
}

std::string DetailInformationPlayerLeaderboard::MaskString(const std::string& input) {
    const std::string shown = CutToUtf16(input, 5);
    return shown + std::string(Utf16Length(input) - Utf16Length(shown), '*');
}

std::string DetailInformationPlayerLeaderboard::GetNameTactics(int tactics) {
    const auto* tactic = TacticConfig::Find(tactics);
    return tactic ? Texts::Find(std::string(tactic->name)) : "";
}

void DetailInformationPlayerLeaderboard::SetNameCampaign(int indexLeague, int leagueCampaign) {
    const auto league = LeagueRepository::GetLeagueInDbById(indexLeague);
    if (!league || league->TYPE == 0) return campaignText->SetText("");  // none of the campaign's
    std::string name;
    std::istringstream words(league->NAME);
    for (std::string word; words >> word;)
        if (word != "League") name += (name.empty() ? "" : " ") + word;
    const int clubs = static_cast<int>(TeamRepository::GetListTeamsByLeague(indexLeague).size());
    const int beaten = std::clamp(leagueCampaign, 1, clubs + 1) - 1;
    campaignText->SetText(Texts::Find(CampaignLogic::listNameType.at(league->TYPE - 1)) + "-" + Texts::Find(name) + " " +
                          std::to_string(beaten) + "/" + std::to_string(clubs));
}
