/*
 * Turns chemistry ids into what the screens show: pictures, translated names and slots with their
 * current values. The slots are worked out from the save and the line-up at each call, so a screen
 * has to ask again after a change.
 */
#include "strength/ChemistryLook.h"

#include "base/Texts.h"
#include "data/competitions/LeagueRepository.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/LineUpIds.h"
#include "players/details/PlayerInfoLogic.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/session/DeckPrefers.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"

Picture ChemistryLook::GetPicture(int type, int id) {
    if (type == Chemistry::Club) return ResourceLoadUtils::LoadTeamImageByID(id);
    if (type == Chemistry::League) return ResourceLoadUtils::LoadLeagueImageByID(id);
    return ResourceLoadUtils::LoadNationalChemistryImageID(std::to_string(id));
}

std::string ChemistryLook::GetName(int type, int id) {
    // Comes before the lookups because the legends share one text instead of a name from the data.
    // Nations have no legend.
    if (type != Chemistry::National && id == Chemistry::legend) return Texts::Find("Legends");
    if (type == Chemistry::Club) return TeamRepository::GetTeamInDbByIndex(id).value().NAME;
    if (type == Chemistry::League) return Texts::Find(LeagueRepository::GetLeagueInDbById(id).value().NAME);
    return Texts::Find(std::string(PlayerInfoLogic::GetNameNational(id)));
}

std::string ChemistryLook::GetTitle(int type) {
    return Texts::Find(type == Chemistry::Club       ? "Club Chemistry"
                       : type == Chemistry::National ? "National Chemistry"
                                                     : "League Chemistry");
}

std::vector<Chemistry> ChemistryLook::GetSlots(int type, bool isMatch) {
    const std::vector<int> ids = Chemistry::GetChosen(type);
    // The match deck has to exist when isMatch is set, as its value is taken without a check.
    const std::vector<int> players =
        isMatch ? IdsOf(DeckPrefers::GetDeckMatch().value().listMain) : IdsOf(LocalCachingHome::ListMainFootballer);
    const std::vector<int> counts = Chemistry::Count(type, players), buffs = Chemistry::GetBuffs(type, players);
    std::vector<Chemistry> slots;
    // The three lists follow the same slots, so one index fits them all. The values are given by
    // position, buff before count: an ordinary club at level 0 with four starters ends in 0, 24,
    // 4.
    for (std::size_t i = 0; i < ids.size(); i++)
        slots.push_back({static_cast<int>(i), ids[i], type, Chemistry::GetLevel(type, ids[i]), buffs[i], counts[i]});
    return slots;
}

bool ChemistryLook::HasUpgrade(int type, int id) { return Chemistry::CanUpgrade(type, id, FinancePreferConfig::GetBondChemistry()); }
