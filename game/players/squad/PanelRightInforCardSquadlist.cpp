/*
 * Fills the side panel for one footballer and serves its two buttons. SetData writes what the
 * passed row holds, then lets the private setters look up role, information, club and abilities by
 * the footballer's ID. Most lookups fall back to a default row when none is found, but the club
 * and its league must exist. The buttons take the player from PlayerCardSquadListPanel, since
 * nothing is remembered here.
 */
#include "players/squad/PanelRightInforCardSquadlist.h"

#include "base/Texts.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/tables/TrainingLogic.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/cards/PortraitFrame.h"
#include "players/details/AttributeOverviewPanel.h"
#include "players/details/PlayerInfoPopup.h"
#include "players/squad/PlayerCardSquadListPanel.h"
#include "players/squad/SquadListScreen.h"
#include "shell/screens/ScreenManager.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/PlayerStars.h"
#include "state/common/Locale.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(PanelRightInforCardSquadlist, Component,
          FIELDS(txtNamePlayer, txtOvr, txtPos, txtNat, txtTeam, txtLeague, txtLevel, txtExp, imgBG, imgFront, imgPos, imgFace,
                 imgCondition, imgNat, imgTeam, imgLeague, imgBarExp, imgStars, listTxtAttributeTitlePlayer, listTxtAttributePlayer)
              HANDLERS(CLickDetail, CLickTraining))

void PanelRightInforCardSquadlist::SetData(const Footballer& footballer) {
    imgFace->SetPicture(ResourceLoadUtils::LoadPlayersImageID(footballer.IMAGEID));
    txtNamePlayer->SetText(footballer.DISPLAYNAME);
    txtOvr->SetText(footballer.OVR);
    txtPos->SetText(footballer.POSITION);
    imgPos->SetPicture(PlayerCardPitchHome::SetCarDot(RoleOf(footballer.POSITION)));
    SetCardStar(footballer);
    SetInformation(footballer.ID);
    SetPlayer(footballer.ID);
    SetAttribute(footballer);
}

void PanelRightInforCardSquadlist::SetCardStar(const Footballer& footballer) {
    const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(footballer.ID).value_or(FootballerTeamRole());
    ShowPlayerStars(imgStars, role.TYPE);
    txtLevel->SetText(LocalizeCtrl::GetLocalizedString("Level") + " " + std::to_string(footballer.LEVEL) + "/" +
                      std::to_string(TrainingLogic::GetLevelMax(role.TYPE, footballer.LEVEL)));

    ShowPortraitFrame(role.TYPE, *imgBG, *imgFront, {txtOvr, txtPos});

    // A level at or past the end of the table counts as the highest, which also keeps the index in
    // range; a negative one becomes huge by the cast and ends there too.
    const auto level = static_cast<std::size_t>(footballer.LEVEL);
    const bool isMost = level >= TrainingLogic::TrainingXpRequired.size();
    const int need = isMost ? 0 : TrainingLogic::TrainingXpRequired[level];
    // role.LEVEL serves as the progress towards the next level, not as the level itself. With 50
    // of 200 needed the text is "50/200" and the bar a quarter full; at the highest level the bar
    // is full.
    txtExp->SetText(std::to_string(role.LEVEL) + "/" + (isMost ? Texts::Find("Max") : std::to_string(need)));
    // A need of 0 gives a full bar instead of a division by zero.
    imgBarExp->SetFill(need > 0 ? static_cast<float>(role.LEVEL) / static_cast<float>(need) : 1);
}

void PanelRightInforCardSquadlist::SetInformation(int id) {
    const Information information = InformationRepository::GetInformationByID(id).value_or(Information());
    imgNat->SetPicture(ResourceLoadUtils::LoadFlagOf(information.NATIONAL));
    txtNat->SetKey(information.NATIONAL);
    imgCondition->SetPicture("conditions/" + information.CONDITION);
}

// TEAMID chooses between three cases. 0 and -2 both read "Legendary", but only -2 asks for
// pictures of its own. -1, or no player row at all, stands for the user's club, with the name and
// crest from the preferences. Any other number, such as 7, is looked up as a club, whose LEAGUEID
// then leads to the league.
void PanelRightInforCardSquadlist::SetPlayer(int id) {
    constexpr int noClub = 0, ownClub = -1, legends = -2;
    const auto player = PlayerRepository::GetPlayerByIdx(id);
    const int club = player ? player->TEAMID : ownClub;
    std::string team, league;
    // -1 is what the picture loaders get where a case sets no crest or badge.
    int crest = -1, badge = -1;
    if (club == noClub || club == legends) {
        team = league = LocalizeCtrl::GetLocalizedString("Legendary");
        if (club == legends) crest = badge = legends;
    } else if (club == ownClub) {
        team = ProfilePreferences::GetTeamName();
        league = "------";
        crest = ProfilePreferences::LoadTeamIDPrefers();
    } else {
        // value() throws when the club or its league has no row; SquadListScreen::Choose calls
        // this under a Guard.
        const Teams row = TeamRepository::GetTeamInDbByIndex(club).value();
        const League inLeague = LeagueRepository::GetLeagueInDbById(row.LEAGUEID).value();
        team = row.NAME;
        league = Texts::Find(inLeague.NAME);
        crest = row.ID;
        badge = inLeague.ID;
    }
    txtTeam->SetText(team);
    txtLeague->SetText(league);
    imgTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(crest));
    imgLeague->SetPicture(ResourceLoadUtils::LoadLeagueImageByID(badge));
}

void PanelRightInforCardSquadlist::SetAttribute(const Footballer& footballer) {
    const AbilityUse ability = AbilityRepository::GetAbilityInDbByIndex(footballer.ID).value_or(AbilityUse());
    const bool isKeeper = footballer.POSITION == "GK";
    // Titles and values pair up by index, so the order of keeperTitles must match the five keeper
    // values below. Both text lists need five entries, or at() throws.
    const std::array<const char*, 5> titles =
        isKeeper ? AttributeOverviewPanel::keeperTitles : std::array{"ATT", "TEC", "CRE", "DEF", "STA"};
    const std::array<int, 5> values =
        isKeeper ? std::array{ability.GKAWARENESS, ability.GKCATCHING, ability.GKPARRYING, ability.GKAERIAL, ability.GKANTICIPATION}
                 : std::array{ability.ATTACKING, ability.TECHNICAL, ability.CREATIVITY, ability.DEFENDING, ability.STAMINA};
    for (std::size_t i = 0; i < titles.size(); i++) {
        listTxtAttributeTitlePlayer.at(i)->SetText(titles[i]);
        listTxtAttributePlayer.at(i)->SetText(values[i]);
    }
}

// Both buttons do nothing for an empty squad.
void PanelRightInforCardSquadlist::CLickDetail() {
    const auto chosen = PlayerCardSquadListPanel::Instance->_CurrentPlayer();
    if (!chosen) return;
    SoundMaster::SoundClick();
    const auto& screen = SquadListScreen::Instance;
    screen->ActivePopup(screen->playerInfoPopup);
    // Passes the card's index, not the player's ID, so it fits the present order of the list.
    screen->playerInfoPopup->Find<PlayerInfoPopup>()->SetDataFootballer(chosen->_IndexOfFootballer(), false);
}

void PanelRightInforCardSquadlist::CLickTraining() {
    const auto chosen = PlayerCardSquadListPanel::Instance->_CurrentPlayer();
    if (!chosen) return;
    SoundMaster::SoundClick();
    ScreenManager::Instance->Show("TrainingScreen", chosen->_Footballer());
    // Forgets the choice once the player is handed over. The next refresh then gets 0 from
    // ChosenId, and Choose falls back to the first listed card when no card has that ID.
    PlayerCardSquadListPanel::Instance->CloseCard();
}
