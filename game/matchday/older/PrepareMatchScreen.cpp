/*
 * Runs the earlier screen before a match: it shows the energy cost, difficulty, formation and
 * rewards, then takes the energy and opens the match. What is shown follows from MatchSource,
 * which names the next match and club, and from the saved deck. The team role texts wait for
 * SetDataTeamRole, which DeckPrepareCtrler calls once it has placed the line-up.
 */
#include "matchday/older/PrepareMatchScreen.h"

#include "data/competitions/CampaignResultRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/IAnimationUxImpl.h"
#include "matchday/older/RankRewardCells.h"
#include "matchday/prepare/PopupPrepareController.h"
#include "matchday/rules/MatchPoints.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"

COMPONENT(PrepareMatchScreen, BaseScreen,
          FIELDS(listTmpTeamRole, tmpSubEnergy, tmpFormation, objRankedRewards, itemRandom, textBar, listBtnChoiceDiff, ltAnimUX, layout,
                 Tutorial, Tut1, fr_tut, popups) HANDLERS(GoToMatch, Back, PlayerTut, CloseTut))

// This screen knows no free match: what isn't a first play or a cup tie costs as much as a replay.
static int Energy() {
    const MatchKind kind = MatchSource::Next();
    const bool isCheap = kind == MatchKind::Campaign || kind == MatchKind::Cup || kind == MatchKind::ChapterEvent;
    return MatchKindConfig::Of(isCheap ? kind : MatchKind::Replay).energy;
}

void PrepareMatchScreen::OnStart() {
    // Not awaited: the routine waits on its own while the rest of the screen is filled, and then
    // takes layout away.
    Uncover();
    for (const auto& entrance : ltAnimUX) entrance->PlayAnimation();
    tmpSubEnergy->SetText(-Energy());
    SetDifficulty();
    // Needs a saved deck, as value() throws without one.
    tmpFormation->SetText(std::string(FormationConfig::names.at(DeckPrefers::GetDeckData().value().formationIndex)));
    SetRewardRank();
}

Routine PrepareMatchScreen::Uncover() {
    co_await Seconds{0.75};
    layout->SetActive(false);
}

void PrepareMatchScreen::SetDifficulty() {
    const int difficulty = CompetitionPreferences::GetDiffExhibition();
    // -1 brings up the text bar, and 0 or more the button at that index. A number past the last
    // button brings up nothing.
    if (difficulty == -1) Tween::Fade(textBar, 1, 0.5);
    if (difficulty >= 0 && difficulty < std::ssize(listBtnChoiceDiff)) Tween::Fade(listBtnChoiceDiff[difficulty], 1, 0.5);
}

void PrepareMatchScreen::SetRewardRank() {
    const Teams club = TeamRepository::ClubOrBlank(MatchSource::NextClub());
    const auto best = CampaignResultRepository::GetCampaignResultByOpponentID(club.ID);
    // Ranks count as received on a replay alone, even if a result is stored. An order of 2 marks
    // the first two cells.
    objRankedRewards->Show(RankBonus::Of(club), best && MatchSource::Next() == MatchKind::Replay ? MatchPoints::OrderOf(best->RANKED) : 0);

    const auto ranges = MatchReward::TrainingRanges(club);
    for (std::size_t i = 0; i < itemRandom.size(); i++)
        itemRandom[i]->SetActive(MatchReward::IsOffered(i < ranges.size() ? ranges[i] : club.RWCOIN));
}

void PrepareMatchScreen::SetDataTeamRole() {
    static constexpr std::array<std::array<const char*, 4>, 3> keys{{{"None", "S: 10% Total", "M: 20% Total", "L: 30% Total"},
                                                                     {"None", "S: 1 Player", "M: 2 Players", "L: 3 Players"},
                                                                     {"None", "S: 2 Point", "M: 4 Point", "L: 6 Point"}}};
    effectTeamRole = {};
    MatchPreparation::LoadTeamRoleEffects(effectTeamRole);
    // The level picks the text in its row, so a 2 in the first row reads "M: 20% Total". Levels
    // above 3 have no text and read "None".
    for (std::size_t i = 0; i < keys.size(); i++) listTmpTeamRole.at(i)->SetKey(keys[i][effectTeamRole[i] <= 3 ? effectTeamRole[i] : 0]);
}

void PrepareMatchScreen::GoToMatch() {
    if (hasKickedOff) return;
    SoundMaster::SoundClick(UiSound::Select);
    // Checked before anything is prepared or taken, so a refused user loses nothing and can press
    // again.
    if (ProfilePreferences::GetEnergy() < Energy()) return popups->NotEnoughEnergy();
    MatchPreparation::SetPreDataMatch();
    ProfilePreferences::AddEnergy(-Energy(), true);
    // Set once the energy is taken, so another press before the screen is gone doesn't pay twice.
    hasKickedOff = true;
    SoundMaster::Instance->StopMusic();
    SoundMaster::Instance->checkMatch = false;
    ScreenManager::Instance->Hide(*this);
    ScreenManager::Instance->Hide("CampaignScreen");
    ScreenManager::Instance->Show("MatchScreen");
}

void PrepareMatchScreen::Back() {
    SoundMaster::SoundClick(UiSound::Back);
    ScreenManager::Instance->Hide(*this);
}

void PrepareMatchScreen::PlayerTut() {
    for (const auto& part : {Tutorial, Tut1, fr_tut}) part->SetActive(true);
}

void PrepareMatchScreen::CloseTut() {
    for (const auto& part : {Tutorial, Tut1, fr_tut}) part->SetActive(false);
}
