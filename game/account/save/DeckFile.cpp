// "DeckData.json": the squad, the profile, and the state of many features.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "coach/CoachManagerRecords.h"
#include "data/competitions/TeamRepository.h"
#include "data/lineup/ERole.h"
#include "data/lineup/PlayerFormationAdapter.h"
#include "data/players/AbilityRepository.h"
#include "data/players/FootballerRepository.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "data/store/DatabaseManager.h"
#include "data/store/HandleTableAfterLoad.h"
#include "data/tables/FormationConfig.h"
#include "data/tables/TrainingLogic.h"
#include "gameplan/AutoPickPlayerRoleLogic.h"
#include "gameplan/DeckDataSaveLoad.h"
#include "gameplan/TacticConfig.h"
#include "gameplan/deck/IDeckSaveLoadImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "leagues/season/rules/SeasonLeagueDataManager.h"
#include "passes/StarPassRecords.h"
#include "rewards/calendar/CalendarRecords.h"
#include "scouting/data/GachaRecords.h"
#include "state/clock/CustomTimeManager.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/preferences/FirstLessons.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/preferences/RewardPreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"
#include "training/tactics/TacticTraining.h"

// The order is starters, substitutes, reserves. RebuildSquad adds the cards in this order, so of
// two cards of one player the earlier one gets the catalogue's id.
DeckPlayers FirebaseDeckData::Squad() const {
    DeckPlayers squad = ListMain;
    for (const DeckPlayers* list : {&ListSub, &listResever}) squad.insert(squad.end(), list->begin(), list->end());
    return squad;
}

namespace {
// An id above LastCatalogueId isn't the catalogue's, so such a card finds its player through
// idOrigin. At or below it the card's own id is the player's.
std::optional<PlayersUse> CatalogueRowOf(const PlayerFormation& card) {
    return PlayerRepository::GetPlayerWithID(card._id > FootballerRepository::LastCatalogueId ? card.idOrigin : card._id);
}

// Saving pulls values into these ranges and checking refuses what lies outside them, so both sides
// must go by the same two.
constexpr SoundRange trainingLevels{0, TrainingLogic::topLevel}, stars{0, TrainingLogic::topStar};
// A name passes if it survives the way to a role and back. One that RoleOf turns into some other
// role comes back different and fails.
bool IsPosition(const std::string& name) { return RoleName(RoleOf(name)) == name; }
// 0 is the value for no role and passes without a lookup.
bool IsTeamRole(int id) { return id == 0 || TeamRoleRepository::GetTeamRoleInDbByIndex(id); }

// Throws at the first thing that is wrong and changes nothing. RebuildSquad leans on it: there a
// card without a catalogue row would make value() throw when the tables have already been emptied.
void CheckSavedSquad(const DeckPlayers& squad) {
    SaveLink::Require(squad.size() >= 11, "squad");
    for (const auto& card : squad) {
        // The test for null must stand first, as CatalogueRowOf and the lines below dereference
        // the card.
        SaveLink::Require(card && CatalogueRowOf(*card), "player");
        // Any will do: an update may have given him another in the catalogue.
        SaveLink::Require(IsPosition(card->_position), "position");
        SaveLink::Require(trainingLevels.Holds(card->level), "training level");
        SaveLink::Require(stars.Holds(card->type), "stars");
        SaveLink::Require(IsTeamRole(card->roleID), "team role");
    }
}

// As it stands in the deck, or among the reserves, with what was trained since. None if it has lost its row.
std::shared_ptr<PlayerFormation> CardToSave(std::shared_ptr<PlayerFormation> entry) {
    // The tables overrule the entry, which is changed in place. Whoever shares the pointer, such
    // as the deck in GetDeckDatatoSave, sees the new values too.
    const auto card = FootballerRepository::GetFootballerInDbByID(entry->_id);
    const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(entry->_id);
    if (!card || !role) return nullptr;
    // Must come before CatalogueRowOf, which goes by idOrigin for cards above LastCatalogueId.
    entry->idOrigin = card->IDORIGIN;
    const auto player = CatalogueRowOf(*entry);
    if (!player) return nullptr;
    // The catalogue's position steps in for one that IsPosition refuses, and the lines below pull
    // level, stars and role into range. Otherwise one odd row would make the whole save fail
    // CheckSavedSquad.
    entry->_position = IsPosition(card->POSITION) ? card->POSITION : player->POSITION;
    entry->level = trainingLevels.Nearest(card->LEVEL);
    entry->type = stars.Nearest(role->TYPE);
    entry->point = role->POINT;
    entry->roleID = IsTeamRole(role->TEAMROLEID) ? role->TEAMROLEID : 0;
    return entry;
}

// Gives the id that each card has now by the one it had.
std::map<int, int> RebuildSquad(const DeckPlayers& squad) {
    HandleTableAfterLoad::ReLoad5Table();
    FootballerRepository::DeleteTable();
    FootballerTeamRoleRepository::DeleteTable();
    std::map<int, int> ids;
    for (const auto& card : squad) {
        const PlayersUse player = CatalogueRowOf(*card).value();
        // Asked before the row is added, since afterwards the id would exist in either case.
        const bool isDuplicate = FootballerRepository::IsFootballerIDExist(player.ID);
        FootballerRepository::AddPlayerToFootballerTableForSaveLoadData(player, *card, card->type, card->roleID, card->point);
        // A second card of a player can't share his id, so its number is read back as the highest
        // in the table. Two cards of player 120 are thus mapped to 120 and to that highest id.
        ids[card->_id] = isDuplicate ? Database::Scalar<int>("SELECT MAX(ID) FROM Footballer") : player.ID;
    }
    Database::Execute("UPDATE Footballer SET Param1 = 100");  // all are rested
    return ids;
}

// A row begins with the id the card had when saved, and the other columns follow in the order of
// AbilityUse's fields. The check in SaveLink::All requires the full length, so front() and the
// column numbers hold. Rows of cards outside the squad are skipped.
void RestoreAbilities(const std::vector<Ints>& rows, const std::map<int, int>& ids) {
    for (const Ints& row : rows) {
        if (!ids.contains(row.front())) continue;
        const Footballer card = FootballerRepository::GetFootballerInDbByID(ids.at(row.front())).value();
        AbilityUse ability{.ID = card.ID};
        // Starts at 1, because column 0 is the old id and the ability already carries the new one.
        for (int column = 1; column < std::ssize(row); ++column) Fields::Set(ability, column, std::int64_t{row[column]});
        AbilityRepository::UpdateAbility(ability);
        PositionAttributeRepository::UpgradePositionAttribute(card, ability, card.LEVEL);
    }
}

// The experience is kept in the LEVEL column of FOOTBALLERTEAMROLE, while the training level is
// the LEVEL of Footballer. A row is the saved id and the experience. This only updates, so
// RebuildSquad must have made the cards first.
void RestoreExperience(const std::vector<Ints>& rows, const std::map<int, int>& ids) {
    for (const Ints& row : rows)
        if (const auto card = ids.find(row.front()); card != ids.end())
            Database::Execute("UPDATE FOOTBALLERTEAMROLE SET LEVEL = ? WHERE ID = ?", row.back(), card->second);
}

// The game plan as he left it, with the same cards. False if the eleven can't be laid out again.
bool LayOutAgain(const FirebaseDeckData& saved, const std::map<int, int>& ids) {
    // The map has one entry for each different saved id. If two cards came with the same id its
    // size falls short of the squad's, and the two couldn't be told apart below.
    const bool isWhole = saved.ListMain.size() == 11 && ids.size() == saved.Squad().size();
    // Without the rest there are no roles and no strategy to restore, and the code below
    // dereferences it.
    if (!saved.rest || !isWhole || !TacticConfig::Find(saved.tactics)) return false;
    // The formation is an index into the names: with 20 of them, 0 to 19 pass.
    if (!SoundRange{0, static_cast<int>(FormationConfig::names.size()) - 1}.Holds(saved.formation)) return false;

    // Reads the cards by their new ids, so the deck shows the rebuilt tables. The order is kept:
    // place i here is the same card as place i of the saved list.
    const auto cards = [&](const DeckPlayers& list) {
        std::vector<Footballer> rows;
        for (const auto& card : list) rows.push_back(FootballerRepository::GetFootballerInDbByID(ids.at(card->_id)).value());
        return PlayerFormationAdapter::ConvertListFootballerToListPlayerFormation(rows);
    };
    DeckData deck{
        .ListMain = cards(saved.ListMain), .ListSub = cards(saved.ListSub), .ListReserves = cards(saved.listResever), .ListRole = {}};
    // Roles were saved under the old ids, so the place is looked up in the saved eleven and the
    // card is taken from the same place of the new one. If 5003 stood at place 4 and is now 5001,
    // role 5003 yields the card 5001.
    for (const int role : saved.rest->roles)
        for (std::size_t i = 0; i < saved.ListMain.size(); ++i)
            if (saved.ListMain[i]->_id == role) deck.ListRole.push_back(deck.ListMain[i]);
    // A role that found no card leaves the list short and moves the later ones up a place, so then
    // all of them are picked again.
    if (deck.ListRole.size() != AutoPickPlayerRoleLogic::roles) deck.ListRole = AutoPickPlayerRoleLogic::SelectRoles(deck.ListMain);
    LineUpLogic::LayOut(deck);
    IDeckSaveLoadImpl::saveTacticsDeckData(1, saved.formation, saved.tactics);
    IDeckSaveLoadImpl::saveStrategy(saved.rest->strategy);
    return true;
}

// A save without its dates has only the advertisements' quotas to tell whose day its claims are. The hub renews them if that isn't today.
void TakeDayFromQuotas() {
    const auto quotas = RewardPreferences::GetAdsDailyQuantity();
    // Without quotas, or with a number that can't be a day of a year, the stored dates stay as
    // they are.
    if (!quotas || !SoundRange{1, 366}.Holds(quotas->DayInYear)) return;
    const DateTime now = CustomTimeManager::IsSynchronised() ? CustomTimeManager::GetCurrentTime() : DateTime::Now();
    // A day later in the year than today must be last year's. On 5 January 2025 a saved 360 is
    // greater than 5, so it counts from 1 January 2024 and gives 25 December 2024; a saved 3 gives
    // 3 January 2025.
    const DateTime day = DateTime(now.Year() - (quotas->DayInYear > now.DayOfYear()), 1, 1).AddDays(quotas->DayInYear - 1);
    DatetimePreferConfig::SetMissionDay(day);
    DatetimePreferConfig::SetDailyMatch(day);
}
}  // namespace

// The lists of cards have no keys. Here they are only checked; GetDeckDatatoSave fills them and
// RebuildSquad puts them into the tables.
void SaveLink::All(FirebaseDeckData& deck) {
    using Profile = ProfilePreferences;
    using Rewards = RewardPreferences;
    if (way == Check) {
        CheckSavedSquad(deck.Squad());
        Require(TeamRepository::GetTeamInDbByIndex(deck.idclub).has_value(), "club");
    }
    // Applying passes it over, because SetDeckDataPlayer stores the rest through SetRest.
    if (deck.rest && way != Apply) All(*deck.rest);

    Key(deck.name, Profile::PlayerNameKey);
    Key(deck.national, Profile::TeamNameKey);
    Key(deck.idclub, Profile::TeamIDKey, anyNumber);
    // A club that the table doesn't have would make the check above refuse the save, so the
    // default goes in its place.
    if (way == Gather && !TeamRepository::GetTeamInDbByIndex(deck.idclub)) deck.idclub = Profile::TeamIDKey.Default();
    Key(deck.idFlagNation, Profile::NationFlagKey);
    Key(deck.playTime, Profile::TotalTimePlayKey);
    Key(deck.hasLevelUp, Profile::HasLevelUpKey);
    Key(deck.previousLevel, Profile::PreviousLevelKey, {0, 250});

    Key(deck.isFirstTime, Profile::FirstTimeKey);
    Key(deck.tutorialHomeIndex, Profile::TutorialHomeKey);
    Key(deck.isTutorial, Profile::TutorialKey);
    Key(deck.tutorialMatch, Profile::TutorialMatchKey);
    Key(deck.tutorialNewProgress, TutorialPlayerPrefef::TutorialDataKey);

    Key(deck.eloRank, CompetitionPreferences::EloRankingKey, anyNumber);
    Key(deck.fistRankingElo, CompetitionPreferences::FistRankingEloKey);
    Key(deck.numberRank, CompetitionPreferences::NumberRankingKey, anyNumber);
    Key(deck.levelAllTactical, CompetitionPreferences::LevelAllTacticalKey, {0, TacticTraining::topLevel});
    Key(deck.numberMatchAllTactical, CompetitionPreferences::NumberMatchAllTacticalKey);
    Text(deck.unlockExhibitionQuick, "UnlockQuickExhibition");
    // Text has noted the key and taken the raw value. This puts the getter's form in its place
    // before MustRead looks at it.
    if (way == Gather) deck.unlockExhibitionQuick = PlayerPreferConfigNew::GetListUnlockQuickExhibitionSave();
    MustRead<Ints>(deck.unlockExhibitionQuick);
    if (way == Apply) PlayerPreferConfigNew::SaveUnlockQuickExhibitionByString(deck.unlockExhibitionQuick);

    Key(deck.reward7DaysSpecial, Rewards::Reward7DaysSpecialKey);
    Key(deck.dateTimeLogin7DaysSpecial, Rewards::DateTimeLogin7DaysSpecialKey);
    Key(deck.reward7DaysExtra, Rewards::End7DaysRewardKey);
    Key(deck.dailyLoginStarPass, Rewards::DailyLoginDayStarPassKey);
    Key(deck.weeklyStarPass, Rewards::LastWeekStarPassKey);
    Key(deck.weeklyMonthlyPackStore, Rewards::HistoryWeeklyMonthlyKey);
    Key(deck.videoAds, Rewards::AdsDailyQuantityKey);
    Key(deck.giftCodeReceive, Rewards::GiftCodeReceiveKey);

    // From their files: the managers know theirs only once the server has told the time.
    File<HistoryRewardDaily>(deck.historyDailyLogin, TypeJsonData::HistoryDailyClaim);
    File<TotalContactUsed>(deck.historyGacha, TypeJsonData::TotalContactUsed);
    File<HistoryClaimStarPassSeason>(deck.historyStarPass, TypeJsonData::HistoryStarPass);
    File<StarPassMission>(deck.missionStarPass, TypeJsonData::MissionStarPass);
    File<ManagerStyleModelSaveLoad>(deck.managerStyle, TypeJsonData::ManagerType);
}

// The lists are filled in three passes: starters, substitutes, then what else the table holds as
// reserves. Without a stored deck every card that can be saved becomes a reserve.
FirebaseDeckData DataSeverSaveLoad::GetDeckDatatoSave() {
    auto saved = SaveLink::Gathered<FirebaseDeckData>();
    const DeckData deck = DeckPrefers::GetDeckData().value_or(DeckData());
    std::set<int> listed;
    const auto add = [&](DeckPlayers& list, const std::shared_ptr<PlayerFormation>& entry) {
        // Empty places, cards that lost a row and cards already listed drop out. The second value
        // of insert tells whether the id was new.
        if (auto card = entry ? CardToSave(entry) : nullptr; card && listed.insert(card->_id).second) list.push_back(std::move(card));
    };
    for (const auto& entry : deck.ListMain) add(saved.ListMain, entry);
    for (const auto& entry : deck.ListSub) add(saved.ListSub, entry);
    // The reserves come from the table and not from the deck's own list, so a card that the deck
    // doesn't know of is saved as well.
    for (const Footballer& card : FootballerRepository::GetListFootballer())
        if (!listed.contains(card.ID) && FootballerTeamRoleRepository::GetFootballerTeamRoleByID(card.ID))
            add(saved.listResever, PlayerFormationAdapter::ConvertToPlayerFormation(card));

    saved.tactics = deck.tacticIndex;
    saved.formation = deck.formationIndex;
    // The sizes tell of holes, because add drops them: 7 substitutes with one of them null give 6,
    // and spirit and strength then stay unset here.
    if (saved.ListMain.size() == 11 && saved.ListSub.size() == deck.ListSub.size()) {  // a deck with a hole has no strength
        const TeamStrengthLogic::Totals totals = TeamStrengthLogic::TotalsOf(deck);
        saved.spirit = totals.spirit;
        saved.collectiveStrength = totals.strength;
    }
    saved.rest = GetRestToSave();
    return saved;
}

// Cards get new ids here, so the order matters. The tables are rebuilt first, abilities and
// experience are then attached through the map from old to new, and the eleven is laid out last
// from finished cards. The map goes back to the caller, since other stores still hold old ids.
std::map<int, int> SetDataAfterLoad::SetDeckDataPlayer(FirebaseDeckData deck) {
    if (deck.rest) SetRest(*deck.rest);
    SaveLink(SaveLink::Apply).All(deck);
    ProfilePreferences::SaveTeamID(deck.idclub);  // also the default: without it there is no club
    // Reads the quotas from their key, so it must follow the Apply that puts them there.
    if (!deck.rest) TakeDayFromQuotas();
    std::map<int, int> ids = RebuildSquad(deck.Squad());
    if (deck.rest) {
        RestoreAbilities(deck.rest->abilities, ids);
        RestoreExperience(deck.rest->experience, ids);
    }
    // The cards are kept in either case; only their arrangement is picked anew when the saved one
    // can't be used.
    if (!LayOutAgain(deck, ids)) DeckDataSaveLoad::AutoPickFirstTime();
    SetTutorialProgress();
    return ids;
}

// Rewrites ids where they are stored, so run it once, after the saved values are in place: a
// second run could take new ids for old ones. With LastCatalogueId at 5000 and a map of 5003 to
// 5001, 5003 becomes 5001, an unmapped 5007 becomes -5007, and an unmapped 120 stays.
void SetDataAfterLoad::RenumberCards(const std::map<int, int>& ids) {
    const auto renumber = [&](int& id) {
        if (const auto found = ids.find(id); found != ids.end())
            id = found->second;
        else if (id > FootballerRepository::LastCatalogueId)
            id = -id;  // that card was sold, and another may have its number now
    };
    // Without the key there is no slot to renumber, and setting the house would create the key.
    if (PlayerPreferBuildingConfig::DataTrainingHouseKey.Has()) {
        DataTrainingHouse house = PlayerPreferBuildingConfig::GetDataTrainingHouse();
        for (TrainingHouse& slot : house.listTrainingSlot) renumber(slot.idPlayer);
        PlayerPreferBuildingConfig::SetDataTrainingHouse(house);
    }
    Ints offers = MarketPreferences::GetInformationNegotiate();  // player, club and price of each
    // Only the first of each three is a card: in {7, 3, 900, 9, 4, 500} the 7 and the 9 are
    // renumbered.
    for (std::size_t i = 0; i < offers.size(); i += 3) renumber(offers[i]);
    MarketPreferences::SetInformationNegotiate(offers);
    SeasonLeagueDataManager::RenumberCards(renumber);
}

void SetDataAfterLoad::SetTutorialProgress() {
    // Both tutorial keys are read here, so they must have been applied before. Below 1 the saved
    // steps stay untouched; from 1 on the early ones are overwritten whatever the save says.
    if (ProfilePreferences::GetTutorial() < 1) return;
    TutorialModelData steps = TutorialPlayerPrefef::GetTutorialData();
    steps.ClubStep_1 = steps.SquadlistStep_1 = 3;
    steps.Transfer_1 = 2;
    FinishFirstLessons(steps);
    TutorialPlayerPrefef::SaveTutorialData(steps);
}
