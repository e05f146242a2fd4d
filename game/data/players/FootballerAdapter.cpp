/*
 * Converts players between the forms the game keeps them in: catalogue rows, squad cards, players
 * of a formation and players in a match. A player who joins the squad a second time gets catalogue
 * rows of his own under a new id, linked to the original by IDORIGIN. On the way into a match each
 * player also gets a condition, which is drawn, set to normal or carried over from the match under
 * way. Most conversions for a match end in ToPlayerMatch, which fills in what the formation lacks
 * from the database.
 */
#include "data/players/FootballerAdapter.h"

#include "base/Log.h"
#include "base/Random.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "state/session/LocalCachingHome.h"

// One row for each grade, with running limits out of 1000 for the conditions 0 to 4. The first row
// gives them 90, 220, 630, 50 and 10 chances. GetConditionRandom searches a row by halves, so its
// limits must ascend, and the last must be 1000 for every draw to find a place.
const std::array<std::array<int, 5>, 5> FootballerAdapter::DictionaryBonusOvr{{
    {90, 310, 940, 990, 1000},
    {100, 240, 820, 970, 1000},
    {60, 270, 670, 930, 1000},
    {90, 360, 560, 860, 1000},
    {100, 480, 490, 800, 1000},
}};
// The letters as numbers from 0 to 4, the same range as the rows of the table above.
const std::map<std::string, int> FootballerAdapter::DictCondition{{"E", 0}, {"D", 1}, {"C", 2}, {"B", 3}, {"A", 4}};

namespace {
// Copies the player's catalogue rows under an id that the database gives, and returns the new row.
PlayersUse AddDuplicate(int catalogueId) {
    PlayersUse copy = PlayerRepository::GetPlayerWithID(catalogueId).value();
    // Comes first, because it puts the new id into copy, and the three rows below are stored under
    // that id.
    PlayerRepository::AddPlayerToTable(copy);
    Information information = InformationRepository::GetInformationByID(catalogueId).value();
    information.ID = copy.ID;
    InformationRepository::AddDataToTable(information);
    // Taken from the shipped values, so the duplicate starts without the training of the first
    // card.
    AbilityUse ability = AbilityRepository::GetAbilityInFromAbility(catalogueId).value();
    ability.ID = copy.ID;
    AbilityRepository::AddPlayerToTable(ability);
    auto ratings = PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(catalogueId).value();
    ratings.ID = copy.ID;
    PositionAttributeRepository::AddDataToTable(ratings);
    return copy;
}

// Opponents have no squad row.
std::shared_ptr<PlayerMatch> ToPlayerMatch(const PlayerFormation& player, int state, int condition, int stars) {
    // The catalogue row is required and raises if it's missing. The squad card and the skills are
    // optional and have substitutes below.
    const PlayersUse row = PlayerRepository::GetPlayerUseWithID(player._id).value();
    const auto card = FootballerRepository::GetFootballerInDbByID(player._id);
    const auto ability = AbilityRepository::GetAbilityInDbByIndex(player._id);
    auto match = std::make_shared<PlayerMatch>();
    match->id = player._id;
    match->playerName = player._name;
    match->displayName = player._displayName;
    match->imgId = row.IMAGEID;
    match->attribute = player._attribute;
    match->state = state;
    match->role = player._role;
    // -1 means that no role was set on the pitch; the player's usual role is used then.
    match->roleInPitch = player.roleInPitch == -1 ? player._role : player.roleInPitch;
    match->condition = condition;
    match->position = row.POSITION;
    match->level = card ? card->LEVEL : 0;
    match->stars = stars;
    // Without a row of skills the stamina is 65.
    match->stamina = ability ? static_cast<float>(ability->STAMINA) : 65;
    return match;
}
}  // namespace

// Copies only what the catalogue knows; the card's other fields keep their defaults.
Footballer FootballerAdapter::ConvertToFootballer(const PlayersUse& playerUse) {
    Footballer card;
    card.ID = playerUse.ID;
    card.POSITION = playerUse.POSITION;
    card.OVR = playerUse.OVR;
    card.IMAGEID = playerUse.IMAGEID;
    card.DISPLAYNAME = playerUse.DISPLAYNAME;
    card.NUMBER = playerUse.NUMBER;
    card.IDORIGIN = playerUse.IDORIGIN;
    return card;
}

Footballer FootballerAdapter::ConvertToFootballertoAddPlayer(const PlayersUse& playerUse) {
    Footballer card = ConvertToFootballer(playerUse);
    // A player who isn't in the squad yet keeps his catalogue id and needs no copies.
    if (!FootballerRepository::IsFootballerIDExist(playerUse.ID)) return card;
    // The given row may itself be a duplicate's, which has no shipped rows.
    int catalogueId = playerUse.ID;
    // Ids above LastCatalogueId belong to duplicates. Such an id is traced back through its squad
    // card to the catalogue player.
    if (catalogueId > FootballerRepository::LastCatalogueId)
        catalogueId = FootballerRepository::GetFootballerInDbByID(catalogueId).value().IDORIGIN;
    const PlayersUse copy = AddDuplicate(catalogueId);
    card.ID = copy.ID;
    // The rating comes from the catalogue row, since the given row may be that of a trained
    // duplicate.
    card.OVR = copy.OVR;
    // Always the catalogue player, even for a duplicate of a duplicate, so one step leads back to
    // the original.
    card.IDORIGIN = catalogueId;
    return card;
}

// A formation player brings no IDORIGIN, so that field and the image keep their defaults.
Footballer FootballerAdapter::ConvertPlayerFormationToFootballer(const PlayerFormation& playerFormation) {
    Footballer card;
    card.ID = playerFormation._id;
    card.POSITION = playerFormation._position;
    card.OVR = playerFormation._attribute;
    card.DISPLAYNAME = playerFormation._displayName;
    card.NUMBER = playerFormation._number;
    return card;
}

std::vector<Footballer> FootballerAdapter::ConvertListPlayerFormationToListFootballer(const DeckPlayers& playersList) {
    std::vector<Footballer> cards;
    for (const auto& player : playersList) cards.push_back(ConvertPlayerFormationToFootballer(*player));
    return cards;
}

// listBonus holds player ids. Whoever is in it is drawn with the bonus; the order of the players
// stays.
MatchPlayers FootballerAdapter::GetListPlayerMatch(const DeckPlayers& listPl, int state, const std::vector<int>& listBonus) {
    MatchPlayers players;
    for (const auto& player : listPl)
        players.push_back(
            ConvertToPlayerMatch(*player, state, std::find(listBonus.begin(), listBonus.end(), player->_id) != listBonus.end()));
    return players;
}

// Draws nothing: everyone gets normalCondition, so the result is the same each time.
MatchPlayers FootballerAdapter::InNormalForm(const DeckPlayers& listPl, int state) {
    MatchPlayers players;
    for (const auto& player : listPl) players.push_back(ToPlayerMatch(*player, state, normalCondition, player->type));
    return players;
}

std::shared_ptr<PlayerMatch> FootballerAdapter::ConvertToPlayerMatch(const PlayerFormation& player, int state, bool bonus) {
    // The bonus moves the draw one row up in DictionaryBonusOvr, from grade 3 to grade 2 for
    // example. Grade 0 stays, as there is no row before it.
    const int grade = bonus ? std::max(player.condition - 1, 0) : player.condition;
    return ToPlayerMatch(player, state, GetConditionRandom(grade), player.type);
}

MatchPlayers FootballerAdapter::GetListPlayerMatchInMatchAutoPick(const DeckPlayers& listPl, int state,
                                                                  const MatchPlayers& listPlayerMatch) {
    MatchPlayers players;
    for (const auto& player : listPl) {
        // Players who are already in the match keep the condition they have. Only newcomers are
        // drawn, and without a bonus.
        const auto same = std::find_if(listPlayerMatch.begin(), listPlayerMatch.end(), [&](const auto& m) { return m->id == player->_id; });
        players.push_back(same == listPlayerMatch.end() ? ConvertToPlayerMatch(*player, state, false)
                                                        : ConvertToPlayerMatchInGamePlanMatch(*player, state, (*same)->condition));
    }
    return players;
}

std::shared_ptr<PlayerMatch> FootballerAdapter::ConvertToPlayerMatchInGamePlanMatch(const PlayerFormation& player, int state,
                                                                                    int condition) {
    // The stars come from the stored role here and not from the formation's type; a player without
    // one gets 0.
    const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(player._id);
    return ToPlayerMatch(player, state, condition, role ? role->TYPE : 0);
}

int FootballerAdapter::GetConditionRandom(int idx) {
    // at() raises for a grade outside 0 to 4.
    const auto& limits = DictionaryBonusOvr.at(idx);
    for (std::size_t i = 0; i < limits.size(); i++) Log::Info("list bonus: " + std::to_string(i) + " " + std::to_string(limits[i]));
    const int drawn = Random("condition").Between(1, 1000);
    // Finds the first limit that isn't below the number drawn. In the first row 90 gives condition
    // 0, 91 gives 1 and 1000 gives 4.
    return static_cast<int>(std::lower_bound(limits.begin(), limits.end(), drawn) - limits.begin());
}

// Picks at random the players who get a bonus, as ids in the form that GetListPlayerMatch takes
// for listBonus.
std::vector<int> FootballerAdapter::RandomCondition(const DeckPlayers& listMain, const DeckPlayers& listSub) {
    std::vector<int> candidates;
    for (const DeckPlayers& list : {listMain, listSub})
        for (const auto& player : list) {
            const auto information = InformationRepository::GetInformationByID(player->_id);
            // Leaves out the player whose id is in FbIdCondition and those whose condition is
            // already "A". For the others a missing information row raises.
            if (player->_id != LocalCachingHome::FbIdCondition && information.value().CONDITION != "A") candidates.push_back(player->_id);
        }
    Random("condition").Shuffle(candidates);
    // The number of players allowed. A negative value counts as none; turned into a size as it is,
    // it would be huge and allow everyone.
    const int allowed = std::max(LocalCachingHome::EffectTeamRole.at(1), 0);
    // Cuts the list after the shuffle, which makes the choice random. It's only ever shortened, as
    // resize would fill a longer one with zeros.
    if (candidates.size() > static_cast<std::size_t>(allowed)) candidates.resize(static_cast<std::size_t>(allowed));
    return candidates;
}

// The way back from a match. The role is worked out again from the catalogue position, while
// roleInPitch keeps where he played. Condition, stars, level and stamina aren't carried over.
std::shared_ptr<PlayerFormation> FootballerAdapter::ConvertToPlayer(const PlayerMatch& player) {
    const PlayersUse row = PlayerRepository::GetPlayerUseWithID(player.id).value();
    auto converted = std::make_shared<PlayerFormation>();
    converted->_id = player.id;
    converted->_name = player.playerName;
    converted->_displayName = player.displayName;
    converted->_attribute = player.attribute;
    converted->roleInPitch = player.roleInPitch;
    converted->_position = row.POSITION;
    converted->_role = RoleOf(row.POSITION);
    converted->imageId = row.IMAGEID;
    return converted;
}

// Builds new objects in the same order, so changing them leaves the match players as they are.
DeckPlayers FootballerAdapter::GetListPlayerFormation(const MatchPlayers& listPl) {
    DeckPlayers players;
    for (const auto& player : listPl) players.push_back(ConvertToPlayer(*player));
    return players;
}
