/*
 * Collects what four repositories know about one player and spreads it over the page. Each lookup
 * is unwrapped with value(), so information, player, ability and role must all exist for the id.
 * The role hangs on the player's TEAMROLEID, which is why the player is read before it.
 */
#include "onboarding/captain/PlayerInformationTutorial.h"

#include "base/Texts.h"
#include "data/players/AbilityRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "players/details/AttributeOverviewPanel.h"
#include "players/details/PlayerInfoLogic.h"

COMPONENT(PlayerInformationTutorial, Component,
          FIELDS(playerCardPitchHome, attributeOverviewPanel, positionImage, footStrongerImage, conditionImage, listFootStronger,
                 listConditionSprite, informationText, nationText, staminaText, ageText, teamRoleText, listImageStar))

void PlayerInformationTutorial::SetDownUi(int index) {
    const Information information = InformationRepository::GetInformationByID(index).value();
    // Anything but exactly "Right" shows picture 0, the left foot.
    footStrongerImage->SetPicture(listFootStronger.at(information.STRONGERFOOT == "Right" ? 1 : 0));
    nationText->SetKey(information.NATIONAL);
    ageText->SetText(information.AGE);
    const std::string& grade = information.CONDITION;
    // Accepts a single letter from A to D: "C" gives 'C' - 'A' = 2, the third sprite. For anything
    // else, such as an empty grade or "AB", the image is left as it is.
    if (grade.size() == 1 && grade[0] >= 'A' && grade[0] <= 'D') conditionImage->SetPicture(listConditionSprite.at(grade[0] - 'A'));

    const PlayersUse player = PlayerRepository::GetPlayerWithID(index).value();
    const AbilityUse ability = AbilityRepository::GetAbilityInDbByIndex(index).value();
    const TeamRole role = TeamRoleRepository::GetTeamRoleInDbByIndex(player.TEAMROLEID).value();
    informationText->SetText(player.NAME);
    positionImage->SetPicture("positions/" + player.POSITION);
    teamRoleText->SetText(Texts::Format("{0}:", Texts::Find(role.TEAMROLE)));
    SetStarPlayer(role.TYPE);
    staminaText->SetText(ability.STAMINA);
    playerCardPitchHome->SetDataPlayerEventReward(player);
    attributeOverviewPanel->LoadInformationByPlayerUse(player, PlayerInfoLogic::CalculatorTactical(ability).TacticalValue);
}

void PlayerInformationTutorial::SetStarPlayer(int numberOfStar) {
    // Switches on the first numberOfStar images and the rest off: 3 lights places 0, 1 and 2.
    // cmp_less compares true values, where a plain < would turn a negative number into a huge
    // unsigned one.
    for (std::size_t i = 0; i < listImageStar.size(); i++) listImageStar[i]->SetActive(std::cmp_less(i, numberOfStar));
}
